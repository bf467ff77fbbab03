/*
 * Maps each promotion route to a loader for its screen and to its header options. The loaders use
 * dynamic imports, so a screen's module is asked for only when its loader runs. `satisfies` checks
 * the table against RouteTable and still keeps the exact route names in its type.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';

import { nullFunction } from '@/base/emptyFunctions';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteName, ScreenProps } from '@/base/ScreenProps';
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHome } from '@/shared/header/NavHome';

/** The welcome pages begin with a picture, on which only the way back stands. */
const overThePicture = ({
  navigation,
}: Pick<ScreenProps<RouteName>, 'navigation'>): StackNavigationOptions => ({
  headerTransparent: true,
  headerStyle: { backgroundColor: 'transparent' },
  // A function that draws nothing, because without any title React Navigation would fall back to
  // the route's name.
  headerTitle: () => null,
  headerLeft: () => <NavBackBtn iconStyle="white" onPress={navigation.goBack} />,
  headerRight: undefined,
});

/**
 * The screens are named exports, so each loader waits for the module and then picks the component
 * out of it. Renaming an export means changing its loader too.
 */
export const promotionsRoutes = {
  YearPromotionBenefitSelection: {
    getComponent: async () =>
      (await import('./YearPromotionBenefitSelection/YearPromotionBenefitSelection'))
        .YearPromotionBenefitSelection,
    options: header('bonus', { home: true }),
  },
  LoyaltyExtendSubscribe: {
    getComponent: async () =>
      (await import('./LoyaltyExtendSubscribe/LoyaltyExtendSubscribe')).LoyaltyExtendSubscribe,
    options: header('extend_subscribe'),
  },
  RentPromotionCar: {
    getComponent: async () => (await import('./RentPromotionCar/RentPromotionCar')).RentPromotionCar,
    // A function, because the back button needs the `navigation` of the screen it stands on. The
    // header has the same red as the poster's own background, so the two join without an edge.
    options: ({ navigation }) => ({
      headerStyle: { backgroundColor: APP_COLORS.TOMATO_RED },
      headerTitle: nullFunction,
      headerLeft: () => <NavBackBtn iconStyle="white" onPress={navigation.goBack} />,
      headerRight: () => <NavHome isPromotionCar />,
    }),
  },
  PriorityRentWelcome: {
    // Shares its options with NewRentBonusWelcome: the transparent header takes no room, and the
    // page begins beneath it.
    getComponent: async () => (await import('./PriorityRentWelcome/PriorityRentWelcome')).PriorityRentWelcome,
    options: overThePicture,
  },
  NewRentBonusWelcome: {
    getComponent: async () => (await import('./NewRentBonusWelcome/NewRentBonusWelcome')).NewRentBonusWelcome,
    options: overThePicture,
  },
  NewYearGameHandler: {
    // The spread has to come first, so that the undefined `headerRight` overrides whatever
    // `header()` put there.
    getComponent: async () => (await import('./NewYearGameHandler/NewYearGameHandler')).NewYearGameHandler,
    options: { ...header(), headerRight: undefined },
  },
  NewYearGameAccept: {
    getComponent: async () => (await import('./NewYearGameAccept/NewYearGameAccept')).NewYearGameAccept,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameRating: {
    getComponent: async () => (await import('./NewYearGameRating/NewYearGameRating')).NewYearGameRating,
    options: header('total_rating', { home: true }),
  },
  NewYearGameMap: {
    getComponent: async () => (await import('./NewYearGameMap/NewYearGameMap')).NewYearGameMap,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameTakePresent: {
    getComponent: async () =>
      (await import('./NewYearGameTakePresent/NewYearGameTakePresent')).NewYearGameTakePresent,
    options: header('take_present', { home: true }),
  },
} satisfies RouteTable;
