import { HeaderHeightContext } from '@react-navigation/elements';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { styles } from '@/base/look/styles';

import { HEADER_VIEW_HEIGHT, HeaderView } from './HeaderView';

type ScreenWithMenuProps = {
  navigation: ComponentProps<typeof HeaderView>['navigation'];
  children: ReactNode;
};

/** A rent's screen beside the side menu. The pages in it know that a header stands above them. */
export function ScreenWithMenu({ navigation, children }: ScreenWithMenuProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <HeaderView navigation={navigation} />
      <HeaderHeightContext value={top + HEADER_VIEW_HEIGHT}>{children}</HeaderHeightContext>
    </View>
  );
}
