import { AccessibilityInfo } from 'react-native';

import { createValue } from './createValue';

const shown = createValue<{ text: string } | null>(null);
let timer: ReturnType<typeof setTimeout>;

function show(text: string, time: number) {
  clearTimeout(timer);
  shown.set({ text });
  AccessibilityInfo.announceForAccessibility(text); // browsers read out what is a "status"
  timer = setTimeout(() => shown.set(null), time);
}

/** A short message that leaves by itself; a new one takes the place of the old. `ToastHost` draws it. */
export const toast = {
  show: (text: string) => show(text, 2000),
  showLong: (text: string) => show(text, 3500),
  getShown: shown.get,
  subscribe: shown.subscribe,
};
