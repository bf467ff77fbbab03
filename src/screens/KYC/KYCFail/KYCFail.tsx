import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/session/logout';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { setRefusalSeen } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

import { DocumentPicture } from '../DocumentPicture';

/** The service has turned the customer away. */
export function KYCFail() {
  const dispatch = useAppDispatch();

  function goHome() {
    dispatch(setRefusalSeen());
    NavigationService.reset('HomeDrawer');
  }

  return (
    <MessagePage
      picture={<DocumentPicture mark="refused" />}
      title="sorry"
      why="sorry_but_you_are_denied_use_of_the_service_the_security_service_has_rejected_your_request"
      bottom={
        <>
          <StepButton locale="logout" onPress={() => logout()} />
          <StepButton kind="out" locale="clear" onPress={goHome} />
        </>
      }
    />
  );
}
