/*
 * Acts as a photo picker over a fixed set of drawn receipts. `open` publishes the limit and
 * returns a promise that `pick` resolves with photos and `cancel` with undefined; it does not
 * reject. `contentAt` later finds a picked photo by its uri and builds the file's content.
 */
import type { Photo } from '../../app/platform/photoLibrary';
import { cell } from '../cell';
import { ended } from './appState';

const FIVE_MB = 5 * 1024 * 1024;

function draw(shop: string, stamp: string, table: string) {
  // The item lines get shorter row by row: 56, 44, then 32 wide.
  const items = [78, 92, 106].map(
    (y, row) => `<path d="M52 ${y}h${56 - 12 * row}M130 ${y}h18" stroke="#999" stroke-width="4"/>`,
  );
  // The paper's torn lower edge is six zigzags of 20 each, which lead back across its width of
  // 120.
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">',
    `<rect width="200" height="200" fill="${table}"/>`,
    '<g transform="rotate(-4 100 100)" font-family="monospace" font-weight="bold" text-anchor="middle">',
    `<path d="M40 18h120v160${'l-10 7-10-7'.repeat(6)}z" fill="#fff"/>`,
    `<text x="100" y="48" font-size="13">${shop.replace('&', '&amp;')}</text>`,
    '<path d="M52 60h96M52 122h96" stroke="#333" stroke-dasharray="3"/>',
    ...items,
    `<text x="100" y="154" font-size="17" fill="#c30">${stamp}</text>`,
    '</g></svg>',
  ].join('');
}

function receipt(name: string, drawing: string, fileSize?: number) {
  // The encoding is needed because a bare '#' of a colour would begin the uri's fragment. The uri
  // also identifies the photo in `contentAt`, so no two drawings may be equal.
  const uri = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  const photo: Photo = { uri, fileName: `${name}.svg`, type: 'image/svg+xml', fileSize };
  return { photo, drawing };
}

/** By what the picker calls them. */
export const receipts = {
  Receipt: receipt('receipt', draw('Otter & Pine', 'PAID', '#c9a27c'), 184_320),
  Cancellation: receipt('cancellation', draw('Velo North', 'CANCELLED', '#8fb3c9'), 96_256),
  'Refund slip': receipt('refund-slip', draw('Lumen Home', 'REFUND', '#a9c49a'), 1_258_291),
  'Just 5 MB': receipt('five-mb', draw('Finch & Sons', 'PAID', '#d8b4c4'), FIVE_MB),
  'A byte over 5 MB': receipt('too-large', draw('Harbour Books', 'PAID', '#e0c36f'), FIVE_MB + 1),
  'Unknown size': receipt('unknown-size', draw('Marigold Kids', 'SOLD OUT', '#b0aec6')),
};

export type ReceiptName = keyof typeof receipts;

/** The file: its drawing, and as many blanks behind it as give it its size. */
export function contentAt(uri?: string) {
  const found = Object.values(receipts).find(({ photo }) => photo.uri === uri);
  if (!found) throw new Error('The library has no such photo.');
  // The drawings are plain ASCII, so characters count as bytes, and blanks after the closing tag
  // leave the SVG valid. An unknown size pads nothing.
  return found.drawing.padEnd(found.photo.fileSize ?? 0);
}

/** How many may be picked; null while the picker is closed. */
export const limit = cell<number | null>(null);

let answer: ((photos?: Photo[]) => void) | undefined;

export function open(selectionLimit: number) {
  // A picker that is still open resolves with undefined before its resolver is replaced.
  cancel();
  limit.set(selectionLimit);
  return new Promise<Photo[] | undefined>((resolve) => {
    answer = resolve;
  });
}

/**
 * Names beyond the limit are dropped: with a limit of 2, three names give the first two photos.
 */
export const pick = (names: readonly ReceiptName[]) =>
  close(names.slice(0, limit.get() ?? 0).map((name) => receipts[name].photo));

export const cancel = () => close();

function close(photos?: Photo[]) {
  limit.set(null);
  answer?.(photos);
  answer = undefined;
}

ended.listen(cancel);
