/*
 * Offers a row for each entry of DAMAGE_TYPES; a press takes a photo and then opens the summary
 * with the earlier route params, the type and the photo. While a photo is being prepared, the rows
 * are disabled and a loader lies over them.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { Loader } from '@/shared/loading/Loader';
import { Row } from '@/shared/rows/Row';

import { DamageChoice } from '../DamageChoice';
import { DAMAGE_TYPES } from '../DAMAGES';
import { useDamagePhoto } from '../useDamagePhoto';

/** What kind of damage it is. The choice leads to its first photo, and the photo to the summary. */
export function CarDamageAddType({ navigation, route }: ScreenProps<'CarDamageAddType'>) {
  const { takePhoto, isPreparing } = useDamagePhoto();
  return (
    <DamageChoice vehicle={route.params.vehicle} title="indicate_damage_type">
      {DAMAGE_TYPES.map((damageType) => (
        <Row
          key={damageType.title}
          locale={damageType.title}
          info={damageType.description}
          disabled={isPreparing}
          onPress={() =>
            takePhoto((damagePhoto) => {
              // The photo comes later than the press; if the user has left by then, nothing may
              // navigate.
              if (navigation.isFocused())
                navigation.navigate('CarDamageAddSummary', { ...route.params, damageType, damagePhoto });
            })
          }
        />
      ))}
      {isPreparing && <Loader isTranslucent />}
    </DamageChoice>
  );
}
