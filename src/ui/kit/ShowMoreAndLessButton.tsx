import type { TextStyle, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { type ColorToken, RV } from '@/ui/theme';
import { Button } from './Button';
import { ChevronDisc } from './ChevronDownButton';
import { Text, type TextVariant } from './Text';

interface ShowMoreAndLessButtonProps {
  /** Replaces both "Show more" and "Show less". */
  title?: string;
  expanded?: boolean;
  onPress?: () => void;
  alignSelf?: ViewStyle['alignSelf'];
  textColor?: ColorToken;
  textVariant?: TextVariant;
  textFlex?: number;
  textDecorationLine?: TextStyle['textDecorationLine'];
}

export function ShowMoreAndLessButton({
  title,
  expanded = false,
  onPress,
  alignSelf = 'flex-start',
  textColor,
  textVariant = 'secondary16-400',
  textFlex,
  textDecorationLine,
}: ShowMoreAndLessButtonProps) {
  const { t } = useTranslation('common');
  return (
    <Button alignSelf={alignSelf} gap="s6" aria-expanded={expanded} onPress={onPress}>
      <Text
        variant={textVariant}
        {...(textColor && { color: textColor })}
        flex={textFlex}
        textDecorationLine={textDecorationLine}
      >
        {title || t(expanded ? 'show_less' : 'show_more')}
      </Text>
      <ChevronDisc size={RV(18)} isExpanded={expanded} />
    </Button>
  );
}
