/**
 * Things that friends hold and set off at the new year: scrolls, a lantern, the character for luck, an ingot, red
 * envelopes, firecrackers. The game hangs each on a hand, about a metre away from it, so the models are made to be in
 * the hand from there.
 */
import type { Quaternion } from 'three';
import { HOLDS } from '../../../src/avatar/partners/holds';
import type { ClipFile, MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { tones } from '../../kit/theme/color';
import { FIRECRACKERS } from '../../models/clips/friends/acts';
import { type Hold, turnOfHand } from '../../models/clips/friends/holds';
import { rotation } from '../../models/creatures/acting';
import { inHand, type Skeleton, WRIST } from '../../models/doll/bones';
import { animator, modelOf, type Slot } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, bow, sheet, tube } from '../../models/shape/forms';
import { clamp, mix, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { Shape } from '../../models/shape/Shape';
import { mirrored, sum, type Vector3, v } from '../../models/shape/vectors';
import { ingotForm } from './gifts';
import { motion, turnOf } from './motion';
import type { Props } from './props';
import { Ramps } from './ramps';

/**
 * Builds the props as shapes in the coordinates the player sees, with the palm as origin, and
 * converts them into the coordinates of the hand that carries them. A Grip holds that conversion
 * for one friend, hand and pose. A shape is built, painted and bound to bones first, and only then
 * passed through the grip, which changes it in place. Bones and clips must use a grip made with
 * the same values as the one for their shape, or the parts would move in wrong directions. The
 * firecrackers are the exception: they are in no hand, and are moved to a fixed place instead.
 */
const ramps = new Ramps(
  {
    red: ['#b8283c', '#e8485a', '#ff8a86'],
    gold: ['#d98a2c', '#ffcf50', '#fff3b4'],
    glow: ['#ffb04a', '#ffd97a', '#fff8d0'],
    rod: ['#8a3b2c', '#c4583a', '#f0a070'],
  },
  tones.rose.line,
);
/**
 * Both the texture of the painted material and the key under which the drawing of the ramps is
 * exported, so the two cannot drift apart.
 */
const PICTURE = 'res/texture/prop/festival.webp';
/** The character for luck is the first one on this scroll. */
const LUCK = { picture: 'res/texture/other/duilian_03.png', u: [0.6, 0.9], v: [0.15, 0.3] } as const;
const painted: MaterialFile = { type: 'unlit', texture: PICTURE };

/** The coordinates of a prop as it is seen: 0, 0, 0 is in the palm, x to the right, y up, z towards the player. */
class Grip {
  /** From the seen coordinates to those of the model, without the distance to the hand. */
  private readonly turn: Quaternion;
  /**
   * Where the seen origin, the palm, lies in the coordinates of the model.
   */
  private readonly palm: Vector3;

  /** A girl is the friend on the right, unless she is a partner. */
  constructor(who: 'boy' | 'girl', hand: 'left' | 'right', hold: Hold, isOnRight = who === 'girl') {
    // The place and turn with which the game hangs a model on this hand. The rest of the
    // constructor works out their inverse.
    const { place, turn } = HOLDS[who][hand];
    const [right, up, ahead] = place;
    const back = rotation(turn).invert();
    const side = hand === 'left' ? 'L' : 'R';
    // The right factor acts first: it undoes the turn of the hand in its pose, and then back
    // undoes the turn with which the model hangs on the hand.
    this.turn = back.clone().multiply(turnOfHand(hold, side, isOnRight).invert());
    const inLeft = inHand(0.028, 0, 0.016).sub(WRIST);
    const palm = hand === 'left' ? inLeft : mirrored(inLeft);
    // The distance is subtracted before turning, because it is measured in the axes of the hand
    // and not in those of the model.
    this.palm = palm.sub(v(right, up, ahead)).applyQuaternion(back);
  }
  /**
   * For directions and distances: turns without adding the palm. It works on a copy, so the given
   * vector stays as it was.
   */
  way = (seen: Vector3) => seen.clone().applyQuaternion(this.turn);
  /**
   * For points: a turn and then the step to the palm. The origin itself ends up exactly at the
   * palm.
   */
  at = (seen: Vector3) => this.way(seen).add(this.palm);
  /** Puts a shape that is made in the seen coordinates into those of the model. */
  shape(shape: Shape): Shape {
    // Changes the corners themselves, so a shape may pass through here only once. Normals are
    // directions and get the turn without the palm.
    for (const { place, normal } of shape.corners) {
      place.copy(this.at(place));
      normal.applyQuaternion(this.turn);
    }
    return shape;
  }
  /** A turn in the seen coordinates, as the angles that a clip needs. */
  angles(x: number, y: number, z: number): Triple {
    // Read from the right: out of the model's axes into the seen ones, the wanted turn, and back
    // again. Without both outer factors the turn would happen around the tilted axes of the model.
    return turnOf(
      this.turn
        .clone()
        .multiply(rotation([x, y, z]))
        .multiply(this.turn.clone().invert()),
    );
  }
}
/**
 * No bone has a parent, so places are given in the model's own coordinates and moving one bone
 * leaves the others where they are.
 */
const bones = (places: Readonly<Record<string, Vector3>>): Skeleton =>
  Object.fromEntries(Object.entries(places).map(([name, place]) => [name, { place, parent: null }]));
const model = (name: string, slots: readonly Slot[], skeleton: Skeleton) =>
  modelOf({ name, meshes: [{ name: 'prop', slots }], skeleton, animator });
const rodAt = (y: number, half: number) => tube([v(-half, y, 0), v(half, y, 0)], 0.007, { rings: 4, sides: 8 });

// A scroll with both lines hangs from the hand, and falls open.

const SCROLL = { half: 0.092, top: -0.02, height: 0.42 };
/**
 * Shared by the models and their unrolling clips, which compute the place of the lower rod from
 * the same grip. The last argument of the second puts the girl on the left, as a partner.
 */
const scrollGrips = { nan: new Grip('boy', 'right', 'scroll'), nv: new Grip('girl', 'right', 'scroll', false) };

function scroll(grip: Grip): ModelFile {
  const { half, top, height } = SCROLL;
  // Two sheets, 0.002 apart. For the back, x runs the other way, so its picture is not mirrored
  // when seen from behind.
  const face = (side: 1 | -1) =>
    sheet((u, down) => v(side * mix(-half, half, u), top - down * height, side * 0.001), { columns: 2, rows: 8 });
  // Shares each corner between the two rods by its height: at y = -0.02 it follows the top alone,
  // at -0.23 both equally, at -0.44 the foot alone. Lifting the foot thus squeezes the paper
  // evenly. This reads the seen y, so it has to happen before the grip converts the shape.
  const paper = Shape.join(face(1), face(-1)).lead(({ y }) => {
    const open = clamp((top - y) / height);
    return [
      ['top', 1 - open],
      ['foot', open],
    ];
  });
  const cord = tube([v(-half * 0.8, top, 0), v(0, 0.012, 0), v(half * 0.8, top, 0)], 0.0025, { rings: 10, sides: 4 });
  // Rods and cord belong wholly to one bone and keep their form while the paper between them
  // stretches.
  const rods = ramps.outlined(
    ramps.paint('rod', rodAt(top, half + 0.014)).on('top'),
    ramps.paint('gold', cord).on('top'),
    ramps.paint('rod', rodAt(top - height, half + 0.014)).on('foot'),
  );
  const slots = [
    { shape: grip.shape(paper), material: { type: 'unlit' } as const },
    { shape: grip.shape(rods), material: painted },
  ];
  return model('chunlian', slots, bones({ top: grip.at(v(0, top, 0)), foot: grip.at(v(0, top - height, 0)) }));
}
function unrolls(grip: Grip): ClipFile {
  const rest = grip.at(v(0, SCROLL.top - SCROLL.height, 0));
  return motion(8, (_, time) => {
    // Nearly closed for 0.3 seconds, open at 0.8 with a stretch to 1.06, settled at 1 after one
    // second. The clamp holds it there for the rest of the clip.
    const open =
      time < 0.3 ? 0.04 : time < 0.8 ? mix(0.04, 1.06, (time - 0.3) / 0.5) : mix(1.06, 1, clamp((time - 0.8) / 0.2));
    // An offset and not a point, hence way: with at, the palm would be counted twice. At 0.04 the
    // foot is 0.403 above its rest, at 1.06 it is 0.025 below.
    const raised = grip.way(v(0, (1 - open) * SCROLL.height, 0));
    return { foot: { place: sum(rest, raised).toArray() } };
  });
}

// A lantern on a rod.

const LANTERN = { reach: 0.1, drop: 0.05 };
const lanternGrip = new Grip('boy', 'right', 'lantern');
/**
 * The end of the rod, and also the place of the lantern's bone, so the lantern swings around the
 * point it hangs from.
 */
const hook = v(-LANTERN.reach, 0.08, 0.05);

function lantern(): ModelFile {
  const middle = sum(hook, v(0, -LANTERN.drop - 0.075, 0));
  const ribs = ringOf(8, (angle) => {
    const points = [-1, -0.6, 0, 0.6, 1].map((y) => {
      // The ribs follow the belly slightly outside the red ball: 0.087 wide in the middle against
      // its 0.085. At the ends the lower limit of 0.09 applies, which gives 0.3 * 0.087, about
      // 0.026, so they meet under the caps.
      const wide = 0.087 * Math.sqrt(Math.max(0.09, 1 - y * y * 0.92));
      return v(middle.x + Math.sin(angle) * wide, middle.y + y * 0.07, middle.z + Math.cos(angle) * wide);
    });
    return tube(points, 0.0024, { rings: 10, sides: 4 });
  });
  const cap = (y: number) => ball(sum(middle, v(0, y, 0)), v(0.04, 0.012, 0.04), { columns: 14, rows: 6 });
  const tassel = tube([sum(middle, v(0, -0.08, 0)), sum(middle, v(0, -0.165, 0))], (along) => 0.006 + 0.009 * along, {
    rings: 8,
    sides: 8,
  });
  const cord = tube([hook, sum(middle, v(0, 0.08, 0))], 0.002, { rings: 4, sides: 4 });
  const hanging = ramps.outlined(
    ramps.paint('red', ball(middle, v(0.085, 0.072, 0.085), { columns: 20, rows: 12 })),
    ramps.paint('gold', Shape.join(...ribs, cap(0.072), cap(-0.072), cord)),
    ramps.paint('glow', tassel),
  );
  const rod = ramps.outlined(
    ramps.paint('rod', tube([v(0.05, -0.04, -0.02), v(0, 0, 0), hook], 0.006, { rings: 8, sides: 8 })),
  );
  const slots = [{ shape: lanternGrip.shape(Shape.join(rod.on('rod'), hanging.on('lantern'))), material: painted }];
  return model('denglong', slots, bones({ rod: lanternGrip.at(v(0, 0, 0)), lantern: lanternGrip.at(hook) }));
}
/**
 * Two swings in one clip, with half the reach forwards and back, a quarter of a swing apart. With
 * a constant reach the clip ends as it began and can repeat.
 */
const sways = (seconds: number, reach: (share: number) => number, size: (share: number) => number = () => 1) =>
  motion(seconds, (share) => ({
    lantern: {
      turn: lanternGrip.angles(
        reach(share) * 0.5 * Math.cos(share * 2 * TURN),
        0,
        reach(share) * Math.sin(share * 2 * TURN),
      ),
      scale: size(share),
    },
  }));

// The sign with the character for luck stands on its corner.

const signGrip = new Grip('girl', 'left', 'sign');
const SIGN = { y: 0.1, half: 0.12 };

function sign(): ModelFile {
  const { y, half } = SIGN;
  // Lays the square sheet on its corner: u = 0, down = 0 becomes the left corner, and u = 1, down
  // = 0 the upper one. The back runs u the other way, so that it faces backwards.
  const diamond = (z: number, isBack = false) =>
    sheet(
      (u, down) => {
        const across = isBack ? 1 - u : u;
        return v((across + down - 1) * half, y + (across - down) * half, z);
      },
      { columns: 2, rows: 2 },
    );
  // The letter stands upright on the tilted paper, and in front of it at 0.0075 against 0.004. Its
  // corners fit, since 0.052 + 0.052 is less than the 0.12 from the middle to a corner of the
  // paper.
  const letter = sheet((u, down) => v(mix(-0.052, 0.052, u), y + mix(0.052, -0.052, down), 0.0075), {
    columns: 1,
    rows: 1,
    line: 0,
    // Cuts one part out of the scroll's picture; the middle of the sheet shows the point 0.75,
    // 0.225.
    picture: (u, down) => [mix(...LUCK.u, u), mix(...LUCK.v, down)],
  });
  // The corners go around in order, so joining each to the next, and the last to the first, gives
  // the four edges.
  const rim = [v(half, y, 0), v(0, y + half, 0), v(-half, y, 0), v(0, y - half, 0)];
  const edges = rim.map((corner, i) => tube([corner, rim[(i + 1) % 4]!], 0.0055, { rings: 3 }));
  const paper = ramps.outlined(
    ramps.paint('red', Shape.join(diamond(0.004), diamond(-0.004, true))),
    ramps.paint('gold', Shape.join(...edges, ...rim.map((corner) => ball(corner, 0.011)))),
    ramps.paint('rod', tube([v(0, y - half, 0), v(0, -0.05, 0)], 0.006, { rings: 4, sides: 8 })),
    ramps.paint('gold', bow(v(0, y - half, 0.012), v(0, 0, 1), 0.03)),
  );
  // Two slots on one bone, because the letter uses a different picture from the rest but must turn
  // with it.
  const slots = [
    { shape: signGrip.shape(paper.on('sign')), material: painted },
    { shape: signGrip.shape(letter.on('sign')), material: { type: 'unlit', texture: LUCK.picture } as const },
  ];
  return model('fuzi', slots, bones({ sign: signGrip.at(v(0, 0, 0)) }));
}

// A thing that lies in a hand.

const still = (name: string, grip: Grip, shape: Shape) =>
  model(name, [{ shape: grip.shape(shape).on('held'), material: painted }], bones({ held: grip.at(v(0, 0, 0)) }));

function ingot(): ModelFile {
  const form = ingotForm().move((place) => place.multiplyScalar(1.12).add(v(0, 0.025, 0)));
  return still('yuanbao', new Grip('boy', 'left', 'onPalm'), ramps.outlined(ramps.paint('gold', form)));
}
function envelope(hand: 'left' | 'right'): ModelFile {
  const wide = 0.042;
  const high = 0.062;
  const thick = 0.005;
  const y = 0.035;
  const paper = ball(v(0, y, 0), v(wide, high, thick), { columns: 24, rows: 14 }).move((place) => {
    // A ball pressed into a box with round corners.
    const squared = (value: number, size: number) =>
      Math.sign(value) * size * Math.min(1, Math.abs(value / size) * 1.5);
    // Sides are pushed outwards by half and stopped at the full size: x = 0.021 becomes 0.0315,
    // and from 0.028 on it is 0.042. The depth stays, so the front remains slightly domed.
    return v(squared(place.x, wide), y + squared(place.y - y, high), place.z);
  });
  const flap = tube(
    [v(-wide, y + high * 0.62, thick), v(0, y + high * 0.2, thick + 0.002), v(wide, y + high * 0.62, thick)],
    0.0026,
    { rings: 12, sides: 4 },
  );
  const seal = ball(v(0, y + high * 0.2, thick + 0.002), v(0.014, 0.014, 0.004), { columns: 14, rows: 6 });
  const shape = ramps.outlined(ramps.paint('red', paper), ramps.paint('gold', Shape.join(flap, seal)));
  return still('hongbao', new Grip('girl', hand, 'both'), shape);
}

// Firecrackers on a golden cord that comes from above the picture, like the stars of the stage.

function firecrackers(): ModelFile {
  const TOP = 0.45;
  const ROWS = 13;
  const cord = tube([v(0, TOP + 2.4, 0), v(0, -TOP, 0)], 0.008, { rings: 2, sides: 6 });
  // Thirteen on each side of the cord, from y = 0.4 down to -0.416.
  const places = [-1, 1].flatMap((side) =>
    Array.from({ length: ROWS }, (_, row) => ({ side, y: TOP - 0.05 - row * 0.068 })),
  );
  const crackers = places.map(({ side, y }) =>
    tube([v(side * 0.012, y, 0.03), v(side * 0.045, y - 0.02, 0.035), v(side * 0.075, y - 0.055, 0.035)], 0.0165, {
      rings: 4,
      sides: 9,
    }),
  );
  // Slightly thicker than the crackers, 0.0172 against 0.0165, so the golden ball shows around the
  // red end.
  const ends = places.map(({ side, y }) => ball(v(side * 0.075, y - 0.055, 0.035), 0.0172, { columns: 8, rows: 5 }));
  const shape = ramps.outlined(
    ramps.paint('red', Shape.join(...crackers)),
    ramps.paint('gold', Shape.join(cord, ...ends, bow(v(0, TOP, 0.05), v(0, 0, 1), 0.07))),
  );
  // The place comes from the friends' act, so the model follows when that changes. It is added
  // last, after everything was built around the origin.
  const middle = v(FIRECRACKERS.x, FIRECRACKERS.y, FIRECRACKERS.z);
  shape.move((place) => place.add(middle));
  return modelOfShape('bianpao', 'prop', shape, painted);
}

/**
 * The intros end where the idle clips start: the lantern's reach falls from 26 to the 7 of its
 * idle swing, and the sign stops after two whole turns, which looks the same as 0.
 */
export default {
  models: {
    chunlian_nan: () => scroll(scrollGrips.nan),
    chunlian_nv: () => scroll(scrollGrips.nv),
    denglong: lantern,
    fuzi_nv: sign,
    yuanbao_nan: ingot,
    hongbao_l: () => envelope('left'),
    hongbao_r: () => envelope('right'),
    bianpao: firecrackers,
  },
  pictures: { [PICTURE]: ramps.drawing },
  clips: {
    'chunlian_nan-intro': unrolls(scrollGrips.nan),
    'chunlian_nv-intro': unrolls(scrollGrips.nv),
    'denglong-intro': sways(
      2.4,
      (share) => 26 * (1 - share) + 7 * share,
      (share) => mix(0.2, 1, clamp(share * 5)),
    ),
    'denglong-idle': sways(3.2, () => 7),
    'fuzi_nv-intro': motion(1.4, (share) => ({
      sign: {
        turn: signGrip.angles(0, 720 * (1 - (1 - share) ** 2), 0),
        scale: mix(0.1, 1, clamp(share * 2.4)),
      },
    })),
    'fuzi_nv-idle': motion(3.2, (share) => ({
      sign: { turn: signGrip.angles(0, 8 * Math.sin(share * TURN), 6 * Math.sin(share * 2 * TURN)), scale: 1 },
    })),
  },
} satisfies Props;
