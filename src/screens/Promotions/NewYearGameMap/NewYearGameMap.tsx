/*
 * Shows one day of the game: day buttons and the driver's rating on top, below them the map with
 * the list of selected violations over it. The chosen day is local state; changing it makes
 * useAnswer call getDayOnMap again, and the answer feeds both the rating and the map. The selected
 * marker is kept in the store instead, so it would outlast a change of day and is cleared here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { NewYearGameRateDriver } from '@/shared/newYearGame/NewYearGameRateDriver';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { DayMap } from './DayMap';
import { getDayOnMap } from './getDayOnMap';
import { NewYearGameMapBottomContent } from './NewYearGameMapBottomContent';
import { SelectDays } from './SelectDays';
import { useViolationSelection } from './useViolationSelection';

/** Where the player has driven on a day of the game, and what went wrong there. */
export function NewYearGameMap() {
  const { gameStart, currentDay } = useAppSelector(({ newYearGame }) => newYearGame.status);
  // currentDay is only the initial value: if the status in the store changes later, the chosen day
  // stays as it is.
  const [selectedDay, setSelectedDay] = useState(currentDay);
  const { answer, isPending, ...loading } = useAnswer(() => getDayOnMap(selectedDay), [selectedDay]);
  // The day before stays in sight, pale and without its track, until the next one has come.
  const lastDay = useKept(answer);
  // Once loading has ended only the new answer counts. A day that failed has none, so the rating
  // of the day before is not passed off as its own.
  const day = isPending ? lastDay : answer;

  const { clear } = useViolationSelection();
  // clear is a new function on each render. As an effect event it needs no place among the
  // dependencies, so the effect below runs for a new day and not for each render.
  const forgetSelection = useEffectEvent(clear);
  // Places are numbered from 0 on each day, so a kept id would mark a different place on the new
  // day. The effect also runs on mount and drops a selection left in the store by an earlier
  // visit.
  useEffect(() => forgetSelection(), [selectedDay]);

  return (
    <View style={styles.page}>
      <View style={[styles.header, isPending && styles.pending]}>
        <SelectDays
          gameStart={gameStart}
          currentDay={currentDay}
          selectedDay={selectedDay}
          disabled={isPending}
          onSelect={(chosen) => (chosen === selectedDay ? loading.reload() : setSelectedDay(chosen))}
        />
        {day ? (
          <NewYearGameRateDriver
            rate={day.progressPoint}
            driverStatus={day.driverStatus ?? 'great_driver'}
            noVavova={day.driverStatus === 'want_to_vavova' && selectedDay < currentDay}
            currentPoint={day.dayPoint}
            containerInnerLeftStyle={styles.rate}
          />
        ) : (
          <View style={styles.unrated} />
        )}
      </View>
      <View style={commonStyles.fill}>
        <DayMap track={answer?.track} points={day?.points} />
        {!answer && (
          <View style={[StyleSheet.absoluteFill, loading.problem && styles.problem]}>
            <LoadingPart {...loading} />
          </View>
        )}
        <NewYearGameMapBottomContent />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  header: {
    gap: scaleVertical(12),
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleVertical(8),
    paddingBottom: scaleVertical(12),
  },
  pending: { opacity: 0.4 },
  rate: { flex: 0.53, justifyContent: 'flex-start' },
  unrated: { height: scaleHorizontal(17) },
  problem: { backgroundColor: APP_COLORS.WHITE },
});
