import { useState } from 'react';
import type { ReactNode } from 'react';

import type { ClockTime } from '@/base/days';
import { checkForHolidays } from '@/base/holidays';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';

import { CalendarPage } from './CalendarPage';
import { ChosenPeriod } from './ChosenPeriod';
import { ContinueBar } from './ContinueBar';
import type { DayLook } from './DayCell';
import { DayPicker } from './DayPicker';
import { getPlace } from './getPlace';
import type { StartRule } from './startRules';

type StartCalendarProps = {
  rule: StartRule;
  /** Days on which no rent starts. */
  closedDays?: readonly ClockTime[];
  /** The end that is shown with a start. */
  getEnd: (start: ClockTime) => ClockTime;
  /** The start that the choice would replace. */
  presentStart?: ClockTime;
  /** Stands under the dates: what the period costs. */
  children?: ReactNode;
  /** With the ordered car among the children, the dates are its title. */
  hasCar?: boolean;
  /** Stands in their place until a day is chosen. */
  hint?: LocaleKey;
  /** The choice is on its way. */
  isSending?: boolean;
  onContinue: (start: ClockTime) => void;
};

/** Chooses the first day of a rent whose length is known. */
export function StartCalendar({
  rule,
  closedDays = [],
  getEnd,
  presentStart,
  children,
  hasCar = false,
  hint,
  isSending,
  onContinue,
}: StartCalendarProps) {
  const [chosen, setChosen] = useState<ClockTime>();

  // It may have been chosen before the closed days were known, or too long ago.
  const start = chosen && rule.canStart(chosen) && checkForHolidays(chosen, closedDays) ? chosen : undefined;
  const end = start && getEnd(start);

  function getLook(day: ClockTime): DayLook {
    const place = day === presentStart ? 'present' : getPlace(day, start, end);
    return { place, isFree: rule.isFree(day), isPressable: !isSending && rule.isPressable(day, place) };
  }

  const top =
    start && end ? (
      <ChosenPeriod from={start} till={end} isAlone={!hasCar}>
        {children}
      </ChosenPeriod>
    ) : (
      hint && <TextVelmora look="secondLine" locale={hint} color={APP_COLORS.TEXT_DARK_GRAY_3} />
    );
  return (
    <CalendarPage top={top}>
      <DayPicker
        closedDays={closedDays}
        getLook={getLook}
        start={start}
        shape={hasCar ? 'round' : 'square'}
        onPress={(day) => rule.canStart(day) && setChosen(day)}
      />
      <ContinueBar
        locale="choose"
        isShown={Boolean(start)}
        pending={isSending}
        onPress={() => start && onContinue(start)}
      />
    </CalendarPage>
  );
}
