import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { blinkLights, closeDoor, openDoor, openTrunk, startEngine, stopEngine } from '@/api/carControl';
import { getDriving } from '@/api/driving';
import { getCommandOutcome } from '@/api/getCommandOutcome';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { DRIVING_MESSAGES } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { useKept } from '@/shared/useKept';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import type { SensorsData } from '@/store/zentrik/zentrikSlice';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { sleep } from '@packages/ui-kit/sleep';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';
import { network } from '@platform/network';
import { toast } from '@platform/toast';

import { advance, hasObeyed, idle, isOver } from './keyState';
import type { Command, Operation } from './keyState';
import { readSensors } from './readSensors';
import { useSensorsData } from './useSensorsData';
import { useVehicle } from './useVehicle';

/** Milliseconds from a command to the next one. */
const LOCK_TIME = 8000;
/** Milliseconds in which the car has to obey. */
const PATIENCE = 40000;
/** Milliseconds for which a last question to the car may hold back a warning. */
const LOOK_TIME = 5000;

/** Commands the car in hand, one command at a time. Each is sent at once or not at all. */
export function useCarManagement() {
  const { getLocale } = useLocale();
  const { id = 0, simId } = useVehicle();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const sensors = useSensorsData();
  // A failed question empties the telemetry. That stops no engine, and does not make the last report a new one.
  const known = useKept(useAppSelector((root) => root.zentrikReducer.sensors));
  const isEngineStarted = known?.isEngineStarted ?? false;
  const [state, note] = useReducer(advance, idle);
  const [isOpenTrunkAlertModalVisible, setIsOpenTrunkAlertModalVisible] = useState(false);
  const { operationInProgress, command } = state;
  const newestCommand = useRef<Command>(undefined);
  if (isOver(state, sensors)) note({ type: 'ended' });

  const tell = (title: LocaleKey, message: LocaleKey) =>
    alert.show({ title: getLocale(title), message: getLocale(message) });

  async function explainFailure(problem: ActionProblem, failed = newestCommand.current) {
    if (newestCommand.current === failed) haptics.error();
    if (problem === 'offline') tell('error', 'no_internet');
    else if (await isRentOver(id)) reopenDriveScreen();
    // The next command may have worked by now, and would be taken for the one that failed.
    else if (newestCommand.current === failed) tell('error', 'retry_manage_car');
  }

  /** How the car is now: a phone that was locked meanwhile knows only how it was before. */
  async function look() {
    if (simId && (await network.isConnected()))
      await Promise.race([dispatch(readSensors(simId)), sleep(LOOK_TIME)]);
    const { vehicle, sensors: seen } = store.getState().zentrikReducer;
    return String(vehicle?.sim_id) === simId ? seen : null; // the customer may have turned to another car
  }

  async function explainSilence(outcome: 'lost' | 'timedOut', sent: Command) {
    if (hasObeyed(sent, await look())) return;
    if (outcome === 'timedOut') return explainFailure('failed', sent);
    haptics.warning();
    tell('car_has_not_answered', 'car_may_still_obey');
  }

  const { run: send, isRunning: isSending } = useAction(
    async (act: typeof openDoor, sent: Command, operation: Operation) => {
      newestCommand.current = sent;
      // Doors take many seconds, in which they look as before.
      if (operation !== 'manageOperation') toast.showLong(getLocale(waitingTexts[operation]));
      const outcome = getCommandOutcome(await act(simId ?? ''));
      note({ type: outcome });
      if (outcome === 'taken') haptics.success();
      // Meanwhile the customer may try again.
      else void (outcome === 'refused' ? explainFailure('failed') : explainSilence(outcome, sent));
      return outcome;
    },
    {
      onFailed(problem) {
        note({ type: 'refused' });
        void explainFailure(problem);
      },
    },
  );
  const { run: findMyCar } = useAction(() => blinkLights(simId ?? ''), {
    onFailed: (problem) => void explainFailure(problem),
  });

  function begin(operation: Operation, act: typeof openDoor, wanted: Command['wanted']) {
    if (operationInProgress || isSending) {
      haptics.warning();
      toast.showLong(getLocale(waitingTexts[operationInProgress ?? 'manageOperation']));
      return;
    }
    haptics.lightImpact();
    const next = { wanted, lastMessage: known?.lastMessageTimestamp ?? 0 };
    note({ type: 'begun', operation, command: next });
    void send(act, next, operation);
  }

  useEffect(() => {
    if (!operationInProgress) return;
    const timer = setTimeout(() => note({ type: 'unlocked' }), LOCK_TIME);
    return () => clearTimeout(timer);
  }, [operationInProgress]);

  const lookAgain = useEffectEvent(look);
  const giveUp = useEffectEvent((seen: SensorsData | null) => {
    if (isOver(state, seen)) return;
    haptics.error();
    note({ type: 'ended' });
    tell('car_has_not_answered', 'car_has_not_confirmed');
  });
  useEffect(() => {
    if (!command) return;
    let isAwaited = true;
    const timer = setTimeout(async () => {
      const seen = await lookAgain();
      if (isAwaited) giveUp(seen);
    }, PATIENCE);
    return () => {
      isAwaited = false;
      clearTimeout(timer);
    };
  }, [command]);

  return {
    isDoorsOpen: sensors.isDoorsOpen,
    isTrunkOpen: sensors.isTrunkOpen,
    isEngineStarted,
    operationInProgress,
    isCommandInProgress: command !== null,
    isOpenTrunkAlertModalVisible,
    onTrunkOpenButtonPress: () => setIsOpenTrunkAlertModalVisible(true),
    closeOpenTrunkAlertModal: () => setIsOpenTrunkAlertModalVisible(false),
    onTrunkOpenModalButtonPress: () => begin('manageOperation', openTrunk, { isTrunkOpen: true }),
    onDoorsOpenButtonPress: () => begin('doorOpen', openDoor, { isDoorsOpen: true }),
    onDoorsCloseButtonPress: () => begin('doorClose', closeDoor, { isDoorsOpen: false }),
    onPowerButtonPress: () =>
      begin('manageOperation', isEngineStarted ? stopEngine : startEngine, {
        isEngineStarted: !isEngineStarted,
      }),
    findMyCar: () => void findMyCar(),
  };
}

/** A car refuses whoever has lost it: a removed driver, or one whose owner has ended the rent. */
async function isRentOver(vehicleID: number) {
  const driving = await getDriving(vehicleID);
  return isGoodAnswer(driving) && driving.message === DRIVING_MESSAGES.SESSION_NOT_FOUND;
}

/** It says that the rent is over, now or when the customer comes back to it. */
function reopenDriveScreen() {
  const openRoute = NavigationService.getState()?.routes.at(-1)?.name;
  if (openRoute === 'RentGoing') NavigationService.resetRoot('RentGoing');
}

const waitingTexts = {
  doorOpen: 'open_door_processes',
  doorClose: 'close_door_processes',
  manageOperation: 'some_operation_processes',
} as const;
