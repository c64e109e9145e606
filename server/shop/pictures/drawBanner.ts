/*
 * Draws a banner of 820 by 300, with its words on a dark left side and three goods on a pale shape
 * at the right. The palette comes from the banner and the words from the reader's language. Layers
 * are painted in order, so the backgrounds must come first, and the big middle good overlaps the
 * one painted before it.
 */
import type { Banner } from '../banners';
import type { Language } from '../language';
import { coloursAt, deepen, mix } from '../palettes';
import { box, fill, line, oval } from './Drawing';
import { label, sparkle, stand, svg, swapped } from './svg';

export function drawBanner({ title, line: call, goods, palette }: Banner, language: Language) {
  const colours = coloursAt(palette);
  const { ground, main, accent, ink } = colours;
  // Fonts differ from machine to machine: the call is fitted to its pill.
  const callWidth = Math.round(call[language].length * 12 + 22);
  // The pill leaves 24 before the call and 52 after it, for the arrow. A call of 8 letters is set
  // 118 wide: it runs from 68 to 186, the arrow from 204 to 212, and the pill ends at 238.
  return svg(
    820,
    300,
    fill(mix(main, ink, 0.55), box(0, 0, 820, 300)),
    fill(mix(main, ink, 0.2), oval(680, 170, 268)),
    fill(ground, oval(690, 180, 250)),
    fill(ground, box(700, 0, 120, 300)),
    fill(mix(ground, '#ffffff', 0.5), oval(640, 150, 112)),
    fill(deepen(ground, 0.6), 'M447 238H820V300H471q-16-29-24-62z'),
    sparkle(accent, 770, 62, 16),
    sparkle('#fff', 522, 78, 11),
    stand(goods[1], swapped(colours), 748, 256, 122),
    stand(goods[0], colours, 630, 262, 196),
    stand(goods[2], swapped(colours), 522, 274, 112),
    ...title[language]
      .split('\n')
      .map((words, row) => label(words, 44, 98 + row * 54, language === 'fr' ? 41 : 45, '#fff')),
    fill('#fff', box(44, 190, callWidth + 76, 56, 28)),
    label(
      call[language],
      68,
      227,
      25,
      ink,
      `textLength="${callWidth}" lengthAdjust="spacingAndGlyphs"`,
    ),
    line(ink, `M${callWidth + 86} 210l8 8-8 8`, 4),
  );
}
