import { useState } from 'react';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useTranslation } from '@/i18n';
import { Box, COLORS, CollapsibleContent, Icon, Pressable, Separator, Text } from '@/ui/kit';

export function AchievementMoreDetails({ text }: { text: string }) {
  const { t } = useTranslation('loyaltyProgram');
  const [isOpen, setIsOpen] = useState(false);
  const angle = useDerivedValue(() => withTiming(isOpen ? 180 : 0, { duration: 200 }), [isOpen]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  const faded = useAnimatedStyle(
    () => ({ opacity: withTiming(isOpen ? 1 : 0, { duration: 150 }) }),
    [isOpen],
  );

  return (
    <Box>
      <Separator marginTop="s8" />
      <Pressable
        aria-expanded={isOpen}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        paddingTop="s20"
        paddingBottom="s12"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="secondary17-400" color="green">
          {t('coinsTab.achievementsTab.moreDetails')}
        </Text>
        <Animated.View style={turned}>
          <Icon name="ChevronDown" color={COLORS.mainGreen} />
        </Animated.View>
      </Pressable>
      <Animated.View style={faded}>
        <CollapsibleContent expanded={isOpen} paddingTop="s8" paddingBottom="s12">
          <Text variant="secondary15-400" color="mainForeground">
            {text}
          </Text>
        </CollapsibleContent>
      </Animated.View>
    </Box>
  );
}
