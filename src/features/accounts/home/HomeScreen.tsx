import { useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { api } from '@/api';
import {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useStatusBar,
} from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { CompleteRegistration } from '@/features/auth';
import { VerificationInfo } from '@/features/kyc';
import { AnimatedBox, Box, OnLight } from '@/ui/kit';
import { COLORS, scaleHeightSize } from '@/ui/theme';
import { AccountsList } from '../list';
import { MaterialsCarousel } from './banners/MaterialsCarousel';
import { HubSpotConsent } from './consent/HubSpotConsent';
import { ReviewPopup } from './consent/ReviewPopup';
import { FirstLoadOverlay } from './FirstLoadOverlay';
import { HeaderPicture } from './header/HeaderPicture';
import { HomeHeader } from './header/HomeHeader';
import { HEADER_HEIGHT } from './header/headerHeight';
import { ProgressBarSteps } from './progress-bar/ProgressBarSteps';
import { useFreshUser } from './useFreshUser';
import { useNavigateToDeeplinkRoute } from './useNavigateToDeeplinkRoute';

const NOTICES_EVERY_MS = 300_000;
/** From here on the status bar lies over the white page. */
const PAST_HEADER = 0.2 * HEADER_HEIGHT;
const STRIP_HEIGHT = 50;

const refresh = () => {
  for (const path of [
    api.user.meta.account.getAllUrl,
    api.user.wallet.getAllUrl,
    api.user.meta.getInfoUrl,
    api.def.user.user.getCurrentUserInfoUrl,
    api.user.kyc.getSingleUrl,
  ]) {
    queryClient.invalidateQueries({ queryKey: [path] });
  }
};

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
  const [isPastHeader, setPastHeader] = useState(false);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const wasPast = scrollY.get() > PAST_HEADER;
    scrollY.set(contentOffset.y);
    const isPast = contentOffset.y > PAST_HEADER;
    if (isPast !== wasPast) scheduleOnRN(setPastHeader, isPast);
  });
  const strip = useAnimatedStyle(() => ({
    height: interpolate(scrollY.get(), [0, HEADER_HEIGHT], [0, STRIP_HEIGHT], Extrapolation.CLAMP),
    opacity: interpolate(scrollY.get(), [0, PAST_HEADER], [0, 1], Extrapolation.CLAMP),
  }));
  useStatusBar(
    isPastHeader
      ? { background: COLORS.white, barStyle: 'dark-content' }
      : { background: COLORS.transparent, barStyle: 'light-content' },
  );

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
        <AnimatedBox backgroundColor="mainBackground" pointerEvents="none" style={[styles.strip, strip]} />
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
  strip: { position: 'absolute', top: 0, start: 0, end: 0 },
});
