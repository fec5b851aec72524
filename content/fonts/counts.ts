/** The game writes counts as "*3". In the font for digits, the character "*" looks like a cross. */

/** The printable ASCII characters: only these are taken from the font. */
export const SIGNS = Array.from({ length: 95 }, (_, i) => 32 + i);
const CROSS = 0xd7;
/** Of a table in the directory of the file, and of the start of that directory. */
const ENTRY = 16;
const DIRECTORY = 12;

/** Adds a new table of characters at the end of the font. */
export function withCrossForStar(font: Buffer): Buffer {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => DIRECTORY + i * ENTRY);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap')!;
  const glyphOf = reader(font, font.readUInt32BE(entry + 8));
  const table = write(SIGNS.map((sign) => [sign, glyphOf(sign === 0x2a ? CROSS : sign)]));
  const result = Buffer.concat([font, Buffer.alloc(-font.length & 3), table]);
  result.writeUInt32BE(result.length - table.length, entry + 8);
  result.writeUInt32BE(table.length, entry + 12);
  return result;
}

/** Reads the list of ranges that every font has for the common characters. */
function reader(font: Buffer, cmap: number) {
  const lists = Array.from(
    { length: font.readUInt16BE(cmap + 2) },
    (_, i) => cmap + font.readUInt32BE(cmap + 8 + i * 8),
  );
  const list = lists.find((at) => font.readUInt16BE(at) === 4)!;
  const size = font.readUInt16BE(list + 6);
  const ends = list + 14;
  const starts = list + 16 + size;
  const deltas = starts + size;
  const offsets = deltas + size;
  return (sign: number) => {
    let range = 0;
    while (font.readUInt16BE(ends + range) < sign) range += 2;
    const start = font.readUInt16BE(starts + range);
    const delta = font.readUInt16BE(deltas + range);
    const offset = font.readUInt16BE(offsets + range);
    const glyph = offset ? font.readUInt16BE(offsets + range + offset + 2 * (sign - start)) : sign;
    return (glyph + delta) & 0xffff;
  };
}

/** A list of the same kind, with a range for each character. */
function write(glyphs: readonly (readonly [sign: number, glyph: number])[]): Buffer {
  const ranges = [...glyphs, [0xffff, 0]];
  const power = 2 ** Math.floor(Math.log2(ranges.length));
  const search = [2 * power, 2 * Math.log2(power), 2 * (ranges.length - power)];
  const signs = ranges.map(([sign]) => sign);
  const deltas = ranges.map(([sign, glyph]) => (glyph - sign) & 0xffff);
  const length = 16 + 8 * ranges.length;
  const list = [4, length, 0, 2 * ranges.length, ...search, ...signs, 0, ...signs, ...deltas, ...signs.map(() => 0)];
  // For Windows, Unicode; it starts after these 12 bytes.
  const numbers = [0, 1, 3, 1, 0, 12, ...list];
  const table = Buffer.alloc(2 * numbers.length);
  for (const [i, number] of numbers.entries()) table.writeUInt16BE(number, 2 * i);
  return table;
}
