/*
 * Draws a card over a half-transparent backdrop and offers two ways on. Updating opens the store
 * address kept in the application state and leaves the overlay where it is. Putting it off calls
 * `closeMinorUpdateOverlay`, which the later button, the back key and the accessibility escape
 * gesture share. The component can't hide itself: the parent has to stop drawing it.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Button } from '@/shared/buttons/Button';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { FocusStart } from '@packages/ui-kit/layers/FocusStart';
import { useCoverBackKey } from '@packages/ui-kit/layers/useCoverBackKey';
import { links } from '@platform/links';
import { PressGuard } from '@platform/PressGuard';

/** Offers the newer version that the store has. It covers the application until the customer puts it off. */
export function UpdateAppMinor({ closeMinorUpdateOverlay }: { closeMinorUpdateOverlay: () => void }) {
  const url = useAppSelector(({ appState }) => appState.store.url);
  useCoverBackKey(closeMinorUpdateOverlay);
  // `aria-modal` tells screen readers that what lies behind the dialog is out of use for now. The
  // escape gesture needs its own handler, as it presses no button.
  return (
    <View role="dialog" aria-modal style={styles.backdrop} onAccessibilityEscape={closeMinorUpdateOverlay}>
      <FocusStart />
      <View style={styles.card}>
        <TextVelmora
          locale="exist_minor_update"
          font="VelmoraSansTextBold"
          size={24}
          lineHeight={30}
          accessibilityRole="header"
        />
        <TextVelmora look="text" locale="update_description" style={styles.description} />
        <Button style={styles.button} onPress={() => links.open(url)}>
          <TextVelmora
            locale="update_app_now"
            font="VelmoraSansTextBold"
            size={18}
            color={APP_COLORS.VELMORA_BLUE}
          />
        </Button>
        <Touchable style={styles.later} onPress={closeMinorUpdateOverlay}>
          <TextVelmora
            locale="update_app_later"
            font="VelmoraSansTextRegular"
            size={18}
            color={APP_COLORS.VELMORA_BLUE}
            position="center"
            decoration
          />
        </Touchable>
      </View>
      <PressGuard />
    </View>
  );
}

/**
 * The backdrop is positioned absolutely, so it takes no room in the layout and covers siblings
 * drawn before it. It sets no `alignItems`, hence the card stretches to the full width less the
 * scaled 16 on either side.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: scaleHorizontal(16),
    backgroundColor: 'rgba(0, 4, 15, 0.5)',
  },
  card: {
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
  description: { marginTop: scaleHorizontal(12) },
  button: { marginTop: scaleVertical(24) },
  later: { justifyContent: 'center', height: scaleHorizontal(48), marginTop: scaleHorizontal(12) },
});
