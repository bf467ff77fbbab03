/*
 * Guards the removal of a driver with a dialog about the last digits of a phone number. Confirming
 * it runs `removeOnce` through `useAction`, and the outcome goes to the owner as the name of the
 * next modal. After a bad answer the list of drivers is read once more, because it can show that
 * the removal went through.
 */
import { getDrivers, removeDriver } from '@/api/drivers';
import type { AdditionalDriver } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { LastDigitsDialog } from '@/shared/dialogs/LastDigitsDialog';
import { useAction } from '@/shared/useAction';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import type { DriverListModal } from './DriverListModalState';

type RemoveDriverProps = {
  driver: AdditionalDriver;
  sessionID: string;
  vehicleId: VehicleId;
  onAnswered: (modal: DriverListModal) => void;
  onCancel: () => void;
};

/** Takes a driver off the rent. The renter confirms it by the end of their own number. */
export function RemoveDriver({ driver, sessionID, vehicleId, onAnswered, onCancel }: RemoveDriverProps) {
  const { getLocale } = useLocale();
  const { maskedPhone } = useOwnPhone();
  const { run: remove, isRunning } = useAction(() => removeOnce(driver._id, sessionID, vehicleId), {
    onDone() {
      APP_ANALYTIC_EVENTS.second_driver_deleted();
      onAnswered('REMOVE_DRIVER_SUCCESS');
    },
    // When offline, `tell` reports it and `onAnswered` isn't called, so the owner gets no next
    // modal. Other problems go out as ERROR_ADDING_DRIVER, though it is a removal that failed.
    onFailed(problem, _refusal, tell) {
      if (problem === 'offline') tell();
      else onAnswered('ERROR_ADDING_DRIVER');
    },
  });
  const question = stringTemplateParser(getLocale('remove_driver_confirmation_info'), {
    driverName: getShortUserName(driver),
    userPhone: maskedPhone,
  });
  return (
    <LastDigitsDialog
      title="remove_driver_confirmation"
      question={question}
      pending={isRunning}
      onConfirm={() => void remove()}
      onCancel={onCancel}
    />
  );
}

/** The driver may be off the rent, or about to be, although the answer was lost. */
async function removeOnce(driverId: string, sessionID: string, vehicleId: VehicleId) {
  const answer = await removeDriver(driverId, sessionID, vehicleId);
  if (isGoodAnswer(answer)) return answer;
  const drivers = await getDrivers(vehicleId);
  // A driver who is still listed but has a `deleteCreatedDate` doesn't count as staying. If the
  // list holds only such an entry for this id, `some` gives false and the result is true.
  const stays = ({ _id, deleteCreatedDate }: AdditionalDriver) => _id === driverId && !deleteCreatedDate;
  // If the list can't be read either, the removal's own answer is returned, so the failure is
  // judged by that one.
  return (isGoodAnswer(drivers) && !drivers.some(stays)) || answer;
}
