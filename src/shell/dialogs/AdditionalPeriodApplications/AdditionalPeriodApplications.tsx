/*
 * Shows the application held in the store, sends the customer's yes or no, and closes once the
 * answer counts as received. A press runs `resolve`, which notes what was answered and starts
 * `send`; that asks the backend, reloads the store and returns the result, from which `useAction`
 * goes on to `onDone` or `onFailed`. Where the request brings no answer, `isSettled` asks the
 * backend what still waits.
 */
import { useState } from 'react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getAdditionalPeriodApplications, resolveAdditionalPeriodApplication } from '@/api/prolongation';
import type { AdditionalPeriodApplication } from '@/api/prolongation';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { selectAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { fetchAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/fetchAdditionalPeriodApplications';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';

import { closeDialog } from '../closeDialog';
import { AdditionalPeriodApplicationRequestModal } from './AdditionalPeriodApplicationRequestModal';

/** The service offers to extend a rent, on terms that it explains itself. */
export function AdditionalPeriodApplications({ modalName }: { modalName: string }) {
  const newest = useAppSelector(selectAdditionalPeriodApplications);
  // Kept from the press, so that the words on display stay the same while the request runs, even
  // if the store changes meanwhile.
  const [answered, setAnswered] = useState<AdditionalPeriodApplication | null>(null);
  // Remembered for a second try: after a failed "no" the first button reads 'decline' and sends
  // `false` again, not a "yes".
  const [isAccepted, setIsAccepted] = useState(true);
  const [problem, setProblem] = useState<ActionProblem>();
  const { lang } = useLocale();
  const dispatch = useAppDispatch();

  const { run: send, isRunning } = useAction(
    async (decision: boolean) => {
      const answer = (await resolveAdditionalPeriodApplication(decision)) ?? (await isSettled(newest));
      // Reloaded before the answer is returned, thus before `onDone` closes the dialog: a settled
      // application left in the store would be a reason to open it again.
      if (answer && isGoodAnswer(answer)) await dispatch(fetchAdditionalPeriodApplications());
      return answer;
    },
    {
      onDone: () => dispatch(closeDialog(modalName)),
      onFailed: setProblem,
    },
  );

  function resolve(decision: boolean) {
    setAnswered(newest);
    setIsAccepted(decision);
    setProblem(undefined);
    void send(decision);
  }

  // The next one may have come while the answer was under way. It has a dialog of its own.
  const application = isRunning ? answered : newest;
  return (
    <AdditionalPeriodApplicationRequestModal
      modalName={modalName}
      title={pickText(application?.title ?? {}, lang)}
      text={pickText(application?.description ?? {}, lang)}
      html={pickText(application?.descriptionHtml ?? {}, lang)}
      pending={isRunning}
      problem={problem}
      primaryButtonText={problem && !isAccepted ? 'decline' : 'confirm'}
      onPrimaryButtonPress={() => resolve(problem ? isAccepted : true)}
      onSecondaryButtonPress={() => resolve(false)}
    />
  );
}

/** The answer may have been lost on its way. An application has no id: its words tell it from the next one. */
async function isSettled(application: AdditionalPeriodApplication | null): Promise<boolean> {
  const waiting = await getAdditionalPeriodApplications();
  // `null` counts as settled, a bad answer does not. The same words as before give `false`, other
  // words give `true`.
  return (
    waiting === null || (isGoodAnswer(waiting) && JSON.stringify(waiting) !== JSON.stringify(application))
  );
}
