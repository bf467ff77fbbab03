import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';

/** What is wrong with the field above. */
export const ErrorComment = ({ comment }: { comment: string }) => (
  <TextVelmora look="caption" aria-live="polite" color={APP_COLORS.FIRE_RED}>
    {comment}
  </TextVelmora>
);
