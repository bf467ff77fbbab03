/*
 * Holds back the whole tree until the stored state and the typefaces are there, then hides the
 * splash picture half a second after the texts are loaded.
 */
import { useEffect, useState } from 'react';

import { typefacesLoaded } from '@/base/look/typefacesLoaded';
import { useIsStoreRestored } from '@/store/useIsStoreRestored';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { splash } from '@platform/splash';

import { AppWrapper } from './AppWrapper';
import { RootProviders } from './RootProviders';

/** The root view. The splash picture covers it until there is something to see. */
export function App() {
  const isStoreRestored = useIsStoreRestored();
  const [hasTypefaces, setHasTypefaces] = useState(false);

  useEffect(() => void typefacesLoaded.then(() => setHasTypefaces(true)), []);

  useEffect(() => {
    APP_ANALYTIC_EVENTS.session_start();
    return () => void APP_ANALYTIC_EVENTS.session_end();
  }, []);

  // This stands below the hooks, whose order must not change; the session has thus started before
  // anything is drawn.
  if (!isStoreRestored || !hasTypefaces) return null;
  return (
    <RootProviders onLocaleLoaded={() => setTimeout(splash.hide, 500)}>
      <AppWrapper />
    </RootProviders>
  );
}
