/** `npm test`: everything. Ends with the line "N passed, N failed". For `--elsewhere` see `elsewhere.ts`. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { setPriority } from 'node:os';
import { runBuilders } from '../content/pipeline/runBuilders';
import { tryScriptBeside, tryToolBeside, watchTool } from './run';

const counts = { passed: 0, failed: 0 };
const count = (passed: boolean) => {
  counts[passed ? 'passed' : 'failed'] += 1;
};

const PARTS = {
  // Each further worker would load two thousand modules more.
  rules: ['--project=node', '--exclude=test/playthrough/**', '--maxWorkers=2'],
  playthroughs: ['--project=node', 'test/playthrough/'],
  browser: ['--project=browser'],
};

/** Runs a part of the tests, and counts the results. */
async function runTests(part: keyof typeof PARTS, run: typeof watchTool) {
  const report = `.cache/${part}-tests.json`;
  rmSync(report, { force: true });
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
  const passed = await run('vitest', 'run', ...PARTS[part], ...reporters);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    counts.passed += numPassedTests;
    counts.failed += numFailedTests;
    if (!passed && numFailedTests === 0) count(false);
  } catch {
    count(false);
  }
}

mkdirSync('.cache', { recursive: true });
// On a new machine this takes more than a minute, in which the cores can already build the content.
const browsers = tryScriptBeside('tools/installBrowsers.ts').then((isReady) => {
  // Without a browser, the tests would fail after half an hour.
  if (!isReady) process.exit(1);
});

// Types and lint need no content.
const code = tryScriptBeside('tools/check.ts', 'types', 'lint', 'imports', 'internals', 'unused', 'docs');
let rules: Promise<void> | undefined;
// Vitest needs a while to translate most modules for these tests, and the machine can do other work during that time.
await runBuilders([], () => {
  rules = runTests('rules', tryToolBeside);
});
count(!process.exitCode);
count(await code);
await browsers;

/**
 * Browsers wait for their pages with a real clock, so they get three times as much of a core as all other work. The
 * other work has time limits too, and with a priority of 10 it would get next to nothing on a small machine.
 */
const AFTER_BROWSERS = 5;
const inBrowsers = runTests('browser', tryToolBeside);
setPriority(AFTER_BROWSERS);
const content = tryScriptBeside('tools/check.ts', 'content');
const elsewhere = process.argv.includes('--elsewhere') ? tryScriptBeside('tools/elsewhere.ts') : undefined;
await runTests('playthroughs', watchTool);
count(await content);
await Promise.all([rules, inBrowsers]);
if (elsewhere) count(await elsewhere);

console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed > 0 ? 1 : 0);
