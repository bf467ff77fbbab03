/*
 * Ties the names of the first screens to their components and header options. Each component sits
 * behind a dynamic import, so its module is loaded when getComponent is called, not with this
 * table. The satisfies check holds the entries to RouteTable while keeping their exact keys for
 * the code that reads them.
 */
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const signInRoutes = {
  Greetings: {
    getComponent: async () => (await import('./Greetings/VideoGreetings')).VideoGreetings,
    options: { cardStyle: { flex: 1, backgroundColor: APP_COLORS.VELMORA_BLUE } },
  },
  PinCodeScreen: {
    getComponent: async () => (await import('./PinCode/PinCodeScreenContent')).PinCodeScreenContent,
    options: header(),
  },
  AuthError: {
    getComponent: async () => (await import('./AuthError/AuthError')).AuthError,
    // A header appears only if there is a screen to go back to.
    options: ({ navigation }) => (navigation.canGoBack() ? header() : { headerShown: false }),
  },
  Onboarding: {
    getComponent: async () => (await import('./Onboarding/Onboarding')).Onboarding,
  },
  Phone: {
    getComponent: async () => (await import('./Phone/Phone')).Phone,
    // Params may be absent altogether; that counts as needing no way back, and the header is
    // hidden.
    options: ({ route }) =>
      route.params?.needBack ? header(undefined, { home: true }) : { headerShown: false },
  },
  Code: {
    getComponent: async () => (await import('./Code/Code')).Code,
    options: header(undefined, { home: true }),
  },
  // Nothing opens it: "Phone" asks for the consent.
  Agreement: {
    getComponent: async () => (await import('./Agreement/Agreement')).Agreement,
    options: header('the_agreement'),
  },
} satisfies RouteTable;
