import { RefreshControl, StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { api } from '@/api';
import { useGetMetaAccountsWithIntervalWhenFocused, useGetWalletWithIntervalWhenFocused } from '@/core/hooks';
import { invalidate } from '@/core/http/invalidate';
import { CompleteRegistration } from '@/features/auth';
import { VerificationInfo } from '@/features/kyc';
import { Box, OnLight } from '@/ui/kit';
import { COLORS, scaleHeightSize } from '@/ui/theme';
import { AccountsList } from '../list';
import { MaterialsCarousel } from './banners/MaterialsCarousel';
import { HubSpotConsent } from './consent/HubSpotConsent';
import { ReviewPopup } from './consent/ReviewPopup';
import { FirstLoadOverlay } from './FirstLoadOverlay';
import { HomeStatusBar } from './HomeStatusBar';
import { HeaderPicture } from './header/HeaderPicture';
import { HomeHeader } from './header/HomeHeader';
import { ProgressBarSteps } from './progress-bar/ProgressBarSteps';
import { useFreshUser } from './useFreshUser';
import { useNavigateToDeeplinkRoute } from './useNavigateToDeeplinkRoute';

const NOTICES_EVERY_MS = 300_000;

const refresh = () =>
  invalidate(
    api.user.meta.account.getAllUrl,
    api.user.wallet.getAllUrl,
    api.user.meta.getInfoUrl,
    api.def.user.user.getCurrentUserInfoUrl,
    api.user.kyc.getSingleUrl,
  );

/** The first screen after sign-in. What it loads, all others read. */
export function HomeScreen() {
  useFreshUser();
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();
  api.user.notification.global.useGetAllQuery({
    query: { enabled: true, refetchInterval: NOTICES_EVERY_MS },
  });
  useNavigateToDeeplinkRoute();

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  return (
    <OnLight>
      <Box flex={1} backgroundColor="mainBackground">
        <Box style={styles.sky}>
          <HeaderPicture />
        </Box>
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.page}
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        >
          <HomeHeader />
          <ProgressBarSteps />
          <MaterialsCarousel />
          <Box padding="s16" gap="s16" backgroundColor="mainBackground">
            <VerificationInfo />
            <AccountsList />
          </Box>
        </Animated.ScrollView>
        <HomeStatusBar scrollY={scrollY} />
        <FirstLoadOverlay />
        <HubSpotConsent />
        <ReviewPopup />
        <CompleteRegistration />
      </Box>
    </OnLight>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, start: 0, end: 0, height: scaleHeightSize(400) },
  page: { flexGrow: 1, backgroundColor: COLORS.white },
});
