/*
 * Draws a card with the logo, the texts of the message and a button, and passes the same texts to
 * `useReadOut`. It keeps no state of its own: the button only calls `onHideButtonPress`, and the
 * owner has to take the card away.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useReadOut } from '@/shared/useReadOut';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import type { PushMessage } from '@platform/push.types';

import { AppLogo } from './AppLogo';

type PushNotificationInAppProps = { message: PushMessage; onHideButtonPress: () => void };

/** A push message that arrived while the application was open. It stays until it is hidden. */
export function PushNotificationInApp({ message, onHideButtonPress }: PushNotificationInAppProps) {
  // A message without a notification leaves both texts undefined, and the card then has just the
  // logo and the button.
  const { title, body } = message.notification ?? {};
  // Missing parts are dropped before joining: "Fine" and "Pay it" become "Fine. Pay it", while a
  // body alone gets no stray full stop in front.
  useReadOut([title, body].filter(Boolean).join('. '));
  return (
    <View role="alert" style={styles.card}>
      <View style={styles.message}>
        <View style={styles.logo}>
          <AppLogo />
        </View>
        <View style={styles.texts}>
          {title ? (
            <TextVelmora font="VelmoraSansTextBold" size={18} lineHeight={24}>
              {title}
            </TextVelmora>
          ) : null}
          {body ? (
            // A longer one would push the button out of the window.
            <TextVelmora font="VelmoraSansTextRegular" size={14} lineHeight={20} numberOfLines={12}>
              {body}
            </TextVelmora>
          ) : null}
        </View>
      </View>
      <Touchable style={styles.hideButton} onPress={onHideButtonPress}>
        <TextVelmora
          locale="to_hide"
          font="VelmoraSansTextRegular"
          size={16}
          color={APP_COLORS.VELMORA_BLUE}
          decoration
        />
      </Touchable>
    </View>
  );
}

/**
 * In `texts`, `flex` takes the width left beside the logo, so long lines wrap inside the card. Its
 * `minHeight` matches the logo's height, which centres a single short line against the logo; both
 * use `scaleHorizontal` and have to change together.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleHorizontal(345),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  message: { flexDirection: 'row', gap: scaleHorizontal(12), padding: scaleHorizontal(16) },
  logo: { width: scaleHorizontal(32), height: scaleHorizontal(32) },
  texts: { flex: 1, gap: scaleVertical(4), justifyContent: 'center', minHeight: scaleHorizontal(32) },
  hideButton: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleVertical(64),
    borderTopWidth: 1,
    borderTopColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
