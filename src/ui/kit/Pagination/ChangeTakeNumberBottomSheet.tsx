import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { RV } from '@/ui/theme';
import { Icon } from '../Icon';
import { OptionChoice } from '../OptionChoice';
import { Pressable } from '../Pressable';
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
  const [lastChosen, setChosen] = useState(takeValues[0] ?? 0);
  const chosen = take ?? lastChosen;
  return (
    <OptionChoice
      options={takeValues.map((value) => ({ value, title: `${t('common:show')} ${value}` }))}
      value={chosen}
      onChange={(value) => {
        onChangeTake(value);
        setChosen(value);
      }}
    >
      {(title, open) => (
        <Pressable
          flexDirection="row"
          alignItems="center"
          gap="s6"
          hitSlop={10}
          accessibilityLabel={title}
          onPress={open}
        >
          <Text variant="secondary14-400" color="mainForeground">
            {chosen}
          </Text>
          <Icon name="ChevronDownSmall" width={RV(14)} height={RV(14)} />
        </Pressable>
      )}
    </OptionChoice>
  );
}
