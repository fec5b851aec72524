/**
 * The three friends of the toy theatre: a tin robot who shares everything, a kitten, and a piggy bank who keeps
 * everything for himself.
 */
import { tones } from '../kit/theme/color';
import { SIDES, SIGN } from '../models/doll/bones';
import { ball, bow, tube } from '../models/shape/forms';
import { degrees } from '../models/shape/numbers';
import { Shape } from '../models/shape/Shape';
import { axesOf, v } from '../models/shape/vectors';
import { Ramps, shadesOf } from '../rooms/props/ramps';
import { heart, type Paint, soft, type Toy } from './figure';
import { HEAD } from './rig';

const { gold, lilac, pink, rose, sky } = tones;
/**
 * Height of the crown of the head. Antenna, ears, band, bow and hat are placed relative to it and
 * follow a change of HEAD, but heights written as plain numbers, such as the 0.766 of the pig's
 * snout, do not.
 */
const TOP = HEAD.middle.y + HEAD.half.y;

/**
 * The hex shades in a list run from dark to light, and a list may have two, three or four of them.
 * The three toys fill the same six names, which are roles rather than materials: the kitten's
 * hairband is painted as 'joint'.
 */
const tin = new Ramps<Paint>(
  {
    skin: ['#35a78c', '#5fd0b0', '#8be8cb', '#c9fbe8'],
    belly: ['#e6dcc0', '#fff6dc', '#ffffff'],
    trim: [gold.deep, gold.main, '#ffe68f', '#fffbe0'],
    joint: ['#6f7fc0', '#98a8e6', '#c9d4ff', '#f2f6ff'],
    metal: ['#e6446f', rose.main, '#ff9db4', '#ffe0e8'],
    inside: ['#2b7f77', '#2f8f84'],
  },
  '#1f6f66',
);
export const robot: Toy = {
  id: 'story_mtr',
  picture: 'res/texture/prop/toy_robot.webp',
  ramps: tin,
  boxy: 4,
  loose: { mtr_t: 'legR' },
  // SIGN mirrors one ear to x 0.232 and -0.232. The antenna starts 0.02 below the crown, so no gap
  // shows, and its ball reaches down to TOP + 0.054, which hides the rod's end at TOP + 0.07.
  onHead: () => [
    ...SIDES.map((side) =>
      tin.paint('trim', soft(v(SIGN[side] * 0.232, 0.81, 0), v(0.026, 0.052, 0.052), 3, [14, 10])).on('head'),
    ),
    tin.paint('joint', tube([v(0, TOP - 0.02, 0), v(0, TOP + 0.07, 0)], 0.011, { rings: 3, sides: 8 })).on('top'),
    tin.paint('metal', ball(v(0, TOP + 0.09, 0), 0.036, { columns: 14, rows: 10 })).on('top'),
  ],
  // The plate's front is at z 0.112 + 0.016 = 0.128. The heart sits at 0.13, just ahead of it, and
  // would sink into the plate if moved back.
  onBody: () => [
    tin.paint('belly', soft(v(0, 0.43, 0.112), v(0.085, 0.085, 0.016), 4, [16, 10])).on('body'),
    tin.paint('metal', heart(v(0, 0.432, 0.13), 0.08), () => 0.45).on('body'),
  ],
};

