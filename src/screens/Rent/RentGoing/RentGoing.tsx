/*
 * Shows one of three things, by what `useRentGoing` tells: the state of loading, the rent in hand,
 * or, once the rent is over, a page in place of all the rest. For a car with a `sim_id` the
 * digital key and its listener stand beside the page. The key reports through `setIsKeyOpen`, and
 * while it is open the page is put out of reach.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { CarEventsListener } from '@/modules/zentrik/CarEventsListener';
import { ZentrikModal } from '@/modules/zentrik/ZentrikModal';
import { ScreenWithMenu } from '@/shared/header/ScreenWithMenu';
import { Loading } from '@/shared/Loading';
import { outOfReach } from '@packages/ui-kit/layers/outOfReach';

import { RentIsOver } from '../RentIsOver';
import { EmbeddedPart } from './EmbeddedPart';
import { RentInHand } from './RentInHand';
import { useRentGoing } from './useRentGoing';

/** The rented car and everything that one can do with the rent. */
export function RentGoing({ navigation }: ScreenProps<'RentGoingStack'>) {
  const { driving, ...loading } = useRentGoing();
  const [isKeyOpen, setIsKeyOpen] = useState(false);
  // The owner has ended it, or has removed the driver.
  if (driving === 'over') return <RentIsOver title="no_longer_driver" why="key_works_no_longer" />;

  const simID = driving?.vehicle?.sim_id;
  // `key` ties the state within `RentInHand` to one rent: a record with another `_id` starts
  // afresh, while a newer record of the same rent keeps it.
  return (
    <View style={commonStyles.fill}>
      <View style={commonStyles.fill} {...(isKeyOpen && outOfReach)}>
        <ScreenWithMenu navigation={navigation}>
          {driving ? <RentInHand key={driving._id} driving={driving} /> : <Loading {...loading} />}
        </ScreenWithMenu>
      </View>
      {simID && (
        <EmbeddedPart>
          <CarEventsListener simID={simID} />
          <ZentrikModal onSwitched={setIsKeyOpen} />
        </EmbeddedPart>
      )}
    </View>
  );
}
