import { Children, type ReactNode } from 'react';
import { env } from '@/core/env';
import { openInAppBrowser, reportFailure } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Text } from '@/ui/kit';

const openTerms = () =>
  openInAppBrowser(env.COPY_TRADING_TERMS_URL).catch((failure) => reportFailure('CopyTradingTerms', failure));

/** A link to the terms of copy trading, for use within a sentence. */
export function TermsLink({ children }: { children?: ReactNode }) {
  const { t } = useTranslation('common');
  return (
    <Text
      variant="secondary13-400"
      color="green"
      textDecorationLine="underline"
      role="link"
      onPress={openTerms}
    >
      {Children.count(children) > 0 ? children : t('termsAndConditions')}
    </Text>
  );
}
