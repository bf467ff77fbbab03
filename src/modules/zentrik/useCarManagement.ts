/*
 * Turns presses on the key's buttons into commands and tells the buttons what is under way.
 * `begin` turns a press away while another command is held or being sent; `send` starts the
 * request and shares its promise with `followCommand`, which waits for the car's report. The lock
 * and that wait are separate states: the lock ends by timer or refusal, the wait by a newer
 * report, a refusal, a timeout or the end of `followCommand`.
 */
import { useEffect, useState } from 'react';

import { blinkLights, closeDoor, openDoor, openTrunk, startEngine, stopEngine } from '@/api/carControl';
import { getCommandOutcome } from '@/api/getCommandOutcome';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';
import { toast } from '@platform/toast';

import { followCommand } from './followCommand';
import type { Command } from './followCommand';
import { leaveLostCar } from './leaveLostCar';
import { useSensorsData } from './useSensorsData';
import { useVehicle } from './useVehicle';

/** Milliseconds from a command to the next one. */
const LOCK_TIME = 8000;

const waitingTexts = {
  doorOpen: 'open_door_processes',
  doorClose: 'close_door_processes',
  manageOperation: 'some_operation_processes',
} as const;

/**
 * Taken from the keys above, so no operation can be added without its text.
 */
type Operation = keyof typeof waitingTexts;

/** Commands the car in hand, one command at a time. Each is sent at once or not at all. */
export function useCarManagement() {
  const { getLocale } = useLocale();
  const { id, simId } = useVehicle();
  const dispatch = useAppDispatch();
  const { isDoorsOpen, isTrunkOpen, isEngineStarted, lastMessageTimestamp } = useSensorsData();
  // What was begun in the last seconds. Nothing else begins before it is empty again.
  const [operationInProgress, setOperationInProgress] = useState<Operation | null>(null);
  // The last report before a command. The next one ends it.
  const [reportBefore, setReportBefore] = useState<{ time: typeof lastMessageTimestamp } | null>(null);
  const [isOpenTrunkAlertModalVisible, setIsOpenTrunkAlertModalVisible] = useState(false);

  function tell(title: LocaleKey, message: LocaleKey) {
    haptics.error();
    alert.show({ title: getLocale(title), message: getLocale(message) });
  }

  // Without a connection `leaveLostCar` is not asked. Otherwise it goes first, and the general
  // error is shown only if the rent is not over.
  async function onFailed(problem: ActionProblem) {
    if (problem === 'offline') tell('error', 'no_internet');
    else if (!(await leaveLostCar(id))) tell('error', 'retry_manage_car');
  }

  const { run: send, isRunning: isSending } = useAction(
    async (operation: Operation, act: typeof openDoor, part: Command['part'], wanted: boolean) => {
      setOperationInProgress(operation);
      // A new object for each command, so that it can be told from a later one even if both began
      // at the same report.
      const before = { time: lastMessageTimestamp };
      setReportBefore(before);
      // Doors take many seconds, in which they look as before.
      if (operation !== 'manageOperation') toast.showLong(getLocale(waitingTexts[operation]));

      const sending = act(simId ?? '').then(getCommandOutcome);
      void dispatch(followCommand({ part, wanted, outcome: sending, tell })).then(() =>
        setReportBefore((now) => (now === before ? null : now)),
      );
      const outcome = await sending;
      if (outcome === 'taken') haptics.success();
      // After `'taken'` and `'lost'` the wait goes on, since a report may still come.
      if (outcome === 'refused' || outcome === 'timedOut') setReportBefore(null);
      // A car that was only given up may still obey, and is left in peace for as long as after any command.
      if (outcome === 'refused') setOperationInProgress(null);
      return outcome;
    },
    { onFailed },
  );
  // Does not pass through `begin`: it neither takes the lock nor is held back by it.
  const { run: findMyCar } = useAction(() => blinkLights(simId ?? ''), { onFailed });

  function begin(operation: Operation, ...command: [typeof openDoor, Command['part'], boolean]) {
    // Sending may outlast the lock. Then `operationInProgress` is already null, `isSending` still
    // holds the press back, and the general text is shown.
    if (operationInProgress || isSending) {
      haptics.warning();
      toast.showLong(getLocale(waitingTexts[operationInProgress ?? 'manageOperation']));
      return;
    }
    haptics.lightImpact();
    void send(operation, ...command);
  }

  // The cleanup matters after a refusal: if one comes at 3 seconds and a new command begins at 4,
  // the old timer would otherwise end the new lock at 8 instead of 12.
  useEffect(() => {
    if (!operationInProgress) return;
    const timer = setTimeout(() => setOperationInProgress(null), LOCK_TIME);
    return () => clearTimeout(timer);
  }, [operationInProgress]);

  // `isCommandInProgress` is derived: for a command begun at report time 100 it turns false as
  // soon as a report with another time arrives, even if `reportBefore` is still set.
  return {
    isDoorsOpen,
    isTrunkOpen,
    isEngineStarted,
    operationInProgress,
    isCommandInProgress: reportBefore?.time === lastMessageTimestamp,
    isOpenTrunkAlertModalVisible,
    onTrunkOpenButtonPress: () => setIsOpenTrunkAlertModalVisible(true),
    closeOpenTrunkAlertModal: () => setIsOpenTrunkAlertModalVisible(false),
    onTrunkOpenModalButtonPress: () => begin('manageOperation', openTrunk, 'isTrunkOpen', true),
    onDoorsOpenButtonPress: () => begin('doorOpen', openDoor, 'isDoorsOpen', true),
    onDoorsCloseButtonPress: () => begin('doorClose', closeDoor, 'isDoorsOpen', false),
    // The last report decides the direction: an engine reported as running is stopped, with false
    // as the wanted state.
    onPowerButtonPress: () =>
      begin(
        'manageOperation',
        isEngineStarted ? stopEngine : startEngine,
        'isEngineStarted',
        !isEngineStarted,
      ),
    findMyCar: () => void findMyCar(),
  };
}
