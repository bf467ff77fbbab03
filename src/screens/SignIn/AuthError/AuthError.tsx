/*
 * Offers two ways out of a failed start: refresh runs the router again, and logout ends the
 * session. The page does not navigate by itself; it waits for the router and shows the wait on the
 * refresh button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { logout } from '@/session/logout';
import { router } from '@/session/router';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogFrame } from '@/shared/dialogs/DialogFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/** Shown when a signed-in customer could not be led anywhere: they may try again or sign out. */
export function AuthError() {
  // True while an attempt is under way; it drives the pending look of the refresh button only, and
  // the logout button does not depend on it.
  const [isPending, setIsPending] = useState(false);

  async function refresh() {
    // Set before the await, so that the button shows the wait from the press on.
    setIsPending(true);
    await router(true);
    setIsPending(false); // this page is still there when the way failed again
  }

  // logout is called through an arrow function, so the press event does not reach it as an
  // argument.
  return (
    <DialogFrame>
      <View style={styles.card}>
        <TextVelmora look="dialogTitle" locale="technical_troubles" position="center" />
        <TextVelmora look="text" locale="technical_troubles_text" position="center" style={styles.text} />
        <StepButton locale="refresh" pending={isPending} style={styles.refresh} onPress={refresh} />
        <StepButton kind="out" locale="logout" style={styles.logout} onPress={() => logout()} />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
  text: { marginTop: scaleVertical(12) },
  refresh: { marginTop: scaleVertical(24) },
  logout: { marginTop: scaleVertical(12) },
});
