import { removeDriver } from '@/api/drivers';
import type { AdditionalDriver } from '@/api/drivers';
import type { VehicleId } from '@/api/VehicleId';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { LastDigitsDialog } from '@/shared/dialogs/LastDigitsDialog';
import { tellFailure } from '@/shared/tellFailure';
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
  const { run: remove, isRunning } = useAction(() => removeDriver(driver._id, sessionID, vehicleId), {
    onDone() {
      APP_ANALYTIC_EVENTS.second_driver_deleted();
      onAnswered('REMOVE_DRIVER_SUCCESS');
    },
    onFailed(problem) {
      if (problem === 'offline') void tellFailure(getLocale);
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
