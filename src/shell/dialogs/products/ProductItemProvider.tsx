/*
 * Gives the components inside it, through `ProductItemContext`, a press handler that records the
 * chosen tariff, checks whether the customer may rent, and then opens the tariff's screen or the
 * debts dialog. The handler reads the store at the moment of the press instead of subscribing to
 * it, so a change in the store does not render the provider again.
 */
import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';

import { TARIFFS } from '@/base/tariffs';
import type { TariffId } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import { checkCanCreateSession } from '@/shared/checkCanCreateSession';
import { ExtendedModal } from '@/shared/ExtendedModal';
import { ProlongationErrorModal } from '@/shared/ProlongationErrorModal';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { setOrderTypeOrder } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';

import { ProductItemContext } from './ProductItemContext';

/** Lets the tariff cards inside it begin a booking, unless the customer has something to pay first. */
export function ProductItemProvider({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  // A ref changes at once, without a render, so a second press sees it even before React has drawn
  // anything.
  const isPending = useRef(false);
  const [hasDebts, setHasDebts] = useState(false);

  async function onPressProductItem(id: TariffId) {
    store.dispatch(setOrderTypeOrder(id));
    if (isPending.current) return;
    isPending.current = true;
    // A guest goes straight on; `checkCanCreateSession` is asked only for a customer who is signed
    // in.
    const mayRent = !selectIsAuthorized(store.getState()) || (await checkCanCreateSession());
    isPending.current = false;
    if (mayRent) openTariff(id);
    else setHasDebts(true);
  }

  const closeDebts = () => setHasDebts(false);

  // Closes first, because `hasDebts` lives here and would keep the dialog open over the next
  // screen while this provider stays mounted.
  function leaveDebtsTo(route: 'FineList' | 'SOS') {
    closeDebts();
    NavigationService.navigate(route);
  }

  return (
    <ProductItemContext value={{ onPressProductItem, reloadNeeded: false, setReloadNeeded: () => undefined }}>
      {children}
      <ExtendedModal visible={hasDebts} animationType="fade" onRequestClose={closeDebts}>
        <ProlongationErrorModal
          title="seems_you_have_debt"
          text="you_have_debt_for_prev_session"
          showPrimaryButton
          primaryButtonText="go_to_debts"
          onPressPrimaryButton={() => leaveDebtsTo('FineList')}
          showSecondaryButton
          secondaryButtonText="call_to_support"
          onPressSecondaryButton={() => leaveDebtsTo('SOS')}
          onPressClose={closeDebts}
        />
      </ExtendedModal>
    </ProductItemContext>
  );
}

function openTariff(id: TariffId) {
  // The country tariff has a calendar of its own and hands over its id, while those in
  // `catalogTariffs` share the model list. Another id opens nothing.
  if (id === TARIFFS.COUNTRY.ID) NavigationService.navigate('RentCalendarCountry', { typeOrder: id });
  else if (catalogTariffs.includes(id)) NavigationService.navigate('RentModelList');
}

const catalogTariffs: TariffId[] = [TARIFFS.FREEDOM.ID, TARIFFS.VOZODERED.ID, TARIFFS.VAVOVA.ID];
