/** A complete runway stage: the carpet with its lights, arches over each section, fans on both sides, and the hall. */
import { around, inGrid } from '../../art/arranged';
import { flower, heart, star4 } from '../../art/motifs';
import { across, box, disc, down, each, filled, oval, path, ring, round, times } from '../../art/svg';
import { type ToneName, tones } from '../../kit/theme/color';
import { mix, pick, seeded, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Piece, placed, repeated } from '../build/piece';
import type { Part, Room, View } from '../build/room';
import { board, ellipse, globe, lathe, rectangle, tube } from '../build/shapes';
import { fans } from './fans';
import { beams, farWall, type HallColors, vault } from './hall';
import { EDGE, END, FLOOR, gates, runwayMarks, SIGN_HEIGHT, START } from './runway';

interface CatwalkLook extends HallColors {
  readonly carpet: { readonly middle: string; readonly edge: string; readonly pattern: string };
  /** The flowers around the arches. */
  readonly flowers: readonly ToneName[];
  /** What the screen at the far end shows, drawn in centimetres. */
  readonly screen: Look['paint'];
  /** More things in the hall. */
  readonly more?: readonly Piece[];
}

const gold: Look = { paint: '#ffdf94', glow: 0.85 };
const bulb: Look = { paint: '#fffbe6', glow: 1, isGhost: true };

/** The runway is made of slabs of this length, and starts behind the dolls' first steps. */
const SLAB = 2.35;
const BEHIND = START - 1.6;

export function carpet({ carpet: { middle, edge, pattern } }: Pick<CatwalkLook, 'carpet'>): Piece[] {
  const diamond = (x: number, y: number, width: number, height: number) =>
    path(`M${x},${y - height} L${x + width},${y} L${x},${y + height} L${x - width},${y}Z`, {
      fill: pattern,
      opacity: 0.5,
    });
  const top = (w: number, h: number) =>
    filled(w, h, edge) +
    box(w * 0.07, 0, w * 0.86, h, 0, { fill: middle }) +
    inGrid(w * 0.07, h / 8, w * 0.215, h / 4, 5, 4, (x, y) => diamond(x, y, w * 0.1, h / 9)) +
    // The floor is polished: it reflects the lights above.
    box(w * 0.07, 0, w * 0.86, h, 0, { fill: across('#fff/0', '#fff/.75', '#fff/.1', '#fff/.75', '#fff/0') }) +
    times(2, (i) => heart(w / 2, h * (0.25 + i * 0.5), 15, { fill: edge, opacity: 0.8 })) +
    times(4, (i) => star4(w * (i % 2 ? 0.16 : 0.84), h * (0.125 + i * 0.25), 11)) +
    box(w * 0.062, 0, 2.4, h, 0, { fill: '#ffd27a' }) +
    box(w * 0.938 - 2.4, 0, 2.4, h, 0, { fill: '#ffd27a' }) +
    // There is a joint between the slabs, so that the edge of the picture is not visible.
    times(2, (i) => box(0, i * (h - 1.6), w, 1.6, 0, { fill: edge }));
  const side = (w: number, h: number) =>
    filled(w, h, down('#ffd9ec', edge)) +
    times(10, (i) =>
      oval(((i + 0.5) * w) / 10, 0, w / 20, h * 0.6, { fill: '#fff8ee', stroke: '#ffca78', 'stroke-width': 1 }),
    );
  const slabs = Math.ceil((END + 1 - BEHIND) / SLAB);
  const along = Array.from({ length: slabs }, (_, i) => ({ z: BEHIND + (i + 1) * SLAB }));
  const wall = placed(
    { x: EDGE, y: FLOOR, z: -SLAB / 2, turn: 90 },
    rectangle({ paint: side, glow: 0.8, detail: 0.5 }, SLAB, -FLOOR),
  );
  return repeated(along, [
    placed({ lean: -90 }, rectangle({ paint: top, glow: 1, detail: 1.1 }, EDGE * 2, SLAB)),
    ...inPairs(wall),
  ]);
}

/** A round platform: the end of the runway, where the dolls pose, or a separate stage. */
export function podium({ carpet: { middle, edge, pattern } }: Pick<CatwalkLook, 'carpet'>, z = END + 1): Piece[] {
  const R = 1.5;
  const rose = (w: number) => {
    const r = w / 2;
    return (
      disc(r, r, r, { fill: edge }) +
      disc(r, r, r * 0.9, { fill: middle }) +
      around(r, r, 16, heart(0, -0.74 * r, 0.11 * r, { fill: pattern })) +
      ring(r, r, r * 0.9, '#ffd27a', 3) +
      ring(r, r, r * 0.56, '#ffd27a', 2.4) +
      around(r, r, 8, path(`M0,0 L${-0.08 * r},${-0.494 * r} H${0.08 * r}Z`, { fill: '#fff', opacity: 0.55 }))
    );
  };
  const rim = lathe(
    { paint: '#ffd3e6', glow: 0.85, detail: 0.3 },
    [
      [R, 0],
      [R, FLOOR],
    ],
    48,
  );
  const lamps = ringOf(28, (angle) => {
    const ahead = Math.cos(angle) * R;
    return ahead < -0.9 ? [] : placed({ x: Math.sin(angle) * R, y: -0.07, z: ahead }, globe(bulb, 0.03, 8));
  });
  return placed({ y: 0.004, z }, [
    placed({ lean: -90 }, board({ paint: rose, glow: 1, detail: 1.2 }, ellipse(R, R, 56))),
    rim,
    ...lamps.flat(),
  ]);
}

