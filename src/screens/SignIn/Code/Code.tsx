import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInputInstance } from 'react-native';

import { formatPhone } from '@/base/formatPhone';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { afterInteractions } from '@platform/afterInteractions';

import { SignInPage } from '../SignInPage';
import { CodeField } from './CodeField';
import { ProblemLine } from './ProblemLine';
import { RepeatCall } from './RepeatCall';
import { useCall } from './useCall';
import { useCode } from './useCode';

/** The second step of sign-in: the service calls and tells a code. */
export function Code({ route: { params } }: ScreenProps<'Code'>) {
  const { getLocale } = useLocale();
  const field = useRef<TextInputInstance>(null);
  const { code, changeCode, isChecking, problem, forgetProblem, retry } = useCode(params);
  const isRefused = problem === 'error_code';

  // Asking for another call closes the keyboard, and so does checking a code. The next code needs it again.
  const { problem: callProblem, ...call } = useCall(params.phone, () => {
    forgetProblem();
    field.current?.focus();
  });
  useEffect(() => {
    if (isRefused) field.current?.focus();
  }, [isRefused]);

  // In a browser the second of two quick presses on the page before takes the focus away again.
  const focusAgain = useEffectEvent(() => code === '' && field.current?.focus());
  useEffect(() => afterInteractions(() => focusAgain(), 350), []);

  return (
    <SignInPage>
      <TextVelmora look="pageTitle" position="center" color={isRefused ? APP_COLORS.FIRE_RED : undefined}>
        {getLocale(callProblem ? 'need_phone_to_continue' : 'code_sent').trimEnd()}
        {'\n'}
        {formatPhone(`+${params.phone}`)}
      </TextVelmora>
      <View style={styles.hint}>
        {isChecking && <AppActivityIndicator />}
        {!isChecking && !callProblem && (
          <TextVelmora look="secondLine" locale="the_code_from_the_sms" position="center" />
        )}
      </View>
      <CodeField
        ref={field}
        code={code}
        isRefused={isRefused}
        isChecking={isChecking}
        onChange={changeCode}
        onFocus={() => !isRefused && forgetProblem()} // a refusal stays in sight until the next digit
      />
      <ProblemLine problem={problem ?? callProblem} onRetry={retry} />
      <RepeatCall {...call} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  hint: { justifyContent: 'center', minHeight: scaleHorizontal(40), marginTop: scaleVertical(8) },
});
