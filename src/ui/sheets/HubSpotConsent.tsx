import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { api } from '@/api';
import { useAction } from '@/core/hooks/useAction';
import { useRegulation } from '@/core/hooks/useRegulation';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustomHeaderAsHandle,
  type BottomSheetRef,
  isSheetOpen,
} from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { ButtonIcon } from '@/ui/kit/ButtonIcon';
import { Disc } from '@/ui/kit/Disc';
import { Gradient } from '@/ui/kit/Gradient';
import { Icon } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';

/** Asks verified users for their consent to marketing messages, if the backend wants them to be asked. */
export function HubSpotConsent() {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  const { isVerified } = useRegulation();
  // The status is not cached, so that each newly mounted home screen fetches it again.
  const { data: status } = api.user.hubspot.useGetStatusQuery({ query: { enabled: isVerified, gcTime: 0 } });
  const close = () => sheet.current?.dismiss();
  const consent = useAction({
    name: 'HubSpotConsent',
    perform: () => api.user.hubspot.agree(),
    onSuccess: close,
    onward: close,
    onFailure: close,
  });
  const postponement = useAction({
    name: 'HubSpotConsent.dismiss',
    perform: () => {
      close();
      return api.user.hubspot.dismiss();
    },
    // No error is shown, because the question simply appears again.
    onFailure: () => true,
  });

  // Once for each response, and not above another screen or sheet, but then at the next visit.
  const isFocused = useIsFocused();
  const shown = useRef<typeof status>(undefined);
  useEffect(() => {
    if (!isFocused || isSheetOpen() || shown.current === status) return;
    shown.current = status;
    if (status?.shouldShowPopup && !status.hasConsent) sheet.current?.present();
  }, [isFocused, status]);

  return (
    <BottomSheetCustomHeaderAsHandle ref={sheet}>
      <BottomSheetView>
        <Box alignItems="center" gap="s16" paddingHorizontal="sz16" paddingBottom="s16">
          <Box position="absolute" style={{ end: 16 }} zIndex={1}>
            <ButtonIcon
              iconName="BottomSheetClose"
              accessibilityLabel={t('tickets:close.close')}
              hitSlop={10}
              onPress={postponement.run}
            />
          </Box>
          <Disc size={78} overflow="hidden">
            <Gradient colors={['#F7F7F7', '#F1F1F1']} />
            <Box>
              <Icon name="Logo" />
            </Box>
          </Disc>
          <Text variant="secondary20-600" textAlign="center">
            {t('hubspotConsentModal.title')}
          </Text>
          <Text variant="secondary16-400" color="grayTitles" textAlign="center">
            {t('hubspotConsentModal.description')}
          </Text>
          <Box flexDirection="row" alignItems="center" gap="s10">
            <Icon name="CheckboxActiveBlack" />
            <Text variant="secondary14-400" color="primaryText" flexShrink={1}>
              {t('hubspotConsentModal.checkboxCaption')}
            </Text>
          </Box>
          <Box alignSelf="stretch" flexDirection="row" gap="s12" marginTop="s8">
            <Button
              flex={1}
              variant="greyButton"
              size="md"
              loading={consent.isBusy}
              onPress={postponement.run}
            >
              {t('hubspotConsentModal.cancelButtonTitle')}
            </Button>
            <Button flex={1} variant="primary" size="md" loading={consent.isBusy} onPress={consent.run}>
              {t('hubspotConsentModal.agreeButtonTitle')}
            </Button>
          </Box>
        </Box>
      </BottomSheetView>
    </BottomSheetCustomHeaderAsHandle>
  );
}
