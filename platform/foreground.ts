import { AppState } from 'react-native';

import type { Foreground, ForegroundState } from './foreground.types';

// Android and iOS report no other states than these three once the application runs.
export const foreground: Foreground = {
  getState: () => AppState.currentState as ForegroundState,
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(state as ForegroundState));
    return () => subscription.remove();
  },
};
