/*
 * Splits a text at the addresses that linkify-it finds and draws each as a blue, underlined piece
 * that opens when pressed. The rest keeps the look given by the caller.
 */
import { linkifyit } from 'linkify-it';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { TextVelmoraProps } from '@/shared/texts/TextVelmora';
import { links } from '@platform/links';

type LinkedTextProps = Omit<TextVelmoraProps, 'children' | 'locale'> & {
  children: string;
  /** What is shown in place of an address. */
  maskUrl?: (address: string) => string;
};

const linkify = linkifyit();

/** A text whose web and e-mail addresses can be pressed. */
export function LinkedText({ children: text, maskUrl = (address) => address, ...rest }: LinkedTextProps) {
  const found = linkify.match(text) ?? [];
  // One start more than there are addresses. With one address at 6 to 11 the starts are 0 and 11:
  // the first round gives the text up to 6 and the link, the second the text from 11 to the end,
  // with no link.
  const starts = [0, ...found.map(({ lastIndex }) => lastIndex)];
  return (
    <TextVelmora {...rest}>
      {starts.map((start, place) => {
        const link = found.at(place);
        return [
          text.slice(start, link?.index),
          link && (
            <TextVelmora
              key={start}
              font="VelmoraSansTextMedium"
              color={APP_COLORS.VELMORA_BLUE}
              decoration
              onPress={() => links.open(link.url)}
            >
              {maskUrl(link.raw)}
            </TextVelmora>
          ),
        ];
      })}
    </TextVelmora>
  );
}
