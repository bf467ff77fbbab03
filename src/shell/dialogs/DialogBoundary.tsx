import { Component } from 'react';
import type { ReactNode } from 'react';

import { logError } from '@packages/logger';

type DialogBoundaryProps = { onFailure: () => void; children: ReactNode };

/** These dialogs lie outside every screen: without it, one odd record would take the whole application down. */
export class DialogBoundary extends Component<DialogBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    logError('DialogBoundary', 'componentDidCatch', error);
    this.props.onFailure();
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
