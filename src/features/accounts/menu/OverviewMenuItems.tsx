import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { type FinancialUnit, isAccount } from '@/core/utils';
import { type BottomSheetRef, Box } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { DeleteAccountBottomSheet } from '../account-actions';
import { menuOf } from './menuOf';
import { OverviewMenuItem } from './OverviewMenuItem';
import { OverviewMenuItemsSkeleton } from './OverviewMenuItemsSkeleton';
import { ShowMoreItemsBottomSheet } from './ShowMoreItemsBottomSheet';
import { useUnitActions } from './useUnitActions';

/** The row of buttons for what can be done with a unit. */
export const OverviewMenuItems = ({ unit }: { unit?: FinancialUnit }) => (
  <Box paddingVertical="s20">{unit ? <UnitMenu unit={unit} /> : <OverviewMenuItemsSkeleton />}</Box>
);

function UnitMenu({ unit }: { unit: FinancialUnit }) {
  const moreSheet = useRef<BottomSheetRef>(null);
  const deletionSheet = useRef<BottomSheetRef>(null);
  const actions = useUnitActions(unit, {
    more: {
      present: () => moreSheet.current?.present(),
      dismiss: () => moreSheet.current?.dismiss(),
    },
    deletion: { present: () => deletionSheet.current?.present() },
  });

  return (
    <>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          gap: RV(20),
          paddingHorizontal: UNITS.s16,
        }}
      >
        {menuOf(unit).map((name) => (
          <OverviewMenuItem key={name} {...actions[name]} />
        ))}
      </ScrollView>
      {isAccount(unit) ? (
        <>
          <ShowMoreItemsBottomSheet ref={moreSheet} account={unit} actions={actions} />
          <DeleteAccountBottomSheet ref={deletionSheet} account={unit} />
        </>
      ) : null}
    </>
  );
}
