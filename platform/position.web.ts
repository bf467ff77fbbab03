/*
 * Answers from the `position` trait of `browserPhone`, where null means a refusal. `watch` reports
 * the present position at once, then whatever `moved` brings.
 */
import { browserPhone } from './browserPhone';
import type { Position } from './position.types';

export const position: Position = {
  requestPermission: async () => browserPhone.traits.position !== null,
  async getCurrent() {
    if (!browserPhone.traits.position) throw new Error('The position is refused.');
    return browserPhone.traits.position;
  },
  watch(onMove) {
    if (browserPhone.traits.position) onMove(browserPhone.traits.position);
    return browserPhone.moved.listen(onMove);
  },
};
