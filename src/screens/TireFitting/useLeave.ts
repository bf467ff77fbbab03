import { useNavigation } from '@react-navigation/native';

import { resetTireFittingSlice } from '@/store/tireFitting/tireFittingSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

/** Leads back to the drive screen. What has been chosen is forgotten. */
export function useLeave() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return () => {
    navigation.navigate('RentGoing');
    dispatch(resetTireFittingSlice());
  };
}
