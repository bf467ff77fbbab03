/*
 * Draws the consent step of sign-in: two documents to open, two consents to give, and a button
 * that leads on to KYCPassport. The consents are held here and handed down to the rows, which
 * report changes back through the setters. Opening a document leaves both consents as they are, so
 * reading and accepting are independent of each other.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { AgreementDocument } from './AgreementDocument';
import { ConsentRow } from './ConsentRow';

/** The customer accepts the terms of the service and the contract for the car. */
export function Agreement({ navigation }: ScreenProps<'Agreement'>) {
  const { getLocale } = useLocale();
  // Both start as false and live in this component alone, so a fresh mount asks for both again.
  // The button stays disabled until both are true.
  const [usageAgree, setUsageAgree] = useState(false);
  const [rentAgree, setRentAgree] = useState(false);

  // Doc is given the title as a finished string, looked up at the press, and not as a locale key.
  const openDocument = (title: string, text: string) => navigation.navigate('Doc', { title, text });

  return (
    <Page
      why="please_read_and_agree_to_the_terms_and_conditions_of_service"
      bottom={
        <StepButton
          locale="confirm"
          disabled={!usageAgree || !rentAgree}
          onPress={() => navigation.navigate('KYCPassport')}
        />
      }
    >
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
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  documents: { flexDirection: 'row', justifyContent: 'center', gap: scaleHorizontal(16) },
  consents: { gap: scaleHorizontal(16) },
});
