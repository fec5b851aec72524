/**
 * The balloons of the dreams: a large one of foil with a print on both sides, and two small ones below it. Their
 * strings run down to the doll's fist, along -z; the prints face -y.
 */
import { stickerFilter } from '../../art/items/sticker';
import { star4 } from '../../art/motifs';
import { at, each, filled, group, line, oval, round } from '../../art/svg';
import { type PrintName, prints } from '../../dreams/prints';
import { inRoom, stream } from '../../effects/kit';
import { Swatches, solid } from '../file/Swatches';
import { ball, bow } from '../shape/forms';
import { TURN } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { sum, type Vector3, v } from '../shape/vectors';
import type { Design } from './design';
import { medal, rim } from './magicStaff';
import { lacquer, satin, soft } from './materials';
import { heart, type Outline, wire } from './metal';
import { held } from './props';

const ART = 384;
/**
 * One picture holds the surfaces of all parts. The shapes find their area with `cloth.on(name)`,
 * and `cloth.draw` fills the areas by the same names, so a new area needs both.
 */
const cloth = new Swatches({ art: [ART, ART], first: solid, second: solid, knot: solid, string: solid });

/** A bump at an angle from the top, such as an ear. */
const bump = (angle: number, place: number, width: number, height: number) => {
  // The distance to the bump, measured the short way round. The added turn and a half keeps the
  // left side of `%` positive, as a negative one would give a negative rest. For the cat's ear at
  // -0.66, an angle of TURN - 0.66 gives 0, the same as -0.66 itself.
  const away = Math.abs(((angle - place + TURN * 1.5) % TURN) - TURN / 2);
  // A bell curve: at `width` from its middle a bump still has 37% of its height, so an ear of 0.3
  // is 0.11 high there. It blends into the outline without a corner.
  return height * Math.exp(-((away / width) ** 2));
};
/** The outline of some discs that overlap, as seen from the middle. */
const discs = (...all: readonly (readonly [x: number, y: number, radius: number])[]) =>
  rim(44, (angle) => {
    // For each disc, how far a ray from the middle runs until it leaves that disc. `ahead` is the
    // disc's centre along the ray, and a negative `inside` means that the ray passes beside it.
    // Straight up, the bear's head gives -0.08 + 0.82 = 0.74, while both ears are missed and give
    // 0.
    const reach = all.map(([x, y, radius]) => {
      const ahead = x * Math.sin(angle) + y * Math.cos(angle);
      const inside = ahead ** 2 - x ** 2 - y ** 2 + radius ** 2;
      return inside < 0 ? 0 : ahead + Math.sqrt(inside);
    });
    // The farthest exit wins, so hollows between discs are filled as seen from the middle. One
    // disc must contain the middle, or the outline could fall to 0 there.
    return Math.max(...reach);
  });

/** The ribs of a shell, which meet in its hinge. */
const ribs = each([-2.5, -1.5, -0.5, 0.5, 1.5, 2.5], (turn) => {
  // The six ribs fan out from about -60 to 60 degrees.
  const angle = turn * 0.42;
  const tip = `${ART * (0.5 + 0.62 * Math.sin(angle))},${ART * (0.84 - 0.86 * Math.cos(angle))}`;
  // The pale line comes second and starts 9 points further right, but ends at the same tip, so it
  // looks like light along the rib's edge.
  return (
    line(`M${ART / 2},${ART * 0.84} L${tip}`, '#e0604c', 9) +
    line(`M${ART / 2 + 9},${ART * 0.84} L${tip}`, '#fff4ea', 5)
  );
});
/**
 * Places are fractions of the picture, sizes are its points. The lighter oval is smaller and moved
 * right and down, which leaves a dark rim at the upper left.
 */
const craters = each(
  [
    [0.2, 0.42, 26],
    [0.3, 0.78, 34],
    [0.74, 0.2, 30],
    [0.84, 0.5, 20],
    [0.72, 0.83, 24],
    [0.46, 0.1, 18],
  ],
  ([x, y, size]) =>
    oval(ART * x, ART * y, size, size * 0.86, { fill: '#eda63c', opacity: 0.6 }) +
    oval(ART * x + 3, ART * y + 5, size * 0.8, size * 0.66, { fill: '#ffe9a0', opacity: 0.7 }),
);

