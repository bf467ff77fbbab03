/*
 * Shows a finished message with one button, which dispatches openRent for the profile's vehicle
 * with 'RentGoing' as the target. Nothing happens by itself: the user stays here until the button
 * is pressed.
 */
import { openRent } from '@/session/openRent';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Fiesta } from '@/shared/pictures/Fiesta';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** The rent has started. */
export function Congratulations() {
  const dispatch = useAppDispatch();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  return (
    <MessagePage
      picture={<Fiesta />}
      title="done"
      why="subscription_started!"
      bottom={<StepButton locale="go!" onPress={() => dispatch(openRent(vehicleID, 'RentGoing'))} />}
    />
  );
}
