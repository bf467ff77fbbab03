import { useLocale } from '@packages/localisation';

import { AlternativeModal } from '../AlternativeModal';
import { alternativeModalContentStyles } from '../alternativeModalContentStyles';
import { TextVelmora } from '../TextVelmora';

type BiometryModalProps = {
  availableBiometryType: string;
  onAcceptBiometry: () => void;
  onRejectBiometry: () => void;
  modalName: string;
};

/** Android does not say what it recognises its owner by, only that it can: `true`, here as a text. */
const ANDROID_BIOMETRY = 'true';
const names: Record<string, string> = {
  FaceID: 'Face ID',
  TouchID: 'Touch ID',
  [ANDROID_BIOMETRY]: 'Touch ID',
};

/** Offers to unlock by face or finger from now on. */
export function BiometryModal({
  availableBiometryType,
  onAcceptBiometry,
  onRejectBiometry,
  modalName,
}: BiometryModalProps) {
  const { getLocale } = useLocale();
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
        locale={
          availableBiometryType === ANDROID_BIOMETRY ? 'biometric_settings_android' : 'biometric_settings'
        }
        style={alternativeModalContentStyles.modalHeaderText}
      />
      <TextVelmora style={alternativeModalContentStyles.modalText}>
        {getLocale('confirm_alert_biometric_text_1')}
        {names[availableBiometryType] ?? availableBiometryType}
        {getLocale('confirm_alert_biometric_text_2')}
      </TextVelmora>
    </AlternativeModal>
  );
}
