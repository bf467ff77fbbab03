import type { AdditionalDriver } from '@/api/drivers';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { printPlate } from '@/shared/texts/printPlate';
import { useSteady } from '@/shared/useSteady';
import { useLocale } from '@packages/localisation';

import { AdditionalDriverInfoCard } from './AdditionalDriverInfoCard';

type LeavingDriversProps = { drivers: AdditionalDriver[]; license?: string };

/** The additional drivers who have asked to leave the rent. */
export function LeavingDrivers({ drivers, license = '' }: LeavingDriversProps) {
  const { getLocale } = useLocale();
  const template = getLocale('additional_driver_deleting_text');
  return useSteady(drivers, ({ _id }) => _id).map((driver) => (
    <AdditionalDriverInfoCard
      key={driver._id}
      locale={stringTemplateParser(template, {
        driverName: getShortUserName(driver),
        vehicleLicense: printPlate(license),
      })}
    />
  ));
}
