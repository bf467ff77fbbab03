/*
 * Shows the appointment kept in the store, or an empty page when there is none. Depending on the
 * ticket, its main button asks whether to give the appointment up or to close it, and the answer
 * starts the matching request. When a request brings no yes, the service's own record is consulted
 * before the attempt counts as failed. Giving up ends in a toast and leaves the screen, closing
 * leads to the feedback, and a failure replaces the question with a message.
 */
import { useState } from 'react';
import Svg from 'react-native-svg';

import {
  getTirefitAppointments,
  postTirefitCancel,
  postTirefitCancellation,
  TF_TICKET_STATUSES,
} from '@/api/tireFitting';
import type { TireFittingTicket } from '@/api/tireFitting';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { callSupport } from '@/shared/callSupport';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { CancelModal } from '../CancelModal';
import { FailModal } from '../FailModal';
import { InfoRow } from '../InfoRow';
import { APPLICATION_INFO } from '../infoRows';
import { Wheel } from '../pictures/Wheel';
import { ServicePicture } from '../ServicePicture';
import { useLeave } from '../useLeave';
import { CloseModal } from './CloseModal';
import { getIsCancelled } from './getIsCancelled';
import { TicketRows } from './TicketRows';

/** The appointment, and how to give it up or to close it. */
export function TFMain({ navigation }: ScreenProps<'TireFittingMain'>) {
  // Followed in the store, so a ticket that changes there redraws the page, its hint and its
  // buttons.
  const ticket = useAppSelector((state) => state.tireFittingReducer.appointment?.ticket);
  return ticket ? (
    <Appointment ticket={ticket} onClosed={() => navigation.replace('TireFittingFeedback')} />
  ) : (
    <Page>
      <EmptyList
        image={
          <Svg width="100%" height="100%" viewBox="-66 -66 132 132">
            <Wheel />
          </Svg>
        }
        locale="no_tire_appointment"
      />
    </Page>
  );
}

/**
 * `onClosed` replaces this screen with the feedback, so the way back from there doesn't return to
 * a closed appointment.
 */
type AppointmentProps = { ticket: TireFittingTicket; onClosed: () => void };

function Appointment({ ticket, onClosed }: AppointmentProps) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const leave = useLeave();
  const rentId = useAppSelector((state) => state.tireFittingReducer.rentId) ?? '';
  // One value for both dialogs, so the two can't be open together. `undefined` means that nothing
  // is being asked.
  const [question, setQuestion] = useState<'cancel' | 'close'>();
  const [problem, setProblem] = useState<ActionProblem>();

  // The question goes before the problem is shown, otherwise two windows would stand on top of
  // each other.
  function fail(reason: ActionProblem) {
    setQuestion(undefined);
    setProblem(reason);
  }

  // The service's yes may be lost on the way. Then its own record of the appointment tells.
  const { run: cancel, isRunning: isCancelling } = useAction(
    async () => {
      // A no doesn't end the action here, since it may be a yes that got lost. The reload starts
      // in both cases.
      const isAccepted = await postTirefitCancellation(ticket.id);
      const reloading = dispatch(loadTireFitting(rentId)).unwrap(); // the tile shows it too
      // After a yes the reload is not waited for. After a no it decides: a ticket with a
      // cancellation alert counts as success, while no appointment at all gives `false`.
      return isAccepted || getIsCancelled((await reloading)?.ticket);
    },
    {
      onDone() {
        APP_ANALYTIC_EVENTS.tire_service_closed();
        toast.showLong(getLocale('request_has_been_sent'));
        leave();
      },
      onFailed: fail,
    },
  );
  // The record is asked for only if the request itself brought no yes.
  const { run: close, isRunning: isClosing } = useAction(
    // To close an application is to "cancel" it in the service's words, to give it up a "cancellation".
    async () => (await postTirefitCancel(ticket.id)) || getIsClosed(rentId),
    { onDone: onClosed, onFailed: fail },
  );

  /** What is on its way can't be taken back. */
  function closeQuestion() {
    // Both dialogs pass through here, so while either request runs, neither "back" nor a dismissal
    // hides its progress.
    if (!isCancelling && !isClosing) setQuestion(undefined);
  }

  // Picks the button's label and the question together, so the customer is asked about what the
  // button said.
  const canClose = ticket.metadata?.isReadyForCancel;
  // Once it is over there is nothing left to give up or close: that button goes, and support takes
  // the `next` look in its place.
  const isOver = getIsCancelled(ticket) || ticket.status === TF_TICKET_STATUSES.REQUEST_CLOSED;
  return (
    <>
      <Page
        bottom={
          <>
            {!isOver && (
              <StepButton
                locale={canClose ? 'close_application' : 'cancel_entry'}
                onPress={() => setQuestion(canClose ? 'close' : 'cancel')}
              />
            )}
            <StepButton kind={isOver ? 'next' : 'out'} locale="support" onPress={callSupport} />
          </>
        }
      >
        <TicketRows ticket={ticket} />
        <Hint ticket={ticket} />
        <ServicePicture />
      </Page>
      <CancelModal
        visible={question === 'cancel'}
        loading={isCancelling}
        onButtonPress={cancel}
        onClose={closeQuestion}
      />
      <CloseModal
        visible={question === 'close'}
        loading={isClosing}
        onButtonPress={close}
        onClose={closeQuestion}
      />
      <FailModal problem={problem} onClose={() => setProblem(undefined)} />
    </>
  );
}

/**
 * `null` counts as closed, for the rent has no appointment any more. An `undefined` appointment
 * does not: its status compares as `undefined`, the result is `false`, and the customer sees a
 * failure rather than the feedback.
 */
async function getIsClosed(rentId: string): Promise<boolean> {
  const { appointment } = await getTirefitAppointments(rentId);
  return appointment === null || appointment?.ticket?.status === TF_TICKET_STATUSES.REQUEST_CLOSED;
}

/** What comes next. */
function Hint({ ticket }: { ticket: TireFittingTicket }) {
  // Cancellation has to be checked first, because a ticket with a cancellation alert can still
  // carry an earlier status such as `RECORD_CONFIRMED` and would get the wrong hint.
  const { CREATED, REQUEST_SENDED, RECORD_CONFIRMED } = TF_TICKET_STATUSES;
  if (getIsCancelled(ticket)) return <TextVelmora look="text" locale="request_has_been_sent" />;
  if (ticket.status === CREATED || ticket.status === REQUEST_SENDED)
    return APPLICATION_INFO.map((info) => <InfoRow key={info.textLocale} {...info} />);
  if (ticket.status === RECORD_CONFIRMED && ticket.metadata?.tiresDeliveredAt)
    return <TextVelmora look="text" locale="please_close_application" />;
  // In the remaining cases, such as a confirmed entry whose tires have not been delivered, the
  // page shows no hint.
  return null;
}
