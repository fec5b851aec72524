/** `npm test`: everything. Ends with the line "N passed, N failed". */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { needChromium } from './browser';
import { buildContent, tryScript, tryTool } from './run';

const REPORT = '.cache/tests.json';

const counts = { passed: 0, failed: 0 };
const count = (passed: boolean) => {
  counts[passed ? 'passed' : 'failed'] += 1;
};

process.env.CHROMIUM = needChromium();
mkdirSync('.cache', { recursive: true });
rmSync(REPORT, { force: true });

// The check reads what the content build makes.
count(buildContent());
count(tryScript('tools/check.ts'));
const ran = tryTool('vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${REPORT}`);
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
