/*
 * Lists the colours of the chosen trim and hands a press on a card to useColorChoice. The colours
 * are loaded from the order in the store, and the customer's own rents beside them, for the notice
 * above the list and for the choice. What the choice comes back with is drawn over the list: a
 * loader while its checks run, and at most one dialog, because obstacle is a single value.
 * Cancelling a dialog forgets the obstacle, while the notice and the rent dialog share the way
 * back to the rent.
 */
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { getModelColors } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { freedomModelColorsAbout } from '@/api/vehicles';
import { getIsYearPromotionMoreThenHalfYear } from '@/base/promotions';
import { DebtsDialog } from '@/shared/dialogs/DebtsDialog';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Loading } from '@/shared/Loading';
import { Loader } from '@/shared/loading/Loader';
import { EmptyList } from '@/shared/pages/EmptyList';
import { ListPage } from '@/shared/pages/ListPage';
import { useAnswer } from '@/shared/useAnswer';
import { useCarPage } from '@/shared/useCarPage';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getOffers } from '../getOffers';
import { ModelColorCard } from '../ModelColorCard';
import { PreOrderModal } from '../PreOrderModal';
import { RentGoingDisclaimer } from '../RentGoingDisclaimer';
import { useReturnToRent } from '../useReturnToRent';
import { useColorChoice } from './useColorChoice';
import { useOwnRents } from './useOwnRents';

/** The colours of the chosen trim. From here on the customer orders, so much is checked at a press. */
export function RentModelColorList() {
  const { getLocale } = useLocale();
  const store = useStore<RootState>();
  // The state is read when the loading starts and is no dependency. choose writes colour and price
  // to the order, so depending on the order would load the list again at a press.
  const { answer: colors, ...loading } = useAnswer(() => getColors(store.getState()), [store]);
  const ownRents = useOwnRents();
  const { choose, obstacle, forgetObstacle, acceptPreorder, isPassing } = useColorChoice(ownRents);
  const returnToRent = useReturnToRent();
  // Such a customer may order beside the running rent, so the notice is left out. Both conditions
  // have to hold.
  const mayBookNextRent = useAppSelector(
    (state) =>
      state.order.priorityRentAvailable &&
      getIsYearPromotionMoreThenHalfYear(selectFreedomYearPromotion(state)?.type),
  );
  const { openCarPage, awaited } = useCarPage((color: string) => {
    const { model, engine } = store.getState().order;
    return freedomModelColorsAbout(model?.model_id, engine?.engine_id, color);
  });

  // Only a missing answer ends here. An empty array is truthy and goes on to the list, which then
  // shows EmptyList.
  if (!colors) return <Loading {...loading} />;
  return (
    <>
      <ListPage
        data={colors}
        keyExtractor={({ color }, index) => `${color}_${index}`}
        ListHeaderComponent={
          ownRents.length > 0 && !mayBookNextRent ? (
            <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />
          ) : undefined
        }
        ListEmptyComponent={<EmptyList locale="no_available_cars" />}
        renderItem={({ item }) => (
          <ModelColorCard
            modelColor={item}
            onCardPress={() => choose(item)}
            onCarPhotoButtonPress={() => openCarPage(item.color)}
            isPhotoPending={awaited?.includes(item.color)}
          />
        )}
        contentContainerStyle={styles.list}
        initialNumToRender={3}
        windowSize={4}
      />
      {isPassing && <Loader isTranslucent />}
      <PreOrderModal
        modalVisible={obstacle === 'preorder'}
        modalClose={forgetObstacle}
        onMainButtonPress={acceptPreorder}
        onTransparentButtonPress={forgetObstacle}
      />
      <ModalWindow
        modalVisible={obstacle === 'rent'}
        modalClose={forgetObstacle}
        title={getLocale('cant_create_new_session')}
        text={getLocale('rent_is_active')}
        buttonText={getLocale('back_to_rent')}
        onButtonPress={returnToRent}
        transparentButtonText={getLocale('cancel')}
        onTransparentButtonPress={forgetObstacle}
      />
      {obstacle === 'debts' && <DebtsDialog onClose={forgetObstacle} />}
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: scaleHorizontal(10) } });

/**
 * An answer that is not good is returned as it is, so that useAnswer can tell a failure from an
 * empty list.
 */
async function getColors({ order, profile }: RootState) {
  const { model, typeOrder, engine } = order;
  // With an incomplete order nothing is requested, and the page says that there are no cars.
  if (!model || !typeOrder || !engine) return [];
  const colors = await getModelColors(model, typeOrder, engine, profile.userCity ?? undefined);
  return isGoodAnswer(colors) ? getOffers(colors, order) : colors;
}
