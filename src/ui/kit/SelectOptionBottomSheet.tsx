import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { RV, useTheme } from '@/ui/theme';
import { BottomSheetCustom, type BottomSheetRef } from './BottomSheetCustom';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface SelectOption<Value extends string | number = string | number> {
  value: Value;
  title: string;
}

interface SelectOptionBottomSheetProps<Option extends SelectOption> {
  ref?: Ref<BottomSheetRef>;
  items: readonly Option[];
  header?: ReactNode;
  selectedOption?: SelectOption | null;
  /** The sheet stays open until its owner closes it. */
  onPressItem: (option: Option) => void;
}

export function SelectOptionBottomSheet<Option extends SelectOption>({
  ref,
  items,
  header,
  selectedOption,
  onPressItem,
}: SelectOptionBottomSheetProps<Option>) {
  const { colors } = useTheme();

  return (
    <BottomSheetCustom ref={ref} header={header}>
      <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: 48 }}>
        {items.map((item) => {
          const selected = item.value === selectedOption?.value;
          return (
            <Pressable
              key={item.value}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              minHeight={48}
              paddingVertical="s8"
              accessibilityLabel={item.title}
              aria-selected={selected}
              onPress={() => onPressItem(item)}
            >
              <Text
                width="90%"
                variant="secondary17-400"
                color={selected ? 'green' : 'mainForeground'}
                numberOfLines={2}
              >
                {item.title}
              </Text>
              {selected ? <Icon name="CheckCircle" color={colors.green} /> : null}
            </Pressable>
          );
        })}
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}
