/*
 * Sends commands to a car and takes its own report as the proof that they worked. A command that
 * isn't refused leaves its expected change in `awaited`; while that is set, the status is polled
 * and further commands are ignored. The wait ends when the report agrees, or with an error when
 * `PATIENCE` runs out.
 */
import { useEffect, useState } from 'react';

import {
  blinkLights,
  closeDoor,
  getCarEvents,
  openDoor,
  openTrunk,
  startEngine,
  stopEngine,
} from '@/api/carControl';
import { getCommandOutcome } from '@/api/getCommandOutcome';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';

/** What is absent is unknown. */
type CarStatus = { isDoorOpened?: boolean; engineStarted?: boolean };

/** Milliseconds from a command to the next look at the car. */
const REACTION_TIME = 3000;
/** Milliseconds in which the car has to obey. */
const PATIENCE = 40000;

/** Commands a car, and shows as done what the car itself reports. */
export function useCarControl(simId: string, doorOpen?: boolean) {
  const { getLocale } = useLocale();
  const [awaited, setAwaited] = useState<CarStatus | null>(null);
  const [hasError, setHasError] = useState(false);
  // Until a status is known, the door state handed in by the caller stands in for it.
  const { answer: status = { isDoorOpened: doorOpen } } = useAnswer(() => getVehicleStatus(simId), [simId], {
    every: awaited ? REACTION_TIME : undefined,
  });
  const { isDoorOpened, engineStarted = false } = status;
  // Setting state while rendering makes React render again at once, and the null then keeps this
  // line from repeating.
  if (awaited && hasCome(awaited, status)) setAwaited(null);

  // Each new change gets its own full 40 seconds; the cleanup stops the timer once the car has
  // obeyed or the screen is gone.
  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(() => {
      setAwaited(null);
      setHasError(true);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [awaited]);

  const { run, isRunning } = useAction(
    async (act: typeof openDoor, change: CarStatus) => {
      const outcome = getCommandOutcome(await act(simId));
      // No answer doesn't mean no effect, so both cases warn and still go on to wait for the
      // change.
      if (outcome === 'lost' || outcome === 'timedOut')
        alert.show({ title: getLocale('car_has_not_answered'), message: getLocale('car_may_still_obey') });
      return outcome === 'refused' ? undefined : { change };
    },
    { onDone: ({ change }) => setAwaited(change), onFailed: () => setHasError(true) },
  );
  const isBusy = isRunning || awaited !== null;

  function command(act: typeof openDoor, change: CarStatus = {}) {
    if (isBusy) return;
    haptics.vibrate(20);
    void run(act, change);
  }

  return {
    isDoorOpened,
    engineStarted,
    isBusy,
    hasError,
    clearError: () => setHasError(false),
    blinkLights: () => command(blinkLights),
    openTrunk: () => command(openTrunk),
    openDoor: () => command(openDoor, { isDoorOpened: true }),
    closeDoor: () => command(closeDoor, { isDoorOpened: false }),
    switchEngine: () => command(engineStarted ? stopEngine : startEngine, { engineStarted: !engineStarted }),
  };
}

async function getVehicleStatus(simId: string): Promise<CarStatus | undefined> {
  const event = (await getCarEvents(simId))?.[0]?.event;
  if (!event) return undefined;
  // A missing engine speed counts as 0, a stopped engine, while a missing lock field leaves the
  // door unknown.
  const { ssc_carClosed_factory_control_panel: isLocked, speed_engine: engineSpeed = 0 } = event;
  return {
    isDoorOpened: isLocked === undefined ? undefined : isLocked !== 1,
    engineStarted: engineSpeed !== 0,
  };
}

/**
 * An empty change, as from the lights or the trunk, agrees with any status, so its wait ends on
 * the next render.
 */
const hasCome = (awaited: CarStatus, status: CarStatus) =>
  (Object.keys(awaited) as (keyof CarStatus)[]).every((field) => awaited[field] === status[field]);
