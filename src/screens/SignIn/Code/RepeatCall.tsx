/*
 * Draws the one line that offers another call, in one of three states: a spinner while a call is
 * being asked for, a grey countdown while the customer has to wait, or an offer that can be
 * pressed. It keeps no state of its own: the time, the flag and the action come from outside.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

type RepeatCallProps = {
  /** Seconds until the service may be asked for another call. */
  timeLeft: number;
  isCalling: boolean;
  repeatCall: () => void;
};

export function RepeatCall({ timeLeft, isCalling, repeatCall }: RepeatCallProps) {
  const { getLocale } = useLocale();
  const isWaiting = timeLeft > 0;
  // Seconds are padded to two digits, minutes are not: 65 gives `1:05`, and 9 gives `0:09`.
  const time = `${Math.floor(timeLeft / 60)}:${String(timeLeft % 60).padStart(2, '0')}`;
  return (
    <Touchable disabled={isCalling || isWaiting} style={styles.line} onPress={repeatCall}>
      {isCalling ? (
        <AppActivityIndicator />
      ) : (
        <TextVelmora
          look="secondLine"
          color={isWaiting ? APP_COLORS.GREY : APP_COLORS.MAIN_DARK}
          decoration={!isWaiting}
        >
          {isWaiting ? `${getLocale('to_send_the_code_again_after')} ${time}` : getLocale('send_code_again')}
        </TextVelmora>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
});
