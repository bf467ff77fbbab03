import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds in which a second press belongs to the first. */
const HURRY = 350;

/**
 * Covers what it stands in: what has just opened, where the second of two quick presses was meant for what was there
 * before, or with a new `key` a page in which something has just moved.
 */
export function PressGuard() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), HURRY);
    return () => clearTimeout(timer);
  }, []);
  // Android would leave out a view that shows nothing.
  return isUp && <View collapsable={false} style={styles.cover} {...keepFocus} />;
}

/** In the browser two quick presses would mark the text below, and take the focus from a field that has just got it. */
const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

const styles = StyleSheet.create({
  // Android's gestures, by which the buttons of sheets are pressed, reach through a view without any colour.
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: '#00000001' },
});
