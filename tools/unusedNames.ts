/** Finds names that are never used, and comments that belong to nothing or are too long. */
import { isTest, lineAt, type Source } from './sources';

const WORD = /[\w$]+/g;
const EXPORTED =
  /^export (?:default )?(?:(?:declare|abstract|async) )*(?:const|function|class|interface|type|let) ([\w$]+)/gm;
/** A class with everything in it. */
const CLASS = /^(?:export )?(?:default )?(?:abstract )?class .*?^}/gms;
const MEMBER = /^ {2}(?:(?:protected|public|static|readonly|abstract|async|get|set) )*([\w$]+)[!?]?(?=[(<:;]| =)/gm;
/** The comment directly above a name. */
const ABOVE = /\/\*\*(?:(?!\*\/).)*\*\/\n$/s;
/** Buttons call these by the names of their nodes. */
const CALLED_BY_NODE = /^on_click_/;

/**
 * Returns one line for each exported name, and for each member of a class, that occurs nowhere else in the project.
 * Tests do not count for the game's own code. If others may need a name one day, its comment says for whom: `@public
 * For …`. A class can say so for all its members.
 */
export function checkUnused(sources: readonly Source[], project: readonly Source[]): string[] {
  const counts = countWords(project);
  const live = countWords(project.filter(({ path }) => !isTest(path) && !path.startsWith('test/')));
  return sources.flatMap(({ path, text }) => {
    const isMarked = (index: number) => !!ABOVE.exec(text.slice(0, index))?.[0].includes('@public');
    const isUnused = ({ 1: name = '', index }: RegExpExecArray) => {
      const uses = path.startsWith('src/') && !isTest(path) ? live : counts;
      return uses.get(name) === 1 && !CALLED_BY_NODE.test(name) && !isMarked(index);
    };
    const members = [...text.matchAll(CLASS)].flatMap((found) => {
      if (isMarked(found.index)) return [];
      return [...found[0].matchAll(MEMBER)].map((member) =>
        Object.assign(member, { index: member.index + found.index }),
      );
    });
    return [...text.matchAll(EXPORTED), ...members]
      .filter(isUnused)
      .map(({ 1: name, index }) => `${path}:${lineAt(text, index)}: nobody uses ${name}`);
  });
}
function countWords(sources: readonly Source[]) {
  const counts = new Map<string, number>();
  for (const { text } of sources) {
    for (const [word] of text.matchAll(WORD)) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return counts;
}

/**
 * Matches a comment above nothing: an empty line follows, or the next comment. The first comment of a file may describe
 * the file.
 */
const STRAY = /(?<=\S\s*)\/\*\*(?:(?!\*\/).)*\*\/\n(?=\n|\s*\/\*\*)/gs;

/** The formatter breaks long lines of code, but leaves comments as they are. */
const LONG = /^(?= *(?:\/\*\*|\*|\/\/) ).{121,}$/gm;

export const checkComments = (sources: readonly Source[]): string[] =>
  sources.flatMap(({ path, text }) => {
    const find = (fault: RegExp, problem: string) =>
      [...text.matchAll(fault)].map(({ index }) => `${path}:${lineAt(text, index)}: this comment ${problem}`);
    return [...find(STRAY, 'belongs to nothing'), ...find(LONG, 'is longer than 120 characters: break it')];
  });