const plush = new Ramps<Paint>(
  {
    skin: ['#c8a3ea', '#ecd6ff', '#fbf1ff', '#ffffff'],
    belly: shadesOf(lilac),
    trim: [pink.deep, pink.main, '#ffa9cf', '#ffe0ee'],
    joint: ['#6aa0ea', sky.main, '#c4ddff', '#f0f7ff'],
    metal: shadesOf(gold),
    inside: ['#ff9fc0', '#ffb9d2', '#ffd3e3'],
  },
  '#8a56b0',
);
/** An ear with its pink inside, from bottom to tip. */
const catEar = (side: 1 | -1) => {
  // The head curves down towards the sides, so the foot starts below the crown to stay rooted in
  // it.
  const foot = v(side * 0.125, TOP - 0.075, 0);
  const tip = v(side * 0.185, TOP + 0.1, 0);
  // The power below 1 makes the ear bulge: halfway up, size 0.082 gives a radius of about 0.056,
  // where a straight cone has 0.047. The added 0.006 keeps the tip from shrinking to a point of no
  // width.
  const cone = (size: number) => (along: number) => size * (1 - along) ** 0.7 + 0.006;
  // The pink cone is slimmer but shifted forward by 0.032, so it breaks through the front only. At
  // the foot it reaches z 0.096, against 0.088 for the fur.
  return Shape.join(
    plush.paint('skin', tube([foot, tip], cone(0.082), { rings: 8, sides: 16 })),
    plush.paint(
      'inside',
      tube([foot, tip], cone(0.058), { rings: 8, sides: 14 }).move((place) => place.add(v(0, -0.012, 0.032))),
    ),
  ).on('top');
};
/** The band carries the ears, which are missing at first. */
function hairband(): Shape {
  const arc = Array.from({ length: 15 }, (_, i) => {
    // Dividing by 14, one less than the 15 points, gives both ends, -78 and 78 degrees, and puts
    // point 7 exactly on the crown.
    const angle = degrees(-78 + (156 * i) / 14);
    const { middle, half } = HEAD;
    // The arc runs 0.008 outside the head, less than the band's radius of 0.017, so the band is
    // partly sunk in and does not float.
    return v(Math.sin(angle) * (half.x + 0.008), middle.y + Math.cos(angle) * (half.y + 0.008), 0.01);
  });
  return plush.paint('joint', tube(arc, 0.017, { rings: 41, sides: 10 }));
}
export const kitten: Toy = {
  id: 'story_tz',
  picture: 'res/texture/prop/toy_kitten.webp',
  ramps: plush,
  boxy: 2.15,
  loose: { tz_t: 'finery', tz_s: 'armR' },
  onHead: () => [
    hairband().on('top'),
    catEar(1),
    catEar(-1),
    plush.paint('trim', bow(v(0.12, TOP - 0.015, 0.1), v(0.1, 0.25, 1), 0.085, { tails: 0 })).on('top'),
  ],
  // The dress widens from 0.128 at the neck to 0.213 at the hem. The pale trim is slightly wider,
  // 0.216, and starts 0.01 above the hem, which hides the edge.
  onBody: () => [
    plush
      .paint(
        'trim',
        tube([v(0, 0.44, 0), v(0, 0.36, 0), v(0, 0.275, 0)], (along) => 0.128 + 0.085 * along, { rings: 8, sides: 30 }),
      )
      .on('body'),
    plush.paint('belly', tube([v(0, 0.285, 0), v(0, 0.262, 0)], 0.216, { rings: 3, sides: 30 })).on('body'),
    plush.paint('metal', ball(v(0, 0.545, 0.105), 0.026, { columns: 12, rows: 9 })).on('body'),
  ],
};

const china = new Ramps<Paint>(
  {
    skin: ['#ee7fa0', '#ffadc0', '#ffc9d4', '#fff0f2'],
    belly: ['#ffd9c9', '#fff1e4', '#ffffff'],
    trim: ['#6247b4', '#8466d8', '#a68cf0', '#d6c8ff'],
    joint: ['#e0903c', gold.main, gold.light, '#fffbe6'],
    metal: ['#e0903c', gold.main, '#ffe68f', '#fffce8'],
    inside: ['#c9506f', '#d8607c', '#e87890'],
  },
  '#a33c66',
);
export const pig: Toy = {
  id: 'story_jz',
  picture: 'res/texture/prop/toy_pig.webp',
  ramps: china,
  boxy: 2.1,
  loose: { jz_s: 'armR' },
  // Pieces of the hat depend on each other. The crown's centre at TOP + 0.065 plus its half height
  // of 0.068 gives TOP + 0.133, exactly where the slot lies, so a taller hat needs a higher slot.
  // The ribbon's 0.0845 must stay above the crown's 0.082 to be seen.
  onHead: () => [
    china.paint('skin', soft(v(0, 0.766, 0.192), v(0.05, 0.034, 0.034), 2.6, [16, 10])).on('head'),
    ...SIDES.flatMap((side) => {
      const out = SIGN[side];
      // Both directions are mirrored by `out`, so the ears lean away from each other: 0.7 outwards
      // for 1 upwards, about 35 degrees.
      const lean = axesOf(v(out * 0.3, 0.2, 1), v(out * 0.7, 1, 0));
      return [
        china.paint('inside', ball(v(out * 0.018, 0.766, 0.224), v(0.0075, 0.014, 0.006))).on('head'),
        china
          .paint('skin', ball(v(out * 0.178, TOP - 0.035, 0.02), v(0.052, 0.082, 0.024), { axes: lean, columns: 14 }))
          .on('head'),
      ];
    }),
    // The hat has a slot for coins.
    china.paint('trim', soft(v(0, TOP + 0.005, 0), v(0.125, 0.014, 0.125), 2.4, [24, 8])).on('top'),
    china.paint('trim', soft(v(0, TOP + 0.065, 0), v(0.082, 0.068, 0.082), 4.5, [24, 12])).on('top'),
    china.paint('metal', tube([v(0, TOP + 0.018, 0), v(0, TOP + 0.042, 0)], 0.0845, { rings: 3, sides: 24 })).on('top'),
    china.paint('inside', soft(v(0, TOP + 0.133, 0), v(0.045, 0.003, 0.011), 4, [12, 6])).on('top'),
  ],
  onBody: () => [
    china.paint('belly', soft(v(0, 0.405, 0.078), v(0.092, 0.108, 0.058), 2, [30, 20])).on('body'),
    china.paint('trim', bow(v(0, 0.548, 0.12), v(0, 0.1, 1), 0.085, { tails: 0 })).on('body'),
  ],
};
