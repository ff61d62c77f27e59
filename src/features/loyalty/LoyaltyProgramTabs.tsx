import { useTranslation } from '@/i18n';
import { LeftToRight } from '@/platform/left-to-right';
import { Box, Pressable, Text } from '@/ui/kit';

const TABS = ['achievements', 'market'] as const;

export type MainTab = (typeof TABS)[number];

interface LoyaltyProgramTabsProps {
  activeTab: MainTab;
  onTabChange: (tab: MainTab) => void;
}

const THUMB = { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)' };

/**
 * The highlight does not slide from tab to tab, because this control scrolls with its page, and each page mounts a
 * new one.
 */
export function LoyaltyProgramTabs({ activeTab, onTabChange }: LoyaltyProgramTabsProps) {
  const { t } = useTranslation('loyaltyProgram');
  return (
    <LeftToRight>
      <Box
        role="tablist"
        flexDirection="row"
        marginTop="s30"
        padding="s3"
        borderRadius={40}
        backgroundColor="greyCards"
      >
        {TABS.map((tab) => (
          <Pressable
            key={tab}
            accessibilityRole="tab"
            aria-selected={tab === activeTab}
            flex={1}
            padding="s8"
            borderRadius={30}
            backgroundColor={tab === activeTab ? 'mainBackground' : 'transparent'}
            style={tab === activeTab && THUMB}
            onPress={() => onTabChange(tab)}
          >
            <Text variant="secondary15-500" textAlign="center" numberOfLines={1}>
              {t(tab)}
            </Text>
          </Pressable>
        ))}
      </Box>
    </LeftToRight>
  );
}
