import { Component, type ReactNode } from 'react';
import { describeFailure } from '@/core/errors/describeFailure';
import { logError } from '@/core/errors/logError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n';
import { errorRecorder } from '@/platform/error-recorder';
import { FailureView } from './FailureView';

/** If a second failure follows within this time, in ms, rendering again has not helped. */
const STRAIGHT_AWAY = 5000;

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Whether a render error has to end the app instead of being caught. */
  isFatal?(): boolean;
  /** Rendered when rendering again has not helped. `retry` renders the children once more. */
  renderFailure?(retry: () => void): ReactNode;
}

interface State {
  hasError: boolean;
  error?: unknown;
  hasGivenUp?: boolean;
}

function record(error: unknown) {
  logError({ namespace: 'ErrorBoundary', errorObject: error });
  errorRecorder.record(describeFailure(error));
}

/** Records a render error, informs the user and mounts everything below it again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  private failedAt = Number.NEGATIVE_INFINITY;

  handleRetry = () => this.setState({ hasError: false, hasGivenUp: false });

  componentDidCatch(error: Error) {
    record(error);

    const failsAgain = Date.now() - this.failedAt < STRAIGHT_AWAY;
    this.failedAt = Date.now();
    if (failsAgain) return this.setState({ hasGivenUp: true });

    // The toast's host is one of the children, so the toast can only be shown after they are mounted again.
    this.setState({ hasError: false }, () =>
      showToastMessage({
        type: 'error',
        title: translate('common:commonToastsErrors.errorTitle'),
        subtitle: translate('common:commonToastsErrors.defaultErrorText'),
      }),
    );
  }

  render() {
    const { children, isFatal, renderFailure } = this.props;
    const { hasError, error, hasGivenUp } = this.state;
    if (!hasError) return children;
    if (isFatal?.()) {
      // React does not call `componentDidCatch` for an error that is thrown again.
      record(error);
      throw error;
    }
    if (!hasGivenUp) return null;
    return renderFailure ? renderFailure(this.handleRetry) : <FailureView onPress={this.handleRetry} />;
  }
}
