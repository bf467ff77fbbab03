/*
 * Shows headers, a separator, a title and an empty list with fixed texts. The header row is built
 * twice, plain and in promotion colours, from the same three parts, so the two can be compared.
 * There is no state, and the back buttons do nothing when pressed.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHeader } from '@/shared/header/NavHeader';
import { NavHome } from '@/shared/header/NavHome';
import { EmptyList } from '@/shared/pages/EmptyList';
import { MapPin } from '@/shared/pictures/MapPin';
import { RowSeparator } from '@/shared/RowSeparator';
import { CarDamageTitle } from '@/shared/texts/CarDamageTitle';
import { SCREEN_PADDING, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

export function Headings() {
  return (
    <Section title="Headers and lists">
      <View style={styles.header}>
        <NavBackBtn onPress={() => undefined} />
        <NavHeader locale="additional_options" />
        <NavHome />
      </View>
      <View style={[styles.header, styles.dark]}>
        <NavBackBtn iconStyle="white" onPress={() => undefined} />
        <NavHeader locale="selfie_with_the_main_razvorotom_passport" isPromotionCar />
        <NavHome isPromotionCar />
      </View>
      <RowSeparator locale="legal_entity_requisites" />
      <CarDamageTitle title="confirmed_recording_time" />
      <View style={styles.list}>
        <EmptyList image={<MapPin />} locale="you_do_not_have_to_vavova" />
      </View>
    </Section>
  );
}

/**
 * The negative margin lets the header rows reach past the section's side padding by
 * SCREEN_PADDING. `dark` adds just a background and is applied on top of `header`, so both rows
 * keep one size. The list gets a fixed height because it stands inside a section and not on a page
 * of its own.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', height: scaleVertical(56), marginHorizontal: -SCREEN_PADDING },
  dark: { backgroundColor: APP_COLORS.PROMOTION_BG },
  list: { height: scaleVertical(300) },
});
