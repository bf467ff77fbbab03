/*
 * Joins the localisation package to the store. The stored language goes down to the provider as
 * the current one, and a language that the provider sets comes back through `keepLanguage`. Apart
 * from that, an effect subscribes the device to the news of its language once Firebase is enabled.
 * The children wait for the provider to report its texts as loaded.
 */
import { useEffect } from 'react';
import type { ReactNode } from 'react';

import { LOCALE_DEFAULT } from '@/base/LOCALE_DEFAULT';
import { bundleLocalesData } from '@/base/locales/bundleLocalesData';
import { selectIsFirebaseEnabled } from '@/store/appState/appStateSlice';
import { setUserLanguage } from '@/store/locale/localeSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { subscribeToFirebaseTopicForDeviceLanguage, trackUserLanguage } from '@packages/analytics';
import { deviceLanguageCode } from '@packages/localisation';
import { LocalisationProvider } from '@packages/localisation/LocalisationProvider';
import { PROJECT_ID } from '@packages/request';

type LocalisationWrapperProps = { onLocaleLoaded: () => void; children: ReactNode };

/** Gives the application its texts and remembers the customer's language. Draws nothing before they are there. */
export function LocalisationWrapper({ onLocaleLoaded, children }: LocalisationWrapperProps) {
  const lang = useAppSelector(({ locale }) => locale.lang);
  const isFirebaseEnabled = useAppSelector(selectIsFirebaseEnabled);
  const dispatch = useAppDispatch();

  // News go out by language. Push messages are enabled long after the language is known.
  useEffect(() => {
    // Read inside the effect, so that it is the language known when the flag turns on. A change of
    // `current` alone doesn't run the effect again.
    const { current } = deviceLanguageCode;
    if (isFirebaseEnabled && current) void subscribeToFirebaseTopicForDeviceLanguage(current);
  }, [isFirebaseEnabled]);

  // The store keeps the chosen language alone; the phone's own one goes no further than the
  // tracking.
  function keepLanguage(deviceLanguage: string, language: string) {
    dispatch(setUserLanguage(language));
    void trackUserLanguage(deviceLanguage, language);
  }

  return (
    <LocalisationProvider
      projectId={PROJECT_ID.VELMORA_CARVESTA}
      langDefault={LOCALE_DEFAULT}
      bundleLocalesData={bundleLocalesData}
      currentUserLanguage={lang}
      onSetLanguage={keepLanguage}
      onLocaleLoaded={onLocaleLoaded}
    >
      {(loaded) => loaded && children}
    </LocalisationProvider>
  );
}
