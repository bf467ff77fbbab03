import { AccessibilityInfo } from 'react-native';

import { createSignal } from './createSignal';

let shown: { text: string } | null = null;
let timer: ReturnType<typeof setTimeout>;
const changed = createSignal();

function put(message: typeof shown) {
  shown = message;
  changed.send();
}

function show(text: string, time: number) {
  clearTimeout(timer);
  put({ text });
  AccessibilityInfo.announceForAccessibility(text); // browsers read out what is a "status"
  timer = setTimeout(() => put(null), time);
}

/** A short message that leaves by itself; a new one takes the place of the old. `ToastHost` draws it. */
export const toast = {
  show: (text: string) => show(text, 2000),
  showLong: (text: string) => show(text, 3500),
  getShown: () => shown,
  subscribe: changed.listen,
};
