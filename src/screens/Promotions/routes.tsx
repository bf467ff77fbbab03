import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RouteName, ScreenProps } from '@/base/ScreenProps';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHeader } from '@/shared/header/NavHeader';
import { NavHome } from '@/shared/header/NavHome';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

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
    getComponent: () => ScreenPlaceholder,
    options: header('bonus', { home: true }),
  },
  LoyaltyExtendSubscribe: {
    getComponent: () => ScreenPlaceholder,
    options: header('extend_subscribe'),
  },
  RentPromotionCar: {
    getComponent: () => ScreenPlaceholder,
    options: ({ navigation }) => ({
      headerStyle: { backgroundColor: APP_COLORS.TOMATO_RED },
      headerTitle: () => <NavHeader />,
      headerLeft: () => <NavBackBtn iconStyle="white" onPress={navigation.goBack} />,
      headerRight: () => <NavHome isPromotionCar />,
    }),
  },
  PriorityRentWelcome: {
    getComponent: () => ScreenPlaceholder,
    options: overThePicture,
  },
  NewRentBonusWelcome: {
    getComponent: () => ScreenPlaceholder,
    options: overThePicture,
  },
  NewYearGameHandler: {
    getComponent: () => ScreenPlaceholder,
    options: { ...header(), headerRight: undefined },
  },
  NewYearGameAccept: {
    getComponent: () => ScreenPlaceholder,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameRating: {
    getComponent: () => ScreenPlaceholder,
    options: header('total_rating', { home: true }),
  },
  NewYearGameMap: {
    getComponent: () => ScreenPlaceholder,
    options: header('new_year_2021_title', { home: true }),
  },
  NewYearGameTakePresent: {
    getComponent: () => ScreenPlaceholder,
    options: header('take_present', { home: true }),
  },
} satisfies RouteTable;
