/*
 * Draws the game as a strip of equal day cells, with a caption and the prize above and, on
 * request, arrows to the first and last day below. The counts decide which cells are filled, and
 * the flags lay a colour, a dot or a line over them. Nothing is kept between renders, so the
 * picture follows from the props alone.
 */
import CornerLeftUp from 'lucide-react-native/icons/corner-left-up';
import CornerRightUp from 'lucide-react-native/icons/corner-right-up';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { PromotionBox } from './PromotionBox';

type NewYearGameInfoBlockProps = {
  /**
   * Left out, the counts become 7 days with 4 played. A caller whose player has not started must
   * therefore pass a selectedCount of 0.
   */
  totalCount?: number;
  /** Days that have been played, the current one included. */
  selectedCount?: number;
  /** Marks the last played day as the current one. */
  showToday?: boolean;
  /** The current day still lacks its ride. */
  showNextYellow?: boolean;
  /** The game broke off on the current day. */
  showNextRed?: boolean;
  /** Strikes the played days through. */
  crossOut?: boolean;
  /**
   * Without the box its frame keeps its size, so the caption beside it does not move.
   */
  showBox?: boolean;
  /** Names the first and the last day. */
  showInformation?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The days of the game, and the prize at their end. */
export function NewYearGameInfoBlock({
  totalCount = 7,
  selectedCount = 4,
  showToday = false,
  showNextYellow = false,
  showNextRed = false,
  crossOut = false,
  showBox = true,
  showInformation = false,
  style,
}: NewYearGameInfoBlockProps) {
  // Red wins over yellow when both flags are set. Either colour shows only together with
  // showToday, because only today's cell uses it.
  const today = showNextRed
    ? APP_COLORS.FIRE_RED
    : showNextYellow
      ? APP_COLORS.YELLOW
      : APP_COLORS.VELMORA_BLUE;
  // Keeps the spoken label within the total: 9 played of 7 reads "7 / 7".
  const played = Math.min(selectedCount, totalCount);
  // The strip is one element for screen readers, which get its label, "4 / 7" by default, instead
  // of a row of empty cells.
  return (
    <View style={[styles.box, style]}>
      <View style={styles.top}>
        <Caption locale="new_year_2021_condition_7" />
        <View style={styles.picture}>{showBox && <PromotionBox />}</View>
      </View>
      <View accessible accessibilityLabel={`${played} / ${totalCount}`} style={styles.strip}>
        {Array.from({ length: totalCount }, (_, place) => {
          // Places start at 0, so with 4 days played the cells 0 to 3 are filled.
          const isPlayed = place < played;
          // With 4 days played, place 3 is today. With 0 the sum gives -1, which matches no cell,
          // so nothing is marked before the first day.
          const isToday = showToday && place === selectedCount - 1;
          return (
            <View
              key={place}
              style={[styles.day, isPlayed && styles.played, isToday && { backgroundColor: today }]}
            >
              {isToday && <View style={styles.dot} />}
              {crossOut && isPlayed && <View style={styles.strike} />}
            </View>
          );
        })}
      </View>
      {showInformation && (
        <View style={styles.information}>
          <View style={styles.pointer}>
            <Icon of={CornerLeftUp} size={16} color={APP_COLORS.DARK_GREY} />
            <Caption locale="start_day" />
          </View>
          <View style={styles.pointer}>
            <Caption locale="end_day" />
            <Icon of={CornerRightUp} size={16} color={APP_COLORS.DARK_GREY} />
          </View>
        </View>
      )}
    </View>
  );
}

const Caption = ({ locale }: { locale: LocaleKey }) => (
  <TextVelmora
    locale={locale}
    font="VelmoraSansHeadBold"
    size={12}
    lineHeight={15}
    color={APP_COLORS.DARK_GREY}
    upperCase
  />
);

/**
 * The cells share the width through flex, so the strip fills the box for other totals than 7 as
 * well. The strike is positioned absolutely and so does not push the dot out of the middle.
 */
const styles = StyleSheet.create({
  box: {
    gap: scaleHorizontal(8),
    padding: scaleHorizontal(12),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.AZURE,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: scaleHorizontal(24), height: scaleHorizontal(28) },
  strip: { flexDirection: 'row', gap: '1%' },
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(15),
    borderRadius: 4,
    backgroundColor: APP_COLORS.ONAHAU,
  },
  played: { backgroundColor: APP_COLORS.GREEN_CYAN },
  dot: { ...scaleCircle(6), backgroundColor: APP_COLORS.WHITE },
  strike: { position: 'absolute', right: 0, left: 0, height: 1, backgroundColor: APP_COLORS.FIRE_RED_2 },
  information: { flexDirection: 'row', justifyContent: 'space-between' },
  pointer: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(4) },
});
