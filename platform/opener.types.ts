import type { GestureResponderEvent, HostInstance } from 'react-native';

/** What opens a dialog gets the focus back when it closes, for keyboards and screen readers. */
export type Opener = {
  /** Something was pressed, and may open a dialog. Android's bottom sheets don't tell what. */
  remember(press?: GestureResponderEvent): void;
  /** Called as a dialog opens. What it gives brings the focus back from a view in that dialog. */
  getWayBack(): (left: HostInstance | null) => void;
};
