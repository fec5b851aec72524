/** `npm start -- --port N`: builds the content and serves the game. */
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { buildContent } from './run';

const { values } = parseArgs({ options: { port: { type: 'string', default: '5173' }, host: { type: 'string' } } });

if (!buildContent()) process.exit(1);
const server = await createServer({ server: { port: Number(values.port), strictPort: true, host: values.host } });
await server.listen();
console.log('The game is at:');
server.printUrls();
