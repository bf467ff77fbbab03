/*
 * Sums up the damage gathered on the screens before, collects further photos and sends the lot.
 * The route params hold the damage and its first photo; the photos live in local state and are
 * handed to `record` only on confirmation. The dialog opens from the callback of useRecordDamage,
 * and its button leads to RentDamages.
 */
import { useState } from 'react';

import { cityToday, formatDateWithoutTime } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { PaymentDialog } from '@/shared/dialogs/PaymentDialog';
import { Page } from '@/shared/pages/Page';
import { Fact } from '@/shared/rows/Fact';
import { Row } from '@/shared/rows/Row';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { DamagePhotos } from '../DamagePhotos';
import { DamagePicture } from '../DamagePicture';
import { useDamagePhoto } from '../useDamagePhoto';
import { VehicleBand } from '../VehicleBand';
import { useRecordDamage } from './useRecordDamage';

/** A new damage before it is sent. It can get more photos. */
export function CarDamageAddSummary({ navigation, route }: ScreenProps<'CarDamageAddSummary'>) {
  // `vehicle` can be missing, and the band at the top is then left out.
  const { vehicle, damageCategory, damageType, damagePhoto } = route.params;
  const { getLocale } = useLocale();
  const timezone = useAppSelector(selectUserTimezone);
  // Starts with the photo from the route, and new ones are added at the end. The row shows them
  // newest first: `map` makes a new array, so `reverse` leaves the state and the order of sending
  // alone.
  const [photos, setPhotos] = useState([damagePhoto]);
  const [isRecorded, setIsRecorded] = useState(false);
  // While a photo is being prepared the confirm button is pending.
  const { takePhoto, isPreparing } = useDamagePhoto();
  const { run: record, isRunning } = useRecordDamage(route.params, () => setIsRecorded(true));

  return (
    <Page
      top={vehicle && <VehicleBand vehicle={vehicle} />}
      bottom={
        <StepButton locale="confirm" pending={isRunning || isPreparing} onPress={() => record(photos)} />
      }
    >
      <Fact isInLine label="add_date">
        {formatDateWithoutTime(cityToday(timezone))}
      </Fact>
      <Row
        picture={<DamagePicture part={damageCategory.part} />}
        locale={damageCategory.title}
        info={damageType.title}
        value={<DamagePhotos photos={photos.map(({ uri }) => uri).reverse()} />}
      />
      <StepButton
        kind="side"
        locale="add_more_photos"
        disabled={isRunning}
        onPress={() => takePhoto((photo) => setPhotos((taken) => [...taken, photo]))}
      />
      <PaymentDialog
        visible={isRecorded}
        onRequestClose={() => setIsRecorded(false)}
        header={getLocale('damage_added_title')}
        text={getLocale('damage_added_desc')}
        buttonText={getLocale('well')}
        onPress={() => {
          // Closes the dialog before leaving, so that it is not still open if this screen stays in
          // the stack. Dismissing it by `onRequestClose` closes it as well but stays on the
          // screen.
          setIsRecorded(false);
          navigation.navigate('RentDamages');
        }}
      />
    </Page>
  );
}
