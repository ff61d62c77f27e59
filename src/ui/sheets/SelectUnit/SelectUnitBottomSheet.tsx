import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type Ref, useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAccounts } from '@/core/hooks/useAccounts';
import {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
} from '@/core/hooks/usePollingWhenFocused';
import { platformTabOf } from '@/core/units/accountRules';
import { type FinancialUnit, isAccount, isSameUnit, unitKey } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { BottomSheetCustomHeaderAsHandle, type BottomSheetRef, useSheet } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { type PlatformTab, PlatformTabs } from '@/ui/kit/PlatformTabs';
import { combineQueries, QueryView } from '@/ui/kit/QueryView';
import { SelectSheetTitle } from '@/ui/kit/SelectBottomSheet/SelectBottomSheetView';
import { RV } from '@/ui/theme';
import { type Movement, selectableUnits, sideOf, type UnitOptions } from './selectableUnits';
import { UnitCard } from './UnitCard';

interface SelectUnitBottomSheetProps extends Movement {
  ref?: Ref<BottomSheetRef>;
  options?: UnitOptions;
  selectedUnit?: FinancialUnit;
  onUnitSelect: (unit: FinancialUnit) => void;
  skipRefetch: boolean;
}

export function SelectUnitBottomSheet({
  ref,
  operationType,
  direction,
  options,
  selectedUnit,
  onUnitSelect,
  skipRefetch,
}: SelectUnitBottomSheetProps) {
  const { t } = useTranslation('common');
  const { height } = useWindowDimensions();
  const walletsRead = useGetWalletWithIntervalWhenFocused(skipRefetch);
  const accountsRead = useGetMetaAccountsWithIntervalWhenFocused(skipRefetch);
  const wallets = walletsRead.data;
  const { data: accounts } = useAccounts();

  const [activeTab, setActiveTab] = useState<PlatformTab>('meta4');
  const sheet = useSheet(ref, () =>
    setActiveTab((selectedUnit && isAccount(selectedUnit) && platformTabOf(selectedUnit)) || 'meta4'),
  );

  const units = useMemo(
    () => selectableUnits({ wallets, accounts, options, operationType, direction, activeTab }),
    [wallets, accounts, options, operationType, direction, activeTab],
  );

  const renderUnit = useCallback(
    ({ item }: { item: FinancialUnit }) => (
      <UnitCard
        unit={item}
        isSelected={isSameUnit(item, selectedUnit)}
        direction={sideOf({ operationType, direction })}
        onUnitSelect={(unit) => {
          onUnitSelect(unit);
          sheet.current?.dismiss();
        }}
      />
    ),
    [sheet, selectedUnit, operationType, direction, onUnitSelect],
  );

  return (
    <BottomSheetCustomHeaderAsHandle
      ref={sheet}
      maxDynamicContentSize={height * 0.7}
      enablePanDownToClose={false}
      enableHandlePanningGesture={false}
    >
      <BottomSheetFlatList
        data={units}
        keyExtractor={(unit: FinancialUnit) => String(unitKey(unit))}
        renderItem={renderUnit}
        ItemSeparatorComponent={UnitSeparator}
        ListHeaderComponent={
          <Box gap="s8" marginBottom="s16">
            <SelectSheetTitle>{t('select')}</SelectSheetTitle>
            <PlatformTabs activeTab={activeTab} withInvestor onPress={setActiveTab} />
          </Box>
        }
        ListFooterComponent={
          <QueryView query={combineQueries(walletsRead, accountsRead)}>{() => null}</QueryView>
        }
        contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: RV(16) }}
      />
    </BottomSheetCustomHeaderAsHandle>
  );
}

const UnitSeparator = () => <Box style={{ height: RV(12) }} />;
