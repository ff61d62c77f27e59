import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { DbMetaTypeEnumOptions, type MetaAccountType } from '@/api';
import { useRegulation } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, Text, Tooltip } from '@/ui/kit';
import { AddAccountCardHeader } from './AddAccountCardHeader';
import { MinimumDeposit } from './MinimumDeposit';
import { isLocked } from './openableTypes';

const PLATFORMS = {
  [DbMetaTypeEnumOptions.meta4]: 'MetaTrader 4',
  [DbMetaTypeEnumOptions.meta5]: 'MetaTrader 5',
  [DbMetaTypeEnumOptions.none]: 'None',
};

/** An account type with its conditions, and the way to open an account of it. */
export function AddAccountOptionCard({ accountType }: { accountType: MetaAccountType }) {
  const { t } = useTranslation('addAccount');
  const { navigate } = useNavigation();
  const locked = isLocked(accountType, useRegulation());
  const { displayName, platform, attributes, metaServerEnabled } = accountType;

  return (
    <Card variant="overview" gap="s20">
      <AddAccountCardHeader accountType={accountType} />
      <Box flexDirection="row" flexWrap="wrap" rowGap="s16">
        <Figure
          label={t('minimumDeposit')}
          value={<MinimumDeposit accountType={accountType} disabled={locked} />}
        />
        <Figure label={t('spread')} value={`From ${attributes.spreadFrom} pips`} />
        <Figure label={t('leverageUpTo')} value={`1:${attributes.leverageTo}`} />
        <Figure label={t('tradingPlatform')} value={PLATFORMS[platform]} />
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s12">
        <Button
          variant="primary"
          size="md"
          flex={1}
          disabled={locked}
          onPress={() => navigate(MainStackScreens.AddAccount, { accountType })}
        >
          {t('choose')}
        </Button>
        {metaServerEnabled ? null : (
          <Tooltip tooltipText={t('common:maintenanceAlerts.addAccount', { accounts: displayName })} />
        )}
      </Box>
    </Card>
  );
}

const Figure = ({ label, value }: { label: string; value: string | ReactElement }) => (
  <Box width="50%" gap="s2" paddingEnd="s8" alignItems="flex-start">
    {typeof value === 'string' ? (
      <Text variant="secondary16-500" color="mainForeground">
        {value}
      </Text>
    ) : (
      value
    )}
    <Text variant="secondary14-400" color="grayTitles">
      {label}
    </Text>
  </Box>
);
