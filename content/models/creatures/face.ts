/**
 * A creature's face, laid on its skin. Its lids close, and its moods are lines that a clip shows with their bones:
 * "flick" for the lashes of an open eye, "rim" under a half-shut lid, "lash" for a shut eye, "joy" for eyes shut with
 * joy, "smile" and "laugh" for the mouth.
 */
import type { Triple } from '../../../src/tables/types';
import { GONE, SIDES, SIGN, type Skeleton } from '../doll/bones';
import { ball, type PictureMap, sheet, tube } from '../shape/forms';
import { TURN } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import type { Front } from './body';
import { facePieces } from './eyes';

export interface Face {
  /** The middle of the left eye, and half its width and height. */
  readonly eye: readonly [x: number, y: number, width: number, height: number];
  /** The height of the mouth, and half its width. Birds have a beak instead. */
  readonly mouth?: readonly [y: number, width: number];
  /** The height of the nose, and half its width and height. */
  readonly nose?: readonly [y: number, width: number, height: number];
  /** Lashes at the outer corners. */
  readonly lashes?: number;
}

/** How far eyes, lids and lines stand out from the skin. */
const LIFT = { eye: 0.0012, lid: 0.0022, line: 0.002 };
/** How far the eyes look to the sides, from 0 to 1. */
const ASIDE = 0.6;
/** How far the middle of an eye bulges, as a fraction of its width. */
const BULGE = 0.1;
const LINE = 0.0021;
/** The bone of the head. */
const HEAD = 'head';

/** The bones of a face. All are inside the head, at this depth, where scaled-away parts cannot be seen. */
export function faceBones({ eye: [x, y, , height], mouth = [y, 0] }: Face, depth: number): Skeleton {
  const inside = (place: Triple) => ({ place: v(...place), parent: HEAD });
  const away = (place: Triple) => ({ ...inside(place), scale: GONE });
  return {
    ...Object.fromEntries(
      SIDES.flatMap((side) => {
        const above = away([SIGN[side] * x, y + height, depth]);
        return [
          [`flick${side}`, inside([SIGN[side] * x, y, depth])],
          [`lid${side}`, above],
          [`rim${side}`, above],
          [`lash${side}`, above],
          [`joy${side}`, away([SIGN[side] * x, y, depth])],
        ];
      }),
    ),
    smile: inside([0, mouth[0], depth]),
    laugh: away([0, mouth[0], depth]),
  };
}

/** The lids are skin; everything else has the picture of the face. */
interface FaceShapes {
  readonly lids: Shape;
  readonly features: Shape;
}

/** A round picture on a disc, whose columns run around it and whose rows run outwards. */
const onDisc =
  (picture: PictureMap): PictureMap =>
  (turn, far) =>
    picture(0.5 + 0.5 * Math.sin(turn * TURN) * far, 0.5 - 0.5 * Math.cos(turn * TURN) * far);

const round = () => 1;
/** The bottom edge of a lid is an arch: if it were straight or hanging, a half-shut eye would look cross. */
const ARCH = 0.3;
const archBelow = (dx: number) => -1 - ARCH * dx * dx;
/** How far the lid reaches to each side of the eye's middle. */
const lidReach = (angle: number) => {
  const across = Math.abs(Math.sin(angle));
  const down = -Math.cos(angle);
  if (down <= 0) return 1;
  const root = down ** 2 - 4 * ARCH * across ** 2;
  const edge = root > 0 ? 2 / (down + Math.sqrt(root)) : Infinity;
  return Math.min(edge, 1.04 / across);
};

const INK = facePieces.on('ink')(0.5, 0.5);
/** A line that gets thin at both ends. */
const inkLine = (points: readonly Vector3[], bone: string, size = LINE) =>
  tube(points, (along) => size * Math.sin(Math.PI * (0.12 + 0.76 * along)) ** 0.6, { rings: 14 })
    .color(...INK)
    .on(bone);

