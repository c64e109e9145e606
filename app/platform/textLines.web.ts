/*
 * Counts a text's lines in the browser by grouping the rectangles of its content after each
 * layout.
 */
import type { TextProps } from 'react-native';
import { laidOutElement } from './laidOutElement';
import type { TextLines } from './textLines';

export const textLines = (listener: (lines: TextLines) => void): TextProps => ({
  onLayout: (event) => listener(linesOf(laidOutElement(event))),
});

function linesOf(text: Element): TextLines {
  const range = document.createRange();
  range.selectNodeContents(text);
  const pieces = [...range.getClientRects()].filter((piece) => piece.width > 0);
  // Pieces of one line overlap in height, whatever their sizes.
  const lines: DOMRect[][] = [];
  for (const piece of pieces) {
    const line = lines.at(-1);
    const middle = (piece.top + piece.bottom) / 2;
    // A piece is compared with the latest line alone. Beside a piece from 0 to 20, one from 4 to
    // 18 has its middle at 11 and joins; one from 20 to 40 has it at 30 and starts a new line.
    if (line?.some((other) => middle > other.top && middle < other.bottom)) line.push(piece);
    else lines.push([piece]);
  }
  const first = lines[0] ?? [];
  const width = first.length
    ? Math.max(...first.map((piece) => piece.right)) - Math.min(...first.map((piece) => piece.left))
    : 0;
  return { count: lines.length, width };
}
