import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { PictureSource } from '@packages/ui-kit/findPicture';

/** A text by language; the service may leave one out. */
export type UpdateText = { ru?: string; en?: string };

export type AppUpdateVersionInfo = {
  /** Like "4.32.0". */
  versionName: string;
  /** An `EAppUpdateType` value. */
  status: string;
  title?: UpdateText;
  description?: UpdateText;
};

export type AppUpdateLocalesInfo = {
  header?: UpdateText;
  /** The button of a required update. */
  update_button?: UpdateText;
  /** The two buttons of an optional one. */
  update_now_button?: UpdateText;
  update_later_button?: UpdateText;
};

type ButtonDesign = { text?: StyleProp<TextStyle>; container?: StyleProp<ViewStyle> };

/** With what an application dresses the update screen in its own look. */
export type UpdateDesign = {
  rootStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  mainImageStyle?: StyleProp<ImageStyle>;
  optionalUpdateImage?: PictureSource;
  requiredUpdateImage?: PictureSource;
  backUpdateImage?: PictureSource;
  backUpdateImageStyle?: StyleProp<ImageStyle>;
  text?: { header?: TextStyle; title?: TextStyle; description?: TextStyle };
  button?: { primary?: ButtonDesign; secondary?: ButtonDesign };
};
