/*
 * Parses the HTML into a tree and walks it with two functions that share the caller's styles.
 * `drawBlocks` splits siblings into block elements and runs of loose inline nodes, and calls
 * itself for the children of a block. Each run becomes one `TextVelmora`, inside which
 * `drawInline` nests further texts. Nodes are turned into React elements one by one, so no markup
 * reaches the screen as such.
 */
import { DomUtils, parseDocument } from 'htmlparser2';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { links } from '@platform/links';

import { TextVelmora } from './TextVelmora';

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
type HtmlElement = Extract<HtmlNode, { attribs: object }>;

type HtmlTextProps = {
  html: string;
  style?: StyleProp<TextStyle>;
  /** For the elements of a tag or a class: `{ p: …, 'first-line': … }`. */
  innerStyles?: Record<string, TextStyle>;
};

/** Draws HTML of the backend as ordinary texts. Whatever else it holds, scripts above all, is left out. */
export function HtmlText({ html, style, innerStyles = {} }: HtmlTextProps) {
  // The tag's style comes first and those of its classes follow in order, so a class wins over its
  // tag. Keys without a style give undefined, which React Native skips.
  const getStyle = ({ name, attribs }: HtmlElement) =>
    [name, ...(attribs.class ?? '').split(' ')].map((key) => innerStyles[key]);

  /** Paragraphs, and the loose text between them. */
  function drawBlocks(nodes: HtmlNode[]): ReactNode {
    // The last entry is always the open run of inline nodes. A block closes it and opens an empty
    // one: text, `b`, `p`, text become [text, b], [p], [text].
    const blocks: HtmlNode[][] = [[]];
    for (const node of nodes) {
      if (isBlock(node)) blocks.push([node], []);
      else blocks.at(-1)!.push(node);
    }
    // Blank runs, such as line breaks between tags, go before the numbering, so index 0 is the
    // first visible block and gets the bullet of an `li`. It also ensures that `first` exists.
    return blocks
      .filter((block) => DomUtils.innerText(block).trim())
      .map((block, index) => {
        const [first] = block;
        return isBlock(first) ? (
          <View key={index} style={getStyle(first)}>
            {drawBlocks(first.children)}
          </View>
        ) : (
          <TextVelmora key={index} style={[style, typefaces[getName(first.parent)]]}>
            {index === 0 && getName(first.parent) === 'li' && '• '}
            {block.map(drawInline)}
          </TextVelmora>
        );
      });
  }

  function drawInline(node: HtmlNode, index: number): ReactNode {
    // `\s` would also match non-breaking spaces and undo them, so the blanks are listed.
    if (node.type === 'text') return node.data.replace(/[ \t\r\n]+/g, ' ');
    // The parser gives scripts, styles and comments types of their own, so they end here.
    if (node.type !== 'tag') return null;
    if (node.name === 'br') return '\n';
    const { href = '' } = node.attribs;
    // Relative addresses and schemes not listed leave plain text without a press.
    const isSafeLink = /^(https|tel|mailto):/i.test(href);
    return (
      <Text
        key={index}
        style={[typefaces[node.name], isSafeLink && linkStyle, getStyle(node)]}
        {...(isSafeLink && { accessibilityRole: 'link', onPress: () => links.open(href) })}
      >
        {node.children.map(drawInline)}
      </Text>
    );
  }

  return <View>{drawBlocks(parseDocument(html).children)}</View>;
}

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
/**
 * A tag missing here is drawn inline together with all it contains, even a `p`.
 */
const BLOCKS = ['div', 'p', 'ul', 'ol', 'li', ...HEADINGS];

const isBlock = (node: HtmlNode): node is HtmlElement => node.type === 'tag' && BLOCKS.includes(node.name);

/**
 * The parent of top-level nodes is the document, not a tag, and so has no typeface.
 */
const getName = (node: HtmlNode['parent']) => (node?.type === 'tag' ? node.name : '');

const linkStyle = { color: APP_COLORS.VELMORA_BLUE, textDecorationLine: 'underline' } as const;

const { VelmoraSansTextBold: bold, VelmoraSansTextItalic: italic } = velmoraTextFont;

const typefaces: Record<string, TextStyle> = {
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  ...Object.fromEntries(HEADINGS.map((name) => [name, bold])),
};
