/*
 * Shrinks a page's markup by running it through a fixed chain of removals, and can pack the result
 * as gzip in base64. The patterns work on plain text, without parsing the HTML.
 */
import { gzipInBase64 } from '../gzipInBase64';

const removing = (pattern: RegExp) => (markup: string) => markup.replace(pattern, '');

export const removeStyles = removing(/<style[\s\S]*?<\/style>/gi);
export const removeScriptsWithoutProps = removing(/<script>[\s\S]*?<\/script>/gi);
export const removeNoScripts = removing(/<noscript[\s\S]*?<\/noscript>/gi);
/** Takes the tag after each link along. */
export const removeLinks = removing(/<link[^>]*>[^>]*>/gi);
export const removeComments = removing(/<!--[\s\S]*?-->/g);
export const removeWhiteSpaces = (markup: string) => markup.replace(/>\s+</g, '><');

/**
 * White space goes last, because the removals before it leave gaps: `<p></p> <style></style> <p>`
 * first becomes `<p></p>  <p>`, then `<p></p><p>`.
 */
const steps = [
  removeStyles,
  removeScriptsWithoutProps,
  removeNoScripts,
  removeLinks,
  removeComments,
  removeWhiteSpaces,
];

export const cleanHtml = (markup: string) => steps.reduce((rest, step) => step(rest), markup);

export const cleanHtmlAndCompress = (markup: string) => gzipInBase64(cleanHtml(markup));
