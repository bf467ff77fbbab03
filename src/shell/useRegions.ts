import { useEffect } from 'react';

import { USER_DEFAULT_REGION } from '@/base/regions';
import { appStateInitialState, selectAvailableRegions } from '@/store/appState/appStateSlice';
import { loadRegions } from '@/store/appState/loadRegions';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { foreground } from '@platform/foreground';

/** Loads the service's cities, and lets maps begin in the customer's own. */
export function useRegions() {
  const regions = useAppSelector(selectAvailableRegions);
  const userCountry = useAppSelector(({ profile }) => profile.userCountry);
  const userCity = useAppSelector(selectUserCity);
  // A start and a sign-out leave this very list; an empty answer is another one, and asks for no second.
  const isMissing = regions === appStateInitialState.availableRegions;

  useEffect(() => {
    if (!isMissing) return;
    void loadRegions();
    return foreground.onChange((state) => void (state === 'active' && loadRegions()));
  }, [isMissing]);

  useEffect(() => {
    const cities = regions.find(({ name }) => name === userCountry)?.cities;
    const centre = cities?.find(({ name }) => name === userCity)?.loc?.coordinates;
    if (centre) Object.assign(USER_DEFAULT_REGION, { longitude: centre[0], latitude: centre[1] });
  }, [regions, userCountry, userCity]);
}
