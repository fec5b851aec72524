/** `npm run build`: builds the page for publishing, in `dist`. */
import { buildPage } from './buildPage';
import { buildContent } from './run';

if (!buildContent()) process.exit(1);
console.log(`dist: ${await buildPage('dist')} files of content`);
