import type { TextStyle } from 'react-native';

import type { TextLook } from '@/base/look/TEXT_LOOKS';
import { NBSP } from '@/base/NBSP';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

import { printPrice } from './printPrice';
import { TextVelmora } from './TextVelmora';
import type { TextVelmoraProps } from './TextVelmora';

type PriceProps = Omit<TextVelmoraProps, 'locale' | 'children'> & {
  /** In rubles. */
  sum: number | string;
  /** "from 32 900 ₽" */
  isFrom?: boolean;
  /** The key of what it pays for: "/ month". */
  per?: LocaleKey;
  /** The same as a ready text, such as "5 days". */
  perText?: string;
  /** How the number looks: "cardTitle" on half-width cards, "bannerTitle" for what is paid now. */
  look?: TextLook;
  color?: TextStyle['color'];
  /** Struck through: it need not be paid. */
  isCancelled?: boolean;
};

/** A price. All its parts share a baseline, and the number never parts from its "₽". */
export function Price({
  sum,
  isFrom = false,
  per,
  perText,
  look = 'price',
  color,
  isCancelled = false,
  ...rest
}: PriceProps) {
  const { text: perWord, getLocale } = useLocale(per);
  const unit = perText ?? perWord;
  return (
    <TextVelmora accessibilityRole="text" look={look} color={color} {...rest}>
      {isFrom && (
        <TextVelmora font="VelmoraSansTextRegular" size={14} color={color}>
          {`${getLocale('from')}${NBSP}`}
        </TextVelmora>
      )}
      {isCancelled ? (
        <TextVelmora look={look} color={color} style={struck}>
          {printPrice(sum)}
        </TextVelmora>
      ) : (
        printPrice(sum)
      )}
      {unit && (
        <TextVelmora font="VelmoraSansTextRegular" size={14} color={color}>{` /${NBSP}${unit}`}</TextVelmora>
      )}
    </TextVelmora>
  );
}

const struck = { textDecorationLine: 'line-through' } as const;
