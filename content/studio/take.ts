/**
 * `npm run taken` takes the pictures with which the game shows what the doll can wear, of all parts that have changed,
 * or of those whose ids are given. Makeup is a piece of the face, hair a portrait; everything else is shown alone.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { holdClips } from '../models/clips/holding';
import type { SurfaceName } from '../models/file/surfaces';
import { designs, isDesign } from '../models/wardrobe/designs';
import type { Wear } from '../models/wardrobe/wear';
import { drawPart, isDrawn } from './drawn';
import { Studio } from './Studio';
import type { Shot } from './scene/photograph';
import { outdated, photographed, pictureOf, remember } from './taken';

/** The side of a picture in pixels; the game shows it half as large. */
const SIZE = 256;
const MARGIN = 6;

/** Pieces of the face by part type: the middle and the side, in a picture of 576 x 1024. */
const FACE: Readonly<Record<number, readonly [x: number, y: number, side: number]>> = {
  [PART_TYPE.eyebrows]: [186, 500, 118],
  [PART_TYPE.lashes]: [189, 582, 176],
  [PART_TYPE.eyeShadow]: [189, 582, 176],
  [PART_TYPE.lenses]: [189, 582, 176],
  [PART_TYPE.blush]: [160, 660, 124],
  [PART_TYPE.lips]: [288, 704, 72],
  [PART_TYPE.sticker]: [424, 662, 124],
};
const face: Shot = { from: [0, 1.43, 2.9], to: [0, 1.405, 0], fieldOfView: 13.6, width: 576, height: 1024 };

const view = (from: number[], to: number[], fieldOfView: number): Shot => ({
  from,
  to,
  fieldOfView,
  width: 512,
  height: 512,
});
const portrait: Shot = { ...view([0, 1.35, 4], [0, 1.31, 0], 8.5), ground: [0.93, 0.89, 1] };
const PLAIN = ['12001'];
const whole = view([0, 0.95, 5.25], [0, 0.86, 0], 20);
/** The best view of each thing, by part type. */
const VIEWS: Readonly<Record<number, Shot>> = {
  [PART_TYPE.headdress]: view([0, 1.5, 3], [0, 1.5, 0], 12),
  // One of the two earrings.
  [PART_TYPE.earrings]: view([-0.135, 1.27, 2.9], [-0.135, 1.27, 0], 4),
  // From above, so that it looks like a ring.
  [PART_TYPE.necklace]: view([0, 1.7, 2.9], [0, 1.12, 0], 7),
  [PART_TYPE.heldInHand]: { ...view([-0.3, 1, 5.25], [-0.3, 0.95, 0], 16), width: 1024, height: 1024 },
  // From the side and above, so that heel, sole and straps show.
  [PART_TYPE.shoes]: view([1.6, 0.9, 1.6], [0, 0.12, 0], 16),
};

const FROM_THE_SIDE = view([2, 0.5, 1.3], [0, 0.12, 0], 14);
/** These are easier to recognise from another side. */
const OWN_VIEWS: Readonly<Record<string, Shot>> = {
  sunhat: view([0, 2.7, 2.5], [0, 1.5, 0], 13),
  skates: FROM_THE_SIDE,
  glass: FROM_THE_SIDE,
};
/** These are only clear on the doll's head. */
const ON_HER_HEAD = ['turban'];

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
  // Only the closed eye shows the whole lid.
  if (type === PART_TYPE.eyeShadow) await studio.call('pose', MODEL_ANIM.FACE_BIYAN_01, 1, 'face');
  return piece(await studio.shoot({ ...face, ground: [1, 0.9, 0.85] }), ...FACE[type]!);
}
/** A portrait. */
async function hair(studio: Studio, { id }: Wear): Promise<Sharp> {
  await studio.call('dress', [...PLAIN, id]);
  await studio.call('pose', 'zjm-idle_01', 0);
  return piece(await studio.shoot(portrait), 256, 256, 512);
}

/** The top part of a long staff, whose shaft fades out at the bottom. */
async function headOf(shot: Buffer): Promise<Buffer> {
  const { width, height } = await sharp(shot).metadata();
  const side = Math.round(width * 1.12);
  if (height < side * 1.2) return shot;
  const fade =
    `<svg width="${width}" height="${side}"><linearGradient id="f" x2="0" y2="1"><stop offset=".72" stop-color="#fff"/>` +
    '<stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><rect width="100%" height="100%" fill="url(#f)"/></svg>';
  const head = await sharp(shot).extract({ left: 0, top: 0, width, height: side }).png().toBuffer();
  return sharp(head)
    .composite([{ input: Buffer.from(fade), blend: 'dest-in' }])
    .png()
    .toBuffer();
}

