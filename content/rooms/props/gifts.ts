/** Things that come to the doll: a butterfly, a gold ingot, new-year scrolls, a bottle of nail polish. */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { inRoom, stream } from '../../effects/kit';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, sheet, tube } from '../../models/shape/forms';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { withLights } from './lights';
import { motion } from './motion';
import type { Props } from './props';
import { Ramps, shadesOf } from './ramps';

const giftRamps = new Ramps(
  {
    wing: [tones.sky.deep, tones.sky.main, tones.sky.main, tones.sky.light],
    spot: shadesOf(tones.pink),
    gold: ['#d98a2c', '#ffcf50', '#fff3b4'],
    rod: ['#8a3b2c', '#c4583a', '#f0a070'],
    polish: [...shadesOf(tones.rose), '#ffffff'],
  },
  tones.lilac.line,
);
const GIFT_PICTURE = 'res/texture/prop/gifts.webp';
const material = { type: 'unlit', texture: GIFT_PICTURE } as const;
/**
 * A short way to write a skeleton: three coordinates and, if there is one, the parent's name.
 * Without a name the bone is a root, with parent null.
 */
const bones = (
  places: Readonly<Record<string, readonly [x: number, y: number, z: number, parent?: string]>>,
): Skeleton =>
  Object.fromEntries(
    Object.entries(places).map(([name, [x, y, z, parent = null]]) => [name, { place: v(x, y, z), parent }]),
  );

// The butterflies.

type WingColor = 'wing' | 'spot' | 'gold';

/** Half of it: a large wing at the top and a small one at the bottom, each with a spot. */
function wings(side: 1 | -1, ground: WingColor, spots: WingColor): Shape {
  // `side` only flips x, so the halves are mirror images that meet at the body: the large wing's
  // middle is 0.036 out and its half width is 0.036. A spot is as thin as the wing, and without
  // its lift of 0.0016 it would mostly sink into it.
  const wing = (x: number, y: number, width: number, height: number, lift = 0) =>
    ball(v(side * x, y, lift), v(width, height, 0.0022), { columns: 14, rows: 8 });
  return Shape.join(
    giftRamps.paint(ground, wing(0.036, 0.022, 0.036, 0.03)),
    giftRamps.paint(ground, wing(0.028, -0.02, 0.026, 0.022)),
    giftRamps.paint(spots, wing(0.046, 0.028, 0.012, 0.01, 0.0016)),
    giftRamps.paint(spots, wing(0.032, -0.022, 0.008, 0.007, 0.0016)),
  );
}
function butterfly(ground: WingColor, spots: WingColor): ModelFile {
  const feelers = [1, -1].map((side) =>
    tube([v(0, 0.02, 0), v(side * 0.008, 0.034, 0.006), v(side * 0.016, 0.042, 0.006)], 0.0012, { rings: 6, sides: 5 }),
  );
  const middle = giftRamps.paint('gold', Shape.join(ball(v(0, 0, 0), v(0.0045, 0.024, 0.005)), ...feelers));
  // The wings hang on bones of their own, so that a clip can flap them while the body carries
  // both. These bones lie at x = 0, which makes the body the hinge.
  const shape = Shape.join(
    giftRamps.outlined(wings(1, ground, spots)).on('wingL'),
    giftRamps.outlined(wings(-1, ground, spots)).on('wingR'),
    middle.on('hudie_bip'),
  );
  const skeleton = bones({ hudie_bip: [0, 0, 0], wingL: [0, 0, 0, 'hudie_bip'], wingR: [0, 0, 0, 'hudie_bip'] });
  const model = modelOfShape('hudie', 'wings', shape, material, { skeleton, animator });
  // `dust` is declared further down. This works because butterfly() runs only when a model is
  // asked for; a call while the module is still loading, above that declaration, would throw.
  return withLights(model, 'hudie_bip', { dust });
}
/** Fairy dust stays behind where a butterfly has flown. */
const dust = inRoom(
  stream('sparkle', { rate: 12, size: [1.5, 4.5], life: [0.5, 1.1], radius: 5, speed: [1, 5], gravity: 5, left: true }),
);
/** The butterfly's path, from the doll's right hand over her head to her left one. All of it is between the menus. */
function flight(share: number): [x: number, y: number, z: number] {
  // The angle runs from -36° to 223°. At 90° it is over her head, where y is 1.33 + 0.36 = 1.69
  // before the flutter is added.
  const angle = mix(-0.1, 0.62, share) * TURN;
  // Near the doll the path is 0.35 from its middle. The second `smooth` has its edges in reverse,
  // so it falls from 1 to 0 in the first tenth. Thus x starts at about -1.01 and ends at about
  // 1.06, far out on both sides.
  const far = 0.35 + 1.1 * smooth(0.88, 1, share) + 0.9 * smooth(0.1, 0, share);
  return [-Math.cos(angle) * far, 1.33 + Math.sin(angle) * 0.36 + 0.02 * Math.sin(share * 9 * TURN), 0.22];
}

