/*
 * Chooses the one dialog that fits the present step of usePinSetUp, which holds the state and
 * supplies the answers to the buttons. The usual path is offer, first entry, second entry and,
 * where the phone has biometry, one more question. Nothing is remembered here, so a press changes
 * the screen only through the hook.
 */
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { BiometryModal } from './BiometryModal';
import { ConfirmPin } from './ConfirmPin';
import { CreatePin } from './CreatePin';
import { usePinSetUp } from './usePinSetUp';

/** Offers a PIN, takes it twice and offers biometry. All of it keeps the dialog slot under one name. */
export function SetPinCodeModals({ modalName }: { modalName: string }) {
  const { setUp, ...on } = usePinSetUp();
  if (!setUp) return null;
  const { step, pinFirstStep, availableBiometry } = setUp;

  if (step === 'request') {
    return (
      <AlternativeModal
        visible
        modalName={modalName}
        primaryButtonText="ok"
        onPrimaryButtonPress={on.acceptOffer}
        showSecondaryButton
        secondaryButtonText="no_cancel"
        onSecondaryButtonPress={on.refuseOffer}
        onRequestClose={on.refuseOffer}
      >
        <TextVelmora look="dialogTitle" locale="pin_set" />
        <TextVelmora locale="use_pin_code_text" style={alternativeModalContentStyles.modalText} />
      </AlternativeModal>
    );
  }

  // Without a first entry or a known biometry there is nothing to ask, and the step falls through
  // to the pads below.
  if (step === 'biometry' && pinFirstStep && availableBiometry) {
    return (
      <BiometryModal
        modalName={modalName}
        availableBiometryType={availableBiometry}
        onAcceptBiometry={on.acceptBiometry}
        onRejectBiometry={on.refuseBiometry}
      />
    );
  }

  // The second pad needs the digest to compare with. If it is missing, the customer gets the first
  // pad, whatever the step.
  const isSecondEntry = step !== 'create' && pinFirstStep;
  // One way back serves both the arrow and the dialog's own request to close: from the second pad
  // to the first, from the first out of the entry.
  const goBack = isSecondEntry ? on.forgetFirstEntry : on.leaveFirstEntry;
  return (
    <ExtendedModal modalName={modalName} visible animationType="fade" onRequestClose={goBack}>
      {isSecondEntry ? (
        <ConfirmPin
          pinFirstStep={pinFirstStep}
          onSubmitPinCode={() => on.storePin(pinFirstStep)}
          onGoBack={goBack}
        />
      ) : (
        <CreatePin onSubmitPinCode={on.keepFirstEntry} onGoBack={goBack} />
      )}
    </ExtendedModal>
  );
}
