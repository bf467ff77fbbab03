/*
 * Shows a booked car until its rent can begin, and lets the customer unlock it, move its start or
 * cancel it. RentWait turns the answer of loadWaiting into one of three views: the booking, the
 * loading state, or RentIsOver. BookedCar derives from that same answer which buttons stand and
 * where. When the answer to an unlocking is lost, onLost leads back up to RentWait, which then
 * asks again at short intervals. A changed status thus comes down to useUnlockCar, which goes on
 * to the inspection.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { getActiveDrivings } from '@/api/driving';
import type { VehicleId } from '@/api/VehicleId';
import { cityClock, daysBetween } from '@/base/days';
import { DRIVING_STATUSES } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { openRent } from '@/session/openRent';
import { StepButton } from '@/shared/buttons/StepButton';
import { ScreenWithMenu } from '@/shared/header/ScreenWithMenu';
import { Loading } from '@/shared/Loading';
import { Bottom } from '@/shared/pages/Bottom';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { useHiddenContent } from '@/shared/pages/useHiddenContent';
import { hasNextPart } from '@/shared/rents/hasNextPart';
import { RowSeparator } from '@/shared/RowSeparator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useOnReturn } from '@/shared/useOnReturn';
import { findCity } from '@/store/appState/findCity';
import { selectDealerTimezone } from '@/store/profile/selectDealerTimezone';
import { setNewUserCityAndUserTimezone } from '@/store/profile/setNewUserCityAndUserTimezone';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleVertical } from '@packages/scaling';

import { RentIsOver } from '../RentIsOver';
import { useDrawingEachMinute } from '../useDrawingEachMinute';
import { getPayer, useOpenDriving } from '../useOpenDriving';
import { VehicleInfoCard } from '../VehicleInfoCard';
import { CancelSubscription } from './CancelSubscription';
import { loadWaiting } from './loadWaiting';
import type { Waiting } from './loadWaiting';
import { PickupPoint } from './PickupPoint';
import { StartDate } from './StartDate';
import { TakeCar } from './TakeCar';
import { useUnlockCar } from './useUnlockCar';

/** A car whose answer was lost may still open: how long, and how often one looks, in milliseconds. */
const PATIENCE = 120_000;
/**
 * Two minutes at this pace give about 24 looks.
 */
const REACTION_TIME = 5000;

/** The car is paid for and waits. Once the rent may start, it can be unlocked from here. */
export function RentWait({ navigation }: ScreenProps<'RentStartStack'>) {
  const dispatch = useAppDispatch();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const [mayStillOpen, setMayStillOpen] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);
  // Holds the car whose booking was last found, not a mere yes or no. After a turn to another car,
  // "over" isn't believed for that one until its own booking has been seen.
  const foundID = useRef<VehicleId>(undefined);

  async function look() {
    // unwrap throws if the thunk was rejected, so a failure leaves look() as an error and can't
    // pass for an answer.
    const found = await dispatch(loadWaiting(vehicleID)).unwrap();
    // A booking that was never found here may only just have been made, and still be on its way.
    if (found === 'over') return foundID.current === vehicleID ? found : undefined;
    // An undefined result leaves the mark alone: one unanswered request doesn't undo an earlier
    // find.
    if (found) foundID.current = vehicleID;
    return found;
  }
  const { answer, reload, ...loading } = useAnswer(look, [vehicleID, dispatch], {
    every: mayStillOpen ? REACTION_TIME : undefined,
  });
  // setTimeout hands its third argument to the callback, so this calls setMayStillOpen(false).
  // Another lost answer meanwhile sets true to true and starts no new timer: lost at 0 s and again
  // at 100 s, the looking still ends at 120 s.
  useEffect(() => {
    if (!mayStillOpen) return;
    const timer = setTimeout(setMayStillOpen, PATIENCE, false);
    return () => clearTimeout(timer);
  }, [mayStillOpen]);
  useOnReturn(reload);
  const isOver = answer === 'over';
  // "over" carries no booking. The kept one lets BookedCar stay on the screen, and with it the
  // cancellation in progress.
  const booking = useKept(isOver ? undefined : answer);

  // By the support, or on another phone. Whoever is cancelling it here still has to learn what that costs.
  if (isOver && !isCancelling) return <RentIsOver title="cancellation_done" />;
  // "over" gets this far only during a cancellation, as the return above has taken the other case.
  const waiting = isOver ? booking : answer;
  return (
    <ScreenWithMenu navigation={navigation}>
      {waiting ? (
        <BookedCar
          waiting={waiting}
          isCancelling={isCancelling}
          setIsCancelling={setIsCancelling}
          onLost={() => setMayStillOpen(true)}
        />
      ) : (
        <Loading {...loading} />
      )}
    </ScreenWithMenu>
  );
}

/**
 * The state of the cancellation lives in RentWait, which needs it to choose between RentIsOver and
 * the kept booking. Here it only passes through to CancelSubscription.
 */
type BookedCarProps = Pick<ComponentProps<typeof CancelSubscription>, 'isCancelling' | 'setIsCancelling'> & {
  waiting: Waiting;
  onLost: () => void;
};

