import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { moneyMayHaveMoved, useParams } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { processError } from '@/core/utils';
import { Box, Screen } from '@/ui/kit';
import { adviceFor } from '../wizard/outcome';
import { useToInvestments } from '../wizard/useToInvestments';
import { canBeOpened, isForAnotherApp, openApp } from './addresses';
import { ProviderPage } from './ProviderPage';
import { usePageWindows } from './usePageWindows';

export function PaymentProcessingScreen() {
  const redirect = useParams('PaymentProcessingScreen');
  const navigation = useNavigation();
  const { goBack } = navigation;
  const { url, isInvestment } = redirect;
  const toInvestments = useToInvestments();
  const isPage = canBeOpened(redirect) && !isForAnotherApp(url);
  const { pages, open, close, back } = usePageWindows();

  useEffect(() => {
    if (isPage) return;
    if (isForAnotherApp(url)) openApp(url);
    goBack();
  }, [isPage, url, goBack]);

  // However the user leaves the page, the payment may have been made on it.
  useEffect(() => () => void moneyMayHaveMoved(), []);

  /** The user may have paid before the page failed. */
  const giveUp = () => {
    processError(undefined, adviceFor(isInvestment));
    goBack();
  };

  /** The pages keep reporting events during the closing animation, so only the first one may navigate. */
  const hasLeft = useRef(false);
  const leave = (way: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    way();
  };
  const toHistory = () =>
    navigation.reset({
      index: 1,
      routes: [
        { name: MainStackScreens.MainBottomTabs },
        { name: MainStackScreens.PaymentHistory, params: {} },
      ],
    });

  return (
    <Screen title="Payment" edgeToEdge onBackPress={() => back() || leave(goBack)}>
      <Box flex={1}>
        {isPage &&
          pages.map(({ key, address }, level) => {
            const isCovered = level < pages.length - 1;
            return (
              <Box
                key={key}
                style={StyleSheet.absoluteFill}
                backgroundColor="mainBackground"
                // Without this, React Native 0.86 would detach the web view when the page is covered, and attach it
                // again later.
                collapsable={false}
                aria-hidden={isCovered}
                importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
              >
                <ProviderPage
                  redirect={redirect}
                  windowAddress={address}
                  onOpenWindow={(next) => open(level, next)}
                  onReturn={() => leave(isInvestment ? toInvestments : toHistory)}
                  onBlank={address ? () => close(key) : undefined}
                  onFailure={() => (address ? close(key) : leave(giveUp))}
                />
              </Box>
            );
          })}
      </Box>
    </Screen>
  );
}
