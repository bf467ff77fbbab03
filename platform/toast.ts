import ToastPackage from 'react-native-toast-message';

/** A short message that leaves by itself. `ToastHost` draws it. */
export const toast = {
  show: (text: string) => ToastPackage.show({ text1: text, visibilityTime: 2000 }),
  showLong: (text: string) => ToastPackage.show({ text1: text, visibilityTime: 3500 }),
};
