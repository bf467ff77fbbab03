/*
 * Offers two ways on from a refusal: begin again with another company, or go home. The first sends
 * the type 'org' to the service through useAction and then opens CompanySearch; the second sends
 * nothing.
 */
import { StyleSheet, View } from 'react-native';

import { setProfileType } from '@/api/client';
import { CARVESTA_EMAIL } from '@/base/contacts';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { ContactLink } from '@/shared/texts/ContactLink';
import { useAction } from '@/shared/useAction';

import { DocumentPicture } from '../DocumentPicture';

/** The service has turned the company away. */
export function LegalEntityRegistrationFail() {
  // Serves as both onDone and onFailed, so the customer lands on the search either way. It runs
  // when the request has ended, and the button shows as pending until then.
  const openSearch = () => NavigationService.reset('CompanySearch');
  // A failure keeps nobody from the search: the last step tells the service again that this is a company.
  const { run: beginAnew, isRunning } = useAction(() => setProfileType('org'), {
    onDone: openSearch,
    onFailed: openSearch,
  });

  return (
    <MessagePage
      picture={<DocumentPicture mark="refused" />}
      title="sorry"
      why="legal_entity_reg_fail"
      bottom={
        <>
          <StepButton locale="continue_with_new_org" pending={isRunning} onPress={beginAnew} />
          <StepButton kind="out" locale="back" onPress={navigationResetToHome} />
        </>
      }
    >
      <View style={styles.contact}>
        <ContactLink address={`mailto:${CARVESTA_EMAIL}`}>{CARVESTA_EMAIL}</ContactLink>
      </View>
    </MessagePage>
  );
}

const styles = StyleSheet.create({ contact: { alignItems: 'flex-start' } });
