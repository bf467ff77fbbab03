/*
 * Collects four ratings and a comment, and sends them for the ticket that was just closed. The
 * send button appears once everything is rated; an accepted review replaces the form with a
 * message of thanks, while a problem opens a dialog beside the form, which keeps what was entered.
 * The ticket's id is remembered before the store is loaded again, because that load may take the
 * appointment away.
 */
import { useEffect, useState } from 'react';

import { postTirefitFeedback } from '@/api/tireFitting';
import { StepButton } from '@/shared/buttons/StepButton';
import { ReviewFields } from '@/shared/fields/ReviewFields';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { FailModal } from '../FailModal';
import { GoodWheel } from '../pictures/GoodWheel';
import { useLeave } from '../useLeave';

/** What is rated, and the key of its name. */
const kinds = [
  ['comfortRate', 'ease_of_signing'],
  ['speedRate', 'work_speed'],
  ['qualityRate', 'quality_of_dealer'],
  ['communicationRate', 'help_communication'],
] as const;

/**
 * 0 means not rated yet. The form looks for it: rates of 5, 4, 0 and 3 still hide the send button.
 */
const unrated = { comfortRate: 0, speedRate: 0, qualityRate: 0, communicationRate: 0 };

/** Rates the change of tires that has just been closed. */
export function TFFeedback() {
  const { getLocale } = useLocale();
  const leave = useLeave();
  const ticketId = useClosedTicket();
  const [rates, setRates] = useState(unrated);
  const [text, setText] = useState('');
  const [isSent, setIsSent] = useState(false);
  const [problem, setProblem] = useState<ActionProblem>();
  const { run: send, isRunning } = useAction(
    async () => {
      // Without a ticket nothing is posted and the result is false, so the message of thanks does
      // not appear.
      const isAccepted =
        ticketId !== undefined && (await postTirefitFeedback({ ticketId, feedback: { text, ...rates } }));
      APP_ANALYTIC_EVENTS.tire_service_reviewed();
      return isAccepted;
    },
    { onDone: () => setIsSent(true), onFailed: setProblem },
  );

  // Comes after all the hooks, whose order must not change when the form gives way to the message.
  if (isSent)
    return (
      <MessagePage
        picture={<GoodWheel />}
        titleText={`${getLocale('review_sent')}!`}
        why="thank_for_feedback"
        bottom={<StepButton kind="side" locale="close" onPress={leave} />}
      />
    );
  // Only the rates hold back the send button; the comment may stay empty. Skipping is possible at
  // any time and sends nothing.
  return (
    <>
      <Page
        why="share_your_impressions"
        bottom={
          <>
            {!Object.values(rates).includes(0) && (
              <StepButton locale="rate_us" pending={isRunning} onPress={send} />
            )}
            <StepButton kind="out" locale="skip" onPress={leave} />
          </>
        }
      >
        <ReviewFields
          kinds={kinds}
          comment={text}
          onRated={(kind, starCount) => setRates((before) => ({ ...before, [kind]: starCount }))}
          onCommented={setText}
        />
      </Page>
      <FailModal problem={problem} onClose={() => setProblem(undefined)} />
    </>
  );
}

/** The feedback is about the ticket that was closed, while the tile already learns that it is gone. */
function useClosedTicket() {
  const dispatch = useAppDispatch();
  const { appointment, rentId } = useAppSelector((state) => state.tireFittingReducer);
  // useState reads its argument on the first render only, so the id survives when the appointment
  // changes in the store. If there was no ticket at that moment, it stays undefined.
  const [ticketId] = useState(appointment?.ticket?.id);
  useEffect(() => {
    // Runs after the first render, when the id is already kept, and again if rentId changes.
    // Without a rentId there is nothing to load.
    if (rentId) void dispatch(loadTireFitting(rentId));
  }, [rentId, dispatch]);
  return ticketId;
}
