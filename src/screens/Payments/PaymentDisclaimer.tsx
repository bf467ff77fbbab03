import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { styles as commonStyles } from '@/base/look/styles';
import { CheckBox } from '@/shared/fields/CheckBox';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { setDontShowPaymentDisclaimerAnymore } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type PaymentDisclaimerProps = {
  /** Lets the customer do without this page in future. */
  showCheckbox?: boolean;
  onButtonPress: () => void;
};

/** Says whose page follows and how card data are kept safe there. */
export function PaymentDisclaimer({ showCheckbox = false, onButtonPress }: PaymentDisclaimerProps) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const [isTicked, setIsTicked] = useState(false);

  function goOn() {
    if (isTicked) dispatch(setDontShowPaymentDisclaimerAnymore());
    onButtonPress();
  }

  return (
    <SafeAreaView style={commonStyles.fill} edges={EDGES_ONLY_BOTTOM}>
      <ScrollView contentContainerStyle={styles.text} bounces={false} overScrollMode="never">
        <Paragraph locale="payment_disclaimer" size={14} />
      </ScrollView>
      <View style={styles.bottom}>
        {showCheckbox && (
          <View style={styles.choice}>
            <CheckBox
              active={isTicked}
              accessibilityLabel={getLocale('dont_show_payment_disclaimer_anymore')}
              onPress={setIsTicked}
            />
            <TextVelmora
              locale="dont_show_payment_disclaimer_anymore"
              size={12}
              lineHeight={16}
              style={styles.choiceText}
              onPress={() => setIsTicked(!isTicked)}
            />
          </View>
        )}
        <StepButton locale="further" onPress={goOn} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: scaleHorizontal(16), paddingVertical: scaleVertical(16) },
  bottom: {
    gap: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleVertical(12),
    paddingBottom: scaleVertical(16),
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  choiceText: { flex: 1 },
});
