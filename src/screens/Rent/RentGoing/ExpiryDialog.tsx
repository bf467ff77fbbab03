/*
 * Opens one of two dialogs once the paid time of a rent is over, chosen by its tariff. The choice
 * is made anew at each render from the driving record, and closing only remembers which record was
 * dismissed.
 */
import { useState } from 'react';

import type { Driving } from '@/api/driving';
import { MODALS } from '@/base/MODALS';
import { isTariffCountry, isTariffMonthly } from '@/base/tariffs';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';

import { CountryOneHourTariffication } from './CountryOneHourTariffication';
import { isSubscriptionEnd } from './rentClock';
import { SubscribeExpired } from './SubscribeExpired';

type ExpiryDialogProps = { driving: Driving; dealerTimezone: number };

/** The paid time is over. Whoever closes it sees it again with the next record, until the next period is paid. */
export function ExpiryDialog({ driving, dealerTimezone }: ExpiryDialogProps) {
  // Holds the record itself, not an id: the comparison is by identity, so a newly loaded record
  // opens the dialog again even when its contents are equal.
  const [seen, setSeen] = useState<Driving>();
  const close = () => setSeen(driving);

  const openedModal = driving !== seen && isSubscribeEnd(driving, dealerTimezone);
  return (
    <>
      <ModalWindowFrame
        modalName={MODALS.FREEDOM_FINISH_EXPIRED}
        visibleState={openedModal === MODALS.FREEDOM_FINISH_EXPIRED}
        modalWindow={<SubscribeExpired modalClose={close} />}
        modalClose={close}
      />
      <ModalWindowFrame
        modalName={MODALS.COUNTRY_FINISH_EXPIRED}
        visibleState={openedModal === MODALS.COUNTRY_FINISH_EXPIRED}
        modalWindow={<CountryOneHourTariffication onButtonPress={close} />}
        modalClose={close}
      />
    </>
  );
}

function isSubscribeEnd(
  { type_order, payed_dates, all_dates, isAdditionalDriver }: Driving,
  timezone: number,
) {
  // Additional drivers get no dialog, whatever the dates.
  if (isAdditionalDriver || !isSubscriptionEnd(payed_dates?.date_end, timezone)) return null;
  if (isTariffCountry(type_order)) return MODALS.COUNTRY_FINISH_EXPIRED;
  // When the rent is paid up to its very end, the two dates are equal, no period is left to pay
  // and nothing opens.
  const hasNextPeriod = payed_dates && all_dates && payed_dates.date_end < all_dates.date_end;
  return isTariffMonthly(type_order) && hasNextPeriod ? MODALS.FREEDOM_FINISH_EXPIRED : null;
}
