import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { logNavigation } from '@/core/utils';
import { type TextKey, useTranslation } from '@/i18n';
import { Box, OnLight, Screen, Tabs } from '@/ui/kit';
import { AnalysisHtmlViewer } from './AnalysisHtmlViewer';
import { AboutAnalysisScreen } from './signal-centre/AboutAnalysisScreen';
import { TelegramMT4Screen } from './signal-centre/TelegramMT4Screen';

interface AnalysisTab {
  title: TextKey;
  analyticsName: string;
  Content: ComponentType;
}

const tabs: AnalysisTab[] = [
  { title: 'analysis:analysisTabs.analysisIq', analyticsName: 'AnalysisIQ', Content: AnalysisIQScreen },
  {
    title: 'analysis:analysisTabs.acuityAssetsOverview',
    analyticsName: 'Acuity Assets Overview',
    Content: () => <AnalysisHtmlViewer widget="acuityAssetsOverview" />,
  },
  {
    title: 'analysis:analysisTabs.researchTerminal',
    analyticsName: 'Research Terminal',
    Content: () => <AnalysisHtmlViewer widget="researchTerminal" />,
  },
  {
    title: 'analysis:analysisTabs.economicCalendar',
    analyticsName: 'Economics Calendar',
    Content: () => <AnalysisHtmlViewer widget="economicCalendar" />,
  },
  {
    title: 'analysis:analysisTabs.telegramMT5.title',
    analyticsName: 'Telegram & Signal Centre',
    Content: TelegramMT4Screen,
  },
  { title: 'analysis:analysisTabs.about.title', analyticsName: 'About', Content: AboutAnalysisScreen },
];

/**
 * The vendor's analysis pages, and information about the vendor. The screen is light in both themes, because the
 * vendor's pages are.
 */
export function AnalysisTabsScreen() {
  const { t } = useTranslation('analysis');
  const [activeTab, setActiveTab] = useState(0);
  const Content = tabs[activeTab]?.Content;

  return (
    <OnLight>
      <Screen title={t('analysis')} edgeToEdge>
        <Box paddingHorizontal="s16">
          <Tabs
            tabs={tabs.map(({ title }) => ({ id: title, title: t(title) }))}
            activeTab={activeTab}
            onChangeTab={(index) => {
              logNavigation('user_icon', 'Analysis', tabs[index]?.analyticsName);
              setActiveTab(index);
            }}
          />
        </Box>
        <Box flex={1}>{Content ? <Content /> : null}</Box>
      </Screen>
    </OnLight>
  );
}

/** The trade ideas on this page open a new window for trading. The app shows the home screen instead. */
function AnalysisIQScreen() {
  const { navigate } = useNavigation();
  const goHome = () =>
    navigate(MainStackScreens.MainBottomTabs, { screen: BottomTabsScreens.Home }, { pop: true });
  return <AnalysisHtmlViewer widget="analysisIQ" onOpenWindow={goHome} />;
}
