import { useEffect, useState } from 'react';

import { isProductionEnvironment } from '@/base/environment';
import { setUpdateNotNeeded } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import type * as LogModalModule from '@packages/logger/LogModal';
import { afterInteractions } from '@platform/afterInteractions';

import type * as ErrorModule from './Error/Error';
import type * as UpdateAppMinorModule from './UpdateAppMinor';

/** What may lie over the whole application, the last one on top. Each loads its code when it is first needed. */
export function Overlays() {
  const dispatch = useAppDispatch();
  const isError = useAppSelector(({ appState }) => appState.isError);
  const isMinorUpdateNeeded = useAppSelector(({ appState }) => appState.isMinorUpdateNeeded);
  const isLoggerAllowed = useAppSelector(({ profile }) => profile.allowDev) || !isProductionEnvironment;
  const isAtRest = useIsAtRest();

  const { Error }: Partial<typeof ErrorModule> = isError ? require('./Error/Error') : {};
  const { UpdateAppMinor }: Partial<typeof UpdateAppMinorModule> = isMinorUpdateNeeded
    ? require('./UpdateAppMinor')
    : {};
  const { LogModal }: Partial<typeof LogModalModule> =
    isLoggerAllowed && isAtRest ? require('@packages/logger/LogModal') : {};

  return (
    <>
      {Error && <Error />}
      {UpdateAppMinor && <UpdateAppMinor closeMinorUpdateOverlay={() => dispatch(setUpdateNotNeeded())} />}
      {LogModal && <LogModal />}
    </>
  );
}

/** False until the first drawing is over. */
function useIsAtRest() {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => afterInteractions(() => setIsAtRest(true)), []);
  return isAtRest;
}
