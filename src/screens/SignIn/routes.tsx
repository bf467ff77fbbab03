import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const signInRoutes = {
  Greetings: {
    getComponent: () => require('./Greetings/GreetingsScreen').GreetingsScreen,
    options: { cardStyle: { flex: 1, backgroundColor: APP_COLORS.VELMORA_BLUE } },
  },
  PinCodeScreen: {
    getComponent: () => require('./PinCode/PinCodeScreen').PinCodeScreen,
    options: header(),
  },
  AuthError: {
    getComponent: () => require('./AuthError/AuthErrorScreen').AuthErrorScreen,
    options: ({ navigation }) => (navigation.canGoBack() ? header() : { headerShown: false }),
  },
  Onboarding: {
    getComponent: () => require('./Onboarding/OnboardingScreen').OnboardingScreen,
  },
  Phone: {
    getComponent: () => require('./Phone/PhoneScreen').PhoneScreen,
    options: ({ route }) =>
      route.params?.needBack ? header(undefined, { home: true }) : { headerShown: false },
  },
  Code: {
    getComponent: () => require('./Code/CodeScreen').CodeScreen,
    options: header(undefined, { home: true }),
  },
  Agreement: {
    getComponent: () => require('./Agreement/AgreementScreen').AgreementScreen,
    options: header('the_agreement'),
  },
} satisfies RouteTable;
