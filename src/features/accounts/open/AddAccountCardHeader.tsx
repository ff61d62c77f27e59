import type { MetaAccountType } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { AccountTypeChip, Box, Text } from '@/ui/kit';

export function AddAccountCardHeader({ accountType }: { accountType: MetaAccountType }) {
  const { t } = useTranslation('addAccount');
  const localize = useLocalizable();
  const { type, displayName, isDemo, attributes } = accountType;
  const description = localize(attributes.fullDescription);

  return (
    <Box gap="s8" alignItems="flex-start">
      {isDemo ? (
        // No type has this name, so the chip is grey.
        <AccountTypeChip accountType="" title={t('noRiskAccount')} />
      ) : (
        <AccountTypeChip accountType={type} title={localize(attributes.shortDescription)} />
      )}
      <Text variant="primary20-600" color="mainForeground">
        {displayName}
      </Text>
      {description ? (
        <Text variant="secondary14-400" color="grayTitles">
          {description}
        </Text>
      ) : null}
    </Box>
  );
}
