/**
 * The chain that keeps the magic door shut. Its four locks are hearts, which shine when they are open: the game then
 * gives them another material. Both pictures show the shackle of a lock at the same place, one shut and one open.
 */
import type { ClipFile, MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import { GLITTER, inRoom, stream } from '../../effects/kit';
import { tones } from '../../kit/theme/color';
import { outlineOf } from '../../models/bake/outline';
import { GONE, ROOT, type Skeleton } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import type { Drawing } from '../../models/file/pictures';
import { ball, sheet, tube } from '../../models/shape/forms';
import { clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { Shape } from '../../models/shape/Shape';
import { sum, type Vector3, v } from '../../models/shape/vectors';
import { cameraRide, filmCamera } from './cameras';
import { door, ON_BOOK, trembling } from './humanContract';
import { withLights } from './lights';
import { DOOR_Z } from './magicDoor';
import { loop, type Move, motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';
import { stone } from './stones';

/** Where the two halves of the chain cross, in front of the leaves of the door. */
const MIDDLE = v(0, 0.98, DOOR_Z + 0.24);
/** Half the length of each half, and the distance of its locks from the middle. */
const REACH = 0.92;
const TO_LOCK = 0.47;

type Half = 'rising' | 'falling';
/**
 * `far` is practically in metres, because the direction (0.77, 0.64) is 1.001 long. The falling
 * half passes 3 cm in front of the rising one where they cross. For example, the falling half at
 * -0.47 gives x = -0.36 and y = 0.98 + 0.30 = 1.28, the lock at the top left.
 */
const alongHalf = (half: Half, far: number) =>
  v(0.77 * far, (half === 'rising' ? 0.64 : -0.64) * far, half === 'rising' ? 0 : 0.03).add(MIDDLE);

/** From the top left to the bottom right. Each hangs from its bone. */
const LOCKS = [
  { name: 'suo01', bone: 'lock1', place: alongHalf('falling', -TO_LOCK) },
  { name: 'suo02', bone: 'lock2', place: alongHalf('rising', TO_LOCK) },
  { name: 'suo03', bone: 'lock3', place: alongHalf('rising', -TO_LOCK) },
  { name: 'suo04', bone: 'lock4', place: alongHalf('falling', TO_LOCK) },
] as const;
/** Indexes in that list, in the order in which the game opens the locks. */
const OPENING_ORDER = [0, 2, 1, 3] as const;

/**
 * No bone has a parent, so the halves can fly in without dragging the locks or the star along. A
 * lock's bone is at the point from which it hangs, and a turn around z makes it swing there.
 */
const skeleton: Skeleton = {
  rising: { place: MIDDLE, parent: null },
  falling: { place: MIDDLE, parent: null },
  star: { place: MIDDLE, parent: null },
  ...Object.fromEntries(LOCKS.map(({ bone, place }) => [bone, { place, parent: null }])),
};

const chainRamps = new Ramps({ link: GOLD, star: [tones.pink.deep, tones.pink.main, '#ffffff'] }, tones.gold.line);
const CHAIN_PICTURE = 'res/texture/prop/suolian.webp';

/**
 * Fully transparent. The cutout material leaves out whatever is painted with it, and that is how a
 * shackle disappears.
 */
const NOTHING = ['#ffd25c/0', '#ffd25c/0'];
const EDGE = [tones.gold.line, tones.gold.line];
/**
 * The mesh of a lock contains both shackles, and the picture decides which one is visible. Both
 * states need the same ramps in the same order, because the corners of the mesh are laid out once,
 * for the shut picture, and keep their places when the open one replaces it.
 */
const lockRampsOf = (isOpen: boolean) =>
  new Ramps(
    {
      heart: isOpen ? ['#ffae3d', '#ffd25c', '#fff0a8', '#ffffff'] : [tones.lilac.deep, tones.lilac.main, '#efe6ff'],
      hole: isOpen ? ['#ff6f93', '#ff8dbf'] : ['#4c3396', '#5d3fb0'],
      rim: GOLD,
      edge: EDGE,
      shut: isOpen ? NOTHING : GOLD,
      shutEdge: isOpen ? NOTHING : EDGE,
      open: isOpen ? GOLD : NOTHING,
      openEdge: isOpen ? EDGE : NOTHING,
    },
    tones.gold.line,
  );
const lockRamps = lockRampsOf(false);
const lockPicture = (state: 'shut' | 'open') => `res/texture/prop/lock_${state}.webp`;
/**
 * The two materials differ in nothing but the picture. Without the cutout mode the hidden shackle
 * would show as well.
 */
const lockMaterial = (state: 'shut' | 'open'): MaterialFile => ({
  type: 'unlit',
  texture: lockPicture(state),
  mode: 'cutout',
});
const LOCK_PICTURES: Readonly<Record<string, Drawing>> = {
  [lockPicture('shut')]: { ...lockRamps.drawing, isLayer: true },
  [lockPicture('open')]: { ...lockRampsOf(true).drawing, isLayer: true },
};

/** One link: a long ring that is turned around the chain. */
function link(half: Half, far: number, isTurned: boolean): Shape {
  // The difference cancels MIDDLE and leaves the bare direction of this half.
  const ahead = alongHalf(half, 1).sub(alongHalf(half, 0)).normalize();
  const aside = v(-ahead.y, ahead.x, 0);
  const out = v(0, 0, 1);
  // The two directions are at right angles: 0.94 * 0.35 - 0.35 * 0.94 = 0. So neighbouring links
  // stand crosswise, as in a real chain. Both are also tilted by about 20 degrees, so that no link
  // is seen exactly edge-on from the front.
  const across = isTurned
    ? aside.multiplyScalar(0.35).addScaledVector(out, 0.94)
    : aside.multiplyScalar(0.94).addScaledVector(out, -0.35);
  const ring = ringOf(12, (angle) =>
    alongHalf(half, far)
      .addScaledVector(ahead, 0.068 * Math.cos(angle))
      .addScaledVector(across, 0.042 * Math.sin(angle)),
  );
  return tube(ring, 0.0125, { rings: 17, sides: 5, isClosed: true });
}
/**
 * The centres are 1.84 / 18, about 0.102 apart, and a link is 0.136 long between the middles of
 * its ends. Neighbours therefore reach 0.034 into each other, a little more than the 0.025 of the
 * wire's thickness, and look linked. Change the number together with REACH and the size of a link.
 */
const LINKS = 19;
const halfOfChain = (half: Half) =>
  chainRamps
    .outlined(
      ...Array.from({ length: LINKS }, (_, i) =>
        chainRamps.paint('link', link(half, mix(-REACH, REACH, i / (LINKS - 1)), i % 2 === 1)),
      ),
    )
    .on(half);

/**
 * The star is made around the origin and then moved 5 cm in front of the crossing, which it
 * covers.
 */
function clasp(): Shape {
  const { shape, light, rim } = stone('star', 0.13);
  const star = [
    chainRamps.paint('star', shape, light),
    chainRamps.paint('link', tube(rim, 0.01, { rings: 65, sides: 5, isClosed: true })),
  ];
  return chainRamps
    .outlined(...star)
    .move((place) => sum(place, MIDDLE, v(0, 0, 0.05)))
    .on('star');
}

/**
 * Everything is made around the origin, the point from which the lock hangs, with the body 0.14
 * below it. The last move carries it to its place on the chain and 4.5 cm forwards. The key aims
 * at the hole with numbers that follow from these, so change them together.
 */
function lock(hangsAt: Vector3, bone: string): Shape {
  const heart = stone('heart', 0.125);
  const body = Shape.join(
    lockRamps.paint('heart', heart.shape, heart.light),
    lockRamps.paint('rim', tube(heart.rim, 0.013, { rings: 65, isClosed: true })),
    lockRamps.paint('hole', ball(v(0, 0.02, 0.055), v(0.026, 0.026, 0.012), { columns: 12 })),
    lockRamps.paint('hole', ball(v(0, -0.018, 0.052), v(0.012, 0.032, 0.012), { columns: 8 })),
  ).move(({ x, y, z }) => v(x, y - 0.14, z));
  // Two straight legs with a half circle between them. `lift` also decides about the left leg: any
  // lift shortens it, since it has come out of the body. The points are turned around the origin
  // first and raised afterwards.
  const shackle = (turn: number, lift: number) => {
    const bow = Array.from({ length: 9 }, (_, i) => {
      const angle = (i / 8) * Math.PI;
      return v(0.062 * Math.cos(angle), -0.035 + 0.075 * Math.sin(angle), 0);
    });
    const ends = [v(0.062, -0.09, 0), ...bow, v(-0.062, lift ? -0.045 : -0.09, 0)];
    const lean = (place: Vector3) => place.applyAxisAngle(v(0, 0, 1), turn).add(v(0, lift, 0));
    return tube(ends.map(lean), 0.014, { rings: 18 });
  };
  const shut = shackle(0, 0);
  // Turned clockwise by 0.42 radians, about 24 degrees. The free end on the left rises from -0.09
  // to about 0.02, while the right end stays low at about -0.07.
  const open = shackle(-0.42, 0.035);
  // Each shackle has an outline with a ramp of its own. With one outline for the whole lock, the
  // contour of the hidden shackle would remain visible.
  return Shape.join(
    body,
    lockRamps.paint('edge', outlineOf(body)),
    lockRamps.paint('shut', shut),
    lockRamps.paint('shutEdge', outlineOf(shut)),
    lockRamps.paint('open', open),
    lockRamps.paint('openEdge', outlineOf(open)),
  )
    .move((place) => sum(place, hangsAt, v(0, 0, 0.045)))
    .on(bone);
}

/**
 * Each lock is a mesh of its own, so that one can get the open material while the others stay
 * shut. The chain and its star need no such change and share a mesh.
 */
const lockChain = (): ModelFile =>
  modelOf({
    name: 'suolian',
    skeleton,
    animator,
    meshes: [
      {
        name: 'lian',
        slots: [
          {
            shape: Shape.join(halfOfChain('rising'), halfOfChain('falling'), clasp()),
            material: { type: 'unlit', texture: CHAIN_PICTURE },
          },
        ],
      },
      ...LOCKS.map(({ name, bone, place }) => ({
        name,
        slots: [{ shape: lock(place, bone), material: lockMaterial('shut') }],
      })),
    ],
  });

/**
 * What is left out means a finished chain: the halves are in place and the star has its full size.
 * A clip that just moves the locks gives `locks` alone.
 */
interface Pulled {
  /** How far away the two halves still are, from 1 to 0. */
  readonly away?: number;
  /**
   * The size of the star, which also sets its turn: it makes one full round while it grows from 0
   * to 1.
   */
  readonly star?: number;
  /** The size and the swing, in degrees, of each lock. */
  readonly locks: (index: number) => readonly [size: number, swing: number];
}
function chainMoves({ away = 0, star = 1, locks }: Pulled): Readonly<Record<string, Move>> {
  // The bone belongs at MIDDLE, and the 3 cm by which the falling half lies in front are already
  // in its shape. Without setZ they would count twice. With `away` at 1 both halves are 2.6 m to
  // the right, the rising one high up and the falling one below the floor.
  const half = (name: Half): Move => ({
    place: alongHalf(name, 3.4 * away)
      .setZ(MIDDLE.z)
      .toArray(),
    turn: [0, 0, 0],
  });
  // GONE is the smallest scale that any of these nodes gets, also before its growth has begun.
  return {
    rising: half('rising'),
    falling: half('falling'),
    star: { turn: [0, 0, 360 * (1 - star)], scale: Math.max(GONE, star) },
    ...Object.fromEntries(
      LOCKS.map(({ bone }, index) => {
        const [size, swing] = locks(index);
        return [bone, { turn: [0, 0, swing], scale: Math.max(GONE, size) } satisfies Move];
      }),
    ),
  };
}
/** Grows from nothing, and a little too far. */
const pops = (from: number, now: number) => {
  const share = clamp((now - from) / 0.35);
  // Passes the full size near the end and returns to it: 0.73 at half the time, about 1.05 at
  // 0.88, and 1 at the end, after 0.35 seconds.
  return share * (1 + 0.9 * (1 - share) * share * 2);
};
/**
 * Swings by less than 18 degrees, about once in 0.7 seconds, and has nearly stopped after a second
 * or so. Before `from` it must be 0, because the fading would turn into growth there.
 */
const dangles = (from: number, now: number) =>
  now < from ? 0 : 18 * Math.exp(-2.4 * (now - from)) * Math.sin((now - from) * 9);

/** The seconds of the scene in which the character is locked away. */
const LOCKING = { seconds: 5.6, sheIsGone: 2.4, shut: 3.1, chain: 3, star: 3.6, locks: 3.8, eachLock: 0.24 };

/** The seconds at which the key is in its lock, has turned, and comes out. */
const KEY = { seconds: 3.2, arrives: 1, turns: 1.25, opens: 1.6, leaves: 2.3 };
/**
 * The chain, the key and the camera all wait for this long, so their loops stay in step.
 */
const WAITING = 3;

const chainClips: Readonly<Record<string, ClipFile>> = {
  'suolian-suolian': motion(LOCKING.seconds, (_, now) => {
    // The locks appear at 3.8, 4.04, 4.28 and 4.52 seconds. The last has its size at 4.87, which
    // leaves it time to dangle before the clip ends at 5.6.
    const clicks = (index: number) => LOCKING.locks + LOCKING.eachLock * index;
    return chainMoves({
      away: 1 - smooth(LOCKING.chain, LOCKING.chain + 0.7, now),
      star: pops(LOCKING.star, now),
      locks: (index) => [pops(clicks(index), now), dangles(clicks(index), now)],
    });
  }),
  'kaisuo-idle': loop(WAITING, (t) => chainMoves({ locks: (index) => [1, 4 * Math.sin((t + index / 4) * TURN)] })),
  ...Object.fromEntries(
    OPENING_ORDER.map((opened, count) => [
      `kaisuo-kaisuo0${count + 1}`,
      motion(KEY.seconds, (_, now) => {
        // Half a wave from 1.6 to 2 seconds, and 0 before and after because of the clamp. The
        // opened lock swells to 1.3 of its size and swings; the jolt reaches the others with a
        // third of the swing.
        const hop = Math.sin(clamp((now - KEY.opens) / 0.4) * Math.PI);
        return chainMoves({
          locks: (index) =>
            index === opened ? [1 + 0.3 * hop, dangles(KEY.opens, now)] : [1, dangles(KEY.opens, now) / 3],
        });
      }),
    ]),
  ),
};

// The key. Its shaft runs along z, from the bit at the origin to the heart in its bow.

const keyRamps = new Ramps({ gold: GOLD, gem: [...shadesOf(tones.pink), '#ffffff'] }, tones.gold.line);
const KEY_PICTURE = 'res/texture/prop/yaoshi.webp';
/**
 * The flash is not a child of the key, so it keeps its own place and size while the key turns,
 * leaves and shrinks.
 */
const keySkeleton: Skeleton = {
  key: ROOT,
  flash: ROOT,
};

function keyShape(): Shape {
  // A quarter turn that lays the upright heart along the shaft. The turn of -90 degrees in the
  // waiting clip undoes it, so there the heart stands upright and faces the viewer.
  const lying = ({ x, y, z }: Vector3) => v(x, -z, y);
  const heart = stone('heart', 0.075);
  const bow = Shape.join(
    keyRamps.paint('gem', heart.shape, heart.light),
    keyRamps.paint('gold', tube(heart.rim, 0.013, { rings: 65, isClosed: true })),
  ).move((place) => lying(place).add(v(0, 0, 0.28)));
  const shaft = [
    tube([v(0, 0, 0), v(0, 0, 0.1), v(0, 0, 0.21)], 0.012, { rings: 4, sides: 8 }),
    ball(v(0, 0, 0.19), v(0.026, 0.026, 0.012)),
    ball(v(0, 0, 0.165), v(0.019, 0.019, 0.009)),
    ball(v(-0.03, 0, 0.02), v(0.028, 0.009, 0.012)),
    ball(v(-0.024, 0, 0.055), v(0.022, 0.009, 0.01)),
  ];
  return keyRamps.outlined(bow, keyRamps.paint('gold', Shape.join(...shaft))).on('key');
}
/** A burst of light on a card, which the clips make grow and fade. */
const flashCard = () => sheet((u, down) => v(u - 0.5, 0.5 - down, 0), { columns: 1, rows: 1 }).on('flash');
const glitter = inRoom(
  stream('sparkle', {
    rate: 22,
    size: [3, 8],
    radius: 12,
    at: [0, 0, 16],
    colors: GLITTER,
  }),
);

/**
 * The glitter hangs from the node of the key and moves with it. withLights looks for that node
 * among the direct children of the root and adds nothing if the name doesn't match.
 */
const key = (): ModelFile =>
  withLights(
    modelOf({
      name: 'yaoshi',
      skeleton: keySkeleton,
      animator,
      meshes: [
        { name: 'mesh', slots: [{ shape: keyShape(), material: { type: 'unlit', texture: KEY_PICTURE } }] },
        {
          name: 'light',
          slots: [
            {
              shape: flashCard(),
              material: { type: 'unlit', texture: 'res/effect/rays.png', mode: 'additive', color: [1, 0.85, 0.5, 1] },
            },
          ],
        },
      ],
    }),
    'key',
    { glitter },
  );

/** The key waits here, upright, in front of the chain. */
const KEY_WAITS = v(0, 0.4, DOOR_Z + 0.62);
const KEY_SIZE = 1.4;
const keyClips: Readonly<Record<string, ClipFile>> = {
  'yaoshi-idle': loop(WAITING, (t) => ({
    key: {
      place: [KEY_WAITS.x, KEY_WAITS.y + 0.02 * Math.sin(t * TURN), KEY_WAITS.z],
      turn: [-90, 35 * Math.sin(t * TURN), 0],
      scale: KEY_SIZE,
    },
    flash: { place: [0, 0, 0], turn: [0, 0, 0], scale: GONE },
  })),
  ...Object.fromEntries(
    OPENING_ORDER.map((opened, count) => {
      // The middle of the round part of the keyhole, as lock() builds it: 0.02 - 0.14 = -0.12 in
      // height and 0.055 + 0.045 = 0.1 forwards. The bit is at the key's origin, so it arrives
      // exactly there.
      const hole = sum(LOCKS[opened].place, v(0, -0.12, 0.1));
      // The number in the name counts the openings, not the locks: the second clip opens the lock
      // with index 2, "suo03". The clips of the chain and the camera are numbered from the same
      // list and last equally long, so the three fit together.
      return [
        `yaoshi-kaisuo0${count + 1}`,
        motion(KEY.seconds, (_, now) => {
          const way = smooth(0, KEY.arrives, now);
          // lerp changes the vector it is called on, hence the copy; KEY_WAITS serves the other
          // clips too.
          const place = KEY_WAITS.clone().lerp(hole, way);
          // The key flies in an arc, up to 0.22 in front of the straight way, so it comes to the
          // lock from the front. The second part draws it out again.
          place.z += 0.22 * Math.sin(way * Math.PI) + 0.25 * smooth(KEY.leaves, KEY.seconds, now);
          const light = clamp((now - KEY.opens) / 0.7);
          // On the way the key tips from upright to lying, with its bit towards the lock, and then
          // turns by 90 degrees. It shrinks away between 2.3 and 2.7 seconds, so the rest of its
          // way out can hardly be seen. Because of the root, the flash is largest after a quarter
          // of its time, at about 1.78, and fades more slowly than it came.
          return {
            key: {
              place: place.toArray(),
              turn: [-90 * (1 - way), 0, -90 * smooth(KEY.turns, KEY.opens, now)],
              scale: Math.max(GONE, mix(KEY_SIZE, 1, way) - smooth(KEY.leaves, KEY.leaves + 0.4, now)),
            },
            flash: {
              place: [hole.x, hole.y, hole.z + 0.1],
              turn: [0, 0, 90 * light],
              scale: Math.max(GONE, 0.8 * Math.sin(light ** 0.5 * Math.PI)),
            },
          };
        }),
      ];
    }),
  ),
};

const doorClips: Readonly<Record<string, ClipFile>> = {
  /** The door rises and opens, lets the character and her book out, and shuts behind them. */
  'tmzm-lahuilai01': motion(9.3, (_, now) => {
    const below = 1 - smooth(0.2, 2.6, now);
    // Opens a little too far, to 1.06, settles at 1 and is back at 0 by 8.3 seconds, since 1.06 -
    // 0.06 - 1 = 0.
    const open = 1.06 * smooth(4.4, 5.05, now) - 0.06 * smooth(5.05, 5.5, now) - smooth(7.6, 8.3, now);
    // From 3.1 to 4.4 seconds the leaves tremble instead. `open` is still 0 then, so the change of
    // formula skips none of its movement.
    return door(-2.7 * below, now > 3.1 && now < 4.4 ? trembling(now - 3.1) : open, now);
  }),
  'tmzm-lahuilai02': loop(3.5, (_, now) => door(0, 0, now)),
  /** The door opens for her once more, and shuts. */
  'tmzm-lahuilai03': motion(LOCKING.seconds, (_, now) =>
    door(0, smooth(0.3, 0.9, now) - smooth(LOCKING.sheIsGone, LOCKING.shut, now), now),
  ),
};

/** The whole locked door. */
const ON_CHAIN = [
  [0, 1, 0.78],
  [0, 0.98, -0.5],
] as const;
/**
 * An entry is a second, the place of the camera and the point it looks at. The rides must keep to
 * the times of the door and the chain. The waiting ones begin and end with the same view, so they
 * repeat without a jump.
 */
const rides: Readonly<Record<string, ClipFile>> = {
  'shexiangji_lahuilai-lahuilai01': cameraRide([
    [0, [0.5, 0.5, 1.9], [0.1, 1.9, -1]],
    [2.8, [0, 0.95, 1.35], [0, 1.05, DOOR_Z]],
    [4.4, [0, 0.92, 1], [0, 1, DOOR_Z]],
    [5.6, [0, 0.8, 1.7], [0, 0.95, -0.4]],
    [7, [-0.4, 0.95, 1.7], [0, 0.9, 0]],
    [8.4, ...ON_BOOK],
    [9.3, ...ON_BOOK],
  ]),
  'shexiangji_lahuilai-lahuilai02': cameraRide([
    [0, ...ON_BOOK],
    [3, ...ON_BOOK],
  ]),
  'shexiangji_lahuilai-lahuilai03': cameraRide([
    [0, ...ON_BOOK],
    [1.2, [0.1, 1.1, 1.35], [0, 1, 0]],
    [2.5, [0, 1, 1.2], [0, 1, DOOR_Z]],
    [3.4, [0, 0.95, 1.35], [0, 1, DOOR_Z]],
    [4.8, [0.1, 1, 0.9], [0, 0.98, DOOR_Z]],
    [LOCKING.seconds, [0, 1, 1.1], [0, 1, DOOR_Z]],
  ]),
  'shexiangji_kaisuo-idle': cameraRide([
    [0, ...ON_CHAIN],
    [WAITING, ...ON_CHAIN],
  ]),
  ...Object.fromEntries(
    OPENING_ORDER.map((opened, count) => {
      // x has the sign of its side, so the factors move the camera outwards for the left and the
      // right locks alike. For "suo01" it stands at x = -0.69 and looks at -0.31, at the height of
      // the keyhole.
      const { x, y } = LOCKS[opened].place;
      // From outside and above, so that the whole key is visible.
      const close = [
        [x * 1.9, y + 0.2, 0.6],
        [x * 0.85, y - 0.12, -0.4],
      ] as const;
      // The camera stands still from 1 to 2.3 seconds, while the key turns and the lock opens. It
      // starts and ends with the view of the waiting clip.
      return [
        `shexiangji_kaisuo-kaisuo0${count + 1}`,
        cameraRide([
          [0, ...ON_CHAIN],
          [KEY.arrives, ...close],
          [KEY.leaves, ...close],
          [KEY.seconds, ...ON_CHAIN],
        ]),
      ];
    }),
  ),
};

export default {
  models: {
    suolian: lockChain,
    yaoshi: key,
    shexiangji_lahuilai: () => filmCamera('shexiangji_lahuilai'),
    shexiangji_kaisuo: () => filmCamera('shexiangji_kaisuo'),
  },
  pictures: { [CHAIN_PICTURE]: chainRamps.drawing, [KEY_PICTURE]: keyRamps.drawing, ...LOCK_PICTURES },
  materials: { 'res/_unity/Conventional/Assets/Artist/model/prop/suolian/suolian05.lmat': lockMaterial('open') },
  clips: {
    ...chainClips,
    ...keyClips,
    ...doorClips,
    ...rides,
  },
} satisfies Props;
