import { catalogue } from '../art/catalogue';

/** No text of the game is smaller, in design pixels. */
const LEAST = 18;

/** Finds icons whose words are too small to read, for example because an icon is a whole picture made smaller. */
export function findTinyWords(): string[] {
  const icons = [...catalogue.values()].filter(({ path }) => path.startsWith('res/icon/'));
  return icons.flatMap(({ path, draw }) =>
    wordsIn(draw())
      .filter(({ size }) => size < LEAST)
      .map(({ words, size }) => `${path}: "${words}" is only ${Math.round(size)} pixels high`),
  );
}

/** The Chinese words of a drawing, and their size after all groups around them have scaled it. */
function wordsIn(svg: string) {
  const scales = [1];
  const found = new Map<string, number>();
  for (const [, tag, attributes = '', words = ''] of svg.matchAll(/<(g|\/g|text)\b([^>]*)>([^<]*)/g)) {
    const scale = scales.at(-1)!;
    const numberAt = (pattern: RegExp) => Number(pattern.exec(attributes)?.[1] ?? 1);
    if (tag === '/g') scales.pop();
    else if (tag === 'g') scales.push(scale * numberAt(/scale\(([\d.]+)/));
    else if (/\p{Script=Han}/u.test(words)) found.set(words, scale * numberAt(/font-size="([\d.]+)/));
  }
  return [...found].map(([words, size]) => ({ words, size }));
}
