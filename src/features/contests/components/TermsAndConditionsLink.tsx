import type { Contest } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { isWebAddress, openInAppBrowser, processError } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Text, type TextProps } from '@/ui/kit';

interface TermsAndConditionsLinkProps extends TextProps {
  contest: Contest;
  /** A sentence in front of the link. */
  text?: string;
}

export function TermsAndConditionsLink({
  contest,
  text,
  variant = 'secondary14-400',
  ...look
}: TermsAndConditionsLinkProps) {
  const { t } = useTranslation('common');
  const address = useLocalizable()(contest.termsAndConditionsUrl);
  if (!isWebAddress(address)) return null;
  return (
    <Text variant={variant} {...look}>
      {text ? `${text} ` : null}
      <Text
        variant={variant}
        color="contestSecondTextColor"
        textDecorationLine="underline"
        accessibilityRole="link"
        onPress={() => openInAppBrowser(address).catch(processError)}
      >
        {t('termsAndConditions')}
      </Text>
    </Text>
  );
}
