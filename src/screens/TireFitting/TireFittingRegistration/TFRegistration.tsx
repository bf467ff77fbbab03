/*
 * Shows the chosen car, place and time and sends them off as a booking. The outcome decides what
 * follows: the success page in place of this one, the appointment the rent already has, a dialog
 * that leads back to another hour or day, or a failure message. Once an appointment exists, the
 * steps that led here are taken out of the navigation history. The choice itself lives in the
 * store, while this screen keeps only the state of its dialogs and whether it has booked.
 */
import { CommonActions } from '@react-navigation/native';
import type { StackNavigationState } from '@react-navigation/native';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import MapPin from 'lucide-react-native/icons/map-pin';
import Store from 'lucide-react-native/icons/store';
import { useState } from 'react';

import type { TireFittingSlot } from '@/api/tireFitting';
import { getAddressParkByLang } from '@/base/getAddressParkByLang';
import type { RouteParams, ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { useKept } from '@/shared/useKept';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { CancelModal } from '../CancelModal';
import { formatDateTime } from '../dealerTime';
import { FailModal } from '../FailModal';
import { NoDateModal } from '../NoDateModal';
import { TextBox } from '../TextBox';
import { useLeave } from '../useLeave';
import { bookChosenHour } from './bookChosenHour';
import { SentInfo, SentInfoLine } from './SentInfo';
import { SentSuccess } from './SentSuccess';
import { TFCar } from './TFCar';

/** Everything that has been chosen, to be sent to the dealership. */
export function TFRegistration({ navigation }: ScreenProps<'TireFittingRegistration'>) {
  const { getLocale } = useLocale();
  const { car, time, dealerTz: timeZone, gmtText } = useAppSelector((state) => state.tireFittingReducer);
  const dispatch = useAppDispatch();
  const leave = useLeave();
  // Swaps the content and not the route, so the success page takes this screen's place in the
  // history.
  const [isBooked, setIsBooked] = useState(false);
  const [isCancelAsked, setIsCancelAsked] = useState(false);
  // `undefined`: no hour has been refused. An empty list is something else: the hour is taken and
  // the day has no others.
  const [slotsLeft, setSlotsLeft] = useState<TireFittingSlot[]>();
  const [problem, setProblem] = useState<ActionProblem>();
  const { run: book, isRunning: isBooking } = useAction(() => dispatch(bookChosenHour), {
    onDone(outcome) {
      // A list means there is no appointment yet, so it has to be handled before the steps are
      // forgotten: the customer needs them to choose again.
      if (Array.isArray(outcome)) return setSlotsLeft(outcome);
      // Comes before both remaining outcomes, since in either case the rent has an appointment.
      // The routes that stay are passed on as they are, so this screen isn't mounted anew and can
      // still be switched to the success page or replaced.
      navigation.dispatch(forgetSteps);
      if (outcome === 'booked') return setIsBooked(true);
      toast.showLong(getLocale('tire_already_booked'));
      navigation.replace('TireFittingMain');
    },
    onFailed: setProblem,
  });

  // Both texts use the dealership's zone: 07:00 UTC with a zone of 3 reads 10:00, wherever the
  // phone is.
  const day = formatDateTime({ date: time, timeZone });
  const hour = formatDateTime({ date: time, timeZone, mode: 'time' });
  // The store forgets them while the screen still slides away.
  const when = useKept(day && `${day}, ${hour}`);
  const zoneText = useKept(gmtText);

  // Has to stay below the last hook, because React needs the same hooks in the same order on each
  // render.
  if (isBooked) return <SentSuccess onClose={leave} />;

  // Slots with availability false and true leave the day open, and `TakenModal` shows. With false
  // and false, or an empty list, the day is full and `NoDateModal` shows instead.
  const isDayFull = slotsLeft !== undefined && !slotsLeft.some(({ availability }) => availability);

  // Clearing the list closes the dialog. `isDayFull` and `slotsLeft` still hold this render's
  // values, so the branch below is not affected. The hours just received go along to the time
  // screen.
  function chooseAgain() {
    setSlotsLeft(undefined);
    if (isDayFull) navigation.navigate('TireFittingDate');
    else if (slotsLeft) navigation.navigate('TireFittingTime', { slots: slotsLeft });
  }

  return (
    <>
      <Page
        why="almost_done"
        bottom={
          <>
            <StepButton locale="continue" pending={isBooking} onPress={book} />
            <StepButton
              kind="out"
              locale="cancel_entry"
              disabled={isBooking}
              onPress={() => setIsCancelAsked(true)}
            />
          </>
        }
      >
        {car?.vehicle && <TFCar {...car.vehicle} />}
        {car && (
          <SentInfo>
            <SentInfoLine icon={Store} text={car.dealer?.rus_name} />
            <SentInfoLine icon={MapPin} text={car.dealer && getAddressParkByLang(car.dealer)} />
            <SentInfoLine icon={CalendarDays} text={when} more={zoneText} />
          </SentInfo>
        )}
        <TextBox locale="wait_for_confirmation" />
      </Page>
      <CancelModal
        visible={isCancelAsked}
        onButtonPress={() => {
          // Leaving from here sends no cancellation. The button that opens this dialog is disabled
          // while a booking runs.
          setIsCancelAsked(false);
          leave();
        }}
        onClose={() => setIsCancelAsked(false)}
      />
      <TakenModal visible={Boolean(slotsLeft) && !isDayFull} onClose={chooseAgain} />
      <NoDateModal visible={isDayFull} onClose={chooseAgain} />
      <FailModal problem={problem} onClose={() => setProblem(undefined)} />
    </>
  );
}

/** Somebody else was faster. */
function TakenModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // Button and dismissal do the same, so there is no way to stay with the hour that is gone.
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onClose}
      title={getLocale('tire_time_taken')}
      text={getLocale('tire_time_taken_text')}
      buttonText={getLocale('choose_another_time')}
      onButtonPress={onClose}
    />
  );
}

/**
 * The registration screen is not among them, as it must survive the reset to show what came of the
 * booking.
 */
const STEPS = ['TireFittingWelcome', 'TireFittingDate', 'TireFittingTime'];

/** The appointment stands: the way back leads to the drive screen, not through its choice once more. */
function forgetSteps(state: StackNavigationState<RouteParams>) {
  // Drive screen, welcome, date, time and registration become drive screen and registration. The
  // index has to follow, here from 4 to 1, or it would point past the end.
  const routes = state.routes.filter(({ name }) => !STEPS.includes(name));
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
