import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { type TextPath, useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { AnalysisPicture } from './AnalysisPicture';

type AboutText = Extract<TextPath<'analysis'>, `analysisTabs.about.${string}`>;

const chart = { width: RV(100), height: RV(50) };

const BLOCKS: { heading: AboutText; description: AboutText; picture: ReactElement }[] = [
  {
    heading: 'analysisTabs.about.head1',
    description: 'analysisTabs.about.description1',
    picture: (
      <Text variant="primary27-700" color="green">
        Signal Centre
      </Text>
    ),
  },
  {
    heading: 'analysisTabs.about.head2',
    description: 'analysisTabs.about.description2',
    picture: <AnalysisPicture icon="Shield" {...chart} />,
  },
  {
    heading: 'analysisTabs.about.head3',
    description: 'analysisTabs.about.description3',
    picture: <AnalysisPicture icon="TrendingUp" {...chart} />,
  },
  {
    heading: 'analysisTabs.about.head4',
    description: 'analysisTabs.about.description4',
    picture: <AnalysisPicture icon="Analysis" {...chart} />,
  },
  {
    heading: 'analysisTabs.about.head5',
    description: 'analysisTabs.about.description5',
    picture: <AnalysisPicture icon="Chart" {...chart} />,
  },
];

/** The organisations that the vendor names as its credentials. */
const CREDENTIALS = ['CISI', 'Society of Technical Analysts', 'FCA'];

/** Information about the vendor of the market analysis. */
export function AboutAnalysisScreen() {
  const { t } = useTranslation('analysis');
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: UNITS.s16, paddingBottom: UNITS.s60, gap: UNITS.s32 }}
    >
      {BLOCKS.map(({ heading, description, picture }) => (
        <Box key={heading} gap="s8" alignItems="flex-start">
          {picture}
          <Text variant="primary20-600">{t(heading)}</Text>
          <Text variant="secondary16-400" color="grayTitles">
            {t(description)}
          </Text>
        </Box>
      ))}
      <Box gap="s16">
        <Text variant="primary20-600">{t('analysisTabs.about.head6')}</Text>
        <Box flexDirection="row" flexWrap="wrap" gap="s20">
          {CREDENTIALS.map((body) => (
            <Text key={body} variant="secondary17-600" color="grayTitles">
              {body}
            </Text>
          ))}
        </Box>
      </Box>
    </ScrollView>
  );
}
