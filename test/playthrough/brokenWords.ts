/** A line that ends inside a word is hard to read for a child who has just learned to. */
import type { Writing } from '../../src/start/liftTexts';

const dictionary = new Intl.Segmenter('zh', { granularity: 'word' });

/**
 * The words of the dictionary that begin on one line and end on the next, and those that children say twice. What is
 * written downwards has no others.
 */
export const brokenWords = (writings: readonly Pick<Writing, 'name' | 'lines'>[]): string[] =>
  writings.flatMap(({ name, lines }) =>
    lines.slice(1).flatMap((line, index) => {
      const before = lines[index]!;
      if (before.length === 1 && line.length === 1) return [];
      const words = dictionary.segment(before + line);
      const { segment, index: from } = words.containing(before.length) ?? { segment: '', index: before.length };
      if (from < before.length) return [`${name}: ${segment}`];
      return segment && segment === before.at(-1) ? [`${name}: ${segment}${segment}`] : [];
    }),
  );
