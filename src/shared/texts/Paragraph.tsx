import { TextVelmora } from './TextVelmora';
import type { TextVelmoraProps } from './TextVelmora';

/** Running text. Its lines stay together in a tall window, where those of `TextVelmora` drift apart. */
export const Paragraph = <Key extends string>({ size = 16, ...rest }: TextVelmoraProps<Key>) => (
  <TextVelmora size={size} lineHeight={size + 6} lineScaleAnother {...rest} />
);
