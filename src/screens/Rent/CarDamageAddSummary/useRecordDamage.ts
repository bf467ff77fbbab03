import { useRef } from 'react';

import { getCarDamages, putCarDamages } from '@/api/damages';
import { getRefusal, isFinalRefusal } from '@/api/getRefusal';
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
  /** The last attempt: how many damages the car had before, if that is in doubt, and how many photos were taken by then. */
  const attempt = useRef({ damageCount: Infinity, photoCount: 0 });
  /** How many of the photos the service has. */
  const savedCount = useRef(0);

  return useAction(
    async (photos: PhotoFile[]) => {
      const damages = await getCarDamages(vehicleID);
      // While an attempt is in doubt, the list is needed: it alone tells whether that one has arrived.
      if (!isGoodAnswer(damages) && attempt.current.damageCount < Infinity) return damages;
      const damageCount = isGoodAnswer(damages) ? damages.length : Infinity;
      // The last attempt has arrived, only its answer was lost. What was photographed since is still to be sent.
      if (damageCount > attempt.current.damageCount) savedCount.current = attempt.current.photoCount;
      const missing = photos.slice(savedCount.current);
      if (!missing.length) return true;

      const contents = await Promise.all(missing.map(({ path }) => files.readBase64(path)));
      attempt.current = { damageCount, photoCount: photos.length };
      const answer = await putCarDamages(vehicleID, damageCategory.part, damageType.title, contents);
      const damagesNow = isGoodAnswer(answer) ? undefined : await getCarDamages(vehicleID);
      const isSaved = isGoodAnswer(answer) || (isGoodAnswer(damagesNow) && damagesNow.length > damageCount);
      if (isSaved) savedCount.current = photos.length;
      if (isSaved || isFinalRefusal(getRefusal(answer))) attempt.current.damageCount = Infinity;
      return isSaved || answer;
    },
    { onDone: onRecorded },
  );
}
