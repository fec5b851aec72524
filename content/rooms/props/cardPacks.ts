/**
 * The card packs: cushions of foil with three cards inside. The strip at the top is torn off from left to right, light
 * breaks out, and the cards rise. A pack stands on 0, 0 and is 2.4 high.
 */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { FRONT, packFront, SEAM, STRIP } from '../../cards/packArt/front';
import { light, lightMaterial } from '../../cards/packArt/light';
import { type PackLook, type PackModel, packLooks } from '../../cards/packArt/looks';
import { type ToneName, tones } from '../../kit/theme/color';
import { outlineOf } from '../../models/bake/outline';
import { ROOT, type Skeleton } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import { bow, sheet, tube } from '../../models/shape/forms';
import { bell, clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { type BoneShare, Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { namesOf } from '../../pipeline/namesOf';
import { loop, type Move, motion } from './motion';
import type { Props } from './props';
import { Ramps } from './ramps';
import { stone } from './stones';

const HEIGHT = 2.4;
/**
 * Keeps the proportions of the front picture, which is laid over the foil unstretched.
 */
const WIDTH = (HEIGHT * FRONT.width) / FRONT.height;
const HALF = WIDTH / 2;
/** Heights of the pack, from those of its picture. */
const up = (fromTop: number) => HEIGHT * (1 - fromTop / FRONT.height);
/**
 * Pictures count from the top and the model from the ground, so the height is flipped: 0 in the
 * picture becomes 2.4, and the picture's full height becomes 0.
 */
const TEAR = up(STRIP);
const UPPER_SEAM = up(SEAM);
/**
 * The lower seam is as wide as the upper one.
 */
const LOWER_SEAM = HEIGHT - UPPER_SEAM;
const THICK = 0.17;
/** The outline is made for the doll, who is smaller. */
const LINE = 11;

const NONE = 0.0001;

const PACK = 'kabao';
const SEGMENTS = 7;
const segment = (i: number) => `strip${i}`;
/**
 * The order is also the order in depth: cardL lies at the back, and card in front.
 */
const CARDS = ['cardL', 'cardR', 'card'] as const;
/**
 * The cards reach from 0.16 to 1.88, well inside the pack's 2.4.
 */
const CARD = { width: 1.16, height: 1.72, middle: 1.02 };
const GLINTS = [v(-0.52, 1.78, 0.2), v(0.56, 1.2, 0.2), v(-0.3, 0.42, 0.2)];
/**
 * The seam and the flare begin at the left edge, where the tear starts. The rays and the halo lie
 * behind the pack, at negative z.
 */
const LIGHTS = {
  seam: v(-HALF, TEAR, 0.03),
  flare: v(-HALF, TEAR, 0.22),
  rays: v(0, TEAR - 0.1, -0.07),
  halo: v(0, 1.6, -0.14),
};

/**
 * All places are in model space; the clips convert them with from(). Each segment has its pivot at
 * its own right end and the next segment as its parent, so a move of the last one carries the
 * whole strip. The list is reversed to put parents before their children. The cards and the lights
 * are not children of the pack, so clips must move them separately.
 */
const skeleton: Skeleton = {
  [PACK]: ROOT,
  lipFront: { place: v(0, TEAR, 0), parent: PACK },
  lipBack: { place: v(0, TEAR, 0), parent: PACK },
  // The strip is a chain that hangs on its right end.
  ...Object.fromEntries(
    Array.from({ length: SEGMENTS }, (_, i) => [
      segment(i),
      { place: v(mix(-HALF, HALF, (i + 1) / SEGMENTS), TEAR, 0), parent: i === SEGMENTS - 1 ? PACK : segment(i + 1) },
    ]).reverse(),
  ),
  cards: { place: v(0, CARD.middle, 0), parent: null },
  ...Object.fromEntries(CARDS.map((card) => [card, { place: v(0, CARD.middle, 0), parent: 'cards' }])),
  // Lights are off until a clip shows them.
  ...Object.fromEntries(Object.entries(LIGHTS).map(([name, place]) => [name, { place, parent: null, scale: NONE }])),
  ...Object.fromEntries(GLINTS.map((place, i) => [`glint${i}`, { place, parent: PACK, scale: NONE }])),
};

const at = (bone: string) => skeleton[bone]!.place;

// The foil.

/** How far the foil stands out at a place of the front. */
function bulge(x: number, y: number) {
  // Almost full over the middle, and 0 at the side edges. The clamp matters: if rounding pushed x
  // past the edge, the base would turn negative, and its fractional power below would be NaN.
  const across = 1 - clamp(Math.abs(x) / HALF) ** 3.4;
  // Falls to 0 at both seams, where only the base of 0.03 is left. At its fullest the foil stands
  // out 0.03 + 0.17 = 0.2.
  const along = smooth(0, 0.34, y - LOWER_SEAM) * smooth(0, 0.3, UPPER_SEAM - y);
  return 0.03 + THICK * across ** 0.7 * along;
}
/** The cuts of the edge: how far each of them reaches at a fraction of a tooth's width. */
const EDGES = {
  // Each cut returns a value from 0 to 1. This one rises from 0 to 1 at half a tooth and falls
  // back to 0.
  teeth: (share: number) => 1 - Math.abs(2 * share - 1),
  waves: (share: number) => Math.sin(share * Math.PI),
  steps: (share: number) => (share < 0.5 ? 1 : 0),
};
const TEETH = 16;
const TOOTH = 0.045;
/**
 * Four columns for each of the 16 teeth, so that corners fall exactly on the tips and in the
 * notches. Keep it a multiple of four times the teeth, or the points are blunted.
 */
const COLUMNS = 64;
const cut = (edge: PackLook['edge'], u: number) => TOOTH * EDGES[edge]((u * TEETH) % 1);
/** The tear is not quite straight. */
const tear = (u: number) => TEAR + 0.014 * Math.sin(u * 9 * TURN) + 0.01 * Math.sin(u * 23 * TURN);

/** One side of the foil between two heights, which may differ along the width. */
function foil(side: 1 | -1, top: (u: number) => number, bottom: (u: number) => number, rows: number) {
  return sheet(
    (u, down) => {
      // The back runs the other way so that it faces backwards. The heights are read at the same
      // place across the pack, so both sides share one contour and meet at the edges.
      const across = side > 0 ? u : 1 - u;
      const x = mix(-HALF, HALF, across);
      const y = mix(top(across), bottom(across), down);
      return v(x, y, side * bulge(x, y));
    },
    { columns: COLUMNS, rows, line: LINE },
  );
}
/** Puts the picture on both sides of the foil. */
function dressed(shape: Shape): Shape {
  for (const corner of shape.corners) {
    // The picture is projected straight from the front, so the strip and the body match along the
    // tear, as long as this happens before anything moves. The clamp keeps the sides off the very
    // border of the picture.
    corner.u = clamp(corner.place.x / WIDTH + 0.5, 0.003, 0.997);
    corner.v = ((1 - corner.place.y / HEIGHT) * FRONT.height) / (FRONT.height + FRONT.line);
  }
  // Below the front, the picture has a band as high as FRONT.line. The outline takes its colour
  // from the middle of that band.
  const line = outlineOf(shape).color(0.5, (FRONT.height + FRONT.line / 2) / (FRONT.height + FRONT.line));
  return Shape.join(shape, line);
}
/** The strip bends softly from segment to segment. */
function segmentsAt(x: number): readonly BoneShare[] {
  // Segment centres fall on whole numbers: x = 0 gives 3, so strip3 holds that corner alone.
  const place = clamp((x / WIDTH + 0.5) * SEGMENTS - 0.5, 0, SEGMENTS - 1);
  // At the right edge the place is 6. Without this limit the second bone would be strip7, which
  // does not exist; with it, strip5 gets 0 and strip6 gets 1.
  const first = Math.min(Math.floor(place), SEGMENTS - 2);
  const share = smooth(0, 1, place - first);
  return [
    [segment(first), 1 - share],
    [segment(first + 1), share],
  ];
}
function foils(edge: PackLook['edge']): Shape {
  // The teeth are cut inwards at both ends, so the pack stays between 0 and 2.4.
  const above = (u: number) => HEIGHT - TOOTH + cut(edge, u);
  const below = (u: number) => TOOTH - cut(edge, u);
  // The foil is at least 0.03 away from the middle plane, so the sign of z tells the front lip
  // from the back one.
  const body = dressed(Shape.join(foil(1, tear, below, 18), foil(-1, tear, below, 8))).lead(({ x, y, z }) => {
    // The lips open most in the middle of the tear, and not at all at the sides or more than 0.7
    // below it. At the tear, halfway to a side, a lip bone has a share of 1 - 0.25 = 0.75.
    const open = smooth(TEAR - 0.7, TEAR, y) * (1 - (x / HALF) ** 2);
    return [
      [PACK, 1 - open],
      [z > 0 ? 'lipFront' : 'lipBack', open],
    ];
  });
  // The lower edge uses the same tear function as the body's upper edge, so no gap shows while the
  // pack is closed. The bones are assigned after the outline is added, so that it bends along.
  const strip = dressed(Shape.join(foil(1, above, tear, 5), foil(-1, above, tear, 5))).lead(({ x }) => segmentsAt(x));
  return Shape.join(body, strip);
}

// The jewel with its bow, and the cards inside.

const packRamps = new Ramps(
  {
    ...(Object.fromEntries(
      Object.entries(tones).map(([name, { line, deep, main, light }]) => [name, [line, deep, main, light, '#ffffff']]),
    ) as Record<ToneName, string[]>),
    rim: ['#d98a2c', '#ffcf50', '#fff3b4', '#ffffff'],
  },
  tones.lilac.line,
);
const JEWEL_PICTURE = 'res/texture/prop/cardpacks.webp';
const CARD_PICTURE = 'res/texture/prop/cardback.png';

/**
 * Changes the corners of the given shape and returns that same shape.
 */
const thick = (shape: Shape, line: number) => {
  for (const corner of shape.corners) corner.line = line;
  return shape;
};
/** A flat card with round corners, and the usual back on both sides. */
function card(bone: string, index: number): Shape {
  const { width, height, middle: y } = CARD;
  const radius = 0.12;
  const rim = Array.from({ length: 32 }, (_, i) => {
    // The half step keeps every angle off the axes, where the sine or cosine would be 0 and its
    // sign would pull the corner out of line. Each round corner gets 8 of the 32 points.
    const angle = ((i + 0.5) / 32) * TURN;
    const x = Math.sign(Math.cos(angle)) * (width / 2 - radius) + Math.cos(angle) * radius;
    return v(x, y + Math.sign(Math.sin(angle)) * (height / 2 - radius) + Math.sin(angle) * radius, 0);
  });
  const shape = new Shape();
  for (const side of [1, -1]) {
    // Cards are 0.014 apart and 0.012 thick, which leaves 0.002 between neighbours.
    const z = 0.014 * (index - 1) + side * 0.006;
    const middle = shape.corner(v(0, y, z));
    const corners = rim.map((place) => shape.corner(v(place.x, place.y, z)));
    for (const [i, corner] of corners.entries()) {
      const next = corners[(i + 1) % corners.length]!;
      // The rim runs counterclockwise as seen from the front, so the back needs the opposite order
      // to face backwards.
      if (side > 0) shape.triangle(middle, corner, next);
      else shape.triangle(middle, next, corner);
    }
  }
  for (const corner of shape.corners) {
    corner.u = corner.place.x / width + 0.5;
    corner.v = 0.5 - (corner.place.y - y) / height;
  }
  return shape.smooth().on(bone);
}
function jewelled({ tone, jewel }: PackLook): Shape {
  const y = 0.3;
  const z = 0.15;
  // Inside this function the name hides the imported loop.
  const loop = packRamps.paint(tone, thick(bow(v(0, y, z), v(0, 0, 1), 0.3, { tails: 0.75 }), 8));
  const gem = stone(jewel, 0.13);
  // The stone's light is listed corner by corner, so the corners must keep their order until they
  // are painted.
  const cutStone = packRamps.paint(tone, thick(gem.shape, 8), (_, i) => 0.15 + 0.8 * gem.light[i]!);
  // Moved to the middle of the bow, just ahead of it, and pressed to half its depth.
  cutStone.move((place) => v(place.x, y + place.y, z + 0.1 + place.z * 0.5));
  const rim = tube(
    gem.rim.map((place) => v(place.x * 1.12, y + place.y * 1.12, z + 0.09)),
    0.024,
    { rings: gem.rim.length * 2 + 1, isClosed: true },
  );
  return packRamps.outlined(loop, packRamps.paint('rim', thick(rim, 6)), cutStone).on(PACK);
}

/**
 * The tile is centred on its bone, so it grows and spins around its own middle.
 */
const bright = (tile: Parameters<typeof light>[0], bone: string, size: number) =>
  light(tile, at(bone), [-size / 2, -size / 2], [size, size]).on(bone);
/**
 * The line is the exception among the lights: it starts at its bone on the left edge, so
 * stretching it along x draws it out to the right.
 */
const lights = () =>
  Shape.join(
    light('rays', at('rays'), [-1.7, -0.57], [3.4, 2.6]).on('rays'),
    light('line', at('seam'), [0, -0.16], [WIDTH, 0.32]).on('seam'),
    bright('glow', 'halo', 2.6),
    bright('star', 'flare', 1.4),
    ...GLINTS.map((_, i) => bright('star', `glint${i}`, 0.4)),
  );

const frontPicture = (id: string) => `res/texture/prop/${id}.webp`;

/**
 * The packs differ in edge, bow, jewel and picture, but share one skeleton, so the same two clips
 * fit them all.
 */
function pack(id: PackModel): ModelFile {
  const look = packLooks[id];
  return modelOf({
    name: id,
    meshes: [
      {
        name: 'pack',
        slots: [
          { shape: foils(look.edge), material: { type: 'unlit', texture: frontPicture(id) } },
          { shape: jewelled(look), material: { type: 'unlit', texture: JEWEL_PICTURE } },
          { shape: Shape.join(...CARDS.map(card)), material: { type: 'unlit', texture: CARD_PICTURE } },
          { shape: lights(), material: lightMaterial },
        ],
      },
    ],
    skeleton,
    animator,
  });
}

// How it moves.

/** A node's place relative to its parent, moved. */
function from(name: string, x = 0, y = 0, z = 0): Triple {
  // Clips place a node relative to its parent, the skeleton in model space. For instance, card
  // lies at the same point as its parent cards, so its place becomes 0, 0, 0.
  const { parent, place } = skeleton[name]!;
  const base = parent ? at(parent) : v(0, 0, 0);
  return [place.x - base.x + x, place.y - base.y + y, place.z - base.z + z];
}
/**
 * Builds the path from the pack down to a segment: chain(5) is kabao/strip6/strip5.
 */
const chain = (i: number): string => (i === SEGMENTS - 1 ? `${PACK}/${segment(i)}` : `${chain(i + 1)}/${segment(i)}`);
const dark: Readonly<Record<string, Move>> = Object.fromEntries(
  Object.keys(LIGHTS).map((light) => [light, { place: from(light), turn: [0, 0, 0], scale: NONE }]),
);
/**
 * The pose at rest. Both clips spread it first and then override parts of it, so the order of the
 * spreads matters.
 */
const closed: Readonly<Record<string, Move>> = {
  ...dark,
  [`${PACK}/lipFront`]: { place: from('lipFront') },
  [`${PACK}/lipBack`]: { place: from('lipBack') },
  ...Object.fromEntries(
    Array.from({ length: SEGMENTS }, (_, i) => [
      chain(i),
      { place: from(segment(i)), turn: [0, 0, 0], scale: 1 } satisfies Move,
    ]),
  ),
  cards: { place: from('cards'), turn: [0, 0, 0], scale: 0.98 },
  ...Object.fromEntries(CARDS.map((name) => [`cards/${name}`, { place: from(name), turn: [0, 0, 0], scale: 1 }])),
};

const IDLE = 4;
/**
 * The glints take turns, a third of the loop apart: the first peaks at 2 seconds, the second at
 * 0.67 and the third at 3.33. The divisor 3 is the number of glints.
 */
const twinkle = (second: number, i: number): Move => ({
  turn: [0, 0, 40 * Math.sin((second / IDLE) * TURN)],
  scale: Math.max(NONE, bell(((second + (i * IDLE) / 3) % IDLE) - IDLE / 2, 0.16)),
});
/**
 * The sines run through whole cycles and the hop is over before the end, so the loop closes
 * without a jump.
 */
const idle = loop(IDLE, (t, second) => {
  const hop = bell(second - 3.2, 0.12);
  const sway = 7 * Math.sin(t * TURN);
  const place = [0, 0.03 * Math.sin(t * 2 * TURN) + 0.09 * hop, 0] as const;
  return {
    ...closed,
    [PACK]: { place, turn: [0, sway, 1.6 * Math.sin(t * 2 * TURN) * hop], scale: 1 + 0.02 * hop },
    // The cards move with the pack that hides them.
    cards: { place: [place[0], CARD.middle + place[1], 0], turn: [0, sway, 0], scale: 0.98 },
    ...Object.fromEntries(GLINTS.map((_, i) => [`${PACK}/glint${i}`, twinkle(second, i)])),
  };
});

const TEARING = 2.1;
/** The cards in the air: how far to the side and ahead when the pack has sunk, how far turned, and when they rise. */
const FAN = { cardL: [-0.62, 0, 13, 0.74], cardR: [0.62, 0.1, -13, 0.82], card: [0, 0.2, 0, 0.62] } as const;

/**
 * The phases overlap: the strip tears until 0.52 and flies off until 1, the pack sinks from 0.95
 * to 1.5, and the cards whirl from 1.3 to 2.05.
 */
const tearing = motion(TEARING, (_, s) => {
  const torn = smooth(0.06, 0.52, s);
  const pulls = bell(s - 0.3, 0.13);
  const off = smooth(0.48, 1, s);
  const sinks = smooth(0.95, 1.5, s);
  const whirl = smooth(1.3, 2.05, s);
  const strip = Object.fromEntries(
    Array.from({ length: SEGMENTS }, (_, i) => {
      // The segments lift one after another from the left. When torn is 0.5, the value is 4.5 - i:
      // segments 0 to 3 are up, 4 is halfway, and 5 and 6 still lie flat.
      const lifted = smooth(0, 1, torn * (SEGMENTS + 2) - i);
      const isRoot = i === SEGMENTS - 1;
      // Only the last segment flies, since the others hang on it. Its height peaks at about 0.56
      // and ends at 0.3.
      const place = isRoot ? from(segment(i), 1.5 * off, 1.9 * off - 1.6 * off ** 2, 0.25 * lifted) : from(segment(i));
      // Turns add up along the chain, so small angles are enough to curl the free end.
      const turn = [-3 * lifted, 6 * lifted, -10 * lifted - (isRoot ? 200 * off : 0)] as const;
      return [chain(i), { place, turn, scale: isRoot ? Math.max(NONE, 1 - smooth(0.8, 1, s)) : 1 } satisfies Move];
    }),
  );
  const cards = Object.fromEntries(
    CARDS.map((name) => {
      const [aside, ahead, turn, start] = FAN[name];
      const rises = smooth(start, start + 0.42, s);
      // A bump of 0.08 lets the card overshoot. The clamp holds it at 0 before and after.
      const over = Math.sin(clamp((s - start - 0.3) / 0.4) * Math.PI) * 0.08;
      // The fan closes again as the whirl begins.
      const spread = rises * (1 - whirl);
      const lift = 1.15 * rises + over;
      // The cards come forward only from 1.1 seconds, when the pack is already sinking; earlier
      // they would poke through the front foil.
      const move: Move = {
        place: from(name, aside * spread, lift - 0.12 * Math.abs(aside) * spread, ahead * smooth(1.1, 1.35, s)),
        turn: [0, 0, turn * spread],
        scale: 1,
      };
      return [`cards/${name}`, move];
    }),
  );
  const shown = smooth(0.44, 0.8, s);
  // The seam's length and the flare's path both follow torn, so the flare rides on the end of the
  // glowing line. The pack shrinks to 1 - 0.5 - 0.49 = 0.01 of its size, and the Math.max calls
  // keep fading scales above zero.
  return {
    ...closed,
    [PACK]: {
      place: [0.025 * Math.sin(s * 60) * pulls, -0.05 * bell(s - 0.06, 0.05) - 2.6 * sinks, -0.3 * sinks],
      turn: [0, 0, 3 * pulls * Math.sin(s * 44) - 4 * pulls],
      scale: Math.max(NONE, 1 - 0.05 * bell(s - 0.06, 0.05) - 0.5 * sinks - 0.49 * smooth(1.4, 1.6, s)),
    },
    [`${PACK}/lipFront`]: { place: from('lipFront', 0, -0.05 * shown, 0.16 * shown) },
    [`${PACK}/lipBack`]: { place: from('lipBack', 0, -0.02 * shown, -0.08 * shown) },
    ...strip,
    ...cards,
    // They whirl together in the middle, and come closer.
    cards: {
      place: from('cards', 0, -0.75 * smooth(1, 1.6, s), 0),
      turn: [0, 540 * whirl ** 2, 0],
      scale: 0.98 + 0.35 * whirl,
    },
    seam: {
      place: from('seam'),
      turn: [0, 0, 0],
      scale: [Math.max(NONE, torn), Math.max(NONE, 1.5 * torn * (1 - smooth(0.6, 1, s))), 1],
    },
    flare: {
      place: from('flare', WIDTH * torn),
      turn: [0, 0, 300 * s],
      scale: Math.max(NONE, smooth(0.04, 0.14, s) * (1 - smooth(0.5, 0.68, s)) * (1 + 0.25 * Math.sin(s * 50))),
    },
    rays: {
      place: from('rays', 0, -0.5 * smooth(1, 1.6, s)),
      turn: [0, 0, 4 * Math.sin(s * 7)],
      scale: Math.max(NONE, (0.5 + 0.75 * shown) * shown * (1 - smooth(1.5, 1.9, s))),
    },
    halo: {
      // In the end it comes to the front, and covers everything.
      place: from('halo', 0, 0, 0.9 * smooth(1.5, 1.8, s)),
      turn: [0, 0, 90 * s],
      scale: Math.max(NONE, 1.3 * smooth(0.62, 1, s) + 3 * smooth(1.55, TEARING, s) ** 2),
    },
    ...Object.fromEntries(GLINTS.map((_, i) => [`${PACK}/glint${i}`, { turn: [0, 0, 0], scale: NONE }])),
  };
});

const ids = namesOf(packLooks);
/**
 * The models are functions, so a pack is only built when its function is called. Each front
 * picture is stored under the path that the pack's material names.
 */
export default {
  models: Object.fromEntries(ids.map((id) => [id, () => pack(id)])),
  pictures: {
    [JEWEL_PICTURE]: packRamps.drawing,
    ...Object.fromEntries(ids.map((id) => [frontPicture(id), packFront(packLooks[id])])),
  },
  clips: { 'kb-idle': idle, 'kb-si': tearing },
} satisfies Props;
