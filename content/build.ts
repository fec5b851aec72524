/** `npm run content` builds the game's content into public/; `npm run content -- views fonts` only what these builders make. */
import { runBuilders } from './pipeline/runBuilders';

await runBuilders(process.argv.slice(2));
