import { Quiet } from '@/shared/cards/Quiet';
import { Total } from '@/shared/cards/Total';

/** What the chosen period costs, under its dates. Somebody who moves a rent may come without its price. */
export const MonthlyPrice = ({ price }: { price: number | undefined }) =>
  price !== undefined && (
    <Quiet>
      <Total sum={price} per="a_month" />
    </Quiet>
  );
