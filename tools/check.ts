/**
 * `npm run check`: types, lint, imports, internals, unused names, docs and content, all at the same time. Name steps to
 * run only those; `npm run check -- rows` is the quick part of "content" for a changed table.
 */
import { checkDoors } from './closedScreens';
import { checkDocs } from './docNames';
import { findCircles } from './importCircles';
import { checkImports } from './importRule';
import { checkInternals } from './internalUse';
import { tryScriptBeside, tryToolBeside } from './run';
import { readSources } from './sources';
import { checkComments, checkUnused } from './unusedNames';

function report(problems: readonly string[]): boolean {
  for (const problem of problems) console.error(problem);
  return problems.length === 0;
}

const readProject = () => ['src', 'content', 'tools', 'test'].flatMap(readSources);

const steps: Readonly<Record<string, () => boolean | Promise<boolean>>> = {
  types: () => tryToolBeside('tsc', '-p', '.'),
  lint: () => tryToolBeside('biome', 'check', '.'),
  imports: () => {
    const sources = readSources('src');
    return report([...checkImports(sources), ...findCircles(sources)]);
  },
  internals: () => report(checkInternals(readSources('src'))),
  unused: () => {
    const project = readProject();
    return report([
      ...checkUnused(project),
      ...checkDoors(readSources('src'), readSources('content/cfg')),
      ...checkComments(project),
    ]);
  },
  docs: () => report(checkDocs(readProject())),
  content: () => tryScriptBeside('content/check.ts'),
  rows: () => tryScriptBeside('content/checkRows.ts'),
};
/** This step is already a part of "content". */
const PART_OF_CONTENT = 'rows';

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in steps));
if (unknown.length > 0) {
  console.error(`There is no step "${unknown.join('", "')}". The steps are: ${Object.keys(steps).join(', ')}.`);
  process.exit(1);
}

const chosen = wanted.length > 0 ? wanted : Object.keys(steps).filter((name) => name !== PART_OF_CONTENT);
const passed = await Promise.all(
  chosen.map(async (name) => {
    const hasPassed = await steps[name]!();
    console.log(`${hasPassed ? 'ok    ' : 'FAILED'} ${name}`);
    return hasPassed;
  }),
);
process.exit(passed.includes(false) ? 1 : 0);
