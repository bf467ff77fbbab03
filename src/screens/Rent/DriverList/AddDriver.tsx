/*
 * Asks for a phone number in a dialog and invites its owner to the car. The number belongs to the
 * parent, which also decides what opens next: each outcome is turned into a DriverListModal and
 * handed to onAnswered. Only a lost connection is told on the spot, with the dialog left open.
 * Before a failure is reported, inviteOnce checks the list of drivers to see whether the
 * invitation arrived after all.
 */
import { StyleSheet } from 'react-native';

import { addSecondDriver, getDrivers } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { toPhoneNumber } from '@/api/toPhoneNumber';
import type { VehicleId } from '@/api/VehicleId';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextField } from '@/shared/fields/TextField';
import { isMobileNumber } from '@/shared/isMobileNumber';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { usePhoneInput } from '@/shared/usePhoneInput';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { getRefusalModal } from './DriverListModalState';
import type { DriverListModal } from './DriverListModalState';

type AddDriverProps = {
  vehicleId: VehicleId;
  phone: string;
  onChangePhone: (phone: string) => void;
  /**
   * Gets the dialog that is to replace this one, after success as after a refusal.
   */
  onAnswered: (modal: DriverListModal) => void;
  onCancel: () => void;
};

/** Invites another customer to drive the car. */
export function AddDriver({ vehicleId, phone, onChangePhone, onAnswered, onCancel }: AddDriverProps) {
  const { inputProps, isRefused } = usePhoneInput(phone, onChangePhone);
  // Runs with the phone of the current render; the field is locked meanwhile, so the number shown
  // is the number sent.
  const { run: invite, isRunning } = useAction(() => inviteOnce(phone, vehicleId), {
    onDone({ success, message }) {
      // A good answer can still be a refusal. Only success === true counts; otherwise the message
      // picks the dialog.
      if (success !== true) return onAnswered(getRefusalModal(message));
      APP_ANALYTIC_EVENTS.second_driver_added();
      onAnswered('DRIVER_ADDED_SUCCESSFULLY');
    },
    onFailed(problem, _refusal, tell) {
      // Offline the number stays in the field and can be sent again; other failures close the form
      // in favour of the error dialog.
      if (problem === 'offline') tell();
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
        {...inputProps}
        label="driver_phone_number"
        error={isRefused && 'phone_not_validated'}
        containerStyle={styles.field}
        returnKeyType="done"
        editable={!isRunning}
      />
    </AlternativeModal>
  );
}

/** The invitation may have gone out although the answer was lost. */
async function inviteOnce(phone: string, vehicleId: VehicleId) {
  const answer = await addSecondDriver(phone, vehicleId);
  if (isGoodAnswer(answer)) return answer;
  // Asked only after a failed answer, so the usual case costs one request.
  const drivers = await getDrivers(vehicleId);
  // Both sides must have the same form, hence toPhoneNumber for what was typed.
  const isInvited = isGoodAnswer(drivers) && drivers.some(({ number }) => number === toPhoneNumber(phone));
  // Shaped like a good answer, so that onDone treats it as a success. If the list can't be read
  // either, the first failure is the one reported.
  return isInvited ? { success: true, message: undefined } : answer;
}

// What is wrong with the number has its place: the buttons must not move under the finger.
const styles = StyleSheet.create({ field: { minHeight: scaleHorizontal(88), marginTop: scaleVertical(16) } });
