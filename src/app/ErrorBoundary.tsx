import { Component, type ErrorInfo, type PropsWithChildren } from 'react';

import { reportError } from '@/analytics/crashReports';

import { type Failure, FallbackComponent } from './FallbackComponent';

type State = { hasFailed: boolean; failure?: Failure };

export class ErrorBoundary extends Component<PropsWithChildren, State> {
  state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error, info: ErrorInfo) {
    reportError(error);
    this.setState(({ failure }) => ({ failure: failure ?? { error, info } }));
  }

  render() {
    const { hasFailed, failure } = this.state;
    if (!hasFailed) return this.props.children;
    return failure && <FallbackComponent {...failure} />;
  }
}
