import { type FontTables, tableOf } from './fontFile';

/** What a system goes by. */
export const FAMILY = 1;
const STYLE = 2;
const IDENTIFIER = 3;
const FULL_NAME = 4;
const POSTSCRIPT_NAME = 6;
/** A second family and style, where the first ones don't tell all faces apart. */
const seconds = [16, 17];

/** The names inside a font file, by their numbers. */
export function namesIn(font: FontTables) {
  const names = tableOf(font, 'name');
  const texts = names.readUInt16BE(4);
  return new Map(
    Array.from({ length: names.readUInt16BE(2) }, (_, place) => {
      const entry = 6 + 12 * place;
      const start = texts + names.readUInt16BE(entry + 10);
      const text = Buffer.from(names.subarray(start, start + names.readUInt16BE(entry + 8)));
      return [names.readUInt16BE(entry + 6), text.swap16().toString('utf16le')];
    }),
  );
}

/** Makes the face a family of its own, so that a system that looks for another weight still finds this one. */
export function rename(font: FontTables, name: string) {
  const texts = namesIn(font);
  for (const second of seconds) texts.delete(second);
  for (const number of [FAMILY, IDENTIFIER, FULL_NAME, POSTSCRIPT_NAME]) texts.set(number, name);
  texts.set(STYLE, 'Regular');

  const entries = [...texts].sort(([one], [other]) => one - other);
  const header = Buffer.alloc(6 + 12 * entries.length);
  header.writeUInt16BE(entries.length, 2);
  header.writeUInt16BE(header.length, 4);
  const parts = [header];
  let length = 0;
  for (const [place, [number, text]] of entries.entries()) {
    const part = Buffer.from(text, 'utf16le').swap16();
    // Windows, Unicode, American English: what both systems read.
    for (const [column, value] of [3, 1, 0x409, number, part.length, length].entries()) {
      header.writeUInt16BE(value, 6 + 12 * place + 2 * column);
    }
    parts.push(part);
    length += part.length;
  }
  font.set('name', Buffer.concat(parts));
}
