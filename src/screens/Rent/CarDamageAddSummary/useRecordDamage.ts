import { useRef } from 'react';

import { getCarDamages, putCarDamages } from '@/api/damages';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { RouteParams } from '@/base/ScreenProps';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';
import { files } from '@platform/files';
import type { PhotoFile } from '@platform/photo.types';

type Damage = Pick<RouteParams['CarDamageAddSummary'], 'damageCategory' | 'damageType'>;

/** Sends a damage with its photos. However often it is tried, the service gets every photo once. */
export function useRecordDamage({ damageCategory, damageType }: Damage, onRecorded: () => void) {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  /** The last attempt: how many damages the car had before, and how many photos were taken by then. */
  const attempt = useRef({ damageCount: Infinity, photoCount: 0 });
  /** How many of the photos the service has. */
  const savedCount = useRef(0);

  return useAction(
    async (photos: PhotoFile[]) => {
      const damages = await getCarDamages(vehicleID);
      if (!isGoodAnswer(damages)) return damages;
      // The last attempt has arrived, only its answer was lost. What was photographed since is still to be sent.
      if (damages.length > attempt.current.damageCount) savedCount.current = attempt.current.photoCount;
      const missing = photos.slice(savedCount.current);
      if (!missing.length) return true;

      const contents = await Promise.all(missing.map(({ path }) => files.readBase64(path)));
      attempt.current = { damageCount: damages.length, photoCount: photos.length };
      const answer = await putCarDamages(vehicleID, damageCategory.part, damageType.title, contents);
      if (isGoodAnswer(answer)) return true;
      const damagesNow = await getCarDamages(vehicleID);
      return (isGoodAnswer(damagesNow) && damagesNow.length > damages.length) || answer;
    },
    { onDone: onRecorded },
  );
}
