/** Breaks a text into lines. */

export interface Line {
  readonly signs: readonly string[];
  readonly width: number;
}

/** Characters that end a phrase do not start a line, and those that open one do not end it. */
const CLOSING = new Set('，。、；：？！）】》」』”’…,.;:?!)]}%');
const OPENING = new Set('（【《「『“‘([{');
const PART_OF_WORD = /[\w'-]/;

/** Old browsers cannot divide a text into words, or into what a reader sees as single characters. */
const canDivide = () => 'Segmenter' in Intl;

/** Emoji often consist of several code points; these characters reveal that. */
const MAY_COMBINE = /\p{Mark}|\u200d|\p{Regional_Indicator}|\p{Emoji_Modifier}/u;
let segmenter: Intl.Segmenter | null = null;

/** Splits a text into what a reader sees as single characters. */
function signsOf(text: string): string[] {
  if (!MAY_COMBINE.test(text) || !canDivide()) return [...text];
  segmenter ??= new Intl.Segmenter('zh');
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

let dictionary: Intl.Segmenter | null = null;

/**
 * The places inside of words, as numbers of the signs that follow. Chinese has no spaces, so a dictionary finds the
 * words. To it the second half of what children say twice, 饭饭, is a word of its own, and so is each sign of a word
 * that it does not know, 帅气. So two signs that stand alone count as a word.
 */
function insideWords(signs: readonly string[]): Set<number> {
  const inside = new Set<number>();
  if (!canDivide()) return inside;
  dictionary ??= new Intl.Segmenter('zh', { granularity: 'word' });
  const words = Array.from(dictionary.segment(signs.join('')));
  const begins = new Set(words.map(({ index }) => index));
  const alone = new Set(
    words.flatMap(({ index, segment, isWordLike }) => (isWordLike && segment.length === 1 ? index : [])),
  );
  let place = 0;
  for (const [index, sign] of signs.entries()) {
    const next = place + sign.length;
    const isTwice = sign === signs[index - 1] && (begins.has(next) || index === signs.length - 1);
    const isPair = alone.has(place - 1) && alone.has(place);
    if (!begins.has(place) || isTwice || isPair) inside.add(index);
    place = next;
  }
  return inside;
}

/** The browser needs longer than a frame for its dictionary: better at the start than before the first long text. */
export const loadDictionary = () => insideWords([...'你好']);

/**
 * Breaks a text at every "\n" and, when its `room` is limited, between two words. It breaks inside a Chinese word only
 * where that saves a line for which the box has no `rows` left. Other words and numbers stay whole where they fit, a
 * comma does not begin a line, and the last sign does not stand alone.
 */
export function breakLines(text: string, room: number | null, widthOf: (sign: string) => number, rows = 0): Line[] {
  const paragraphs = paragraphsOf(text);
  const full = paragraphs.map((signs) => fill(signs, room, widthOf, new Set()));
  const whole = paragraphs.map((signs, index) =>
    full[index]!.length > 1 ? fill(signs, room, widthOf, insideWords(signs)) : full[index]!,
  );
  const hasRoom = whole.flat().length <= rows;
  const chosen = whole.map((lines, index) => (hasRoom || lines.length === full[index]!.length ? lines : full[index]!));
  return chosen.flatMap((lines) => (room === null ? lines : joinLastSign(lines, room, widthOf)));
}

/** If the last line has only one sign, and perhaps a full stop, the last two lines are shared out evenly. */
function joinLastSign(lines: Line[], room: number, widthOf: (sign: string) => number): Line[] {
  const isLong = lines.at(-1)!.signs.filter((sign) => !CLOSING.has(sign)).length > 1;
  if (isLong || lines.length < 2) return lines;
  const lastTwo = lines.slice(-2).flatMap(({ signs }) => signs);
  return [...lines.slice(0, -2), ...even(lastTwo, room, widthOf, SPLIT)];
}

/** Puts as much into each line as fits. It breaks at the `unbroken` places only if there is no other. */
function fill(
  signs: readonly string[],
  room: number | null,
  widthOf: (sign: string) => number,
  unbroken: ReadonlySet<number>,
): Line[] {
  const lines: Line[] = [];
  let start = 0;
  let width = 0;
  const end = (next: number) => {
    lines.push(lineOf(signs.slice(start, next), widthOf));
    start = next;
  };
  for (let i = 0; i < signs.length; i++) {
    width += widthOf(signs[i]!);
    while (room !== null && width > room && i > start) {
      end(lastBreak(signs, start, i, unbroken));
      width = widthOfAll(signs.slice(start, i + 1), widthOf);
    }
  }
  end(signs.length);
  return lines;
}

/**
 * The costs of a break: a line that does not end with a phrase counts as this much longer, one that ends inside a word
 * as a full one, and a further line as two.
 */
const TORN = 0.15;
const SPLIT = 1;
const FURTHER = 2;

/**
 * Breaks a text into as many lines as `breakLines` does, but of about the same length, so that no character stands
 * alone, and at the end of phrases if that is close. For centred texts.
 */
export function breakEvenly(text: string, room: number, widthOf: (sign: string) => number, rows = 0): Line[] {
  const breakAll = (split: number) => paragraphsOf(text).flatMap((signs) => even(signs, room, widthOf, split));
  const whole = breakAll(Infinity);
  return whole.length > rows ? breakAll(SPLIT) : whole;
}

/** Breaks one paragraph into even lines. `split` is the cost of a break inside a word. */
function even(signs: readonly string[], room: number, widthOf: (sign: string) => number, split: number): Line[] {
  if (widthOfAll(signs, widthOf) <= room) return [lineOf(signs, widthOf)];
  /** For each character, the cheapest way to break the rest of the text from there. */
  const ways: { cost: number; end: number }[] = [];
  const inside = insideWords(signs);
  ways[signs.length] = { cost: 0, end: signs.length };
  for (let start = signs.length - 1; start >= 0; start--) {
    let way = { cost: Infinity, end: start };
    let width = 0;
    for (let end = start + 1; end <= signs.length; end++) {
      width += widthOf(signs[end - 1]!);
      if (width > room) break;
      if (!canBreak(signs, end)) continue;
      const torn = end < signs.length && !CLOSING.has(signs[end - 1]!) ? TORN : 0;
      const cost = (width / room) ** 2 + torn + (inside.has(end) ? split : 0) + FURTHER + ways[end]!.cost;
      if (cost < way.cost) way = { cost, end };
    }
    ways[start] = way;
  }
  // A word is longer than a line.
  if (!Number.isFinite(ways[0]!.cost)) return fill(signs, room, widthOf, inside);
  const lines: Line[] = [];
  for (let start = 0; start < signs.length; start = ways[start]!.end) {
    lines.push(lineOf(signs.slice(start, ways[start]!.end), widthOf));
  }
  return lines;
}

const paragraphsOf = (text: string) => text.replaceAll('\r', '').split('\n').map(signsOf);

const lineOf = (signs: readonly string[], widthOf: (sign: string) => number): Line => ({
  signs,
  width: widthOfAll(signs, widthOf),
});
function widthOfAll(signs: readonly string[], widthOf: (sign: string) => number): number {
  return signs.reduce((sum, sign) => sum + widthOf(sign), 0);
}

/** Where the line that begins at `start` may end, at `limit` or before: outside of these words if it can. */
function lastBreak(signs: readonly string[], start: number, limit: number, unbroken: ReadonlySet<number>): number {
  for (let i = limit; i > start; i--) if (canBreak(signs, i) && !unbroken.has(i)) return i;
  for (let i = limit; i > start; i--) if (canBreak(signs, i)) return i;
  return limit;
}
/** Whether a line may break before the character at `index`, or after the last one. */
function canBreak(signs: readonly string[], index: number): boolean {
  const after = signs[index];
  if (after === undefined) return true;
  const before = signs[index - 1]!;
  return !CLOSING.has(after) && !OPENING.has(before) && !(PART_OF_WORD.test(before) && PART_OF_WORD.test(after));
}
