import { Component, type ReactNode } from 'react';

import analytics from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { splash } from '@/platform/splash';

import { RecoveryView } from './screens/RecoveryView';

interface Props {
  /** True after a failure that only a restart can mend. */
  rootError: boolean;
  children: ReactNode;
}

/** Catches what fails while drawing, and offers a restart in its place. */
export class ErrorBoundaryView extends Component<Props, { didCatch: boolean }> {
  state = { didCatch: false };

  static getDerivedStateFromError() {
    return { didCatch: true };
  }

  componentDidCatch(error: unknown) {
    reportError(error, 'fatal');
    analytics.trackAppError(error, 'Fatal');
    splash.hide({ fade: false }); // the first screen may have failed before it could hide the start picture
  }

  render() {
    return this.state.didCatch || this.props.rootError ? <RecoveryView /> : this.props.children;
  }
}
