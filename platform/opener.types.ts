import type { GestureResponderEvent, HostInstance } from 'react-native';

/** Brings keyboards and screen readers into what opens over the page, and back to what has opened it. */
export type Opener = {
  /** Something was pressed, and may open a dialog. Android's bottom sheets don't tell what. */
  remember(press?: GestureResponderEvent): void;
  /** Called as a dialog opens. What it gives brings the focus back from a view in that dialog. */
  getWayBack(): (left: HostInstance | null) => void;
  /** The focus goes on from here, the first view in the dialog. */
  enter(start: HostInstance): void;
};
