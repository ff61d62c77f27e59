import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import {
  Box,
  ButtonIcon,
  type ButtonIconVariant,
  Icon,
  type IconName,
  Separator,
  Text,
  type TextProps,
} from '@/ui/kit';
import { COLORS, type ColorToken, RV } from '@/ui/theme';

export interface SettingsButtonItem {
  /** Unique within its group. */
  id: number;
  iconName: IconName;
  iconColor?: ColorToken;
  /** A string is followed by a chevron. An element replaces both. */
  text: string | ReactElement;
  /** Default: `true`. */
  isVisible?: boolean;
  disabled?: boolean;
  navigationFc: () => void;
}

const SEPARATOR_HEIGHT = StyleSheet.hairlineWidth * 2;

/** A menu. Each group of rows is one block with rounded corners. */
export function ProfileButtonsBlock({ buttonGroups }: { buttonGroups: SettingsButtonItem[][] }) {
  return buttonGroups.map((group) => {
    const rows = group.filter(({ isVisible = true }) => isVisible);
    if (!rows[0]) return null;
    return (
      <Box key={`${rows[0].id} ${rows[0].iconName}`} marginTop="s12">
        {rows.map((row, index) => (
          <Row key={row.id} item={row} isFirst={index === 0} isLast={index === rows.length - 1} />
        ))}
      </Box>
    );
  });
}

function lookOf(isFirst: boolean, isLast: boolean): ButtonIconVariant {
  if (isFirst) return isLast ? 'settingsButtonRounded' : 'settingsButtonRoundedTop';
  return isLast ? 'settingsButtonRoundedBottom' : 'settingsButton';
}

function Row({ item, isFirst, isLast }: { item: SettingsButtonItem; isFirst: boolean; isLast: boolean }) {
  const { iconName, iconColor = 'icons', text, disabled, navigationFc } = item;
  return (
    <>
      <ButtonIcon
        variant={lookOf(isFirst, isLast)}
        size="ml"
        iconName={iconName}
        iconColor={iconColor}
        disabled={disabled}
        onPress={navigationFc}
      >
        <Box flex={1}>{typeof text === 'string' ? <RowLabel>{text}</RowLabel> : text}</Box>
      </ButtonIcon>
      {isLast ? null : <Separator height={SEPARATOR_HEIGHT} />}
    </>
  );
}

function RowLabel(text: TextProps) {
  return (
    <Box flexDirection="row" alignItems="center" gap="s8">
      <Text flex={1} variant="secondary17-400-black" {...text} />
      <Icon name="ChevronRight" width={RV(20)} height={RV(20)} color={COLORS.iconsGrey} />
    </Box>
  );
}
