import type { Car } from './cars.ts';

export type Tariff = 'freedom' | 'freedom_vavova' | 'vozodered' | 'country' | 'freedom_organization';

export type RentStatus =
  | 'CREATED'
  | 'CHECKING'
  | 'STARTED'
  | 'WAIT_HALF_SESSION_START'
  | 'WAIT_PROLONGED_SESSION_START'
  | 'END_SESSION'
  | 'END_SESSION_EARLY'
  | 'CANCEL';

export type Benefit = { name: 'DAYS' | 'MILEAGE'; count: number; types?: { type: string; count: number }[] };

type Driver = {
  id: string;
  phone: string;
  acceptedAt?: number;
  /** The driver has asked to leave. */
  leavesAt?: number;
};

type Damage = { part: string; class: string; photo: string[] };

/** Dates are instants; most answers write them as the clock on the dealership's wall. */
export type Rent = {
  id: string;
  tariff: Tariff;
  car: Car;
  /** The first one counts; what is still to come stands behind it. */
  statuses: RentStatus[];
  createdAt: number;
  start: number;
  end: number;
  /** End of what has been paid. */
  paidUntil: number;
  /** Roubles a month; a day with the daily tariff. */
  price: number;
  /** What the options cost, once: they are paid with the first month. */
  optionsSum: number;
  /** Kilometres a month, a day with the daily tariff; 0 stands for as many as one likes. */
  mileageLimit: number;
  benefits: Benefit[];
  drivers: Driver[];
  damages: Damage[];
  /** Where the car is brought; left out when it waits at its dealership. */
  delivery?: { address: string; point: { coordinates: [longitude: number, latitude: number] } };
  /** What a cancellation costs now. */
  cancelFine: number;
  /** Between the car and where it has to be left, as the service measures it; 300 and less ends the rent. */
  distance: number | null;
  telemetry: Telemetry;
  /** Only rents that may play the New Year game have one. */
  game?: Game;
  /** Only rents with tires of ours to change have one. */
  tires?: Tires;
  /** How an ended monthly rent was reckoned; the bill may be asked for again. */
  settlement?: object;
};

export type Telemetry = {
  /** Kilometres on the clock. */
  mileage: number;
  mileageAtStart: number;
  /** Per cent. */
  fuel: number;
  fuelAtStart: number;
  isLocked: boolean;
  isTrunkOpen: boolean;
  isEngineOn: boolean;
  /** When the car last reported. */
  reportedAt: number;
  /** A silent car takes commands and never reports again. */
  isSilent: boolean;
  /** What the car reports once it has carried out a command. */
  next?: { at: number; change: Partial<Telemetry> };
};

export type Game = {
  status:
    | 'CanJoin'
    | 'Created'
    | 'WaitCompletion'
    | 'Reject'
    | 'Complete'
    | 'newYearGameErlySessions'
    | 'newYearGameOutSession';
  /** A driver who is new to the game gets a gift without playing. */
  newUser: boolean;
  nickName: string;
  startedAt: number;
  currentDay: number;
  statusGame: 'AWAIT' | 'STARTED' | 'BREAK' | 'WIN' | 'FINISHED';
  driverStatus: 'want_to_vavova' | 'great_driver' | 'good_driver' | 'bad_driver';
  hasWon: boolean;
};

export type Tires = {
  isEnabled: boolean;
  /** Hours that somebody else has taken, as the schedule writes them. */
  taken?: string[];
  ticket?: {
    id: string;
    createdAt: string;
    status: 'CREATED' | 'REQUEST_SENDED' | 'RECORD_CONFIRMED' | 'REQUEST_CLOSED' | 'REQUEST_CANCELED';
    preDate: string;
    actualDate?: string;
    tiresOrderedAt?: string;
    tiresDeliveredAt?: string;
    isReadyForCancel?: boolean;
    isCancelling?: boolean;
  };
};
