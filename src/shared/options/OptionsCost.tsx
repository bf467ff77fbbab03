import { Fact } from '@/shared/rows/Fact';
import { printPrice } from '@/shared/texts/printPrice';

/** What the chosen extras cost. A monthly price does not hold it. */
export const OptionsCost = ({ sum }: { sum: number }) =>
  sum > 0 && (
    <Fact isInLine label="additional_options">
      {printPrice(sum)}
    </Fact>
  );
