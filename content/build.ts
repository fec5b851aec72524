/**
 * `npm run content` builds the game's content into public/; `npm run content -- views fonts` only the results of these
 * builders.
 */
import { runBuilders } from './pipeline/runBuilders';

await runBuilders(process.argv.slice(2));
