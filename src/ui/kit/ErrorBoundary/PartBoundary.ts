import { Component, type ReactNode } from 'react';
import { logError } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';

interface PartBoundaryProps {
  /** Identifies the part in the error records. */
  name: string;
  /** Rendered instead of the failed part. `retry` renders the part again. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Limits a render error to one part of the app. Everything else keeps working. */
export class PartBoundary extends Component<PartBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(errorObject: Error) {
    logError({ namespace: this.props.name, errorObject });
  }

  retry = () => {
    // With the same cached data, the part would fail again before it could fetch new data.
    queryClient.removeQueries({ type: 'inactive' });
    queryClient.invalidateQueries();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
