/*
 * Puts a block of stars for each kind above a comment field with a counter. Neither the ratings
 * nor the comment are kept here: both go up through the callbacks, and the comment comes back as a
 * prop.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { BlockFullOfStars } from './BlockFullOfStars';
import { TextField } from './TextField';

/**
 * Limits the input and stands in the counter, so the two can't disagree.
 */
const MAX_LENGTH = 500;

/**
 * `Kind` ties the list to `onRated`, which can then get only the kinds that were passed in.
 */
type ReviewFieldsProps<Kind extends string> = {
  /** What is rated, and the key of its name. */
  kinds: readonly (readonly [Kind, LocaleKey])[];
  /**
   * The field shows exactly this, and the counter takes its length: a comment of 12 characters
   * reads "12/500".
   */
  comment: string;
  onRated: (kind: Kind, starCount: number) => void;
  onCommented: (comment: string) => void;
};

/** Stars for several things, and a comment. */
export function ReviewFields<Kind extends string>({
  kinds,
  comment,
  onRated,
  onCommented,
}: ReviewFieldsProps<Kind>) {
  const { getLocale } = useLocale();
  return (
    <>
      <View style={styles.kinds}>
        {kinds.map(([kind, title]) => (
          <BlockFullOfStars key={kind} title={getLocale(title)} index={kind} onSetRate={onRated} />
        ))}
      </View>
      <View>
        <TextField
          multiline
          autoCorrect
          autoCapitalize="none"
          accessibilityLabel={getLocale('write_the_feedback')}
          placeholder={getLocale('write_the_feedback')}
          value={comment}
          maxLength={MAX_LENGTH}
          style={styles.comment}
          onChangeText={onCommented}
        />
        <TextVelmora look="caption" color={APP_COLORS.GREY} position="right" style={styles.counter}>
          {`${comment.length}/${MAX_LENGTH}`}
        </TextVelmora>
      </View>
    </>
  );
}

/**
 * `height: 'auto'` undoes the fixed height that `TextField` sets, so the comment can grow from its
 * least height on.
 */
const styles = StyleSheet.create({
  kinds: { gap: scaleHorizontal(16) },
  comment: {
    height: 'auto',
    minHeight: scaleHorizontal(100),
    paddingVertical: scaleHorizontal(12),
    lineHeight: scaleFontSize(22),
    textAlignVertical: 'top',
  },
  counter: { marginTop: scaleHorizontal(4) },
});
