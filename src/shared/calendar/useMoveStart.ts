import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { getWaiting, moveStart } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import type { ClockTime } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';

/** Moves the start of the booked rent. The waiting screen opens afresh and shows where it stands now. */
export function useMoveStart() {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const isFocused = useIsFocused();
  const [hasMoved, setHasMoved] = useState(false);
  // Whoever has gone on to another screen meanwhile is not called away from there.
  useEffect(() => {
    if (hasMoved && isFocused) NavigationService.resetRoot('RentStart');
  }, [hasMoved, isFocused]);

  return useAction((start: ClockTime) => moveAndLook(vehicleID, start), {
    onDone: () => setHasMoved(true),
    onFailed: (_problem, refusal, tell) => tell(refusal ? 'start_has_not_moved' : 'start_may_have_moved'),
  });
}

/** `start` is a day, or a day and an hour. Where no answer came, the booking itself tells whether it has moved. */
async function moveAndLook(vehicleID: VehicleId, start: ClockTime) {
  const answer = await moveStart(vehicleID, start);
  if (isGoodAnswer(answer) || getRefusal(answer)) return answer;
  const waiting = await getWaiting(vehicleID);
  const hasMoved = isGoodAnswer(waiting) && waiting.session?.date_start.startsWith(start.replace(' ', 'T'));
  return hasMoved ? true : answer;
}
