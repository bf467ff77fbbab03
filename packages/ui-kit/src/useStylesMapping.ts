import { useMemo } from 'react';

import { getMappedStyle } from './getMappedStyle';

/** Rows are redrawn far more often than they get another style. */
export const useStylesMapping = <Style>(style?: Style) => useMemo(() => getMappedStyle(style), [style]);
