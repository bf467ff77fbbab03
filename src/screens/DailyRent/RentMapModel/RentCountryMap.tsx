/*
 * Lays out one screen in layers: the map at the bottom, the loading state or the model cards over
 * it, then the top bar and the dialogs. The hook useRentCountryMap supplies the loaded cars, the
 * notice, the offer and the actions, and the component passes them down. The cards get their
 * models and callbacks through the context, while the map and the cards read from the store which
 * model and dealership are chosen.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { DebtsDialog } from '@/shared/dialogs/DebtsDialog';
import { Loader } from '@/shared/loading/Loader';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { RentCountryMapClustered } from './RentCountryMapClustered';
import { RentCountryMapContext } from './RentCountryMapContext';
import { RentCountryMapLoading } from './RentCountryMapLoading';
import { RentCountryMapModal } from './RentCountryMapModal';
import { RentCountryMapModalAgree } from './RentCountryMapModalAgree';
import { RentCountryMapModels } from './RentCountryMapModels';
import { RentCountryMapTopBar } from './RentCountryMapTopBar';
import { RentCountryMapTopBarDC } from './RentCountryMapTopBarDC';
import { useRentCountryMap } from './useRentCountryMap';

/** Which car is rented by the day, and where it is handed over. */
export function RentCountryMap(props: ScreenProps<'RentMapModel'>) {
  const { top } = useSafeAreaInsets();
  // Without a value for COUNTRY this is undefined, and the terms dialog then counts 0 extra
  // kilometres.
  const dailyBonusMileage = useAppSelector(selectPromoBonusMileage)?.COUNTRY;
  const { from, till, cars, loading, notice, offer, isPassing, ...actions } = useRentCountryMap(props);
  // An empty list counts as no models: the map stays, without cards or whereabouts. The loading
  // layer depends on cars alone, so an empty answer still ends it.
  const hasModels = cars && cars.models.length > 0;

  // Later layers cover earlier ones. The full Loader is left out while an offer is open, because
  // the terms dialog shows the wait on its own button.
  return (
    <View style={styles.page}>
      <RentCountryMapClustered
        dealerships={cars?.dealerships ?? NONE}
        customer={cars?.customer}
        onPressMarker={actions.chooseDealership}
      />
      {!cars && <RentCountryMapLoading {...loading} />}
      {hasModels && (
        <RentCountryMapContext
          value={{
            models: cars.models,
            onChangeModel: actions.chooseModel,
            onShowModal: actions.showNotice,
            onShowModalAgree: actions.showTerms,
          }}
        >
          <RentCountryMapModels bonusMileage={props.route.params?.bonusMileage} />
        </RentCountryMapContext>
      )}
      <View style={[styles.top, { top: top + scaleVertical(4) }]}>
        <RentCountryMapTopBar selectedFrom={from} selectedTill={till} onBack={props.navigation.goBack} />
        {hasModels && <RentCountryMapTopBarDC whereabouts={cars.whereabouts} />}
      </View>

      {isPassing && !offer && <Loader isTranslucent />}
      <RentCountryMapModal notice={notice} onClose={actions.closeNotice} />
      <RentCountryMapModalAgree
        model={offer?.model}
        isPassing={isPassing}
        dailyBonusMileage={dailyBonusMileage}
        onAgree={actions.acceptTerms}
        onClose={actions.closeTerms}
      />
      {actions.hasDebts && <DebtsDialog onClose={actions.forgetDebts} />}
    </View>
  );
}

/**
 * One shared array: a new one at each render would count as changed dealerships and make the map
 * work out its places again.
 */
const NONE: never[] = [];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE, overflow: 'hidden' },
  top: { position: 'absolute', right: 0, left: 0, gap: scaleHorizontal(8), pointerEvents: 'box-none' },
});
