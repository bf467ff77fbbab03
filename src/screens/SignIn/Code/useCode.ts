import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { RouteParams } from '@/base/ScreenProps';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { authUserLogin, isFetchResponseError, netRouterAuth, SERVICES } from '@packages/identity';
import type { AuthTokens } from '@packages/request';

import { getProblem } from './getProblem';
import type { Problem } from './getProblem';
import { openSession } from './openSession';

const CODE_LENGTH = 4;

/** The code being typed. Once complete it is checked, and signs the customer in. */
export function useCode({ phone, onNext }: RouteParams['Code']) {
  const [code, setCode] = useState('');
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<Problem>();

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  async function checkCode(completeCode: string) {
    setIsChecking(true);
    setProblem(undefined);
    Keyboard.dismiss();
    const { projectId } = SERVICES.VELMORA_CARVESTA;
    const answer = await authUserLogin(phone, completeCode, projectId).catch(() => undefined);
    const tokens = await netRouterAuth<AuthTokens>(answer);
    if (!isOpen.current || !tokens) return; // the customer has left, or has just been signed out

    if (isFetchResponseError(tokens)) {
      setIsChecking(false);
      setProblem(getProblem(answer, 'error_code'));
    } else {
      await openSession(tokens, onNext);
      APP_ANALYTIC_EVENTS.registration_code_done();
    }
  }

  function changeCode(text: string) {
    const digits = text.replace(/\D/g, '');
    // A complete code that is not being checked has failed: what is typed behind it begins the next one.
    const hasFailed = code.length === CODE_LENGTH && !isChecking;
    const isNext = hasFailed && digits !== code && digits.startsWith(code);
    const nextCode = digits.slice(isNext ? CODE_LENGTH : 0).slice(0, CODE_LENGTH);
    setCode(nextCode);
    setProblem(undefined);
    if (nextCode !== code && nextCode.length === CODE_LENGTH) void checkCode(nextCode);
  }

  return {
    code,
    changeCode,
    isChecking,
    problem,
    forgetProblem: () => setProblem(undefined),
    /** Checks the same code once more, unless it was the code that was wrong. */
    retry: problem && problem !== 'error_code' ? () => checkCode(code) : undefined,
  };
}
