import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { RentOption } from '@/api/orders';

/** The first option is brought to a place that the customer chooses. */
export function useOptionDelivery([option]: RentOption[]) {
  const navigation = useNavigation();
  const [address, setAddress] = useState<string | null>(null);
  const onPress = () => navigation.navigate('Delivery', { onLocation: setAddress });
  return { option, address, onPress };
}
