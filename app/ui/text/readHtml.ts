import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  /** Stands on lines of its own. */
  isBlock: boolean;
  /** Before an item of a list. */
  marker?: string;
  /** Where a link leads. */
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

const words = (text: string) => new Set(text.split(' '));
const blocks = words(
  'article aside blockquote box div footer h1 h2 h3 h4 h5 h6 header li main ol p section table tr ul',
);
const unread = words('head iframe noscript object script style svg template textarea title');

/** What there is to read in an HTML text, with blanks as a browser shows them. Scripts, frames and attributes stay out. */
export function readHtml(html: string): HtmlElement {
  const root: HtmlElement = { tag: 'body', isBlock: true, children: [] };
  const open = [root];
  let isAfterBlank = true;

  const parser = new Parser({
    onopentag(tag, { href }) {
      const parent = open.at(-1) ?? root;
      const element: HtmlElement = { tag, isBlock: blocks.has(tag), children: [] };
      if (tag === 'a') element.href = href;
      if (tag === 'li')
        element.marker = parent.tag === 'ol' ? `${parent.children.length + 1}.` : '•';
      if (!unread.has(tag)) parent.children.push(element);
      open.push(element);
      isAfterBlank ||= element.isBlock || tag === 'br';
    },
    ontext(text) {
      if (open.some(({ tag }) => unread.has(tag))) return;
      const collapsed = text.replace(/[ \t\r\n\f]+/g, ' ');
      const shown = isAfterBlank ? collapsed.replace(/^ /, '') : collapsed;
      if (!shown) return;
      open.at(-1)?.children.push(shown);
      isAfterBlank = shown.endsWith(' ');
    },
    onclosetag() {
      const isBlock = open.pop()?.isBlock;
      const parent = open.at(-1);
      if (!isBlock || !parent) return;
      parent.isBlock = true;
      isAfterBlank = true;
    },
  });
  parser.end(html);
  return root;
}
