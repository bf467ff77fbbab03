import { Component } from 'react';
import type { ReactNode } from 'react';

import { logError } from '@packages/logger';

/** Something of another feature. When drawing it fails, only that is missing. */
export class EmbeddedPart extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(failure: unknown) {
    logError('EmbeddedPart', 'render', failure);
  }

  render() {
    return !this.state.hasFailed && this.props.children;
  }
}