/** The light of the podium on the floor of the hall, with a ring of stars. */
function halo({ carpet: { middle, edge } }: CatwalkLook): Piece {
  const R = 3.4;
  const glow = (w: number) => {
    const r = w / 2;
    return (
      disc(r, r, r, { fill: round([`${middle}/.9`, `${middle}/.8`, `${edge}/.6`, `${edge}/0`]) }) +
      times(26, (i) => {
        const angle = (i / 26) * TURN;
        const share = i % 2 ? 0.58 : 0.7;
        return star4(r + Math.cos(angle) * r * share, r + Math.sin(angle) * r * share, i % 2 ? 11 : 17, '#fff', 0.9);
      })
    );
  };
  const look: Look = { paint: glow, see: 'as mist', glow: 1, isGhost: true, detail: 0.3 };
  return placed({ y: FLOOR + 0.01, z: END + 1, lean: -90 }, board(look, ellipse(R)));
}

/** The middle line of the arch: up one side, over the runway, down the other. */
const ARCH = { half: EDGE + 0.16, top: SIGN_HEIGHT + 0.36 };
const onArch = (t: number) => {
  const angle = Math.PI * (1 - t);
  const { half, top } = ARCH;
  const rise = Math.sin(angle) ** 0.55;
  return v(Math.cos(angle) * half, mix(FLOOR, top, rise), 0);
};

/** An arch of flowers and bulbs. The game hangs a sign into it. */
function arch({ flowers }: CatwalkLook): Piece[] {
  const width = ARCH.half * 2 + 0.6;
  const height = ARCH.top - FLOOR + 0.3;
  const garland = (w: number, h: number) => {
    const roll = seeded(11);
    const spots = Array.from({ length: 96 }, (_, i): [x: number, y: number, size: number] => {
      const { x, y } = onArch((i + 0.5) / 96);
      return [w / 2 + x * 100 + (roll() - 0.5) * 16, h - (y - FLOOR) * 100 + (roll() - 0.5) * 16, 7 + roll() * 7];
    });
    return (
      each(spots, ([x, y, size]) => oval(x, y, size * 1.15, size * 0.8, { fill: '#8fd8b0' })) +
      each(spots, ([x, y, size]) => flower(x, y, size * 1.3, roll() * 72, tones[pick(flowers, roll)]))
    );
  };
  const bulbs = Array.from({ length: 19 }, (_, i) => {
    const { x, y } = onArch(0.05 + (i / 18) * 0.9);
    return placed({ x: x * 0.93, y: y - 0.05, z: 0.07 }, globe(bulb, 0.026, 6));
  });
  return repeated(
    gates.map((z) => ({ z })),
    [
      tube(gold, onArch, 0.035, { rings: 28, sides: 6 }),
      placed(
        { y: FLOOR, z: 0.04 },
        rectangle({ paint: garland, see: 'through holes', isGhost: true, glow: 0.95, detail: 0.9 }, width, height),
      ),
      ...bulbs,
    ],
  );
}

/** Makes the parts of a hall. `hall` is in the names of their pictures. */
export const partsOf =
  (hall: string) =>
  (node: string, size: number, pieces: readonly Piece[]): Part => ({
    node,
    pieces,
    picture: `res/texture/room/${hall}_${node}.webp`,
    size,
    material: 'unlit',
  });

/** One of the fixed places of the shows' own camera. */
export const FROM_ABOVE: View = { from: [0, 15, 27.5], to: [0, 15 - 7.66, 27.5 - 6.43], fieldOfView: 60 };

export function catwalk(name: string, look: CatwalkLook): Room {
  const part = partsOf(name);
  return {
    name,
    light: {
      main: [-0.3, 0.9, 0.5],
      mainStrength: 0.4,
      reach: 0.6,
      shades: ['#9a6fc8', '#d9a4dc', '#ffe3ee', '#ffffff'],
      lamps: [],
    },
    parts: [
      part('hall', 896, [...vault(look), ...farWall(look, look.screen)]),
      part('runway', 1280, [...carpet(look), ...podium(look), halo(look), ...arch(look), ...(look.more ?? [])]),
      part('fansA', 512, fans(0)),
      part('fansB', 512, fans(1)),
      part('beams', 256, beams(look)),
    ],
    // The shows have their own camera. These are its fixed places.
    cameras: {},
    views: {
      above: FROM_ABOVE,
      walk: { from: [0, 1.3, 3.2], to: [0, 1.3 - 0.156, 2.2], fieldOfView: 60 },
      middle: { from: [0, 1.3, 16], to: [0, 1.3 - 0.156, 15], fieldOfView: 60 },
      winner: { from: [0, 1.3, 29.5], to: [0, 1.3 - 0.156, 28.5], fieldOfView: 60 },
      closing: { from: [0, 1.25, 27.9], to: [0, 1.25 - 0.07, 26.9], fieldOfView: 60 },
    },
    ...runwayMarks,
  };
}
