import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { blinkLights, closeDoor, openDoor, openTrunk, startEngine, stopEngine } from '@/api/carControl';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';
import { toast } from '@platform/toast';

import { advance, idle } from './keyState';
import type { Operation } from './keyState';
import { useSensorsData } from './useSensorsData';
import { useVehicle } from './useVehicle';

/** Milliseconds from a command to the next one. */
const LOCK_TIME = 8000;
/** Milliseconds in which the car has to report after it has taken a command. */
const PATIENCE = 40000;

/** Commands the car in hand, one command at a time. Each is sent at once or not at all. */
export function useCarManagement() {
  const { getLocale } = useLocale();
  const { simId } = useVehicle();
  const { isDoorsOpen, isTrunkOpen, isEngineStarted, lastMessageTimestamp } = useSensorsData();
  const [{ operationInProgress, command }, dispatch] = useReducer(advance, idle);
  const [isOpenTrunkAlertModalVisible, setIsOpenTrunkAlertModalVisible] = useState(false);

  const { run: send } = useAction((act: typeof openDoor) => act(simId ?? ''), {
    onDone() {
      haptics.success();
      dispatch({ type: 'taken' });
    },
    onFailed(problem) {
      haptics.error();
      dispatch({ type: 'failed' });
      const message = getLocale(problem === 'offline' ? 'no_internet' : 'retry_manage_car');
      alert.show({ title: getLocale('error'), message });
    },
  });
  const { run: findMyCar } = useAction(() => blinkLights(simId ?? ''));

  function begin(operation: Operation, act: typeof openDoor) {
    if (operationInProgress || command) {
      haptics.warning();
      toast.showLong(getLocale(waitingTexts[operationInProgress ?? 'manageOperation']));
      return;
    }
    haptics.lightImpact();
    dispatch({ type: 'begun', operation, lastMessage: lastMessageTimestamp });
    void send(act);
  }

  useEffect(() => dispatch({ type: 'reported', message: lastMessageTimestamp }), [lastMessageTimestamp]);

  useEffect(() => {
    if (!operationInProgress) return;
    const timer = setTimeout(() => dispatch({ type: 'unlocked' }), LOCK_TIME);
    return () => clearTimeout(timer);
  }, [operationInProgress]);

  const giveUp = useEffectEvent(() => {
    haptics.error();
    dispatch({ type: 'failed' });
    toast.showLong(getLocale('no_connection_to_the_car'));
  });
  const isTaken = command?.isTaken;
  useEffect(() => {
    if (!isTaken) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isTaken]);

  return {
    isDoorsOpen,
    isTrunkOpen,
    isEngineStarted,
    operationInProgress,
    isCommandInProgress: command !== null,
    isOpenTrunkAlertModalVisible,
    onTrunkOpenButtonPress: () => setIsOpenTrunkAlertModalVisible(true),
    closeOpenTrunkAlertModal: () => setIsOpenTrunkAlertModalVisible(false),
    onTrunkOpenModalButtonPress: () => begin('manageOperation', openTrunk),
    onDoorsOpenButtonPress: () => begin('doorOpen', openDoor),
    onDoorsCloseButtonPress: () => begin('doorClose', closeDoor),
    onPowerButtonPress: () => begin('manageOperation', isEngineStarted ? stopEngine : startEngine),
    findMyCar: () => void findMyCar(),
  };
}

const waitingTexts = {
  doorOpen: 'open_door_processes',
  doorClose: 'close_door_processes',
  manageOperation: 'some_operation_processes',
} as const;
