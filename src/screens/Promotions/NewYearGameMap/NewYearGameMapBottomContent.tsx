/*
 * Lays a sheet over the bottom of the map with one row for each selected violation, and renders
 * nothing when there is no selection. It takes no props: the selected id decides whether there is
 * a sheet, and the rows come from two lists in the same part of the store. The close button clears
 * the selection through useViolationSelection, and that alone takes the sheet away.
 */
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { useViolationSelection } from './useViolationSelection';
import { VIOLATIONS } from './VIOLATIONS';

/** What went wrong at the selected place, or at all places of the selected cluster. */
export function NewYearGameMapBottomContent() {
  const { getLocale } = useLocale();
  // Added to the sheet's bottom padding, so that the last row does not end up under the phone's
  // home indicator.
  const { bottom } = useSafeAreaInsets();
  const { selectedId, clear } = useViolationSelection();
  // The first place has the id 0, so the test must be for null; a test for a falsy id would hide
  // the sheet for that place.
  if (selectedId === null) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(200)}
      style={[styles.sheet, { paddingBottom: scaleVertical(20) + bottom }]}
    >
      <ScrollView style={styles.list} alwaysBounceVertical={false}>
        <Violations />
      </ScrollView>
      <Touchable style={styles.close} accessibilityLabel={getLocale('close')} onPress={clear}>
        <Icon of={X} color={APP_COLORS.GREY_LIGHT} />
      </Touchable>
    </Animated.View>
  );
}

function Violations() {
  // The two lists run in parallel: the same position holds a violation in one and the id of its
  // place in the other. The ids 0, 0, 1 belong to three violations at two places.
  const { violationsSelected, violationsIdsSelected } = useAppSelector(({ newYearGame }) => newYearGame.map);
  return violationsSelected.map((violation, place) => {
    const { icon, locale } = VIOLATIONS[violation];
    // Ids count from 0, the numbers shown from 1. The number names the place and not the row, so a
    // place with two violations gives two rows with #1.
    const number = Number(violationsIdsSelected[place]) + 1;
    // The number alone would repeat within a place, so the violation is part of the key.
    return (
      <View key={`${number} ${violation}`} style={styles.row}>
        <TextVelmora font="VelmoraSansHeadBold" size={14} lineHeight={17} style={styles.number}>
          {`#${number}`}
        </TextVelmora>
        <Icon of={icon} size={32} color={APP_COLORS.FIRE_RED_2} />
        <TextVelmora
          font="VelmoraSansTextMedium"
          size={14}
          lineHeight={18}
          color={APP_COLORS.DARK_GREY}
          locale={locale}
          style={styles.text}
        />
      </View>
    );
  });
}

/**
 * Height of one row before and after which the list's limits are measured: three rows take 144 of
 * its 168 units before scaling, and a fourth makes it scroll.
 */
const ROW = scaleHorizontal(48);

/**
 * Rows keep 56 units free on the right because the close button lies over the list there: 44 wide
 * and 6 from the edge, it takes up 50.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: ROW,
    paddingTop: scaleHorizontal(12),
    borderTopLeftRadius: BORDER_RADIUS_BOX_DEFAULT,
    borderTopRightRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
  },
  // Half a row tells that there are more, and the selected place in the middle of the map stays in sight.
  list: { minHeight: ROW, maxHeight: ROW * 3.5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    height: ROW,
    paddingLeft: PAGE_PADDING,
    paddingRight: scaleHorizontal(56),
  },
  number: { minWidth: scaleHorizontal(24) },
  text: { flex: 1 },
  close: {
    position: 'absolute',
    top: scaleHorizontal(2),
    right: scaleHorizontal(6),
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(44),
    height: scaleHorizontal(44),
  },
});
