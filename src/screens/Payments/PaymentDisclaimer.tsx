/*
 * Puts a notice before a payment, with a button to go on and, if wanted, a box to be spared it
 * next time. The tick lives in local state and reaches the store only when the button is pressed,
 * so whoever leaves otherwise has changed nothing. What comes next is up to the caller's callback.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { CheckBox } from '@/shared/fields/CheckBox';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { setDontShowPaymentDisclaimerAnymore } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type PaymentDisclaimerProps = {
  /** Lets the customer do without this page in future. */
  showCheckbox?: boolean;
  onButtonPress: () => void;
  /** What the customer should know first. */
  children?: ReactNode;
};

/** Says whose page follows and how card data are kept safe there. */
export function PaymentDisclaimer({ showCheckbox = false, onButtonPress, children }: PaymentDisclaimerProps) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const [isTicked, setIsTicked] = useState(false);

  function goOn() {
    // Stored before the callback, which may take this page away. Without a tick nothing is
    // dispatched, so an earlier choice isn't undone here.
    if (isTicked) dispatch(setDontShowPaymentDisclaimerAnymore());
    onButtonPress();
  }

  // CheckBox gets the setter itself, so it has to call `onPress` with the new value, while a press
  // on the words beside it flips the current one.
  return (
    <Page
      bounces={false}
      overScrollMode="never"
      bottom={
        <>
          {showCheckbox && (
            <View style={styles.choice}>
              <CheckBox
                active={isTicked}
                accessibilityLabel={getLocale('dont_show_payment_disclaimer_anymore')}
                onPress={setIsTicked}
              />
              <TextVelmora
                look="caption"
                locale="dont_show_payment_disclaimer_anymore"
                style={styles.choiceText}
                onPress={() => setIsTicked(!isTicked)}
              />
            </View>
          )}
          <StepButton locale="further" onPress={goOn} />
        </>
      }
    >
      {children}
      <TextVelmora look="secondLine" locale="payment_disclaimer" color={APP_COLORS.TEXT_DARK_GRAY_3} />
    </Page>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  choiceText: { flex: 1 },
});
