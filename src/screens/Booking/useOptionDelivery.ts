import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { RentOption } from '@/api/orders';
import type { OrderDelivery } from '@/store/order/orderSlice';

/** The first option is brought to a place that the customer chooses. `status` is about the car, which isn't. */
export function useOptionDelivery([option]: RentOption[]) {
  const navigation = useNavigation();
  const [place, setPlace] = useState<OrderDelivery>();
  const onPress = () =>
    navigation.navigate('Delivery', { onLocation: (chosen) => setPlace({ ...chosen, status: false }) });
  return { option, place, address: place?.address ?? null, onPress };
}
