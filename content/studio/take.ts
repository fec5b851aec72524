/**
 * `npm run taken` takes the pictures with which the game shows what the doll can wear, of all parts that have changed,
 * or of those whose ids are given. Makeup is a piece of a drawn face, hair a portrait, and jewels are shown on her;
 * everything else is shown alone.
 */
import sharp, { type Sharp } from 'sharp';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { holdClips } from '../models/clips/holding';
import type { SurfaceName } from '../models/file/surfaces';
import { designs, isDesign } from '../models/wardrobe/designs';
import { modelsOf, type Wear } from '../models/wardrobe/wear';
import { drawPart, isDrawn } from './drawn';
import { partOf } from './her';
import { drawMakeup, isMakeup } from './makeup';
import { onHer, placeOf, square } from './onHer';
import { outlined } from './outline';
import { partLooks } from './parts';
import { rounded, SIZE } from './rounded';
import type { Studio } from './Studio';
import { savePhoto } from './savePhoto';
import type { Shot } from './scene/photograph';
import { takeAll } from './taken';

const MARGIN = 6;

const whole = square([0, 0.95, 5.25], [0, 0.86, 0], 20);
/** The best view of each thing, by part type. */
const VIEWS: Readonly<Record<number, Shot>> = {
  [PART_TYPE.headdress]: square([0, 1.5, 3], [0, 1.5, 0], 12),
  [PART_TYPE.heldInHand]: { ...square([-0.3, 1, 5.25], [-0.3, 0.95, 0], 16), width: 1024, height: 1024 },
  // From the side and above, so that heel, sole and straps show.
  [PART_TYPE.shoes]: square([1.6, 0.9, 1.6], [0, 0.12, 0], 16),
};

const FROM_THE_SIDE = square([2, 0.5, 1.3], [0, 0.12, 0], 14);
/** These are easier to recognise from another side. */
const OWN_VIEWS: Readonly<Record<string, Shot>> = {
  sunhat: square([0, 2.7, 2.5], [0, 1.5, 0], 13),
  skates: FROM_THE_SIDE,
  glass: FROM_THE_SIDE,
};

/** The top part of a long thing, as a fraction of its width; the shaft or the strings fade out below. */
async function headOf(shot: Buffer, share: number): Promise<Buffer> {
  const { width, height } = await sharp(shot).metadata();
  const side = Math.round(width * share);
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

/** Of what she holds like this, the top is shown: how much, as a fraction of its width. */
const HEADS: Readonly<Record<string, number>> = {
  [holdClips.staff]: 1.12,
  [holdClips.raised]: 1.12,
  [holdClips.floating]: 1.35,
};

const denser = (shot: Buffer) => sharp(shot).ensureAlpha().linear([1, 1, 1, 1.5], [0, 0, 0, 0]).png().toBuffer();
/** Transparent things would hardly be visible on a card, so they get more colour, and glass gets a body. */
async function clearer({ look }: Wear, shot: Buffer): Promise<Buffer> {
  const surfaces: readonly SurfaceName[] = look && isDesign(look.piece) ? designs[look.piece].surfaces : [];
  const isGlass = surfaces.includes('glass');
  return outlined(isGlass || surfaces.includes('sheer') ? await denser(shot) : shot, isGlass);
}
async function thing(studio: Studio, wear: Wear): Promise<Sharp> {
  const { id, type, more, look } = wear;
  await studio.call('dress', [id]);
  // The thing is shown as the doll holds it.
  if (more.idleAnim) await studio.call('pose', more.idleAnim, 0);
  await studio.call('show', modelsOf(wear));
  const shot = await (await studio.shoot(OWN_VIEWS[look?.piece ?? ''] ?? VIEWS[type] ?? whole))
    .trim({ threshold: 4 })
    .png()
    .toBuffer();
  const inside = SIZE - 2 * MARGIN;
  const head = HEADS[more.idleAnim ?? ''];
  const clear = await clearer(wear, shot);
  return sharp(head ? await headOf(clear, head) : clear)
    .resize(inside, inside, { fit: 'contain', background: '#0000' })
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#0000' });
}

/** Makeup and some other parts need no photograph. */
async function pictureFor(studio: Studio, wear: Wear): Promise<Sharp> {
  if (isMakeup(wear)) return rounded(await drawMakeup(wear, SIZE));
  const { look } = wear;
  if (look && isDrawn(look.piece)) return sharp(await drawPart(look.piece, look.color, SIZE));
  const place = placeOf(wear);
  return place ? onHer(studio, wear, place) : thing(studio, wear);
}

await takeAll('parts', partLooks, async (studio, { id, picture }) => {
  const taken = await pictureFor(studio, partOf(id));
  await savePhoto(picture, await taken.png({ palette: true, quality: 90 }).toBuffer());
});
