import type { CatalogColor, CatalogEngine, CatalogModel } from '@/api/catalog';
import type { FreedomDealership } from '@/api/dealerships';
import type { ClockTime } from '@/base/days';

/** What has been chosen so far on the way to a rent, handed on from screen to screen. */
export type OrderSelectionParams<Engine = CatalogEngine, Color = CatalogColor> = {
  typeOrder?: string;
  model?: CatalogModel;
  engine?: Engine;
  color?: Color;
  plan?: string;
  fleet?: string;
  /** Roubles a month. */
  price?: number;
  /** Months. */
  period?: number;
  /** They follow the months of a waiting rent. */
  bonusDays?: number;
  selectedFrom?: ClockTime;
  selectedTill?: ClockTime;
  /** One day is picked, the end follows from the period. */
  single?: boolean;
  /** The start of a waiting rent is moved. */
  preorder?: boolean;
  park?: FreedomDealership;
  delivery?: boolean;
  latitude?: number;
  longitude?: number;
  address?: string;
  /** Promotional kilometres of the chosen days; daily rents only. */
  bonusMileage?: number | null;
};
