import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getActiveDrivings } from '@/api/driving';
import { useAnswer } from '@/shared/useAnswer';

type RentContract = { vehicleId: number; license: string; model: string };

type RentDocumentsProps = { children: (contract: RentContract) => ReactNode };

/** Draws something for each current rent, those as an additional driver too. Without one there is nothing. */
export function RentDocuments({ children: draw }: RentDocumentsProps) {
  const { answer: drivings = [] } = useAnswer(getActiveDrivings, []);
  if (drivings.length === 0) return null;
  return (
    <View>
      {drivings.map(({ vehicle_id, license, model }) =>
        draw({ vehicleId: vehicle_id, license, model: model?.enum ?? '' }),
      )}
    </View>
  );
}
