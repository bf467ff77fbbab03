import { Quiet } from '@/shared/cards/Quiet';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { TextKey } from '@packages/localisation';

/** Tells of a driver who is about to leave the rent. Takes a locale key or a ready sentence. */
export const AdditionalDriverInfoCard = <Text extends string>({ locale }: { locale: TextKey<Text> }) => (
  <Quiet>
    <TextVelmora look="text" locale={locale} />
  </Quiet>
);
