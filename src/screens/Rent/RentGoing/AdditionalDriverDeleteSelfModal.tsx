import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { driverRemoveYourSelf } from '@/api/drivers';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { LastDigitsField } from '@/shared/fields/LastDigitsField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { useLocale } from '@packages/localisation';

type AdditionalDriverDeleteSelfModalProps = {
  visible: boolean;
  sessionId: string;
  /** The request has arrived. */
  onRemoveYourSelfSuccess?: () => void;
  /** The customer has read that. */
  onRemoveYourSelf: () => void;
  onDismiss: () => void;
};

/** An additional driver asks to leave the rent, and confirms it by the end of their own number. */
export function AdditionalDriverDeleteSelfModal({
  visible,
  sessionId,
  onRemoveYourSelfSuccess,
  onRemoveYourSelf,
  onDismiss,
}: AdditionalDriverDeleteSelfModalProps) {
  const isFocused = useIsFocused();
  const { getLocale } = useLocale();
  const { maskedPhone, lastDigits } = useOwnPhone();
  const [code, setCode] = useState('');
  const [isDone, setIsDone] = useState(false);
  const { run: askForRemoval, isRunning } = useAction(() => driverRemoveYourSelf(sessionId), {
    onDone: () => {
      setIsDone(true);
      onRemoveYourSelfSuccess?.();
    },
  });

  function leave() {
    setCode('');
    setIsDone(false);
    if (isDone) onRemoveYourSelf();
    else onDismiss();
  }

  if (isDone)
    return (
      <AlternativeModal visible={isFocused} onRequestClose={leave} onPrimaryButtonPress={leave}>
        <TextVelmora
          style={alternativeModalContentStyles.modalHeaderText}
          locale="additional_driver_delete_self_success_title"
        />
        <TextVelmora
          style={alternativeModalContentStyles.modalText}
          locale="additional_driver_delete_self_success_text"
        />
      </AlternativeModal>
    );

  const question = stringTemplateParser(getLocale('remove_driver_self_confirmation_info'), {
    userPhone: maskedPhone,
  });
  return (
    <AlternativeModal
      visible={visible && isFocused}
      withKeyboard
      pending={isRunning}
      primaryButtonText="confirm_request"
      primaryButtonDisabled={code !== lastDigits}
      onPrimaryButtonPress={() => void askForRemoval()}
      showSecondaryButton
      onSecondaryButtonPress={leave}
      onRequestClose={leave}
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
