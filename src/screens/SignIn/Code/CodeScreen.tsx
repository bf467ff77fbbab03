/*
 * Passes the route's props unchanged to `Code`, which renders inside `HandleScreenError`.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Code } from './Code';

export const CodeScreen = (props: ScreenProps<'Code'>) => (
  <HandleScreenError>
    <Code {...props} />
  </HandleScreenError>
);
