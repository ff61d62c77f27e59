import type { ReactElement } from 'react';
import { env } from '@/core/env';
import { openOutside } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Button, Icon, Text } from '@/ui/kit';
import { AnalysisPicture } from './AnalysisPicture';
import type { SignalPlatform } from './signalPlatforms';

const stepPicture = { width: 212, height: 144, isWindow: true };

/** The vendor's plug-in for one of the desktop terminals, with its installation guide. */
export function SignalPlugin({ platform }: { platform: SignalPlatform }) {
  const { t } = useTranslation('analysis');
  const handlePressDownload = () => openOutside(platform.installer());

  return (
    <Box gap="s24">
      <Box flexDirection="row" alignItems="center" gap="s12">
        <Icon name="MT4Logo" />
        <Text variant="primary20-600" color="green" flex={1}>
          {t(platform.heading)}
        </Text>
      </Box>

      <Box alignItems="center" gap="s16">
        <Box borderRadius={68} overflow="hidden">
          <AnalysisPicture icon="Analysis" width={135} height={135} />
        </Box>
        <Text variant="primary20-600" textAlign="center">
          {t('analysisTabs.telegramMT4.unlockPowerfulInsights')}
        </Text>
        <Text variant="secondary16-400" color="grayTitles" textAlign="center">
          {t(platform.description)}
        </Text>
        <Button
          variant="primary"
          size="sm"
          textProps={{ paddingHorizontal: 's10' }}
          disabled={!env.ANALYSIS_VENDOR_URL}
          onPress={handlePressDownload}
        >
          {t('analysisTabs.telegramMT4.download')}
        </Button>
      </Box>

      <Box gap="s24">
        <Box position="absolute" top={10} bottom={0} start={7} width={1} backgroundColor="stroke" />
        <Step
          heading={t('analysisTabs.telegramMT4.step1')}
          description={
            <Trans
              i18nKey={`analysis:${platform.step1}`}
              components={{
                0: <Text variant="secondary16-400" color="green" textDecorationLine="underline" />,
              }}
            />
          }
          picture={<AnalysisPicture icon="Download" {...stepPicture} />}
          onPress={env.ANALYSIS_VENDOR_URL ? handlePressDownload : undefined}
        />
        <Step
          heading={t('analysisTabs.telegramMT4.step2')}
          description={t('analysisTabs.telegramMT4.step2Description')}
          picture={<AnalysisPicture icon={platform.step2Picture} {...stepPicture} />}
        />
        <Step
          heading={t('analysisTabs.telegramMT4.step3')}
          description={t(platform.step3)}
          picture={<AnalysisPicture icon="CheckCircle" {...stepPicture} />}
        />
      </Box>
    </Box>
  );
}

interface StepProps {
  heading: string;
  description: string | ReactElement;
  picture: ReactElement;
  onPress?: () => void;
}

/** A step of the installation guide. Its dot lies on the vertical line that connects the steps. */
const Step = ({ heading, description, picture, onPress }: StepProps) => (
  <Box gap="s12">
    <Box flexDirection="row" alignItems="center" gap="s12">
      <Icon name="AnalysisStepDot" />
      <Text variant="secondary17-600">{heading}</Text>
    </Box>
    <Box gap="s12" paddingStart="s28">
      <Text variant="secondary16-400" accessibilityRole={onPress && 'link'} onPress={onPress}>
        {description}
      </Text>
      {picture}
    </Box>
  </Box>
);
