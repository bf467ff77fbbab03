import type { CatalogColor, CatalogEngine, CatalogModel } from '@/api/catalog';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';
import type { OrderState } from '@/store/order/orderSlice';

/** The car of an order as the pre-order screens hand it on. By then the customer has chosen it whole. */
export const getChosenCar = ({
  model,
  engine,
  color,
}: OrderState): Pick<OrderSelectionParams, 'model' | 'engine' | 'color'> => ({
  model: model as CatalogModel,
  engine: engine as CatalogEngine,
  color: color as CatalogColor,
});
