import type { ComponentProps } from 'react';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { Row } from '@/shared/rows/Row';

type RentRowProps = ComponentProps<typeof Row> & { pending?: boolean };

/** What one can do with the rent. While its work is `pending`, it shows a spinner and ignores presses. */
export const RentRow = ({ pending = false, ...rest }: RentRowProps) => (
  <Row
    isUnderlined
    infoColor={APP_COLORS.GREY}
    disabled={pending}
    value={pending && <AppActivityIndicator />}
    {...rest}
  />
);
