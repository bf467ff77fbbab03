/*
 * Shows one swipeable row and says underneath which part of it was pressed last. The row and its
 * uncovered action both write to the same piece of state, so the line below tells the two presses
 * apart.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

/** A row that uncovers its action when it is pulled to the left. */
export function SwipeRowSection() {
  // Starts as "nothing", so the line below makes sense before the first press.
  const [pressed, setPressed] = useState('nothing');
  return (
    <Section title="ReanimatedSwipeable">
      <ReanimatedSwipeable
        overshootRight={false}
        renderRightActions={(_progress, _translation, { close }) => (
          <Touchable
            style={styles.action}
            onPress={() => {
              setPressed('Delete');
              // The action receives this from ReanimatedSwipeable; without the call the row would
              // stay pulled aside after the press.
              close();
            }}
          >
            <TextVelmora color={APP_COLORS.WHITE}>Delete</TextVelmora>
          </Touchable>
        )}
      >
        <Touchable style={styles.row} onPress={() => setPressed('Row')}>
          <TextVelmora>Anna Petrova</TextVelmora>
        </Touchable>
      </ReanimatedSwipeable>
      <TextVelmora size={14}>{`pressed: ${pressed}`}</TextVelmora>
    </Section>
  );
}

/**
 * The row needs its own opaque background, because the red action lies beneath it.
 */
const styles = StyleSheet.create({
  row: { height: 56, justifyContent: 'center', backgroundColor: APP_COLORS.WHITE },
  action: {
    width: 96,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.GUARDSMAN_RED,
  },
});
