/*
 * Hands its props unchanged to the refusal page, with HandleScreenError around it.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { UserInGroupUnderAge } from './UserInGroupUnderAge';

export const UserInGroupUnderAgeScreen = (props: ScreenProps<'UserInGroupUnderAge'>) => (
  <HandleScreenError>
    <UserInGroupUnderAge {...props} />
  </HandleScreenError>
);
