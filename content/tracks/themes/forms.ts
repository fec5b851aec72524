/** Forms that are used in every theme, in its own colours: poles, banners, ramps, balloons, and friends who cheer. */
import type { Point } from '../../../src/tables/types';
import { onOval } from '../../art/arranged';
import { star4 } from '../../art/motifs';
import { at, box, contour, down, each, filled, oval, path, times } from '../../art/svg';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, board, globe, lathe, rectangle, roundBox, sheet, tube } from '../../rooms/build/shapes';
import { RAMP, RAMP_TOP } from '../course';
import { WIDTH } from '../theme';

/** Things in the lanes are seen from close by. */
export const FINE = 1.3;

type Drawing = (width: number, height: number) => string;

export const fade =
  (...colors: string[]): Drawing =>
  (w, h) =>
    filled(w, h, down(...colors));

/** The same drawing for a thing that lies on its side. */
export const lying =
  (draw: Drawing): Drawing =>
  (w, h) =>
    at(w, 0, 1, 90, draw(h, w));

/** Two eyes or two cheeks: places from the middle and sizes are fractions of the picture. */
export const pair = ([w, h]: Point, [away, y]: Point, [rx, ry]: Point, fill: string) =>
  each([-1, 1], (side) => oval(w / 2 + side * w * away, h * y, w * rx, h * ry, { fill }));

/** Draws something again and again from the left to the right, about `every` pixels apart. */
export function inRow(w: number, every: number, draw: (x: number, index: number) => string): string {
  const count = Math.round(w / every);
  return times(count, (index) => draw((index + 0.5) * (w / count), index));
}

/** Slanted stripes around a pole. */
export const twisted =
  (ground: string, stripe: string): Drawing =>
  (w, h) => {
    const step = w * 0.8;
    return (
      filled(w, h, ground) +
      times(Math.ceil(h / step) + 2, (i) =>
        path(`M0,${i * step} L${w},${(i - 1) * step} v${step / 2} L0,${(i + 0.5) * step}Z`, { fill: stripe }),
      )
    );
  };

/** A straight stick that stands on the ground. */
export const rod = (look: Look, height: number, radius: number, sides = 6): Piece =>
  tube(look, (t) => v(0, height * (1 - t), 0), radius, { rings: 1, sides });
/** A rod with a knob on it. */
export const pole = (look: Look, knob: Look, height: number, radius = 0.07): Piece[] => [
  rod(look, height, radius, 7),
  placed({ y: height + radius * 0.5 }, globe(knob, radius * 1.5, 8)),
];

/** Some branches of a fir tree, like a skirt. */
export const branches = (look: Look, radius: number, height: number, sides: number): Piece =>
  lathe(
    look,
    [
      [0.01, height],
      [radius * 0.55, height * 0.4],
      [radius, 0],
      [radius * 0.5, 0.08],
    ],
    sides,
  );

/** Places side by side around the middle, `step` apart. */
export const sideBySide = (count: number, step: number) =>
  Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * step }));

/** A cloth between two poles, under which the skater ducks. */
export const hanging = (width: number, cloth: Look, post: readonly Piece[], top: Piece): Piece[] => [
  ...placed({ y: 1.2 }, roundBox(cloth, [width, 0.78, 0.06], 0.02, { back: null })),
  placed({ y: 1.95 }, top),
  ...repeated([{ x: -width / 2 - 0.05 }, { x: width / 2 + 0.05 }], post),
];

/** A bar that lies on posts across all lanes. */
export const barrier = (bar: Look, post: readonly Piece[]): Piece[] => [
  ...placed({ y: 0.3 }, roundBox(bar, [WIDTH - 0.3, 0.17, 0.13], 0.05, { back: null, bottom: null })),
  ...repeated(
    [-2.1, -0.67, 0.67, 2.1].map((x) => ({ x })),
    post,
  ),
];

/** A wedge that rises away from the skater, with arrows that point up. */
export function wedge(top: readonly [string, string], side: Look): Piece[] {
  const arrows: Paint = (w, h) =>
    filled(w, h, down(...top)) +
    times(3, (i) =>
      path(
        `M${w * 0.22},${h * (0.36 + i * 0.28)} L${w / 2},${h * (0.16 + i * 0.28)} L${w * 0.78},${h * (0.36 + i * 0.28)}`,
        contour('#ffffff', w * 0.09, { 'stroke-linejoin': 'round', 'stroke-linecap': 'round' }),
      ),
    );
  const slope = sheet({ paint: arrows, glow: 0.4, detail: FINE }, 1, 1, (x, y) =>
    v((x - 0.5) * 1.18, RAMP_TOP * (1 - y), -RAMP * (1 - y)),
  );
  const flank = board(side, [
    [0, 0],
    [RAMP, 0],
    [RAMP, RAMP_TOP],
  ]);
  return [slope, ...inPairs(placed({ x: 0.59, turn: 90 }, flank))];
}

