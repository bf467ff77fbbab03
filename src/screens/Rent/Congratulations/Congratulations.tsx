import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Fiesta } from '@/shared/pictures/Fiesta';
import { clearRentIsWait, setRentIsGoing } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

/** The rent has started. */
export function Congratulations() {
  const dispatch = useAppDispatch();

  function go() {
    dispatch(clearRentIsWait());
    dispatch(setRentIsGoing());
    NavigationService.resetRoot('RentGoing');
  }

  return (
    <MessagePage
      picture={<Fiesta />}
      title="done"
      why="subscription_started!"
      bottom={<StepButton locale="go!" onPress={go} />}
    />
  );
}
