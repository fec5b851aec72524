/** Pieces for sewing clothes: close-fitting pieces, skirts, sleeves. Angles start in front; heights are in metres. */
import { besideArm, UPPER_ARM } from '../doll/bones';
import { armRadius, bust, onBust, radiusOf, torso } from '../doll/figure';
import { bodyWeights, trunkWeights } from '../doll/weights';
import { bow, type PictureMap, partOf, sheet } from '../shape/forms';
import { bell, clamp, degrees, mix, smooth, TURN } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { towards, type Vector3, v } from '../shape/vectors';
import { hangFromHips, KNEE } from './skirtBones';
import { wideSleeveWeights } from './wideSleeveWeights';

/** An edge: one value, or one for each angle around the doll. */
export type Edge = number | ((angle: number) => number);
export const edgeAt = (edge: Edge, angle: number) => (typeof edge === 'number' ? edge : edge(angle));
/** A profile, as a value for each fraction of the way down, from 0 to 1. */
type Profile = (down: number) => number;

interface Hug {
  readonly top: Edge;
  readonly bottom: Edge;
  /** The distance from the skin. */
  readonly off?: number;
  /** Thicker in the middle, like a belt. */
  readonly full?: number;
  /** How far its top edge stands out. It must not stand out under another piece. */
  readonly lip?: number;
  readonly picture?: PictureMap;
  readonly rows?: number;
}

/** A piece that lies on the trunk. Its top edge is hidden under the skin, so that there is never a gap. */
export function hug({ top, bottom, off = 0.0065, full = 0, lip = 0.003, picture, rows = 9 }: Hug): Shape {
  /** The first row is hidden. */
  const below = (down: number) => Math.max(0, (down * (rows + 1) - 1) / rows);
  const at = (u: number, down: number) => {
    const angle = u * TURN;
    const share = below(down);
    const isTuck = down === 0;
    const y = mix(edgeAt(top, angle), edgeAt(bottom, angle), share);
    const away = off + lip * smooth(0.06, 0, share) + full * Math.sin(Math.PI * share);
    const radius = radiusOf(angle, y, away) - (isTuck ? 0.015 : 0);
    return v(Math.sin(angle) * radius, y, Math.cos(angle) * radius);
  };
  const fitted = picture && partOf(picture, (u, down) => [u, below(down)]);
  return sheet(at, { columns: 36, rows: rows + 1, picture: fitted }).lead(trunkWeights);
}

export interface Skirt {
  readonly top: number;
  readonly bottom: Edge;
  readonly radius: Profile;
  /** How many folds, how deep they are and where they start. */
  readonly folds?: number;
  readonly depth?: Profile;
  readonly turn?: number;
  /** A tier starts under another one, and not at the waist. */
  readonly isTier?: boolean;
  readonly picture?: PictureMap;
  readonly repeats?: number;
  readonly columns?: number;
  readonly rows?: number;
  /** This fraction of the skirt has an inner side, from the hem up. */
  readonly lining?: number;
  /** The height down to which its bones reach. */
  readonly hem?: number;
  /** The ratio of depth to width. */
  readonly flat?: number;
}

/** Below this height the hips are narrower than any skirt. */
const SEAT = 0.74;

