/** The language of rich texts: stretches of the form "<color:#d76933 fontSize:24>words</>". */

/** A stretch of one look on one line. */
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

/** The words of a stretch: all that follows the last ">" in the line of its tag. */
const BODY = /<.*>([\s\S]+)/;

const firstOf = (pattern: RegExp, text: string) => pattern.exec(text)?.[1];

/** A text without any tag is one run; words between two tags are left out. */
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
 * Writes a plain text in that language. A stretch that begins with the first marker gets the second look, one that
 * begins with the second marker the first.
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
  const [first, second] = markers.map((marker) => text.search(marker)) as [number, number];
  if (first < 0) return tag(text, 0);
  if (second < 0) return tag(text, 1);
  const look = first === 0 ? 1 : 0;
  const end = Math.max(1, look ? second : first);
  const rest = text.slice(end);
  return tag(text.slice(0, end), look) + (rest && tagStretches(rest, colors, fonts, sizes, markers));
}
