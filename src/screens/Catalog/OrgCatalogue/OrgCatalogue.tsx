/*
 * Lists the models for companies with the most available first and sorts out what a press means.
 * An available model leads to its trims; one with availability 0 opens a dialog that offers the
 * notification page instead. The chosen model travels in the route params, not in the store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import { getFreedomModels } from '@/api/orgCatalog';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { ListPage } from '@/shared/pages/ListPage';
import { useAnswer } from '@/shared/useAnswer';
import { scaleVertical } from '@packages/scaling';

import { getPriced } from '../getPriced';
import { ModelCard } from '../ModelCard';
import { NotifyModal } from '../NotifyModal';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';

/** The models that companies can rent. */
export function OrgCatalogue({ navigation }: ScreenProps<'OrgCatalogue'>) {
  const { answer: models, ...loading } = useAnswer(
    () => getFreedomModels(ORG_PRODUCT, ORG_USER_TYPE).then(getPriced),
    [],
  );
  // Holds the unavailable model that was pressed, and keeps the dialog open as long as it is set.
  const [missing, setMissing] = useState<CatalogModel>();

  function choose(model: CatalogModel) {
    if (model.availability === 0) setMissing(model);
    else navigation.navigate('OrgModelFuelList', { model });
  }

  function askForNotification() {
    // Closes the dialog, so it isn't open on return. The next line still sees the model, because a
    // state setter changes the value only for the next render.
    setMissing(undefined);
    navigation.navigate('NotifyAboutCar', { car: missing });
  }

  // An empty list passes this check and reaches EmptyList below.
  if (!models) return <Loading {...loading} />;
  // Sorts a copy, since sort would reorder the loaded answer itself. Availabilities 0, 5, 3 become
  // 5, 3, 0.
  return (
    <>
      <ListPage
        data={[...models].sort((one, other) => other.availability - one.availability)}
        keyExtractor={({ model, model_id }) => `${model}${model_id}`}
        ListEmptyComponent={<EmptyList locale="no_available_cars" />}
        renderItem={({ item }) => (
          <ModelCard isLegalEntity item={item} navigation={navigation} onPress={choose} />
        )}
        contentContainerStyle={styles.list}
      />
      <NotifyModal
        modalVisible={missing !== undefined}
        modalClose={() => setMissing(undefined)}
        onNotify={askForNotification}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: scaleVertical(14) } });
