/** `npm run build`: builds the page for publishing, in `dist`. */
import { buildPage } from './buildPage';
import { checkSettings } from './checkSettings';
import { buildContent } from './run';

if (!(await checkSettings())) process.exit(1);
if (!buildContent()) process.exit(1);
console.log(`dist: ${await buildPage('dist')} files of content`);