/** The form of an ingot: a boat with a round cargo. */
export function ingotForm(): Shape {
  const hull = sheet(
    (u, down) => {
      // The quarter turn puts the seam of the sheet at one pointed end of the boat.
      const angle = (u + 0.25) * TURN;
      const full = Math.sin(down * Math.PI * 0.72 + 0.5);
      // The fourth power lifts just the two ends, and the last factor fades this out towards the
      // bottom. At the rim an end is at 0.024 + 0.03 = 0.054, and the middle of a long side stays
      // at 0.024.
      const bow = 0.03 * Math.sin(angle) ** 4 * (1 - down) ** 1.5;
      return v(
        Math.sin(angle) * 0.062 * full * (1.25 - 0.25 * down),
        mix(0.024, -0.022, down) + bow,
        Math.cos(angle) * 0.034 * full,
      );
    },
    { columns: 24, rows: 8 },
  );
  const cargo = ball(v(0, 0.016, 0), v(0.042, 0.026, 0.028), { columns: 16, rows: 10 });
  return Shape.join(hull, cargo);
}
function ingot(): ModelFile {
  const shape = giftRamps.outlined(giftRamps.paint('gold', ingotForm())).on('gold');
  return modelOfShape('yuanbao', 'ingot', shape, material, { skeleton: bones({ gold: [0, 0, 0] }), animator });
}

// The scrolls: one picture for both, which code puts on the paper.

const SCROLL = { aside: 0.2, width: 0.11, top: 0.16, height: 0.46 };

function scrolls(): ModelFile {
  const { aside, width, top, height } = SCROLL;
  const one = (side: 1 | -1) => {
    const bone = side > 0 ? 'scrollL' : 'scrollR';
    const left = side * aside - width / 2;
    // Seen from the front, the doll's right scroll is on the left.
    const picture = (u: number, down: number) => [(side > 0 ? 0.5 : 0) + u / 2, down] as const;
    const paper = sheet((u, down) => v(left + u * width, top - down * height, 0), { columns: 2, rows: 6, picture });
    // The back lies 0.001 behind the front. Its x runs the other way while the picture's u does
    // not, so that the picture isn't mirrored from behind.
    const back = sheet((u, down) => v(left + width - u * width, top - down * height, -0.001), {
      columns: 2,
      rows: 6,
      picture,
    });
    const rod = (y: number) =>
      tube([v(left - 0.012, y, 0), v(side * aside, y, 0), v(left + width + 0.012, y, 0)], 0.007, {
        rings: 4,
        sides: 8,
      });
    // Paper and rods are kept apart because they get different materials, but both hang on the
    // same bone and move as one.
    return {
      paper: Shape.join(paper, back).on(bone),
      rods: giftRamps.outlined(giftRamps.paint('rod', Shape.join(rod(top), rod(top - height)))).on(bone),
    };
  };
  const both = [one(1), one(-1)];
  return modelOf({
    name: 'chunlian',
    meshes: [
      {
        name: 'scrolls',
        slots: [
          { shape: Shape.join(...both.map(({ paper }) => paper)), material: { type: 'unlit' } },
          { shape: Shape.join(...both.map(({ rods }) => rods)), material },
        ],
      },
    ],
    skeleton: bones({ scrollL: [aside, top, 0], scrollR: [-aside, top, 0] }),
    animator,
  });
}
/** Each scroll falls open from its top rod. */
function unroll(): ClipFile {
  const duration = 5;
  const times = Float32Array.of(0, 0.2, 0.7, 0.85, duration);
  // Each key becomes a scale of x, y and z, so five times need 15 numbers. Only y changes, and as
  // the bone lies at the top rod, that rod stays in place. At 0.04 the paper is 0.46 * 0.04 =
  // 0.018 long; it overshoots to 1.05 and settles at 1. The last key holds it open until the end.
  const values = Float32Array.from([0.04, 0.04, 1.05, 1, 1].flatMap((open) => [1, open, 1]));
  return { duration, tracks: ['scrollL', 'scrollR'].map((bone) => ({ path: [bone], part: 'scale', times, values })) };
}

