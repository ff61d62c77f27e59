import type { ReactElement } from 'react';
import { copyText } from '@/core/notices/copyText';
import { translate } from '@/i18n';
import type { ColorToken } from '@/ui/theme';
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
  /** Takes the place of the value and its copy button. */
  ValueComponent?: ReactElement;
  titleBoxValues?: BoxProps;
}

/** A line of details: what it is at the start, how much it is at the end. */
export function InfoItem({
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
      {/* A long caption breaks, and leaves the value room to be read. */}
      <Box flex={1} minWidth="33%" flexDirection="row" alignItems="center" justifyContent="flex-end" gap="s6">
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
                hitSlop={20}
                accessibilityLabel={`${translate('common:spoken.copy')} ${name}`}
                onPress={copy}
              />
            )}
          </>
        )}
      </Box>
    </Box>
  );
}
