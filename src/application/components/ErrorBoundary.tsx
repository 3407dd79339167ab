import { Component, type ReactNode } from 'react';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';

interface Props {
  children: ReactNode;
  /** What stands in for the children once one of them couldn't be drawn. */
  renderNotice: (tryAgain: () => void) => ReactNode;
}

/** Keeps an error while something is drawn from emptying everything around it, and reports it. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });
  state = { hasFailed: false };
  componentDidCatch(error: unknown) {
    CrashlyticsSDKInstance.recordError(error);
  }
  tryAgain = () => this.setState({ hasFailed: false });
  render() {
    return this.state.hasFailed ? this.props.renderNotice(this.tryAgain) : this.props.children;
  }
}
