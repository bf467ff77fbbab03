/*
 * Prints every text look and typeface by walking the tables that define them, then a piece of HTML
 * and some single properties of the text component. A new entry in either table therefore shows up
 * here without a change to this code.
 */
import { TEXT_LOOKS } from '@/base/look/TEXT_LOOKS';
import type { TextLook } from '@/base/look/TEXT_LOOKS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import type { TextFontKey } from '@/base/look/velmoraTextFont';
import { HtmlText } from '@/shared/texts/HtmlText';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

/**
 * Object.keys is typed as plain strings, so the cast restores the key type that the look property
 * needs.
 */
const looks = Object.keys(TEXT_LOOKS) as TextLook[];
/**
 * Each name serves as React key, font and printed text, so a sample is labelled with the typeface
 * it is set in.
 */
const fonts = Object.keys(velmoraTextFont) as TextFontKey[];

export const Texts = () => (
  <>
    <Section title="Its looks">
      {looks.map((look) => (
        <TextVelmora key={look} look={look}>
          {`${look}, 32 900 ₽`}
        </TextVelmora>
      ))}
    </Section>
    <Section title="HtmlText">
      <HtmlText html="<p>Velmora <b>Carvesta</b></p><ul><li>32 900 ₽</li><li>27 400 ₽</li></ul>" />
    </Section>
    <Section title="Its typefaces">
      {fonts.map((font) => (
        <TextVelmora look="text" key={font} font={font}>
          {font}
        </TextVelmora>
      ))}
    </Section>
    <Section title="Its properties">
      <TextVelmora look="text" locale="share_your_impressions" />
      <TextVelmora look="text" locale="share_your_impressions" numberOfLines={1} />
      <TextVelmora locale="additional_options" position="center" upperCase />
      <TextVelmora locale="terms_of_use" decoration onPress={() => undefined} />
    </Section>
  </>
);