/** Where the cloth of a skirt is, `inside` metres from its outer side. */
function skirtSurface(options: Skirt, columns: number) {
  const { top, bottom, radius, folds = 12, depth = (down) => 0.02 * down, turn = 0, isTier = false } = options;
  const { flat = 0.92, repeats } = options;
  // A picture that is repeated in each fold begins on its ridge, so that it can contain the shade of the hollow.
  const start = repeats === folds ? -turn / folds : 0;
  const angleOf = (u: number) => u * TURN + start;
  const waist = Array.from({ length: columns + 1 }, (_, i) => radiusOf(angleOf(i / columns), top, 0.005));
  return (inside: number) => (u: number, down: number) => {
    const angle = angleOf(u);
    const fit = isTier ? 1 : smooth(0, 0.3, down);
    const fold = Math.cos(folds * angle + turn + 0.35 * Math.sin(angle * 2)) * depth(down);
    const close = waist[Math.round(u * columns)]! + 0.25 * down;
    const far = mix(close, radius(down), fit) + fold;
    const y = mix(top, edgeAt(bottom, angle), down) + fold * 0.25;
    const depthShare = mix(1, flat, fit);
    // A narrow skirt is made wider where the hips would come through.
    const flattened = Math.hypot(Math.sin(angle), Math.cos(angle) * depthShare);
    const hips = y > SEAT ? radiusOf(angle, y, 0.006) / flattened : 0;
    const out = Math.max(far, hips) - inside;
    return v(Math.sin(angle) * out, y, Math.cos(angle) * out * depthShare);
  };
}

/** Whether a shin that is bent back would come through. */
function isNarrow({ top, bottom, radius }: Skirt): boolean {
  const down = (top - KNEE) / (top - edgeAt(bottom, Math.PI));
  return radius(clamp(down)) < 0.2;
}

const hemOf = ({ hem, bottom }: Skirt) => hem ?? Math.min(edgeAt(bottom, 0), edgeAt(bottom, Math.PI));

/** A skirt all around the doll, with soft folds. */
export function skirt(options: Skirt): Shape {
  const { folds = 12, columns = folds * 6, picture, repeats = 1, rows = 10, lining = 0.3 } = options;
  const at = skirtSurface(options, columns);
  const parts = [sheet(at(0), { columns, rows, picture, repeats })];
  if (lining > 0) {
    const under = (u: number, down: number) => at(0.003 * Math.min(1, down * 8))(u, 1 - down * lining);
    const inner = picture && partOf(picture, (u, down) => [u, 1 - down * lining]);
    parts.push(sheet(under, { columns, rows: 3, picture: inner, repeats, line: 0 }));
  }
  return hangFromHips(Shape.join(...parts), hemOf(options), isNarrow(options));
}

/** Lace that is sewn under the hem of a skirt, and hangs this far below it. Its picture is repeated in each fold. */
export function hemLace(options: Skirt, picture: PictureMap, length = 0.026): Shape {
  const { folds = 12, columns = folds * 6 } = options;
  const at = skirtSurface(options, columns)(0.0015);
  /** Lace continues the way in which the cloth ends: down from most skirts, and outwards from a stiff frill. */
  const below = (u: number, down: number) => {
    const hem = at(u, 1);
    return hem.addScaledVector(towards(at(u, 0.9), hem), (length + 0.005) * down - 0.005);
  };
  return hangFromHips(
    sheet(below, { columns, rows: 1, picture, repeats: folds, line: 0 }),
    hemOf(options),
    isNarrow(options),
  );
}

interface Puff {
  /** Places along the arm from the shoulder. */
  readonly from?: number;
  readonly to?: number;
  readonly radius?: number;
  readonly pleats?: number;
  /** How much lower it starts outside than at the neck. */
  readonly drop?: number;
  readonly picture?: PictureMap;
}
/** Round sleeves. */
export function puffs({ from = 0.012, to = 0.082, radius = 0.047, pleats = 8, drop = 0.008, picture }: Puff): Shape {
  const left = sheet(
    (u, down) => {
      const angle = u * TURN;
      const full = Math.sin(Math.PI * (0.06 + 0.88 * down)) ** 0.62;
      const far = mix(0.022, radius, full) + 0.0028 * full * Math.cos(pleats * angle);
      const along = mix(from, to, down) - drop * Math.cos(angle) * (1 - down);
      const up = Math.cos(angle) * far - 0.002;
      return besideArm(along, up, Math.sin(angle) * far * 1.02);
    },
    { columns: pleats * 4, rows: 10, picture, isTurned: true },
  );
  return left.withTwin().lead(bodyWeights);
}

