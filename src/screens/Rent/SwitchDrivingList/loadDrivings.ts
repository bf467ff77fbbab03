import { getActiveDrivings, getDriving } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getOrdersHistory } from '@/api/rentHistory';
import type { RentDocument } from '@/api/rentHistory';

export type DrivingRow = Omit<ActiveDriving, 'model'> & {
  model?: string;
  /** The path of the car's picture. */
  image?: string;
  /** Absent when they are not known. */
  documents?: RentDocument[];
};

/** All rents that run or are booked, the earliest first. */
export async function loadDrivings() {
  const drivings = await getActiveDrivings();
  if (!isGoodAnswer(drivings)) return drivings;

  const [details, history] = await Promise.all([
    Promise.all(drivings.map(getDrivingDetails)),
    getOrdersHistory(),
  ]);
  const findDrivingDocuments = ({ session_id: id }: ActiveDriving) =>
    isGoodAnswer(history) ? history.find(({ _id }) => _id === id)?.documents : undefined;

  return drivings
    .map((driving, index): DrivingRow => ({
      ...driving,
      ...details[index],
      documents: findDrivingDocuments(driving),
    }))
    .sort((one, other) => Date.parse(one.date_start) - Date.parse(other.date_start));
}

/** A rent whose details did not come can still be chosen: it goes without them. */
async function getDrivingDetails({ vehicle_id: vehicleId, isAdditionalDriver }: ActiveDriving) {
  const driving = await getDriving(vehicleId);
  const details = isGoodAnswer(driving) ? driving : undefined;
  return {
    model: details?.vehicle?.model,
    image: details?.vehicle?.image,
    isAdditionalDriver: details?.isAdditionalDriver ?? isAdditionalDriver,
  };
}
