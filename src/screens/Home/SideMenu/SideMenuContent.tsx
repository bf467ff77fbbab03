/*
 * Lays out the menu: a coloured head, a scrolling list of entries, and below it the version
 * outside production. The session in the store decides which entries are there, and the state of
 * the drawer decides whether they can be reached. Entries lead away through the navigation service
 * or the drawer's own navigation, and losing focus closes the menu behind them.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { useFocusEffect } from '@react-navigation/native';
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import FileText from 'lucide-react-native/icons/file-text';
import Globe from 'lucide-react-native/icons/globe';
import House from 'lucide-react-native/icons/house';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import Route from 'lucide-react-native/icons/route';
import Settings from 'lucide-react-native/icons/settings';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Wallet from 'lucide-react-native/icons/wallet';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CARVESTA_WEB_SITE } from '@/base/contacts';
import { isProductionEnvironment } from '@/base/environment';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/session/logout';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleVertical } from '@packages/scaling';
import { FocusStart } from '@packages/ui-kit/layers/FocusStart';
import { outOfReach } from '@packages/ui-kit/layers/outOfReach';
import { links } from '@platform/links';

import { AccountRow } from './AccountRow';
import { AppVersion } from './AppVersion';
import { Line } from './Line';
import { MenuBanners } from './MenuBanners';
import { MenuLogo } from './MenuLogo';
import { MenuRow } from './MenuRow';

export function SideMenuContent({ navigation }: DrawerContentComponentProps) {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  // The content stays mounted while the drawer is closed, so its state has to be asked for rather
  // than read off mounting.
  const isClosed = useDrawerStatus() === 'closed';
  const { top, bottom } = useSafeAreaInsets();

  // Whoever comes back finds the screen, not the menu.
  useFocusEffect(useCallback(() => navigation.closeDrawer, [navigation]));

  // Closing on loss of focus is not enough here: if home is already in front, the reset need not
  // take the focus from it.
  function goHome() {
    navigationResetToHome();
    navigation.closeDrawer(); // the home screen may be the one beside the menu
  }

  // While closed, the root gets the props that put it out of reach; while open, spreading `false`
  // adds none. `FocusStart` is mounted afresh at each opening. The customer's entries come in two
  // groups because "Settings", which guests have too, stands between them. The head adds the top
  // inset to its padding, so an inset of 47 and a scaled 16 give 63, and the empty view at the end
  // keeps the list or the version above the bottom inset.
  return (
    <View {...(isClosed && outOfReach)} style={commonStyles.fill}>
      {!isClosed && <FocusStart />}
      <View style={[styles.head, { paddingTop: top + scaleVertical(16) }]}>
        <MenuLogo />
      </View>
      <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
        <AccountRow />
        <MenuBanners />
        <MenuRow locale="to_the_main" icon={House} marginTop onPress={goHome} />
        {isAuthorized && (
          <>
            <MenuRow
              locale="to_the_drive"
              icon={Route}
              onPress={() => navigation.navigate('SwitchDrivingList')}
            />
            <MenuRow locale="payments" icon={Wallet} onPress={openPayments} />
            <MenuRow locale="support_menu" icon={LifeBuoy} onPress={goTo('SOS')} />
            <MenuRow locale="profile" icon={CircleUser} onPress={goTo('Profile')} />
          </>
        )}
        <MenuRow locale="settings" icon={Settings} onPress={goTo('Settings')} />
        {isAuthorized && (
          <>
            <MenuRow locale="promo_codes" icon={TicketPercent} onPress={goTo('PromoCodes')} />
            <Line marginTop />
            <MenuRow locale="out" marginTop underlined onPress={() => logout()} />
          </>
        )}
        <Line marginTop marginBottom />
        <MenuRow locale="web_link" icon={Globe} isLink onPress={openWebSite} />
        <MenuRow locale="documents" icon={FileText} isLink onPress={goTo('Documents')} />
      </ScrollView>
      {!isProductionEnvironment && <AppVersion />}
      <View style={{ height: bottom }} />
    </View>
  );
}

/**
 * Called while drawing, it only makes the handler; the navigation happens at the press. The union
 * holds the routes that are opened from here without params.
 */
const goTo = (route: 'SOS' | 'Profile' | 'Settings' | 'PromoCodes' | 'Documents') => () =>
  NavigationService.navigate(route);

/**
 * The event is reported before the screen changes, as it is for the web site below.
 */
function openPayments() {
  APP_ANALYTIC_EVENTS.payments_check();
  NavigationService.navigate('PaymentCenter');
}

function openWebSite() {
  APP_ANALYTIC_EVENTS.site_pressed();
  links.open(CARVESTA_WEB_SITE);
}

/**
 * The colour is on the head and not on the logo, so it reaches up behind the status bar.
 */
const styles = StyleSheet.create({
  head: { paddingBottom: scaleVertical(16), backgroundColor: APP_COLORS.VELMORA_BLUE },
});
