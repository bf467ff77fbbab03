import type { ViewProps } from 'react-native';

/** How far a key goes. */
const KEYS: Record<string, number> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/**
 * For what a finger turns or swipes from one value to the next: a screen reader's own gestures and a keyboard's arrows
 * do the same. Name it, and say where it stands by `aria-valuetext`.
 */
export const getStepProps = (step: (count: number) => void) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
    tabIndex: 0,
    onKeyDown(event) {
      const count = KEYS[event.nativeEvent.key];
      if (!count) return;
      event.preventDefault(); // the page would scroll
      step(count);
    },
  }) satisfies ViewProps;
