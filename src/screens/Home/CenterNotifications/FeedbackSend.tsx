import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { messageToOperator } from '@/api/messages';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { styles as commonStyles } from '@/base/look/styles';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleLineHeight, scaleVertical, SCREEN_HEIGHT } from '@packages/scaling';
import { network } from '@platform/network';

const MIN_LENGTH = 3;
const MAX_LENGTH = 500;
const TAB_BAR_HEIGHT = 48;

/** A message to the operator, who answers by e-mail. */
export function FeedbackSend() {
  const { getLocale } = useLocale();
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const [message, setMessage] = useState('');
  const [state, setState] = useState<'editing' | 'pending' | 'sent' | 'failed' | 'offline'>('editing');
  const isPending = state === 'pending';

  function edit(text: string) {
    setMessage(text);
    setState('editing');
  }

  async function send() {
    setState('pending');
    const answer = await messageToOperator(message);
    if (answer?.status !== 'ok') return setState((await network.isConnected()) ? 'failed' : 'offline');
    setMessage('');
    setState('sent');
  }

  return (
    <KeyboardView
      behavior="padding"
      keyboardVerticalOffset={headerHeight + TAB_BAR_HEIGHT}
      style={commonStyles.fill}
    >
      <ScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: bottom + scaleVertical(32) }]}
      >
        {state === 'sent' ? (
          <View style={styles.card}>
            <Title locale="message_to_customer" />
            <Paragraph locale="message_to_customer_text" style={styles.text} />
            <StepButton locale="well" style={styles.button} onPress={() => setState('editing')} />
          </View>
        ) : (
          <View style={styles.card}>
            <Title locale="message_to_operator" />
            <TextField
              accessibilityLabel={getLocale('message_to_operator')}
              placeholder={getLocale('message_to_operator_placeholder')}
              value={message}
              maxLength={MAX_LENGTH}
              multiline
              numberOfLines={8}
              autoCorrect
              editable={!isPending}
              containerStyle={styles.text}
              style={styles.input}
              onChangeText={edit}
            />
            <View style={styles.underField}>
              <TextVelmora
                accessibilityLiveRegion="polite"
                size={12}
                lineHeight={16}
                color={APP_COLORS.GUARDSMAN_RED}
                style={styles.problem}
              >
                {state === 'failed' && getLocale('fail_notify_set_text')}
                {state === 'offline' && getLocale('check_connection')}
              </TextVelmora>
              <TextVelmora size={12} lineHeight={16} color={APP_COLORS.GREY}>
                {`${message.length}/${MAX_LENGTH}`}
              </TextVelmora>
            </View>
            <StepButton
              locale="send"
              disabled={message.length < MIN_LENGTH}
              pending={isPending}
              style={styles.button}
              onPress={send}
            />
          </View>
        )}
      </ScrollView>
    </KeyboardView>
  );
}

const Title = ({ locale }: { locale: 'message_to_operator' | 'message_to_customer' }) => (
  <TextVelmora
    locale={locale}
    accessibilityRole="header"
    font="VelmoraSansHeadMedium"
    size={22}
    lineHeight={28}
  />
);

const styles = StyleSheet.create({
  page: { padding: scaleHorizontal(16) },
  card: {
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
  text: { marginTop: scaleVertical(12) },
  input: {
    height: SCREEN_HEIGHT * 0.2,
    paddingVertical: scaleVertical(12),
    lineHeight: scaleLineHeight(22),
    textAlignVertical: 'top',
  },
  underField: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scaleHorizontal(12),
    marginTop: scaleVertical(4),
  },
  problem: { flex: 1 },
  button: { marginTop: scaleVertical(16) },
});
