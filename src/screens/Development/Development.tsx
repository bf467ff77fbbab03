/*
 * Shows one section at a time below a language switch and a row of pills. The name of an export
 * serves three ends: it is the key in the table, the value in the state and, without the word
 * `Section`, the label of the pill.
 */
import { useState } from 'react';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Pill } from '@/shared/texts/Pill';
import { SCREEN_PADDING, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { LanguageSwitch } from './LanguageSwitch';
import * as elements from './sections';
import * as views from './views';

/**
 * On equal names the entry from `views` wins, as it is spread last.
 */
const sections: Record<string, ComponentType> = { ...elements, ...views };

/** Every shared element in its states, for whoever builds or changes one. */
export function Development() {
  // The first value has to be the name of an export. With a name that the table lacks, `Chosen`
  // would be undefined and the render would throw.
  const [chosen, setChosen] = useState('Buttons');
  const Chosen = sections[chosen];
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <LanguageSwitch />
      <View style={styles.choices}>
        {Object.keys(sections).map((name) => (
          <Pill key={name} isChosen={name === chosen} onPress={() => setChosen(name)}>
            {name.replace('Section', '')}
          </Pill>
        ))}
      </View>
      <Chosen />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: APP_COLORS.WHITE },
  content: { gap: scaleVertical(24), padding: SCREEN_PADDING, paddingBottom: scaleVertical(32) },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleHorizontal(8) },
});
