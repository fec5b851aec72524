/**
 * `npm start -- --port N`: builds the content and serves the game. `npm run develop` serves it with the developers'
 * tools, and starts the save server for their editors.
 */
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { runBuilders } from '../content/pipeline/runBuilders';
import { checkSettings } from './checkSettings';
import { growingContent } from './growingContent';
import { whyNotListen } from './port';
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
if (!(await checkSettings())) process.exit(1);

let isGrowing = true;
const endGrowing = () => {
  isGrowing = false;
};
await new Promise<void>((playable) => runBuilders([], playable).then(endGrowing));
if (process.exitCode) process.exit();
if (values.tools) {
  process.env.VITE_H5_TEST = '1';
  await startSaveServer(port).catch(({ message }) => console.error(`The editors cannot save: ${message}`));
}
const server = await createServer({
  server: {
    port,
    strictPort: true,
    host: values.host,
    // Watching the content while thousands of files are written would use a whole core.
    watch: { ignored: ['**/.cache/**', '**/public/res/**'] },
  },
  plugins: [growingContent(() => isGrowing)],
});
await server.listen();
console.log('The game is at:');
server.printUrls();
if (isGrowing) console.log('Some pictures are still being drawn; screens that need them wait for them.');
if (values.tools) console.log('Ctrl+D opens the console. More in docs/tools.md.');
