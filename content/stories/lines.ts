/** Breaks the texts of a story into lines that fit, and marks the highlighted words. */
import { tones } from '../kit/theme/color';
import { fonts } from '../kit/theme/text';

export interface Room {
  readonly signs: number;
  readonly lines: number;
}
export const IN_BOX: Room = { signs: 17, lines: 3 };
export const IN_BUBBLE: Room = { signs: 10, lines: 2 };

const STAR = '*';
const MARKS = '，。！？、：；…～”）—';
const endingWith = (marks: string) => new RegExp(`[^${marks}]*[${marks}]+[${MARKS}]*|[^${marks}]+`, 'g');
const SENTENCE = endingWith('。！？…');
const CLAUSE = endingWith(MARKS);
/** A character keeps the punctuation that follows it, so that no line starts with punctuation. */
const SIGN = new RegExp(`\\*?[^*]\\*?[${MARKS}]*|\\*`, 'g');

export const lengthOf = (text: string) => text.replace(/[*\n]/g, '').length;

function fill(pieces: readonly string[], signs: number): string[] {
  const lines = [''];
  for (const piece of pieces) {
    if (lengthOf(lines.at(-1) + piece) > signs) lines.push(piece);
    else lines[lines.length - 1] += piece;
  }
  return lines;
}

/** Breaks between sentences if that fits, else between clauses, and else between characters. */
export function breakLines(text: string, { signs, lines }: Room): string {
  /** Cuts by the first pattern, and parts that are still too long by the next ones. */
  const cut = (part: string, [pattern, ...finer]: readonly RegExp[]): string[] =>
    pattern && lengthOf(part) > signs ? (part.match(pattern) ?? []).flatMap((piece) => cut(piece, finer)) : [part];
  const ways = [[SENTENCE, CLAUSE, SIGN], [CLAUSE, SIGN], [SIGN]];
  const fitting = ways.map((patterns) => fill(cut(text, patterns), signs)).find(({ length }) => length <= lines);
  if (!fitting) throw new Error(`"${text}" does not fit into ${lines} lines of ${signs} characters`);
  return fitting.join('\n');
}

/** Turns a text with stars into the format of rich texts. */
export function toRichText(text: string): string {
  const stretches = text.split(STAR);
  if (stretches.length % 2 === 0) throw new Error(`"${text}" has an odd number of stars`);
  if (/[<>]/.test(text)) throw new Error(`"${text}" must not contain < or >`);
  const colorOf = (index: number) => (index % 2 === 0 ? '' : `color:${tones.lilac.line} `);
  return stretches.map((words, index) => words && `<${colorOf(index)}font:${fonts.text}>${words}</>`).join('');
}
