import { useCallback, useEffect, useRef, useState } from 'react';

import { tellFailure } from '@/shared/tellFailure';
import { selectAvailableRegions } from '@/store/appState/appStateSlice';
import { getTimezoneUser } from '@/store/appState/getTimezoneUser';
import { getRootAppState } from '@/store/getRootAppState';
import { selectUserCity } from '@/store/profile/profileSlice';
import { setNewUserCityAndUserTimezone } from '@/store/profile/setNewUserCityAndUserTimezone';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

const getCity = () => selectUserCity(getRootAppState());

/** The customer's city, and the sheet in which it is chosen: open from the start for who has none. */
export function useCity(onCityChosen: () => void) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const hasRegions = useAppSelector((state) => selectAvailableRegions(state).length > 0);
  const [isSheetOpen, setIsSheetOpen] = useState(() => !getCity());
  const lastStep = useRef<Promise<unknown>>(Promise.resolve());

  const setUserCity = useCallback(
    (city: string) => {
      const { payload: timeZone } = dispatch(getTimezoneUser(city));
      // Before the cities are known the stored time zone is the best there is.
      if (timeZone === undefined) return;
      // One after the other, so that a slow answer never brings an older city back.
      lastStep.current = lastStep.current.then(() =>
        dispatch(setNewUserCityAndUserTimezone({ city, timeZone })),
      );
      return lastStep.current;
    },
    [dispatch],
  );

  // The city's time zone may have changed since the last start.
  useEffect(() => {
    const city = getCity();
    if (hasRegions && city) void setUserCity(city);
  }, [hasRegions, setUserCity]);

  // Stable, so that the header is not drawn again with the screen.
  const openSelectRegionSheet = useCallback(() => {
    setIsSheetOpen(true);
    APP_ANALYTIC_EVENTS.cities_popup_shown();
  }, []);

  function closeSelectRegionSheet() {
    setIsSheetOpen(false);
    APP_ANALYTIC_EVENTS.cities_popup_closed();
  }

  async function handleSelectRegion(city: string) {
    closeSelectRegionSheet();
    await setUserCity(city);
    if (getCity() !== city) void tellFailure(getLocale);
    onCityChosen();
  }

  return { isSheetOpen, openSelectRegionSheet, closeSelectRegionSheet, handleSelectRegion };
}
