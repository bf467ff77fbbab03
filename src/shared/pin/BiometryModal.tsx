/*
 * Asks one question in a dialog with two buttons and passes the answer to its caller; it stores
 * nothing and doesn't close itself. The kind of biometry decides both the title and the name put
 * between the two halves of the sentence.
 */
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { BiometryKind } from '@platform/biometry.types';

type BiometryModalProps = {
  availableBiometryType: BiometryKind;
  onAcceptBiometry: () => void;
  /**
   * Also called when the dialog is asked to close, so dismissing it counts as a refusal.
   */
  onRejectBiometry: () => void;
  modalName: string;
};

const names = { FaceID: 'Face ID', TouchID: 'Touch ID' };

/** Offers to unlock by face or finger from now on. */
export function BiometryModal({
  availableBiometryType,
  onAcceptBiometry,
  onRejectBiometry,
  modalName,
}: BiometryModalProps) {
  const { getLocale } = useLocale();
  // The kind is either a key of `names` or plain `true`, which can't look up a name. It is sorted
  // out here first and shown as Touch ID, while "FaceID" becomes "Face ID".
  const isAndroid = availableBiometryType === true;
  return (
    <AlternativeModal
      visible
      modalName={modalName}
      primaryButtonText="ok"
      onPrimaryButtonPress={onAcceptBiometry}
      showSecondaryButton
      secondaryButtonText="no_cancel"
      onSecondaryButtonPress={onRejectBiometry}
      onRequestClose={onRejectBiometry}
    >
      <TextVelmora
        look="dialogTitle"
        locale={isAndroid ? 'biometric_settings_android' : 'biometric_settings'}
      />
      <TextVelmora style={alternativeModalContentStyles.modalText}>
        {getLocale('confirm_alert_biometric_text_1')}
        {isAndroid ? names.TouchID : names[availableBiometryType]}
        {getLocale('confirm_alert_biometric_text_2')}
      </TextVelmora>
    </AlternativeModal>
  );
}