function BookedCar({ waiting, onLost, ...cancelling }: BookedCarProps) {
  // isStarted is reckoned while drawing. Without a regular redrawing, a screen left open until the
  // start would go on hiding the button that takes the car.
  useDrawingEachMinute();
  const dispatch = useAppDispatch();
  const { vehicle, dealer, session, currentStatus, isTimeProblem } = waiting;
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const timezone = useAppSelector((state) => selectDealerTimezone(state, dealer?.city));
  useCityOfDealer(dealer?.city);
  const { hidden, handlers } = useHiddenContent();

  // The difference grows as the clock moves past the start, and zero is enough: at the same hour,
  // the day before gives -1 and the day itself 0.
  const isStarted = daysBetween(session.date_start, cityClock(timezone)) >= 0;
  const isOrg = isTariffFreedomBusiness(session.type_order);
  // Either sign is enough. The session may be a later part of the rent, so the car's present
  // status is read apart from it.
  const isInHand = currentStatus === DRIVING_STATUSES.STARTED || hasNextPart([session.status_session]);
  // isStarted rests on the phone's clock, so it counts for nothing when that clock is wrong.
  const canTake = isStarted && !isTimeProblem;
  // Whoever has been asked can still answer.
  const canCancel = cancelling.isCancelling || (!isTimeProblem && !(isOrg && isStarted));
  // As long as there is no answer the list is empty. Its length isn't 1, and the car counts as one
  // of several.
  const { answer: rents = [], reload } = useAnswer(getActiveDrivings, []);
  useOnReturn(reload);
  // Unless the car is known to be the only one, the list of rents lies below its inspection.
  const { run: unlock, isRunning: isUnlocking } = useUnlockCar(currentStatus, rents.length !== 1, onLost);
  // Here status_session is a list whose first entry is compared. In the session it is a single
  // value, hence the brackets round it for hasNextPart.
  const running = rents.find(({ status_session }) => status_session[0] === DRIVING_STATUSES.STARTED);
  const runningID = isInHand ? vehicleID : running?.vehicle_id;
  const { open, openingID } = useOpenDriving(getPayer(session.type_order));
  // Decides both look and place of the button below. Not in hand, on the day, with a good clock:
  // canTake is true, this is false, and the button moves up into the scrolled content, leaving the
  // bottom to TakeCar.
  const isOnlyStep = isInHand || !canTake;
  const toTheCar = runningID && (
    <StepButton
      kind={isOnlyStep ? 'next' : 'side'}
      locale={isInHand ? 'to_the_car' : 'to_the_current_car'}
      pending={openingID !== undefined}
      onPress={() =>
        isInHand ? dispatch(openRent(vehicleID, 'RentGoing')) : open({ vehicle_id: runningID })
      }
    />
  );
  return (
    <>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        {...handlers}
      >
        {vehicle && <VehicleInfoCard vehicle={vehicle} />}
        {!isInHand && <PickupPoint waiting={waiting} />}
        {isTimeProblem ? (
          <TextVelmora look="text" locale="please_check_datetime" position="center" />
        ) : (
          <>
            <RowSeparator locale={isStarted ? 'subscription_was_started' : 'subscription_will_begin'} />
            <StartDate
              session={session}
              canMove={!isStarted && !isInHand}
              city={dealer?.city}
              timezone={timezone}
            />
          </>
        )}
        {!isOnlyStep && toTheCar}
      </ScrollView>
      {(runningID || canTake || canCancel) && (
        <Bottom hasLine={hidden.isBelow}>
          {isOnlyStep && toTheCar}
          {canTake && (
            <TakeCar
              kind={isInHand ? 'side' : 'next'}
              isOrg={isOrg}
              isUnlocking={isUnlocking}
              unlock={unlock}
            />
          )}
          {canCancel && (
            <CancelSubscription
              {...cancelling}
              locale={isStarted ? 'cancellation' : 'cancel'}
              disabled={isUnlocking}
            />
          )}
        </Bottom>
      )}
    </>
  );
}

/** As long as the customer looks at a dealership's car, its city is theirs. */
function useCityOfDealer(city = '') {
  const dispatch = useAppDispatch();
  // Without a city, or with one that findCity doesn't know, this is undefined and the effect below
  // does nothing.
  const timeZone = useAppSelector((state) => (city ? findCity(state, city)?.timeZone : undefined));
  // Both values must match. Once the dispatch has stored them this turns true, and the effect
  // rests.
  const isKnown = useAppSelector(
    ({ profile }) => profile.userCity === city && profile.userTimezone === timeZone,
  );
  // Tied to focus, so that this screen doesn't change the city while another lies over it. Without
  // useCallback each drawing would run the effect anew.
  useFocusEffect(
    useCallback(() => {
      if (timeZone !== undefined && !isKnown)
        void dispatch(setNewUserCityAndUserTimezone({ city, timeZone }));
    }, [dispatch, city, timeZone, isKnown]),
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: scaleVertical(16),
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleVertical(8),
    paddingBottom: scaleVertical(8),
  },
});
