import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isProductionEnvironment } from '@/base/environment';
import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { styles } from '@/base/look/styles';
import { useIsLocked } from '@/session/useIsLocked';
import { useIsAtRest } from '@/shared/useIsAtRest';
import { setUpdateNotNeeded } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { outOfReach } from '@packages/ui-kit/layers/outOfReach';

/** What may lie over the whole application, which are its `children`; the last one on top. */
export function Overlays({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isError = useAppSelector(({ appState }) => appState.isError);
  const isMinorUpdateNeeded = useAppSelector(({ appState }) => appState.isMinorUpdateNeeded);
  const isLoggerAllowed = useAppSelector(({ profile }) => profile.allowDev) || !isProductionEnvironment;
  const isAtRest = useIsAtRest();
  // A start that has failed may need them: a newer version may succeed, and the log tells why this one didn't.
  const hasFailed = useAppSelector(
    ({ appState }) => appState.navigationState.currentRoute?.name === 'AuthError',
  );
  const isLocked = useIsLocked() && !hasFailed;
  const isUpdateOffered = isMinorUpdateNeeded && !isLocked;

  return (
    <>
      {/* Phones would leave out a view that only fills, and build the application anew when it is covered. */}
      <View collapsable={false} style={styles.fill} {...((isError || isUpdateOffered) && outOfReach)}>
        {children}
      </View>
      {isError && <Error />}
      {isUpdateOffered && <UpdateAppMinor closeMinorUpdateOverlay={() => dispatch(setUpdateNotNeeded())} />}
      {isLoggerAllowed && isAtRest && !isLocked && <LogModal />}
    </>
  );
}

const Error = loadWhenDrawn(async () => (await import('./Error/Error')).Error);
const UpdateAppMinor = loadWhenDrawn(async () => (await import('./UpdateAppMinor')).UpdateAppMinor);
const LogModal = loadWhenDrawn(async () => (await import('@packages/logger/LogModal')).LogModal);
