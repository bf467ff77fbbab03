/*
 * Puts together what lives as long as the application does: hooks that work without drawing
 * anything, the navigator with its dialogs and overlays, and the banner for push messages.
 * `withAppUpdate` supplies the version data, and `ForcedUpdateWrapper` decides with it whether its
 * children are shown. The navigator asks for its first route when it is mounted, and calls
 * `openFirstScreen` once it can be moved.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { emptyFunction } from '@/base/emptyFunctions';
import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { getFirstRoute } from '@/session/getFirstRoute';
import { HandleScreenError } from '@/shared/pages/HandleScreenError';
import { clearError } from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ForcedUpdateWrapper } from '@packages/update/ForcedUpdateWrapper';
import { withAppUpdate } from '@packages/update/withAppUpdate';
import type { AppUpdateProps } from '@packages/update/withAppUpdate';

import { AnalyticListener } from './AnalyticListener';
import { AppContainer } from './AppContainer';
import { customDesign } from './customDesign';
import { ModalsProvider } from './dialogs/ModalsProvider';
import { Init } from './Init';
import { onRouteChange } from './onRouteChange';
import { openFirstScreen } from './openFirstScreen';
import { Overlays } from './Overlays';
import { FirebaseHandler } from './push/FirebaseHandler';
import { usePushNotifications } from './push/usePushNotifications';
import { useForeground } from './useForeground';
import { usePaymentReminder } from './usePaymentReminder';
import { useRegions } from './useRegions';
import { useStoredPhotos } from './useStoredPhotos';
import { useStoreVersion } from './useStoreVersion';

/** The application, and what it does by itself: it answers the phone, the store and the push service. */
export const AppWrapper = withAppUpdate(function AppWrapper({
  appUpdateVersionInfo,
  appUpdateLocalesInfo,
  onPressUpdate,
}: AppUpdateProps) {
  const dispatch = useAppDispatch();
  // The message decides whether there is a banner at all; the rest of the hook's result goes to
  // the banner as props.
  const { pushNotificationData, ...banner } = usePushNotifications();
  useRegions();
  useStoreVersion();
  useStoredPhotos();
  useForeground();
  usePaymentReminder();
  // The work is in the cleanup, so an error is cleared when this component goes and not when it
  // comes.
  useEffect(() => () => void dispatch(clearError()), [dispatch]);

  // `FirebaseHandler` stands outside the update wrapper, and the hooks above do too: they stay at
  // work when the update screen takes the navigator's place. The error boundary lies inside
  // `Overlays`, so a failure in the dialogs or the navigator leaves the overlays standing.
  return (
    <>
      <ForcedUpdateWrapper
        versions={appUpdateVersionInfo}
        locales={appUpdateLocalesInfo}
        onPressUpdate={onPressUpdate}
        onPressUpdateLaterCb={emptyFunction}
        customDesign={customDesign}
      >
        <Init />
        <AnalyticListener />
        <View style={styles.window}>
          <Overlays>
            {/* Each screen has a boundary of its own, but not the header above it or the menu beside it. */}
            <HandleScreenError>
              <ModalsProvider>
                <AppContainer
                  getFirstRoute={getFirstRoute}
                  onReady={openFirstScreen}
                  onRouteChange={onRouteChange}
                />
              </ModalsProvider>
            </HandleScreenError>
          </Overlays>
        </View>
        {pushNotificationData && <PushBanner message={pushNotificationData} {...banner} />}
      </ForcedUpdateWrapper>
      <FirebaseHandler />
    </>
  );
});

/**
 * The banner's code is imported apart from the rest. This constant must stay at module level: made
 * within the component, it would be a new type at each drawing and mount the banner again.
 */
const PushBanner = loadWhenDrawn(async () => (await import('./push/PushBanner')).PushBanner);

const styles = StyleSheet.create({ window: { width: '100%', height: '100%' } });
