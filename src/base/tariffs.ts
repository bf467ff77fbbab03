import { ownNames } from './ownNames';
import type { ValueOf } from './ValueOf';

/** The backend's `type_order`. */
export const TARIFFS_IDS = {
  FREEDOM: 'freedom',
  FREEDOM_FILTER: 'freedom_filter',
  VAVOVA: 'freedom_vavova',
  COUNTRY: 'country',
  BONUSES: 'bonuses',
  VOZODERED: 'vozodered',
  LEGAL_ENTITY: 'freedom_organization',
} as const;
export type TariffId = ValueOf<typeof TARIFFS_IDS>;

/** `TITLE` is a name: it is shown alike in every language. */
export type TariffEntry = { ID: TariffId; TITLE: string };

export const TARIFFS = {
  FREEDOM: { ID: TARIFFS_IDS.FREEDOM, TITLE: 'Vizezad' },
  FREEDOM_FILTER: { ID: TARIFFS_IDS.FREEDOM_FILTER, TITLE: 'Vizezad' },
  VAVOVA: { ID: TARIFFS_IDS.VAVOVA, TITLE: 'Vavova' },
  COUNTRY: { ID: TARIFFS_IDS.COUNTRY, TITLE: 'Country' },
  BONUSES: { ID: TARIFFS_IDS.BONUSES, TITLE: 'Bonuses' },
  VOZODERED: { ID: TARIFFS_IDS.VOZODERED, TITLE: 'Vozodered' },
  LEGAL_ENTITY: { ID: TARIFFS_IDS.LEGAL_ENTITY, TITLE: 'Vizezad Business' },
} as const satisfies Record<string, TariffEntry>;

/** @public Price types of a Vizezad plan. */
export const FREEDOM_TARIFFS_TYPES = ownNames('FULL', 'LIGHT');

/** Kinds of rent periods and of price items. */
export const SESSION_TYPES = {
  FULL: 'FULL',
  VAVOVA_1_3_MONTH: '1_3_MONTH_VAVOVA',
  HALF_YEAR: 'HALF_YEAR',
  DAY_14_30: '14_30_DAY',
  DAY_1: '1_DAY',
  MONTH_6: '6_MONTH',
  QW: 'QW',
  LIGHT: 'LIGHT',
  MONTH_1_3: '1_3_MONTH',
  DAY_7_13: '7_13_DAY',
  DAY_1_2: '1_2_DAY',
  half_life: 'half_life',
  CUSTOM: 'CUSTOM',
  MONTH_3_6: '3_6_MONTH',
  DAY_3_6: '3_6_DAY',
  half_year: 'half_year',
} as const;

export const FLEETS = ownNames('CITY', 'FREEDOM', 'COUNTRY');

const isTariff = (tariff: TariffEntry) => (id: string | null | undefined) => id === tariff.ID;

export const isTariffFreedom = isTariff(TARIFFS.FREEDOM);
/** @public Nothing asks for this tariff. */
export const isTariffFreedomFilter = isTariff(TARIFFS.FREEDOM_FILTER);
export const isTariffFreedomVavova = isTariff(TARIFFS.VAVOVA);
export const isTariffCountry = isTariff(TARIFFS.COUNTRY);
export const isTariffFreedomBusiness = isTariff(TARIFFS.LEGAL_ENTITY);
export const isTariffVozodered = isTariff(TARIFFS.VOZODERED);

/** Rented by the month: such a rent begins and ends on a day, not at an hour. */
export const isTariffMonthly = (id: string | null | undefined) =>
  isTariffFreedom(id) || isTariffFreedomVavova(id) || isTariffFreedomBusiness(id);

/** An unknown tariff is shown by its id. */
export const showTariffTitle = <Id extends string | null | undefined>(id: Id) =>
  Object.values(TARIFFS).find((tariff) => tariff.ID === id)?.TITLE ?? id;
