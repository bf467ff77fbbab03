/*
 * Checks both flash functions for the four combinations of flash and torch.
 */
import { getNextFlash, keepFlash } from './flash';
import type { FlashMode } from './flash';

/**
 * The order matters: the expected arrays list the results for off, on and torch in turn.
 */
const modes: FlashMode[] = ['off', 'on', 'torch'];

// `keepFlash` leaves "on" alone even without a flash; only "torch" is ever replaced.
test.each([
  ['flash and torch', true, true, ['on', 'torch', 'off'], ['off', 'on', 'torch']],
  ['a flash only', true, false, ['on', 'off', 'off'], ['off', 'on', 'on']],
  ['a torch only', false, true, ['torch', 'torch', 'off'], ['off', 'on', 'torch']],
  ['neither', false, false, ['off', 'off', 'off'], ['off', 'on', 'off']],
])('a camera with %s', (_case, hasFlash, hasTorch, afterPress, afterSwitch) => {
  const abilities = { hasFlash, hasTorch };
  expect(modes.map((mode) => getNextFlash(mode, abilities))).toEqual(afterPress);
  expect(modes.map((mode) => keepFlash(mode, abilities))).toEqual(afterSwitch);
});
