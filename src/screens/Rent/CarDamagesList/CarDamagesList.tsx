/*
 * Loads the damages of the profile's vehicle and, separately, the rent that it is taken in. The
 * list waits until both have settled, but only the damages are indispensable: without a rent the
 * band above is left out. The button for a new damage is there in every state, and carries the
 * vehicle on to the next screens.
 */
import { StyleSheet } from 'react-native';

import { getCarDamages, getDamagePhotoUrl } from '@/api/damages';
import type { CarDamage } from '@/api/damages';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { ListPage } from '@/shared/pages/ListPage';
import { Row } from '@/shared/rows/Row';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';

import { DamagePhotos } from '../DamagePhotos';
import { DamagePicture } from '../DamagePicture';
import { DAMAGE_CATEGORIES } from '../DAMAGES';
import { useTakenRent } from '../useTakenRent';
import { VehicleBand } from '../VehicleBand';

/** The damages that the car has already, so that nobody pays for them later. */
export function CarDamagesList({ navigation }: ScreenProps<'CarDamagesList'>) {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { answer: damages, ...loading } = useAnswer(() => getCarDamages(vehicleID), [vehicleID]);
  const { answer: driving, isPending, problem } = useTakenRent();
  // 'over', no answer and a rent without a vehicle all end as null, which the next screen gets as
  // its param.
  const vehicle = (driving !== 'over' && driving?.vehicle) || null;
  // The car stands above the list: it would push it away.
  const isLoaded = damages && (driving || !isPending);
  // Built before the early return, as it is also the way out while loading or after a failure;
  // there it is of the 'side' kind.
  const addButton = (
    <StepButton
      kind={isLoaded ? 'next' : 'side'}
      locale="add_damage"
      onPress={() => navigation.navigate('CarDamageAddCategories', { vehicle })}
    />
  );
  // A problem with the damages goes before one with the rent.
  if (!isLoaded) return <Loading {...loading} problem={loading.problem ?? problem} wayOut={addButton} />;

  return (
    <ListPage
      top={vehicle && <VehicleBand vehicle={vehicle} />}
      bottom={damages.length === 0 && addButton}
      data={damages}
      keyExtractor={(_damage, index) => String(index)}
      renderItem={({ item }) => <DamageRow damage={item} />}
      contentContainerStyle={styles.list}
      ListHeaderComponent={damages.length > 0 ? addButton : undefined}
      ListEmptyComponent={<EmptyList image={<DamagePicture width={61} />} locale="no_car_damages" />}
    />
  );
}

/**
 * A damage without photos gets an empty array, so the map below holds.
 */
function DamageRow({ damage: { part, class: kind, photo = [] } }: { damage: CarDamage }) {
  const token = useAppSelector((state) => state.auth.token);
  // A part that DAMAGE_CATEGORIES doesn't list leaves the row without picture and title; its kind
  // and photos still show.
  const category = DAMAGE_CATEGORIES.find((known) => known.part === part);
  return (
    <Row
      picture={category && <DamagePicture part={part} />}
      locale={category?.title}
      info={kind}
      value={<DamagePhotos photos={photo.map((name) => getDamagePhotoUrl(token, name))} />}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 0 } });