interface BackBow {
  /** How far behind the doll's middle it is. */
  readonly off?: number;
  readonly picture?: PictureMap;
}
/** A bow at the back of the waist. Its ends lie on a wide skirt, so it must hang from the hips, like that. */
export const backBow = (size: number, tails: number, { off = 0.068, picture }: BackBow): Shape =>
  bow(v(0, 0.95, -off), v(0, 0.15, -1), size, { tails, picture, below: (drop) => 0.32 * Math.sqrt(drop) });

export interface Petal {
  readonly angle: number;
  readonly top: number;
  readonly length: number;
  readonly width: number;
  readonly radius: Profile;
  readonly lift: number;
  readonly picture: PictureMap;
}
/** A petal that hangs from the waist, cupped, with a ridge and a flick at its tip. */
export function petal({ angle, top, length, width, radius, lift, picture }: Petal): Shape {
  const shapeOf = (down: number) => Math.sin(Math.PI * 0.98 * (0.965 * down + 0.035) ** 0.78) ** 0.75;
  const at = (inside: number) => (u: number, down: number) => {
    const aside = (u - 0.5) * 2;
    const half = width * (0.3 + 0.7 * shapeOf(down)) * (1 - down ** 7);
    const turn = angle + (aside * half) / Math.max(radius(down), 0.05);
    const cup =
      (-0.03 * aside ** 2 + 0.006 * Math.exp(-14 * aside ** 2)) * smooth(0, 0.5, down) + lift + 0.016 * down ** 3;
    const fit = smooth(0, 0.28, down);
    const far = mix(radiusOf(turn, top, 0.007) + 0.22 * down, radius(down) + cup, fit) - inside;
    return v(
      Math.sin(turn) * far,
      top - length * down + 0.012 * aside ** 2 * down,
      Math.cos(turn) * far * mix(1, 0.92, fit),
    );
  };
  const options = { columns: 8, rows: 10, picture };
  return Shape.join(sheet(at(0), options), sheet(at(0.0022), { ...options, isTurned: true, line: 0 }));
}

interface Sleeve {
  readonly from?: number;
  readonly to: number;
  readonly off: number;
  /** How much wider it gets, and how far that hangs down. */
  readonly flare?: number;
  readonly droop?: number;
  readonly picture?: PictureMap;
  /** The picture inside a flaring sleeve, if it has a different one there. */
  readonly lining?: PictureMap;
  readonly rows?: number;
}
/** Sleeves that follow the arm; `to` is 0.165 at the elbow and 0.315 at the wrist. */
export function sleeves({
  from = -0.006,
  to,
  off,
  flare = 0,
  droop = 0,
  picture,
  lining = picture,
  rows = 10,
}: Sleeve): Shape {
  const at = (inside: number) => (u: number, down: number) => {
    const angle = u * TURN;
    const along = mix(from, to, down);
    const wide = flare * down ** 2;
    // There is more cloth at the elbow, which would come through when it bends.
    const elbow = 0.004 * bell(along - UPPER_ARM, 0.022);
    const far = armRadius(along) * 1.04 + off + elbow + wide - inside;
    const low = clamp(-Math.cos(angle) * 0.6 + 0.4) * droop * down ** 2;
    const place = besideArm(along, Math.cos(angle) * far, Math.sin(angle) * far * 1.06);
    return place.setY(place.y - low);
  };
  const options = { columns: 16, rows, picture };
  const parts = [sheet(at(0), { ...options, isTurned: true })];
  if (flare) {
    // Behind the hem, wide cloth is further from its lining, so that neither comes through the other on a bent arm.
    const room = droop ? 0.005 : 0;
    // Through a wide end one sees further in.
    const depth = droop ? 0.8 : 0.5;
    const under = (u: number, down: number) => at(0.002 + room * Math.min(1, down * 4))(u, 1 - down * depth);
    parts.push(
      sheet(under, {
        ...options,
        rows: Math.round(8 * depth),
        picture: lining && partOf(lining, (u, down) => [u, 1 - down * depth]),
        isTurned: true,
        line: 0,
      }),
    );
  }
  return Shape.join(...parts)
    .withTwin()
    .lead(droop ? wideSleeveWeights : bodyWeights);
}

