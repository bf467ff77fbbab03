import type { ReactNode } from 'react';

import { formatDateWithoutTime } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { UnfoldingBlock } from './UnfoldingBlock';

type ChosenPeriodProps = {
  from: ClockTime;
  till: ClockTime;
  /** What parts the two dates. */
  dash?: string;
  /** In the middle and in blue, where no car stands under the dates. */
  isAlone?: boolean;
  /** What the period costs and includes. */
  children?: ReactNode;
};

/** The dates that have been chosen, above their calendar. */
export const ChosenPeriod = ({ from, till, dash = ' - ', isAlone = false, children }: ChosenPeriodProps) => (
  <UnfoldingBlock>
    <TextVelmora
      look="pageTitle"
      color={isAlone ? APP_COLORS.VELMORA_BLUE : undefined}
      position={isAlone ? 'center' : undefined}
    >
      {formatDateWithoutTime(from) + (till === from ? '' : dash + formatDateWithoutTime(till))}
    </TextVelmora>
    {children}
  </UnfoldingBlock>
);
