/*
 * Tries out swiped pages with a single button in place of the usual tab bar. Swipes and the button
 * both report a new index, which goes through state back to the view and also names the page below
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

/**
 * The key is the page's text and the target of jumpTo, so the name used by the button has to match
 * one of these.
 */
const routes = [{ key: 'News' }, { key: 'Fines' }, { key: 'Offers' }];

/** Pages that are swiped, under a bar of our own. */
export function PagesSection() {
  const [index, setIndex] = useState(0);
  return (
    <Section title="TabView">
      <View style={styles.frame}>
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderTabBar={({ jumpTo }) => (
            <StepButton kind="side" onPress={() => jumpTo('Offers')}>
              To the last page
            </StepButton>
          )}
          renderScene={({ route }) => (
            <View style={styles.page}>
              <TextVelmora size={20}>{route.key}</TextVelmora>
            </View>
          )}
        />
      </View>
      <TextVelmora size={14}>{`at rest: ${routes[index].key}`}</TextVelmora>
    </Section>
  );
}

/**
 * The fixed height of the frame gives the pages, which stretch to fill, something to fill.
 */
const styles = StyleSheet.create({
  frame: { height: 200 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.SMOKE_LIGHT,
  },
});
