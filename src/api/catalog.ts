import type { FUEL_TYPES } from '@/base/cars';
import type { ValueOf } from '@/base/ValueOf';

import { fetchApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers, withZeros } from './normalise';

type Availability = {
  /** Cars that are free now. */
  availability: number;
  availability_preorder: number;
};

/** Prices are roubles a month, the lowest of their kind. */
export type CatalogModel = Availability & {
  /** In capitals it is the locale key of the title. */
  model: string;
  model_id: string;
  model_last_id: number;
  image?: string;
  image_map?: string;
  image_map_added?: string[];
  vehicles_count: number;
  min_price: number;
  /** Rents of this model are ending, so it can be booked by priority. */
  endingFreedomSessions?: boolean;
};

/** A trim of a model. */
export type CatalogEngine = Availability & {
  model?: string;
  engine_id: string;
  /** The same as `engine_id`. */
  enum?: string;
  engine: string;
  engVol?: string;
  /** Horsepower. */
  power?: number;
  transmission?: string;
  drivetrain?: string;
  /** A locale key. */
  fuel_type?: ValueOf<typeof FUEL_TYPES>;
  /** The same as `fuel_type`. */
  type?: string;
  interiorTrim?: string;
  seat?: number;
  min_price: number;
  /** A page about the trim. */
  additionalInfoLink?: string;
};

export type CatalogColor = Availability & {
  /** In snake case it is the locale key of the title. */
  color: string;
  image?: string;
  interiorName?: string;
  interiorColorHex?: string;
  interiorSquareImage?: string;
  min_price: number;
};

/** For how long a car can be subscribed. */
export type PeriodPlan = Availability & {
  /** `duration` counts months. */
  pricePeriod: { duration: number; period?: string };
  min_price: number;
  sale?: boolean;
  priceType: string;
  plan?: string;
  fleet?: string;
};

export type TariffPlan = {
  /** "FULL", "MIDDLE", "LIGHT" … */
  priceType: string;
  /** Months. */
  pricePeriodTypeSize: number;
  /** Kilometres a month; 0 is no limit. */
  priceMileage: number;
  /** Roubles for each kilometre above it. */
  priceFinePrice?: number;
  min_price: number;
  /** Gift kilometres a year. */
  periodPriceYear?: number;
  plan?: string;
};

type ChosenModel = Partial<Pick<CatalogModel, 'model_id'>> | null | undefined;
type ChosenEngine = Partial<Pick<CatalogEngine, 'engine_id'>> | null | undefined;
type ChosenColor = Partial<Pick<CatalogColor, 'color'>> | null | undefined;

const withCounts = withNumbers(
  'vehicles_count',
  'min_price',
  'availability',
  'availability_preorder',
  'model_last_id',
  'power',
  'seat',
  'duration',
  'pricePeriodTypeSize',
  'priceFinePrice',
  'periodPriceYear',
);

// `product` is a tariff id; this group of calls wants it in capitals.

export const getModels = (product: string, city?: string | null) =>
  fetchApiList<CatalogModel>(
    { method: 'vehicle/models', product: product.toUpperCase(), city },
    'model',
  ).then(withCounts);

export const getModelEngines = (model: ChosenModel, product: string, city?: string | null) =>
  fetchApiList<CatalogEngine>({
    method: 'vehicle/modelEngines',
    model: model?.model_id,
    product: product.toUpperCase(),
    city,
  }).then(withCounts);

export const getModelColors = (
  model: ChosenModel,
  product: string,
  engine: ChosenEngine,
  city?: string | null,
) =>
  fetchApiList<CatalogColor>({
    method: 'vehicle/modelEngColors',
    model: model?.model_id,
    product: product.toUpperCase(),
    engine: engine?.engine_id,
    city,
  }).then(withCounts);

export const getModelPeriods = (
  model: ChosenModel,
  product: string,
  engine: ChosenEngine,
  color: ChosenColor,
  city?: string | null,
) =>
  fetchApiList<PeriodPlan>({
    method: 'vehicle/modelEngColorPeriod',
    model: model?.model_id,
    product: product.toUpperCase(),
    engine: engine?.engine_id,
    color: color?.color,
    city,
  }).then(withCounts);

export async function getModelTariffs(
  model: ChosenModel,
  product: string,
  engine: ChosenEngine,
  color: ChosenColor,
  city?: string | null,
  priorityBooking?: boolean,
) {
  const plans = await fetchApiList<TariffPlan & { priceType: string | string[] }>({
    method: 'vehicle/modelEngColorPeriodPrice',
    model: model?.model_id,
    product: product.toUpperCase(),
    engine: engine?.engine_id,
    color: color?.color,
    city,
    priorityBooking,
  })
    .then(withCounts)
    .then(withZeros('priceMileage'));
  if (!Array.isArray(plans)) return plans;
  // The price type may come as a list, whose first entry counts.
  return plans.map((plan): TariffPlan => ({ ...plan, priceType: [plan.priceType].flat()[0] }));
}

/** A picture or a film of the page about a model. Paths hang under the image host. */
export type PromoItem = {
  description?: string;
  /** The items stand in the order of this number. */
  sort: number;
  /** Of the text; white when left out. */
  color?: string;
  path?: string;
  video?: string;
};

export type ModelPromoPage = { details?: unknown[]; videos?: PromoItem[]; images__?: PromoItem[] };

export const isFreedomPromoVideosItem = (item: PromoItem | null | undefined): boolean => Boolean(item?.video);

export const getPromotionData = (model: string) =>
  fetchApi<ModelPromoPage>({ method: 'freedom/getPromo', model }).then(withNumbers('sort'));
