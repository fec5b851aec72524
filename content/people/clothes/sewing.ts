/** The cuts and trims of outfits. Trunk and skirt are drawn around the waist, the rest as in `body.ts`. */
import type { Point } from '../../../src/tables/types';
import { bow } from '../../art/motifs';
import { across, downFrom, each, oval, times } from '../../art/svg';
import { mix, type Tone } from '../../kit/theme/color';
import { limb, shin, THIGH, tube, UPPER_ARM } from '../body';
import { GOLD, WHITE } from '../colors';
import { bead, both, fill, inside, line, piece, stroke, symmetric, textOf } from '../pen';

export interface Cloth {
  readonly main: Tone;
  readonly accent: Tone;
  readonly skin: Tone;
}

/** What an outfit puts on each part of the body. The parts that it leaves out stay bare. */
export interface Garments {
  readonly top: string;
  /** A skirt, or the seat of trousers. */
  readonly skirt: string;
  /** Trousers do not swing. */
  readonly isTight?: boolean;
  readonly sleeve?: string;
  /** Lies over the forearm and leaves the hand free. */
  readonly cuff?: string;
  readonly thigh?: string;
  /** The whole lower leg, with its shoe. */
  readonly shin: string;
  /** Behind the body: a cape, or the bow of a sash. */
  readonly back?: string;
}
export type Outfit = (cloth: Cloth) => Garments;

/** Shade on both flanks makes a flat piece round. */
const flanks = (shape: string, tone: Tone) =>
  fill(shape, across(`${tone.deep}/.75`, `${tone.deep}/0`, `${tone.light}/.3`, `${tone.deep}/0`, `${tone.deep}/.75`));
export const garment = (shape: string, tone: Tone, ...details: string[]) =>
  piece(shape, tone, flanks(shape, tone), ...details);

export const TOPS = {
  /** Leaves the shoulders bare. */
  bodice: symmetric('M0,-33 C5,-40 14,-41 20,-36 C20,-22 16,-10 16.5,1 Q8,5 0,6'),
  shirt: symmetric('M0,-45 Q5,-45 8,-50 Q15,-47 22,-44 C21,-24 17,-10 17.5,2 Q8,5 0,5'),
  jacket: symmetric('M0,-45 Q5,-45 8,-51 Q16,-48 23,-44 C22,-24 21,-6 24.5,16 Q14,21 4,20 L0,13'),
};

export interface Bell {
  /** From the waist to the hem; the ground is at 108. */
  readonly length: number;
  /** Half the width of the hem. */
  readonly half: number;
  readonly folds: number;
  /** How far each fold hangs below the hem. */
  readonly scallop?: number;
  /** 0 for a straight cone, 1 for a full bell. */
  readonly puff?: number;
}

/** A place on a skirt: `side` runs from -1 to 1, `depth` from 0 at the waist to 1 at the hem. */
export function onSkirt({ length, half, puff = 1 }: Bell, side: number, depth: number): Point {
  const swell = depth + puff * (Math.sin((depth * Math.PI) / 2) ** 0.9 - depth);
  const turn = Math.sin((side * Math.PI) / 2) * 0.45 + side * 0.55;
  return [turn * (16 + (half - 16) * swell), -2 + depth * (length + 2 - half * 0.17 * turn * turn)];
}
const spread = (from: number, to: number) =>
  Array.from({ length: 17 }, (_, index) => from + ((to - from) * index) / 16);
/** The line around a skirt at a depth, and the line down a skirt at a side. */
export const ring = (bell: Bell, depth: number) => textOf(spread(-1, 1).map((side) => onSkirt(bell, side, depth)));
export const seam = (bell: Bell, side: number, from = 0, to = 1) =>
  textOf(spread(from, to).map((depth) => onSkirt(bell, side, depth)));

function skirtShape(bell: Bell): string {
  const { folds, scallop = 4 } = bell;
  const hem = times(folds, (index) => {
    const [x, y] = onSkirt(bell, 1 - (2 * index + 1) / folds, 1);
    return ` Q${textOf([[x, y + 2 * scallop], onSkirt(bell, 1 - (2 * index + 2) / folds, 1)])}`;
  });
  return `M${seam(bell, 1)}${hem} L${seam(bell, -1, 1, 0)}Z`;
}

/** A gathered skirt. The details are printed on its cloth, under the shade of its folds. */
export function skirt(bell: Bell, tone: Tone, ...details: string[]): string {
  const { folds, length, half } = bell;
  const shape = skirtShape(bell);
  const foldWidth = (2 * half) / folds;
  const creases = times(folds - 1, (index) => {
    const through = seam(bell, (2 * index + 2) / folds - 1, index % 2 ? 0.12 : 0.3, 1.04);
    const taper = { belly: 0.92, blunt: 5 };
    return (
      fill(stroke(through, foldWidth * 0.36, taper), tone.deep, 0.5) +
      fill(stroke(through, 0.9, taper), tone.line, 0.45)
    );
  });
  const lights = times(folds, (index) =>
    fill(stroke(seam(bell, (2 * index + 1) / folds - 1, 0.25, 0.95), foldWidth * 0.26), tone.light, 0.5),
  );
  return (
    fill(
      shape,
      downFrom(0, length, mix(tone.main, tone.deep, 0.6), tone.main, tone.main, mix(tone.main, tone.light, 0.6)),
    ) +
    inside(shape, lights, ...details, creases) +
    line(shape, tone.line)
  );
}

