/**
 * The staves that are earned and never sold. They are larger and richer than those of the shops: a turned shaft, and a
 * head that shows drawings. The shaft runs along +z through the doll's fist; the head faces -y.
 */
import { down, path, round, times } from '../../art/svg';
import { inRoom, shine, stream, TWINKLE } from '../../effects/kit';
import { Swatches, solid } from '../file/Swatches';
import { ball, type PictureMap, sheet, tube } from '../shape/forms';
import { mix, smooth, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { along, sum, type Vector3, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { lacquer, metal, pearl, soft } from './materials';
import type { Outline } from './metal';
import { FACE, held } from './props';
import { fade } from './swatches';

const cloth = new Swatches({
  art: [384, 384],
  gold: solid,
  main: solid,
  light: solid,
  deep: solid,
  accent: solid,
  white: solid,
  ribbon: [64, 128],
  shaft: [64, 128],
  line: solid,
});
/** The side of the drawing "art". */
export const ART = 384;
const PIXELS = 1024;

type Paint = Parameters<typeof cloth.on>[0];
export const paint = (name: Paint): PictureMap => cloth.on(name);

interface StaffColors {
  readonly main: string;
  readonly light: string;
  readonly deep: string;
  readonly accent: string;
  /** From one end of the shaft to the other. */
  readonly shaft?: readonly string[];
  readonly ribbon?: readonly string[];
}

/** A bulging form with a drawing on both of its sides. */
export function medal(
  outline: Outline,
  middle: Vector3,
  size: number,
  thick: number,
  picture: PictureMap = paint('art'),
): Shape {
  const count = outline.length;
  const rimAt = (u: number) => outline[Math.round(u * count) % count]!;
  const onPicture = (u: number, out: number) => {
    const [x, y] = rimAt(u);
    return picture(0.5 + (x * out) / 2, 0.5 - (y * out) / 2);
  };
  const side = (facing: 1 | -1) => {
    const at = (u: number, out: number) => {
      const [x, y] = rimAt(u);
      return along(middle, FACE, x * size * out, y * size * out, facing * thick * Math.sqrt(1 - out * out));
    };
    return sheet(at, { columns: count, rows: 3, picture: onPicture, isTurned: facing > 0 });
  };
  return Shape.join(side(1), side(-1));
}
/** An outline by its distance from the middle, from 0 to 1. */
export const rim = (count: number, far: (angle: number) => number): Outline =>
  ringOf(count, (angle) => [Math.sin(angle) * far(angle), Math.cos(angle) * far(angle)]);
export const disc = rim(28, () => 1);

/** A wire that is thick in its middle and thin at its ends. */
export const horn = (points: readonly Vector3[], radius: number, picture = paint('gold'), tip = 0.25) =>
  tube(points, (share) => radius * (tip + (1 - tip) * Math.sin(Math.PI * (0.12 + 0.82 * share))), {
    rings: 18,
    sides: 7,
    picture,
  });

/** A small thing on a thin chain. */
export function pendant(from: Vector3, length: number, thing: (at: Vector3) => Shape): Shape {
  const end = sum(from, v(0, 0, -length));
  const chain = tube([from, end], 0.0014, { rings: 3, sides: 4, picture: paint('gold') });
  return Shape.join(chain, thing(end));
}

interface Shaft {
  readonly from?: number;
  readonly to?: number;
  /** How many times thicker than usual, except where she holds it. */
  readonly girth?: number;
}
/** Turned on a lathe, with a ribbon wound around it, and a jewel at its foot. */
function shaft({ from = -0.2, to = 0.25, girth = 1 }: Shaft): Shape {
  const rings = [0.02, 0.045, 0.36, 0.62, 0.93, 0.97];
  const bulge = (share: number) => rings.reduce((sum, at) => sum + 0.0035 * Math.exp(-(((share - at) / 0.02) ** 2)), 0);
  const winding = Array.from({ length: 30 }, (_, i) => {
    const share = i / 29;
    const angle = share * 3.5 * TURN;
    return v(Math.sin(angle) * girth * 0.0072, Math.cos(angle) * girth * 0.0072, 0.06 + (to - 0.075) * share);
  });
  const girthAt = (share: number) => mix(1, girth, smooth(0.015, 0.055, Math.abs(mix(from, to, share))));
  return Shape.join(
    tube([v(0, 0, from), v(0, 0, to)], (share) => girthAt(share) * (0.0056 + 0.001 * share) + bulge(share), {
      rings: 34,
      picture: paint('shaft'),
    }),
    tube(winding, 0.0021, { rings: 27, sides: 3, picture: paint('light') }),
    ball(v(0, 0, from - 0.011), v(0.0125, 0.0125, 0.015), { picture: paint('accent'), columns: 8, rows: 6 }),
    ball(v(0, 0, to), 0.0135, { picture: paint('gold'), rows: 6 }),
  );
}

interface Staff extends StaffColors, Shaft {
  /** What its medals show, in a box of `ART`. */
  readonly art: string;
  /** The shapes around the middle of its head, by their surfaces. */
  readonly head: (top: Vector3) => Shapes;
  /** How far it bends aside at a height; not at the grip. */
  readonly bend?: (height: number) => number;
  /** How far the middle of the head is above the shaft. */
  readonly lift?: number;
  /** What rises from its head: a white picture of the effects, or a coloured one. */
  readonly magic: 'hearts' | 'note' | 'flame' | 'petals' | 'drop' | 'star' | 'bubble' | 'confetti' | 'stars';
}

const TINTED: readonly string[] = ['note', 'flame', 'star'];
/** The staff's own magic, in centimetres from the grip. */
function magicAt(tip: number, { magic, light, main, accent }: Staff) {
  const at = [0, 0, 100 * tip] as const;
  return inRoom(
    shine('glow', { size: 48, life: 2.4, at: [0, 5, at[2]], colors: light, opacity: 0.4 }),
    stream(magic, {
      rate: 4,
      size: [4, 7.5],
      life: [1.1, 1.8],
      radius: 11,
      at,
      speed: [3, 9],
      left: true,
      gravity: -7,
      turn: [-25, 25],
      grow: TWINKLE,
      colors: TINTED.includes(magic) ? [accent, main] : undefined,
    }),
    stream('sparkle', {
      rate: 7,
      size: [2.6, 8],
      life: [0.6, 1.1],
      radius: 14,
      edge: true,
      at,
      left: true,
      grow: TWINKLE,
    }),
  );
}
const GOLD = ['#fff0b0', '#ffd25c', '#f0a63c'];

export function magicStaff(staff: Staff): Design {
  const { main, light, deep, accent, art, to = 0.25, lift = 0.09, bend, head } = staff;
  return {
    triangles: 2240,
    light: magicAt(to + lift, staff),
    shapes: () => {
      const { gold = new Shape(), ...rest } = head(v(0, 0, to + lift));
      const shapes = { gold: Shape.join(shaft(staff), gold), ...rest };
      if (bend) for (const shape of Object.values(shapes)) shape.move(({ x, y, z }) => v(x + bend(z), y, z));
      return held(shapes);
    },
    picture: () =>
      cloth.draw(
        {
          art,
          gold: metal(),
          main: lacquer(main),
          light: lacquer(light),
          deep: lacquer(deep),
          accent: lacquer(accent),
          white: pearl(),
          ribbon: fade(128, ...(staff.ribbon ?? [light, main, deep])),
          shaft: fade(128, ...(staff.shaft ?? GOLD)),
          line: soft('#6a3c70'),
        },
        PIXELS,
      ),
  };
}

/** A cut stone that fills the whole drawing: a table, and facets from there to the rim. */
export function facets(
  colors: readonly [light: string, main: string, deep: string],
  count: number,
  table: number,
): string {
  const [light, main, deep] = colors;
  const half = ART / 2;
  const point = (i: number, far: number) => {
    const angle = (i / count) * TURN;
    return `${half + Math.sin(angle) * far * half},${half - Math.cos(angle) * far * half}`;
  };
  const fills = [light, main, '#ffffff', deep, main];
  return (
    path(`M0,0H${ART}V${ART}H0Z`, { fill: round([light, main, deep]) }) +
    times(count, (i) =>
      path(`M${point(i, table)}L${point(i, 1.6)}L${point(i + 1, 1.6)}L${point(i + 1, table)}Z`, {
        fill: fills[i % fills.length],
        opacity: 0.55,
      }),
    ) +
    path(`M${times(count, (i) => `${i ? 'L' : ''}${point(i, table)}`)}Z`, {
      fill: down('#fff', light, main),
      stroke: '#fff',
      'stroke-width': 4,
    })
  );
}
/** The arms of a star with five points, lit from one side. */
export function ridges(light: string, shade: string): string {
  const half = ART / 2;
  const point = (i: number) => {
    const angle = (i / 10) * TURN;
    return `${half + Math.sin(angle) * ART},${half - Math.cos(angle) * ART}`;
  };
  return (
    times(10, (i) => path(`M${half},${half}L${point(i)}L${point(i + 1)}Z`, { fill: i % 2 ? light : shade })) +
    path(`M${half - 60},${half}a60,60 0 1 0 120,0a60,60 0 1 0 -120,0Z`, { fill: round(['#ffffff', '#ffffff/0']) })
  );
}
/** The colour of the dark line around everything. */
export const LINE = paint('line')(0.5, 0.5);
