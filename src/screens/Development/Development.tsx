import { ScrollView, StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { SCREEN_PADDING, scaleVertical } from '@packages/scaling';

import { LanguageSwitch } from './LanguageSwitch';
import { sections } from './sections';

/** Every shared element in its states, for whoever builds or changes one. */
export function Development() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <LanguageSwitch />
      {(globalThis.location?.search.includes('section=') &&
      new URLSearchParams(location.search).get('section')
        ? sections.filter((s) => s.name === new URLSearchParams(location.search).get('section'))
        : sections
      ).map((Section) => (
        <Section key={Section.name} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: APP_COLORS.WHITE },
  content: { gap: scaleVertical(32), padding: SCREEN_PADDING, paddingBottom: scaleVertical(32) },
});