const isFrom = (folder: string, { look }: Wear) =>
  !!look && isDesign(look.piece) && designs[look.piece].folder === folder;
/** Ornaments sit on the belt or on the chest of a garment. */
const ORNAMENT = view([0, 1, 3], [0, 0.985, 0], 6.5);

/** Transparent things would hardly be visible on a card, so they get more colour, and glass gets a line around it. */
async function clearer({ look }: Wear, shot: Buffer): Promise<Buffer> {
  const surfaces: readonly SurfaceName[] = look && isDesign(look.piece) ? designs[look.piece].surfaces : [];
  if (!surfaces.some((surface) => surface === 'sheer' || surface === 'glass')) return shot;
  const strong = await sharp(shot).ensureAlpha().linear([1, 1, 1, 1.5], [0, 0, 0, 0]).png().toBuffer();
  if (!surfaces.includes('glass')) return strong;
  const { width, height } = await sharp(strong).metadata();
  const margin = Math.ceil(width / 30);
  const sides = { top: margin, bottom: margin, left: margin, right: margin };
  const whole = await sharp(strong)
    .extend({ ...sides, background: '#0000' })
    .png()
    .toBuffer();
  const form = sharp(whole).extractChannel('alpha');
  const filled = async (background: string, alpha: Sharp) =>
    sharp({ create: { width: width + 2 * margin, height: height + 2 * margin, channels: 3, background } })
      .joinChannel(await alpha.toBuffer())
      .png()
      .toBuffer();
  const line = await filled(
    '#a9a4e4',
    form
      .clone()
      .blur(margin / 2)
      .linear(6, -60),
  );
  const inside = await filled('#f4f2ff', form.clone().linear(12, -60));
  return sharp(line)
    .composite([{ input: inside }, { input: whole }])
    .png()
    .toBuffer();
}
async function thing(studio: Studio, wear: Wear): Promise<Sharp> {
  const { id, type, views, more, look } = wear;
  const models = views.flatMap((each) => ('file' in each ? each.id : []));
  await studio.call('dress', [id]);
  // The thing is shown as the doll holds it.
  if (more.idleAnim) await studio.call('pose', more.idleAnim, 0);
  await studio.call('show', models);
  const shot = await (
    await studio.shoot(isFrom('ornaments', wear) ? ORNAMENT : (OWN_VIEWS[look?.piece ?? ''] ?? VIEWS[type] ?? whole))
  )
    .trim({ threshold: 4 })
    .png()
    .toBuffer();
  const inside = SIZE - 2 * MARGIN;
  const isStaff = more.idleAnim === holdClips.staff || isFrom('staves', wear);
  return sharp(await clearer(wear, isStaff ? await headOf(shot) : shot))
    .resize(inside, inside, { fit: 'contain', background: '#0000' })
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#0000' });
}

async function store(wear: Wear, picture: Sharp): Promise<void> {
  mkdirSync(dirname(pictureOf(wear)), { recursive: true });
  writeFileSync(pictureOf(wear), await picture.png({ palette: true, quality: 90 }).toBuffer());
  remember([wear]);
}

const ids = process.argv.slice(2);
const chosen = ids.length ? photographed.filter(({ id }) => ids.includes(id)) : outdated();
for (const wear of chosen) {
  const { look } = wear;
  if (look && isDrawn(look.piece)) await store(wear, sharp(await drawPart(look.piece, look.colour, SIZE)));
}
const shown = chosen.filter(({ look }) => !isDrawn(look?.piece));
if (shown.length) {
  const studio = await Studio.open();
  try {
    for (const wear of shown) {
      const isOnHead = wear.type === PART_TYPE.hair || ON_HER_HEAD.includes(wear.look?.piece ?? '');
      const take = isOnHead ? hair : wear.type in FACE ? makeup : thing;
      await store(wear, await take(studio, wear));
    }
  } finally {
    await studio.close();
  }
}
console.log(`${chosen.length} pictures taken`);
