import { type ReactNode, useRef, useState } from 'react';
import type { LayoutRectangle, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS, type ColorToken, RV } from '@/ui/theme';
import { Box } from '../Box';
import { ButtonIcon } from '../ButtonIcon';
import type { IconName } from '../Icon';
import { Text, type TextVariant } from '../Text';
import { Popover } from './Popover';
import type { Side } from './placeBubble';

interface TooltipProps {
  tooltipText?: ReactNode;
  iconName?: IconName;
  iconColor?: ColorToken;
  iconSize?: number;
  placement?: Side;
  /** A colour value, not a token of the theme. */
  backgroundColor?: string;
  textColor?: ColorToken;
  textVariant?: TextVariant;
  maxWidth?: number;
  disableBackgroundDim?: boolean;
}

/** A small icon that shows an explanation when it is pressed. */
export function Tooltip({
  tooltipText,
  iconName = 'Support',
  iconColor = 'green',
  iconSize = RV(18),
  placement = 'top',
  backgroundColor = COLORS.white,
  textColor = 'mainForeground',
  textVariant = 'secondary14-400',
  maxWidth = 280,
  disableBackgroundDim = false,
}: TooltipProps) {
  const icon = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();

  const open = () =>
    icon.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  return (
    <Box ref={icon} collapsable={false}>
      <ButtonIcon
        iconName={iconName}
        iconColor={iconColor}
        iconSize={iconSize}
        hitSlop={10}
        accessibilityLabel={translate('common:spoken.help')}
        onPress={open}
      />
      {anchor ? (
        <Popover
          anchor={anchor}
          placement={placement}
          dimmed={!disableBackgroundDim}
          style={{ backgroundColor, maxWidth, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 8 }}
          onClose={() => setAnchor(undefined)}
        >
          {typeof tooltipText === 'string' ? (
            <Text variant={textVariant} color={textColor}>
              {tooltipText}
            </Text>
          ) : (
            tooltipText
          )}
        </Popover>
      ) : null}
    </Box>
  );
}
