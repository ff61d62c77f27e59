import type { Ref } from 'react';
import { BottomSheetCustom, type BottomSheetRef, SheetContent } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';

export interface MenuItem {
  icon: IconName;
  label: string;
  destructive?: boolean;
  isVisible?: boolean;
  /** The sheet stays open unless `onPress` closes it. */
  onPress: () => void;
}

interface MenuItemsBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  header: string;
  items: readonly MenuItem[];
}

export function MenuItemsBottomSheet({ ref, header, items }: MenuItemsBottomSheetProps) {
  const { colors } = useTheme();
  return (
    <BottomSheetCustom ref={ref} header={header}>
      <SheetContent gap="s24" paddingBottom="s100">
        {items
          .filter(({ isVisible = true }) => isVisible)
          .map(({ icon, label, destructive = false, onPress }) => (
            <Pressable key={label} flexDirection="row" alignItems="center" gap="s16" onPress={onPress}>
              <Box
                padding="s8"
                borderRadius={50}
                backgroundColor={destructive ? 'dangerButtonBackground' : 'card'}
              >
                <Icon
                  name={icon}
                  width={RV(20)}
                  height={RV(20)}
                  color={destructive ? colors.dangerTextColor : colors.grayTitles}
                />
              </Box>
              <Text
                flex={1}
                padding="s8"
                variant="secondary17-400"
                color={destructive ? 'dangerTextColor' : 'mainForeground'}
              >
                {label}
              </Text>
            </Pressable>
          ))}
      </SheetContent>
    </BottomSheetCustom>
  );
}
