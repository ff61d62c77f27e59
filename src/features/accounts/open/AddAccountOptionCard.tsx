import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useRef, useState } from 'react';
import { DbMetaTypeEnumOptions, type MetaAccountType } from '@/api';
import { useLocalizable, useRegulation } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  AccountTypeChip,
  type BottomSheetRef,
  Box,
  Button,
  Card,
  Icon,
  Pressable,
  SelectBottomSheet,
  Text,
  Tooltip,
} from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { isLocked, isRefused, minimumDepositOf } from './openableTypes';

const PLATFORMS = {
  [DbMetaTypeEnumOptions.meta4]: 'MetaTrader 4',
  [DbMetaTypeEnumOptions.meta5]: 'MetaTrader 5',
  [DbMetaTypeEnumOptions.none]: 'None',
};

/** An account type with its conditions, and a button that opens the form for a new account. */
export function AddAccountOptionCard({ accountType }: { accountType: MetaAccountType }) {
  const { t } = useTranslation('addAccount');
  const { navigate } = useNavigation();
  const regulation = useRegulation();
  const locked = isLocked(accountType, regulation);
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
      {isRefused(accountType, regulation) ? (
        <Text variant="secondary13-400" textAlign="center">
          {t('cannotOpen')}
        </Text>
      ) : null}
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

function AddAccountCardHeader({ accountType }: { accountType: MetaAccountType }) {
  const { t } = useTranslation('addAccount');
  const localize = useLocalizable();
  const { type, displayName, isDemo, attributes } = accountType;
  const description = localize(attributes.fullDescription);

  return (
    <Box gap="s8" alignItems="flex-start">
      {isDemo ? (
        // An unknown type name makes the chip grey.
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

interface MinimumDepositProps {
  accountType: MetaAccountType;
  disabled: boolean;
}

/** The minimum deposit of an account type. A press lets the user see it in another currency. */
function MinimumDeposit({ accountType: { currencies }, disabled }: MinimumDepositProps) {
  const { t } = useTranslation('addAccount');
  const { colors } = useTheme();
  const sheet = useRef<BottomSheetRef>(null);
  const [code, setCode] = useState(currencies[0]?.currency);
  const chosen = currencies.find(({ currency }) => currency === code) ?? currencies[0];
  const hasChoice = currencies.length > 1;

  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="s4"
        accessibilityRole={hasChoice ? 'button' : 'none'}
        disabled={disabled || !hasChoice}
        onPress={() => sheet.current?.present()}
      >
        <Text variant="secondary16-500" color="mainForeground">
          {chosen ? minimumDepositOf(chosen) : '-'}
        </Text>
        {hasChoice ? <Icon name="ChevronDownSmall" width={RV(14)} color={colors.mainForeground} /> : null}
      </Pressable>
      <SelectBottomSheet
        ref={sheet}
        label={t('minimumDeposit')}
        data={currencies}
        value={chosen}
        onChange={({ currency }) => setCode(currency)}
        getOptionLabel={(option) => `${option.currency} - ${minimumDepositOf(option)}`}
        getOptionValue={({ currency }) => currency}
      />
    </>
  );
}
