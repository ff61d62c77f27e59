import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { api, type UserInfo } from '@/api';
import {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useIsRenewing,
} from '@/core/hooks';
import { invalidate, invalidateMatching } from '@/core/http/queryClient';
import { getUser, setUser, useUserInfo } from '@/core/stores/userInfo';
import { setAnalyticsUserId } from '@/core/utils';
import { CompleteRegistration } from '@/features/auth';
import { VerificationInfo } from '@/features/kyc';
import { Box, LoadingOverlay, OnLight, OutdatedNotice, PullToRefresh } from '@/ui/kit';
import { HubSpotConsent, ReviewPopup } from '@/ui/sheets';
import { COLORS, scaleHeightSize } from '@/ui/theme';
import { AccountsList } from '../list/AccountsList';
import { MaterialsCarousel } from './banners/MaterialsCarousel';
import { HomeStatusBar } from './HomeStatusBar';
import { HeaderPicture } from './header/HeaderPicture';
import { HomeHeader } from './header/HomeHeader';
import { ProgressBarSteps } from './progress-bar/ProgressBarSteps';
import { useNavigateToDeeplinkRoute } from './useNavigateToDeeplinkRoute';

const NOTICES_EVERY_MS = 300_000;
const REVIEW_EVERY_MS = 15_000;

const refresh = () =>
  invalidate(
    api.user.meta.account.getAllUrl,
    api.user.wallet.getAllUrl,
    api.user.meta.getInfoUrl,
    api.def.user.user.getCurrentUserInfoUrl,
    api.user.kyc.getSingleUrl,
  );

/** The first screen after sign-in. It loads data that other screens read from the cache. */
export function HomeScreen() {
  useFreshUser();
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();
  api.user.notification.global.useGetAllQuery({
    query: { enabled: true, refetchInterval: NOTICES_EVERY_MS },
  });
  useNavigateToDeeplinkRoute();
  // `CompleteRegistration` covers the page, so the screen reader must skip the page below.
  const isPreRegistered = useUserInfo(({ user }) => user?.preRegistration === true);

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  return (
    <OnLight>
      <Box flex={1} backgroundColor="mainBackground">
        <Box style={styles.sky}>
          <HeaderPicture />
        </Box>
        <Animated.ScrollView
          importantForAccessibility={isPreRegistered ? 'no-hide-descendants' : 'auto'}
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.page}
          refreshControl={<PullToRefresh onRefresh={refresh} />}
        >
          <HomeHeader />
          <ProgressBarSteps />
          <MaterialsCarousel />
          <Box padding="s16" gap="s16" backgroundColor="mainBackground">
            <OutdatedNotice paths={[api.user.kyc.getSingleUrl]} />
            <VerificationInfo />
            <AccountsList />
          </Box>
        </Animated.ScrollView>
        <HomeStatusBar scrollY={scrollY} />
        <FirstLoadOverlay />
        <HubSpotConsent />
        <ReviewPopup />
        {isPreRegistered && <CompleteRegistration />}
      </Box>
    </OnLight>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, start: 0, end: 0, height: scaleHeightSize(400) },
  page: { flexGrow: 1, backgroundColor: COLORS.white },
});

/**
 * Covers the screen until the accounts are loaded, and whenever the verification status is fetched because it may have
 * changed. A refetch after a long time in the background does not cover the screen. The overlay disappears after the
 * first failed attempt, because the page itself shows what is missing.
 */
function FirstLoadOverlay() {
  const accounts = api.user.meta.account.useGetAllQuery({ query: { enabled: false } });
  const kyc = api.user.kyc.useGetSingleQuery({ query: { enabled: false } });
  const awaitsAccounts = accounts.isLoading && accounts.failureCount === 0;
  const isKycRenewing = useIsRenewing(api.user.kyc.getSingleUrl);
  const awaitsKyc = (kyc.isLoading || isKycRenewing) && kyc.failureCount === 0;
  return <LoadingOverlay isVisible={awaitsAccounts || awaitsKyc} />;
}

/** Returns the fields on which other data depends, such as the user's rights or profile, as a string for comparison. */
const standingOf = (user: UserInfo) =>
  JSON.stringify([
    [user.id, user.status, user.additionalStatus, user.confirmation, user.regulation],
    [user.email, user.phone, user.firstName, user.lastName],
  ]);

const isInReview = (user?: UserInfo) => [user?.status, user?.additionalStatus].includes('inReview');

/**
 * Keeps the stored record of the signed-in user up to date. The record is refetched whenever the screen gets the
 * focus and, during a review, at intervals on every screen.
 */
function useFreshUser(): void {
  const { data: user, refetch } = api.def.user.user.useGetCurrentUserInfoQuery({
    query: {
      refetchOnWindowFocus: 'always',
      refetchInterval: ({ state }) => isInReview(state.data) && REVIEW_EVERY_MS,
    },
  });

  useFocusEffect(
    useCallback(() => {
      refetch({ cancelRefetch: false });
    }, [refetch]),
  );

  useEffect(() => {
    if (!user) return;
    const before = getUser();
    setUser(user);
    // The end of a verification changes rights, account types, bonuses and more, so all queries are refetched.
    if (before && standingOf(before) !== standingOf(user)) invalidateMatching();
    setAnalyticsUserId(String(user.id));
  }, [user]);
}
