import type { InstantText } from '@/base/phoneTime';
import type { DrivingStatus } from '@/base/rents';

import { fetchApiList } from './fetchApiList';

/** `typeDoc` is the locale key of the title; `getRentDocumentUrl` makes an address of `url`. */
export type RentDocument = { typeDoc: string; url: string };

export type RentHistoryItem = {
  /** The id of the rent. */
  _id: string;
  typeOrder: string;
  model?: string;
  license?: string;
  image?: string;
  dateStart: InstantText;
  dateEnd: InstantText;
  isActive?: boolean;
  status_session: DrivingStatus;
  isAdditionalDriver?: boolean;
  documents?: RentDocument[];
};

export const getOrdersHistory = () =>
  fetchApiList<RentHistoryItem>({ method: 'reservationSession/history' }, 'dateStart', 'dateEnd');
