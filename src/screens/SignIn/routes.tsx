import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const signInRoutes = {
  Greetings: {
    getComponent: () => require('./Greetings/VideoGreetings').VideoGreetings,
    options: { cardStyle: { flex: 1, backgroundColor: APP_COLORS.VELMORA_BLUE } },
  },
  PinCodeScreen: {
    getComponent: () => require('./PinCode/PinCodeScreenContent').PinCodeScreenContent,
    options: header(),
  },
  AuthError: {
    getComponent: () => require('./AuthError/AuthError').AuthError,
    options: ({ navigation }) => (navigation.canGoBack() ? header() : { headerShown: false }),
  },
  Onboarding: {
    getComponent: () => require('./Onboarding/Onboarding').Onboarding,
  },
  Phone: {
    getComponent: () => require('./Phone/Phone').Phone,
    options: ({ route }) =>
      route.params?.needBack ? header(undefined, { home: true }) : { headerShown: false },
  },
  Code: {
    getComponent: () => require('./Code/Code').Code,
    options: header(undefined, { home: true }),
  },
  Agreement: {
    getComponent: () => require('./Agreement/Agreement').Agreement,
    options: header('the_agreement'),
  },
} satisfies RouteTable;
