/*
 * Holds the look that the application hands to its PIN pads: a style sheet and a ready backspace
 * element. Both are made once, when the module loads, so the header height worked out here does
 * not follow a later change of window size. `pinPadLook` passes the pad's share of them on.
 */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import Delete from 'lucide-react-native/icons/delete';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_CARVESTA_COLORS } from '@/base/look/newerPalettes';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { useLocale } from '@packages/localisation';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@packages/scaling';

import { Icon } from '../Icon';

function BackSpaceIcon() {
  const { text } = useLocale('delete');
  return (
    <View role="img" aria-label={text ?? undefined}>
      <Icon of={Delete} size={28} />
    </View>
  );
}
/**
 * An element, not a component: `useLocale` still runs only when a pad renders it, so it needs no
 * locale at load.
 */
export const backSpaceIcon = <BackSpaceIcon />;

/**
 * The header height takes 0 for the inset above it, so `nav` makes no room for a status bar.
 */
const windowSize = { width: SCREEN_WIDTH, height: SCREEN_HEIGHT };

/** Gives the pads of `@packages/pin` the application's look. An empty entry leaves theirs. */
export const pinCodeStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  nav: { flexDirection: 'row', height: getDefaultHeaderHeight(windowSize, false, 0) },
  container: {},
  title: { ...velmoraTextFont.VelmoraSansTextRegular, color: APP_COLORS.MAIN_DARK },
  dotsContainer: {},
  dotsItem: {},
  numPadItem: { borderWidth: 1, borderColor: APP_CARVESTA_COLORS.PIN_AUTH_DEFAULT },
  numPadItemText: { ...velmoraTextFont.VelmoraSansTextRegular, color: APP_COLORS.MAIN_DARK },
  faceIdIcon: {},
  forgotPasswordTitle: {
    ...velmoraTextFont.VelmoraSansTextRegular,
    color: APP_COLORS.MAIN_DARK,
    textDecorationLine: 'underline',
  },
  forgotPasswordContainer: {},
});
