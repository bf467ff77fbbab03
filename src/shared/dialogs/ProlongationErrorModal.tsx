/*
 * Fills the screen with a title, an optional text and a picture, and below them up to two step
 * buttons. Texts and picture share a column that takes whatever height the buttons leave. Nothing
 * is stored here: flags from the caller decide which buttons exist, and presses go straight to the
 * caller's handlers. The close button is drawn last, so it lies above the page.
 */
import X from 'lucide-react-native/icons/x';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey, TextKey } from '@packages/localisation';
import { SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';

type ProlongationErrorModalProps<Title extends string> = {
  /** A locale key, or the service's own words of any length. */
  title: TextKey<Title>;
  text?: LocaleKey;
  /**
   * Alone decides whether the button is drawn: a label or a handler without it shows nothing.
   */
  showPrimaryButton?: boolean;
  /**
   * Goes to the primary button only; the secondary and the close button are not told of the work
   * under way.
   */
  isPrimaryButtonPending?: boolean;
  onPressPrimaryButton?: () => void;
  primaryButtonText?: LocaleKey;
  /**
   * Independent of the primary button. When it stands alone, it drops the gap above.
   */
  showSecondaryButton?: boolean;
  onPressSecondaryButton?: () => void;
  secondaryButtonText?: LocaleKey;
  /**
   * Required, unlike the other handlers, because the close button is drawn in every case.
   */
  onPressClose: () => void;
};

/** A page that says why the customer cannot go on, and what to do. Put it into an `ExtendedModal`. */
export function ProlongationErrorModal<Title extends string>({
  title,
  text,
  showPrimaryButton,
  isPrimaryButtonPending,
  onPressPrimaryButton,
  primaryButtonText,
  showSecondaryButton,
  onPressSecondaryButton,
  secondaryButtonText,
  onPressClose,
}: ProlongationErrorModalProps<Title>) {
  // Needed for the close button alone: it shows an icon without words, so its label has to be
  // looked up here.
  const { getLocale } = useLocale();
  return (
    <SafeAreaView style={styles.safeArea}>
      <View style={styles.page}>
        <View style={styles.column}>
          <ScrollView style={styles.texts} alwaysBounceVertical={false}>
            <TextVelmora look="pageTitle" font="VelmoraSansHeadMedium" locale={title} style={styles.title} />
            {text && <TextVelmora look="text" locale={text} />}
          </ScrollView>
          <View style={styles.picture}>
            <HandHoldingPhone />
          </View>
        </View>
        {showPrimaryButton && (
          <StepButton
            locale={primaryButtonText}
            pending={isPrimaryButtonPending}
            onPress={onPressPrimaryButton}
          />
        )}
        {showSecondaryButton && (
          <StepButton
            kind="out"
            locale={secondaryButtonText}
            style={showPrimaryButton && styles.secondButton}
            onPress={onPressSecondaryButton}
          />
        )}
        <Touchable style={styles.close} accessibilityLabel={getLocale('close')} onPress={onPressClose}>
          <Icon of={X} size={20} />
        </Touchable>
      </View>
    </SafeAreaView>
  );
}

/**
 * Read once, when the module loads. A height of 600 still counts as short. The close button ends
 * 20 + 40 = 60 below the page's top, so before scaling a title that starts at 80 clears it. On a
 * short screen the title starts at 24, beside the button, and needs the right margin: 16 of
 * padding + 48 = 64, just past the button's 60.
 */
const isShortScreen = Dimensions.get('screen').height <= 600;

/**
 * `flexGrow: 0` keeps the texts only as tall as their content, so the picture follows directly
 * below.
 */
const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  page: { flex: 1, paddingHorizontal: scaleHorizontal(16), paddingBottom: scaleVertical(16) },
  column: { flex: 1 },
  texts: { flexGrow: 0 },
  title: {
    marginTop: scaleHorizontal(isShortScreen ? 24 : 80),
    marginRight: scaleHorizontal(isShortScreen ? 48 : 0),
    marginBottom: scaleHorizontal(24),
  },
  picture: {
    flexShrink: 1000, // it gives way to long texts before they have to scroll
    alignSelf: 'center',
    width: '100%',
    maxWidth: SCREEN_WIDTH - 32,
    aspectRatio: 1,
    marginVertical: scaleHorizontal(36),
  },
  secondButton: { marginTop: scaleVertical(12) },
  close: {
    position: 'absolute',
    top: 20,
    right: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
  },
});
