import { useTranslation } from '@/i18n';
import { Box } from './Box';
import { Pressable } from './Pressable';
import { Text } from './Text';

export type PlatformTab = 'meta4' | 'meta5' | 'investor';

interface PlatformTabsProps {
  activeTab: PlatformTab;
  onPress: (tab: PlatformTab) => void;
  withInvestor?: boolean;
}

export function PlatformTabs({ activeTab, onPress, withInvestor = false }: PlatformTabsProps) {
  const { t } = useTranslation('copyTrading');
  const tabs: [PlatformTab, string][] = [
    ['meta4', 'MT4'],
    ['meta5', 'MT5'],
  ];
  if (withInvestor) tabs.push(['investor', t('forMoneyManager.comissionsTable.investor')]);

  return (
    <Box flexDirection="row" padding="sz4" borderRadius={12} backgroundColor="greyCards" role="tablist">
      {tabs.map(([tab, title]) => {
        const active = tab === activeTab;
        return (
          <Pressable
            key={tab}
            accessibilityRole="tab"
            aria-selected={active}
            flex={1}
            alignItems="center"
            paddingVertical="sz8"
            borderRadius={9}
            backgroundColor={active ? 'mainBackground' : 'transparent'}
            onPress={() => onPress(tab)}
          >
            <Text variant="secondary15-500" color={active ? 'mainForeground' : 'grayTitles'}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </Box>
  );
}