/** A lace petticoat that is visible below a skirt. */
export function petticoat(bell: Bell): string {
  const under = { ...bell, length: bell.length + 8, half: bell.half + 3, folds: bell.folds * 2 + 1, scallop: 2.6 };
  const eyelets = times(under.folds, (index) =>
    oval(...onSkirt(under, (2 * index + 1) / under.folds - 1, 0.985), 1, 1.2, { fill: WHITE.line, opacity: 0.55 }),
  );
  return skirt(under, WHITE) + eyelets;
}

/** A braid or ribbon that is sewn on along a path. */
export const braid = (shape: string, tone: Tone, width = 2.4) =>
  line(shape, tone.line, width + 1.4) + line(shape, tone.main, width) + line(shape, tone.light, width * 0.35);

export const sash = (tone: Tone, height: number) =>
  piece(`M-17.4,${2 - height} Q0,${6 - height} 17.4,${2 - height} L17.8,2 Q0,7 -17.8,2Z`, tone);
export const buttons = (x: number, heights: readonly number[], tone: Tone = GOLD) =>
  each(heights, (y) => bead(x, y, 1.9, tone));
export const roundCollar = (tone: Tone) => both(piece('M0,-44 Q5,-45 8,-51 L15,-47.5 C17,-38 5,-33 0,-44Z', tone));

export const puffSleeve = (tone: Tone, band: Tone) =>
  piece('M-7.6,10 H8 V15.5 Q0,18.5 -7.6,15.5Z', band) +
  garment(
    'M-7.5,12 C-12,6 -10,-8 0,-8.5 C12,-8.5 15,6 8.5,12 Q0,15 -7.5,12Z',
    tone,
    line('M-3,12 Q-5,6 -3,1 M4,12 Q7,6 5,0', tone.deep, 1.1),
  );
export const longSleeve = (tone: Tone) =>
  limb(tube(7.8, 7.2, UPPER_ARM), 7.8, tone) + line('M-3,-7.2 A7.8,7.8 0 0 1 7.8,0', tone.line, 1.3);
export const longCuff = (tone: Tone, band: Tone) =>
  limb('M-7.2,0 L-7,20 H7 L7.2,0', 6.6, tone) + piece('M-7.6,17.5 H7.6 V23.5 Q0,25.5 -7.6,23.5Z', band);

export const trouserSeat = (tone: Tone) =>
  fill(symmetric('M0,-2 L18,-2 Q22.5,8 23,20 L0,29'), tone.main) +
  both(line('M18,-2 Q22.5,8 23,20', tone.line, 1.3)) +
  line('M0,8 V28', tone.line, 1);
export const trouserLeg = (tone: Tone) => limb(tube(11.4, 9.4, THIGH), 11.4, tone);
export const shortsLeg = (tone: Tone) =>
  limb('M-11.4,0 L-11.6,26 H12 L11.4,0', 11.4, tone) + piece('M-12,23 H12.4 V28.5 Q0,31 -12,28.5Z', tone);

/** A lower leg in a white sock that starts at a height below the knee. */
export const sock = (skin: Tone, top: number, stripe: Tone) =>
  shin(
    skin,
    fill(
      `M-9,${top} Q0,${top + 3} 9,${top} V50 H-9Z`,
      across(WHITE.deep, WHITE.main, WHITE.light, WHITE.main, WHITE.deep),
    ),
    line(`M-9,${top} Q0,${top + 3} 9,${top}`, WHITE.line, 1),
    line(`M-9,${top + 4} Q0,${top + 7} 9,${top + 4}`, stripe.main, 1.8),
  );

const toeLight = oval(3.5, 44.6, 3, 1.3, { fill: '#fff', opacity: 0.75 });
const sole = (tone: Tone) => line('M-8,49.5 Q2,52.5 12,48.5', tone.line, 2.6, { opacity: 0.55 });
export const strapShoe = (tone: Tone, trim: Tone) =>
  piece(
    'M-6.2,36.5 Q-4,42.5 1,42 Q5,41.6 6.2,36.5 C9,40 11.4,44 10.4,47.4 C9,51.6 -6,51.6 -7.4,47.4 C-8.2,44 -7.4,40 -6.2,36.5Z',
    tone,
    sole(tone),
    toeLight,
  ) +
  braid('M-5.6,36 Q0,38 5.8,36', tone, 1.4) +
  bow(1.2, 42, 10, trim);
export function boot(tone: Tone, trim: Tone, top: number): string {
  const half = 9.4 - top * 0.07;
  const shape = `M${-half},${top} H${half} L6.8,36 C10,40 12,44 11,47.6 C9,51.6 -6,51.6 -7.8,47.6 C-8.6,44 -7,40 -6.6,36Z`;
  const cuff = `M${-half - 0.8},${top - 2} Q0,${top} ${half + 0.8},${top - 2} V${top + 3.5} Q0,${top + 6.5} ${-half - 0.8},${top + 3.5}Z`;
  return garment(shape, tone, sole(tone), toeLight) + piece(cuff, trim);
}
