import { useCallback, useMemo, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import type { TariffId } from '@/base/tariffs';
import { _navigator } from '@/navigation/NavigationService';
import { checkCanCreateSession } from '@/shared/checkCanCreateSession';
import { tellIfOffline } from '@/shared/tellIfOffline';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { setOrderTypeOrder } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useLocale } from '@packages/localisation';

import type { DebtsDialogProps } from './DebtsDialog';
import { openTariff } from './openTariff';
import { ProductItemContext } from './ProductItemContext';
import type { ProductItems } from './ProductItemContext';

type ProductItemProviderProps = Partial<Omit<ProductItems, 'onPressProductItem'>> & { children: ReactNode };

/** Lets the tariff cards inside it begin a booking, unless the customer has something to pay first. */
export function ProductItemProvider({
  reloadNeeded = false,
  setReloadNeeded = noReload,
  children,
}: ProductItemProviderProps) {
  const store = useStore<RootState>();
  const { getLocale } = useLocale();
  const isPending = useRef(false);
  const [hasDebts, setHasDebts] = useState(false);

  const onPressProductItem = useCallback(
    async (id: TariffId) => {
      store.dispatch(setOrderTypeOrder(id));
      const mustAsk = selectIsAuthorized(store.getState());
      if (mustAsk) void tellIfOffline(getLocale);
      if (isPending.current) return;
      const place = _navigator.getCurrentRoute()?.key;
      isPending.current = true;
      const mayRent = !mustAsk || (await checkCanCreateSession());
      isPending.current = false;

      // The customer has gone on, or was sent away because the service has blocked them.
      if (_navigator.getCurrentRoute()?.key !== place) return;
      // Another card may have been pressed meanwhile: the catalog shows the last one's cars.
      if (mayRent) openTariff(store.getState().order.typeOrder);
      else setHasDebts(true);
    },
    [store, getLocale],
  );

  // Every card is drawn anew when this value changes.
  const items = useMemo(
    () => ({ onPressProductItem, reloadNeeded, setReloadNeeded }),
    [onPressProductItem, reloadNeeded, setReloadNeeded],
  );
  return (
    <ProductItemContext value={items}>
      {children}
      {hasDebts && <DebtsDialog onClose={() => setHasDebts(false)} />}
    </ProductItemContext>
  );
}

const DebtsDialog = loadWhenDrawn<DebtsDialogProps>(() => require('./DebtsDialog').DebtsDialog);

const noReload = () => undefined;
