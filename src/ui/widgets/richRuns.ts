/** The format of rich texts: stretches like "<color:#d76933 fontSize:24>words</>". */

/** A piece of text in one look, on one line. */
export interface Run {
  readonly text: string;
  readonly font: string;
  readonly fontSize: number;
  readonly color: string;
  readonly bold: boolean;
  readonly strokeColor: string;
  /** Whether the run follows a line break. */
  readonly startsLine: boolean;
}
type Look = Pick<Run, 'fontSize' | 'color' | 'strokeColor'>;

const END = '</>';

/** The text of a stretch: everything after the last ">" in the line of its tag. */
const BODY = /<.*>([\s\S]+)/;

const firstOf = (pattern: RegExp, text: string) => pattern.exec(text)?.[1];

/** A text without tags is one run; text between two stretches is dropped. */
export function parseRuns(text: string, { fontSize, color, strokeColor }: Look): Run[] {
  const plain = { font: '', fontSize, color, bold: false, strokeColor: '', startsLine: false };
  return text.split(END).flatMap((part) => {
    const body = firstOf(BODY, part);
    if (body === undefined) return text.includes(END) ? [] : [{ ...plain, text: part }];
    const look = {
      font: firstOf(/font:([^>]+)/i, part)?.trim() ?? '',
      fontSize: Number(firstOf(/fontSize:(\d+)/i, part) ?? fontSize),
      color: firstOf(/(?:^|[^e])color:(\S{7})/i, part) ?? color,
      bold: firstOf(/bold:([01]+)/i, part) === '1',
      strokeColor: firstOf(/strokeColor:([^\s>]+)/i, part) ?? strokeColor,
    };
    return body.split('\n').map((line, index) => ({ ...look, text: line, startsLine: index > 0 }));
  });
}

type Pair<Value> = readonly [Value, Value];

/**
 * Converts a plain text to this format. A stretch that starts with the first marker gets the second look, and one that
 * starts with the second marker gets the first.
 */
export function tagStretches(
  text: string,
  colors: Pair<string>,
  fonts: Pair<string>,
  sizes: Pair<number>,
  markers: Pair<RegExp>,
): string {
  const tag = (part: string, look: 0 | 1) =>
    `<color:${colors[look]} fontSize:${sizes[look]} font: ${fonts[look]}>${part}${END}`;
  const first = text.search(markers[0]);
  const second = text.search(markers[1]);
  if (first < 0) return tag(text, 0);
  if (second < 0) return tag(text, 1);
  const look = first === 0 ? 1 : 0;
  const end = Math.max(1, look ? second : first);
  const rest = text.slice(end);
  return tag(text.slice(0, end), look) + (rest && tagStretches(rest, colors, fonts, sizes, markers));
}
