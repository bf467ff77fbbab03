/*
 * Shows yesterday's points and the total side by side, each under its title. The two treat zero
 * differently: yesterday's becomes a word, while the total stays a 0. A zero is also a given
 * value, so it does not bring back the example figures.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type NewYearGamePointsProps = {
  /** Of the previous day. What is left out shows the example of the game's rules. */
  todayCount?: number | string;
  /** Of the whole game. */
  count?: number | string;
  style?: StyleProp<ViewStyle>;
};

/** What a player has earned. */
export function NewYearGamePoints({ todayCount = 74, count = 315, style }: NewYearGamePointsProps) {
  const { getLocale } = useLocale();
  // Number() lets the count arrive as text: "12" passes the test and is shown as it came. 0, "0"
  // and text that is no number all fail it and give the word instead.
  return (
    <View style={[styles.box, style]}>
      <PointsItem
        title="points_for_yesterday"
        count={Number(todayCount) > 0 ? todayCount : getLocale('no')}
      />
      <PointsItem title="points_all" count={count} />
    </View>
  );
}

/**
 * The fixed height with its content spread to both ends keeps the two figures on one level, as
 * long as the titles take one line.
 */
const PointsItem = ({ title, count }: { title: LocaleKey; count: number | string }) => (
  <View style={styles.item}>
    <TextVelmora
      locale={title}
      font="VelmoraSansHeadBold"
      size={11}
      lineHeight={14}
      color={APP_COLORS.DARK_GREY}
      upperCase
    />
    <TextVelmora font="VelmoraSansHeadBold" size={32} lineHeight={36} color={APP_COLORS.DARK_GREY}>
      {count}
    </TextVelmora>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    paddingHorizontal: scaleHorizontal(12),
    paddingVertical: scaleHorizontal(8),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.AZURE,
  },
  item: { flex: 1, justifyContent: 'space-between', height: scaleHorizontal(50) },
});
