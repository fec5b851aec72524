/** Nobody should search for the use of a name that has none, or for what a comment tells of. */
import { lineAt, type Source } from './sources';

const WORD = /[\w$]+/g;
const EXPORTED =
  /^export (?:default )?(?:(?:declare|abstract|async) )*(?:const|function|class|interface|type|let) ([\w$]+)/gm;
/** The comment at the top of a file, or directly above a name. */
const HEADER = /^\/\*\*.*?\*\//s;
const ABOVE = /\/\*\*(?:(?!\*\/).)*\*\/\n$/s;

/**
 * Gives one line for each name that `sources` export and that occurs nowhere else in the project. What others may need
 * one day says so with `@public`, in its own comment or at the top of its file.
 */
export function checkUnused(sources: readonly Source[], project: readonly Source[]): string[] {
  const counts = new Map<string, number>();
  for (const { text } of project) {
    for (const [word] of text.matchAll(WORD)) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return sources.flatMap(({ path, text }) => {
    if (HEADER.exec(text)?.[0].includes('@public')) return [];
    return [...text.matchAll(EXPORTED)].flatMap(({ 1: name = '', index }) => {
      const isMarked = ABOVE.exec(text.slice(0, index))?.[0].includes('@public');
      return counts.get(name) === 1 && !isMarked ? [`${path}:${lineAt(text, index)}: nobody uses ${name}`] : [];
    });
  });
}

/** Matches a comment over nothing: an empty line follows, or the next comment. The first one may tell of its file. */
const STRAY = /(?<=\S\s*)\/\*\*(?:(?!\*\/).)*\*\/\n(?=\n|\s*\/\*\*)/gs;

export const findStrayComments = (sources: readonly Source[]): string[] =>
  sources.flatMap(({ path, text }) =>
    [...text.matchAll(STRAY)].map(({ index }) => `${path}:${lineAt(text, index)}: this comment stands over nothing`),
  );
