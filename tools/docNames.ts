/** The docs name files and code exactly, so that readers can find them. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import type { Source } from './sources';

const CODE = /`([^`]+)`/g;
/** A path contains folders or ends like a file name. */
const PATH = /\/|\.(ts|mjs|json|txt|html)$/;
const NAME = /[A-Za-z_$][\w$]*/g;
/**
 * Not source files: what tools create, and paths with a word in capitals, which stands for the reader's own name. A
 * path has only letters, digits and a few signs.
 */
const NO_SOURCE = /^(public|dist|res|shots)\/|\b[A-Z]{2,}\b|\.\.|[^\w./-]/;

/**
 * Returns one line for each name that no file of the project contains, and for each path that does not exist. A path
 * starts at the project's folder, at one that the top of its page names, or at one that its section has named before.
 */
export function checkDocs(project: readonly Source[]): string[] {
  const names = new Set(project.flatMap(({ path, text }) => `${path} ${text}`.match(NAME) ?? []));
  const pages = ['README.md', ...readdirSync('docs').map((name) => `docs/${name}`)].filter((name) =>
    name.endsWith('.md'),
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
        if (lost) problems.push(`${page}:${index + 1}: there is no "${lost}"`);
        if (!PATH.test(code) || NO_SOURCE.test(code)) continue;
        const name = code.replace(/\/$/, '');
        const found = known.map((folder) => posix.join(folder, name)).find((path) => existsSync(path));
        if (found) known = [found, posix.dirname(found), ...known];
        else problems.push(`${page}:${index + 1}: the path "${code}" does not exist`);
      }
    }
    return problems;
  });
}
