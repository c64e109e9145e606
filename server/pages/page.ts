/*
 * Renders a complete HTML page from a title, paragraphs and a few optional parts. Style and script
 * are written into the head, so the page needs no further request for them. The html tag escapes
 * the texts put into it; only what went through raw or was itself built with html arrives as
 * markup.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';

/**
 * Read once, when the module loads: a missing file stops the import, and an edit shows after a
 * restart. The text goes unescaped into a script element, so it must not contain a closing script
 * tag.
 */
export const webViewLink = readFileSync(join(import.meta.dirname, 'webViewLink.js'), 'utf8');

const style = `
  body { margin: 0; font: 17px/1.5 system-ui, sans-serif; color: #111; background: #fff }
  header { padding: 14px 24px; background: #b2fce4; font-weight: 600 }
  main { max-width: 640px; margin: auto; padding: 24px }
  h1 { margin: 0 0 4px; font-size: 28px; line-height: 1.2 }
  small { color: #555 }
  a { color: inherit }
`;

/** A page of the service's web sites, such as the app shows in its web view. */
export const page = ({
  title,
  note = '',
  heading = '',
  lang = 'en',
  paragraphs,
  content,
  links = [],
}: {
  title: string;
  note?: string;
  /** The site's own bar above the page. */
  heading?: string;
  lang?: string;
  /**
   * Plain texts: a tag written in one of them shows up as characters. Markup has to come through
   * content.
   */
  paragraphs: string[];
  /** Under the paragraphs: a form. */
  content?: ReturnType<typeof html>;
  links?: { text: string; url: string }[];
}) => html`<!doctype html>
<html lang="${lang}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(style)}</style>
    <script>${raw(webViewLink)}</script>
  </head>
  <body>
    ${heading && html`<header>${heading}</header>`}
    <main>
      <h1>${title}</h1>
      <small>${note}</small>
      ${paragraphs.map((text) => html`<p>${text}</p>`)}
      ${content}
      ${links.map(({ text, url }) => html`<p><a href="${url}">${text}</a></p>`)}
    </main>
  </body>
</html>`;
