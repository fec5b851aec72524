/** The table of the files in a patch: pairs of a key and a value, 32 bits each, lowest byte first. */
import { Logger } from '../../core/Logger';

const MAGIC = 0xffeeddcc;
const VERSION = 1;
/** This mark is the third word of a table with a header; an older table has its first pair there. */
const HAS_HEADER = 0x00ffffff;
/** How many pairs the header of a new table takes up, and that of an old one. */
const HEAD = 6;
const OLD_HEAD = 1;

/**
 * Converts the table to the text that the application cache expects, one line for each pair. Returns null if it is not
 * such a table.
 */
export function readFileTable(bytes: Uint8Array): string | null {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const word = (index: number) => view.getUint32(4 * index, true);
  if (bytes.length % 4 || bytes.length < 12 || word(0) !== MAGIC || word(1) !== VERSION) {
    Logger.log('updateDcc: dcc.bin file err!');
    return null;
  }
  const head = word(2) === HAS_HEADER ? HEAD : OLD_HEAD;
  Logger.log(head === HEAD ? '---> 开始更新dccbin' : '---> old format');
  let text = '';
  for (let pair = head; pair < Math.floor(bytes.length / 8); pair++) {
    text += `${word(2 * pair).toString(16)} ${word(2 * pair + 1).toString(16)}\n`;
  }
  return text || null;
}
