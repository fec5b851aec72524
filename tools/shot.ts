/** `npm run shot -- NAME [width height]`: opens a scene or panel in the browser and saves the picture in `shots`. */
import { mkdirSync } from 'node:fs';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';

const [name = 'start', width = '576', height = '1024'] = process.argv.slice(2);

// What panels are made of, for those who are drawing one.
if (!buildContent('views', 'pictures', 'tables')) console.error('The picture shows older content.');
const browser = await GameBrowser.open();
const game = await browser.visit(Number(width), Number(height));
const quiet = () => game.quiet().catch(() => console.error('Something still loads. The picture shows how it stands.'));
try {
  await quiet();
  if (name !== 'start') {
    await game.page.evaluate(`playtest.open(${JSON.stringify(name)})`);
    await quiet();
  }
  const path = `shots/${name}-${width}x${height}.png`;
  mkdirSync('shots', { recursive: true });
  await game.page.screenshot({ path });
  console.log(path);
} finally {
  for (const line of game.errors) console.log(line);
  await browser.close();
}
