import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';

import { opener } from '@platform/opener';

/**
 * The first thing in whatever opens over the page: keyboard and screen reader go on from here, unless the content takes
 * the focus itself. When it closes, they are back where they were.
 */
export function FocusStart() {
  const [returnFocus] = useState(opener.getWayBack);
  const start = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    const view = start.current;
    Keyboard.dismiss(); // on phones a field of the page keeps it otherwise, and it covers what has opened
    if (view) opener.enter(view);
    return () => void setTimeout(returnFocus, 0, view); // once the page is within reach again
  }, [returnFocus]);
  return <View ref={start} tabIndex={-1} style={styles.start} />;
}

const styles = StyleSheet.create({
  start: { position: 'absolute' }, // neighbours that share out their room don't count it
});
