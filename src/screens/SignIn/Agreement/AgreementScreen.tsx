/*
 * Wraps the consent page in HandleScreenError and passes the screen's props on unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Agreement } from './Agreement';

export const AgreementScreen = (props: ScreenProps<'Agreement'>) => (
  <HandleScreenError>
    <Agreement {...props} />
  </HandleScreenError>
);
