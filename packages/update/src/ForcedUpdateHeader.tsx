import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { HeaderBackButton } from './HeaderBackButton';
import type { HeaderBackButtonProps } from './HeaderBackButton';

type ForcedUpdateHeaderProps = HeaderBackButtonProps & {
  title?: string;
  /** `title` is a locale key. */
  isTitleIsLocale?: boolean;
  hideBackButton?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Lies over the top of the update screen. */
export function ForcedUpdateHeader({
  title = '',
  isTitleIsLocale = false,
  hideBackButton = false,
  innerStyle,
  textStyle,
  ...backButton
}: ForcedUpdateHeaderProps) {
  const { getLocale } = useLocale();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top: top + 10 }, innerStyle]}>
      <View style={styles.side}>{!hideBackButton && <HeaderBackButton {...backButton} />}</View>
      <Text accessibilityRole="header" style={[styles.title, textStyle]}>
        {isTitleIsLocale ? getLocale(title) : title}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleHorizontal(16),
  },
  side: { width: scaleHorizontal(32) },
  title: { flex: 1, textAlign: 'center' },
});
