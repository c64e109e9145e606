import { Component, type ErrorInfo, type ReactNode } from 'react';
import { recordFatalError } from '../../services/reporting/errors';
import { TLFatalError } from './TLFatalError';

interface Props {
  children?: ReactNode;
  /** A way out of the failure. */
  onBack?: () => void;
  /** When it changes, the children get another try. */
  resetKey?: unknown;
}

/** Keeps a mistake in one part of the app from taking down the others. */
export class TLErrorBoundary extends Component<Props, { fatalError: boolean }> {
  override state = { fatalError: false };

  static getDerivedStateFromError = () => ({ fatalError: true });

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown));
    recordFatalError(Object.assign(error, { componentInfo: componentStack }));
  }

  override componentDidUpdate({ resetKey }: Props, { fatalError }: { fatalError: boolean }) {
    if (fatalError && resetKey !== this.props.resetKey) this.setState({ fatalError: false });
  }

  override render() {
    return this.state.fatalError ? (
      <TLFatalError onBack={this.props.onBack} />
    ) : (
      this.props.children
    );
  }
}
