/*
 * Lists fines and recalculations, lets the customer pay one or open its details, and explains
 * cancelled charges in a dialog. The charges are loaded again on a return to the screen, after a
 * refused order, and when a route comes with needsUpdate. Paying asks for an order by the charge's
 * _id and opens DebtPayment with it, which leads back here with needsUpdate set.
 */
import Calculator from 'lucide-react-native/icons/calculator';
import Cctv from 'lucide-react-native/icons/cctv';
import { useEffect, useEffectEvent, useState } from 'react';

import { makeDebtOrder } from '@/api/payments';
import { DEBT_TYPES } from '@/base/payments';
import { formatMomentWithTime } from '@/base/phoneTime';
import type { ScreenProps } from '@/base/ScreenProps';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { printPlate } from '@/shared/texts/printPlate';
import { useAnswer } from '@/shared/useAnswer';
import { useGatewayOrder } from '@/shared/useGatewayOrder';
import { useOnReturn } from '@/shared/useOnReturn';
import { useReloadNeeded } from '@/shared/useReloadNeeded';
import { useLocale } from '@packages/localisation';

import { loadCharges } from '../loadCharges';
import type { FineListItem } from '../mergeFinesAndRecalculations';
import { PaidReceipt } from '../PaidReceipt';
import { PaymentCard } from '../PaymentCard';
import { PaymentList } from '../PaymentList';
import { printTitle } from '../printTitle';

/** Everything that the customer owes or has paid beside the rent itself. */
export function FineList({ navigation, route }: ScreenProps<'FineList'>) {
  const { getLocale, lang } = useLocale();
  const [isShowModalInfoCanceledPayment, setIsShowModalInfoCanceledPayment] = useState(false);
  // The screen may be opened without any params, hence the empty object.
  const { needsUpdate = false, onGoBack } = route.params ?? {};
  const { reloadNeeded, setReloadNeeded } = useReloadNeeded();
  // The reloadNeeded value is a dependency, so a change of it asks for the charges anew. That is a
  // way of its own beside `reload`, which serves returns and refused orders.
  const { answer: fines, reload, ...loading } = useAnswer(loadCharges, [reloadNeeded]);
  useOnReturn(reload);

  // After a payment the old list must not be seen again, not even when the new one can't be had.
  useEffect(() => {
    if (!needsUpdate) return;
    setReloadNeeded();
    // Lowered at once, so that the next payment raises it from false to true again. If it stayed
    // true, the effect would see no change and the second payment would not renew the list.
    navigation.setParams({ needsUpdate: false });
  }, [needsUpdate, setReloadNeeded, navigation]);

  // Reads the latest onGoBack whenever it is called, so the listener needn't be added again when
  // the params change. addListener gives back its own removal, which the effect returns as its
  // cleanup.
  const tellOpener = useEffectEvent(() => onGoBack?.());
  useEffect(() => navigation.addListener('beforeRemove', () => tellOpener()), [navigation]);

  const { pay, payingId } = useGatewayOrder(makeDebtOrder, {
    onOrder: (order) => navigation.navigate('DebtPayment', { order, debtType: DEBT_TYPES.FINE }),
    onRefused: reload,
  });

  function showDetails(item: FineListItem) {
    // A debtType marks a recalculation, and a charge without one is a fine. The icon in the list
    // is chosen by the same test.
    if (item.debtType) navigation.navigate('RecalculationDetails', { recalculationDetails: item });
    else navigation.navigate('FineDetails', { fineDetails: item });
  }

  if (!fines) return <Loading {...loading} />;
  const toggleModal = () => setIsShowModalInfoCanceledPayment(!isShowModalInfoCanceledPayment);
  // While an order is being made, payingId names its charge: that card alone is pending, but all
  // are disabled, so that no second order begins meanwhile. The index in the key keeps two charges
  // with the same _id apart. Date.parse gives milliseconds and the formatter is handed seconds, so
  // 1700000000000 becomes 1700000000. The vehicle is named only when both its model and its plate
  // are known.
  return (
    <>
      <PaymentList
        data={fines}
        keyExtractor={(item, index) => `payment-card-${index}-${item._id}`}
        renderItem={({ item, index }) => (
          <PaymentCard
            index={index}
            icon={item.debtType ? Calculator : Cctv}
            text={printTitle(item, { getLocale, lang })}
            vehicleInfo={
              item.vehicleModel &&
              item.vehicleLicense &&
              `${item.vehicleModel} [${printPlate(item.vehicleLicense)}]`
            }
            date={formatMomentWithTime(Date.parse(item.date_debt) / 1000)}
            price={item.price}
            status={item.status}
            debtID={item._id}
            paymentPending={item._id === payingId}
            disabled={payingId !== undefined}
            onButtonPressed={() => pay(item._id)}
            onDetailsPressed={() => showDetails(item)}
            toggleModalInfoCanceledPayment={toggleModal}
          />
        )}
        ListEmptyComponent={<EmptyList image={<PaidReceipt />} locale="no_fines_and_recalculates" />}
      />
      <ModalWindow
        modalVisible={isShowModalInfoCanceledPayment}
        modalClose={toggleModal}
        title={getLocale('charge_has_been_canceled')}
        text={getLocale('charge_has_been_canceled_by_carvesta')}
        buttonText={getLocale('close')}
        onButtonPress={toggleModal}
      />
    </>
  );
}
