import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';

import { styles } from '@/base/look/styles';
import type { TextKey } from '@packages/localisation';

import { NavHeader } from './NavHeader';
import { NavHome } from './NavHome';

type HeaderParts = {
  /** A text shown as it is, instead of a locale key. */
  title?: string;
  /** With the button that leads home. */
  home?: boolean;
  /** With the way back, once there is one. */
  back?: boolean;
};

/** The header of a route: its title's locale key and what stands beside it. Without a title it stays empty. */
export const header = <Key extends string>(
  locale?: TextKey<Key>,
  { title, home, back = true }: HeaderParts = {},
): StackNavigationOptions => ({
  headerTitle: () => (locale || title) && <NavHeader locale={locale} title={title} />,
  ...(home && { headerRight: () => <NavHome /> }),
  ...(!back && { headerLeft: () => <View style={styles.backButton} /> }),
});
