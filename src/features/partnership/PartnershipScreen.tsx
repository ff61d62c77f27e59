import { ScrollView } from 'react-native';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { openOutside } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, OnLight, Screen, Text } from '@/ui/kit';
import { handOffAddress } from './links';
import { PartnershipBlock } from './overview/PartnershipBlock';
import { CardTitle, PartnershipCard } from './parts';
import { DiscoverPicture } from './pictures';
import { AdditionalCommission } from './progress/AdditionalCommission';
import { PartnerProgressBlock } from './progress/PartnerProgressBlock';
import { ReferralBlock } from './referral/ReferralBlock';
import { InvitationSettingsItem } from './tools/InvitationSettingsItem';
import { TelegramBotSettings } from './tools/TelegramBotSettings';

/** The screen for introducing brokers. Each card fetches its own data. */
export function PartnershipScreen() {
  const { t } = useTranslation('settings');
  const tools = api.user.rights.useGet_Query().data?.partnerToolsRights;

  return (
    <OnLight>
      <Screen title={t('partnershipSection.title')} backgroundColor="partnershipBg" edgeToEdge>
        <ScrollView showsVerticalScrollIndicator={false}>
          <Box gap="s16" paddingHorizontal="s16" paddingTop="s8" paddingBottom="s24">
            <PartnershipBlock />
            <ReferralBlock />
            <PartnerProgressBlock />
            <AdditionalCommission />
            {tools?.telegramBot ? <TelegramBotSettings botsLimit={tools.telegramBotsAmountLimit} /> : null}
            {tools?.registrationBlock ? <InvitationSettingsItem kind="block" /> : null}
            {tools?.registrationModal ? <InvitationSettingsItem kind="modal" /> : null}
            <GoToWebVersion />
          </Box>
        </ScrollView>
      </Screen>
    </OnLight>
  );
}

function GoToWebVersion() {
  const { t } = useTranslation('settings');
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const handOff = useAction({
    name: 'GoToWebVersion',
    perform: () => api.def.user.user.prolongToken(false),
    // The token must not be used anywhere but in this address. If the address is `undefined`, `openOutside` shows an
    // error.
    onward: (token) => openOutside(handOffAddress(user?.domain, token)),
  });

  return (
    <PartnershipCard>
      <DiscoverPicture />
      <Box gap="s8" alignItems="center">
        <CardTitle textAlign="center">{t('partnershipSection.discoverAllFeatures')}</CardTitle>
        <Text variant="secondary14-400" textAlign="center">
          {t('partnershipSection.goToWebVersion')}
        </Text>
      </Box>
      <Button variant="primary" size="md" loading={handOff.isBusy} onPress={handOff.run}>
        {t('partnershipSection.goToWebVersionBtn')}
      </Button>
    </PartnershipCard>
  );
}
