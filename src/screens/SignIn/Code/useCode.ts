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

  /** Stays in the field. What is typed into it begins the next code. */
  const failedCode = useRef('');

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
      failedCode.current = completeCode;
      setIsChecking(false);
      setProblem(getProblem(answer, 'error_code'));
    } else {
      await openSession(tokens, onNext);
      APP_ANALYTIC_EVENTS.registration_code_done();
    }
  }

  function changeCode(text: string) {
    const nextCode = getInserted(failedCode.current, text.replace(/\D/g, '')).slice(0, CODE_LENGTH);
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

/** What has been typed into a text, wherever the caret stood; all of it when that text isn't there any more. */
function getInserted(old: string, now: string) {
  if (now.length <= old.length) return now;
  let start = 0;
  while (start < old.length && now[start] === old[start]) start += 1;
  const rest = old.slice(start);
  return now.endsWith(rest) ? now.slice(start, now.length - rest.length) : now;
}
