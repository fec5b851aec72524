/**
 * `npm start -- --port N`: builds the content and serves the game. `npm run develop` serves it with the developers' tools,
 * and starts the save server for their editors.
 */
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { whyNotListen } from './port';
import { buildContent } from './run';
import { startSaveServer } from './saveServer';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '5173' }, host: { type: 'string' }, tools: { type: 'boolean' } },
});

const port = Number(values.port);
const obstacle = await whyNotListen(port, values.host);
if (obstacle) {
  console.error(obstacle);
  process.exit(1);
}

if (!buildContent()) process.exit(1);
if (values.tools) {
  process.env.VITE_H5_TEST = '1';
  await startSaveServer().catch(({ message }) => console.error(`The editors cannot save: ${message}`));
}
const server = await createServer({ server: { port, strictPort: true, host: values.host } });
await server.listen();
console.log('The game is at:');
server.printUrls();
if (values.tools) console.log('Ctrl+D opens the console. More in docs/tools.md.');
