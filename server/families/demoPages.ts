/*
 * Serves two small pages that link to each other, and a logo that is read from disk once, when the
 * module loads. A missing picture therefore fails at start-up and not at the first request.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Family } from '../Family';
import { page } from '../pages/page';

const logo = readFileSync(join(import.meta.dirname, '../pages/logo.png'));

/** Pages and a picture for trying out web views and images. */
export const demoPages: Family = (routes) => {
  for (const [name, title, other] of [
    ['one', 'Page one', 'two'],
    ['two', 'Page two', 'one'],
  ] as const) {
    // `other` is a relative link: from /demo/pages/one it leads to /demo/pages/two.
    routes.get(`/demo/pages/${name}`, (c) =>
      c.html(
        page({
          title,
          paragraphs: ['The first link stays on this host, the second leads to another.'],
          links: [
            { text: `Page ${other}`, url: other },
            { text: 'Another shop', url: `https://shop.example/?from=${c.req.header('host')}` },
          ],
        }),
      ),
    );
  }

  routes.get('/demo/images/logo.png', (c) =>
    c.body(new Uint8Array(logo), 200, { 'content-type': 'image/png' }),
  );
};