/** A balloon with its knot, its middle at 0. */
export function balloon(look: Look): Piece[] {
  const size = 0.36;
  return [
    ball(look, size, size * 1.16, size, 12),
    placed({ y: -size * 1.2 }, ball(look, size * 0.14, size * 0.12, size * 0.14, 6)),
  ];
}

/** Balloons in an arch over the whole track. */
export function balloonArch(looks: readonly Look[], width = 5.4, height = 3.6, size = 0.3, around = 10): Piece[] {
  const COUNT = 27;
  return looks.flatMap((look, kind) => {
    const own = Array.from({ length: COUNT }, (_, i) => i).filter((i) => i % looks.length === kind);
    const places = own.map((i) => {
      const angle = (Math.PI * i) / (COUNT - 1);
      return {
        x: (-Math.cos(angle) * width) / 2,
        y: 0.2 + Math.sin(angle) * height,
        z: 0.16 * Math.sin(i * 2.1),
        scale: 0.85 + 0.3 * Math.abs(Math.sin(i * 1.7)),
      };
    });
    return repeated(places, ball(look, size, size * 1.1, size, around));
  });
}

/** How high paint on the ice is above it: less than the blades of the skates. */
const PAINTED = 0.005;

/** A line across the ice, chequered in white and a colour. */
export const line = (color: string, width = WIDTH): Piece =>
  placed(
    { lean: -90, y: PAINTED },
    rectangle(
      {
        paint: (w, h) =>
          filled(w, h, '#ffffff') +
          times(24, (i) =>
            box((Math.floor(i / 2) * w) / 12, (((i + Math.floor(i / 2)) % 2) * h) / 2, w / 12, h / 2, 0, {
              fill: i % 2 ? '#ffffff' : color,
            }),
          ),
        glow: 0.5,
      },
      width,
      0.7,
    ),
  );

/** A plush animal that cheers. Its ears show what it is. */
export function cheering(fur: string, inside: string, ears: 'bear' | 'rabbit'): Piece[] {
  const face: Paint = (w, h) =>
    filled(w, h, fur) +
    oval(w / 2, h * 0.62, w * 0.1, h * 0.17, { fill: inside }) +
    pair([w, h], [0.075, 0.46], [0.016, 0.05], '#5d3a70') +
    pair([w, h], [0.125, 0.58], [0.028, 0.04], '#ff9fc0') +
    oval(w / 2, h * 0.56, w * 0.018, h * 0.024, { fill: '#a85c86' });
  const plain: Look = { paint: fur };
  const ear =
    ears === 'bear'
      ? placed({ x: 0.2, y: 1.17 }, ball(plain, 0.1, 0.1, 0.06, 8))
      : placed({ x: 0.11, y: 1.34, tilt: -12 }, ball(plain, 0.07, 0.25, 0.05, 8));
  return [
    placed({ y: 0.36 }, ball(plain, 0.3, 0.36, 0.26, 10)),
    placed({ y: 0.92 }, ball({ paint: face, detail: 1.2 }, 0.3, 0.27, 0.27, 12)),
    ...inPairs(ear, placed({ x: 0.34, y: 0.72, tilt: -38 }, ball(plain, 0.08, 0.2, 0.08, 8))),
  ];
}

/** The place for the winner: friends on both sides and behind her, under an arch of balloons. */
export function party(
  balloons: readonly Look[],
  friends: readonly (readonly Piece[])[],
  carpet: readonly [string, string],
): Piece[] {
  const lying: Paint = (w, h) =>
    oval(w / 2, h / 2, w / 2, h / 2, { fill: carpet[1] }) +
    oval(w / 2, h / 2, w * 0.46, h * 0.46, { fill: carpet[0] }) +
    onOval(w / 2, h / 2, w * 0.37, h * 0.37, 12, (x, y) => star4(x, y, w * 0.09, '#ffffff'));
  return [
    placed(
      { lean: -90, y: PAINTED, z: 1.5 },
      rectangle({ paint: lying, see: 'through holes', isGhost: true, glow: 0.5 }, 3, 3),
    ),
    ...placed({ z: -1.7 }, balloonArch(balloons, 4.2, 2.9, 0.26, 13)),
    ...friends.flatMap((friend, kind) =>
      repeated(
        Array.from({ length: 5 }, (_, i) => {
          const place = i * friends.length + kind;
          const side = place % 2 ? 1 : -1;
          const row = Math.floor(place / 2);
          return {
            x: side * (1.15 + (row % 4) * 0.72),
            z: -2.3 - Math.floor(row / 4) - (row % 4) * 0.12,
            y: 0.02 + Math.floor(row / 4) * 0.4,
            turn: side * -12,
            scale: 0.95,
          };
        }),
        friend,
      ),
    ),
  ];
}
