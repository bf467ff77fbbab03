/*
 * Loads the models for the tariff and the city and shows them as cards under the banners. A press
 * on a card goes to useModelChoice, which navigates or names a question, and that name decides
 * which of the two dialogs is visible. While the answer is missing, Loading takes the place of
 * everything. An empty answer brings up a window of its own over the empty list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getModels } from '@/api/catalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedom, isTariffVozodered } from '@/base/tariffs';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Loading } from '@/shared/Loading';
import { Loader } from '@/shared/loading/Loader';
import { EmptyList } from '@/shared/pages/EmptyList';
import { ListPage } from '@/shared/pages/ListPage';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { ModelCard } from '../ModelCard';
import { NotifyModal } from '../NotifyModal';
import { PreOrderModal } from '../PreOrderModal';
import { useBonusMileage } from '../useBonusMileage';
import { filterCars } from './filterCars';
import { useCatalogBanners } from './useCatalogBanners';
import { useModelChoice } from './useModelChoice';

/** The models of the chosen monthly tariff. */
export function RentModelListFreedom({ navigation }: ScreenProps<'RentModelList' | 'RentModelListSummer'>) {
  const { getLocale } = useLocale();
  const typeOrder = useKept(useAppSelector((state) => state.order.typeOrder));
  const city = useAppSelector(selectUserCity);
  // Being allowed to book by priority narrows the list only on the freedom tariff; elsewhere the
  // flag is ignored and cars out of stock stay visible.
  const isPriority = useAppSelector((state) => state.order.priorityRentAvailable);
  const banners = useCatalogBanners(typeOrder);
  const bonus = useBonusMileage(typeOrder);
  // Both values that the request uses are in the dependency list; one left out could leave the
  // models of an earlier tariff or city on the screen.
  const { answer, ...loading } = useAnswer(() => getModels(typeOrder ?? '', city), [typeOrder, city]);
  // Remembers that the window about missing cars was closed. Without it the window could never go
  // away, since the answer stays empty.
  const [isEmptinessSeen, setIsEmptinessSeen] = useState(false);
  const { choose, questionAbout, forgetQuestion, acceptPreorder, askForNotification, isPassing } =
    useModelChoice(typeOrder);

  // This early return has to stay below all the hooks, because React needs the same hooks in the
  // same order at every render.
  if (!answer) return <Loading {...loading} />;
  const isFreedom = isTariffFreedom(typeOrder);
  // The list shows the filtered cars, but the window at the end looks at the unfiltered answer. If
  // the service sends one model with both counts at 0 and priority applies, the list is empty and
  // shows its own text, while the window stays shut because the answer's length is 1.
  return (
    <>
      <ListPage
        data={filterCars(answer, isPriority && isFreedom)}
        keyExtractor={({ model }) => model}
        ListHeaderComponent={banners}
        ListEmptyComponent={<EmptyList locale="no_available_cars" />}
        renderItem={({ item }) => (
          <ModelCard
            item={item}
            navigation={navigation}
            isFreedom={isFreedom}
            isVozodered={isTariffVozodered(typeOrder)}
            {...bonus}
            onPress={choose}
          />
        )}
        contentContainerStyle={styles.list}
        ListHeaderComponentStyle={styles.banners}
        initialNumToRender={3}
        maxToRenderPerBatch={1} // more than one card at a time makes a slow phone stumble
        windowSize={4}
      />
      {isPassing && <Loader isTranslucent />}
      <NotifyModal
        modalVisible={questionAbout === 'notification'}
        modalClose={forgetQuestion}
        onNotify={askForNotification}
      />
      <PreOrderModal
        modalVisible={questionAbout === 'preorder'}
        modalClose={forgetQuestion}
        onMainButtonPress={acceptPreorder}
        onTransparentButtonPress={forgetQuestion}
      />
      <ModalWindow
        modalVisible={answer.length === 0 && !isEmptinessSeen}
        modalClose={() => setIsEmptinessSeen(true)}
        title={getLocale('country_not_available_cars_title')}
        text={getLocale('country_not_available_cars_text')}
        buttonText={getLocale('ok')}
        onButtonPress={() => {
          // The button hides the window and leaves the screen, whereas modalClose only hides it
          // and leaves the customer with the empty list.
          setIsEmptinessSeen(true);
          navigation.goBack();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: scaleVertical(14) },
  banners: { marginBottom: 0 },
});
