/** `npm start -- --port N`: builds the content and serves the game. */
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { whyNotListen } from './port';
import { buildContent } from './run';

const { values } = parseArgs({ options: { port: { type: 'string', default: '5173' }, host: { type: 'string' } } });

const port = Number(values.port);
const obstacle = await whyNotListen(port, values.host);
if (obstacle) {
  console.error(obstacle);
  process.exit(1);
}

if (!buildContent()) process.exit(1);
const server = await createServer({ server: { port, strictPort: true, host: values.host } });
await server.listen();
console.log('The game is at:');
server.printUrls();
