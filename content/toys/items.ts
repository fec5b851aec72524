/**
 * The things that fall from above in the toy theatre. They are placed around the point at which a hand takes them, and
 * face +z.
 */
import type { ModelFile } from '../../src/platform/files3d/write';
import { moved, tilted } from '../films/things/forms';
import { tones } from '../kit/theme/color';
import { modelOfShape } from '../models/file/modelOfShape';
import { bow, gem, tube } from '../models/shape/forms';
import { ringOf } from '../models/shape/ringOf';
import { Shape } from '../models/shape/Shape';
import { type Vector3, v } from '../models/shape/vectors';
import { Ramps } from '../rooms/props/ramps';
import { heart, soft, solid } from './figure';

/**
 * Models the falling things from a few kinds of simple solids, each painted with a named colour
 * ramp. A function for each thing returns its painted shapes; `modelOfThing` then joins them, adds
 * the outline and wraps the result as a model. The models share one picture, which comes from the
 * same `ramps` that paint the shapes, so a change to the palette concerns the picture and the
 * models together.
 */
const { gold, lilac, mint, pink, sky } = tones;

const ramps = new Ramps(
  {
    cream: ['#f3cfe0', '#fff3f8', '#ffffff'],
    pink: [pink.deep, pink.main, '#ffabd0', '#ffdcec'],
    red: ['#d8385f', '#ff5c7c', '#ff93a6', '#ffd0d8'],
    bread: ['#c9793a', '#eaa55c', '#ffcb86', '#ffe9bf'],
    crust: ['#9c5428', '#c47a3c', '#e8a661', '#ffd59a'],
    sausage: ['#b8432f', '#e2674a', '#ff9472', '#ffc9b0'],
    mustard: [gold.deep, '#ffd23c', '#fff0a0'],
    stale: ['#66803a', '#8fa94c', '#b9cd72', '#e3efac'],
    mould: ['#8c62c4', '#b08be0', '#d8c2f6'],
    bone: ['#dccdb8', '#fff6e6', '#ffffff'],
    gold: ['#d98a2c', gold.main, '#ffe68a', '#fffbdc'],
    mint: [mint.deep, mint.main, '#a4efd2', mint.light],
    sky: [sky.deep, sky.main, '#bcd9ff', '#eef6ff'],
    lilac: [lilac.deep, lilac.main, '#d2c1ff', '#f1eaff'],
    screen: ['#ff9fcb', '#ffc6e2', '#ffe9f4'],
    green: ['#9fd07a', '#c3e88f', '#e2f8b6'],
  },
  '#7a4a78',
);
export const ITEMS_PICTURE = 'res/texture/prop/toy_items.webp';
export const itemsDrawing = ramps.drawing;
type Color = Parameters<typeof ramps.paint>[0];

const FRONT = v(0, 0, 1);
/**
 * `half` reaches from the middle to the surface along each axis, whatever the power is; the power
 * only fills out the corners. Halfway between two axes a point lies at 0.71 of both half sizes
 * with a power of 2, and at 0.87 with a power of 5.
 */
const blob = (color: Color, at: Vector3, half: Vector3, power = 2) =>
  ramps.paint(color, soft(at, half, power, [16, 10]));
/** An upright round thing with a flat top and bottom. */
const drum = (color: Color, y: number, height: number, radius: number) =>
  blob(color, v(0, y, 0), v(radius, height / 2, radius), 5);
/** Hearts are printed, and have one colour from all sides. */
const printed = (color: Color, at: Vector3, size: number) => ramps.paint(color, heart(at, size), () => 0.4);

/**
 * The layers overlap in height so that no gap shows: the bread ends at -0.0025 and the pink starts
 * at -0.008. The cream filling is 0.003 wider than the bread, or it would be hidden inside it.
 */
const cake = () => [
  drum('bread', -0.045, 0.085, 0.118),
  drum('cream', -0.04, 0.022, 0.121),
  drum('pink', 0.022, 0.06, 0.12),
  ...ringOf(7, (angle) =>
    blob('cream', v(Math.sin(angle) * 0.085, 0.062, Math.cos(angle) * 0.085), v(0.03, 0.028, 0.03)),
  ),
  blob('red', v(0, 0.095, 0), v(0.042, 0.048, 0.042)),
  blob('mint', v(0, 0.143, 0), v(0.026, 0.009, 0.026)),
];

