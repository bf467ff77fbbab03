import type { ReactElement } from 'react';

import type { APP_COLORS } from '../APP_COLORS';
import type { APP_FONTS } from '../APP_FONTS';
import type { PictureSource } from '../findPicture';

/** What a widget shows, and what a press on it means to its owner. */
export type IWidget = {
  id: string | number;
  /** Handed to `onPress` as it is. Without it a press does nothing. */
  actions?: unknown;
  /** A silent clip that plays behind the content, again and again. */
  progressAnimation?: string | number;
  header?: IWidgetHeader;
  footer?: IWidgetFooter;
};

/** A path on the kit's image host. `WidgetCard` also takes any other picture, and ready elements. */
type WidgetPicture = PictureSource | ReactElement;

export type IWidgetHeader = {
  /** A `WidgetHeaderTypeEnum`. */
  type?: string;
  title: string;
  icon?: { uri?: WidgetPicture };
  /** From 0 to 100. */
  progressPercent?: number;
};

export type IWidgetFooter = {
  /** A `WidgetBottomTypeEnum`. */
  type?: string;
  value?: { value?: string; color?: string };
  valueInfo?: { value?: string; caption?: string };
  leftIcon?: { uri?: string };
  /** `WidgetCard` looks for its picture one record deeper. */
  rightIcon?: { uri?: string | { uri?: WidgetPicture } };
  avatars?: { name?: string; image?: { uri?: string } }[];
  /** Both ends of the button's colour. */
  gradientColors?: string[];
  button?: { value?: string | number };
  /** `WidgetCard` puts the main value into a blue box. */
  containedValue?: boolean;
  groupIcons?: { image: PictureSource }[];
};

/** The kit's own, unless others with the same names are given. */
export type WidgetLook = { colors?: typeof APP_COLORS; fonts?: typeof APP_FONTS };
