import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { type FinancialUnit, isAccount } from '@/core/utils';
import { type BottomSheetRef, Box, Disc, Icon, Pressable, SkeletonLoader, Text } from '@/ui/kit';
import { DeleteAccountBottomSheet, type MenuItem } from '@/ui/sheets';
import { RV, UNITS, useTheme } from '@/ui/theme';
import { menuOf } from './menuOf';
import { ShowMoreItemsBottomSheet } from './ShowMoreItemsBottomSheet';
import { useUnitActions } from './useUnitActions';

/** The row of buttons with the actions of a wallet or an account. */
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

const SIZE = RV(50);

/** A round button with its label below. */
function OverviewMenuItem({ icon, label, onPress }: MenuItem) {
  const { colors } = useTheme();
  return (
    <Pressable alignItems="center" gap="s6" minWidth={SIZE} onPress={onPress}>
      <Disc size={SIZE} backgroundColor="card">
        <Icon name={icon} width={RV(20)} height={RV(20)} color={colors.grayTitles} />
      </Disc>
      <Text variant="secondary14-400" color="textSecondary" textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}

const BUTTONS = ['first', 'second', 'third'];
const PLACEHOLDER_SIZE = RV(44);

const OverviewMenuItemsSkeleton = () => (
  <Box flexDirection="row" justifyContent="center" gap="s20">
    {BUTTONS.map((button) => (
      <SkeletonLoader key={button}>
        <Box alignItems="center" gap="s6">
          <Box
            width={PLACEHOLDER_SIZE}
            height={PLACEHOLDER_SIZE}
            borderRadius={PLACEHOLDER_SIZE / 2}
            backgroundColor="card"
          />
          <Box width={80} height={18} borderRadius={9} backgroundColor="card" />
        </Box>
      </SkeletonLoader>
    ))}
  </Box>
);