/** The bone points to the bottom left, and is where a hand takes the drumstick. */
const drumstick = (meat: Color, ...spots: readonly Shape[]) => [
  blob(meat, v(0, 0.105, 0), v(0.082, 0.098, 0.07), 2.2),
  ramps.paint(
    meat,
    tube([v(0, 0.06, 0), v(0, -0.03, 0)], (along) => 0.058 - 0.03 * along, { rings: 6, sides: 16 }),
  ),
  ramps.paint('bone', tube([v(0, 0, 0), v(0, -0.075, 0)], 0.017, { rings: 3, sides: 10 })),
  blob('bone', v(0.017, -0.083, 0), v(0.023, 0.023, 0.02)),
  blob('bone', v(-0.017, -0.083, 0), v(0.023, 0.023, 0.02)),
  ...spots,
];
/**
 * The spots are joined to the meat before the tilt, so they turn with it, and the shift comes
 * last, so it is not turned. Each spot is partly sunk: the first reaches z = 0.074, where the
 * meat's surface is at about 0.065.
 */
const oldDrumstick = () => [
  moved(
    tilted(
      Shape.join(
        ...drumstick(
          'stale',
          blob('mould', v(-0.03, 0.13, 0.06), v(0.026, 0.024, 0.014)),
          blob('mould', v(0.036, 0.095, 0.058), v(0.019, 0.018, 0.014)),
          blob('mould', v(0.018, 0.16, 0.046), v(0.015, 0.014, 0.012)),
        ),
      ),
      -58,
    ),
    -0.045,
    -0.02,
  ),
];

/**
 * The sausage sticks out of the bread by 0.024 at both ends. The mustard zigzags through 13 points
 * from x = -0.105 to 0.105, with y going between 0.055 and 0.071.
 */
const hotDog = () => [
  tilted(
    Shape.join(
      blob('bread', v(0, -0.025, -0.022), v(0.128, 0.052, 0.05), 2.6),
      blob('bread', v(0, -0.034, 0.026), v(0.124, 0.043, 0.046), 2.6),
      blob('sausage', v(0, 0.026, 0), v(0.152, 0.037, 0.037), 2.8),
      ramps.paint(
        'mustard',
        tube(
          Array.from({ length: 13 }, (_, i) => v(-0.105 + i * 0.0175, 0.061 + (i % 2 ? 0.01 : -0.006), 0.024)),
          0.0085,
          { rings: 40, sides: 7 },
        ),
      ),
    ),
    12,
  ),
];

const note = (x: number, y: number, z: number, turn: number) =>
  moved(
    tilted(
      Shape.join(
        blob('mint', v(0, 0, 0), v(0.13, 0.068, 0.012), 7),
        blob('green', v(0, 0, 0.008), v(0.108, 0.05, 0.008), 7),
        printed('pink', v(0, -0.002, 0.018), 0.055),
      ),
      turn,
    ),
    x,
    y,
    z,
  );
/**
 * The front note is the lowest, so the upper parts of the two behind it stay in sight.
 */
const money = () => [note(0.012, 0.05, -0.028, 16), note(0.004, 0.02, 0, 4), note(-0.01, -0.018, 0.028, -9)];

/**
 * The raised rim runs at 0.86 of the radius. There the face of the coin has curved back to about
 * 0.012 in front of the middle, which is where the tube is centred, so about half of its thickness
 * stands out.
 */
const coin = (x: number, y: number, z: number, size: number) =>
  Shape.join(
    blob('gold', v(x, y, z), v(size, size, 0.018), 2.6),
    ramps.paint(
      'gold',
      tube(
        ringOf(16, (angle) => v(x + Math.sin(angle) * size * 0.86, y + Math.cos(angle) * size * 0.86, z + 0.012)),
        0.01,
        { rings: 33, sides: 7, isClosed: true },
      ),
    ),
    printed('mustard', v(x, y - 0.004, z + 0.016), size * 0.82),
  );
/**
 * The biggest coin is in front and covers part of the others: its middle is about 0.094 from that
 * of the first, less than their radii together, 0.152.
 */
const coins = () => [
  coin(-0.055, 0.045, -0.035, 0.068),
  coin(0.06, 0.052, -0.025, 0.062),
  coin(0.006, -0.026, 0.012, 0.084),
];

/** The screen faces back: the toy that holds the phone shows the player what is on it. */
const phone = () => [
  blob('lilac', v(0, 0, 0), v(0.075, 0.135, 0.02), 8),
  blob('screen', v(0, 0, -0.014), v(0.064, 0.12, 0.01), 8),
  printed('red', v(0, 0, -0.024), 0.07),
  blob('sky', v(-0.038, 0.092, 0.018), v(0.02, 0.02, 0.01)),
  blob('sky', v(-0.038, 0.046, 0.018), v(0.015, 0.015, 0.01)),
  ramps.paint('gold', gem(v(0.012, -0.03, 0.018), FRONT, 0.034, { sides: 5 })),
];
/**
 * Unlike the screen of `phone`, this one faces +z, as do the nine keys, which stand 0.007 out of
 * the body. The aerial starts at y = 0.1, inside the body, whose top is at 0.12.
 */
