import { memo, type ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import { copyText } from '@/core/notices/copyText';
import { isRTL, translate } from '@/i18n';
import { type ColorToken, RV } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { ButtonIcon } from '../ButtonIcon';
import { Text, type TextVariant } from '../Text';
import { Tooltip } from '../Tooltip';
import { CollapsedText } from './CollapsedText';

interface InfoItemProps {
  name?: string;
  value?: string;
  canCopyValue?: boolean;
  tooltipText?: string;
  textColorName?: ColorToken;
  textColorValue?: ColorToken;
  copyIconSize?: number;
  textVariant?: TextVariant;
  numOfLines?: number;
  /** Replaces the value and its copy button. */
  ValueComponent?: ReactElement;
  titleBoxValues?: BoxProps;
}

/**
 * Extends the touch area of the copy button halfway to the next row, so that a tap beside the button never copies
 * another row's value.
 */
const REACH = RV(6);
const COPY_REACH = { top: REACH, bottom: REACH, left: REACH, right: REACH, [isRTL ? 'left' : 'right']: 20 };

/**
 * A row of details, with the name at the start and the value at the end. It is memoised because a dozen rows may be
 * shown below an amount field, and most of them do not change while the user types.
 */
export const InfoItem = memo(function InfoItem({
  name = '',
  value = '',
  canCopyValue = false,
  tooltipText,
  textColorName = 'grayTitles',
  textColorValue = 'mainForeground',
  copyIconSize = 15,
  textVariant = 'secondary15-400',
  numOfLines = 2,
  ValueComponent,
  titleBoxValues,
}: InfoItemProps) {
  const copy = () => copyText(value, { item: name });
  const { fontScale } = useWindowDimensions();

  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s10">
      <Box
        flexDirection="row"
        flexShrink={1}
        alignItems="center"
        alignSelf="flex-start"
        gap="s3"
        {...titleBoxValues}
      >
        <Text variant={textVariant} color={textColorName} flexShrink={1}>
          {name}
        </Text>
        {tooltipText ? <Tooltip tooltipText={tooltipText} /> : null}
      </Box>
      {/* The value keeps at least this width, so a long name wraps. The width grows with the system's font size. */}
      <Box
        flex={1}
        minWidth={`${Math.min(33 * fontScale, 55)}%`}
        flexDirection="row"
        alignItems="center"
        justifyContent="flex-end"
        gap="s6"
      >
        {ValueComponent ?? (
          <>
            <CollapsedText
              variant={textVariant}
              color={textColorValue}
              textAlign="right"
              numOfLines={numOfLines}
            >
              {value}
            </CollapsedText>
            {canCopyValue && (
              <ButtonIcon
                iconName="Copy"
                iconColor="mainForeground"
                iconSize={copyIconSize}
                alignSelf="stretch"
                justifyContent="center"
                hitSlop={COPY_REACH}
                accessibilityLabel={`${translate('common:spoken.copy')} ${name}`}
                onPress={copy}
              />
            )}
          </>
        )}
      </Box>
    </Box>
  );
});
