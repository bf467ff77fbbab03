import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles } from '@/base/look/styles';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { getIsHideBackButton } from '@/navigation/getIsHideBackButton';
import { getIsHideHeader } from '@/navigation/getIsHideHeader';
import { NavBackBtn } from '@/shared/header/NavBackBtn';

type Navigation = Parameters<typeof getIsHideBackButton>[0] & { goBack(): void };

/** What every route of the root stack has, unless its own options say otherwise. */
export function getDefaultScreenOptions(
  navigation: Navigation,
  route: { name: string },
): StackNavigationOptions {
  const isBackButtonHidden = getIsHideBackButton(navigation);

  return {
    headerShown: !getIsHideHeader(route.name),
    headerLeft: () =>
      isBackButtonHidden ? <View style={styles.backButton} /> : <NavBackBtn onPress={navigation.goBack} />,
    headerRight: () => <View style={styles.backButton} />,
    headerStyle: { backgroundColor: APP_COLORS.WHITE },
    headerShadowVisible: false,
    headerTintColor: APP_COLORS.VIOLET,
    headerTitleAlign: 'center',
    headerTitleStyle: velmoraTextFont.VelmoraSansHeadRegular,
    // Without `flex` the browser lets a long page grow past the window, its lowest button included.
    cardStyle: { flex: 1, backgroundColor: APP_COLORS.WHITE },
    // Screens below others wait with their changes until they are seen again.
    // On iPhones they go on: see `detachInactiveScreens`.
    freezeOnBlur: true,
    // The only screen has not come from another one: the start and a way home are no step to the right.
    animation: isBackButtonHidden ? 'none' : 'slide_from_right',
    transitionSpec: { open: slide, close: slide },
  };
}

const slide = {
  animation: 'timing',
  config: { duration: 300, easing: Easing.out(Easing.cubic) },
} as const;