// The bottle stands in the doll's fist, with its brush up.

function polish(): ModelFile {
  // The sine is read from 0.12 to 0.9 of a half turn, where it is positive; a negative one would
  // make the power NaN. The power 0.4 gives full shoulders: the radius is about 0.0127 at the
  // bottom, 0.019 at its widest and 0.0119 at the neck.
  const bottle = tube(
    [v(0, 0, -0.03), v(0, 0, 0.012)],
    (along) => 0.019 * Math.sin(Math.PI * mix(0.12, 0.9, along)) ** 0.4,
    {
      rings: 12,
      sides: 14,
    },
  );
  // It narrows from 0.0085 to about 0.0055, so that the ball of 0.0058 covers its end.
  const cap = tube([v(0, 0, 0.012), v(0, 0, 0.03), v(0, 0, 0.056)], (along) => 0.0085 * (1 - 0.35 * along), {
    rings: 8,
    sides: 10,
  });
  const shape = giftRamps.outlined(
    giftRamps.paint('polish', Shape.join(bottle, ball(v(0, 0, -0.03), v(0.012, 0.012, 0.002)))),
    giftRamps.paint('gold', Shape.join(cap, ball(v(0, 0, 0.056), 0.0058))),
  );
  return modelOfShape('zjc', 'bottle', shape, material);
}

export default {
  models: {
    hudie: () => butterfly('wing', 'spot'),
    hudie2: () => butterfly('spot', 'gold'),
    yuanbao: ingot,
    chunlian: scrolls,
    zjc: polish,
  },
  pictures: { [GIFT_PICTURE]: giftRamps.drawing },
  clips: {
    'hudie_show-show': motion(4.8, (t) => {
      // Fourteen flaps in 4.8 seconds. The wings get opposite angles: while flap goes from -48 to
      // 48, the left one goes from 28 to -68 and the right one from -28 to 68.
      const flap = 48 * Math.sin(t * 14 * TURN);
      const [x, y, z] = flight(t);
      return {
        hudie_bip: { place: [x, y, z], turn: [-20, 40 * Math.cos(t * TURN), 14 * Math.sin(t * 3 * TURN)], scale: 2 },
        'hudie_bip/wingL': { turn: [0, -20 - flap, 0] },
        'hudie_bip/wingR': { turn: [0, 20 + flap, 0] },
      };
    }),
    'hudie-idle': motion(1, (t) => {
      // Three whole flaps to one bob of the body, so the last frame equals the first and the clip
      // can repeat without a jump.
      const flap = 44 * Math.cos(t * 3 * TURN);
      return {
        hudie_bip: { place: [0, 0.012 * Math.sin(t * TURN), 0], turn: [-15, 0, 10 * Math.cos(t * TURN)], scale: 1.4 },
        'hudie_bip/wingL': { turn: [0, -24 - flap, 0] },
        'hudie_bip/wingR': { turn: [0, 24 + flap, 0] },
      };
    }),
    'yuanbao_luoxia-yuanbao_luoxia': motion(1.4, (t) => ({
      gold: { place: [0, mix(2.5, 1.06, t * t), 0.16], turn: [360 * t, 0, 40 * Math.sin(t * TURN)] },
    })),
    'chunlian-chunlian': unroll(),
  },
} satisfies Props;
