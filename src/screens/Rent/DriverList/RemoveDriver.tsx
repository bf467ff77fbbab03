import { useState } from 'react';

import { removeDriver } from '@/api/drivers';
import type { AdditionalDriver } from '@/api/drivers';
import type { VehicleId } from '@/api/VehicleId';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { LastDigitsField } from '@/shared/fields/LastDigitsField';
import { tellFailure } from '@/shared/tellFailure';
import { TextVelmora } from '@/shared/texts/TextVelmora';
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
  const { maskedPhone, lastDigits } = useOwnPhone();
  const [code, setCode] = useState('');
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
    <AlternativeModal
      visible
      withKeyboard
      pending={isRunning}
      primaryButtonText="confirm_request"
      primaryButtonDisabled={code !== lastDigits}
      onPrimaryButtonPress={() => void remove()}
      showSecondaryButton
      onSecondaryButtonPress={onCancel}
      onRequestClose={isRunning ? undefined : onCancel}
    >
      <TextVelmora
        style={alternativeModalContentStyles.modalHeaderText}
        locale="remove_driver_confirmation"
      />
      <TextVelmora style={alternativeModalContentStyles.modalText}>{question}</TextVelmora>
      <LastDigitsField
        accessibilityLabel={question}
        editable={!isRunning}
        value={code}
        onChangeText={setCode}
      />
    </AlternativeModal>
  );
}
