import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName, ScreenProps } from '@/base/ScreenProps';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/NavBackBtn';
import { NavHeader } from '@/shared/NavHeader';
import { NavHome } from '@/shared/NavHome';
import { header } from '@/shared/header';

/** The welcome pages begin with a picture, on which only the way back stands. */
const overThePicture = ({
  navigation,
}: Pick<ScreenProps<RouteName>, 'navigation'>): StackNavigationOptions => ({
  headerTransparent: true,
  headerStyle: { backgroundColor: 'transparent' },
  headerTitle: () => null,
  headerLeft: () => <NavBackBtn iconStyle="white" onPress={navigation.goBack} />,
  headerRight: undefined,
});

export const promotionsRoutes = {
  YearPromotionBenefitSelection: {
    getComponent: () =>
      require('./YearPromotionBenefitSelection/YearPromotionBenefitSelectionScreen')
        .YearPromotionBenefitSelectionScreen,
    options: header('bonus', { home: true }),
  },
  LoyaltyExtendSubscribe: {
    getComponent: () =>
      require('./LoyaltyExtendSubscribe/LoyaltyExtendSubscribeScreen').LoyaltyExtendSubscribeScreen,
    options: header('extend_subscribe'),
  },
  RentPromotionCar: {
    getComponent: () => require('./RentPromotionCar/RentPromotionCarScreen').RentPromotionCarScreen,
    options: ({ navigation }) => ({
      headerStyle: { backgroundColor: APP_COLORS.TOMATO_RED },
      headerTitle: () => <NavHeader />,
      headerLeft: () => <NavBackBtn iconStyle="white" onPress={navigation.goBack} />,
      headerRight: () => <NavHome isPromotionCar />,
    }),
  },
  PriorityRentWelcome: {
    getComponent: () => require('./PriorityRentWelcome/PriorityRentWelcomeScreen').PriorityRentWelcomeScreen,
    options: overThePicture,
  },
  NewRentBonusWelcome: {
    getComponent: () => require('./NewRentBonusWelcome/NewRentBonusWelcomeScreen').NewRentBonusWelcomeScreen,
    options: overThePicture,
  },
  NewYearGameHandler: {
    getComponent: () => require('./NewYearGameHandler/NewYearGameHandlerScreen').NewYearGameHandlerScreen,
    options: { ...header(), headerRight: undefined },
  },
  NewYearGameAccept: {
    getComponent: () => require('./NewYearGameAccept/NewYearGameAcceptScreen').NewYearGameAcceptScreen,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameRating: {
    getComponent: () => require('./NewYearGameRating/NewYearGameRatingScreen').NewYearGameRatingScreen,
    options: header('total_rating', { home: true }),
  },
  NewYearGameMap: {
    getComponent: () => require('./NewYearGameMap/NewYearGameMapScreen').NewYearGameMapScreen,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameTakePresent: {
    getComponent: () =>
      require('./NewYearGameTakePresent/NewYearGameTakePresentScreen').NewYearGameTakePresentScreen,
    options: header('take_present', { home: true }),
  },
} satisfies RouteTable;
