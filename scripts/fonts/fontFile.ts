/** The parts of a font file, by their four letters. */
export type FontTables = Map<string, Buffer>;

/**
 * After 12 bytes of header comes one entry of 16 bytes for each table: name, checksum, start,
 * length. The checksums are not read, since writeFont works them out anew.
 */
export function readFont(file: Buffer): FontTables {
  const count = file.readUInt16BE(4);
  return new Map(
    Array.from({ length: count }, (_, place) => {
      const entry = 12 + 16 * place;
      const start = file.readUInt32BE(entry + 8);
      const end = start + file.readUInt32BE(entry + 12);
      // A copy, so that changes to a table leave the file's buffer and the other tables alone.
      return [file.toString('latin1', entry, entry + 4), Buffer.from(file.subarray(start, end))];
    }),
  );
}

export function tableOf(font: FontTables, name: string) {
  const table = font.get(name);
  if (!table) throw new Error(`The font has no table "${name}".`);
  return table;
}

export function writeFont(tables: FontTables) {
  // Readers may search the entries by halves, so they must be sorted by name.
  const entries = [...tables].sort(([one], [other]) => (one < other ? -1 : 1));
  // The largest power of two that fits, for that search. Ten tables give power 3, then 16 * 8 =
  // 128, and 160 - 128 = 32 for the rest.
  const power = Math.floor(Math.log2(entries.length));
  const header = Buffer.alloc(12 + 16 * entries.length);
  header.writeUInt32BE(0x00010000);
  header.writeUInt16BE(entries.length, 4);
  header.writeUInt16BE(16 * 2 ** power, 6);
  header.writeUInt16BE(power, 8);
  header.writeUInt16BE(16 * (entries.length - 2 ** power), 10);

  // The checksum of the whole file sits in this field and must count as zero in every sum below.
  // This writes into the caller's table, before it is copied.
  tableOf(tables, 'head').writeUInt32BE(0, 8);
  const parts = [header];
  let length = header.length;
  for (const [place, [name, table]] of entries.entries()) {
    // Tables start at multiples of four: one of 5 bytes gets 3 more, one of 8 none. The entry
    // still tells the length without them.
    const padded = Buffer.concat([table, Buffer.alloc(-table.length & 3)]);
    const entry = 12 + 16 * place;
    header.write(name, entry, 'latin1');
    header.writeUInt32BE(sum(padded), entry + 4);
    header.writeUInt32BE(length, entry + 8);
    header.writeUInt32BE(table.length, entry + 12);
    parts.push(padded);
    length += padded.length;
  }
  const file = Buffer.concat(parts);
  // The whole file, this number included, has a sum that readers know.
  const head = header.readUInt32BE(12 + 16 * entries.findIndex(([name]) => name === 'head') + 8);
  // Brings the sum of the file to the known number; the shift turns a negative difference into an
  // unsigned one.
  file.writeUInt32BE((0xb1b0afba - sum(file)) >>> 0, head + 8);
  return file;
}

/**
 * Adds up words of four bytes and wraps at 32 bits. The length must be a multiple of four, or the
 * last read fails.
 */
function sum(padded: Buffer) {
  let total = 0;
  for (let at = 0; at < padded.length; at += 4) total = (total + padded.readUInt32BE(at)) >>> 0;
  return total;
}
