/*
 * Draws HTML with native texts and boxes. `readHtml` makes a tree, `Flow` parts it into blocks and
 * runs of inline content, and `Block` and `Inline` draw those, calling `Flow` or `Inline` again
 * for their children. The text style and the tag styles travel down as properties, each tag adding
 * its own to what it was given.
 */
import { useMemo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { type Atom, atomSizes, atoms, palette } from '../theme/theme';
import { type HtmlElement, type HtmlNode, readHtml } from './readHtml';
import { TLText } from './TLText';

type TagsStyles = Readonly<Record<string, TextStyle>>;

interface Props {
  html: string;
  fontSize?: number;
  lineHeight?: Atom;
  color?: string;
  /** By tag name. */
  tagsStyles?: TagsStyles;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Texts, lists, simple styles and links of an HTML text. */
export function TLHtmlText({
  html,
  fontSize = atomSizes.f5,
  lineHeight = atoms.lh_f5,
  color = palette.black,
  tagsStyles,
  containerStyle,
  testID,
}: Props) {
  const { children } = useMemo(() => readHtml(html), [html]);
  return (
    <View testID={testID} style={[paragraphs, containerStyle]}>
      <Flow
        nodes={children}
        textStyle={{ ...lineHeight, fontSize, color }}
        tagsStyles={{ ...kitStyles, ...tagsStyles }}
      />
    </View>
  );
}

/**
 * Handed on whole at each level. A nested `TLText` sets its own typeface and black, so it would
 * lose the surrounding look if it got only its tag's style.
 */
interface Context {
  /** What the tags around have set; boxes don't hand it down by themselves. */
  textStyle: TextStyle;
  tagsStyles: TagsStyles;
}

/** Blocks one under the other; texts and inline tags between them make one text. */
function Flow({ nodes, ...context }: Context & { nodes: readonly HtmlNode[] }) {
  // An array is a run of inline nodes, an element is a block. "a", a bold "b", a paragraph and "d"
  // make three parts: the run of "a" and "b", the paragraph, and the run of "d".
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = parts.at(-1);
    if (typeof node !== 'string' && node.isBlock) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else parts.push([node]);
  }
  return parts.map((part, place) =>
    Array.isArray(part) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <TLText key={place} style={context.textStyle}>
        <Inline nodes={part} {...context} />
      </TLText>
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <Block key={place} element={part} {...context} />
    ),
  );
}

function Block({ element, textStyle, tagsStyles }: Context & { element: HtmlElement }) {
  const { tag, marker, children } = element;
  // The caller's properties win over the usual ones. Those for text go down to the children, as a
  // box can't apply them to its texts; the rest, such as padding and borders, stay on this box and
  // aren't repeated inside.
  const own = Object.entries({ ...usualStyles[tag], ...tagsStyles[tag] });
  const inner = { ...textStyle, ...Object.fromEntries(own.filter(([name]) => isForText(name))) };
  const box = Object.fromEntries(own.filter(([name]) => !isForText(name)));
  const flow = <Flow nodes={children} textStyle={inner} tagsStyles={tagsStyles} />;
  if (!marker)
    return <View style={[tag === 'ul' || tag === 'ol' ? items : paragraphs, box]}>{flow}</View>;
  return (
    <View style={[atoms.flx_row, box]}>
      <TLText style={[inner, atoms.mr2]}>{marker}</TLText>
      <View style={[atoms.flx_i, paragraphs]}>{flow}</View>
    </View>
  );
}

/**
 * No block turns up here, because `readHtml` marks a tag around a block as a block too.
 */
function Inline({ nodes, textStyle, tagsStyles }: Context & { nodes: readonly HtmlNode[] }) {
  return nodes.map((node, place) => {
    if (typeof node === 'string') return node;
    const { tag, href, children } = node;
    if (tag === 'br') return '\n';
    const inner = { ...textStyle, ...usualStyles[tag], ...tagsStyles[tag] };
    // A link without an address adds no properties and is drawn as plain styled words.
    const link =
      href &&
      ({ accessibilityRole: 'link', onPress: () => openLinkingURL({ url: href }) } as const);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
      <TLText key={place} style={inner} {...link}>
        <Inline nodes={children} textStyle={inner} tagsStyles={tagsStyles} />
      </TLText>
    );
  });
}

/**
 * Matches from the start of the name: `color` and `textAlign` are for text, while `borderColor`
 * and `backgroundColor` stay with the box.
 */
const isForText = (property: string) => /^(color|font|letter|line|text)/.test(property);

const paragraphs = { rowGap: atomSizes.mt2 };
const items = { rowGap: atomSizes.mt1 };

const usualStyles: TagsStyles = {
  b: atoms.b,
  strong: atoms.b,
  i: atoms.i,
  em: atoms.i,
  u: atoms.underline,
  s: atoms.strike,
  del: atoms.strike,
  a: { ...atoms.secondary, ...atoms.underline },
  h1: atoms.b,
  h2: atoms.b,
  h3: atoms.b,
  h4: atoms.b,
  h5: atoms.b,
  h6: atoms.b,
};

/**
 * Merged with the caller's styles by tag, so a caller's entry for `box` replaces this one whole.
 */
const kitStyles: TagsStyles = {
  box: { ...atoms.b__midGray, ...atoms.br3, ...atoms.ba, ...atoms.pa3 },
};
