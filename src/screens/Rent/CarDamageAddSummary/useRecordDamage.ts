import { useRef } from 'react';

import { getCarDamages, putCarDamages } from '@/api/damages';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { RouteParams } from '@/base/ScreenProps';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';
import { files } from '@platform/files';
import type { PhotoFile } from '@platform/photo.types';

type Damage = Pick<RouteParams['CarDamageAddSummary'], 'damageCategory' | 'damageType'>;

/** Sends a damage with its photos. However often it is tried, the service records it once. */
export function useRecordDamage({ damageCategory, damageType }: Damage, onRecorded: () => void) {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  /** How many damages the car had before the first attempt. */
  const knownCount = useRef<number>(undefined);

  return useAction(
    async (photos: PhotoFile[]) => {
      const damages = await getCarDamages(vehicleID);
      if (!isGoodAnswer(damages)) return damages;
      knownCount.current ??= damages.length;
      // An earlier attempt has arrived, only its answer was lost.
      if (damages.length > knownCount.current) return true;

      const contents = await Promise.all(photos.map(({ path }) => files.readBase64(path)));
      return putCarDamages(vehicleID, damageCategory.part, damageType.title, contents);
    },
    { onDone: onRecorded },
  );
}
