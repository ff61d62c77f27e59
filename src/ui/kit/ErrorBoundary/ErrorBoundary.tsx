import { Component, type ReactNode } from 'react';
import { describeFailure } from '@/core/errors/describeFailure';
import { logError } from '@/core/errors/logError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n';
import { errorRecorder } from '@/platform/error-recorder';
import { FailureView } from './FailureView';

/** If a second failure follows within this time, in ms, rendering again has not helped. */
const STRAIGHT_AWAY = 5000;

interface State {
  hasError: boolean;
}

/** Records a render error, informs the user and mounts everything below it again. */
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
    return this.state.hasError ? <FailureView onRetry={this.handleRetry} /> : this.props.children;
  }
}
