/** Pieces for chest and shoulders that fit each other. */
import { bust, onBust } from '../doll/figure';
import { trunkWeights } from '../doll/weights';
import { slope } from '../shape/fields';
import { type PictureMap, sheet, strip, tube } from '../shape/forms';
import { degrees, mix, smooth } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { cross, path, towards } from '../shape/vectors';
import { collar, dipped, type Edge, edgeAt, hug, onChest } from './pieces';

/** How far an angle is from the front, 0 to π. */
export const fromFront = (angle: number) => Math.acos(Math.cos(angle));

/** Necklines as degrees above the level of the chest. */
export const necklines = {
  round: 56,
  high: 64,
  /** Open in front down to the chest. */
  deep: (angle: number) => mix(16, 62, smooth(0, 0.75, fromFront(angle))),
  boat: (angle: number) => mix(40, 52, smooth(0, 1.2, fromFront(angle))),
} satisfies Record<string, Edge>;

interface Top {
  readonly neck: Edge;
  /** The height of its bottom edge. */
  readonly bottom?: Edge;
  readonly picture?: PictureMap;
  /** The picture for the shoulders, where the picture of the rest would be bent. */
  readonly yoke?: PictureMap;
  readonly off?: number;
}
/** How far a blouse is from the skin, in metres. */
const BLOUSE = 0.0065;
/** A blouse from the neck to the waist, without sleeves. */
export function blouse({ neck, bottom = dipped(0.935), picture, yoke = picture, off = BLOUSE }: Top): Shape {
  // The bottom edge of a piece often has a border.
  const plain = yoke && strip(yoke, 0.1, 0.6);
  return inOne(
    hug({ top: 1.112, bottom, picture, off, lip: 0 }),
    collar({ top: neck, bottom: -3, off: off + 0.0018, picture: plain, rows: 6, isLined: false }),
  );
}
/** Trunk and shoulders, without a dark line where they meet. */
function inOne(trunk: Shape, shoulders: Shape): Shape {
  const whole = Shape.join(trunk, shoulders);
  for (const corner of whole.corners) corner.line *= smooth(0.012, 0.022, Math.abs(corner.place.y - 1.1));
  return whole;
}

interface Jacket {
  readonly neck: Edge;
  readonly bottom: number;
  readonly off: number;
  /** Thicker in the middle. */
  readonly full?: number;
  readonly picture: PictureMap;
}
/** The trunk of a coat or a jumper, thicker than a blouse. */
export const jacket = ({ neck, picture, ...trunk }: Jacket): Shape =>
  inOne(
    hug({ ...trunk, top: 1.112, picture }),
    // Only the plain top of the picture, or its motifs would be there twice.
    collar({ top: neck, bottom: -4, off: trunk.off + 0.0005, picture: strip(picture, 0, 0.12), rows: 7 }),
  );

/** A round band along a neckline or any other line on the chest. */
export function piping(line: Edge, radius: number, picture: PictureMap, off = 0.008): Shape {
  const ring = ringOf(32, (angle) => onBust(angle, degrees(edgeAt(line, angle)), off));
  return tube(ring, radius, { isClosed: true, rings: 41, sides: 5, picture }).lead(trunkWeights);
}

/** How many pieces the length of a crossed band has. */
const ROWS = 20;
interface CrossedCollar {
  readonly width: number;
  /** The height down to which the bands reach: they end under a belt. */
  readonly low: number;
  /** How far the blouse below them is from the skin. */
  readonly off?: number;
  readonly picture?: PictureMap;
}
/** Two bands that cross over the chest, as on a kimono or a robe. They lie flat on the blouse. */
export function crossedCollar({ width, low, off = BLOUSE, picture }: CrossedCollar): Shape {
  const band = (side: 1 | -1, away: number) => {
    const behind = [3, 2.3, 1.7, 1.2].map((angle) => onBust(side * angle, degrees(60), away));
    const shoulder = [0.85, 0.6].map((angle, i) => onBust(side * angle, degrees(54 - i * 14), away));
    const chest = [0.02, -0.018, -0.05].map((x, i) => onChest(side * x, mix(1.105, low, (i + 1) / 3), away));
    const way = path([...behind, ...shoulder, ...chest], ROWS + 1);
    const at = (u: number, down: number) => {
      const i = Math.round(down * ROWS);
      const middle = way[i]!;
      const ahead = towards(way[Math.max(i - 1, 0)]!, way[Math.min(i + 1, ROWS)]!);
      const aside = cross(ahead, slope(bust, middle)).normalize();
      const place = middle.clone().addScaledVector(aside, (0.5 - u) * width);
      return place.addScaledVector(slope(bust, place).normalize(), away - bust(place.x, place.y, place.z));
    };
    return sheet(at, { columns: 3, rows: ROWS, picture });
  };
  return Shape.join(band(1, off + 0.004), band(-1, off + 0.0065)).lead(trunkWeights);
}

/** A cape over the shoulders, in soft folds. */
export const cape = (picture: PictureMap): Shape =>
  collar({ top: 58, bottom: -22, off: 0.016, flare: 0.034, folds: 10, picture, columns: 80, rows: 9 });

/** A row of round buttons down the front. */
export const buttonPlaces = (from: number, to: number, count: number, off = 0.011) =>
  Array.from({ length: count }, (_, i) => onChest(0, mix(from, to, i / (count - 1)), off));
