/*
 * Dresses the library's tab bar in the colours and font of the app and translates its labels. The
 * routes carry keys alone, so the label of each tab is looked up here on rendering.
 */
import { StyleSheet } from 'react-native';
import { TabBar } from 'react-native-tab-view';
import type { TabBarProps } from 'react-native-tab-view';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { useLocale } from '@packages/localisation';
import { scaleFontSize } from '@packages/scaling';

/** Its key is also the locale key of its label. */
export type CenterNotificationsTab = { key: 'messages' | 'chat_with_operator' };

export function CenterNotificationsTabBar(props: TabBarProps<CenterNotificationsTab>) {
  const { getLocale } = useLocale();
  // The key 'messages' serves twice: as the name under which the tab bar finds these options and
  // as the key of the translated label.
  const getOptions = ({ key }: CenterNotificationsTab) => ({
    labelText: getLocale(key),
    labelStyle: styles.label,
  });
  // The passed props come first, so the settings below win over them.
  return (
    <TabBar
      {...props}
      options={Object.fromEntries(props.navigationState.routes.map((tab) => [tab.key, getOptions(tab)]))}
      activeColor={APP_COLORS.VELMORA_BLUE}
      inactiveColor={APP_COLORS.MAIN_DARK}
      android_ripple={{ color: APP_COLORS.TRANSPARENT }}
      style={styles.bar}
      tabStyle={styles.tab}
      indicatorStyle={styles.indicator}
    />
  );
}

/**
 * Depending on the platform a shadow comes from elevation, shadowOpacity or boxShadow, so all
 * three are switched off.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: APP_COLORS.WHITE, elevation: 0, shadowOpacity: 0, boxShadow: 'none' },
  tab: { paddingHorizontal: 4 },
  label: {
    ...velmoraTextFont.VelmoraSansTextMedium,
    margin: 0,
    fontSize: scaleFontSize(12),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  indicator: { height: 2, backgroundColor: APP_COLORS.VELMORA_BLUE },
});
