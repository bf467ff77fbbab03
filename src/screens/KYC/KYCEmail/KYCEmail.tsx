import { useState } from 'react';

import { EMAIL_REGEXP } from '@/base/EMAIL_REGEXP';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { Page } from '@/shared/pages/Page';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { UploadFailedRetryAlert } from '../upload/UploadFailedRetryAlert';
import { useDocumentUpload } from '../upload/useDocumentUpload';

/** Asks for the e-mail that is still missing, and sends the photos. */
export function KYCEmail() {
  const { getLocale } = useLocale();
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
    <>
      <Page
        why="enter_email_to_receive_docs"
        bottom={
          <StepButton
            locale="continue"
            disabled={!hasEmail}
            pending={pending}
            onPress={onRegistrationPress}
          />
        }
      >
        <TextField
          accessibilityLabel={getLocale('email')}
          placeholder="name@example.com"
          value={email}
          onChangeText={setEmail}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          error={email !== '' && !hasEmail && !isTyping && 'email_input_not_validated'}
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
      </Page>
      {problem && (
        <UploadFailedRetryAlert
          problem={problem}
          retryAction={onRegistrationPress}
          cancelAction={forgetProblem}
        />
      )}
    </>
  );
}
