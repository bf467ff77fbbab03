/*
 * Lets a signed-in customer type a question and sends it to the operator, with the e-mail of the
 * profile added when there is one. The text lives in local state, and useAction runs the sending
 * and reports whether it is under way, which locks the field and marks the button as pending.
 * Success empties the field and shows a toast; a failure leaves the text in place for another try.
 * The parent does the scrolling: the form calls onFocus when the field gets focus, and again once
 * the keyboard is up.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { TextInputInstance } from 'react-native';

import { messageToOperator } from '@/api/messages';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { toast } from '@platform/toast';
import { useKeyboard } from '@platform/useKeyboard';

/**
 * Limits only what the customer types, and feeds both the field and the counter. The e-mail is
 * added afterwards, so the message sent may be longer: 500 characters, three line breaks and an
 * address of 20 make 523.
 */
const MAX_LENGTH = 500;

type FaqQuestionFormProps = {
  /** Brings the whole form into view. */
  onFocus: () => void;
};

/** For a question that the list doesn't answer. Only customers who are signed in see it. */
export function FaqQuestionForm({ onFocus }: FaqQuestionFormProps) {
  const { getLocale } = useLocale();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  // May be empty, in which case the question goes out without an address below it.
  const email = useAppSelector((state) => state.profile.origin.email);
  // Stays here until a sending succeeds, so a failed one costs the customer no typing.
  const [question, setQuestion] = useState('');
  // The action resolves to a boolean instead of throwing for a bad reply; the two callbacks below
  // deal with the outcome.
  const { run: send, isRunning } = useAction(
    async () => {
      // The blank lines set the address apart from the customer's own words.
      const answer = await messageToOperator(email ? `${question}\n\n\n${email}` : question);
      // A missing reply counts as a failure too: the optional chain gives undefined, which is not
      // 'ok'.
      return answer?.status === 'ok';
    },
    {
      onDone: () => {
        // Emptying the text also disables the button and sets the counter back to 0, so the same
        // question isn't sent twice by a second tap.
        setQuestion('');
        toast.show(getLocale('message_to_customer'));
      },
      onFailed: (_problem, _refusal, tell) => tell('error'),
    },
  );

  // The keyboard comes after the focus, and covers the button again.
  const field = useRef<TextInputInstance>(null);
  // Focus alone is too early a moment to scroll, so the form also follows the keyboard's state.
  const { keyboardShown } = useKeyboard();
  // An effect event sees the latest onFocus without being a dependency of the effect. If onFocus
  // were listed there, a parent that passes a new function on each render would set off the
  // scrolling again and again while the keyboard is up.
  const onKeyboardShown = useEffectEvent(() => {
    // The keyboard may have come up for another field, and then the page must stay where it is.
    // Before the field is mounted, or when the form renders nothing, the ref is null and nothing
    // happens.
    if (field.current?.isFocused()) onFocus();
  });
  // Runs when the keyboard's state changes, not on each typed letter. Going from shown to hidden
  // runs it too, but then it does nothing.
  useEffect(() => {
    if (keyboardShown) onKeyboardShown();
  }, [keyboardShown]);

  // This must stay below the hooks: React needs the same hooks in the same order on each render,
  // and a customer may sign in or out while the form is mounted.
  if (!isAuthorized) return null;
  return (
    <View style={styles.form}>
      <TextVelmora look="text" locale="faq_list_screen_input_title" />
      <View>
        <TextVelmora look="caption" color={APP_COLORS.GREY} position="right" style={styles.counter}>
          {`${question.length}/${MAX_LENGTH}`}
        </TextVelmora>
        <TextField
          ref={field}
          accessibilityLabel={getLocale('ask_your_question')}
          value={question}
          maxLength={MAX_LENGTH}
          multiline
          autoCorrect
          editable={!isRunning}
          style={styles.input}
          onChangeText={setQuestion}
          onFocus={onFocus}
        />
      </View>
      <StepButton
        kind="side"
        locale="send"
        disabled={!question}
        pending={isRunning}
        onPress={() => {
          Keyboard.dismiss();
          // The promise is dropped on purpose, as the outcome arrives through onDone and onFailed.
          void send();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: scaleHorizontal(16), marginTop: scaleVertical(24) },
  counter: { marginBottom: scaleHorizontal(4) },
  input: {
    height: scaleHorizontal(149),
    paddingVertical: scaleHorizontal(12),
    lineHeight: scaleFontSize(22),
    textAlignVertical: 'top',
  },
});
