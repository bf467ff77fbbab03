import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that covers a starting application. */
export const splash = {
  keep: () => void preventAutoHideAsync(),
  hide,
};
