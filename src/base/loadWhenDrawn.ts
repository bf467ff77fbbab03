import { createElement } from 'react';
import type { ComponentType } from 'react';

/**
 * A view whose code is loaded when it is first drawn, so that no start waits for it. Hand it a function that
 * requires the view, and name the view's props: the compiler doesn't know what `require` gives.
 */
export const loadWhenDrawn = <Props extends object>(load: () => ComponentType<Props>) =>
  function LoadedWhenDrawn(props: Props) {
    return createElement(load(), props);
  };
