import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  address: string;
  /** Fills what is left of the screen when absent. */
  style?: StyleProp<ViewStyle>;
  onShow?: () => void;
  /** It did not come, or is no document. */
  onError?: () => void;
};
