/*
 * Lists suggestions in a scrolling box of limited height and hands the pressed one to the owner.
 * Taps are handled while the keyboard is open, so the first one picks a row and doesn't just close
 * the keyboard.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { OrganizationInfoSuggestion } from '@/api/organizations';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type SuggestionListProps = {
  suggestions: OrganizationInfoSuggestion[];
  /** The line that is compared with what was typed, and the smaller one; by default the name and the INN. */
  getLines?: (suggestion: OrganizationInfoSuggestion) => (string | undefined)[];
  /**
   * Gets the whole suggestion, not just the lines on show.
   */
  onPicked: (suggestion: OrganizationInfoSuggestion) => void;
};

/** What fits the text of the field above. */
export const SuggestionList = ({
  suggestions,
  getLines = ({ value, data }) => [value, data.inn],
  onPicked,
}: SuggestionListProps) => (
  <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
    {suggestions.map((suggestion, index) => {
      // Missing lines drop out before the first two are taken, so a later one moves up:
      // `[undefined, 'B']` shows "B" as the main line and no smaller one. A third line would not
      // be shown.
      const [line, info] = getLines(suggestion).filter(Boolean);
      // The index is in the key because two suggestions may have the same `value`.
      return (
        <Touchable
          key={`${suggestion.value}-${index}`}
          style={styles.suggestion}
          onPress={() => onPicked(suggestion)}
        >
          <TextVelmora font="VelmoraSansTextRegular" size={18} lineHeight={24}>
            {line}
          </TextVelmora>
          {info && (
            <TextVelmora look="caption" color={APP_COLORS.GREY}>
              {info}
            </TextVelmora>
          )}
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { maxHeight: scaleVertical(200) },
  suggestion: {
    minHeight: scaleHorizontal(48),
    justifyContent: 'center',
    paddingVertical: scaleHorizontal(8),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
