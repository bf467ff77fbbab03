/*
 * Shows the dealership map and list, either for picking a car up or for having it delivered. The
 * hook supplies the dealerships, the loading state, the stock field and the handler, which are
 * spread into the chooser as they are. If a delivery finds no partner, a dialog covers the empty
 * map.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { DealershipChoice } from '@/shared/map/DealershipChoice';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { useRentMapSelect } from './useRentMapSelect';

/** Where a person takes over the car of a monthly rent, or who brings it to the address in the parameters. */
export function RentMapSelect({ navigation, route }: ScreenProps<'RentMapSelect'>) {
  const isDelivery = Boolean(route.params?.delivery);
  const choice = useRentMapSelect(navigation, route.params);
  // While the search is running `found` is undefined, so the comparison with 0 fails and no dialog
  // flashes up too early.
  const hasNoDelivery = isDelivery && choice.found?.dealerships.length === 0;
  return (
    <>
      <DealershipChoice
        {...choice}
        button={isDelivery ? 'delivery_from_here' : 'to_get_here'}
        whyEmpty={hasNoDelivery ? 'delivery_is_impossible' : undefined}
        mapStyle={{ height: scaleVertical(260) }}
      />
      {hasNoDelivery && <NoDelivery onBack={navigation.goBack} />}
    </>
  );
}

/**
 * Starts open when it mounts. Closing it leaves the person on the empty map, whereas its button
 * also goes back.
 */
function NoDelivery({ onBack }: { onBack: () => void }) {
  const { getLocale } = useLocale();
  const [isOpen, setIsOpen] = useState(true);
  return (
    <ModalWindow
      modalVisible={isOpen}
      modalClose={() => setIsOpen(false)}
      title={getLocale('delivery_error')}
      text={getLocale('delivery_is_impossible')}
      buttonText={getLocale('backago')}
      onButtonPress={() => {
        setIsOpen(false);
        onBack();
      }}
    />
  );
}
