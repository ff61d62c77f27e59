import { api } from '@/api';
import { isTemporary } from '@/core/http/failures';
import { copyText } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Box,
  Button,
  ButtonIcon,
  Icon,
  InputCopy,
  LoadingFailed,
  SheetContent,
  Spinner,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';

interface ShareStrategyProps {
  strategyId: number;
  variant?: 'icon' | 'button';
}

/** Offers the link to a strategy's public page. A user who signs up through this link joins the sharer's network. */
export function ShareStrategy({ strategyId, variant = 'icon' }: ShareStrategyProps) {
  const { t } = useTranslation('copyTrading');
  const sheet = useSheet();
  const open = () => sheet.current?.present();

  return (
    <>
      {variant === 'button' ? (
        <Button variant="greyButton" size="md" gap="s8" onPress={open}>
          <Icon name="ShareStrategy" width={16} color={COLORS.gray600} />
          <Text variant="secondary14-500" color="mainForeground">
            {t('strategyDetails.shareLink')}
          </Text>
        </Button>
      ) : (
        <ButtonIcon
          iconName="ShareStrategy"
          iconColor="icons"
          iconSize={24}
          hitSlop={10}
          accessibilityLabel={t('strategyDetails.shareStrategy')}
          onPress={open}
        />
      )}
      <BottomSheetCustom ref={sheet} header={t('strategyDetails.shareStrategy')}>
        <SheetContent gap="s16">
          <Text variant="secondary16-400" color="grayTitles" textAlign="center">
            {t('strategyDetails.shareStrategyDescription')}
          </Text>
          <StrategyLink strategyId={strategyId} />
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}

function StrategyLink({ strategyId }: { strategyId: number }) {
  const { t } = useTranslation('copyTrading');
  const user = api.def.user.user.useGetCurrentUserInfoQuery();
  const partner = api.user.partner.useGetInfoQuery();

  // A link that is copied before the referral code has loaded would not credit the sharer.
  if (user.isLoading || partner.isLoading) return <Spinner />;
  if (!user.data?.domain) return <LoadingFailed error={user.error} onRetry={() => user.refetch()} />;
  // If the backend refuses the request, the user has no referral code. Other failures leave that open.
  if (!partner.data && partner.isError && isTemporary(partner.error))
    return <LoadingFailed error={partner.error} onRetry={() => partner.refetch()} />;

  const code = partner.data?.referralCode;
  const page = `https://${user.data.domain}/guest/ct-strategies/${strategyId}`;
  const link = code ? `${page}?ib=${encodeURIComponent(code)}` : page;
  return (
    <InputCopy
      value={link}
      onPress={() => copyText(link, { title: t('strategyDetails.shareStrategyMessage') })}
    />
  );
}

/** The share button for the `rightComponent` of a `Screen`. */
export const ShareInBar = ({ strategyId }: { strategyId: number }) => (
  <Box flex={1} alignItems="flex-end">
    <ShareStrategy strategyId={strategyId} />
  </Box>
);
