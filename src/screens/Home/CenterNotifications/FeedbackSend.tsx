/*
 * Lets the customer write to the operator, and swaps the form for a confirmation once the service
 * has accepted the message. The text lives in message, which is cleared on success alone, so a
 * failed attempt can be repeated as it stands. The outcome of useAction decides which state
 * changes: isSent on success, problem on failure. Closing the confirmation resets isSent and
 * brings back an empty form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { messageToOperator } from '@/api/messages';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { Card } from '@/shared/cards/Card';
import { TextField } from '@/shared/fields/TextField';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, SCREEN_HEIGHT } from '@packages/scaling';

/**
 * The length is taken without trimming: two characters keep the button disabled, three enable it,
 * even if they are spaces.
 */
const MIN_LENGTH = 3;
/**
 * Limits the field and also appears in the counter, as in 0/500.
 */
const MAX_LENGTH = 500;

/** A message to the operator, who answers by e-mail. */
export function FeedbackSend() {
  const { getLocale } = useLocale();
  const [message, setMessage] = useState('');
  const [isSent, setIsSent] = useState(false);
  // The value 'offline' gets its own text about the connection, and every other problem shares the
  // general one.
  const [problem, setProblem] = useState<ActionProblem>();
  // The field cannot be edited while this runs, so onDone does not wipe out anything typed after
  // sending.
  const { run: send, isRunning } = useAction(
    async () => {
      // Takes away the message of the last attempt before the new one starts.
      setProblem(undefined);
      const answer = await messageToOperator(message);
      // An answer that arrives but has another status, such as 'later', counts as a failure.
      return isGoodAnswer(answer) && answer.status === 'ok';
    },
    {
      onDone() {
        setMessage('');
        setIsSent(true);
      },
      onFailed: setProblem,
    },
  );

  // A failure text belongs to the attempt before, so it goes at the first change.
  function edit(text: string) {
    setMessage(text);
    setProblem(undefined);
  }

  // The text for the problem is rendered even when empty. A live region has to exist before its
  // content changes to be announced dependably, and its flex keeps the counter at the right edge.
  return (
    <Page bounces={false} overScrollMode="never">
      {isSent ? (
        <Card style={styles.card}>
          <Title locale="message_to_customer" />
          <TextVelmora look="text" locale="message_to_customer_text" style={styles.text} />
          <StepButton locale="well" style={styles.button} onPress={() => setIsSent(false)} />
        </Card>
      ) : (
        <Card style={styles.card}>
          <Title locale="message_to_operator" />
          <TextField
            accessibilityLabel={getLocale('message_to_operator')}
            placeholder={getLocale('message_to_operator_placeholder')}
            value={message}
            maxLength={MAX_LENGTH}
            multiline
            numberOfLines={8}
            autoCorrect
            editable={!isRunning}
            containerStyle={styles.text}
            style={styles.input}
            onChangeText={edit}
          />
          <View style={styles.underField}>
            <TextVelmora
              look="caption"
              aria-live="polite"
              color={APP_COLORS.GUARDSMAN_RED}
              style={styles.problem}
            >
              {problem && getLocale(problem === 'offline' ? 'check_connection' : 'fail_notify_set_text')}
            </TextVelmora>
            <TextVelmora look="caption" color={APP_COLORS.GREY}>
              {`${message.length}/${MAX_LENGTH}`}
            </TextVelmora>
          </View>
          <StepButton
            locale="send"
            disabled={message.length < MIN_LENGTH}
            pending={isRunning}
            style={styles.button}
            onPress={send}
          />
        </Card>
      )}
    </Page>
  );
}

const Title = ({ locale }: { locale: 'message_to_operator' | 'message_to_customer' }) => (
  <TextVelmora look="dialogTitle" locale={locale} />
);

/**
 * The input takes a fifth of the screen's height, for example 160 on a screen of 800.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: scaleHorizontal(24) },
  text: { marginTop: scaleHorizontal(12) },
  input: {
    height: SCREEN_HEIGHT * 0.2,
    paddingVertical: scaleHorizontal(12),
    lineHeight: scaleFontSize(22),
    textAlignVertical: 'top',
  },
  underField: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scaleHorizontal(12),
    marginTop: scaleHorizontal(4),
  },
  problem: { flex: 1 },
  button: { marginTop: scaleHorizontal(16) },
});
