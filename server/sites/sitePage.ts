/*
 * Builds the full HTML document of a shop page around the title, facts and content that a page
 * hands over. The stylesheet and the navigation script are read from disk once, when the module
 * loads, and are written into the document itself. Title and facts pass through `html`, which
 * escapes them, while `raw` puts the style and scripts in unchanged.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';
import { webViewLink } from '../pages/page';
import type { Cart } from './carts';
import { SHIPPING_CENTS, type Site } from './Site';

/**
 * Looks beside this module, so the folder from which the server is started does not matter.
 */
const read = (file: string) => readFileSync(join(import.meta.dirname, file), 'utf8');
const style = read('site.css');
const singlePage = read('singlePage.js');

export interface Content {
  title: string;
  /** What the page says about itself to other programs. */
  facts?: Record<string, string>;
  main: ReturnType<typeof html>;
}

/** What every page of a shop has around its content. */
export function sitePage(site: Site, cart: Cart, { title, facts = {}, main }: Content) {
  // `merchant` may be undefined. The `&&` parts below then yield undefined, which `html` leaves
  // out.
  const { shop, home, merchant } = site;
  // Each colour becomes a CSS variable on the root element: `{ ink: '#123' }` gives `--ink: #123`.
  const colours = Object.entries(shop.colours).map(([name, colour]) => `--${name}: ${colour}`);
  return html`<!doctype html>
<html lang="en" style="${colours.join('; ')}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title} | ${shop.name}</title>
    ${Object.entries(facts).map(([name, fact]) => html`<meta property="${name}" content="${fact}">`)}
    <style>${raw(style)}</style>
    <script>${raw(webViewLink)}</script>
    ${merchant?.isSinglePage && html`<script>${raw(singlePage)}</script>`}
  </head>
  <body>
    <div class="strip">Flat shipping ${site.price(SHIPPING_CENTS)} · 30 days to return</div>
    <header>
      <a class="brand" href="${home}"><img src="${site.logo}" alt="" width="30" height="30">${shop.name}</a>
      <a class="bag" href="${home}cart">Cart (${cart.count})</a>
    </header>
    <main>${main}</main>
    <footer>
      ${
        merchant?.advertises &&
        html`<a href="${site.local(`https://www.${merchant.advertises}.example/checkout`)}">Our partner’s offer of the week</a>`
      }
      <a href="${home}offers">Offers</a>
      <a href="https://www.tolvenar.example/en-${shop.country}/payment-schedule">See your instalments in the app</a>
      <small>${shop.name} is an invented shop.</small>
    </footer>
  </body>
</html>`;
}
