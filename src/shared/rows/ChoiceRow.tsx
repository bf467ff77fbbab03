/*
 * Makes a whole `Row` one radio button; it keeps no state, so the caller says which row is chosen
 * and changes that in `onPress`.
 */
import type { ReactNode } from 'react';

import { Touchable } from '@/shared/buttons/Touchable';
import { RadioButton } from '@/shared/fields/RadioButton';

import { Row } from './Row';

type ChoiceRowProps = { isChosen: boolean; onPress: () => void; children: ReactNode };

/** One of several answers that exclude each other. */
export const ChoiceRow = ({ isChosen, onPress, children }: ChoiceRowProps) => (
  <Touchable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress}>
    <Row picture={<RadioButton active={isChosen} />}>{children}</Row>
  </Touchable>
);
