/*
 * Draws the offer for a daily rent: picture, facts, extras and total. State and actions come from
 * `useRentCountryOptions`; what is worked out here is for display, such as the price per day and
 * the mileage of the whole period. The page gets the answer and the loading state as well, because
 * the offer is missing while it loads and after a refusal.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock from 'lucide-react-native/icons/clock';
import Gauge from 'lucide-react-native/icons/gauge';
import MapPin from 'lucide-react-native/icons/map-pin';
import Store from 'lucide-react-native/icons/store';

import { getPublicPictureUrl } from '@/api/getPublicPictureUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import type { ScreenProps } from '@/base/ScreenProps';
import { Total } from '@/shared/cards/Total';
import { OfferFact } from '@/shared/options/OfferFact';
import { OptionList } from '@/shared/options/OptionList';
import { OptionsPage } from '@/shared/options/OptionsPage';
import { printKilometres } from '@/shared/texts/printKilometres';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { printStart } from '../printStart';
import { useRentCountryOptions } from './useRentCountryOptions';

/** The car that a rent by the day would get, and what can be added to it. */
export function RentCountryOptions(props: ScreenProps<'RentCountryOptions'>) {
  const { park, selectedFrom } = props.route.params;
  const { getLocale } = useLocale();
  const timezone = useAppSelector(selectUserTimezone);
  // Affects just the colour of the mileage below; no kilometres are added for it.
  const bonusMileage = useAppSelector(selectPromoBonusMileage)?.COUNTRY;
  const { answer, loading, offer, options, choice, duration, price, isSending, goOn } =
    useRentCountryOptions(props);

  // The price includes the extras, so they are spread over the days: 10,250 for 4 days gives
  // 2562.5. It is rounded to two decimals, 10,000 for 3 days giving 3333.33, while the total shows
  // `price` itself and not the product. The hook turns a missing or zero duration into 1, which
  // keeps the division from failing.
  const perDay = Math.round((price / duration) * 100) / 100;
  // The mileage limit is per day: 250 over 4 days is printed as 1000 km, and nothing is printed
  // until there is an offer. A limit that the offer lacks counts as 0. The list of extras appears
  // once at least one is enabled, but it receives all of them; a most of 0 is what keeps the
  // others from being added. Spaces in the sum are made non-breaking so that it stays on one line.
  return (
    <OptionsPage
      isPale
      answer={answer}
      loading={loading}
      picture={offer?.image && getPublicPictureUrl(offer.image)}
      facts={
        <>
          <OfferFact icon={CalendarDays}>
            <TextVelmora look="textStrong">{duration}</TextVelmora>
            {` ${declOfNum(duration, getLocalizedDeclDays())}`}
          </OfferFact>
          {park.rus_name && <OfferFact icon={Store}>{getLocale(park.rus_name)}</OfferFact>}
          {park.address && <OfferFact icon={MapPin}>{park.address}</OfferFact>}
          <OfferFact icon={Clock}>
            {`${getLocale('beginning')} `}
            <TextVelmora look="textStrong">{printStart(selectedFrom, timezone)}</TextVelmora>
          </OfferFact>
          <OfferFact icon={Gauge}>
            {`${getLocale('included_mileage')}: `}
            <TextVelmora look="textStrong" color={bonusMileage ? APP_COLORS.VELMORA_BLUE : undefined}>
              {offer && printKilometres((offer.limit_mileage ?? 0) * duration, getLocale)}
            </TextVelmora>
          </OfferFact>
        </>
      }
      total={<Total sum={price}>{`${duration} * ${perDay} =`.replaceAll(' ', NBSP)}</Total>}
      isSending={isSending}
      onContinue={goOn}
      onChooseAnother={props.navigation.goBack}
    >
      {options.some(({ enable }) => enable) && (
        <OptionList
          isPale
          options={options}
          choice={choice}
          // Of a child's seat alone there can be several, and nothing else is chosen here.
          getMost={({ last_id, max_count = Infinity }) => (last_id === 1 ? max_count : 0)}
        />
      )}
    </OptionsPage>
  );
}
