/*
 * Checks the tree that `readHtml` makes. `shown` writes it as one line, each tag in brackets with
 * its marker, address and children, so blanks and nesting can be compared as text.
 */
import { expect, test } from 'vitest';
import { type HtmlNode, readHtml } from './readHtml';

/** The tree in short: tags with their texts. */
const shown = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) =>
      typeof node === 'string'
        ? node
        : `[${node.tag}${node.marker ?? ''}${node.href ? `=${node.href}` : ''}:${shown(node.children)}]`,
    )
    .join('');

test.each([
  ['blanks', '<p>\n  One <b> two</b>  three<br>\n four </p>\n <p>five</p>'],
  ['lists', '<ul>\n<li>a</li>\n<li>b</li></ul><ol><li>c<li>d</ol>'],
  ['an open end', 'Marks & Spencer <b>5 < 6 &amp; 7'],
  ['what runs', '<script>alert(1)</script><b onclick="steal()">Hi</b><iframe src="x">no</iframe>'],
  [
    'what is not read leaves no blank',
    '<style>p {}</style>\n<p>one</p><script>run()</script> <p>two</p>',
  ],
  ['links', 'See <a href="https://example.com" onclick="steal()">this</a>'],
])('%s', (name, html) => {
  // In "blanks", "One " already ends with a blank, so the one before "two" goes, while the one
  // before "three" stays. In "lists", the second item closes the first, which has no closing tag,
  // and gets number 2.
  const expected: Record<string, string> = {
    blanks: '[p:One [b:two] three[br:]four ][p:five]',
    lists: '[ul:[li•:a][li•:b]][ol:[li1.:c][li2.:d]]',
    'an open end': 'Marks & Spencer [b:5 < 6 & 7]',
    'what runs': '[b:Hi]',
    'what is not read leaves no blank': '[p:one][p:two]',
    links: 'See [a=https://example.com:this]',
  };
  expect(shown(readHtml(html).children)).toBe(expected[name]);
});
