/*
 * Offers two radio rows that turn remote logging on or off. A press stores the choice and then
 * copies it into local state, which decides the row that is marked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Page } from '@/shared/pages/Page';
import { ChoiceRow } from '@/shared/rows/ChoiceRow';
import { _setLoggerInStorage, isRemoteLoggingEnabled } from '@/store/remoteLogging';
import { useLocale } from '@packages/localisation';

/**
 * The params are strings and are compared strictly with the logger's state, so a boolean there
 * would mark neither row.
 */
const options = [
  { title: 'turn_on_for_10_minutes', param: 'true' },
  { title: 'turn_off', param: 'false' },
] as const;

/** For customers whom support asks for the logs. */
export function DebugScreen() {
  const { getLocale } = useLocale();
  // The function is passed uncalled: React runs it for the first render only, so a later change
  // made elsewhere does not show while the screen stays mounted.
  const [loggerState, setLoggerState] = useState(isRemoteLoggingEnabled);

  function onLoggerPress(param: typeof loggerState) {
    _setLoggerInStorage(param);
    setLoggerState(param);
  }

  return (
    <Page why="turn_on_debug">
      <View accessibilityRole="radiogroup" accessibilityLabel={getLocale('debug')}>
        {options.map(({ title, param }) => (
          <ChoiceRow key={param} isChosen={param === loggerState} onPress={() => onLoggerPress(param)}>
            {getLocale(title)}
          </ChoiceRow>
        ))}
      </View>
    </Page>
  );
}
