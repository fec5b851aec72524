/**
 * The tailor's workshop: a stand for garments, scissors, a spray can and a roller. The working point of each tool is
 * its "guadian_eff".
 */
import type { MaterialFile, ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import { tones } from '../../kit/theme/color';
import { outlineOf } from '../../models/bake/outline';
import { radiusOf } from '../../models/doll/figure';
import { modelOf, type Slot } from '../../models/file/model';
import { ball, bow, gem, sheet, tube } from '../../models/shape/forms';
import { curve, mix, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { copyOf, Shape } from '../../models/shape/Shape';
import { sum, type Vector3, v } from '../../models/shape/vectors';
import { motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';

const PICTURE = 'res/texture/prop/tailor.webp';
const LINE = '#8a5a86';
/**
 * All tools share these ramps and their one picture. `edge` has the same colour at both ends, so
 * whatever light falls on it, it looks like the outline.
 */
const ramps = new Ramps(
  {
    linen: ['#d9bfe8', '#f4e6fa', '#fffafd'],
    pink: shadesOf(tones.pink),
    lilac: shadesOf(tones.lilac),
    mint: shadesOf(tones.mint),
    gold: GOLD,
    steel: ['#a9b6e0', '#dfe6fb', '#ffffff'],
    edge: [LINE, LINE],
  },
  LINE,
);
const painted: MaterialFile = { type: 'unlit', texture: PICTURE };
/**
 * Outlines the shapes as one joined whole, in a single slot with the shared picture.
 */
const onRamps = (...shapes: readonly Shape[]): Slot => ({ shape: ramps.outlined(...shapes), material: painted });
/** The same, with a line around a thing that has a material of its own. */
const beside = (other: Shape, ...shapes: readonly Shape[]): Slot => ({
  shape: Shape.join(ramps.outlined(...shapes), ramps.paint('edge', outlineOf(other))),
  material: painted,
});

/** A surface that turns around an upright axis; the profile gives its radius at each height. */
const turned = (top: number, bottom: number, radius: (y: number) => number, columns: number, rows: number) =>
  sheet(
    (u, down) => {
      // The heights run from `top` down to `bottom`, and `radius` is asked for real heights, not
      // for shares. The smallest radius keeps a ring from shrinking to a single point, where a
      // surface has no clear direction.
      const y = mix(top, bottom, down);
      const far = Math.max(radius(y), 1e-4);
      return v(Math.sin(u * TURN) * far, y, Math.cos(u * TURN) * far);
    },
    { columns, rows },
  );

/**
 * Adds the node after the children that are already there, in a copy; the model passed in stays as
 * it was.
 */
function withNode(model: ModelFile, node: NodeFile): ModelFile {
  return { ...model, root: { ...model.root, children: [...(model.root.children ?? []), node] } };
}
/** The place at which a tool works. */
const tip = ({ x, y, z }: Vector3): NodeFile => ({ name: 'guadian_eff', position: [x, y, z] });

/** A tailor's dummy, a little slimmer than the doll, so that all the doll's garments fit. */
function stand(): ModelFile {
  const NECK = 1.225;
  const SEAT = 0.8;
  const bust = sheet(
    (u, down) => {
      // The factor 1.06 reaches the seat one row early. Of the 26 rows, row 25 gives 0.96 * 1.06,
      // which is cut to 1, so it lies at the seat with its full radius. The last row has the same
      // height and almost no radius, and so forms a flat bottom.
      const y = mix(NECK, SEAT, Math.min(down * 1.06, 1));
      // The last row closes the dummy from below.
      const far = down === 1 ? 1e-4 : radiusOf(u * TURN, y, -0.003);
      return v(Math.sin(u * TURN) * far, y, Math.cos(u * TURN) * far);
    },
    { columns: 36, rows: 26 },
  );
  // `angle` is the direction of the leg around the pole, in radians. The leg leaves the pole near
  // the ball at 0.17 and flattens out towards the floor.
  const leg = (angle: number) =>
    tube(
      [
        v(0, 0.16, 0),
        v(Math.sin(angle) * 0.07, 0.12, Math.cos(angle) * 0.07),
        v(Math.sin(angle) * 0.15, 0.03, Math.cos(angle) * 0.15),
        v(Math.sin(angle) * 0.19, 0.02, Math.cos(angle) * 0.19),
      ],
      (down) => 0.011 - 0.003 * down,
      { rings: 14, sides: 8 },
    );
  // About 2.1 radians apart, a third of a turn, so the stand has three even feet.
  const legs = [0.5, 2.6, 4.7];
  const slot = onRamps(
    ramps.paint('linen', bust),
    ramps.paint('pink', turned(NECK + 0.018, NECK - 0.002, curve([NECK - 0.002, 0.034], [NECK + 0.018, 0.026]), 20, 2)),
    ramps.paint('gold', ball(v(0, NECK + 0.036, -0.004), v(0.017, 0.022, 0.017), { columns: 14, rows: 10 })),
    ramps.paint('gold', tube([v(0, 0.82, 0), v(0, 0.14, 0)], 0.0115, { rings: 8, sides: 10 })),
    ramps.paint('gold', ball(v(0, 0.17, 0), 0.022, { columns: 12, rows: 8 })),
    ...legs.map((angle) => ramps.paint('gold', leg(angle))),
    ...legs.map((angle) => ramps.paint('pink', ball(v(Math.sin(angle) * 0.195, 0.02, Math.cos(angle) * 0.195), 0.016))),
  );
  const model = modelOf({ name: 'yijia', meshes: [{ name: 'stand', slots: [slot] }] });
  // An empty node with the model's own name, and without a position.
  return withNode(model, { name: 'yijia' });
}

// The scissors turn around their screw, where the finger holds them.

const BLADE = 0.15;
/**
 * Built around 0, 0, where the screw sits, so that the clip can open the scissors by turning each
 * half alone.
 */
const blade = (side: 1 | -1) => {
  // The two blades are mirror images, so one of them has its triangles turned to face the same way
  // as the other's.
  const steel = sheet(
    (u, down) => {
      // The width shrinks slowly and then quickly: 0.0177 at the start, about 0.014 halfway, and
      // 0.0012 at the tip.
      const wide = 0.0165 * (1 - down ** 2.2) + 0.0012;
      // The inner edge goes 0.004 past the middle line, so the closed blades overlap instead of
      // leaving a slit.
      const aside = -side * (0.004 - wide * u);
      // `side` keeps the blades 0.004 apart in depth, so they pass each other without touching.
      // The bulge across the blade fades out towards the tip.
      return v(aside, mix(-0.012, BLADE, down), side * 0.002 + 0.0035 * Math.sin(Math.PI * u) * (1 - down));
    },
    { columns: 4, rows: 12, isTurned: side < 0 },
  );
  const ring = ringOf(18, (angle) => v(side * 0.032 + Math.cos(angle) * 0.025, -0.088 + Math.sin(angle) * 0.033, 0));
  const grip = side > 0 ? 'pink' : 'lilac';
  const arm = [v(side * -0.004, -0.008, 0), v(side * 0.006, -0.034, 0), v(side * 0.018, -0.056, 0)];
  // A sheet has only one face, so the steel is joined with its own back; otherwise it could vanish
  // when seen from behind.
  return onRamps(
    ramps.paint('steel', Shape.join(steel, back(steel))),
    ramps.paint(grip, tube(ring, 0.0085, { rings: 37, sides: 10, isClosed: true })),
    ramps.paint(grip, tube(arm, 0.0085, { rings: 8, sides: 10 })),
  );
};
/** The same sheet as seen from behind. */
function back(shape: Shape): Shape {
  // Corners are copied in the same order, so the triangles can use the same indices. Both the
  // directions and the order of the triangle's corners must be reversed: the first sets the
  // shading, the second decides which side is visible.
  const other = new Shape();
  for (const corner of shape.corners) {
    other.corners.push(copyOf(corner, { normal: corner.normal.clone().negate() }));
  }
  shape.eachTriangle((a, b, c) => other.triangle(a, c, b));
  return other;
}
function scissors(): ModelFile {
  // The clip turns `left` and `right` by these names; the screw stays still.
  const model = modelOf({
    name: 'jiandao',
    meshes: [
      { name: 'left', slots: [blade(1)] },
      { name: 'right', slots: [blade(-1)] },
      {
        name: 'screw',
        slots: [onRamps(ramps.paint('gold', gem(v(0, 0, 0.006), v(0, 0, 1), 0.0125, { sides: 10 })))],
      },
    ],
  });
  // The working point is 0.123 above the screw, a little before the tips, where the blades cut.
  return withNode(model, tip(v(0, BLADE * 0.82, 0)));
}
const SNIPS = 2;
const snip = motion(0.5, (share) => {
  // Opens from 2 to 24 degrees and back, twice in a clip. At a share of 0.25 the cosine is -1, so
  // each blade is turned by 12 degrees. The clip begins and ends at 2, so it can be repeated
  // without a jump.
  const open = 13 - 11 * Math.cos(share * TURN * SNIPS);
  return { left: { turn: [0, 0, open * 0.5] }, right: { turn: [0, 0, -open * 0.5] } };
});

/** The cloth in the chosen colour is around the can; the game gives it to the material "pt_c". */
function sprayCan(): ModelFile {
  const RADIUS = 0.036;
  // The label is the wall of the can itself. The steel parts start at its upper and lower ends,
  // and a slightly wider ring covers the upper seam.
  const label = turned(0.045, -0.085, () => RADIUS + 0.0006, 28, 4);
  const nozzle = v(0, 0.094, -0.02);
  const parts = [
    ramps.paint('steel', turned(0.062, 0.045, curve([0.045, RADIUS], [0.062, 0.022]), 28, 4)),
    ramps.paint('steel', turned(-0.085, -0.097, curve([-0.097, 0.03], [-0.085, RADIUS + 0.002]), 28, 3)),
    ramps.paint(
      'steel',
      turned(0.048, 0.042, () => RADIUS + 0.002, 28, 1),
    ),
    ramps.paint('pink', turned(0.088, 0.06, curve([0.06, 0.019], [0.082, 0.018], [0.088, 0.01]), 20, 5)),
    ramps.paint('pink', ball(v(0, 0.088, 0), v(0.014, 0.009, 0.014), { columns: 14, rows: 6 })),
    ramps.paint('gold', ball(sum(nozzle, v(0, -0.012, 0)), 0.0065)),
    ramps.paint('gold', bow(v(0, 0.05, RADIUS + 0.006), v(0, 0, 1), 0.03, { tails: 0.7 })),
  ];
  // The label's material has only a name and no picture of ours, so it stays a separate slot.
  // `beside` draws its outline together with the painted parts.
  const model = modelOf({
    name: 'penguan',
    meshes: [
      {
        name: 'can',
        slots: [{ shape: label, material: { type: 'unlit', name: 'pt_c' } }, beside(label, ...parts)],
      },
    ],
  });
  return withNode(model, tip(nozzle));
}

/** The print is around the roll; the game gives it to the material "sz_st", and moves it with the finger. */
function roller(): ModelFile {
  const HALF = 0.072;
  const RADIUS = 0.03;
  const UP = 0.075;
  // A tube along x, open at both ends. The picture places go past 1, so the print repeats 1.3
  // times along the roll and 1.6 times around it. That makes one print about 0.11 by 0.12, nearly
  // square.
  const roll = sheet(
    (u, down) => v(mix(-HALF, HALF, u), UP + Math.cos(down * TURN) * RADIUS, Math.sin(down * TURN) * RADIUS),
    { columns: 6, rows: 28, picture: (u, down) => [u * 1.3, down * 1.6] },
  );
  // A flattened ball, 6 percent wider than the roll, which closes its open end.
  const cap = (side: 1 | -1) =>
    ramps.paint('gold', ball(v(side * HALF, UP, 0), v(0.009, RADIUS * 1.06, RADIUS * 1.06), { columns: 22, rows: 12 }));
  // The rod leaves the roll at its right end, passes below it, and comes back to the middle, where
  // the handle begins at -0.016.
  const frame = [v(HALF + 0.012, UP, 0), v(HALF + 0.014, 0.02, 0), v(0.02, 0.004, 0), v(0, -0.02, 0)];
  const model = modelOf({
    name: 'guntong',
    meshes: [
      {
        name: 'roll',
        slots: [
          { shape: roll, material: { type: 'unlit', name: 'sz_st' } },
          beside(
            roll,
            cap(1),
            cap(-1),
            ramps.paint('steel', tube(frame, 0.0052, { rings: 20, sides: 8 })),
            ramps.paint('mint', turned(-0.016, -0.12, curve([-0.12, 0.012], [-0.09, 0.0165], [-0.016, 0.011]), 18, 8)),
            ramps.paint('gold', ball(v(0, -0.122, 0), 0.0125, { columns: 12, rows: 8 })),
          ),
        ],
      },
    ],
  });
  // On the axis of the roll, not on its surface, so turning the roll does not move the working
  // point.
  return withNode(model, tip(v(0, UP, 0)));
}

export default {
  models: { yijia: stand, jiandao: scissors, penguan: sprayCan, guntong: roller },
  pictures: { [PICTURE]: ramps.drawing },
  clips: { 'jiandan-jian': snip },
} satisfies Props;
