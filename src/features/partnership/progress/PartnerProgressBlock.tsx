import { api } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, DashedLine, Pill, Separator, Text } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { CardTitle, MoreInfo, PartnershipCard } from '../parts';
import { ProgressBar } from './ProgressBar';

const TEXTS = 'partnershipSection.partnerProgress';

/** The partner's progress towards the status of master introducing broker, which the backend assigns. */
export function PartnerProgressBlock() {
  const { t } = useTranslation('settings');
  const isMaster = api.user.partner.useGetInfoQuery().data?.isMain === true;

  return (
    <PartnershipCard padding="0" gap="0" overflow="hidden">
      <Box gap="s8" padding="s16" backgroundColor="partnerProgressHeaderBg">
        <CardTitle help={t(`${TEXTS}.titleTooltip`)}>{t(`${TEXTS}.title`)}</CardTitle>
        <Text variant="secondary14-400">
          {t(`${TEXTS}.${isMaster ? 'descriptionMIB' : 'descriptionIB'}`)}
        </Text>
        <MoreInfo>
          <Separator />
          <Box flexDirection="row" alignItems="flex-end" justifyContent="center" gap="s12">
            {isMaster ? null : (
              <>
                <Badge when={t(`${TEXTS}.now`)} name={t(`${TEXTS}.partner`)} color="secondProgressSection" />
                <Box flex={1} paddingBottom="s8">
                  <DashedLine color="gray300" dashWidth={5} dashGap={5} />
                </Box>
              </>
            )}
            <Badge
              when={t(`${TEXTS}.${isMaster ? 'now' : 'next'}`)}
              name={t(`${TEXTS}.masterPartner`)}
              color="thirdProgressSection"
            />
          </Box>
          <Text variant="secondary14-400">{t(`${TEXTS}.${isMaster ? 'moreMIB' : 'moreIB'}`)}</Text>
        </MoreInfo>
      </Box>
      <ProgressBar />
    </PartnershipCard>
  );
}

const Badge = ({ when, name, color }: { when: string; name: string; color: ColorToken }) => (
  <Box alignItems="center" gap="s4">
    <Pill
      text={when}
      textVariant="secondary12-500"
      color="partnershipBadgeColor"
      backgroundColor={color}
      paddingVertical="s2"
    />
    <Text variant="secondary14-600">{name}</Text>
  </Box>
);
