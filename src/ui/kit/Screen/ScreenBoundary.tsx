import { NavigationContext } from '@react-navigation/native';
import { Component, type ReactNode, useContext } from 'react';
import { logError } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';
import { Box } from '../Box';
import { LoadingFailed } from '../LoadingFailed';
import { Screen } from './Screen';

/** A fault of drawing costs one screen, which offers to try again. The stack beneath it stays. */
class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(errorObject: Error) {
    logError({ namespace: 'ScreenBoundary', errorObject });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const canGoBack = useContext(NavigationContext)?.canGoBack();
  const retry = () => {
    // Drawn from the same answers, the screen would fail again before it could ask for new ones.
    queryClient.removeQueries({ type: 'inactive' });
    queryClient.invalidateQueries();
    onRetry();
  };
  return (
    <Screen title={canGoBack ? '' : undefined}>
      <Box flex={1} justifyContent="center">
        <LoadingFailed onRetry={retry} />
      </Box>
    </Screen>
  );
}

/** For a navigator: gives each of its screens a boundary of its own. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);
