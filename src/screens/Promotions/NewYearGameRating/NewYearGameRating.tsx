/*
 * Loads the drivers with the most points and shows up to 13 of them, with a line after the tenth.
 * Bars fill the page while the answer is awaited, and a problem replaces the whole page with
 * Loading. An empty list is a good answer and gets a text of its own.
 */
import { StyleSheet, View } from 'react-native';

import { getNewYearDriversTop } from '@/api/newYearGame';
import type { NewYearGameRatingRow } from '@/api/newYearGame';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Loading } from '@/shared/Loading';
import { LoadingBars } from '@/shared/loading/LoadingBars';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { useAnswer } from '@/shared/useAnswer';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { RatingItem } from './RatingItem';

/** Who has the most points in the New Year game. */
export function NewYearGameRating() {
  const { answer: drivers, ...loading } = useAnswer(getNewYearDriversTop, []);
  if (loading.problem) return <Loading {...loading} />;
  return (
    <Page>
      {drivers ? <Rating drivers={drivers} /> : <LoadingBars widths={awaited} style={styles.awaited} />}
    </Page>
  );
}

/**
 * Rows above the divider, and also the number of bars shown while waiting.
 */
const TOP = 10;
/**
 * A longer answer is cut here; the three places beyond TOP go below the divider.
 */
const SHOWN = 13;
const awaited = Array.from({ length: TOP }, () => '100%' as const);

/** The service sends the drivers in the order of their places. */
function Rating({ drivers }: { drivers: NewYearGameRatingRow[] }) {
  if (!drivers.length) return <EmptyList locale="no_game_results" />;

  // The place is the position in the answer plus one, so the order must not be changed before
  // this. Index 9 becomes place 10, the last one with isTop.
  const rows = drivers
    .slice(0, SHOWN)
    .map((driver, index) => (
      <RatingItem
        key={index}
        rating={index + 1}
        userName={driver.name}
        totalPoint={driver.points}
        checkUser={driver.checkUser}
        isTop={index < TOP}
      />
    ));
  // Both parts are cut from the finished rows, so the places run on below the divider with 11.
  return (
    <View>
      <RatingItem isSeparator />
      {rows.slice(0, TOP)}
      <View style={styles.divider} />
      {rows.slice(TOP)}
    </View>
  );
}

const styles = StyleSheet.create({
  awaited: { gap: scaleHorizontal(13) },
  divider: {
    height: 1,
    marginTop: scaleVertical(10),
    marginBottom: scaleVertical(15),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
