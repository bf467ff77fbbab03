/*
 * Collects a mobile number and the consent, and opens the code page once it has both. `PhoneField`
 * reports the number into `phone`, while the box and the words beside it both change
 * `hasConsented`; the button depends on the two. Nothing is sent from here: the call is asked for
 * by `useCall`, when the next page opens.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CARVESTA_EMAIL, CARVESTA_PHONE_NUMBER, CARVESTA_PHONE_NUMBER_CLEANED } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { CheckBox } from '@/shared/fields/CheckBox';
import { isMobileNumber } from '@/shared/isMobileNumber';
import { ContactLink } from '@/shared/texts/ContactLink';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { SignInPage } from '../SignInPage';
import { ConsentText } from './ConsentText';
import { PhoneField } from './PhoneField';

/** The first step of sign-in and of registration: they are one. */
export function Phone({ navigation, route }: ScreenProps<'Phone'>) {
  // The page may be opened without parameters. Both values are merely carried on to the code page,
  // where `onNext` reaches `openSession` after a successful sign-in.
  const { needBack, onNext } = route.params ?? {};
  const { getLocale } = useLocale();
  const [phone, setPhone] = useState('');
  const [hasConsented, setHasConsented] = useState(false);

  // This page stays mounted beneath the next one, so a late press can still arrive; without the
  // check the number would be reported twice.
  function goOn() {
    if (!navigation.isFocused()) return; // the second of two quick presses
    Keyboard.dismiss();
    APP_ANALYTIC_EVENTS.phone_number_entered();
    // The number travels without its plus: `+79001234567` becomes `79001234567`. Both the request
    // for a call and the check of the code use it in that form.
    navigation.navigate('Code', { phone: phone.replace('+', ''), needBack, onNext });
  }

  // The box hands its new value straight to `setHasConsented`, whereas the words carry no value
  // and turn the current one round.
  return (
    <SignInPage>
      <TextVelmora look="pageTitle" locale="need_phone_to_continue" position="center" />
      <PhoneField phone={phone} onChange={setPhone} />
      <View style={styles.consent}>
        <CheckBox
          active={hasConsented}
          accessibilityLabel={getLocale('consent_personal_data_processing')}
          onPress={setHasConsented}
        />
        <ConsentText onPress={() => setHasConsented(!hasConsented)} />
      </View>
      <StepButton locale="continue" disabled={!isMobileNumber(phone) || !hasConsented} onPress={goOn} />
      <View style={styles.contacts}>
        <ContactLink address={`tel:${CARVESTA_PHONE_NUMBER_CLEANED}`} size={14}>
          {CARVESTA_PHONE_NUMBER}
        </ContactLink>
        <ContactLink address={`mailto:${CARVESTA_EMAIL}`} size={14}>
          {CARVESTA_EMAIL}
        </ContactLink>
      </View>
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  consent: {
    flexDirection: 'row',
    gap: scaleHorizontal(12),
    marginTop: scaleVertical(12),
    marginBottom: scaleVertical(16),
  },
  contacts: { alignItems: 'center', gap: scaleVertical(12), marginTop: scaleVertical(18) },
});
