/*
 * Keeps the typed digits in its own state and unlocks the confirm button once they equal
 * `lastDigits` from `useOwnPhone`. While `pending` is set, the field is locked and the back key
 * has no handler.
 */
import { useState } from 'react';

import { LastDigitsField } from '@/shared/fields/LastDigitsField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useOwnPhone } from '@/shared/useOwnPhone';
import type { LocaleKey } from '@packages/localisation';

import { AlternativeModal } from './AlternativeModal';
import { alternativeModalContentStyles } from './alternativeModalContentStyles';

type LastDigitsDialogProps = {
  visible?: boolean;
  title: LocaleKey;
  question: string;
  pending: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

/** A question that the customer answers by the end of their own number. */
export function LastDigitsDialog({
  visible = true,
  title,
  question,
  pending,
  onConfirm,
  onCancel,
}: LastDigitsDialogProps) {
  const { lastDigits } = useOwnPhone();
  const [code, setCode] = useState('');

  // The code lives here, not in `AlternativeModal`, so it would outlast a dialog that is merely
  // hidden. Clearing it first makes the next opening start with an empty field. The cancel button
  // and the back key both come through here.
  function leave() {
    setCode('');
    onCancel();
  }

  return (
    <AlternativeModal
      visible={visible}
      withKeyboard
      pending={pending}
      primaryButtonText="confirm_request"
      primaryButtonDisabled={code !== lastDigits}
      onPrimaryButtonPress={onConfirm}
      showSecondaryButton
      onSecondaryButtonPress={leave}
      onRequestClose={pending ? undefined : leave}
    >
      <TextVelmora style={alternativeModalContentStyles.modalHeaderText} locale={title} />
      <TextVelmora style={alternativeModalContentStyles.modalText}>{question}</TextVelmora>
      <LastDigitsField
        accessibilityLabel={question}
        editable={!pending}
        value={code}
        onChangeText={setCode}
      />
    </AlternativeModal>
  );
}
