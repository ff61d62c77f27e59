import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { api, type MainIbSummary } from '@/api';
import { dateKit, formatMoney } from '@/core/utils';
import { isRTL, useTranslation } from '@/i18n';
import { Box, Pill, QueryView, Text } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { plain } from '../figures';
import { CardTitle, MoreInfo, PartnershipCard } from '../parts';
import { ascending, daysLeftInMonth, type Level, parseLotsToWidthCoeff } from './levels';

const TEXTS = 'partnershipSection.partnerCommission';
const BAR_HEIGHT = 14;
const POINT = 3.8571;
/** With more levels than this, labels of the usual size would overlap on a narrow phone. */
const ROOMY_LEVELS = 5;

/**
 * The commission levels that the partner can reach this month through the lots of their direct clients, and the
 * progress so far.
 */
export function AdditionalCommission() {
  const { t } = useTranslation('settings');
  const summary = api.user.partner.brimora.main.ib.useGetSummaryQuery(undefined, { query: { queryKey: [] } });

  return (
    <PartnershipCard>
      <Box gap="s8">
        <CardTitle help={t(`${TEXTS}.titleTooltip`)}>{t(`${TEXTS}.title`)}</CardTitle>
        <Text variant="secondary14-400">{t(`${TEXTS}.description`)}</Text>
      </Box>
      <Pill
        text={t(`${TEXTS}.daysLeft`, { days: daysLeftInMonth(dateKit()) })}
        textVariant="secondary13-500"
        color="partnershipBadgeColor"
        backgroundColor="greenTag"
        alignSelf="flex-start"
      />
      <QueryView query={summary}>{(data) => <AdditionalCommissionProgress summary={data} />}</QueryView>
      <MoreInfo>
        <Text variant="secondary14-400">{t(`${TEXTS}.showMore`)}</Text>
      </MoreInfo>
    </PartnershipCard>
  );
}

/** A client who takes no part in the programme has no summary. */
function AdditionalCommissionProgress({ summary }: { summary: MainIbSummary | null }) {
  const { t } = useTranslation('settings');
  const levels = ascending(summary?.levels);
  const lots = summary?.lotsInUsd ?? 0;
  const commission = summary?.commissionInUsd ?? 0;

  return (
    <Box gap="s8" marginVertical="s4">
      <Labels start="$0" levels={levels} figure="commissionInUsd" reached={commission} />
      <Box flexDirection="row" height={BAR_HEIGHT} borderRadius={4} overflow="hidden">
        {levels.map(({ id }, index) => (
          <Box
            key={id}
            flex={1}
            backgroundColor="gray100"
            borderColor="gray300"
            borderEndWidth={index < levels.length - 1 ? 1 : 0}
          />
        ))}
        <ProgressArrow share={parseLotsToWidthCoeff(lots, levels)} />
        <Box
          style={StyleSheet.absoluteFill}
          alignItems="flex-start"
          justifyContent="center"
          paddingStart="s4"
        >
          <Text variant="secondary8-400" color="summerDark" lineHeight={BAR_HEIGHT} numberOfLines={1}>
            {t(`${TEXTS}.paidLots`, {
              commission: formatMoney(commission, { currency: 'USD', separator: '', maxFractionDigits: 0 }),
              lots: plain(lots),
            })}
          </Text>
        </Box>
      </Box>
      <Labels start="0" levels={levels} figure="lotsInUsd" reached={lots} />
    </Box>
  );
}

interface LabelsProps {
  start: string;
  levels: Level[];
  figure: 'commissionInUsd' | 'lotsInUsd';
  reached: number;
}

/**
 * One figure for each level, centred on the end of the level's section. The first and last labels stay within the
 * bar.
 */
function Labels({ start, levels, figure, reached }: LabelsProps) {
  const variant = levels.length > ROOMY_LEVELS ? 'secondary8-400' : 'secondary12-500';
  const label = (text: string, isReached: boolean) => (
    <Text variant={variant} color={isReached ? 'summerDark' : 'partnershipMainColor'}>
      {text}
    </Text>
  );
  return (
    <Box flexDirection="row">
      <Box flex={1} alignItems="flex-start">
        {label(start, reached !== 0)}
      </Box>
      {levels.map(({ id, [figure]: value }, index) => {
        const isLast = index === levels.length - 1;
        return (
          <Box key={id} flex={isLast ? 1 : 2} alignItems={isLast ? 'flex-end' : 'center'}>
            {label(plain(value), value > 0 && value <= reached)}
          </Box>
        );
      })}
    </Box>
  );
}

const ProgressArrow = ({ share }: { share: number }) =>
  share > 0 ? (
    <Box position="absolute" start={0} width={`${100 * share}%`} flexDirection="row" opacity={0.8}>
      <Box flex={1} style={{ backgroundColor: COLORS.barChartGreen }} />
      <Svg width={POINT} height={BAR_HEIGHT}>
        <Path
          d={isRTL ? `M${POINT} 0L0 7l${POINT} 7z` : `M0 0l${POINT} 7L0 14z`}
          fill={COLORS.barChartGreen}
        />
      </Svg>
    </Box>
  ) : null;
