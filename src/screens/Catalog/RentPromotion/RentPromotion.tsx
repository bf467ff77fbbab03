/*
 * Shows the films and pictures of one model in a single list, with a note above them and a button
 * back below. getItems fetches both kinds and merges them by their sort values, and useAnswer
 * gives RentPromotion either that list or the state of the loading. A freedom order adds a block
 * about new cars to the header.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';

import { getPromotionData } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedom } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { ListPage } from '@/shared/pages/ListPage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { PromotionItem } from './PromotionItem';

/** Films and pictures that present a model. */
export function RentPromotion({ navigation, route }: ScreenProps<'RentPromotion'>) {
  // The route carries a whole model object, but only its model string is used. A string compares
  // by value, so it makes a steady dependency for useAnswer.
  const { model } = route.params.model;
  const isFreedom = isTariffFreedom(useKept(useAppSelector(({ order }) => order.typeOrder)));
  const { answer: items, ...loading } = useAnswer(() => getItems(model), [model]);
  if (loading.problem) return <Loading {...loading} />;
  // The header is there from the start, as the loading part takes the place of the empty list
  // below it. Once items is an array the loading part is gone, so a model without items keeps just
  // the header and the button. The index in the key keeps items with the same path apart.
  return (
    <ListPage
      data={items}
      keyExtractor={({ video, path }, index) => `${video ?? path}_${index}`}
      ListHeaderComponent={
        <View>
          {isFreedom && <NewCar />}
          <View style={styles.note}>
            <Icon of={TriangleAlert} size={16} color={APP_COLORS.GREY_4} />
            <TextVelmora
              font="VelmoraSansHeadRegular"
              size={14}
              lineHeight={20}
              locale="properties_car_may_vary_depending_on_configuration"
              color={APP_COLORS.GREY_4}
              style={styles.noteText}
            />
          </View>
        </View>
      }
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={items ? undefined : <LoadingPart {...loading} />}
      renderItem={({ item }) => <PromotionItem item={item} />}
      contentContainerStyle={styles.page}
      bottom={<StepButton kind="out" locale="back" onPress={navigation.goBack} />}
    />
  );
}

/** What counts as a new car in a subscription. */
const NewCar = () => (
  <View style={styles.newCar}>
    <TextVelmora look="dialogTitle" locale="freedom_new_car_info_title" />
    <TextVelmora font="VelmoraSansHeadRegular" size={16} lineHeight={22} locale="freedom_new_car_info_text" />
  </View>
);

/**
 * Resolves to a list or to the failed answer itself, which is passed on unchanged so that
 * useAnswer can deal with it.
 */
async function getItems(model: string) {
  const page = await getPromotionData(model);
  if (page === null) return []; // there is nothing about this model
  if (!isGoodAnswer(page)) return page;
  // Spreading makes a new array, so sorting in place leaves the answer as it was. Films with sort
  // 1 and 4 and a picture with 2 come out as film, picture, film; at equal values the films stay
  // first, as the sort is stable.
  return [...(page.videos ?? []), ...(page.images__ ?? [])].sort((one, other) => one.sort - other.sort);
}

/**
 * Without side padding the items reach both edges; the note and the block about new cars bring
 * their own.
 */
const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(8), paddingHorizontal: 0, paddingTop: 0 },
  header: { marginBottom: 0 },
  newCar: {
    gap: scaleHorizontal(8),
    padding: scaleHorizontal(16),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(12),
  },
  noteText: { flex: 1 },
});
