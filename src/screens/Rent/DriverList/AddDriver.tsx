import { StyleSheet } from 'react-native';

import { addSecondDriver, getDrivers } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { toPhoneNumber } from '@/api/toPhoneNumber';
import type { VehicleId } from '@/api/VehicleId';
import { formatPhone } from '@/base/formatPhone';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextField } from '@/shared/fields/TextField';
import { isMobileNumber } from '@/shared/isMobileNumber';
import { normalisePhone } from '@/shared/normalisePhone';
import { tellFailure } from '@/shared/tellFailure';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { getRefusalModal } from './DriverListModalState';
import type { DriverListModal } from './DriverListModalState';

/** Of "+79991234567". */
const FULL_LENGTH = 12;

type AddDriverProps = {
  vehicleId: VehicleId;
  phone: string;
  onChangePhone: (phone: string) => void;
  onAnswered: (modal: DriverListModal) => void;
  onCancel: () => void;
};

/** Invites another customer to drive the car. */
export function AddDriver({ vehicleId, phone, onChangePhone, onAnswered, onCancel }: AddDriverProps) {
  const { getLocale } = useLocale();
  const { run: invite, isRunning } = useAction(() => inviteOnce(phone, vehicleId), {
    onDone({ success, message }) {
      if (success !== true) return onAnswered(getRefusalModal(message));
      APP_ANALYTIC_EVENTS.second_driver_added();
      onAnswered('DRIVER_ADDED_SUCCESSFULLY');
    },
    onFailed(problem) {
      if (problem === 'offline') void tellFailure(getLocale);
      else onAnswered('ERROR_ADDING_DRIVER');
    },
  });
  return (
    <AlternativeModal
      visible
      withKeyboard
      pending={isRunning}
      primaryButtonText="add"
      primaryButtonDisabled={!isMobileNumber(phone)}
      onPrimaryButtonPress={() => void invite()}
      showSecondaryButton
      onSecondaryButtonPress={onCancel}
      onRequestClose={isRunning ? undefined : onCancel}
    >
      <TextVelmora style={alternativeModalContentStyles.modalHeaderText} locale="add_driver" />
      <TextVelmora style={alternativeModalContentStyles.modalText} locale="add_driver_description" />
      <TextField
        label="driver_phone_number"
        containerStyle={styles.field}
        value={formatPhone(phone)}
        placeholder="+7 999 999 99 99"
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        returnKeyType="done"
        editable={!isRunning}
        onChangeText={(typed) => onChangePhone(normalisePhone(typed).slice(0, FULL_LENGTH))}
      />
    </AlternativeModal>
  );
}

/** The invitation may have gone out although the answer was lost. */
async function inviteOnce(phone: string, vehicleId: VehicleId) {
  const answer = await addSecondDriver(phone, vehicleId);
  if (isGoodAnswer(answer)) return answer;
  const drivers = await getDrivers(vehicleId);
  const isInvited = isGoodAnswer(drivers) && drivers.some(({ number }) => number === toPhoneNumber(phone));
  return isInvited ? { success: true, message: undefined } : answer;
}

const styles = StyleSheet.create({ field: { marginTop: scaleVertical(16) } });
