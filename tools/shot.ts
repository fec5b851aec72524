/** `npm run shot -- NAME [width height]`: opens a scene or panel in the browser and saves the picture in `shots`. */
import { mkdirSync } from 'node:fs';
import { GameBrowser } from './GameBrowser';

const [name = 'start', width = '576', height = '1024'] = process.argv.slice(2);

const browser = await GameBrowser.open();
const game = await browser.visit(Number(width), Number(height));
try {
  await game.quiet();
  if (name !== 'start') {
    await game.page.evaluate(`playtest.open(${JSON.stringify(name)})`);
    await game.quiet();
  }
  const path = `shots/${name}-${width}x${height}.png`;
  mkdirSync('shots', { recursive: true });
  await game.page.screenshot({ path });
  console.log(path);
} finally {
  for (const line of game.said) console.log(line);
  await browser.close();
}