interface Collar {
  /** Degrees above the level of the chest, by the angle around the doll. */
  readonly top: Edge;
  readonly bottom: Edge;
  readonly off?: number;
  /** How far its bottom edge stands away. */
  readonly flare?: number;
  readonly folds?: number;
  readonly picture?: PictureMap;
  readonly columns?: number;
  readonly rows?: number;
  readonly repeats?: number;
  /** Whether it has an inner side, which is visible where it stands away. */
  readonly isLined?: boolean;
}
/** A piece that lies on shoulders and chest: a collar, a cape, a frill around the neckline. */
export function collar(options: Collar): Shape {
  const {
    top,
    bottom,
    off = 0.007,
    flare = 0,
    folds = 0,
    picture,
    columns = 40,
    rows = 5,
    repeats,
    isLined = true,
  } = options;
  const at = (inside: number) => (u: number, down: number) => {
    const angle = u * TURN;
    const away = off + flare * down ** 1.5 + (folds ? 0.006 * down * Math.cos(folds * angle) : 0) - inside;
    return onBust(angle, degrees(mix(edgeAt(top, angle), edgeAt(bottom, angle), down)), away);
  };
  const outside = sheet(at(0), { columns, rows, picture, repeats });
  if (!isLined) return outside.lead(trunkWeights);
  const inner = (u: number, down: number) => at(0.0025)(u, 1 - down * 0.6);
  const lining = picture && partOf(picture, (u, down) => [u, 1 - down * 0.6]);
  return Shape.join(outside, sheet(inner, { columns, rows: 2, picture: lining, repeats, line: 0 })).lead(trunkWeights);
}

interface Straps {
  /** How far each is from the middle. */
  readonly aside?: number;
  /** The same on the shoulders, where they keep away from the neck. */
  readonly shoulder?: number;
  readonly width: number;
  /** Where they start, in degrees above the level of the chest. */
  readonly low?: number;
  /** Where they end behind, in degrees below that level. */
  readonly back?: number;
  readonly off?: number;
  readonly picture?: PictureMap;
}
/** Bands over both shoulders, from the chest to the back. */
export function straps(options: Straps): Shape {
  const { aside = 0.05, shoulder = 0.054, width, low = 12, back = 30, off = 0.0055, picture } = options;
  const at = (u: number, down: number) => {
    const up = degrees(mix(low, 180 + back, down));
    const middle = mix(aside, shoulder, Math.sin(Math.PI * down));
    const side = middle + (u - 0.5) * width;
    const place = onBust(0, up, off, (x, y, z) => bust(x + side, y, z));
    return v(side, place.y, place.z);
  };
  const band = sheet(at, { columns: 2, rows: 18, picture, isTurned: true });
  // The light comes from one side, and both should have the same colour.
  for (const { normal } of band.corners) normal.setX(normal.x * 0.25).normalize();
  return band.withTwin().lead(trunkWeights);
}

/** A place on the doll's front. */
export function onChest(x: number, y: number, off: number): Vector3 {
  let z = 0.2;
  while (torso(x, y, z) > off) z -= 0.0005;
  return v(x, y, z);
}

/** The neckline of a bodice with two soft curves over the chest; the back is straight. */
export const sweetheart =
  (height = 1.096): Edge =>
  (angle) => {
    const x = Math.abs(Math.sin(angle));
    const z = Math.cos(angle);
    if (z <= 0) return height + 0.012 * z;
    return height + 0.022 * Math.exp(-(((x - 0.5) / 0.26) ** 2)) - 0.012 * Math.exp(-((x / 0.16) ** 2));
  };
/** An edge that is lower in front, like a pointed waist. */
export const dipped =
  (height: number, depth = 0.012): Edge =>
  (angle) =>
    height - depth * clamp(Math.cos(angle)) ** 6;
