/*
 * Turns a ticket into a list of labelled rows: when it was sent, how it stands, where, when, and
 * how far the tires have come. Day and hour are worked out in the dealership's time zone, with the
 * zone named under the hour. The moment of sending is formatted without that zone.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';

import type { TireFittingTicket } from '@/api/tireFitting';
import { formatMomentDate } from '@/base/phoneTime';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';

import { formatDateTime, getTimeZoneFullName } from '../dealerTime';
import { AppRow } from './AppRow';

/** What the dealership's ticket says. */
export function TicketRows({ ticket }: { ticket: TireFittingTicket }) {
  const { getLocale, lang } = useLocale();
  // The key comes from the car in the store, the city's name below from the ticket. Both go into
  // the name of the zone.
  const cityKey = useAppSelector((state) => state.tireFittingReducer.car?.dealer?.city);
  const { createdAt, status, statusName, metadata = {} } = ticket;
  const { dealer, preDate, actualDate, tiresDeliveredAt, tiresOrderedAt } = metadata;

  const timeZone = dealer?.tz;
  // A confirmed date wins over the preliminary one. The labels below test `actualDate` too, so
  // they must keep to the same order.
  const date = actualDate || preDate;
  // Both date rows hang on this text: without a day there is no hour either.
  const day = formatDateTime({ date, timeZone, format: 'DD.MM.YYYY' });
  const zone = getTimeZoneFullName({
    cityLang: cityKey,
    cityName: dealer?.city && pickText(dealer.city, lang),
    timeZone,
    getLocale,
  });
  // Keeps digits and the plus for the `tel:` link: "+7 (000) 123-45-67" becomes "+70001234567". If
  // nothing is left, the row has no icon to press.
  const phone = dealer?.phone?.replace(/[^+\d]/g, '');
  return (
    <View style={styles.rows}>
      <AppRow label={getLocale('request_sent').trim()} value={createdAt && formatMomentDate(createdAt)} />
      <AppRow
        label={`${getLocale('application_status')}:`}
        status={(statusName && pickText(statusName, lang)) || status}
      />
      <AppRow
        label={`${getLocale('dealership_center')}:`}
        value={dealer?.address}
        {...(phone && {
          pressIcon: Phone,
          pressLabel: getLocale('call_dealership'),
          onPress: () => links.open(`tel:${phone}`),
        })}
      />
      {day && (
        <>
          <AppRow
            label={`${getLocale(actualDate ? 'confirmed_entry_date' : 'pre_entry_date')}:`}
            value={day}
          />
          <AppRow
            label={`${getLocale(actualDate ? 'confirmed_recording_time' : 'pre_recording_time')}:`}
            value={`${formatDateTime({ date, timeZone, mode: 'time' })}*`}
            description={`*${zone}`}
          />
        </>
      )}
      <AppRow
        label={`${getLocale('tire_delivery_status')}:`}
        status={getLocale(tiresDeliveredAt ? 'delivered' : tiresOrderedAt ? 'ordered' : 'in_progress')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: scaleHorizontal(8) } });
