/*
 * Builds sample widget descriptions and draws them in three horizontally scrolling rows, one for
 * each widget component. Headers and footers are plain objects made during render, because their
 * texts depend on the current language. The footer row can be mounted afresh with a button, while
 * the other two rows stay as they are. The sample picture and clip are module constants declared
 * below the component, which works since they are read at render time.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { SCREEN_PADDING, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { APP_COLORS } from '@packages/ui-kit';
import { OutlineButton } from '@packages/ui-kit/OutlineButton';
import { WidgetBase } from '@packages/ui-kit/widgets/WidgetBase';
import { WidgetCard } from '@packages/ui-kit/widgets/WidgetCard';
import { WidgetWithFooter } from '@packages/ui-kit/widgets/WidgetWithFooter';
import { settings } from '@platform/settings';

import { Section } from '../Section';

/** Tiles and cards with every kind of header and footer. */
export function KitWidgets() {
  const { getLocale } = useLocale();
  // Used as the key of the footer row. A new number makes React drop the row and mount another, so
  // its widgets start from their initial state and anything they play on mounting runs again.
  const [round, setRound] = useState(0);
  // The no-break space keeps the digits of the number on one line.
  const km = `8\u00A0400${getLocale('km')}`;

  // The object form suits icons and avatars; the card's `groupIcons` take the bare path instead.
  const car = { uri: CAR };
  // The percentage may be left out, and the first row tries that case last. There
  // `String(percent)` turns undefined into a usable key.
  const fuel = (progressPercent?: number) => ({
    type: 'progress',
    title: getLocale('fuel'),
    progressPercent,
  });
  // Position matters: even indexes get the icon header and odd ones the fuel header, so the first
  // 'twoValue' footer appears under an icon and the second under fuel at 82. The list has a fixed
  // order, so the index can also serve as id and key. One avatar has no image, to cover that case,
  // and the gradient is spread into a new array so that the widget does not hold the palette's
  // own.
  const footers = [
    { type: 'twoValue', value: { value: km }, valueInfo: { value: '82', caption: '%' } },
    { type: 'twoValue', leftIcon: car, value: { value: km, color: APP_COLORS.PRIMARY }, rightIcon: car },
    { type: 'buttonField', button: { value: getLocale('pay') } },
    { type: 'buttonField', gradientColors: [...APP_COLORS.UI_MAIN_GRADIENT] },
    {
      type: 'avatar',
      value: { value: getLocale('additional_driver') },
      avatars: [{ image: car }, {}, { image: car }],
    },
    { type: 'multiLine' },
  ];
  return (
    <>
      <Section title="WidgetBase">
        <Row>
          <WidgetBase widget={{ id: 1, header: { icon: car, title: getLocale('additional_mileage') } }} />
          {[10, 20, 50, 82, undefined].map((percent) => (
            <WidgetBase key={String(percent)} widget={{ id: `fuel-${percent}`, header: fuel(percent) }} />
          ))}
          <WidgetBase widget={{ id: 2, header: { title: 'Dorna' }, progressAnimation: CLIP }} />
        </Row>
      </Section>
      <Section title="WidgetWithFooter">
        <Row key={round}>
          {footers.map((footer, index) => (
            <WidgetWithFooter
              key={index}
              widgetIndex={index}
              widget={{
                id: index,
                header: index % 2 ? fuel(82) : { icon: car, title: getLocale('additional_mileage') },
                footer,
              }}
            />
          ))}
        </Row>
        <OutlineButton title="Unfold again" action={() => setRound(round + 1)} />
      </Section>
      <Section title="WidgetCard">
        <Row>
          <WidgetCard
            widget={{
              id: 1,
              header: { icon: car, title: getLocale('additional_mileage') },
              footer: { value: { value: km }, valueInfo: { value: '82 %' } },
            }}
          />
          <WidgetCard
            widget={{
              id: 2,
              header: {
                icon: { uri: <ShieldCheck color={APP_COLORS.PRIMARY} /> },
                title: getLocale('insurance_title'),
              },
              footer: {
                value: { value: km },
                containedValue: true,
                groupIcons: [{ image: CAR }, { image: CAR }, { image: CAR }],
              },
            }}
          />
          <WidgetCard
            widget={{
              id: 3,
              header: { icon: car, title: getLocale('fuel') },
              footer: { value: { value: km }, rightIcon: { uri: car } },
            }}
          />
        </Row>
      </Section>
    </>
  );
}

const CAR = '/cars/pelion/oxford_blue/side.png';
/**
 * Computed once, when the module is loaded, so a later change of the setting would not reach it.
 */
const CLIP = `${settings.KIT_IMAGES_URL}/videos/dorna.webm`;

/**
 * The backdrop cancels the section's side padding and the scrolled content adds it again. The
 * first tile thus lines up with the rest of the page, yet tiles can scroll to the edge of the
 * backdrop.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={styles.backdrop}>
    <ScrollView horizontal contentContainerStyle={styles.row}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  backdrop: { marginHorizontal: -SCREEN_PADDING, backgroundColor: APP_COLORS.UI_GRAY_2 },
  row: {
    gap: scaleHorizontal(8),
    paddingHorizontal: SCREEN_PADDING,
    paddingVertical: scaleVertical(16),
  },
});
