/*
 * Shows a scrolling page: a poster as high as the visible area, two blocks of story with pictures,
 * and a black footer. The scroll view's layout event gives posterHeight, which sets both the
 * height of the poster and the distance the arrow scrolls. The texts come by locale key, apart
 * from the film's name and the age mark, which are written out here.
 */
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { statusBar } from '@platform/statusBar';

import { CinemaTickets } from './CinemaTickets';
import { FilmPoster } from './FilmPoster';

/** Presents the car that plays in a film. */
export function RentPromotionCar() {
  const { getLocale } = useLocale();
  // Only the bottom inset is used. It is added to the footer's padding, so the black ground
  // reaches the screen's edge while the text stays above the system's bar.
  const insets = useSafeAreaInsets();
  // Needed for the arrow, since scrolling to a place is a call on the scroll view and not a prop.
  const page = useRef<ScrollViewInstance>(null);
  // Undefined until the first layout, and until then the poster is as high as its content. The
  // event measures the scroll view's own frame, not what is inside it, so a growing poster does
  // not set off another round. With a frame of 640 the poster becomes 640 high and the arrow
  // scrolls to y 640, where the first story begins.
  const [posterHeight, setPosterHeight] = useState<number>(); // it fills what the header leaves
  // Runs once per mount. The arrow function has no braces, so what `push` returns goes to React as
  // the effect's cleanup.
  useEffect(() => statusBar.push('light'), []);

  return (
    <ScrollView
      ref={page}
      style={styles.page}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setPosterHeight(nativeEvent.layout.height)}
    >
      <View style={[styles.poster, { height: posterHeight }]}>
        <FilmPoster />
        <TextVelmora look="pageTitle" locale="skyrunner_landing_top_text_1" color={APP_COLORS.WHITE} />
        <View style={styles.premiere}>
          <CustomFastImage source={car} style={styles.posterCar} />
          <TextVelmora
            font="VelmoraSansHeadBold"
            size={44}
            lineHeight={52}
            color={APP_COLORS.WHITE}
            numberOfLines={1}
            style={styles.logo}
          >
            SKYRUNNER
          </TextVelmora>
          <TextVelmora
            size={15}
            lineHeight={21}
            position="center"
            locale="skyrunner_landing_top_text_2"
            color={APP_COLORS.WHITE}
          />
          <Touchable
            accessibilityLabel={getLocale('skyrunner_landing_middle_text_1')}
            style={styles.arrow}
            onPress={() => page.current?.scrollTo({ y: posterHeight, animated: true })}
          >
            <Icon of={ChevronsDown} size={32} color={APP_COLORS.WHITE} />
          </Touchable>
        </View>
      </View>
      <View style={[styles.block, styles.line]}>
        <Story title="skyrunner_landing_middle_text_1" text="skyrunner_landing_middle_text_2" />
        <CinemaTickets />
      </View>
      <View style={styles.block}>
        <Story title="skyrunner_landing_bottom_text_1" text="skyrunner_landing_bottom_text_2" />
        <CustomFastImage source={car} style={styles.car} />
      </View>
      <View style={[styles.footer, { paddingBottom: scaleVertical(16) + insets.bottom }]}>
        <TextVelmora size={20} lineHeight={26} color={APP_COLORS.WHITE}>
          12+
        </TextVelmora>
        <TextVelmora
          size={8}
          lineHeight={12}
          locale="skyrunner_landing_footer_text_1"
          color={APP_COLORS.WHITE}
          style={styles.rights}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Returns a fragment, so title and text are direct children of the block and its `gap` separates
 * them just as it does the picture below.
 */
const Story = ({ title, text }: { title: LocaleKey; text: LocaleKey }) => (
  <>
    <TextVelmora look="pageTitle" locale={title} color={APP_COLORS.BLACK} />
    <TextVelmora size={15} lineHeight={21} locale={text} color={APP_COLORS.BLACK} />
  </>
);

const car = require('../../../../assets/images/promo/skyrunner_car_promo.webp');

/**
 * FilmPoster is positioned absolutely and takes no part in the poster's `space-between`: the title
 * goes to the top and the premiere group to the bottom. `flexGrow` on content and footer matters
 * only while the content is lower than the scroll area, as it may be before posterHeight is known;
 * the footer then takes the spare height.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: APP_COLORS.WHITE },
  content: { flexGrow: 1 },
  poster: {
    justifyContent: 'space-between',
    padding: scaleHorizontal(16),
    backgroundColor: APP_COLORS.TOMATO_RED,
    overflow: 'hidden',
  },
  premiere: { alignItems: 'center', gap: scaleHorizontal(4) },
  posterCar: { width: scaleHorizontal(311), height: scaleHorizontal(140) },
  logo: { letterSpacing: scaleHorizontal(4) },
  arrow: { padding: scaleHorizontal(8) },
  block: {
    gap: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
  },
  line: { borderBottomWidth: 1, borderBottomColor: APP_COLORS.GREY_SMOKE },
  car: { alignSelf: 'center', width: scaleHorizontal(311), height: scaleHorizontal(140) },
  footer: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    paddingTop: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    borderTopWidth: 1,
    borderTopColor: APP_COLORS.LIGHT_BLACK,
    backgroundColor: APP_COLORS.BLACK,
  },
  rights: { flex: 1 },
});
