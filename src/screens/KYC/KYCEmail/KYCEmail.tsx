import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { EMAIL_REGEXP } from '@/base/EMAIL_REGEXP';
import { styles as commonStyles } from '@/base/look/styles';
import { EDGES_WITHOUT_TOP } from '@/shared/edges';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { UploadFailedRetryAlert } from '../upload/UploadFailedRetryAlert';
import { useDocumentUpload } from '../upload/useDocumentUpload';

/** Asks for the e-mail that is still missing, and sends the photos. */
export function KYCEmail() {
  const { getLocale } = useLocale();
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const profileEmail = useAppSelector((state) => state.profile.origin.email);
  const [email, setEmail] = useState(profileEmail ?? '');
  const [isTyping, setIsTyping] = useState(true);
  const { upload, pending, problem, forgetProblem } = useDocumentUpload();
  const hasEmail = EMAIL_REGEXP.test(email);

  function onRegistrationPress() {
    if (!hasEmail || pending) return;
    APP_ANALYTIC_EVENTS.email_entered();
    void upload(email);
  }

  return (
    <KeyboardView behavior="padding" keyboardVerticalOffset={headerHeight - bottom} style={commonStyles.fill}>
      <SafeAreaView style={commonStyles.fill} edges={EDGES_WITHOUT_TOP}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <Paragraph locale="enter_email_to_receive_docs" />
          <TextField
            label={getLocale('email')}
            value={email}
            onChangeText={setEmail}
            onFocus={() => setIsTyping(true)}
            onBlur={() => setIsTyping(false)}
            error={email && !hasEmail && !isTyping ? getLocale('email_input_not_validated') : undefined}
            editable={!pending}
            autoFocus
            keyboardType="email-address"
            autoComplete="email"
            textContentType="emailAddress"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            onSubmitEditing={onRegistrationPress}
          />
        </ScrollView>
        <StepButton
          locale="continue"
          disabled={!hasEmail}
          pending={pending}
          style={styles.button}
          onPress={onRegistrationPress}
        />
      </SafeAreaView>
      {problem && (
        <UploadFailedRetryAlert
          problem={problem}
          retryAction={onRegistrationPress}
          cancelAction={forgetProblem}
        />
      )}
    </KeyboardView>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: scaleVertical(24),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(16),
  },
  button: {
    marginHorizontal: scaleHorizontal(16),
    marginTop: scaleVertical(12),
    marginBottom: scaleVertical(16),
  },
});
