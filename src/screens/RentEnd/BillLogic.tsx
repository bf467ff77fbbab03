/*
 * Joins the bill's data from `useBill` with its view, `Bill`, for any kind of rent. The caller
 * supplies how a bill is fetched and how it is turned into rows. Until there is a bill, a loading
 * view or a failure window is shown; afterwards the button settles the bill, by way of the refund
 * window if one is due. The home button in the header works throughout and warns while the rent
 * still goes on.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { Answer } from '@/api/answers';
import type { VehicleId } from '@/api/VehicleId';
import { dropOrderAndGoHome } from '@/navigation/dropOrderAndGoHome';
import { NavigationService } from '@/navigation/NavigationService';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { NavHome } from '@/shared/header/NavHome';
import { Loading } from '@/shared/Loading';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { Bill } from './Bill/Bill';
import type { BillLine } from './Bill/Bill';
import { RefundModal } from './RefundModal';
import { useBill } from './useBill';
import type { RentBill } from './useBill';

/**
 * `Settlement` ties the callbacks together: what `getBill` brings is what `getLines` and
 * `isForced` receive.
 */
type BillLogicProps<Settlement extends RentBill> = {
  getBill: (vehicleID: VehicleId) => Promise<Answer<Settlement>>;
  /** What a rent has left behind that has ended before. */
  leftBill?: Settlement;
  getLines: (bill: Settlement, getLocale: GetLocale) => BillLine[];
  isForced?: (bill: Settlement) => boolean;
  /** A refund is explained before the rent ends. */
  explainsRefund?: boolean;
};

/** The bill of either kind of rent, from its first request to the payment. */
export function BillLogic<Settlement extends RentBill>({
  getBill,
  leftBill,
  getLines,
  isForced,
  explainsRefund = false,
}: BillLogicProps<Settlement>) {
  const { getLocale } = useLocale();
  const { bill, stage, loading, news, settle, isRunning } = useBill(getBill, leftBill);
  const [isRefundExplained, setIsRefundExplained] = useState(false);
  // An end that is under way is told by itself.
  useWayHome(
    Boolean(bill?.total_price) && stage === 'running' && news !== 'rent_may_have_ended' && !isRunning,
  );

  // This return has to stay below the hooks, as React needs the same ones called on each render.
  // The failure window gives way to news, which the loading view tells instead.
  if (!bill)
    return (
      <>
        <Loading {...loading} why={news} />
        <ModalWindow
          modalVisible={loading.problem === 'failed' && !news}
          title={getLocale('something_went_wrong')}
          text={getLocale('bill_is_unknown')}
          buttonText={getLocale('ok')}
          onButtonPress={() => NavigationService.reset('RentGoing')}
        />
      </>
    );

  const { total_price: totalPrice, total_refund: refund = 0 } = bill;
  return (
    <>
      <Bill
        expired={isForced?.(bill)}
        stage={stage}
        news={news}
        data={getLines(bill, getLocale)}
        totalPrice={totalPrice}
        refund={refund}
        pending={isRunning}
        onButtonPress={() => {
          // Only a bill with nothing to pay and something to return takes the detour: 0 and 5000
          // open the window, 700 and 5000 settle at once.
          if (explainsRefund && totalPrice === 0 && refund !== 0) setIsRefundExplained(true);
          else void settle();
        }}
      />
      <RefundModal
        visible={isRefundExplained}
        refund={refund}
        onClose={() => setIsRefundExplained(false)}
        onConfirm={() => {
          // The window closes before settling starts, so that progress and news are seen on the
          // bill itself.
          setIsRefundExplained(false);
          void settle();
        }}
      />
    </>
  );
}

/** Whoever goes home without paying may think that the rent is over. */
function useWayHome(isRentGoingOn: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  // An effect event sees the latest `isRentGoingOn`, although the header button is set only once.
  // A plain closure would keep the value of the first render, when the bill may not have come yet.
  const goHome = useEffectEvent(() => {
    if (isRentGoingOn)
      toast.showLong(getLocale('the_subscription_will_be_completed_after_payment_of_the_additional_costs'));
    // The warning doesn't hold anybody back: the order is dropped and home opens either way.
    dispatch(dropOrderAndGoHome());
  });
  useEffect(
    () => navigation.setOptions({ headerRight: () => <NavHome onPress={() => goHome()} /> }),
    [navigation],
  );
}
