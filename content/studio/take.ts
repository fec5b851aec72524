/**
 * `npm run taken`: takes a picture of every part that the doll can wear, as the lists of the game show it. With ids only
 * of these. Makeup is a piece of her face, everything else stands alone.
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { bareParts } from '../models/wardrobe/nothing';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { itemRow, type Wear } from '../models/wardrobe/wear';
import type { Shot } from './page';
import { Studio } from './Studio';

/** Pixels; half as many in the game. */
const SIZE = 256;
const MARGIN = 6;
const HAIR = 8;

/** Pieces of her face by part type: the middle and the side, in a picture of 576 x 1024. */
const FACE: Readonly<Record<number, readonly [x: number, y: number, side: number]>> = {
  0: [186, 508, 140],
  1: [189, 582, 176],
  2: [189, 582, 176],
  3: [189, 582, 176],
  4: [166, 654, 150],
  5: [288, 702, 112],
  6: [424, 656, 140],
};
const face: Shot = { from: [0, 1.43, 2.9], to: [0, 1.405, 0], fieldOfView: 13.6, width: 576, height: 1024 };

const view = (from: number[], to: number[], fieldOfView: number): Shot => ({ from, to, fieldOfView, width: 512, height: 512 });
const portrait: Shot = { ...view([0, 1.35, 4], [0, 1.27, 0], 11.5), ground: [0.93, 0.89, 1] };
const PLAIN = ['12001'];
const whole = view([0, 0.95, 5.25], [0, 0.86, 0], 20);
/** From where things are seen best, by part type. */
const VIEWS: Readonly<Record<number, Shot>> = {
  7: view([0, 1.5, 3], [0, 1.5, 0], 12),
  9: view([0, 1.32, 3], [0, 1.32, 0], 9),
  10: view([0, 1.2, 3], [0, 1.12, 0], 7),
  14: view([0.5, 0.7, 2.4], [0, 0.2, 0], 16),
};

/** A rounded piece of a picture. */
async function piece(shot: Sharp, x: number, y: number, side: number): Promise<Sharp> {
  const round = `<svg width="${SIZE}" height="${SIZE}"><rect x="8" y="8" width="${SIZE - 16}" height="${SIZE - 16}" rx="52"/></svg>`;
  const square = await sharp(await shot.png().toBuffer())
    .extract({ left: Math.round(x - side / 2), top: Math.round(y - side / 2), width: side, height: side })
    .resize(SIZE, SIZE)
    .ensureAlpha()
    .png()
    .toBuffer();
  return sharp(square).composite([{ input: Buffer.from(round), blend: 'dest-in' }]);
}
async function makeup(studio: Studio, { id, type }: Wear): Promise<Sharp> {
  await studio.call('dress', [id]);
  await studio.call('show', ['face']);
  return piece(await studio.shoot({ ...face, ground: [1, 0.9, 0.85] }), ...FACE[type]!);
}
/** A portrait. */
async function hair(studio: Studio, { id }: Wear): Promise<Sharp> {
  await studio.call('dress', [...PLAIN, id]);
  await studio.call('pose', 'zjm-idle_01', 0);
  return piece(await studio.shoot(portrait), 256, 256, 512);
}

async function thing(studio: Studio, { id, type, views }: Wear): Promise<Sharp> {
  const models = views.flatMap((each) => ('file' in each ? each.id : []));
  await studio.call('dress', [id]);
  await studio.call('show', models);
  const shot = await (await studio.shoot(VIEWS[type] ?? whole)).trim({ threshold: 4 }).png().toBuffer();
  const inside = SIZE - 2 * MARGIN;
  return sharp(shot)
    .resize(inside, inside, { fit: 'contain', background: '#0000' })
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#0000' });
}

const ids = process.argv.slice(2);
const chosen = wardrobe.filter((wear) => !bareParts.includes(wear) && (!ids.length || ids.includes(wear.id)));
const studio = await Studio.open();
try {
  for (const wear of chosen) {
    const path = `/tmp/room/taken/${itemRow(wear).icon}`;
    mkdirSync(dirname(path), { recursive: true });
    const take = wear.type === HAIR ? hair : wear.type in FACE ? makeup : thing;
    const picture = await take(studio, wear);
    await picture.png({ palette: true, quality: 90 }).toFile(path);
    console.log(path);
  }
} finally {
  await studio.close();
}
