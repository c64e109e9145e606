/*
 * Exhibits the HTML text with a sample and controls for its styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number, oneOf, text } from '../gallery/fields';
import { atoms } from '../theme/theme';
import { TLHtmlText } from './TLHtmlText';

/**
 * Covers inline tags, a link, a list and the box tag. With "links in red" the link stays
 * underlined, because tag styles are merged property by property over the usual ones.
 */
const sample = `<p>You earn <b>2 points</b> for each <i>dollar</i>. <a href="https://www.tolvenar.example">Learn more</a></p>
<ul><li>Points never expire</li><li>They count for <u>every</u> shop</li></ul><box>From 1 March</box>`;

export const exhibit = show(TLHtmlText, {
  html: text(sample),
  fontSize: number(),
  lineHeight: oneOf({ 'its own': undefined, lh_f3: atoms.lh_f3, lh_f6: atoms.lh_f6 }),
  color: colour(),
  tagsStyles: oneOf({ 'its own': undefined, 'links in red': { a: { color: 'red' } } }),
  containerStyle: atomNames(),
});
