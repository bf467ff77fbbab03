/*
 * Draws one row of the rating table, with place, name and points sharing the width as 1 to 4 to 2.
 * The heading is drawn by the same component, which keeps its columns in line with the rows
 * beneath. Colours and fonts are chosen by the functions in newYearGameRules from the kind of row.
 */
import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getColorRatingItem, getFontColorRatingItem, getFontRatingItem } from '../newYearGameRules';

type RatingItemProps = {
  /**
   * Counts from 1. If it is left out it becomes 0, which is shown as an empty cell, as in the
   * heading.
   */
  rating?: number;
  userName?: string;
  totalPoint?: number;
  /** The customer's own place. */
  checkUser?: boolean;
  /** The first row, which names the columns. */
  isSeparator?: boolean;
  isTop?: boolean;
};

export function RatingItem({
  rating = 0,
  userName,
  totalPoint,
  checkUser = false,
  isSeparator = false,
  isTop = true,
}: RatingItemProps) {
  const { getLocale } = useLocale();
  // Shared by all three texts. The points take it too, but keep a bold font of their own in each
  // row.
  const cell = {
    numberOfLines: 1,
    size: isSeparator ? 14 : 16,
    lineHeight: 21,
    color: getFontColorRatingItem(isSeparator, checkUser),
  };
  // checkUser comes first here, whereas getFontColorRatingItem takes isSeparator first. Both are
  // booleans, so type checking would not notice a swap.
  const font = getFontRatingItem(checkUser, isSeparator);
  return (
    <View style={[styles.row, { backgroundColor: getColorRatingItem(isSeparator, rating % 2 === 0, isTop) }]}>
      <TextVelmora {...cell} font={font} position="center" style={styles.place}>
        {rating || ''}
      </TextVelmora>
      <TextVelmora {...cell} font={font} style={styles.name}>
        {isSeparator ? getLocale('driver') : userName}
      </TextVelmora>
      <TextVelmora {...cell} font="VelmoraSansTextBold" position="center" style={styles.points}>
        {isSeparator ? getLocale('points') : totalPoint}
      </TextVelmora>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleHorizontal(36),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
  place: { flex: 1 },
  name: { flex: 4, paddingLeft: scaleHorizontal(10) },
  points: { flex: 2 },
});
