/*
 * Offers the parts of a car as rows, in the order of DAMAGE_CATEGORIES. A press keeps nothing
 * here: it passes the whole category on to CarDamageAddType, together with the vehicle from the
 * route. `part` serves as key and must be unique.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { Row } from '@/shared/rows/Row';

import { DamageChoice } from '../DamageChoice';
import { DamagePicture } from '../DamagePicture';
import { DAMAGE_CATEGORIES } from '../DAMAGES';

/** Which part of the car is damaged. */
export function CarDamageAddCategories({ navigation, route }: ScreenProps<'CarDamageAddCategories'>) {
  const { vehicle } = route.params;
  return (
    <DamageChoice vehicle={vehicle} title="indicate_damage_place">
      {DAMAGE_CATEGORIES.map((damageCategory) => (
        <Row
          key={damageCategory.part}
          picture={<DamagePicture part={damageCategory.part} />}
          locale={damageCategory.title}
          onPress={() => navigation.navigate('CarDamageAddType', { vehicle, damageCategory })}
        />
      ))}
    </DamageChoice>
  );
}
