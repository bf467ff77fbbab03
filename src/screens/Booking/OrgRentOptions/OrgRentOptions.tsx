/*
 * Presents the car offered for a company's rent: its dates, place, price and options.
 * `useOrgRentOptions` holds the state and does the booking, and this component lays its results
 * out on the monthly page and passes the presses back. If the company already has a session, a
 * dialog opens above the page, and closing it in either way clears that state.
 */
import CalendarDays from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import MapPin from 'lucide-react-native/icons/map-pin';

import { formatDateWithoutTime, monthsBetween } from '@/base/days';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import type { ScreenProps } from '@/base/ScreenProps';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { OfferFact } from '@/shared/options/OfferFact';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { MonthlyOptionsPage } from '../MonthlyOptionsPage';
import { useOrgRentOptions } from './useOrgRentOptions';

/** The car that a company's rent would get, and what can be added to it. Its last step books the rent. */
export function OrgRentOptions(props: ScreenProps<'OrgRentOptions'>) {
  const { getLocale } = useLocale();
  // `rest` keeps the delivery, the actions and the state of the dialog.
  const { answer, loading, offer, start, end, options, choice, isSending, ...rest } =
    useOrgRentOptions(props);

  // Rounded to a whole number, because it is shown and also picks the plural form of the word
  // after it.
  const months = Math.round(monthsBetween(start, end));
  // The price from the route stands in until there is an offer. From then on the offer's own price
  // counts, even if it is empty, so an outdated one is not shown beside it.
  return (
    <>
      <MonthlyOptionsPage
        answer={answer}
        loading={loading}
        price={offer ? offer.month_price : props.route.params.price}
        options={options}
        choice={choice}
        delivery={rest.delivery}
        facts={
          <>
            <OfferFact icon={CalendarDays}>
              {`${getLocale('beginning')} `}
              <TextVelmora look="textStrong">{formatDateWithoutTime(start)}</TextVelmora>
            </OfferFact>
            <OfferFact icon={Clock}>
              <TextVelmora look="textStrong">{months}</TextVelmora>
              {` ${declOfNum(months, getLocalizedDeclMonths())}`}
            </OfferFact>
            {offer?.dealership?.address && <OfferFact icon={MapPin}>{offer.dealership.address}</OfferFact>}
          </>
        }
        isSending={isSending}
        onContinue={rest.goOn}
        onChooseAnother={() => props.navigation.navigate('OrgCatalogue')}
      />
      <ModalWindow
        modalVisible={rest.hasSession}
        modalClose={rest.forgetSession}
        title={getLocale('session_already_exists')}
        text={getLocale('session_already_exists_text')}
        buttonText={getLocale('well')}
        onButtonPress={rest.forgetSession}
      />
    </>
  );
}
