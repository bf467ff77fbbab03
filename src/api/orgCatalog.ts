import type { CatalogModel } from './catalog';
import { fetchApiList } from './fetchApiList';
import { withNumbers, withZeros } from './normalise';

/** A trim as companies see it. */
export type OrgEngine = {
  /** Sent as `engine` by most calls; the price call takes `engine_id`. */
  enum: string;
  engine_id?: string;
  /** Horsepower. */
  engine: number;
  /** The fuel. */
  type?: string;
  seat?: number;
  price: number;
  availability: number;
};

export type OrgColor = {
  /** Sent as `color` by most calls; the price call takes `colorHex`. */
  hex: string;
  colorHex?: string;
  color?: string;
  image?: string;
  price: number;
  sale?: boolean;
  availability: number;
  availability_preorder: number;
};

export type OrgPlan = {
  /** Only "FULL" is offered. */
  plan: string;
  price: number;
  /** Kilometres a month; 0 is no limit. */
  limit: number;
  /** Roubles for each kilometre above it. */
  limit_price?: number;
};

type ChosenModel = Partial<Pick<CatalogModel, 'model' | 'model_id'>> | null | undefined;
type ChosenEngine = Partial<Pick<OrgEngine, 'enum' | 'engine_id'>> | null | undefined;

const withCounts = withNumbers(
  'price',
  'limit_price',
  'seat',
  'vehicles_count',
  'min_price',
  'availability',
  'availability_preorder',
  'model_last_id',
);

export const getFreedomModels = (product: string, user_type: string) =>
  fetchApiList<CatalogModel>({ method: 'freedom/getModels', product, user_type }, 'model').then(withCounts);

export const getFreedomModelFuels = (model: ChosenModel, product: string, user_type: string) =>
  fetchApiList<OrgEngine>({
    method: 'freedom/getModelEngines',
    model: model?.model,
    product,
    user_type,
  }).then(withCounts);

export const getFreedomModelColors = (
  model: ChosenModel,
  engine: ChosenEngine,
  product?: string,
  user_type?: string,
) =>
  fetchApiList<OrgColor>({
    method: 'freedom/getModelColors',
    model: model?.model,
    engine: engine?.enum,
    product,
    user_type,
  }).then(withCounts);

export const getFreedomModelTariffs = (
  model: ChosenModel,
  engine: ChosenEngine,
  color: Partial<Pick<OrgColor, 'colorHex'>> | null | undefined,
  product: string,
  user_type: string,
) =>
  fetchApiList<OrgPlan>({
    method: 'freedom/getFreedomPrice',
    model: model?.model_id,
    engine: engine?.engine_id,
    color: color?.colorHex,
    product,
    user_type,
  })
    .then(withCounts)
    .then(withZeros('limit'));
