/*
 * Shows the slots that came with the route as radio buttons and keeps the pressed one in local
 * state. The store hears of the choice only when the button at the bottom is pressed, and then the
 * registration screen opens. Times stay as the service wrote them in state, keys and store; only
 * the texts on the screen are turned into the dealership's time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InstantText } from '@/base/phoneTime';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { setTireDealerTz, setTireGmtText, setTireTime } from '@/store/tireFitting/tireFittingSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { formatDateTime, getTimeZoneFullName } from '../dealerTime';
import { TextBox } from '../TextBox';
import { TimeInfo } from './TimeInfo';
import { TimeSlot } from './TimeSlot';

/** Chooses the hour, as the dealership's clocks show it. */
export function TFTime({ navigation, route }: ScreenProps<'TireFittingTime'>) {
  const { slots } = route.params;
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const city = useAppSelector((state) => state.tireFittingReducer.car?.dealer?.city);
  // Keeps the slot's text and not the slot, so that it is looked up again in whatever list the
  // route brings.
  const [time, setTime] = useState<InstantText>();
  // Somebody else may have taken it meanwhile: the hours are new then.
  const chosen = slots.find(({ dateTime, availability }) => dateTime === time && availability)?.dateTime;

  // The first slot's zone stands for the whole list, and an empty list gives 0. With zone 3 a slot
  // at 21:30 UTC reads 00:30.
  const timeZone = slots[0]?.dealerTz ?? 0;
  const zoneText = getTimeZoneFullName({ cityLang: city, cityName: city, timeZone, getLocale });

  function goOn(dateTime: InstantText) {
    dispatch(setTireGmtText(zoneText));
    // Zone 0 is stored as null. Readers that fall back with `?? 0`, as formatDateTime does, show
    // the same hours for both.
    dispatch(setTireDealerTz(timeZone || null));
    // Goes in unformatted: useBooking compares the stored time with each slot's `dateTime` as
    // text.
    dispatch(setTireTime(dateTime));
    navigation.navigate('TireFittingRegistration');
  }

  return (
    <Page
      why="select_tire_time"
      bottom={chosen && <StepButton locale="further" onPress={() => goOn(chosen)} />}
    >
      <TimeInfo
        date={formatDateTime({ date: slots[0]?.dateTime, timeZone })}
        time={formatDateTime({ date: chosen, timeZone, mode: 'time' })}
        timezone={zoneText}
      />
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={getLocale('select_tire_time')}
        style={styles.slots}
      >
        {slots.map(({ dateTime, availability }) => (
          <TimeSlot
            key={dateTime}
            value={dateTime}
            valueFormatted={formatDateTime({ date: dateTime, timeZone, mode: 'time' })}
            selected={dateTime === chosen}
            disabled={!availability}
            onPress={setTime}
          />
        ))}
      </View>
      <TextBox locale="wait_for_confirmation" />
    </Page>
  );
}

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleHorizontal(8) },
});