export function shapeFace(face: Face, front: Front): FaceShapes {
  const { eye, mouth, nose, lashes = 1 } = face;
  const [x, y, width, height] = eye;

  const lids: Shape[] = [];
  const features: Shape[] = [];
  for (const side of SIDES) {
    const around = front.around(SIGN[side] * x, y, ASIDE);
    const disc = (size: number, lift: number, reach: (angle: number) => number, picture?: PictureMap) =>
      sheet(
        (turn, far) => {
          const angle = turn * TURN;
          const dx = Math.sin(angle) * far * reach(angle);
          const dy = Math.cos(angle) * far * reach(angle);
          return around(dx * width * size, dy * height * size, lift + width * BULGE * (1 - far * far));
        },
        { columns: 28, rows: 5, picture, isTurned: true },
      );
    features.push(disc(1, LIFT.eye, round, onDisc(facePieces.on(`eye${side}`))).on(HEAD));
    lids.push(disc(1.07, LIFT.lid, lidReach).on(`lid${side}`));

    /** An eye shut with joy. */
    const arch = Array.from({ length: 9 }, (_, i) => {
      const angle = 0.05 * TURN * (i - 4);
      const dx = Math.sin(angle) * width * 0.86;
      const dy = Math.cos(angle) * height * 0.86 - 0.5 * height;
      const far = Math.min(1, Math.hypot(dx / width, dy / height));
      return around(dx, dy, LIFT.lid + LIFT.line + width * BULGE * (1 - far * far));
    });
    const bow = (heightAt: (dx: number) => number) =>
      Array.from({ length: 9 }, (_, i) => {
        const dx = (i / 4 - 1) * 0.92;
        return around(dx * width, heightAt(dx) * height, LIFT.lid + LIFT.line + width * BULGE * 0.1);
      });
    // The edge of a half-shut lid, and a shut eye: a soft curve.
    features.push(inkLine(bow(archBelow), `rim${side}`, LINE * 1.25));
    features.push(
      inkLine(
        bow((dx) => -0.95 + 0.42 * dx * dx),
        `lash${side}`,
        LINE * 1.25,
      ),
    );
    features.push(inkLine(arch, `joy${side}`, LINE * 1.35));
    // Lashes around the open eye.
    for (let i = 0; i < lashes * 2; i++) {
      const angle = SIGN[side] * (0.135 + 0.055 * i) * TURN;
      const flick = [0.94, 1.12, 1.28].map((far, step) =>
        around(Math.sin(angle) * width * far, Math.cos(angle) * height * far + step * 0.04 * height, LIFT.line),
      );
      features.push(
        tube(flick, (along) => LINE * 1.3 * (1 - along), { rings: 6, sides: 5 })
          .color(...INK)
          .on(`flick${side}`),
      );
    }
  }

  if (mouth) features.push(...mouthOf(mouth, front));
  if (nose) {
    const [up, wide, tall] = nose;
    const shine = facePieces.on('nose');
    const tip = ball(front.at(0, up), v(wide, tall, wide * 0.7), {
      columns: 14,
      rows: 10,
      picture: (_, w) => shine(0.5, w),
    });
    features.push(tip.on(HEAD));
  }
  return { lids: Shape.join(...lids), features: Shape.join(...features) };
}

/** A smile, and the open mouth that replaces it. */
function mouthOf([low, half]: readonly [number, number], front: Front): Shape[] {
  const lips = front.around(0, low, 0.5);
  const bow = (side: number) =>
    Array.from({ length: 7 }, (_, i) => {
      const angle = (i / 6) * Math.PI;
      return lips(side * half * (0.5 - 0.5 * Math.cos(angle)), -half * 0.42 * Math.sin(angle), LIFT.line * 0.4);
    });
  const gape = sheet(
    (turn, far) => {
      const dx = Math.sin(turn * TURN) * far;
      const dy = Math.cos(turn * TURN) * far;
      return lips(dx * half * 0.86, (dy > 0 ? dy * 0.25 : dy * 1.15) * half, LIFT.eye);
    },
    { columns: 20, rows: 3, isTurned: true, picture: onDisc(facePieces.on('laugh')) },
  );
  return [...SIDES.map((side) => inkLine(bow(SIGN[side]), 'smile')), gape.on('laugh')];
}
