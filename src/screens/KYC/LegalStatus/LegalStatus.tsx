/*
 * Lets the customer choose between two cards, sets the payer to match and opens the page that
 * belongs to it. The payer is set on the press, before a company has been registered, so a
 * customer who comes back may still be marked as one. On the return forgetCompany therefore
 * fetches the profile from the service and hands it to remainPerson.
 */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';

import { getUserProfile } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { logout } from '@/session/logout';
import { Card } from '@/shared/cards/Card';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHeader } from '@/shared/header/NavHeader';
import { Page } from '@/shared/pages/Page';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useBackKey } from '@/shared/useBackKey';
import { useOnReturn } from '@/shared/useOnReturn';
import { useAppDispatch } from '@/store/useAppDispatch';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { remainPerson, setPayer } from '../setPayer';
import { PayerPicture } from './PayerPicture';

/** Who registers: a person, or a company that pays by bank transfer. The way back is a sign-out. */
export function LegalStatus({ navigation }: ScreenProps<'LegalStatus'>) {
  const dispatch = useAppDispatch();

  useBackKey(logout);
  // Returns of another kind than 'screen' are ignored. The promise isn't waited for, so a card can
  // be pressed while the profile is loading.
  useOnReturn((to) => to === 'screen' && void forgetCompany());

  /** The stored profile doesn't know of a company whose registration was not answered: the service does. */
  async function forgetCompany() {
    const profile = await getUserProfile();
    // The answer may arrive after the customer has chosen again and left, and applying it then
    // could undo the new choice; hence the look at the focus after the await. A failed answer
    // changes nothing.
    if (isGoodAnswer(profile) && navigation.isFocused()) dispatch(remainPerson(profile));
  }

  function choose(payer: keyof typeof payers) {
    // navigate takes the focus away, so a second press on either card neither sets the payer again
    // nor opens another page.
    if (!navigation.isFocused()) return; // pressed already
    // Not awaited: the next page opens without waiting for this to finish.
    dispatch(setPayer(payer));
    navigation.navigate(payers[payer].route);
  }

  return (
    <Page
      top={
        <View style={styles.header}>
          <NavBackBtn onPress={() => logout()} />
          <NavHeader locale="payment_method" />
          <View style={commonStyles.backButton} />
        </View>
      }
    >
      {(['person', 'company'] as const).map((payer) => (
        <Card key={payer} style={styles.card} onPress={() => choose(payer)}>
          <View style={styles.picture}>
            <PayerPicture of={payer} />
          </View>
          <TextVelmora look="blockTitle" locale={payers[payer].title} upperCase />
          <TextVelmora
            look="secondLine"
            locale={payers[payer].description}
            color={APP_COLORS.TEXT_DARK_GRAY_3}
            style={styles.description}
          />
        </Card>
      ))}
    </Page>
  );
}

/**
 * Read when the component runs, by which time the module has been evaluated, so it may stand
 * below. as const keeps the route names literal for the types of navigate. A further payer also
 * needs a place in the list that the page maps over.
 */
const payers = {
  person: {
    route: 'KYCPassport',
    title: 'personal_entity',
    description: 'personal_entity_description',
  },
  company: {
    route: 'CompanySearch',
    title: 'legal_entity',
    description: 'legal_entity_description',
  },
} as const;

/**
 * The picture is placed absolutely in the card's lower right corner, so the texts don't make room
 * for it: the description keeps to half the width instead, and overflow cuts off what reaches past
 * the card.
 */
const styles = StyleSheet.create({
  // Stands where other screens have the navigator's header.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: getDefaultHeaderHeight({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT }, false, 0),
    marginTop: scaleVertical(-16),
    marginHorizontal: -PAGE_PADDING,
    marginBottom: scaleVertical(-12),
  },
  card: { gap: scaleHorizontal(8), height: scaleHorizontal(184), overflow: 'hidden' },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: scaleHorizontal(160),
    height: scaleHorizontal(130),
  },
  description: { width: '50%' },
});
