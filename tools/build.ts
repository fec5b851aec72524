/** `npm run build`: builds the page for publishing, in `dist`. */
import { loadEnv } from 'vite';
import { buildPage } from './buildPage';
import { checkSettings } from './checkSettings';
import { buildContent } from './run';

if (!(await checkSettings())) process.exit(1);
if (!buildContent()) process.exit(1);
console.log(`dist: ${await buildPage('dist')} files of content`);
if (!loadEnv('production', '.').VITE_SDK_SETTINGS) {
  console.log('It has no texts of a publisher: VITE_SDK_SETTINGS is neither in the environment nor in a file ".env".');
}
