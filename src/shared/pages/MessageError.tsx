/*
 * Prints the message and stack of a failure in red, or nothing at all, depending on two addresses
 * in `settings`.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleVertical } from '@packages/scaling';
import { settings } from '@platform/settings';

type MessageErrorProps = { errorMessage: string; errorStack: string };

/** What went wrong, in the words of the code: for developers and testers, never for customers. */
export function MessageError({ errorMessage, errorStack }: MessageErrorProps) {
  // Equal addresses mark the app that customers use. The check stands here, so whoever draws this
  // component can pass the raw texts without asking first.
  if (settings.API_URL === settings.BASE_URL) return null;
  return (
    <>
      <TextVelmora font="VelmoraSansTextBoldItalic" size={15} color={APP_COLORS.FIRE_RED}>
        {errorMessage}
      </TextVelmora>
      <TextVelmora size={11} color={APP_COLORS.FIRE_RED} style={styles.stack}>
        {errorStack}
      </TextVelmora>
    </>
  );
}

const styles = StyleSheet.create({
  stack: { marginTop: scaleVertical(15) },
});
