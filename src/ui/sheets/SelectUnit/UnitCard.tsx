import { formatWithCode } from '@/core/money/formatMoney';
import { type FinancialUnit, getUnitName, isAccount, isLocalDepositor, isWallet } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { AccountTypeChip } from '@/ui/kit/AccountTypeChip';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';
import { type Direction, hasEnoughFunds } from './selectableUnits';

interface UnitCardProps {
  unit: FinancialUnit;
  isSelected: boolean;
  direction: Direction;
  onUnitSelect: (unit: FinancialUnit) => void;
}

/** A wallet or account in the list. It cannot be pressed if it is already selected or its balance is too low. */
export function UnitCard({ unit, isSelected, direction, onUnitSelect }: UnitCardProps) {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  if (!isAccount(unit) && !isWallet(unit)) return null;

  const isFunded = hasEnoughFunds(unit, direction);
  const balance = formatWithCode(unit.balance, unit.currency);

  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      gap="s12"
      padding="s16"
      borderRadius={12}
      backgroundColor="card"
      aria-selected={isSelected}
      disabled={isSelected || !isFunded}
      onPress={() => onUnitSelect(unit)}
    >
      <Box flex={1} gap="s6">
        <UnitCardHeading unit={unit} />
        <Box flexDirection="row" gap="s4">
          <Text variant="secondary14-400">{t('common:overview.balance')}</Text>
          {/* Separate texts, because within one line of Arabic the number would be separated from its currency. */}
          <Text variant="secondary14-400" flexShrink={0} color={isFunded ? 'green' : 'mainForeground'}>
            {balance}
          </Text>
          {isAccount(unit) && unit.name ? (
            <>
              <Text variant="secondary14-400">⋅</Text>
              <Text variant="secondary14-400" numberOfLines={1} flexShrink={1}>
                {unit.name}
              </Text>
            </>
          ) : null}
        </Box>
        {!isFunded && (
          <Box flexDirection="row" alignItems="center" gap="s6">
            <Icon name="ExclamationCircle" width={RV(16)} height={RV(16)} color={colors.warning} />
            <Text variant="secondary14-400" color="warning">
              {t('transaction.not_enough_funds')}
            </Text>
          </Box>
        )}
      </Box>
      {isSelected && <Icon name="CheckCircle" width={RV(24)} height={RV(24)} color={colors.green} />}
    </Pressable>
  );
}

function UnitCardHeading({ unit }: { unit: FinancialUnit }) {
  const { colors } = useTheme();
  const isPrimaryWallet = isWallet(unit) && unit.type === 'primary';
  return (
    <Box flexDirection="row" alignItems="center" gap="s10">
      {isAccount(unit) ? (
        <>
          <Text variant="secondary17-500">{unit.login}</Text>
          <AccountTypeChip accountType={unit.type} />
        </>
      ) : (
        <>
          <Icon
            name={isLocalDepositor(unit) ? 'Bank' : 'Wallet'}
            width={RV(20)}
            height={RV(20)}
            color={isPrimaryWallet ? colors.green : colors.grayTitles}
          />
          <Text variant="secondary17-500">{getUnitName(unit)}</Text>
        </>
      )}
    </Box>
  );
}
