import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { EDGES_WITHOUT_TOP } from '@/shared/edges';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AgreementDocument } from './AgreementDocument';
import { ConsentRow } from './ConsentRow';

/** The customer accepts the terms of the service and the contract for the car. */
export function Agreement({ navigation }: ScreenProps<'Agreement'>) {
  const { getLocale } = useLocale();
  const [usageAgree, setUsageAgree] = useState(false);
  const [rentAgree, setRentAgree] = useState(false);

  const openDocument = (title: string, text: string) => navigation.navigate('Doc', { title, text });

  return (
    <SafeAreaView style={commonStyles.fill} edges={EDGES_WITHOUT_TOP}>
      <ScrollView contentContainerStyle={styles.content}>
        <Paragraph locale="please_read_and_agree_to_the_terms_and_conditions_of_service" />
        <View style={styles.documents}>
          <AgreementDocument
            locale="user_agreement"
            onPress={() => openDocument(getLocale('terms_of_use'), getLocale('user_agreement_text'))}
          />
          <AgreementDocument
            locale="car_rental_agreement"
            onPress={() => openDocument(getLocale('car_rental_agreement'), '')}
          />
        </View>
        <View style={styles.consents}>
          <ConsentRow
            locale="i_read(a)_and_agree_to_the_terms_and_conditions_of_service"
            isGiven={usageAgree}
            onChange={setUsageAgree}
          />
          <ConsentRow
            locale="i_read(a)_and_agree_to_the_terms_of_the_lease_car"
            isGiven={rentAgree}
            onChange={setRentAgree}
          />
          <StepButton
            locale="confirm"
            disabled={!usageAgree || !rentAgree}
            onPress={() => navigation.navigate('KYCPassport')}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: scaleVertical(24),
    padding: scaleHorizontal(16),
  },
  documents: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(16) },
  consents: { gap: scaleVertical(16) },
});
