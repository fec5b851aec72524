/** `npm run check`: types, lint, imports, internals and content. Name steps to run only those. */
import { existsSync } from 'node:fs';
import { findCircles } from './importCircles';
import { checkImports } from './importRule';
import { checkInternals } from './internalUse';
import { tryScript, tryTool } from './run';
import { readSources } from './sources';

function report(problems: readonly string[]): boolean {
  for (const problem of problems) console.error(problem);
  return problems.length === 0;
}

const sources = readSources('src');
const steps: Readonly<Record<string, () => boolean>> = {
  types: () => tryTool('tsc', '-p', '.'),
  lint: () => tryTool('biome', 'check', '.'),
  imports: () => report([...checkImports(sources), ...findCircles(sources)]),
  internals: () => report(checkInternals(sources)),
  content: () => !existsSync('content/check.ts') || tryScript('content/check.ts'),
};

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in steps));
if (unknown.length > 0) {
  console.error(`There is no step "${unknown.join('", "')}". The steps are: ${Object.keys(steps).join(', ')}.`);
  process.exit(1);
}

const failed = (wanted.length > 0 ? wanted : Object.keys(steps)).filter((name) => {
  const passed = steps[name]?.();
  console.log(`${passed ? 'ok    ' : 'FAILED'} ${name}`);
  return !passed;
});
process.exit(failed.length > 0 ? 1 : 0);
