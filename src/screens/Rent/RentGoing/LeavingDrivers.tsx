/*
 * Shows a card for each additional driver with a deletion date on record. The list is asked for
 * with the driving record as the dependency, then filtered and put into a translated template.
 */
import { getDrivers } from '@/api/drivers';
import type { Driving } from '@/api/driving';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { printPlate } from '@/shared/texts/printPlate';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useLocale } from '@packages/localisation';
import { PressGuard } from '@platform/PressGuard';

import { AdditionalDriverInfoCard } from './AdditionalDriverInfoCard';

/** The additional drivers who have asked to leave the rent. */
export function LeavingDrivers({ driving }: { driving: Driving }) {
  const { getLocale } = useLocale();
  // A rent without a vehicle id asks with 0. Until there is a list, no card is drawn.
  const drivers = useKept(useAnswer(() => getDrivers(driving.vehicle?.last_id ?? 0), [driving]).answer);
  // The date serves only as a mark here: its value isn't compared with today.
  const leaving = drivers?.filter(({ deleteCreatedDate }) => deleteCreatedDate) ?? [];
  // Fetched once for all cards; each driver fills in the name, while the plate is the same.
  const template = getLocale('additional_driver_deleting_text');
  return (
    <>
      {leaving.map((driver) => (
        <AdditionalDriverInfoCard
          key={driver._id}
          locale={stringTemplateParser(template, {
            driverName: getShortUserName(driver),
            vehicleLicense: printPlate(driving.vehicle?.license),
          })}
        />
      ))}
      <PressGuard key={leaving.length} />
    </>
  );
}
