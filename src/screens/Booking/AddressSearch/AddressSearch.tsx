/*
 * Lets the customer type an address, choose one of the suggestions and go on with its coordinates.
 * Typing changes `query`, which fetches suggestions; a pick fills the field and stops the search;
 * the button then has `findPoint` look the place up before the route for the tariff opens. The
 * text and the picked suggestion are separate states, and going on needs both a pick and a text
 * that ends like a house number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrganizationInfoSuggestion } from '@/api/organizations';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { ErrorComment } from '@/shared/fields/ErrorComment';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { SuggestionList } from '@/shared/fields/SuggestionList';
import { Page } from '@/shared/pages/Page';
import { PROBLEMS } from '@/shared/PROBLEMS';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { findPoint, getAddresses } from './findPoint';

/** The address to which the car of a rent is to be brought. */
export function AddressSearch({ navigation, route }: ScreenProps<'AddressSearch'>) {
  const { getLocale } = useLocale();
  const [address, setAddress] = useState('');
  const [selectedAddress, setSelectedAddress] = useState<OrganizationInfoSuggestion>();
  const [isTooShort, setIsTooShort] = useState(false);

  // A pick empties the query, so the chosen text isn't searched for again and the list disappears.
  const query = selectedAddress ? '' : address.trim();
  const { answer, problem } = useAnswer(async () => (query ? getAddresses(query) : []), [query]);
  // The last suggestions stay in sight until the next ones come.
  const addresses = useKept(answer);

  // A digit with at most two characters after it, at the very end: "Lesnaya, 20" and "Lesnaya, 20
  // A" pass, "Lesnaya" doesn't, nor does "20 bld", where four characters follow the digit.
  const hasHouse = /\d.{0,2}$/.test(address);

  const { run: goOn, isRunning } = useAction(findPoint, {
    onDone(place) {
      // `place` is false when the service has no coordinates for the address. The lookup takes
      // time, and a customer who has left the screen meanwhile must not be pulled on to the next
      // one.
      if (!place || !navigation.isFocused()) return;
      // `order` is what remains of the parameters, such as the period. The freedom route gets it
      // whole, while the country route gets only the common fields and `bonusMileage`.
      const { selectedFrom, selectedTill, typeOrder, bonusMileage, ...order } = route.params;
      const rent = { selectedFrom, selectedTill, typeOrder, delivery: true, ...place };
      if (typeOrder === TARIFFS_IDS.FREEDOM) navigation.navigate('RentMapSelect', { ...order, ...rent });
      if (typeOrder === TARIFFS_IDS.COUNTRY) navigation.navigate('RentMapModel', { ...rent, bonusMileage });
    },
  });

  // The first match wins: a text left too short, then a pick without a house, then a failed
  // request, then an empty result.
  function getComment() {
    if (isTooShort) return 'address_field_empty';
    if (selectedAddress) return hasHouse ? undefined : 'address_without_house';
    if (problem) return PROBLEMS[problem];
    // Judged by `answer` and not by the kept `addresses`, which may still belong to the previous
    // query. Up to three characters, an empty result is passed over in silence.
    return query.length > 3 && answer?.length === 0 ? 'address_not_found' : undefined;
  }
  const comment = getComment();

  return (
    <Page
      why="input_address"
      bottom={
        <StepButton
          locale="continue"
          disabled={!selectedAddress || isTooShort || !hasHouse}
          pending={isRunning}
          onPress={() => selectedAddress && goOn(selectedAddress)}
        />
      }
    >
      <View>
        <RowWithTitleAndData
          input
          title={getLocale('address')}
          text={address}
          error={isTooShort}
          onChangeText={(text) => {
            setAddress(text);
            // The pick belongs to the old text. Without this the button would go on to an address
            // that no longer stands in the field.
            setSelectedAddress(undefined);
          }}
          onEndEditing={() => address.length <= 3 && setIsTooShort(true)}
        />
        {/* It keeps its place: the list must not move under the finger that leaves the field for it. */}
        <View style={styles.comment}>{comment && <ErrorComment comment={getLocale(comment)} />}</View>
        {query !== '' && addresses && addresses.length > 0 && (
          <SuggestionList
            suggestions={addresses}
            onPicked={(suggestion) => {
              setAddress(suggestion.value);
              // The pick keeps the whole suggestion, since `findPoint` starts from its `value`
              // when the button is pressed.
              setSelectedAddress(suggestion);
              setIsTooShort(false);
            }}
          />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  comment: { minHeight: scaleHorizontal(16), marginVertical: scaleHorizontal(8) },
});
