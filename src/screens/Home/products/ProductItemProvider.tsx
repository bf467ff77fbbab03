/*
 * Gives the cards below it a press handler, the tariff at work and the reload flag through a
 * context. A press stores the tariff, asks the service whether a signed-in customer may rent, and
 * then opens the booking, the debts dialog or a message. Presses during that question only change
 * the stored tariff, which is read again once the answer is there.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import type { TariffId } from '@/base/tariffs';
import { _navigator } from '@/navigation/NavigationService';
import { checkCanCreateSession } from '@/shared/checkCanCreateSession';
import { tellFailure } from '@/shared/tellFailure';
import { useIsLate } from '@/shared/useIsLate';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { setOrderTypeOrder } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useLocale } from '@packages/localisation';
import { withoutWaiting } from '@packages/request';
import { toast } from '@platform/toast';

import { openTariff } from './openTariff';
import { ProductItemContext } from './ProductItemContext';
import type { ProductItems } from './ProductItemContext';

const REFUSAL = 'sorry_but_you_are_denied_use_of_the_service_the_security_service_has_rejected_your_request';

/**
 * Both may be left out, by places whose cards never need to load again.
 */
type ProductItemProviderProps = Partial<Pick<ProductItems, 'reloadNeeded' | 'setReloadNeeded'>> & {
  children: ReactNode;
};

/** Lets the tariff cards inside it begin a booking, unless the customer has something to pay first. */
export function ProductItemProvider({
  reloadNeeded = false,
  setReloadNeeded = noReload,
  children,
}: ProductItemProviderProps) {
  // The store itself, not a selector: the handler needs the state at the moment of the press, and
  // again after the wait.
  const store = useStore<RootState>();
  const { getLocale } = useLocale();
  // A ref, since a second press must see it at once and the handler must not change with it.
  const isPending = useRef(false);
  const [pressed, setPressed] = useState<TariffId>();
  // Set only once the press has lasted long enough to count as late, so quick answers show no sign
  // of waiting.
  const pendingItem = useIsLate(pressed !== undefined) ? pressed : undefined;
  const [hasDebts, setHasDebts] = useState(false);

  // Stable for `items` below.
  const onPressProductItem = useCallback(
    async (id: TariffId) => {
      // Comes before the check for a running press: if A is pressed and then B, B is stored and
      // the run begun by A opens B.
      store.dispatch(setOrderTypeOrder(id));
      setPressed(id);
      if (isPending.current) return;
      // The key belongs to this one visit of the screen, so the same route opened anew counts as
      // another place.
      const place = _navigator.getCurrentRoute()?.key;
      isPending.current = true;
      const mustAsk = selectIsAuthorized(store.getState());
      // Guests pass without a question. For others there are three outcomes: allowed, `false` for
      // debts, and no usable answer, which ends in a message.
      const mayRent = !mustAsk || (await withoutWaiting(checkCanCreateSession));
      isPending.current = false;
      setPressed(undefined);

      // The customer has gone on, or was sent away because the service has blocked them.
      if (_navigator.getCurrentRoute()?.key !== place) return;
      // Another card may have been pressed meanwhile: the catalog shows the last one's cars.
      const { order, profile } = store.getState();
      if (mayRent) openTariff(order.typeOrder, profile.origin);
      else if (mayRent === false) setHasDebts(true);
      else if (store.getState().appState.isRefusalSeen) toast.showLong(getLocale(REFUSAL));
      else await tellFailure(getLocale);
    },
    [store, getLocale],
  );

  // Every card is drawn anew when this value changes.
  const items = useMemo(
    () => ({ onPressProductItem, pendingItem, reloadNeeded, setReloadNeeded }),
    [onPressProductItem, pendingItem, reloadNeeded, setReloadNeeded],
  );
  // The dialog is mounted only while there are debts to tell of, so its code is not loaded before.
  return (
    <ProductItemContext value={items}>
      {children}
      {hasDebts && <DebtsDialog onClose={() => setHasDebts(false)} />}
    </ProductItemContext>
  );
}

const DebtsDialog = loadWhenDrawn(async () => (await import('@/shared/dialogs/DebtsDialog')).DebtsDialog);

/**
 * One function for all renders; a new one each time would change `items` and redraw every card.
 */
const noReload = () => undefined;
