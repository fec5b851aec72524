/** The docs name files and code so that nobody has to search for them. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import type { Source } from './sources';

const CODE = /`([^`]+)`/g;
/** A path has folders or a file's ending. */
const PATH = /\/|\.(ts|mjs|json|txt|html)$/;
const NAME = /[A-Za-z_$][\w$]*/g;
/** What tools make, and what has a word in capitals for a name of the reader's own. Only plain signs make a path. */
const NO_SOURCE = /^(public|dist|res|shots)\/|\b[A-Z]{2,}\b|\.\.|[^\w./-]/;

/**
 * Gives one line for each name that no file of the project has, and for each path that leads nowhere. A path starts at the project's folder, at one that the top of its page
 * names, or at one that its section has named before.
 */
export function checkDocs(project: readonly Source[]): string[] {
  const names = new Set(project.flatMap(({ path, text }) => `${path} ${text}`.match(NAME) ?? []));
  const pages = ['README.md', ...readdirSync('docs').map((name) => `docs/${name}`)].filter((name) =>
    /\.md$/.test(name),
  );
  return pages.flatMap((page) => {
    const problems: string[] = [];
    let ofPage: readonly string[] = ['.'];
    let known = ofPage;
    let isTop = true;
    for (const [index, line] of readFileSync(page, 'utf8').split('\n').entries()) {
      if (line.startsWith('## ')) {
        if (isTop) ofPage = known;
        isTop = false;
        known = ofPage;
      }
      for (const [, code = ''] of line.matchAll(CODE)) {
        const lost = code.match(NAME)?.find((name) => !names.has(name));
        if (lost) problems.push(`${page}:${index + 1}: nothing is called "${lost}"`);
        if (!PATH.test(code) || NO_SOURCE.test(code)) continue;
        const name = code.replace(/\/$/, '');
        const found = known.map((folder) => posix.join(folder, name)).find((path) => existsSync(path));
        if (!found) problems.push(`${page}:${index + 1}: "${code}" leads nowhere from here`);
        else known = [found, posix.dirname(found), ...known];
      }
    }
    return problems;
  });
}
