import CalendarDays from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import MapPin from 'lucide-react-native/icons/map-pin';

import { formatDateWithoutTime, monthsBetween } from '@/base/days';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import type { ScreenProps } from '@/base/ScreenProps';
import { Total } from '@/shared/cards/Total';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { OfferFact } from '@/shared/options/OfferFact';
import { OptionList } from '@/shared/options/OptionList';
import { OptionsCost } from '@/shared/options/OptionsCost';
import { OptionsPage } from '@/shared/options/OptionsPage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { useOrgRentOptions } from './useOrgRentOptions';

/** The car that a company's rent would get, and what can be added to it. Its last step books the rent. */
export function OrgRentOptions(props: ScreenProps<'OrgRentOptions'>) {
  const { getLocale } = useLocale();
  const { answer, loading, offer, start, end, options, choice, isSending, ...rest } =
    useOrgRentOptions(props);

  const months = Math.round(monthsBetween(start, end));
  const price = offer ? offer.month_price : props.route.params.price;
  return (
    <>
      <OptionsPage
        answer={answer}
        loading={loading}
        picture={offer?.image && getSizedImageUrl(offer.image)}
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
        total={
          <>
            <OptionsCost sum={choice.cost} />
            {typeof price === 'number' && <Total sum={price} per="a_month" />}
          </>
        }
        isSending={isSending}
        onContinue={rest.goOn}
        onChooseAnother={() => props.navigation.navigate('OrgCatalogue')}
      >
        <OptionList
          options={options}
          choice={choice}
          getMost={({ max_count = 1 }) => Math.max(max_count, 1)}
        />
      </OptionsPage>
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
