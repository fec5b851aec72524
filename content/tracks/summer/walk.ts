/**
 * The parts of the summer walk. A run is the start, four of ten segments, and the end; each part starts at the mark
 * "endPos" of the one before.
 */
import { Matrix4, Quaternion } from 'three';
import type { ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import type { Slot } from '../../models/file/model';
import { degrees, mix, seeded } from '../../models/shape/numbers';
import { copyOf, Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { placed } from '../../rooms/build/piece';
import { clearOf } from '../clear';
import { Store } from '../Store';
import { rangeOf } from '../track';
import { turning } from '../turning';
import beach, { type BeachThing, TILE } from './beach';

/**
 * The meshes of all things, ready for merging. One set serves many places and models, so `merged`
 * copies corners before it moves them.
 */
type Things = Readonly<Record<BeachThing, readonly Slot[]>>;

/**
 * Where one copy of a thing stands. In `merged` a number left out counts as 0, or as 1 for the
 * scale, and `turn` is in degrees about the upright axis.
 */
interface Place {
  readonly thing: BeachThing;
  readonly x?: number;
  readonly y?: number;
  readonly z?: number;
  readonly turn?: number;
  readonly scale?: number;
}

/** The runner starts in the middle of this part. */
export const START_LENGTH = 18.4;
/**
 * Two whole tiles, so `shore` lays exactly two of them under a segment. look.ts adds up this
 * length instead of reading "endPos", so the mark and this number must stay equal.
 */
export const SEGMENT_LENGTH = 2 * TILE;
/** After the last segment the runner walks on to the party. */
export const END_LENGTH = 5;
/** The beach continues this far after the end. */
const BEYOND = 5 * TILE;

/** Where the gates of a segment are. */
const GATES = [7.5, 16.5];

/**
 * Each segment as a map of nine columns over the planks, and a row for each unit up to its end:
 * o a coin, b a butterfly, C a crab, K coconuts, B a bucket of sand.
 */
const maps: readonly (readonly string[])[] = [
  [
    '....o....',
    '....o....',
    '....o....',
    '..C......',
    '......o..',
    '......o..',
    '',
    '',
    '',
    '..o......',
    '..o......',
    '......B..',
    '..o......',
    '.........',
    '....b....',
  ],
  [
    '..o......',
    '..o......',
    '......K..',
    '..o......',
    '....b....',
    '.........',
    '',
    '',
    '',
    '......o..',
    '..C...o..',
    '......o..',
    '.........',
    '....o....',
    '....o....',
  ],
  [
    '......o..',
    '.......o.',
    '.......o.',
    '..B......',
    '......b..',
    '.........',
    '',
    '',
    '',
    '.o.......',
    '.o....C..',
    '.o.......',
    '..o......',
    '...o.....',
    '.........',
  ],
  [
    '....b....',
    '.........',
    '.K.....K.',
    '....o....',
    '....o....',
    '....o....',
    '',
    '',
    '',
    '.......o.',
    '......o..',
    '..C..o...',
    '....o....',
    '...o.....',
    '.........',
  ],
  [
    '.o.......',
    '..o......',
    '...o..C..',
    '....o....',
    '.....o...',
    '.........',
    '',
    '',
    '',
    '....b....',
    '.B.......',
    '......o..',
    '......o..',
    '......o..',
    '.........',
  ],
  [
    '.......o.',
    '.......o.',
    '..C....o.',
    '.........',
    '..b......',
    '.........',
    '',
    '',
    '',
    '..o......',
    '..o...K..',
    '..o......',
    '.........',
    '......o..',
    '......o..',
  ],
  [
    '....o....',
    '..o...o..',
    '....B....',
    '..o...o..',
    '....o....',
    '.........',
    '',
    '',
    '',
    '.b.......',
    '.......C.',
    '..o......',
    '...o.....',
    '....o....',
    '.........',
  ],
  [
    '..o......',
    '..o......',
    '..o...C..',
    '......b..',
    '.........',
    '.........',
    '',
    '',
    '',
    '......o..',
    '..K...o..',
    '......o..',
    '.........',
    '..b......',
    '.........',
  ],
  [
    '......o..',
    '.C....o..',
    '......o..',
    '.........',
    '..o......',
    '..o......',
    '',
    '',
    '',
    '..o...B..',
    '..o......',
    '....b....',
    '.........',
    '......o..',
    '......o..',
  ],
  [
    '.o.....o.',
    '.o.....o.',
    '....K....',
    '.o.....o.',
    '....b....',
    '.........',
    '',
    '',
    '',
    '.......o.',
    '..C....o.',
    '.......o.',
    '....b....',
    '..o......',
    '..o......',
  ],
];
/** The scenery beside each segment, in front of its common palms and flowers. */
const sights: readonly (readonly Place[])[] = [
  [
    { thing: 'iceCreamStall', x: -3.5, z: -7, turn: 34 },
    { thing: 'boatPink', x: 13, z: -9, turn: 20 },
  ],
  [
    { thing: 'lighthouse', x: 12, z: -12 },
    { thing: 'parasolMint', x: -3.4, z: -5, turn: 20 },
  ],
  [
    { thing: 'surfboards', x: 3.2, z: -8, turn: -24 },
    { thing: 'boatBlue', x: -12, z: -12, turn: -16 },
  ],
  [
    { thing: 'lemonStall', x: 3.5, z: -8, turn: -34 },
    { thing: 'ring', x: -8.5, z: -6 },
  ],
  [
    { thing: 'sandCastle', x: -3.4, z: -6, turn: 24, scale: 1.5 },
    { thing: 'boatPink', x: -15, z: -14, turn: -30 },
  ],
  [
    { thing: 'parasolPink', x: 3.5, z: -6, turn: -20 },
    { thing: 'parasolMint', x: 3.8, z: -11, turn: 10 },
    { thing: 'ring', x: 8.5, z: -9 },
  ],
  [
    { thing: 'lighthouse', x: -13, z: -9 },
    { thing: 'surfboards', x: -3.3, z: -12, turn: 24 },
  ],
  [
    { thing: 'iceCreamStall', x: 3.5, z: -11, turn: -34 },
    { thing: 'sandCastle', x: -3.3, z: -5, turn: 20, scale: 1.2 },
  ],
  [
    { thing: 'lemonStall', x: -3.5, z: -10, turn: 34 },
    { thing: 'boatBlue', x: 11, z: -6, turn: 14 },
  ],
  [
    { thing: 'parasolPink', x: -3.5, z: -4, turn: 20 },
    { thing: 'sandCastle', x: 3.4, z: -12, turn: -24, scale: 1.6 },
    { thing: 'boatPink', x: 14, z: -4 },
  ],
];
/**
 * The distance between two columns of a map. Column 4 is the middle at x = 0, so columns 0 and 8
 * lie at -1.44 and 1.44.
 */
const COLUMN = 0.36;
/**
 * `segment` looks up the signs 'CKB' here without a check, so a new obstacle needs its letter in
 * both places.
 */
const obstacles: Readonly<Record<string, BeachThing>> = { C: 'crab', K: 'coconuts', B: 'bucket' };

/** Joins things to one mesh; each slot contains everything with the same material. */
function merged(things: Things, places: readonly Place[]): Slot[] {
  // The key is the mode alone. The first material met with a mode is kept for its slot, and later
  // shapes of that mode join it, whatever else their own material says.
  const slots = new Map<Slot['material']['mode'], Slot>();
  for (const { thing, x = 0, y = 0, z = 0, turn = 0, scale = 1 } of places) {
    const turned = new Quaternion().setFromAxisAngle(v(0, 1, 0), degrees(turn));
    // The matrix scales first, then turns, then moves, so the position is not affected by scale or
    // turn.
    const matrix = new Matrix4().compose(v(x, y, z), turned, v(scale, scale, scale));
    for (const { shape, material } of things[thing]) {
      // `applyMatrix4` changes a vector in place, and the source shape is needed again for the
      // next copy, so the corners are copied first. The triangles can be shared, since moving
      // corners does not change which of them belong together.
      const moved = new Shape();
      moved.corners.push(...shape.corners.map((corner) => copyOf(corner)));
      moved.triangles = shape.triangles;
      if (!slots.has(material.mode)) slots.set(material.mode, { material, shape: new Shape() });
      slots.get(material.mode)!.shape.add(moved.move((place) => place.applyMatrix4(matrix)));
    }
  }
  return [...slots.values()];
}

/** An upright square that shows a whole picture to the runner. The game gives it the picture. */
function square(width: number, height = width): Slot {
  const shape = new Shape();
  // x and y run from 0 to 1 with y downwards, as in a picture. For a title of 2.6 by 0.65, corner
  // (0, 0) is the upper left one at (-1.3, 0.325).
  const corner = (x: number, y: number) =>
    shape.corner(v((x - 0.5) * width, (0.5 - y) * height, 0), x, y, 1, v(0, 0, 1));
  // Upper left, lower left, lower right, upper right: counterclockwise as seen from +z, which
  // agrees with the normal. The runner walks towards -z and so sees this side.
  shape.quad(corner(0, 0), corner(0, 1), corner(1, 1), corner(1, 0));
  return { shape, material: { type: 'unlit', mode: 'transparent', color: [1, 1, 1, 0] } };
}

/**
 * A flat range across the path, equally wide to both sides. The heights are relative to the node
 * that contains it.
 */
const range = (width: number, low: number, high: number) => rangeOf({ x: [-width, width], y: [low, high], z: [0, 0] });

/**
 * Two pictures side by side under a title. Each is 0.92 wide with its middle 0.88 from the centre,
 * so they reach from 0.42 to 1.34 on their side, within the gate's range of 1.9.
 */
function gateAt(store: Store, things: Things, z: number): NodeFile {
  // The size is also the key in the store, '2.6,0.65' for the title, so pictures of equal size ask
  // for the same square. Other keys of this store must not look like a size.
  const picture = (
    name: string,
    size: readonly [number, number?],
    position: readonly number[],
    children?: NodeFile[],
  ) => ({
    name,
    position,
    mesh: store.show(`${size}`, () => [square(...size)]),
    children,
  });
  // The two small pictures are children, so their positions add to those of the large one: they
  // hang at a height of 0.78, and 0.03 in front of it.
  const part = (name: string, x: number) =>
    picture(
      name,
      [0.92],
      [x, 1.34, 0.06],
      [picture('style1', [0.34], [-0.3, -0.56, 0.03]), picture('style2', [0.34], [0.3, -0.56, 0.03])],
    );
  return {
    name: 'gate',
    position: [0, 0, z],
    children: [
      { name: 'look', mesh: store.show('gate', () => things.gate) },
      picture('title', [2.6, 0.65], [0, 2.55, 0.06]),
      part('part1', -0.88),
      part('part2', 0.88),
      range(1.9, 0, 2),
    ],
  };
}

/**
 * `number` counts from 0 and picks the map and the sights, so both lists need an entry for it. The
 * ids and the seed count from 1.
 */
function segment(name: string, number: number, things: Things): ModelFile {
  const store = new Store();
  // Row 0 is one unit after the start of the segment. The crab in row 3, column 2 of the first map
  // thus gets x = -0.72 and z = -4. An empty row gives no signs but still takes up its unit.
  const signs = maps[number]!.flatMap((row, unit) =>
    [...row].map((sign, column) => ({ sign, x: (column - 4) * COLUMN, z: -unit - 1 })),
  );
  const look = (thing: BeachThing) => store.show(thing, () => things[thing]);
  // Filtering comes before numbering, so the names count from 1 without gaps, in the order in
  // which the runner reaches the rows. The first map has its crab as luzhang1 and its bucket as
  // luzhang2.
  const group = (title: string, wanted: string, make: (sign: string) => NodeFile[], y = 0): NodeFile => ({
    name: title,
    children: signs
      .filter(({ sign }) => wanted.includes(sign))
      .map(({ sign, x, z }, i) => ({ name: `${title}${i + 1}`, position: [x, y, z], children: make(sign) })),
  });
  // With the height of its group added, a coin's range spans 0.3 to 0.9 and a butterfly's 0.65 to
  // 1.45, while obstacles take the space from the ground to 0.6.
  return store.modelOf({
    name,
    children: [
      {
        name: 'beach',
        mesh: store.show('beach', () => merged(things, shore(SEGMENT_LENGTH, number + 1, sights[number]!))),
      },
      { name: 'men', children: GATES.map((at) => gateAt(store, things, -at)) },
      group('jinbi', 'o', () => [turning(look('coin')), range(0.42, -0.3, 0.3)], 0.6),
      group('hudie', 'b', () => [turning(look('butterfly')), range(0.45, -0.4, 0.4)], 1.05),
      group('luzhang', 'CKB', (sign) => [{ name: 'look', mesh: look(obstacles[sign]!) }, range(0.42, 0, 0.6)]),
      { name: 'endPos', position: [0, 0, -SEGMENT_LENGTH] },
    ],
  });
}

const standing = (place: Place) => placed(place, beach.things[place.thing]);

/**
 * Sand and sea over a length with these sights, and palms, flowers and lamps where they touch none of them. `from` is
 * how far before the part's own place it starts.
 */
function shore(length: number, seed: number, sights: readonly Place[], from = 0): Place[] {
  // A fixed seed gives the same scenery in each build. The palms, flowers and lamps draw from this
  // one generator in turn, so a change to the palms also moves what comes after them.
  const roll = seeded(seed * 17);
  const isClear = clearOf(sights.flatMap(standing));
  // Rounding keeps the count whole when the division is slightly off.
  const tiles = Array.from(
    { length: Math.round((length + from) / TILE) },
    (_, i): Place => ({ thing: 'ground', z: from - i * TILE }),
  );
  // One thing for each `every` units, somewhere between 0.2 and 0.8 of its own stretch, so
  // neighbours in a row keep a distance. With `from` at 0 the first palm stands between z = -0.9
  // and z = -3.6.
  const beside = (thing: BeachThing, every: number, near: number, far: number, size = 1): Place[] =>
    Array.from({ length: Math.floor((length + from) / every) }, (_, i) => {
      // The sides alternate, and the seed decides which comes first: seed 1 begins on the right,
      // seed 2 on the left.
      const side = (i + seed) % 2 ? 1 : -1;
      return {
        thing,
        x: side * mix(near, far, roll()),
        y: 0.1,
        z: from - (i + 0.2 + 0.6 * roll()) * every,
        turn: side > 0 ? 150 + roll() * 60 : roll() * 60 - 30,
        scale: size * (0.85 + 0.35 * roll()),
      };
    });
  const scattered = [
    ...beside('palm', 4.5, 3.4, 5, 1.1),
    ...beside('hibiscus', 3, 2.7, 4.4, 0.9).map((place) => ({ ...place, turn: 0 })),
    ...beside('lamp', 4.5, 2.3, 2.3),
  ];
  // A scattered thing that touches a sight is dropped, not moved. Scattered things are not tested
  // against each other.
  return [...tiles, ...sights, ...scattered.filter((place) => isClear(standing(place)))];
}

function plain(name: string, things: Things, places: readonly Place[], length: number): ModelFile {
  const store = new Store();
  return store.modelOf({
    name,
    children: [
      { name: 'beach', mesh: store.show('beach', () => merged(things, places)) },
      { name: 'endPos', position: [0, 0, -length] },
    ],
  });
}

/**
 * How far the beach reaches back behind the start. Added to the length it makes exactly three
 * tiles, so the last one finishes at the mark "endPos".
 */
const startsAt = 3 * TILE - START_LENGTH;

/** All models of the walk, by their ids. */
export const walk: Readonly<Record<string, (name: string, things: Things) => ModelFile>> = {
  map_summer_sky_box: (name, things) => plain(name, things, [{ thing: 'sky' }], 0),
  map_summer_stage_start: (name, things) =>
    plain(
      name,
      things,
      shore(
        START_LENGTH,
        3,
        [
          { thing: 'iceCreamStall', x: -3.1, z: -12.6, turn: 30 },
          { thing: 'parasolMint', x: 3, z: -11.6, turn: -20 },
          { thing: 'surfboards', x: 2.9, z: -14.5, turn: -20 },
          { thing: 'boatBlue', x: 12, z: -22, turn: 16 },
        ],
        startsAt,
      ),
      START_LENGTH,
    ),
  ...Object.fromEntries(
    maps.map((_, i) => [
      `map_summer_stage${String(i + 1).padStart(3, '0')}`,
      (name: string, things: Things) => segment(name, i, things),
    ]),
  ),
  // The mark is after 5 units, but the sand goes on for five tiles, so the party and the
  // lighthouse behind it still have ground.
  map_summer_stage_end: (name, things) =>
    plain(
      name,
      things,
      shore(BEYOND, 5, [
        { thing: 'finishArch' },
        { thing: 'party', z: -END_LENGTH },
        { thing: 'lighthouse', x: 9, z: -END_LENGTH - 14 },
        { thing: 'boatPink', x: -9, z: -END_LENGTH - 12, turn: -20 },
      ]),
      END_LENGTH,
    ),
};
