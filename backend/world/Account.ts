import type { Car } from './cars.ts';
import type { Benefit, Rent } from './Rent.ts';
import type { Text } from './texts.ts';

export type Card = { Pan: string; bindingId: string };

export type PersonName = { first: string; last: string; middle: string };

/** What a customer was sent and has not put aside yet. */
export type Message = {
  _id: string;
  title?: Text;
  body?: Text;
  htmlArea?: Text;
  date: string;
  read: boolean;
  action?: 'APPROVED' | 'ADD_DRIVER_REQUEST' | 'ADD_DRIVER_ACCEPT' | 'ADD_DRIVER_REJECT';
};

export type Banner = {
  bannerType: 'loyalty' | 'priorityBooking' | 'prolongation' | 'documentsRequired';
  title: Text;
  description: Text;
  altTitle?: Text;
  benefits?: Benefit[];
  both?: boolean;
  vehicleId?: number;
  sessionId?: string;
  orderTypes?: string[];
  waitPhotoStatus?: boolean;
};

/** A fine of the traffic police, or with a `debtType` a charge of the service's own. */
export type Debt = {
  _id: string;
  /** Settled ones say PAYED or CANCEL. */
  status: string;
  price: number;
  debtType?: string;
  [field: string]: unknown;
};

/** A bill that waits at the end of a rent. */
type EndBill = {
  type: 'END_FREEDOM' | 'END_COUNTRY' | 'DEBT_CANCEL_RENT';
  session_id: string;
  total_price?: number;
  debt_cancel?: { price?: number; vehicle_price?: number; fine?: number };
  [field: string]: unknown;
};

type Rescoring = {
  scoringStatus: 'needScoring' | 'scoringInProgress' | 'scoringPassed' | 'scoringFailed';
  scoringRequired: boolean;
  buttonActive: boolean;
  documentsExpired: boolean;
  title?: Text;
};

type DeletionTicket = { status: 'CREATED' | 'REJECTED'; createdAt: number; email: string };

/** The next car, held until its first payment; `order` is what the customer asked for. */
type PreBooked = {
  car: Car;
  order: {
    model: string;
    engine: string;
    color: string;
    price_type: string;
    transport_park: string;
    /** Unix seconds. */
    date_start: number;
  };
};

/** Everything that the service knows of a customer. */
export type Account = {
  /** With the plus. */
  phone: string;
  id: number;
  name: PersonName;
  email: string;
  /** 0 blocked, 1 and 3 photos wanted (3 = again), 2 documents being checked, 4 registered. */
  status: number;
  /** What the check of the documents will find, and when. */
  verdict: { status: number; at?: number };
  /** Every call of a blocked or unknown customer is refused with these words. */
  refusal?: 'user_blocked' | 'User not found!';
  isDeleted: boolean;
  allowDev: boolean;
  /** Seconds that an access token lasts. */
  tokenLife: number;
  type: 'person' | 'org';
  org?: { status: number };
  cards: Card[];
  photos: { passport: string[]; dlicense: string[] };
  rents: Rent[];

  fines: Debt[];
  debts: Debt[];
  suspendedDebts: Debt[];
  endBills: EndBill[];

  messages: Message[];
  news: { _id: string; [field: string]: unknown }[];
  documentNotices: { type: string; data: { title: Text; body: Text } }[];
  periodApplication?: { title: Text; description: Text; descriptionHtml: Text };
  banners: Banner[];
  rescoring: Rescoring;
  promotion?: { type: string; benefits: Benefit[]; both: boolean };
  /** Kilometres given with a tariff, whose id stands in capitals. */
  bonusMileage: Record<string, number>;
  preBooked?: PreBooked;
  deletionTickets: DeletionTicket[];
};
