import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useStore } from 'react-redux';

import type { CountryDealership, CountryModel } from '@/api/dealerships';
import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { toUnixSeconds } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { checkCanCreateSession } from '@/shared/checkCanCreateSession';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { useAnswer } from '@/shared/useAnswer';
import { useGate } from '@/shared/useGate';
import { useOnReturn } from '@/shared/useOnReturn';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { setSelectedDealership, setSelectedModel } from '@/store/mapCountry/mapCountrySlice';
import { setOrderOptions } from '@/store/order/orderSlice';
import { selectUserCity, selectUserTimezone } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { filterDealershipsByCar, getItemFromId } from './countryMapRules';
import { findCars } from './findCars';
import type { CountryMapNotice } from './RentCountryMapContext';
import { toFullHour } from './rentPeriod';

const NO_CARS: CountryMapNotice = { localeText: 'wrong_dates_text', needBack: true };
const HAS_RENT: CountryMapNotice = { localeText: 'rent_is_active', isWarning: true };

/** The car that the customer has chosen, and where it stands. */
type Offer = { model: CountryModel; park: CountryDealership };

export function useRentCountryMap({ navigation, route }: ScreenProps<'RentMapModel'>) {
  const { selectedFrom, selectedTill, typeOrder } = route.params ?? {};
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const timezone = useAppSelector(selectUserTimezone);
  const city = useAppSelector(selectUserCity);
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { getLocale } = useLocale();
  const { pass, isPassing } = useGate();

  // Without dates it is the present hour, which has to stay the same while the page is open.
  const [from, till] = useMemo(
    () => [toFullHour(selectedFrom, timezone), toFullHour(selectedTill, timezone)],
    [selectedFrom, selectedTill, timezone],
  );

  const {
    answer: cars,
    reload,
    ...loading
  } = useAnswer(() => findCars(from, till, timezone, city), [from, till, timezone, city]);
  const { models = [], dealerships = [] } = cars ?? {};
  const { answer: rents = [] } = useAnswer(
    async () => (isAuthorized ? getActiveDrivings() : []),
    [isAuthorized],
  );
  const hasOwnRent = getOwnRents(rents).length > 0;

  /** `null` once it has been read. */
  const [notice, setNotice] = useState<CountryMapNotice | null>();
  const shownNotice = notice === undefined && cars?.models.length === 0 ? NO_CARS : notice;
  const [hasDebts, setHasDebts] = useState(false);
  const [offer, setOffer] = useState<Offer>();
  // A sign-in, or whatever else has to come first, would lie under the dialog.
  useEffect(() => navigation.addListener('blur', () => setOffer(undefined)), [navigation]);

  // Meanwhile somebody else may have taken a car.
  useOnReturn((to) => {
    if (to !== 'screen') return;
    dispatch(setOrderOptions(null)); // a car is chosen anew, and so are its extras
    setNotice((shown) => shown ?? undefined);
    reload();
  });

  /** What has been chosen stays so as long as it is free. */
  const keepChoice = useEffectEvent(() => {
    const { selectedModelId, selectedDealershipId } = store.getState().mapCountry;
    const model = getItemFromId(models, selectedModelId);
    if (!model) return chooseModel(0);
    dispatch(setSelectedModel(model));
    if (!chooseDealership(selectedDealershipId)) dispatch(setOrderOptions(null)); // that car is taken
  });
  useEffect(() => {
    if (cars) keepChoice();
  }, [cars]);

  function chooseModel(index: number) {
    setOffer(undefined);
    dispatch(setOrderOptions(null)); // they were chosen for the car before
    dispatch(setSelectedModel(models[index] ?? null));
  }

  function chooseDealership(id: string | null) {
    const { selectedModel } = store.getState().mapCountry;
    // A marker that is pressed while the cards move on may belong to the model before.
    const dealership = getItemFromId(filterDealershipsByCar(dealerships, selectedModel?.enum ?? ''), id);
    if (dealership) dispatch(setSelectedDealership(dealership));
    return Boolean(dealership);
  }

  /** The dialog keeps what it was opened for. */
  function showTerms() {
    const { selectedModelId, selectedDealershipId } = store.getState().mapCountry;
    const model = getItemFromId(models, selectedModelId);
    const park = getItemFromId(dealerships, selectedDealershipId);
    if (!model || !park) return;
    APP_ANALYTIC_EVENTS.dealer_chosen(park.enum);
    if (hasOwnRent) setNotice(HAS_RENT);
    else setOffer({ model, park });
  }

  function acceptTerms() {
    if (!offer) return;
    const start = toUnixSeconds(from, timezone);
    pass(() => {
      // The check of documents can take days.
      if (tellPassedStart(start, 'daily', getLocale)) return navigation.navigate('RentCalendarCountry');
      navigation.navigate('RentCountryOptions', {
        ...offer,
        typeOrder,
        selectedFrom: start,
        selectedTill: toUnixSeconds(till, timezone),
        price: offer.model.result_price,
        duration: offer.model.duration,
      });
    }, checkCustomer);
  }

  /** Guests tell only after the terms who they are. */
  async function checkCustomer() {
    const [answer, mayRent] = await Promise.all([getActiveDrivings(), checkCanCreateSession()]);
    const isRenting = isGoodAnswer(answer) && getOwnRents(answer).length > 0;
    const isRefused = isRenting || mayRent === false;
    if (!isRefused) return isGoodAnswer(answer) ? mayRent : undefined; // without the rents, nobody knows

    if (navigation.isFocused()) {
      setOffer(undefined);
      if (isRenting) setNotice(HAS_RENT);
      else setHasDebts(true);
    }
    return false;
  }

  function closeNotice() {
    setNotice(null);
    if (shownNotice?.needBack) navigation.goBack();
  }

  return {
    from,
    till,
    cars,
    loading,
    notice: shownNotice,
    showNotice: setNotice,
    closeNotice,
    chooseModel,
    chooseDealership,
    showTerms,
    offer,
    closeTerms: () => setOffer(undefined),
    acceptTerms,
    isPassing,
    hasDebts,
    forgetDebts: () => setHasDebts(false),
  };
}
