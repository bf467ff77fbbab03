/*
 * Turns the bill of an ended rent into the screen its `type` asks for, by a reset that puts this
 * screen in place of the open ones. An unknown kind opens nothing and gives false, which tells the
 * caller that the customer still has to be led somewhere.
 */
import type { EndSessionDebt } from '@/api/rentEnd';
import { END_SESSION_TYPES } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';

/** Opens the bill that an ended rent has left behind. False for a kind that has no screen. */
export function openBill(bill: EndSessionDebt): boolean {
  const { type, session_id: sessionID, debt_cancel, debt_mileage } = bill;

  switch (type) {
    case END_SESSION_TYPES.END_FREEDOM:
      // The previous route is read while the parameters are built, so before the reset takes it
      // away.
      NavigationService.reset('BillLogicFreedom', {
        previousRoute: NavigationService.getPreviousRouteName(),
        price: bill.total_price,
        refund: bill.refund,
        start: bill.date_start,
        end: bill.date_end,
        sessionID,
        chargeCancelFine: debt_cancel?.price ?? 0,
        chargeMileage: debt_mileage?.price ?? 0,
        chargeMileageDetails: debt_mileage?.details,
      });
      return true;

    case END_SESSION_TYPES.END_COUNTRY:
      NavigationService.reset('BillLogicCountry', { endSessionDebt: bill });
      return true;

    case END_SESSION_TYPES.DEBT_CANCEL_RENT: {
      // A price of 5000 and a fine of 700 give refund '5000', fine '700' and total '4300'. A fine
      // of 0 becomes null, not '0'.
      const { vehicle_price = 0, fine = 0 } = debt_cancel ?? {};
      NavigationService.reset('SubscribeCancel', {
        endSessionDebt: bill,
        sessionID,
        refund: String(vehicle_price),
        fine: fine ? String(fine) : null,
        totalPrice: String(vehicle_price - fine),
        isDebt: true,
      });
      return true;
    }

    default:
      return false;
  }
}
