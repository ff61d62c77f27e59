import { useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { RV } from '@/ui/theme';
import type { BottomSheetRef } from '../BottomSheetCustom';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { SelectOptionBottomSheet } from '../SelectOptionBottomSheet';
import { Text } from '../Text';

const TAKE_VALUES = [5, 10, 15, 20];

interface ChangeTakeNumberBottomSheetProps {
  takeValues?: readonly number[];
  take?: number;
  onChangeTake: (take: number) => void;
}

/**
 * Changes the number of rows per page. Without `take`, it starts with the first of `takeValues`, and its owner must
 * start with the same number.
 */
export function ChangeTakeNumberBottomSheet({
  takeValues = TAKE_VALUES,
  take,
  onChangeTake,
}: ChangeTakeNumberBottomSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [lastChosen, setChosen] = useState(takeValues[0]);
  const chosen = take ?? lastChosen;

  const options = takeValues.map((value) => ({ value, title: `${t('common:show')} ${value}` }));
  const selected = options.find(({ value }) => value === chosen);

  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="s6"
        hitSlop={10}
        accessibilityLabel={selected?.title}
        onPress={() => sheet.current?.present()}
      >
        <Text variant="secondary14-400" color="mainForeground">
          {chosen}
        </Text>
        <Icon name="ChevronDownSmall" width={RV(14)} height={RV(14)} />
      </Pressable>
      <SelectOptionBottomSheet
        ref={sheet}
        header=""
        items={options}
        selectedOption={selected}
        onPressItem={({ value }) => {
          onChangeTake(value);
          setChosen(value);
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}
