/*
 * Lays out the answers of a poll as rows, each pressed as a whole. A press hands the answer and
 * its place to the owner, and the tick moves only when new `data` comes back.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleFontSize } from '@packages/scaling';

import { SquareCheckbox } from './SquareCheckbox';

/**
 * Without `selected` an answer counts as not chosen.
 */
export type PollAnswer = { text: string; selected?: boolean };

type PollCheckboxListProps = {
  /**
   * The texts must differ from one another, since `text` is also the React key of the row.
   */
  data: PollAnswer[];
  /** The list keeps no selection of its own: change `data`. */
  onPress?: (answer: PollAnswer, index: number) => void;
};

export const PollCheckboxList = ({ data, onPress }: PollCheckboxListProps) => (
  <View>
    {data.map((answer, index) => (
      <Touchable
        key={answer.text}
        accessibilityRole="checkbox"
        aria-checked={Boolean(answer.selected)}
        style={styles.row}
        onPress={() => onPress?.(answer, index)}
      >
        <View style={styles.checkbox}>
          <SquareCheckbox isSelected={answer.selected} />
        </View>
        <TextVelmora look="text" style={styles.text}>
          {answer.text}
        </TextVelmora>
      </Touchable>
    ))}
  </View>
);

/**
 * With a scaled line height of 22 the checkbox gets (22 - 16) / 2 = 3 above it. The 16 is the side
 * of `SquareCheckbox`, so the two change together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 10, padding: 8, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  // Beside the middle of the first line.
  checkbox: { marginTop: (scaleFontSize(22) - 16) / 2, marginRight: 13 },
  text: { flex: 1 },
});
