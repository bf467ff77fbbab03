/*
 * Lists the trims of the chosen model and moves the customer on to the colours. A press on a trim
 * runs choose, which either navigates at once or opens the pre-order question; acceptPreorder
 * records the consent in the order slice and then navigates. The open question is local state,
 * while the consent lives in the store, so it outlasts this component.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import type { CatalogEngine } from '@/api/catalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { useKept } from '@/shared/useKept';
import { setOrderPreorderInfoNotified } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleVertical } from '@packages/scaling';

import { getOffers } from '../getOffers';
import { OrderedModelTrims } from '../OrderedModelTrims';
import { PreOrderModal } from '../PreOrderModal';
import { useBonusMileage } from '../useBonusMileage';

/** The trims of the chosen model. */
export function RentModelFuelList({ navigation }: ScreenProps<'RentModelFuelList'>) {
  const store = useStore<RootState>();
  const bonus = useBonusMileage(useKept(useAppSelector(({ order }) => order.typeOrder)));
  const [isPreorderAsked, setIsPreorderAsked] = useState(false);
  const closeQuestion = () => setIsPreorderAsked(false);

  // Any availability other than 0 leads straight on with the trim as the model parameter. At 0 the
  // consent decides: given earlier, it leads on without a parameter, otherwise the question opens.
  // The consent is read from the store at the press, so an answer given on the models list counts
  // here too.
  function choose(trim: CatalogEngine) {
    APP_ANALYTIC_EVENTS.trim_chosen();
    if (trim.availability !== 0) navigation.navigate('RentModelColorList', { model: trim });
    else if (store.getState().order.preorderInfoNotified) navigation.navigate('RentModelColorList');
    else setIsPreorderAsked(true);
  }

  function acceptPreorder() {
    closeQuestion();
    store.dispatch(setOrderPreorderInfoNotified(true));
    navigation.navigate('RentModelColorList');
  }

  return (
    <>
      <OrderedModelTrims select={getOffers} onChosen={choose}>
        {bonus && <BonusMileageLabel {...bonus} style={styles.bonus} />}
      </OrderedModelTrims>
      <PreOrderModal
        modalVisible={isPreorderAsked}
        modalClose={closeQuestion}
        onMainButtonPress={acceptPreorder}
        onTransparentButtonPress={closeQuestion}
      />
    </>
  );
}

const styles = StyleSheet.create({ bonus: { marginBottom: scaleVertical(15) } });
