import { statusBar } from '@platform/statusBar';
import type { StatusBarStyle } from '@platform/statusBar.types';

/** For screens whose picture reaches under the bar. */
export const setStatusBarTransparent = (style: StatusBarStyle = 'light') => statusBar.setStyle(style);

/** For screens that are white at the top. */
export const setStatusBarWhite = () => statusBar.setStyle('dark');

export const setInitialStatusBarSettings = () => setStatusBarWhite();
