/** `npx tsx content/studio/look.ts FILE PART ...`: a picture of the doll in these parts from three sides, in `shots`. */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { Studio } from './Studio';

const [file = 'doll', ...parts] = process.argv.slice(2);
const ground = [0.84, 0.82, 0.98];
const full = { from: [0, 0.95, 5.25], to: [0, 0.825, 0], fieldOfView: 19.5, width: 576, height: 1024, ground };
const near = { from: [0, 1.43, 2.9], to: [0, 1.405, 0], fieldOfView: 13.6, width: 576, height: 1024, ground };

const studio = await Studio.open();
await studio.call('dress', parts);
await studio.call('pose', 'zjm-idle_01', 0);
const shots = [full, { ...full, turn: 35 }, { ...full, turn: 180 }, near, { ...near, turn: 35 }];
const pictures: Buffer[] = [];
for (const shot of shots) pictures.push(await (await studio.shoot(shot)).png().toBuffer());
console.log(await studio.call('count'));
await studio.close();

mkdirSync('shots', { recursive: true });
await sharp({ create: { width: 576 * shots.length, height: 1024, channels: 3, background: '#fff' } })
  .composite(pictures.map((input, i) => ({ input, left: i * 576, top: 0 })))
  .png()
  .toFile(`shots/${file}.png`);
