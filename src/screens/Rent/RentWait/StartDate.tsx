/*
 * Draws the start of a booked rent, the return date if the tariff is a daily one, and the
 * dealership's time. getStartCalendar supplies the function that opens the fitting calendar, or
 * nothing. That one value decides whether the date can be pressed, how it is announced and whether
 * the pencil shows. A press only opens a dialog; the calendar follows once the customer agrees
 * there.
 */
import { useNavigation } from '@react-navigation/native';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { cityToday, formatDateWithMonthNames, toDay } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isTariffCountry } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Icon } from '@/shared/Icon';
import { DealerTime } from '@/shared/texts/DealerTime';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getStartCalendar } from './getStartCalendar';
import type { Waiting } from './loadWaiting';

type StartDateProps = Pick<Waiting, 'session'> & { canMove: boolean; city?: string; timezone: number };

/** When the rent starts, and a daily one ends, on the dealership's clock. While it can be moved, a press leads to another date. */
export function StartDate({ session, canMove, city, timezone }: StartDateProps) {
  const navigation = useNavigation();
  const { getLocale, lang } = useLocale();
  const [isAsking, setIsAsking] = useState(false);
  // Undefined either because the start can't be moved now or because the tariff has no calendar.
  // What follows treats both alike.
  const openCalendar = canMove ? getStartCalendar(session, navigation) : undefined;

  const isByDay = isTariffCountry(session.type_order);
  // Today is the dealership's, not the phone's: near midnight the two can be on different dates.
  const isToday = toDay(session.date_start) === cityToday(timezone);
  const date = formatDateWithMonthNames(session.date_start, lang, false, isByDay || isToday);
  const close = () => setIsAsking(false);
  return (
    <View style={styles.block}>
      <Touchable
        disabled={!openCalendar}
        accessibilityRole={openCalendar ? 'button' : 'text'}
        accessibilityLabel={openCalendar && `${date}, ${getLocale('change_date')}`}
        hitSlop={8}
        onPress={() => setIsAsking(true)}
      >
        <TextVelmora look="pageTitle" position="center">
          {date}
        </TextVelmora>
        {openCalendar && (
          <View style={styles.icon}>
            <Icon of={Pencil} size={17} color={APP_COLORS.VELMORA_BLUE} />
          </View>
        )}
      </Touchable>
      {isByDay && (
        <TextVelmora look="text" position="center">
          {`${getLocale('return_car_by')} ${formatDateWithMonthNames(session.date_end, lang, false, true)}`}
        </TextVelmora>
      )}
      <DealerTime city={city} timezone={timezone} />
      <ModalWindowFrame
        visibleState={isAsking}
        modalClose={close}
        modalWindow={
          <DialogCard
            title="change_date_of_start"
            text="change_date_of_start_text"
            buttons={
              <>
                <StepButton
                  locale="change"
                  onPress={() => {
                    // Closed first, so that the dialog neither covers the calendar nor waits here
                    // on the way back. If the start comes while it is open, openCalendar has
                    // become undefined and the press merely closes it.
                    close();
                    openCalendar?.();
                  }}
                />
                <StepButton kind="out" locale="close_window" onPress={close} />
              </>
            }
          />
        }
      />
    </View>
  );
}

/**
 * Being absolute, the icon adds nothing to the width, so the date doesn't shift when the pencil
 * comes or goes. Its left edge is measured from the width of the pressed area.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  // It hangs at the right of the date, which stands in the middle.
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '100%',
    justifyContent: 'center',
    paddingLeft: scaleHorizontal(8),
  },
});
