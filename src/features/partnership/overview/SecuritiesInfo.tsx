import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import Decimal from 'decimal.js';
import type { PartnerReportSummary } from '@/api';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Pagination, Text, type TextVariant, usePaging, useSheet } from '@/ui/kit';
import { plain, UNKNOWN } from '../figures';
import { ScrollingSheet, TextLink } from '../parts';

const PAGE_SIZES = [10, 20] as const;

interface SecuritiesInfoProps {
  /** `undefined` until it has loaded. */
  tradedVolume?: number;
  securities: PartnerReportSummary['securities'];
}

/** The traded lots. A press on them opens the breakdown by security. */
export function SecuritiesInfo({ tradedVolume, securities }: SecuritiesInfoProps) {
  const { t } = useTranslation('settings');
  const sheet = useSheet();
  const { page: wantedPage, take, bar } = usePaging(PAGE_SIZES);
  if (tradedVolume === undefined) return <Text variant="secondary18-600">{UNKNOWN}</Text>;

  const pages = Math.ceil(securities.length / take);
  // The selected page may not exist in another period.
  const page = wantedPage < pages ? wantedPage : 0;
  return (
    <>
      <TextLink variant="secondary18-600" onPress={() => sheet.current?.present()}>
        {t('funds:trade.lotsWithCount', { count: tradedVolume, lots: formatMoney(tradedVolume) })}
      </TextLink>
      <ScrollingSheet ref={sheet} header={t('partnershipSection.lotsBreakdown')}>
        <BottomSheetScrollView stickyHeaderIndices={[0]}>
          <Box backgroundColor="mainBackground" paddingHorizontal="s16">
            <Line
              variant="secondary16-600"
              name={t('partnershipSection.totalLots')}
              lots={new Decimal(tradedVolume).toFixed(4, Decimal.ROUND_DOWN)}
            />
          </Box>
          <Box paddingHorizontal="s16" paddingBottom="s32">
            {securities
              .slice(page * take, (page + 1) * take)
              .map(({ securityName, totalVolumeInLotsUsd }) => (
                <Line
                  key={securityName}
                  name={securityName ?? UNKNOWN}
                  lots={plain(totalVolumeInLotsUsd ?? 0)}
                />
              ))}
            {securities.length > PAGE_SIZES[0] ? (
              <Pagination pages={pages} {...bar} currentPage={page} />
            ) : null}
          </Box>
        </BottomSheetScrollView>
      </ScrollingSheet>
    </>
  );
}

const Line = ({
  name,
  lots,
  variant = 'secondary16-400',
}: {
  name: string;
  lots: string;
  variant?: TextVariant;
}) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    gap="s12"
    paddingVertical="s12"
    borderBottomWidth={1}
    borderColor="gray200"
  >
    <Text variant={variant} flexShrink={1}>{`${name}:`}</Text>
    <Text variant={variant}>{lots}</Text>
  </Box>
);
