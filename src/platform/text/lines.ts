/** Breaks a text into lines. */

export interface Line {
  readonly signs: readonly string[];
  readonly width: number;
}

/** Signs that end a phrase do not begin a line. */
const CLOSING = new Set('，。、；：？！）】》」』”’…,.;:?!)]}%');
const PART_OF_WORD = /[\w'-]/;

/** Emoji are often several characters long; these tell of them. */
const MAY_COMBINE = /\p{Mark}|\u200d|\p{Regional_Indicator}|\p{Emoji_Modifier}/u;
let segmenter: Intl.Segmenter | null = null;

/** What a reader counts as one sign each. */
export function signsOf(text: string): string[] {
  if (!MAY_COMBINE.test(text)) return [...text];
  segmenter ??= new Intl.Segmenter('zh');
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

/**
 * At every "\n" and, when there is only so much `room`, between any two signs; but words and numbers stay whole where
 * they fit, and a comma does not begin a line.
 */
export function breakLines(text: string, room: number | null, widthOf: (sign: string) => number): Line[] {
  const lines: Line[] = [];
  for (const paragraph of text.replaceAll('\r', '').split('\n')) {
    const signs = signsOf(paragraph);
    let start = 0;
    let width = 0;
    const end = (next: number) => {
      const line = signs.slice(start, next);
      lines.push({ signs: line, width: widthOfAll(line, widthOf) });
      start = next;
    };
    for (let i = 0; i < signs.length; i += 1) {
      width += widthOf(signs[i]!);
      while (room !== null && width > room && i > start) {
        end(lastBreak(signs, start, i));
        width = widthOfAll(signs.slice(start, i + 1), widthOf);
      }
    }
    end(signs.length);
  }
  return lines;
}

function widthOfAll(signs: readonly string[], widthOf: (sign: string) => number): number {
  return signs.reduce((sum, sign) => sum + widthOf(sign), 0);
}

/** Where the line that begins at `start` may end, at `limit` or before. */
function lastBreak(signs: readonly string[], start: number, limit: number): number {
  for (let i = limit; i > start; i -= 1) {
    const before = signs[i - 1]!;
    const after = signs[i]!;
    if (!CLOSING.has(after) && !(PART_OF_WORD.test(before) && PART_OF_WORD.test(after))) return i;
  }
  return limit;
}
