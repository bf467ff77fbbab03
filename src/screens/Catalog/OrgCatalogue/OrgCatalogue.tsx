import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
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
  const { answer: catalogue, ...loading } = useAnswer(getCatalogue, []);
  const [missing, setMissing] = useState<CatalogModel>();

  function choose(model: CatalogModel) {
    if (model.availability === 0) setMissing(model);
    else navigation.navigate('OrgModelFuelList', { model });
  }

  function askForNotification() {
    setMissing(undefined);
    navigation.navigate('NotifyAboutCar', { car: missing });
  }

  if (!catalogue) return <Loading {...loading} />;
  return (
    <>
      <ListPage
        data={catalogue}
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

async function getCatalogue() {
  const models = getPriced(await getFreedomModels(ORG_PRODUCT, ORG_USER_TYPE));
  return isGoodAnswer(models)
    ? [...models].sort((one, other) => other.availability - one.availability)
    : models;
}

const styles = StyleSheet.create({ list: { gap: scaleVertical(14) } });
