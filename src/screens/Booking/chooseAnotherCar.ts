import { StackActions } from '@react-navigation/native';

import { NavigationService } from '@/navigation/NavigationService';

/** After a car that somebody else has taken. Steps that stay open would later lead back into its order. */
export function chooseAnotherCar() {
  NavigationService.dispatch(StackActions.popToTop());
  NavigationService.navigate('RentModelList');
}
