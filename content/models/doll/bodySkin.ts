/** The doll's skin, with a vest painted on. The right half of the picture shows the doll from behind. */
import type { Point } from '../../../src/tables/types';
import { down, each, filled, line, oval, path, round } from '../../art/svg';
import { remembering } from '../../pipeline/lazily';
import type { Drawing } from '../file/pictures';
import { copyOf, Shape } from '../shape/Shape';
import { placeOf } from './bones';

/** The colour of the doll's skin. */
export const SKIN = '#ffe6d8';

/** The size of its picture, in units of the drawing. */
export const WIDTH = 1000;
export const HEIGHT = 1511;
/** How many metres each half of the picture shows. */
const ACROSS = 0.9;
const TALL = 1.36;
const TOP = 1.34;

const placeX = (x: number, isBack: boolean) => (isBack ? 0.75 : 0.25) + (x / ACROSS) * 0.5;
const placeY = (y: number) => (TOP - y) / TALL;
/** Where a place on the doll is in the picture. */
export const onSkin = (x: number, y: number, isBack = false) =>
  [placeX(x, isBack) * WIDTH, placeY(y) * HEIGHT] as const;

/** Gives each triangle its half of the picture. */
export function unfold(shape: Shape): Shape {
  const whole = new Shape();
  const half = remembering((isBack: boolean) =>
    remembering((corner: number) => {
      const old = shape.corners[corner]!;
      const { x, y } = old.place;
      return whole.corners.push(copyOf(old, { u: placeX(x, isBack), v: placeY(y) })) - 1;
    }),
  );
  shape.eachTriangle((a, b, c) => {
    const isBack = [a, b, c].reduce((sum, corner) => sum + shape.corners[corner]!.normal.z, 0) < 0;
    const take = half(isBack);
    whole.triangle(take(a), take(b), take(c));
  });
  return whole;
}

const rose = round(['#ff9f98', '#ff9f98/.55', '#ff9f98/.2', '#ff9f98/0']);

/** The picture of the skin: rosy at the joints, with two thin strokes for the collarbones. */
export function bodySkin(hasVest: boolean): Drawing {
  const glow = (x: number, y: number, rx: number, ry: number, opacity: number, isBack = false, turn = 0) =>
    each([1, -1], (side) => {
      const [cx, cy] = onSkin(side * x, y, isBack);
      return oval(0, 0, rx, ry, { transform: `translate(${cx} ${cy}) rotate(${side * turn})`, fill: rose, opacity });
    });
  const wrist = placeOf('Bip001 L Hand');
  const elbow = placeOf('Bip001 L Forearm');
  /** A thin line between two places, bent towards a third. */
  const stroke = (side: number, width: number, ...places: readonly [from: Point, bend: Point, to: Point]) => {
    const [from, bend, to] = places.map(([x, y]) => onSkin(side * x, y));
    return line(`M${from} Q${bend} ${to}`, '#f0ab9e', width, { opacity: 0.5 });
  };
  const collarbone = (side: number) => stroke(side, 2.8, [0.016, 1.16], [0.045, 1.158], [0.078, 1.171]);
  /** The bottom edge of a knee, and the light on the shin below it. */
  const kneecap = (side: number) => stroke(side, 3, [0.034, 0.424], [0.045, 0.413], [0.056, 0.425]);
  const shin = (side: number) => {
    const [x, y] = onSkin(side * 0.0455, 0.29);
    return oval(x, y, 9, 96, { fill: round(['#fff/.75', '#fff/.5', '#fff/0']) });
  };
  return {
    width: WIDTH,
    height: HEIGHT,
    pixels: 768,
    body: [
      filled(WIDTH, HEIGHT, SKIN),
      ...[false, true].map(
        (isBack) =>
          glow(wrist.x + 0.052, wrist.y - 0.05, 26, 34, 0.75, isBack, -45) +
          glow(elbow.x, elbow.y, 26, 22, 0.42, isBack) +
          glow(0.104, 1.172, 34, 24, 0.42, isBack),
      ),
      glow(0.0452, 0.437, 32, 34, 0.62),
      each([1, -1], kneecap),
      each([1, -1], shin),
      glow(0.0485, 0.02, 30, 26, 0.6),
      glow(0.0445, 0.045, 20, 24, 0.5, true),
      each([1, -1], collarbone),
      hasVest ? vest(false) + vest(true) : '',
    ].join(''),
  };
}

/** The vest that the doll wears under everything. */
function vest(isBack: boolean): string {
  const point = (x: number, y: number) => `${onSkin(x, y, isBack)}`;
  const strap = (side: number) =>
    path(`M${point(side * 0.05, 1.2)} L${point(side * 0.047, 1.1)}`, { stroke: '#ffd3e6', 'stroke-width': 12 });
  return (
    each([1, -1], strap) +
    path(
      `M${point(-0.13, 1.085)} C${point(-0.07, 1.1)} ${point(-0.06, 1.125)} ${point(-0.042, 1.118)} Q${point(0, 1.085)} ` +
        `${point(0.042, 1.118)} C${point(0.06, 1.125)} ${point(0.07, 1.1)} ${point(0.13, 1.085)} L${point(0.13, 0.745)} ` +
        `Q${point(0.05, 0.725)} ${point(0, 0.757)} Q${point(-0.05, 0.725)} ${point(-0.13, 0.745)}Z`,
      { fill: down('#ffffff', '#ffe6f1'), stroke: '#ffb3d0', 'stroke-width': 5 },
    )
  );
}
