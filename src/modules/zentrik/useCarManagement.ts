import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useStore } from 'react-redux';

import { blinkLights, closeDoor, openDoor, openTrunk, startEngine, stopEngine } from '@/api/carControl';
import { getDriving } from '@/api/driving';
import { getCommandOutcome } from '@/api/getCommandOutcome';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { DRIVING_MESSAGES } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import type { RootState } from '@/store/RootState';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';
import { toast } from '@platform/toast';

import { advance, hasObeyed, idle, isOver } from './keyState';
import type { Command, Operation } from './keyState';
import { useSensorsData } from './useSensorsData';
import { useVehicle } from './useVehicle';

/** Milliseconds from a command to the next one. */
const LOCK_TIME = 8000;
/** Milliseconds in which the car has to obey. */
const PATIENCE = 40000;

/** Commands the car in hand, one command at a time. Each is sent at once or not at all. */
export function useCarManagement() {
  const { getLocale } = useLocale();
  const { id = 0, simId } = useVehicle();
  const store = useStore<RootState>();
  const sensors = useSensorsData();
  const { isDoorsOpen, isTrunkOpen, isEngineStarted, lastMessageTimestamp } = sensors;
  const [state, dispatch] = useReducer(advance, idle);
  const [isOpenTrunkAlertModalVisible, setIsOpenTrunkAlertModalVisible] = useState(false);
  const { operationInProgress, command } = state;
  if (isOver(state, sensors)) dispatch({ type: 'ended' });

  const tell = (title: LocaleKey, message: LocaleKey) =>
    alert.show({ title: getLocale(title), message: getLocale(message) });

  async function explainFailure(problem: ActionProblem) {
    haptics.error();
    if (problem === 'offline') tell('error', 'no_internet');
    else if (await isRentOver(id)) reopenDriveScreen();
    else tell('error', 'retry_manage_car');
  }

  const { run: send, isRunning: isSending } = useAction(
    async (act: typeof openDoor, sent: Command) => {
      const outcome = getCommandOutcome(await act(simId ?? ''));
      dispatch({ type: outcome });
      if (outcome === 'taken') {
        haptics.success();
      } else if (outcome !== 'lost') {
        void explainFailure('failed'); // meanwhile the customer may try again
      } else if (!hasObeyed(sent, store.getState().zentrikReducer.sensors)) {
        haptics.warning();
        tell('car_has_not_answered', 'car_may_still_obey');
      }
      return outcome;
    },
    {
      onFailed(problem) {
        dispatch({ type: 'refused' });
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
    const next = { wanted, lastMessage: lastMessageTimestamp };
    dispatch({ type: 'begun', operation, command: next });
    // Doors take many seconds, in which they look as before.
    if (operation !== 'manageOperation') toast.showLong(getLocale(waitingTexts[operation]));
    void send(act, next);
  }

  useEffect(() => {
    if (!operationInProgress) return;
    const timer = setTimeout(() => dispatch({ type: 'unlocked' }), LOCK_TIME);
    return () => clearTimeout(timer);
  }, [operationInProgress]);

  const giveUp = useEffectEvent(() => {
    haptics.error();
    dispatch({ type: 'ended' });
    tell('car_has_not_answered', 'car_has_not_confirmed');
  });
  useEffect(() => {
    if (!command) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [command]);

  return {
    isDoorsOpen,
    isTrunkOpen,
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