/** An outline that is visible as a whole from its middle, the size of the print, and what is below that. */
type Form = readonly [outline: Outline, print: number, below?: string];
/**
 * Angles count from the top, so a lobe with its peak at 0 points up. Half numbers such as 2.5 and
 * 4.5 work only inside `Math.abs`: they give five petals and nine scallops, and the outline still
 * closes after a full turn.
 */
const shapes = {
  moon: [rim(44, () => 1), 2, craters],
  heart: [heart, 1.85],
  star: [rim(40, (angle) => 0.78 + 0.22 * Math.cos(5 * angle)), 1.8],
  flower: [rim(40, (angle) => 0.84 + 0.16 * Math.abs(Math.cos(2.5 * angle)) ** 0.7), 2.2],
  cloud: [discs([0, 0, 0.62], [-0.56, -0.14, 0.42], [0.56, -0.14, 0.42], [-0.26, 0.3, 0.44], [0.32, 0.24, 0.4]), 1.9],
  cat: [rim(44, (angle) => 0.8 + bump(angle, 0.66, 0.17, 0.3) + bump(angle, -0.66, 0.17, 0.3)), 2.1],
  bear: [discs([0, -0.08, 0.82], [-0.58, 0.56, 0.32], [0.58, 0.56, 0.32]), 2.1],
  shell: [
    rim(72, (angle) => {
      // Two knobs beside the bottom. The wide bump that is subtracted narrows the shell to 0.56
      // right at the bottom, while the knobs reach about 0.91 at 0.34 to either side.
      const hinge = bump(angle, Math.PI - 0.34, 0.14, 0.2) + bump(angle, Math.PI + 0.34, 0.14, 0.2);
      return 0.9 + 0.1 * Math.abs(Math.cos(4.5 * angle)) - bump(angle, Math.PI, 0.85, 0.34) + hinge;
    }),
    1.7,
    ribs,
  ],
  drop: [rim(32, (angle) => 0.8 + bump(angle, 0, 0.35, 0.2)), 2.1],
} satisfies Record<string, Form>;

/** The colours of the foils. */
const foils = {
  pink: { light: '#ffe3f0', main: '#ff9ec9', deep: '#f2609f' },
  berry: { light: '#ffe4ea', main: '#f9859f', deep: '#d8446c' },
  coral: { light: '#fff4ec', main: '#ffc4b0', deep: '#f98a80' },
  sun: { light: '#fffbe0', main: '#ffdc78', deep: '#f5a83c' },
  moon: { light: '#fffbe0', main: '#ffe48a', deep: '#f6b648' },
  mint: { light: '#e8fff4', main: '#8fe6c6', deep: '#3fb99a' },
  sea: { light: '#e6fdff', main: '#7cdcea', deep: '#2fa5c4' },
  sky: { light: '#e6f5ff', main: '#8fcaff', deep: '#4a8ee8' },
  night: { light: '#a9a4f4', main: '#6d6ad4', deep: '#40409c' },
  lilac: { light: '#f2e8ff', main: '#c3a6ff', deep: '#8a66e6' },
  snow: { light: '#ffffff', main: '#eef4ff', deep: '#b8c8f2' },
  cream: { light: '#ffffff', main: '#fff2e2', deep: '#f2c9a8' },
};
type FoilName = keyof typeof foils;

interface Balloon {
  readonly print: PrintName;
  readonly shape: keyof typeof shapes;
  /**
   * Also colours the knots and the strings, those of the small balloons included.
   */
  readonly foil: FoilName;
  /** The two small balloons. */
  readonly small: readonly [FoilName, FoilName];
}

// The balloons lean towards the doll, so that the buttons beside her at home don't cover them.
const TOP = v(0.07, 0, 0.37);
const SIZE = 0.12;
/**
 * All three strings pass through this point, and the bow sits on it.
 */
