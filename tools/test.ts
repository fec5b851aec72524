/** `npm test`: everything. Ends with the line "N passed, N failed". */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { runBuilders } from '../content/pipeline/runBuilders';
import { needChromium } from './browser';
import { tryScriptBeside, tryTool } from './run';

const REPORT = '.cache/tests.json';

const counts = { passed: 0, failed: 0 };
const count = (passed: boolean) => {
  counts[passed ? 'passed' : 'failed'] += 1;
};

process.env.CHROMIUM = needChromium();
mkdirSync('.cache', { recursive: true });
rmSync(REPORT, { force: true });

// Types and lint need no content.
const code = tryScriptBeside('tools/check.ts', 'types', 'lint', 'imports', 'internals', 'unused', 'docs');
await runBuilders();
count(!process.exitCode);
count(await code);

// The check of the content runs beside the tests, and what it prints comes after them.
const content = tryScriptBeside('tools/check.ts', 'content');
const ran = tryTool('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${REPORT}`);
count(await content);
try {
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(REPORT, 'utf8'));
  counts.passed += numPassedTests;
  counts.failed += numFailedTests;
  if (!ran && numFailedTests === 0) count(false);
} catch {
  count(false);
}

console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(counts.failed > 0 ? 1 : 0);
