import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import type { TextFontKey } from '@/base/look/velmoraTextFont';
import { Paragraph } from '@/shared/texts/Paragraph';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

const fonts = Object.keys(velmoraTextFont) as TextFontKey[];

export const Texts = () => (
  <>
    <Section title="TextVelmora">
      {fonts.map((font) => (
        <TextVelmora key={font} font={font} size={16} lineHeight={22}>
          {font}
        </TextVelmora>
      ))}
    </Section>
    <Section title="Its properties">
      <TextVelmora locale="share_your_impressions" size={16} lineHeight={22} />
      <TextVelmora locale="share_your_impressions" size={16} lineHeight={22} numberOfLines={1} />
      <TextVelmora locale="additional_options" position="center" upperCase />
      <TextVelmora locale="terms_of_use" decoration onPress={() => undefined} />
    </Section>
    <Section title="Paragraph">
      <Paragraph locale="update_description" />
      <Paragraph locale="update_description" size={14} />
    </Section>
  </>
);
