import { Component, type ReactNode } from 'react';
import { describeFailure } from '@/core/errors/describeFailure';
import { logError } from '@/core/errors/logError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n';
import { errorRecorder } from '@/platform/error-recorder';
import { FailureView } from './FailureView';

/** A failure this soon after the last one means that drawing anew did not help. */
const STRAIGHT_AWAY = 5000;

interface State {
  hasError: boolean;
}

/** Records a failure of drawing, tells the person and draws everything below it anew. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  static getDerivedStateFromError = (): State => ({ hasError: true });

  state: State = { hasError: false };

  private failedAt = Number.NEGATIVE_INFINITY;

  handleRetry = () => this.setState({ hasError: false });

  componentDidCatch(error: Error) {
    logError({ namespace: 'ErrorBoundary', errorObject: error });
    errorRecorder.record(describeFailure(error));

    const failsAgain = Date.now() - this.failedAt < STRAIGHT_AWAY;
    this.failedAt = Date.now();
    if (failsAgain) return;

    // The toast's host is one of the children, so it can show the toast once they are drawn again.
    this.setState({ hasError: false }, () =>
      showToastMessage({
        type: 'error',
        title: translate('common:commonToastsErrors.errorTitle'),
        subtitle: translate('common:commonToastsErrors.defaultErrorText'),
      }),
    );
  }

  render() {
    return this.state.hasError ? <FailureView onRetry={this.handleRetry} /> : this.props.children;
  }
}
