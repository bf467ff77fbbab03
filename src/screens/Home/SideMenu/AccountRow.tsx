/*
 * Draws the account row of the menu in one of three forms: a log-in button for guests, a spinner
 * while the number of a signed-in customer is still on its way, and otherwise a touchable row with
 * the number. Session and phone come from the store, while the hook starts the reload and tells
 * when it has ended. Each press ends in one handler, which picks the route.
 */
import { StyleSheet, View } from 'react-native';

import { formatPhone } from '@/base/formatPhone';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { actionAfterLogin } from '@/session/actionAfterLogin';
import { ButtonLogIn } from '@/shared/buttons/ButtonLogIn';
import { Touchable } from '@/shared/buttons/Touchable';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { selectProfilePhoneNumber } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { useProfileReload } from './useProfileReload';

/** Who is signed in, and the way to the profile; for guests the way to sign in. */
export function AccountRow() {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const phone = useAppSelector(selectProfilePhoneNumber);
  const isLoading = useProfileReload();

  // Handed to the phone screen as its `onNext`. The reset waits for the work after a login, and is
  // skipped if that work rejects.
  async function enterAsCustomer() {
    await actionAfterLogin();
    navigationResetToHome();
  }

  // Goes by the phone, not the session, so a signed-in customer without a number is sent to the
  // phone screen just as a guest is.
  function openAccount() {
    if (phone) NavigationService.navigate('Profile');
    else NavigationService.navigate('Phone', { needBack: true, onNext: enterAsCustomer });
  }

  if (!isAuthorized) return <ButtonLogIn style={styles.row} onPress={openAccount} />;
  // A number that is already known stays in sight during a reload. The spinner fills in only while
  // there is nothing to show.
  if (!phone && isLoading) {
    return (
      <View style={styles.row}>
        <AppActivityIndicator style={styles.spinner} />
      </View>
    );
  }
  return (
    <Touchable style={styles.row} onPress={openAccount}>
      <TextVelmora
        look="blockTitle"
        accessibilityRole="text"
        locale="need_phone_to_continue"
        font="VelmoraSansHeadMedium"
      >
        {phone ? formatPhone(`+${phone}`) : undefined}
      </TextVelmora>
    </Touchable>
  );
}

/**
 * The row is at least 44 high: if the scaled 56 came to 40, 44 would win.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: Math.max(44, scaleHorizontal(56)),
    paddingHorizontal: scaleHorizontal(16),
  },
  spinner: { alignSelf: 'flex-start' },
});
