import { api } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { processError, showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { clipboard } from '@/platform/clipboard';
import {
  BottomSheetCustom,
  Box,
  ButtonIcon,
  type ButtonIconProps,
  SheetContent,
  Text,
  useSheet,
} from '@/ui/kit';
import { RV } from '@/ui/theme';

interface ShareContestProps extends Partial<ButtonIconProps> {
  contestId: number;
}

/**
 * Offers the contest's link. Renders nothing until the referral code has loaded, because an invitation without the
 * code would earn the user nothing.
 */
export function ShareContest({ contestId, ...button }: ShareContestProps) {
  const { t } = useTranslation('contests');
  const sheet = useSheet();
  const domain = useUserInfo((state) => state.user?.domain);
  const { data: partner } = api.user.partner.useGetInfoQuery();
  if (!partner) return null;

  const referral = partner.referralCode ? `?ib=${partner.referralCode}` : '';
  const link = domain ? `https://${domain}/contest/${contestId}${referral}` : '';

  const copy = async () => {
    await clipboard.copy(link);
    showToastMessage({
      type: 'success',
      title: t('common:item_copied_successfully', { item: t('shareContest.contestLink') }),
    });
    sheet.current?.dismiss();
  };

  return (
    <>
      <ButtonIcon
        iconName="ShareStrategy"
        hitSlop={10}
        accessibilityLabel={t('shareContest.title')}
        {...button}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetCustom ref={sheet} header={t('shareContest.title')}>
        <SheetContent gap="s20">
          <Text variant="secondary16-400" color="grayTitles" textAlign="center">
            {t('shareContest.description')}
          </Text>
          <Box
            flexDirection="row"
            alignItems="center"
            gap="s12"
            padding="s14"
            borderWidth={1}
            borderColor="stroke"
            borderRadius={RV(12)}
          >
            <Text variant="secondary15-400" color="mainForeground" flex={1} numberOfLines={1}>
              {link}
            </Text>
            <ButtonIcon
              iconName="Copy"
              iconColor="green"
              iconSize={RV(20)}
              gap="s6"
              hitSlop={14}
              disabled={!link}
              onPress={() => copy().catch(processError)}
            >
              {t('shareContest.copy')}
            </ButtonIcon>
          </Box>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
