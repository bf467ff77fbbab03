/*
 * Shows the application's version, links to the service's documents and, for a signed-in customer,
 * a link for each active rent. Both kinds of link open the OpenLink screen with an address and a
 * title. A public document has its address ready, while that of a contract is built on press from
 * the access token and the vehicle's id, so it goes through useAction.
 */
import { StyleSheet, View } from 'react-native';

import { getAgreementUrl } from '@/api/documents';
import { getAccessToken } from '@/api/getAccessToken';
import { DOCUMENTS } from '@/base/documents';
import type { ScreenProps } from '@/base/ScreenProps';
import { Page } from '@/shared/pages/Page';
import { RowSeparator } from '@/shared/RowSeparator';
import { printPlate } from '@/shared/texts/printPlate';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { device } from '@platform/device';

import { AppMark } from './AppMark';
import { PageLink } from './PageLink';
import { RentDocuments } from './RentDocuments';

/** The application's version, the documents of the service and the contracts of the customer's current rents. */
export function Documents({ navigation }: ScreenProps<'Documents'>) {
  const { getLocale } = useLocale();
  // For a guest RentDocuments is not mounted at all, and as it does the loading itself, no request
  // for rents is sent.
  const isAuthorized = useAppSelector(selectIsAuthorized);
  // The token is asked for at each press, not kept from the first render, so the address carries
  // what getAccessToken gives at that moment.
  const { run: openContract } = useAction(
    async (vehicleId: number) => getAgreementUrl(await getAccessToken(), vehicleId),
    {
      // The address comes after a wait. If the customer has left the screen by then, the contract
      // does not open over the new one.
      onDone: (url) =>
        navigation.isFocused() &&
        navigation.navigate('OpenLink', { url, title: getLocale('subscription_agreement') }),
    },
  );

  return (
    <Page contentContainerStyle={styles.page}>
      <RowSeparator locale="about_the_app" />
      <View style={styles.about}>
        <AppMark />
        <View style={styles.column}>
          <TextVelmora look="text">{`Velmora Carvesta v. ${device.appVersion}`}</TextVelmora>
          <View>
            {SHOWN_DOCUMENTS.map(({ titleLocale, url }) => {
              // Serves both as the text of the link and as the title of the opened screen.
              const title = getLocale(titleLocale);
              return (
                <PageLink key={titleLocale} onPress={() => navigation.navigate('OpenLink', { url, title })}>
                  {title}
                </PageLink>
              );
            })}
          </View>
          {isAuthorized && (
            <RentDocuments>
              {({ vehicleId, model, license }) => (
                <PageLink key={vehicleId} onPress={() => openContract(vehicleId)}>
                  {`${getLocale('subscription_agreement')} ${model} ${printPlate(license)}`}
                </PageLink>
              )}
            </RentDocuments>
          )}
        </View>
      </View>
    </Page>
  );
}

/**
 * The order here is the order on the page. Every entry needs a titleLocale that no other has,
 * because it is also the React key.
 */
const SHOWN_DOCUMENTS = [
  DOCUMENTS.PRIVACY_URL,
  DOCUMENTS.AGREEMENT_URL,
  DOCUMENTS.CONSENT_URL_DOCUMENT,
  DOCUMENTS.CONTRACTORS_URL,
  DOCUMENTS.TYPICAL_RENT_CONTRACT_FREEDOM,
  DOCUMENTS.TYPICAL_RENT_CONTRACT_COUNTRY,
  DOCUMENTS.TYPICAL_RENT_CONTRACT_VAVOVA,
  DOCUMENTS.LOYALITY_PROGRAM_2_1,
  DOCUMENTS.ADDITIONAL_DRIVER,
];

/**
 * The column's flex keeps it within the width left beside the mark, so long titles wrap and do not
 * run off the page.
 */
const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(16) },
  about: { flexDirection: 'row', gap: scaleHorizontal(16) },
  column: { flex: 1, gap: scaleHorizontal(8) },
});
