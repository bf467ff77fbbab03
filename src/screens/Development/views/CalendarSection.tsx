/*
 * Tries out the calendar list with a day cell of our own. A press on a cell stores its date
 * string, which comes back to the list as a mark and is printed below it. A button scrolls the
 * list through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarList } from 'react-native-calendars';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';
import { Touchable } from '@/shared/Touchable';

import { Section } from '../Section';

/**
 * Describes just the one method of the list that is called here, and serves as the type of its
 * ref.
 */
type ListHandle = { scrollToDay(day: string, offset: number, animated: boolean): void };

export function CalendarSection() {
  const list = useRef<ListHandle>(null);
  // An empty string means that nothing was pressed. It then becomes an empty key in markedDates,
  // which matches no date, so 10 February is the single marked day. Pressing 2026-02-12 marks both
  // days, and the next press moves the second mark.
  const [day, setDay] = useState('');
  return (
    <Section title="CalendarList">
      <View style={{ height: 360 }}>
        <CalendarList
          ref={list}
          current="2026-01-31"
          pastScrollRange={0}
          futureScrollRange={5}
          hideExtraDays
          firstDay={1}
          markingType="period"
          markedDates={{ '2026-02-10': { selected: true }, [day]: { selected: true } }}
          dayComponent={({ date, marking, state }) => (
            <Touchable
              testID={date?.dateString}
              style={[
                { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
                marking?.selected && styles.chosen,
              ]}
              onPress={() => setDay(date!.dateString)}
            >
              <TextVelmora size={18} color={state === 'disabled' ? 'gray' : undefined}>
                {date?.day}
              </TextVelmora>
            </Touchable>
          )}
        />
      </View>
      <TextVelmora size={14}>{`pressed ${day || 'nothing'}`}</TextVelmora>
      <StepButton kind="side" onPress={() => list.current?.scrollToDay('2026-04-20', 0, true)}>
        To 20 April
      </StepButton>
    </Section>
  );
}

const styles = StyleSheet.create({ chosen: { backgroundColor: APP_COLORS.SMOKE_LIGHT } });