const KNOT = v(0, 0, 0.07);

/** The print with its white border, on shiny foil. */
const printed = ({ print, shape, foil }: Balloon) => {
  const { light, main, deep } = foils[foil];
  // The type `Form` is needed here: most entries have just two parts, and without it their third
  // could not be read.
  const [, size, below = '']: Form = shapes[shape];
  // Later parts cover earlier ones: the pattern lies on the foil, the print on the pattern and its
  // stars, and the glint on top of everything.
  return (
    filled(ART, ART, round([light, main, deep], 0.42, 0.36, 0.72)) +
    below +
    star4(ART * 0.2, ART * 0.66, 34, '#fff', 0.8) +
    star4(ART * 0.8, ART * 0.62, 26, '#fff', 0.8) +
    at(ART / 2, ART * 0.51, size, 0, group({ filter: stickerFilter() }, prints[print].draw())) +
    oval(ART * 0.3, ART * 0.22, 34, 17, {
      fill: '#fff',
      opacity: 0.75,
      transform: `rotate(-38 ${ART * 0.3} ${ART * 0.22})`,
    })
  );
};

/**
 * From inside the fist through the knot to the balloon. Halfway up from the knot the string is
 * pushed aside by `bend`; the left one has x = -0.02 there and moves to -0.032. `lerp` changes its
 * vector, so without the clone the end of the string would move as well.
 */
const string = (from: Vector3, bend: number) =>
  wire(
    [
      v(0, 0, -0.06),
      KNOT,
      from
        .clone()
        .lerp(KNOT, 0.5)
        .add(v(bend, 0, 0)),
      from,
    ],
    0.0014,
    cloth.on('string'),
  );

export function dreamBalloon(balloon: Balloon): Design {
  // The middles of the small balloons. Their strings start 0.054 and 0.048 lower, which are the
  // last measures of the two balls below: change a ball's size together with its string and knot.
  const small = [v(-0.04, 0.03, 0.225), v(0.122, 0.03, 0.2)] as const;
  const below = (middle: Vector3, down: number) => sum(middle, v(0, 0, -down));
  const knot = (middle: Vector3, down: number) =>
    ball(below(middle, down), v(0.009, 0.009, 0.007), { picture: cloth.on('knot'), columns: 7, rows: 4 });
  // Replaces the default of 8500 triangles. The sparkles are centred on the large balloon, with
  // its place multiplied by 100.
  return {
    triangles: 2250,
    light: inRoom(
      stream('sparkle', {
        rate: 5,
        size: [2.4, 6],
        life: [0.7, 1.3],
        radius: 15,
        edge: true,
        at: [100 * TOP.x, 0, 100 * TOP.z],
      }),
    ),
    shapes: () =>
      held({
        gem: Shape.join(
          medal(shapes[balloon.shape][0], TOP, SIZE, 0.05, cloth.on('art')),
          ball(small[0], v(0.046, 0.046, 0.054), { picture: cloth.on('first'), columns: 22, rows: 14 }),
          ball(small[1], v(0.041, 0.041, 0.048), { picture: cloth.on('second'), columns: 22, rows: 14 }),
        ),
        cloth: Shape.join(
          string(below(TOP, SIZE * 0.7), 0),
          string(below(small[0], 0.054), -0.012),
          string(below(small[1], 0.048), 0.012),
          knot(small[0], 0.056),
          knot(small[1], 0.05),
          bow(KNOT, v(0, -1, 0), 0.036, { up: v(0, 0, 1), picture: cloth.on('knot') }),
        ),
      }),
    // Takes no cloth colours, although it is offered them: the balloon's foils alone decide.
    picture: () => {
      const { light, main } = foils[balloon.foil];
      return cloth.draw({
        art: printed(balloon),
        first: lacquer(foils[balloon.small[0]].main),
        second: lacquer(foils[balloon.small[1]].main),
        knot: satin(main),
        string: soft(light),
      });
    },
  };
}
