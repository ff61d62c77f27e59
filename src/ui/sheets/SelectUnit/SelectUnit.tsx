import { type ReactNode, useRef } from 'react';
import { type FinancialUnit, getUnitName, isAccount } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';
import { SelectUnitBottomSheet } from './SelectUnitBottomSheet';
import { type Movement, sideOf, type UnitOptions } from './selectableUnits';

interface SelectUnitProps extends Movement {
  options?: UnitOptions;
  selectedUnit?: FinancialUnit;
  onUnitSelect: (unit: FinancialUnit) => void;
  label?: string;
  /** Stands under the field unless there is an error. */
  caption?: ReactNode;
  error?: string;
  /** Only reads the wallets and accounts that something else keeps fresh. */
  skipRefetch?: boolean;
}

/** The field for the wallet or account that money moves from or to. The screen holds the choice. */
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

  return (
    <Box gap="s8">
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
          <ChosenUnit unit={selectedUnit} />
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

function ChosenUnit({ unit }: { unit?: FinancialUnit }) {
  const { t } = useTranslation('common');
  if (!unit || !isAccount(unit)) {
    return (
      <Text variant="secondary17-500" numberOfLines={1} textAlign="left">
        {unit ? getUnitName(unit) : t('select')}
      </Text>
    );
  }
  return (
    <>
      <Text variant="secondary17-500" textAlign="left">
        {unit.login}
      </Text>
      <Text variant="secondary14-400" numberOfLines={1} textAlign="left">
        {unit.name}
      </Text>
    </>
  );
}

function FieldNote({ error, caption }: Pick<SelectUnitProps, 'error' | 'caption'>) {
  if (error) return <Text variant="secondary14-400-danger">{error}</Text>;
  return typeof caption === 'string' ? <Text variant="secondary14-400">{caption}</Text> : caption;
}
