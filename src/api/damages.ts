import { BACKEND_SERVICES, getAPIHost } from '@packages/request';
import { onNetworkLoss } from '@platform/onNetworkLoss';

import { sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { UPLOAD_TIME } from './sendRequest';
import { toQuery } from './urlParts';
import type { VehicleId } from './VehicleId';

export type DamagePart =
  | 'ext_right'
  | 'ext_left'
  | 'hood'
  | 'trunk'
  | 'ext_top'
  | 'ext_front'
  | 'ext_back'
  | 'internal';

/** Also a locale key. */
export type DamageClass = 'scratch' | 'chipping' | 'dent' | 'destruction';

export type CarDamage = {
  part: DamagePart;
  class: DamageClass;
  /** Names for `getDamagePhotoUrl`. */
  photo?: string[];
};

export const getCarDamages = (vehicle_id: VehicleId) =>
  fetchApiList<CarDamage>({ method: 'damage/get', vehicle_id }, 'class');

/** `damagePhotos` are whole JPEG files in Base64. */
export function putCarDamages(
  vehicle_id: VehicleId,
  damagePart: DamagePart,
  damageClass: DamageClass,
  damagePhotos: string[],
) {
  const cancellation = new AbortController();
  const stopWatching = onNetworkLoss(() => cancellation.abort()); // what is given up must not arrive later
  return sendApi(
    { method: 'damage/put', vehicle_id, damageClass, damagePart, damagePhotos },
    { timeout: UPLOAD_TIME, signal: cancellation.signal },
  ).finally(stopWatching);
}

/** The backend wants the access token in the address of a picture. */
export const getDamagePhotoUrl = (token: string | null, image: string) =>
  `${getAPIHost()}${BACKEND_SERVICES.CARVESTA}images/damage/${toQuery({ token, image })}`;
