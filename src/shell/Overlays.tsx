import { isProductionEnvironment } from '@/base/environment';
import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { useIsLocked } from '@/session/useIsLocked';
import { useIsAtRest } from '@/shared/useIsAtRest';
import { setUpdateNotNeeded } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** What may lie over the whole application, the last one on top. */
export function Overlays() {
  const dispatch = useAppDispatch();
  const isError = useAppSelector(({ appState }) => appState.isError);
  const isMinorUpdateNeeded = useAppSelector(({ appState }) => appState.isMinorUpdateNeeded);
  const isLoggerAllowed = useAppSelector(({ profile }) => profile.allowDev) || !isProductionEnvironment;
  const isAtRest = useIsAtRest();
  const isLocked = useIsLocked();

  return (
    <>
      {isError && <Error />}
      {isMinorUpdateNeeded && !isLocked && (
        <UpdateAppMinor closeMinorUpdateOverlay={() => dispatch(setUpdateNotNeeded())} />
      )}
      {isLoggerAllowed && isAtRest && !isLocked && <LogModal />}
    </>
  );
}

const Error = loadWhenDrawn(async () => (await import('./Error/Error')).Error);
const UpdateAppMinor = loadWhenDrawn(async () => (await import('./UpdateAppMinor')).UpdateAppMinor);
const LogModal = loadWhenDrawn(async () => (await import('@packages/logger/LogModal')).LogModal);