const oldPhone = () => [
  blob('sky', v(0, -0.01, 0), v(0.07, 0.13, 0.036), 5),
  ramps.paint('lilac', tube([v(0.046, 0.1, 0), v(0.046, 0.185, 0)], 0.013, { rings: 3, sides: 10 })),
  blob('lilac', v(0.046, 0.188, 0), v(0.018, 0.018, 0.018)),
  blob('green', v(0, 0.055, 0.03), v(0.05, 0.036, 0.012), 6),
  ...[0, 1, 2].flatMap((row) =>
    [-1, 0, 1].map((column) => blob('cream', v(column * 0.033, -0.018 - row * 0.034, 0.035), v(0.012, 0.011, 0.008))),
  ),
];

/** A fizzy drink whose foam overflows. */
const drink = () => [
  drum('sky', -0.045, 0.15, 0.058),
  ramps.paint(
    'sky',
    tube([v(0, 0.01, 0), v(0, 0.065, 0), v(0, 0.1, 0)], (along) => 0.053 - 0.03 * Math.min(1, along * 1.5), {
      rings: 10,
      sides: 18,
    }),
  ),
  drum('pink', -0.045, 0.075, 0.061),
  printed('cream', v(0, -0.045, 0.062), 0.046),
  blob('cream', v(0, 0.108, 0), v(0.037, 0.024, 0.035)),
  blob('cream', v(0.026, 0.088, 0.014), v(0.019, 0.024, 0.017)),
  blob('sky', v(-0.02, 0.148, 0.01), v(0.014, 0.014, 0.014)),
  blob('sky', v(0.016, 0.17, 0), v(0.01, 0.01, 0.01)),
];

/** The script turns this box over while it falls and again in the hand, so it is modelled lying on its side. */
function plasterBox(): Shape[] {
  // Built standing, with its front to +z, because the parts are easier to place that way. The
  // handle starts at y = 0.08, below the lid at 0.088, so that it joins the box.
  const upright = Shape.join(
    blob('cream', v(0, 0, 0), v(0.125, 0.088, 0.058), 6),
    blob('pink', v(0, 0.03, 0), v(0.128, 0.01, 0.061), 6),
    ramps.paint(
      'pink',
      tube([v(-0.045, 0.08, 0), v(-0.04, 0.122, 0), v(0.04, 0.122, 0), v(0.045, 0.08, 0)], 0.012, {
        rings: 14,
        sides: 9,
      }),
    ),
    printed('red', v(0, -0.03, 0.06), 0.082),
    ramps.paint('mint', bow(v(0.095, 0.075, 0.05), FRONT, 0.04, { tails: 0 })),
  );
  // Turns the box in place: the handle now points to +z and the front to -x, so the heart's middle
  // goes from 0, -0.03, 0.06 to -0.06, 0, -0.03. This is a pure rotation without mirroring, so the
  // triangles keep facing outwards. The normals must turn too, or they would still belong to the
  // standing box. A vector that two corners shared would be turned twice.
  for (const corner of upright.corners) {
    for (const part of [corner.place, corner.normal]) part.set(-part.z, -part.x, part.y);
  }
  return [upright];
}

/** By the ids of their models. */
const things: Readonly<Record<string, () => readonly Shape[]>> = {
  story_dangao: cake,
  story_lanjitui: oldDrumstick,
  // Wrapped in a function because `drumstick` needs its colour; this one stays upright and has no
  // spots.
  story_jitui: () => drumstick('crust'),
  story_regou: hotDog,
  story_qian: money,
  story_jinbi: coins,
  story_shouji: phone,
  story_nuojiya: oldPhone,
  story_duyao: drink,
  story_yiliaoxiang: plasterBox,
};
/**
 * Uses the same `solid` as the toys, so the lines of things and toys are equally thick.
 */
function modelOfThing(name: string, shapes: readonly Shape[]): ModelFile {
  const shape = solid(ramps, ...shapes);
  return modelOfShape(name, 'thing', shape, { type: 'unlit', texture: ITEMS_PICTURE });
}
/**
 * Holds functions rather than finished models, so nothing is built until one is called. Each call
 * makes its shapes anew, which `plasterBox` relies on, since it changes its corners in place.
 */
export const itemModels = Object.fromEntries(
  Object.entries(things).map(([name, shapes]) => [name, () => modelOfThing(name, shapes())]),
);
