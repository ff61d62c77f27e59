import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { Box } from '../Box';
import { PartBoundary } from '../ErrorBoundary/PartBoundary';
import { LoadingFailed } from '../LoadingFailed';
import { Screen } from './Screen';

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const canGoBack = useContext(NavigationContext)?.canGoBack();
  return (
    <Screen title={canGoBack ? '' : undefined}>
      <Box flex={1} justifyContent="center">
        <LoadingFailed onRetry={onRetry} />
      </Box>
    </Screen>
  );
}

/** Gives each screen of a navigator its own error boundary, so that the screens below a failed one are preserved. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <PartBoundary name="ScreenBoundary" renderFailure={(retry) => <FailedScreen onRetry={retry} />}>
    {children}
  </PartBoundary>
);
