/*
 * Draws a component again when a change of the navigation state has changed the answer of
 * `isLocked`.
 */
import { useSyncExternalStore } from 'react';

import { _navigator } from '@/navigation/NavigationService';

import { isLocked } from './isLocked';

/** `isLocked`, for what is drawn. */
export const useIsLocked = () => useSyncExternalStore(onNavigation, isLocked);

const onNavigation = (report: () => void) => _navigator.addListener('state', report);
