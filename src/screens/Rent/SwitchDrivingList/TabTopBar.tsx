/*
 * Draws a row of tabs and reports the pressed one; the caller keeps the choice and passes it back
 * as `activeTab`. The bar is memoised, so with a constant `tabData` and a stable handler, as in
 * `SwitchDrivingList`, it is drawn anew when the active tab changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_CARVESTA_COLORS } from '@/base/look/newerPalettes';
import { withReverseLookup } from '@/base/withReverseLookup';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

export const TopBarEnumTypes = withReverseLookup({ MY_RIDERS: 1, RENT_HISTORY: 2 });

/**
 * `id` is what tabs are compared by, and `name` is a key for the translation, not the text itself.
 */
export type Tab = { id: number; name: LocaleKey };

/**
 * The order here is the order on the screen, and `SwitchDrivingList` starts with the first entry.
 */
export const tabDataMock: Tab[] = [
  { id: TopBarEnumTypes.MY_RIDERS, name: 'active_subscribes' },
  { id: TopBarEnumTypes.RENT_HISTORY, name: 'history' },
];

type TabTopBarProps = { tabData?: Tab[]; activeTab: Tab; handleChangeTab: (tab: Tab) => void };

/** Two views of one page, side by side. */
export const TabTopBar = memo(function TabTopBar({
  tabData = [],
  activeTab,
  handleChangeTab,
}: TabTopBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabData.map((tab) => {
        // Compared by `id`, so a copy of the tab object would still be marked.
        const isActive = tab.id === activeTab.id;
        return (
          <Touchable
            key={tab.id}
            accessibilityRole="tab"
            aria-selected={isActive}
            hitSlop={8}
            style={[styles.tab, isActive && styles.activeTab]}
            onPress={() => handleChangeTab(tab)}
          >
            <TextVelmora
              look="secondLine"
              locale={tab.name}
              color={isActive ? APP_CARVESTA_COLORS.BLUE_MAIN : APP_COLORS.GREY_4}
            />
          </Touchable>
        );
      })}
    </View>
  );
});

/**
 * The measures depend on each other: a tab of 28 with a padding of 2 above and below makes the
 * bar's 32, and the corner of 6 plus that padding makes its 8.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: scaleHorizontal(32),
    padding: scaleHorizontal(2),
    borderRadius: scaleHorizontal(8),
    backgroundColor: '#F3F3F3',
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scaleHorizontal(28),
    borderRadius: scaleHorizontal(6),
  },
  activeTab: { backgroundColor: APP_COLORS.WHITE },
});
