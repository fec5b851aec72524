/** Hair, and jewels and headdresses that nobody would recognize without a bit of the doll, are photographed on her. */
import sharp, { type Sharp } from 'sharp';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { designs, isDesign } from '../models/wardrobe/designs';
import { modelsOf, type Wear } from '../models/wardrobe/wear';
import { IDLE } from './her';
import { outlined } from './outline';
import { rounded } from './rounded';
import type { Studio } from './Studio';
import type { Shot } from './scene/photograph';

/** The background of everything that is shown on her. */
export const LILAC = [0.93, 0.89, 1];
/** Hair that hides neither her ears nor her neck. */
const PINNED_UP = 'hf_toufa_blonde';

interface Place {
  readonly shot: Shot;
  /** What she wears with it. */
  readonly with: readonly string[];
  /** Her shoulders are in the picture, so her arms hang down. */
  readonly isIdle?: boolean;
  /** The picture is this much larger than the thing. Without it, it is the whole shot. */
  readonly room?: number;
  /** A sheer thing behind her gets more colour, or it would hardly be visible. */
  readonly isSheer?: boolean;
}
const SIDE = 512;
/** A view for a square picture. */
export const square = (from: number[], to: number[], fieldOfView: number): Shot => ({
  from,
  to,
  fieldOfView,
  width: SIDE,
  height: SIDE,
});
// Her ear stands out from her face.
const ear: Place = { shot: square([-1.25, 1.35, 2.88], [-0.148, 1.311, -0.019], 3.05), with: [] };
const neck: Place = { shot: square([0, 1.24, 2.9], [0, 1.1, 0], 10), with: [PINNED_UP], room: 1.35 };
const head: Place = { shot: square([0, 1.45, 4], [0, 1.36, 0], 9.6), with: [PINNED_UP, '12001'], isIdle: true };
const hair: Place = { shot: square([0, 1.37, 4], [0, 1.35, 0], 9.4), with: ['12001'], isIdle: true };

const byType: Readonly<Record<number, Place>> = {
  [PART_TYPE.earrings]: ear,
  [PART_TYPE.necklace]: neck,
  [PART_TYPE.hair]: hair,
};
const byPiece: Readonly<Record<string, Place>> = {
  veil: { ...head, shot: square([0, 1.4, 4], [0, 1.33, 0], 9.2), isSheer: true },
  turban: { ...head, shot: square([0, 1.45, 4], [0, 1.41, 0], 10.4), with: [PINNED_UP, '12080'] },
  // From the front it is hidden behind her head.
  ponytail: { ...hair, shot: { ...hair.shot, turn: -38 } },
};
/** On a plain dress. */
const ornament: Place = { shot: square([0, 1.05, 3], [0, 0.95, 0], 10), with: ['12301'], room: 1.8 };

const isOrnament = ({ look }: Wear) => !!look && isDesign(look.piece) && designs[look.piece].folder === 'ornaments';
/** Where on her the part is photographed, unless it is shown alone. */
export const placeOf = (wear: Wear): Place | undefined =>
  isOrnament(wear) ? ornament : (byPiece[wear.look?.piece ?? ''] ?? byType[wear.more.gid ?? wear.type]);

/** How many metres of her a picture shows at least. */
const AT_LEAST = 0.115;
/** The same shot, but closer to what it shows now. */
async function closer(shot: Shot, thing: Sharp, room: number): Promise<Shot> {
  const { info } = await thing.trim({ threshold: 4 }).toBuffer({ resolveWithObject: true });
  const { width, height, trimOffsetLeft = 0, trimOffsetTop = 0 } = info;
  const metres = (2 * Math.tan((shot.fieldOfView * Math.PI) / 360) * Math.abs(shot.from[2]!)) / shot.width;
  const x = (width / 2 - trimOffsetLeft - shot.width / 2) * metres;
  const y = (shot.height / 2 - height / 2 + trimOffsetTop) * metres;
  const moved = (place: readonly number[]) => [place[0]! + x, place[1]! + y, place[2]!];
  const share = Math.max((Math.max(width, height) / shot.width) * room, AT_LEAST / (shot.width * metres));
  return { ...shot, from: moved(shot.from), to: moved(shot.to), fieldOfView: shot.fieldOfView * share };
}

/** Her picture, with the thing behind her once more. */
async function inFrontOf(thing: Sharp, her: Sharp): Promise<Sharp> {
  const strong = await thing.ensureAlpha().linear([1, 1, 1, 2.4], [0, 0, 0, 0]).png().toBuffer();
  const lined = sharp(await outlined(strong));
  const { width } = await lined.metadata();
  const margin = (width - SIDE) / 2;
  const behind = await lined.extract({ left: margin, top: margin, width: SIDE, height: SIDE }).png().toBuffer();
  const [r, g, b] = LILAC.map((part) => part * 255);
  const ground = sharp({ create: { width: SIDE, height: SIDE, channels: 3, background: { r, g, b } } });
  return ground.composite([{ input: behind }, { input: await her.png().toBuffer() }]);
}

export async function onHer(studio: Studio, wear: Wear, place: Place): Promise<Sharp> {
  const { shot, with: others, isIdle, room, isSheer } = place;
  await studio.call('dress', [...others, wear.id]);
  if (isIdle) await studio.call('pose', IDLE, 0);
  const takeAlone = async () => {
    await studio.call('show', modelsOf(wear));
    const thing = await studio.shoot(shot);
    await studio.call('show', []);
    return thing;
  };
  if (isSheer) return rounded(await inFrontOf(await takeAlone(), await studio.shoot(shot)));
  const own = room ? await closer(shot, await takeAlone(), room) : shot;
  return rounded(await studio.shoot({ ...own, ground: LILAC }));
}
