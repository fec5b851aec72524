/** `npx tsx content/studio/sheet.ts FILE PART ...`: the same doll once for each part, from the front and from behind. */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { Studio } from './Studio';

const FACE = ['18001', '19001', '20001', '21001', '22001', '23001'];
const [file = 'sheet', ...words] = process.argv.slice(2);
const parts = words.filter((word) => /^\d/.test(word));
const base = words.includes('bald') ? FACE : [...FACE, words.includes('tied') ? '11007' : '11001'];
const [zoom, height] = words.includes('head') ? [6, 1.42] : words.includes('bust') ? [8, 1.02] : words.includes('hand') ? [5, 0.95] : words.includes('feet') ? [5, 0.2] : [19.5, 0.825];
const aside = words.includes('hand') ? 0.3 : 0;
const shot = { to: [aside, height, 0], from: [aside, height + 0.12, 5.25], fieldOfView: zoom, width: 320, height: 560, ground: [0.84, 0.82, 0.98] };

const studio = await Studio.open();
const pictures: Buffer[] = [];
for (const part of parts) {
  await studio.call('dress', [...base, ...part.split('+')]);
  await studio.call('pose', words.find((word) => word.includes('-')) ?? 'zjm-idle_01', 0);
  for (const turn of words.includes('front') ? [20] : [0, 35, 180]) {
    pictures.push(await (await studio.shoot({ ...shot, turn })).png().toBuffer());
  }
  console.log(part, (await import('../models/wardrobe/wardrobe')).wardrobe.find(({id})=>id===part)?.name, await studio.call('count'));
}
await studio.close();
const columns = Math.min(pictures.length, 9);
mkdirSync('shots', { recursive: true });
await sharp({ create: { width: 320 * columns, height: 560 * Math.ceil(pictures.length / columns), channels: 3, background: '#fff' } })
  .composite(pictures.map((input, i) => ({ input, left: (i % columns) * 320, top: Math.floor(i / columns) * 560 })))
  .png()
  .toFile(`shots/${file}.png`);
