/*
 * Keeps the selection in the Redux store as three values that belong together: the pressed id, the
 * violations, and the id of the place for each violation. select writes all three and clear resets
 * all three, so components share a selection without handing it on.
 */
import {
  clearNewYearGameMapViolationIdSelected,
  clearNewYearGameMapViolationsIdsSelected,
  clearNewYearGameMapViolationsSelected,
  setNewYearGameMapViolationIdSelected,
  setNewYearGameMapViolationsIdsSelected,
  setNewYearGameMapViolationsSelected,
} from '@/store/newYearGame/newYearGameSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import type { NewYearGameViolationPoint } from './getDayOnMap';

/** The pressed marker or cluster: the map marks it, the sheet lists what happened there. */
export function useViolationSelection() {
  const dispatch = useAppDispatch();
  const selectedId = useAppSelector(({ newYearGame }) => newYearGame.map.violationIdSelected);

  function select(id: number, points: NewYearGameViolationPoint[]) {
    // Repeats a place's id for each of its violations, which keeps both lists equally long: two
    // violations at place 0 and one at place 1 give 0, 0, 1.
    const ids = points.flatMap(({ violations, violationId }) => violations.map(() => violationId));
    dispatch(setNewYearGameMapViolationsSelected(points.flatMap(({ violations }) => violations)));
    dispatch(setNewYearGameMapViolationsIdsSelected(ids));
    // Set last, so the lists are already filled when the id brings up the sheet.
    dispatch(setNewYearGameMapViolationIdSelected(id));
  }

  function clear() {
    dispatch(clearNewYearGameMapViolationIdSelected());
    dispatch(clearNewYearGameMapViolationsSelected());
    dispatch(clearNewYearGameMapViolationsIdsSelected());
  }

  return { selectedId, select, clear };
}
