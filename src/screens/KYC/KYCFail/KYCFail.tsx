import { NavigationService } from '@/navigation/NavigationService';
import { EDGES_ALL } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { logout } from '@/session/logout';
import { StepButton } from '@/shared/buttons/StepButton';

import { DocumentPicture } from '../DocumentPicture';

/** The service has turned the customer away. */
export const KYCFail = () => (
  <OutcomePage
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
    <Paragraph locale="sorry_but_you_are_denied_use_of_the_service_the_security_service_has_rejected_your_request" />
  </OutcomePage>
);
