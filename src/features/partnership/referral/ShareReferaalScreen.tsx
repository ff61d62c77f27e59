import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { api } from '@/api';
import { copyText } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { share } from '@/platform/share';
import {
  Box,
  Gradient,
  Icon,
  type IconName,
  OnLight,
  Pressable,
  QrCode,
  QueryView,
  Screen,
  Text,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { recordShareFailure, useModifiedLink } from './sharing';

/** The referral link as a QR code that a friend can scan. */
export function ShareReferaalScreen() {
  const { t } = useTranslation('settings');
  const referral = api.user.partner.useGetInfoQuery();
  const link = useModifiedLink(referral.data?.referralLink);
  const { width, height } = useWindowDimensions();

  return (
    <OnLight>
      <Box flex={1}>
        <Gradient colors={[COLORS.greenTag, COLORS.lightGreen]} direction="down" />
        <Screen title={t('referral.referralProgram')} backgroundColor="transparent" edgeToEdge>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.middle}>
            <Box gap="s16" padding="s24">
              <Box
                gap="s8"
                padding="s16"
                paddingBottom="s24"
                backgroundColor="mainBackground"
                style={styles.card}
              >
                <Box alignItems="center">
                  <QueryView query={referral}>
                    {() => (
                      <QrCode
                        value={link}
                        size={Math.min(width - 80, 0.4 * height)}
                        logo={require('@/assets/icon.png')}
                      />
                    )}
                  </QueryView>
                </Box>
                <Text variant="primary21-600" textAlign="center">
                  {t('referral.inviteFriendsAndUse')}
                </Text>
                <Text variant="secondary14-400" color="textSubtitle" textAlign="center">
                  {t('referral.scanQr')}
                </Text>
              </Box>
              <Box flexDirection="row" gap="s16">
                <BottomButton
                  title={t('referral.share')}
                  iconName="Share"
                  disabled={!link}
                  onPress={() => share.text(link, 'Share referral link').catch(recordShareFailure)}
                />
                <BottomButton
                  title={t('referral.copyLink')}
                  iconName="Chain"
                  disabled={!link}
                  onPress={() => copyText(link, { title: t('copiedSuccess') }, { vibrates: false })}
                />
              </Box>
            </Box>
          </ScrollView>
        </Screen>
      </Box>
    </OnLight>
  );
}

interface BottomButtonProps {
  title: string;
  iconName: IconName;
  disabled: boolean;
  onPress: () => void;
}

const BottomButton = ({ title, iconName, ...button }: BottomButtonProps) => (
  <Pressable
    flex={1}
    alignItems="center"
    gap="s8"
    padding="s16"
    borderRadius={16}
    backgroundColor="mainBackground"
    opacity={button.disabled ? 0.5 : 1}
    {...button}
  >
    <Icon name={iconName} />
    <Text variant="secondary15-500" textAlign="center">
      {title}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  card: { borderRadius: 24, boxShadow: '0 8px 24px rgba(0, 0, 0, 0.12)' },
});
