import { useEffect } from 'react';

import { useLocale } from '@packages/localisation';
import { position } from '@platform/position';

/** Asks for the customer's position, which a map shows beside the car. Without it the car stands alone. */
export function useOwnPosition() {
  const { getLocale } = useLocale();
  useEffect(() => {
    const title = getLocale('the_permission_to_access_geolocation');
    const message = getLocale('allow_geolocation_usage');
    position.requestPermission({ title, message }).catch(() => undefined);
  }, [getLocale]);
}
