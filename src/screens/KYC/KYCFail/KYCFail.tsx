import { NavigationService } from '@/navigation/NavigationService';
import { EDGES_ALL } from '@/shared/edges';
import { logout } from '@/shared/session/logout';
import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';

import { DocumentPicture } from '../DocumentPicture';
import { VerificationPage } from '../VerificationPage';

/** The service has turned the customer away. */
export const KYCFail = () => (
  <VerificationPage
    edges={EDGES_ALL}
    picture={<DocumentPicture mark="refused" />}
    title="sorry"
    buttons={
      <>
        <StepButton locale="logout" onPress={() => logout()} />
        <StepButton kind="out" locale="clear" onPress={() => NavigationService.reset('HomeDrawer')} />
      </>
    }
  >
    <TextVelmora
      locale="sorry_but_you_are_denied_use_of_the_service_the_security_service_has_rejected_your_request"
      size={16}
      lineHeight={22}
    />
  </VerificationPage>
);
