import { IS_IOS } from '@packages/scaling';
import { statusBar } from '@platform/statusBar';
import type { StatusBarStyle } from '@platform/statusBar.types';

/** For screens whose picture reaches under the bar. */
export const setStatusBarTransparent = (style: StatusBarStyle = 'light') => statusBar.setStyle(style);

/** For screens that are white at the top. */
export const setStatusBarWhite = () => statusBar.setStyle('dark');

/** On iPhones a screen that the navigator may detach answers for the bar itself, and always with black. */
export const detachInactiveScreens = !IS_IOS;

export const setInitialStatusBarSettings = () => setStatusBarWhite();
