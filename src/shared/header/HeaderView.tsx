/*
 * Lays out the top bar: the menu button and, if asked for, the city on the left, and one of two
 * buttons on the right. The store decides between these: a customer who is logged in gets the
 * notification icon, anyone else the login button. Both log their analytics event before they
 * navigate.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Menu from 'lucide-react-native/icons/menu';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { ButtonLogIn } from '@/shared/buttons/ButtonLogIn';
import { TOUCH_AREA, Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { pickText, useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { CenterNotificationIconAnimated } from './CenterNotificationIconAnimated';

type HeaderViewProps = {
  /**
   * Used to open the drawer and the notification centre. Login goes through `NavigationService`
   * instead.
   */
  navigation: ScreenProps<'Home' | 'RentStartStack' | 'RentGoingStack'>['navigation'];
  /** Shows the customer's city; pressing it calls this. */
  showRegionSelection?: () => void;
  /**
   * The bar is memoised, so a style or callback created anew on each render makes it render again
   * each time.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The bar across the top of the screens beside the side menu. */
export const HeaderView = memo(function HeaderView({
  navigation,
  showRegionSelection,
  containerStyle,
}: HeaderViewProps) {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { lang } = useLocale();

  // The event is named after the chat, though the screen it leads to is `CenterNotifications`.
  function openCenterNotifications() {
    APP_ANALYTIC_EVENTS.chat_pressed();
    navigation.navigate('CenterNotifications');
  }

  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={styles.start}>
        <Touchable
          accessibilityLabel={pickText(MENU, lang)}
          hitSlop={hitSlop}
          style={styles.menu}
          onPress={navigation.openDrawer}
        >
          <View style={styles.disc}>
            <Icon of={Menu} size={20} />
          </View>
        </Touchable>
        {showRegionSelection && <RegionButton onPress={showRegionSelection} />}
      </View>
      {isAuthorized ? (
        <CenterNotificationIconAnimated
          hitSlopDefault={hitSlop}
          onPressCenterNotifications={openCenterNotifications}
        />
      ) : (
        <ButtonLogIn hitSlop={hitSlop} style={styles.logIn} onPress={handlePressLogin} />
      )}
    </View>
  );
});

/**
 * Reads the city itself, so a change of city renders this button again and not the whole bar, and
 * a header without the button doesn't follow the city.
 */
function RegionButton({ onPress }: { onPress: () => void }) {
  // Goes to `locale` below; until a city is known, the key of the invitation to choose one takes
  // its place.
  const userCity = useAppSelector(selectUserCity);
  return (
    <Touchable hitSlop={hitSlop} style={styles.region} onPress={onPress}>
      <Icon of={MapPin} size={18} color={APP_COLORS.VELMORA_BLUE} />
      <TextVelmora
        locale={userCity ?? 'select_region'}
        font="VelmoraSansTextMedium"
        size={14}
        numberOfLines={1}
        decoration
        style={styles.city}
      />
    </Touchable>
  );
}

/**
 * Needs nothing from the props, so it stands outside the component and stays the same function
 * between renders.
 */
function handlePressLogin() {
  APP_ANALYTIC_EVENTS.registration_pressed();
  // `onNext` is handed over to the phone screen and not called here; when it runs, it resets the
  // navigation to the home screen.
  NavigationService.navigate('Phone', { needBack: true, onNext: async () => navigationResetToHome() });
}

/**
 * Its texts stand here and not among the locale keys, so `pickText` chooses by `lang`.
 */
const MENU = { ru: 'Меню', en: 'Menu' };
const hitSlop = 8;

/**
 * The bar takes its height from here, so a screen that leaves room for it can use the same number.
 */
export const HEADER_VIEW_HEIGHT = scaleHorizontal(56);
/**
 * Needed twice below: for the disc itself and for the menu's margin. A disc 36 wide in a touch
 * area of 44, say, gives (36 - 44) / 2 = -4 on either side.
 */
const disc = scaleCircle(36);

/**
 * `start`, `region` and `city` must all be able to shrink: a long city name is then cut to its one
 * line and doesn't push the button on the right out of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleHorizontal(16),
    width: '100%',
    height: HEADER_VIEW_HEIGHT,
    paddingHorizontal: scaleHorizontal(16),
  },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  menu: {
    ...TOUCH_AREA,
    alignItems: 'center',
    marginHorizontal: (disc.width - TOUCH_AREA.minWidth) / 2, // the disc stands in line with what is below
  },
  disc: {
    ...disc,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  region: {
    ...TOUCH_AREA,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(4),
  },
  city: { flexShrink: 1 },
  logIn: TOUCH_AREA,
});
