// Temporary: opens one route of the application in the browser.
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { registerRootComponent } from 'expo';

import { loadTypefaces } from '@/base/look/loadTypefaces';
import { NavigationService, _navigator } from '@/navigation/NavigationService';
import { setNavigationState, setFirebaseEnabled } from '@/store/appState/appStateSlice';
import { setUserLanguage } from '@/store/locale/localeSlice';
import { store } from '@/store/store';
import { AppContainer } from '@/shell/AppContainer';
import { connect } from '@/shell/connect';
import { RootProviders } from '@/shell/RootProviders';

const query = new URLSearchParams(location.search);
connect();
/**
 * A JSON array of route names in the address, such as ["HomeDrawer","Code"]. It needs at least one
 * name, because the first is read apart from the rest when the root is reset.
 */
const stack = JSON.parse(query.get('stack') ?? '["HomeDrawer","Phone"]');
// Puts navigation and the store within reach of the browser's console.
Object.assign(globalThis, { nav: NavigationService, _navigator, store });

const Preview = () => (
  <RootProviders>
    <BottomSheetModalProvider>
      <AppContainer
        onReady={() => {
          // The language and the flag go into the store before the root is reset, so the requested
          // routes open with both already set.
          store.dispatch(setUserLanguage(query.get('lang') ?? 'ru'));
          store.dispatch(setFirebaseEnabled());
          // Only these two routes get params: the code screen cannot do without a phone, and the
          // phone screen shows its header only with needBack.
          const [first, ...rest] = stack.map((name: string) => ({
            name,
            params:
              name === 'Phone' ? { needBack: true } : name === 'Code' ? { phone: '79000000001' } : undefined,
          }));
          NavigationService.resetRoot<never>(first.name, first.params, rest);
        }}
        onRouteChange={(prevRoute, currentRoute) =>
          store.dispatch(setNavigationState({ prevRoute: prevRoute ?? undefined, currentRoute }))
        }
      />
    </BottomSheetModalProvider>
  </RootProviders>
);
// Registration waits for the typefaces, so nothing is drawn before they are loaded.
void loadTypefaces().then(() => registerRootComponent(Preview));
