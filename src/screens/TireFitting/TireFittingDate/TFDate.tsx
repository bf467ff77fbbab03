/*
 * Holds the chosen day and asks the service for its hours. A press in the calendar brings up the
 * button, and the button starts the request. A list with an available hour opens the next screen,
 * a list without one opens the dialog about a full day, and a reported problem opens the failure
 * dialog.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { getTirefitSlots } from '@/api/tireFitting';
import type { ClockTime } from '@/base/days';
import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { setTireDate } from '@/store/tireFitting/tireFittingSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { FailModal } from '../FailModal';
import { NoDateModal } from '../NoDateModal';
import { FloatingButton } from './FloatingButton';
import { TFCalendar } from './TFCalendar';

/** Chooses the day on which tires are changed. */
export function TFDate({ navigation }: ScreenProps<'TireFittingDate'>) {
  const dispatch = useAppDispatch();
  const car = useAppSelector((state) => state.tireFittingReducer.car);
  const [day, setDay] = useState<ClockTime>();
  const [isDayFull, setIsDayFull] = useState(false);
  const [problem, setProblem] = useState<ActionProblem>();

  const { run: goToTime, isRunning } = useAction(
    async (chosen: ClockTime) => {
      // Stored before the request, so the date stays in the store whatever the answer is.
      dispatch(setTireDate(chosen));
      // Without a car nothing is requested, and the result is undefined, as after a refusal.
      const slots = car && (await getTirefitSlots(car._id, chosen));
      return Array.isArray(slots) ? slots : undefined; // the service's refusal is no list
    },
    {
      // An empty list counts as a full day too, since some finds nothing in it.
      onDone: (slots) =>
        slots.some(({ availability }) => availability)
          ? navigation.navigate('TireFittingTime', { slots })
          : setIsDayFull(true),
      onFailed: setProblem,
    },
  );

  // Closing a dialog does not clear the day: it stays chosen, and the button remains for another
  // try.
  return (
    <View style={commonStyles.fill}>
      <TFCalendar chosen={day} disabled={isRunning} onDayPress={setDay} />
      {day && <FloatingButton locale="further" pending={isRunning} onPress={() => goToTime(day)} />}
      <NoDateModal visible={isDayFull} onClose={() => setIsDayFull(false)} />
      <FailModal problem={problem} onClose={() => setProblem(undefined)} />
    </View>
  );
}
