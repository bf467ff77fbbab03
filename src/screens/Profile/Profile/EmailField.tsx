/*
 * Lets the customer edit and save the e-mail. The draft lives in typed; without one the field
 * shows the email from the props. Saving runs through useAction: success drops the draft, so the
 * prop shows again, and a failure keeps it for correction or another try.
 */
import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { EMAIL_REGEXP } from '@/base/EMAIL_REGEXP';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextField } from '@/shared/fields/TextField';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { useAction } from '@/shared/useAction';
import { changeProfileEmail } from '@/store/profile/changeProfileEmail';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

type EmailFieldProps = {
  /** The one that the service knows. */
  email: string;
  /** It has not come yet. */
  isAwaited: boolean;
};

/** Changes the customer's e-mail. What was typed stays until the service has taken it. */
export function EmailField({ email, isAwaited }: EmailFieldProps) {
  const dispatch = useAppDispatch();
  // Undefined means untouched, which is not the same as empty: a cleared field holds '' and stays
  // empty, where undefined would bring the old e-mail back.
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState<LocaleKey>();
  const { run: save, isRunning } = useAction((newEmail: string) => dispatch(changeProfileEmail(newEmail)), {
    onDone: () => setTyped(undefined),
    onFailed(_problem, refusal, tell) {
      // A refusal concerns what was typed, so it shows at the field; other failures are left to
      // tell.
      if (refusal) setError('email_not_taken');
      else tell();
    },
  });

  // While busy the field can't be edited and the indicator replaces the save button, so the draft
  // does not change under a running request.
  const isBusy = isAwaited || isRunning;

  function onChangeText(text: string) {
    setTyped(text.trim());
    setError(undefined);
  }

  function onSave() {
    // The keyboard's done key leads here too, even when nothing was typed and no save button is
    // shown.
    if (typed === undefined) return;
    if (!EMAIL_REGEXP.test(typed)) return setError('email_input_not_validated');
    setError(undefined);
    Keyboard.dismiss();
    void save(typed);
  }

  return (
    <TextField
      label="email"
      value={typed ?? email}
      onChangeText={onChangeText}
      error={error}
      editable={!isBusy}
      end={isBusy ? <AppActivityIndicator /> : typed !== undefined && <SaveButton onPress={onSave} />}
      onSubmitEditing={onSave}
      keyboardType="email-address"
      autoComplete="email"
      textContentType="emailAddress"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
    />
  );
}

/**
 * The hitSlop lets presses count up to 10 units outside the small icon.
 */
function SaveButton({ onPress }: { onPress: () => void }) {
  const { getLocale } = useLocale();
  return (
    <Touchable accessibilityLabel={getLocale('save_email')} hitSlop={10} onPress={onPress}>
      <Icon of={Check} color={APP_COLORS.VELMORA_BLUE} />
    </Touchable>
  );
}
