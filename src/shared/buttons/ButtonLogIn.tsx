import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Touchable } from './Touchable';
import type { TouchableProps } from './Touchable';

/** The guests' way to the sign-in, in the side menu and in the header of the home screen. */
export const ButtonLogIn = (props: TouchableProps) => (
  <Touchable {...props}>
    <TextVelmora
      locale="authorization"
      font="VelmoraSansTextRegular"
      size={16}
      color={APP_COLORS.VELMORA_BLUE}
      decoration
    />
  </Touchable>
);
