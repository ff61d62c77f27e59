import { type ReactNode, useRef } from 'react';
import { type FinancialUnit, getUnitName, isAccount } from '@/core/units/units';
import { translate } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { ErrorText } from '@/ui/kit/Input';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { OldBalancesNotice } from '@/ui/sheets/OldBalancesNotice';
import { RV, useTheme } from '@/ui/theme';
import { SelectUnitBottomSheet } from './SelectUnitBottomSheet';
import { type Movement, sideOf, type UnitOptions } from './selectableUnits';

interface SelectUnitProps extends Movement {
  options?: UnitOptions;
  selectedUnit?: FinancialUnit;
  onUnitSelect: (unit: FinancialUnit) => void;
  label?: string;
  /** Shown below the field unless there is an error. */
  caption?: ReactNode;
  error?: string;
  /** Only reads the cached wallets and accounts, because another field keeps them fresh and tells if it cannot. */
  skipRefetch?: boolean;
}

/** The field for the wallet or account that money moves from or to. The parent holds the selection. */
export function SelectUnit({
  operationType,
  direction,
  options,
  selectedUnit,
  onUnitSelect,
  label,
  caption,
  error,
  skipRefetch = false,
}: SelectUnitProps) {
  const { colors } = useTheme();
  const sheet = useRef<BottomSheetRef>(null);
  const movement = { operationType, direction };
  const [name, accountName] = namesOf(selectedUnit);

  return (
    <Box gap="s8">
      {skipRefetch ? null : <OldBalancesNotice />}
      {label ? (
        <Text variant="secondary14-400" textAlign="left">
          {label}
        </Text>
      ) : null}
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="s12"
        padding="s12"
        borderRadius={12}
        borderWidth={1}
        borderColor={error ? 'dangerTextColor' : 'borderInputColor'}
        backgroundColor="bgPrimary"
        accessibilityLabel={[label, name, accountName].filter(Boolean).join(', ')}
        accessibilityHint={error}
        onPress={() => sheet.current?.present()}
      >
        <Box padding="s10" borderRadius={50} backgroundColor="card">
          <Icon
            name={sideOf(movement) === 'from' ? 'ArrowFromLineBottom' : 'ArrowToLineBottom'}
            width={RV(20)}
            height={RV(20)}
            color={colors.grayTitles}
          />
        </Box>
        <Box flex={1}>
          <Text variant="secondary17-500" numberOfLines={1} textAlign="left">
            {name}
          </Text>
          {accountName ? (
            <Text variant="secondary14-400" numberOfLines={1} textAlign="left">
              {accountName}
            </Text>
          ) : null}
        </Box>
        <Icon name="ChevronDownSmall" color={colors.grayTitles} />
      </Pressable>
      <FieldNote error={error} caption={caption} />
      <SelectUnitBottomSheet
        ref={sheet}
        {...movement}
        options={options}
        selectedUnit={selectedUnit}
        onUnitSelect={onUnitSelect}
        skipRefetch={skipRefetch}
      />
    </Box>
  );
}

function namesOf(unit?: FinancialUnit) {
  if (!unit) return [translate('common:select')];
  return isAccount(unit) ? [unit.login, unit.name] : [getUnitName(unit)];
}

function FieldNote({ error, caption }: Pick<SelectUnitProps, 'error' | 'caption'>) {
  if (error) return <ErrorText message={error} />;
  return typeof caption === 'string' ? <Text variant="secondary14-400">{caption}</Text> : caption;
}
