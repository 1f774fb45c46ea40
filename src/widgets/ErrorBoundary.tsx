import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';

type Props = {
  /** What is drawn here, for the crash report. */
  where: string;
  /** Drawn in place of what cannot be drawn. */
  renderFailure?: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps an error thrown while drawing to the part in which it happened. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    crashReports.record(error, this.props.where);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure?.(this.retry) : children;
  }
}
