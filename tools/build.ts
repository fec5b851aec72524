/** `npm run build`: makes the page that is shipped, in `dist`. */
import { buildPage } from './buildPage';
import { buildContent } from './run';

if (!buildContent()) process.exit(1);
console.log(`dist: ${await buildPage('dist')} files of content`);
