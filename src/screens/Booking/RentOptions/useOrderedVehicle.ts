import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import type { VehicleId } from '@/api/VehicleId';
import { NavigationService } from '@/navigation/NavigationService';
import { useOnReturn } from '@/shared/useOnReturn';
import { setVehicleID } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';

/**
 * The contract finds the ordered car where the car of the present rent belongs. That one comes back when the booking is
 * left without a new rent.
 */
export function useOrderedVehicle() {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const getVehicle = () => store.getState().profile.vehicleID;
  const lent = useRef<{ present: VehicleId; ordered: VehicleId }>(null);

  function setOrderedVehicle(ordered: VehicleId) {
    lent.current = { present: lent.current?.present ?? getVehicle(), ordered };
    store.dispatch(setVehicleID(ordered));
  }

  function takeBack() {
    // Whoever has stored another one since knows better; a sign-out, for instance.
    if (getVehicle() === lent.current?.ordered) store.dispatch(setVehicleID(lent.current.present));
    lent.current = null;
  }

  // Whoever is in a hurry may be on the way to the contract again.
  useOnReturn((to) => to === 'screen' && navigation.isFocused() && takeBack());
  const leave = useEffectEvent(() => !isRentOpen() && takeBack());
  useEffect(() => () => void leave(), []);

  return setOrderedVehicle;
}

/** Whatever leads to a rent makes it the only screen, and has named its car already. */
function isRentOpen() {
  const { routes = [] } = NavigationService.getState() ?? {};
  return routes.length === 1 && ['RentStart', 'RentGoing', 'RentDamages'].includes(routes[0].name);
}
