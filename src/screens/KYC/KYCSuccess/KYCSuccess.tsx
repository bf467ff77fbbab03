/*
 * Congratulates the customer and leads on. With an onSuccess in the route's params the button runs
 * it through useAction and shows as pending meanwhile; without one the navigation is reset to
 * HomeDrawer.
 */
import { StyleSheet } from 'react-native';

import type { Continuation } from '@/base/Continuation';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';

import { DocumentPicture } from '../DocumentPicture';
import { replacePages } from '../replacePages';

/** The customer may rent cars from now on. */
export function KYCSuccess({ navigation, route }: ScreenProps<'KYCSuccess'>) {
  const { getLocale } = useLocale();
  const onSuccess = route.params?.onSuccess;
  const { run: goOn, isRunning } = useAction(async (continueFlow: Continuation) => {
    const furtherStep = await continueFlow();
    // A continuation may do its work at once or hand back a further step. With () => openContract
    // the call above only returns openContract, and this line is what runs it.
    if (typeof furtherStep === 'function') await furtherStep();
    // Checked after both steps, as only then is it known whether they opened another page. If they
    // did, this page is taken out by its key; if not, it stays and the button can be pressed
    // again.
    if (!navigation.isFocused()) replacePages(({ key }) => key === route.key); // congratulations come once
    return true;
  });

  return (
    <MessagePage
      isOnBlue
      picture={<DocumentPicture mark="passed" />}
      title="congratulations!"
      bottom={
        <StepButton
          kind="side"
          locale="continue"
          pending={isRunning}
          style={styles.button}
          onPress={() => (onSuccess ? goOn(onSuccess) : NavigationService.resetRoot('HomeDrawer'))}
        />
      }
      whyText={
        <>
          {getLocale('you_have_successfully_registered_nice_trips')}
          <TextVelmora
            look="text"
            font="VelmoraSansTextBold"
            locale="velmora_carvesta"
            color={APP_COLORS.WHITE}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: APP_COLORS.WHITE } });
