import { browserPhone } from './browserPhone';
import type { StatusBar, StatusBarStyle } from './statusBar.types';

let ownStyle: StatusBarStyle = 'default';
const layers = new Set<{ style: StatusBarStyle }>();

function draw() {
  browserPhone.statusBar = [...layers].at(-1)?.style ?? ownStyle;
}

/** A browser has no such bar; its style is kept for tests to look at. */
export const statusBar: StatusBar = {
  setStyle(style) {
    ownStyle = style;
    draw();
  },
  push(style) {
    const layer = { style };
    layers.add(layer);
    draw();
    return () => {
      layers.delete(layer);
      draw();
    };
  },
};
