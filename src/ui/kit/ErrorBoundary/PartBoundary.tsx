import { Component, type ReactNode } from 'react';
import { logError } from '@/core/errors/logError';
import { queryClient } from '@/core/http/queryClient';

interface PartBoundaryProps {
  /** Names the place in error records. */
  name: string;
  /** Stands in place of the part and offers to try again. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** A fault of drawing costs one part of the app. All else stays. */
export class PartBoundary extends Component<PartBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(errorObject: Error) {
    logError({ namespace: this.props.name, errorObject });
  }

  retry = () => {
    // Drawn from the same answers, the part would fail again before it could ask for new ones.
    queryClient.removeQueries({ type: 'inactive' });
    queryClient.invalidateQueries();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
