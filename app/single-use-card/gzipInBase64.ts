import { gzipSync, strToU8 } from 'fflate';

/** Of three bytes each, so that only the last piece is padded. */
const PIECE = 3 * 4096;

/** How a page's markup travels to the favourites service. */
export function gzipInBase64(text: string) {
  const bytes = gzipSync(strToU8(text));
  let encoded = '';
  for (let start = 0; start < bytes.length; start += PIECE) {
    encoded += btoa(String.fromCharCode(...bytes.subarray(start, start + PIECE)));
  }
  return encoded;
}
