/** Many tests need what the builders make, and fail without a word about it. So this adds a last line to the output. */
import { existsSync } from 'node:fs';

export default function tellIfMissing(): void {
  process.once('exit', (code) => {
    if (code !== 0 && !existsSync('public/res')) console.error('The content is missing. First run: npm run content');
  });
}
