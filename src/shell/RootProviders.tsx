/*
 * Nests the providers around the application in an order that matters: the store is outermost,
 * because the localisation wrapper selects from it and dispatches to it. The toast and alert hosts
 * are siblings of the children, inside the safe area and gesture roots, so they don't depend on
 * which screen is open. Like the children, they are mounted only once the texts are loaded.
 */
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { styles } from '@/base/look/styles';
import { velmoraTextFont as fonts } from '@/base/look/velmoraTextFont';
import { store } from '@/store/store';
import { AlertHost } from '@platform/AlertHost';
import { KeyboardRoot } from '@platform/KeyboardRoot';
import { ToastHost } from '@platform/ToastHost';

import { APIProvider } from './APIProvider';
import { LocalisationWrapper } from './LocalisationWrapper';

/**
 * Without `onLocaleLoaded` a function that does nothing takes its place, since the wrapper
 * requires one.
 */
type RootProvidersProps = { onLocaleLoaded?: () => void; children: ReactNode };

/** What every screen relies on. Draws nothing before the texts are there. */
export const RootProviders = ({ onLocaleLoaded = () => undefined, children }: RootProvidersProps) => (
  <Provider store={store}>
    <APIProvider>
      <LocalisationWrapper onLocaleLoaded={onLocaleLoaded}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <GestureHandlerRootView style={styles.fill}>
            <KeyboardRoot>{children}</KeyboardRoot>
            <ToastHost textStyle={fonts.VelmoraSansTextRegular} />
            <AlertHost textStyle={fonts.VelmoraSansTextRegular} boldStyle={fonts.VelmoraSansTextBold} />
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </LocalisationWrapper>
    </APIProvider>
  </Provider>
);
