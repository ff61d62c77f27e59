import type { StyleProp, ViewStyle } from 'react-native';
import { screenReader } from '@/platform/screen-reader';
import { Box } from './Box';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface RadioGroupFormItemProps<Id extends string | number> {
  radioButtons: { id: Id; label: string }[];
  selectedId?: Id;
  title?: string;
  onPress?: (id: Id) => void;
  disabled?: boolean;
  /** The style of each radio button. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the box around all radio buttons. */
  style?: StyleProp<ViewStyle>;
}

export function RadioGroupFormItem<Id extends string | number>({
  radioButtons,
  selectedId,
  title,
  onPress,
  disabled = false,
  containerStyle,
  style = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 24 },
}: RadioGroupFormItemProps<Id>) {
  return (
    <>
      {title ? (
        <Text variant="secondary14-400" marginBottom="s16">
          {title}
        </Text>
      ) : null}
      <Box
        {...screenReader.frame({ role: 'radiogroup', 'aria-label': title })}
        opacity={disabled ? 0.6 : 1}
        pointerEvents={disabled ? 'none' : 'auto'}
        style={style}
      >
        {radioButtons.map(({ id, label }) => (
          <Pressable
            key={id}
            accessibilityRole="radio"
            aria-checked={id === selectedId}
            disabled={disabled}
            flexDirection="row"
            alignItems="center"
            style={containerStyle}
            onPress={() => onPress?.(id)}
          >
            <Box
              width={24}
              height={24}
              alignItems="center"
              justifyContent="center"
              borderRadius={12}
              borderWidth={2}
              borderColor="iconsLight"
            >
              {id === selectedId && (
                <Box width={12} height={12} borderRadius={6} backgroundColor="greenTextButton" />
              )}
            </Box>
            <Text style={{ fontSize: 16, marginStart: 12 }}>{label}</Text>
          </Pressable>
        ))}
      </Box>
    </>
  );
}
