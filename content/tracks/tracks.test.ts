/*
 * Checks that the tracks can be played and that their scenery does not get in the way. For the
 * play, thingsIn reads the boxes from a built model, run moves a skater through them frame by
 * frame with the swipes that findRoute gives, and the tests judge the set of things she touched.
 * Another test starts findRoute again after each possible fall. The later tests load the real
 * shapes of the themes and the beach, and measure meshes instead of boxes. Throughout, z gets
 * smaller as the skater goes on.
 */
import { describe, expect, test } from 'vitest';
import type { ModelFile, NodeFile } from '../../src/platform/files3d/write';
import chaser from '../models/clips/chaser';
import { Shape } from '../models/shape/Shape';
import { v } from '../models/shape/vectors';
import { namesOf } from '../pipeline/namesOf';
import { type Piece, shapeOf } from '../rooms/build/piece';
import { clearOf } from './clear';
import { boxes, type Hurdle, type Lane } from './course';
import { findRoute, type Moment, type Move } from './route';
import beach from './summer/beach';
import { walk } from './summer/walk';
import { trackModel } from './track';
import { RUSH, THEMES, tracks } from './tracks';
import { planOf } from './workshop';

/** The skater's height, and how far her head is ahead of her feet. */
const HEIGHT = 1.5;
/**
 * The model leaves 0.2 in front of a solid thing, so the test of the walls has 0.05 to spare.
 */
const LEANS = 0.15;

/** The places do not depend on the look of things. */
const nothing = new Proxy({}, { get: () => [] }) as never;

interface Thing {
  readonly name: string;
  readonly z: number;
  /** The bottom and top corner of the box that can be touched. */
  readonly low: readonly number[];
  /**
   * In z the order is reversed: rangeOf negates it, so low[2] is the side she reaches first and
   * the greater number. A range from 0 to 5 at z = -30 gives low -30 and high -35.
   */
  readonly high: readonly number[];
}

/** The things of a group with their boxes, read from the model as the run reads them. */
function thingsIn(model: ModelFile, group: string): Thing[] {
  // The position of the group counts too. A prize at 10 has z = -25.4 within its group, and the 3
  // of the group brings it to -22.4, the same as a hurdle at 10. Only positions are added up;
  // turns and scales are ignored.
  const { children = [], position: from = [0, 0, 0] } = model.root.children!.find(({ name }) => name === group)!;
  const place = (...nodes: NodeFile[]) =>
    [0, 1, 2].map((axis) => nodes.reduce((sum, { position }) => sum + (position?.[axis] ?? 0), from[axis]!));
  return children.map((thing) => {
    const range = thing.children!.find(({ name }) => name === 'range')!;
    const [low, high] = range.children!.map((corner) => place(thing, range, corner));
    return { name: thing.name, z: place(thing)[2]!, low: low!, high: high! };
  });
}
const markOf = (model: ModelFile, name: string) =>
  model.root.children!.find((node) => node.name === name)!.position![2]!;

/** Runs through the model with the swipes of a route, frame by frame, and returns what was touched. */
function run(model: ModelFile, route: readonly Moment[], speed: number, frame: number): Set<Thing> {
  const things = [...thingsIn(model, 'zhangais'), ...thingsIn(model, 'rewardNodes')];
  // The filter makes a new array, which matters because the loop below empties it, and the caller
  // uses the same route for a second run.
  const swipes = route.filter(({ move }) => move);
  const start = markOf(model, 'originPosNode');
  const end = markOf(model, 'endPosNode');
  const touched = new Set<Thing>();
  let lane = 1;
  let x = 0;
  let y = 0;
  // Seconds since she began to fall from the height of a ramp, or -1 while she does not fall.
  let fall = -1;
  let rush = 0;
  let since = 0;
  let action: Move | null = null;
  for (let z = start; z > end; ) {
    // Several swipes can be due in one long frame. Each changes the lane, but only the last
    // remains as the action, so a move to the side also ends a jump or a duck.
    while (swipes[0] && start - z >= swipes[0].at) {
      action = swipes.shift()!.move!;
      since = 0;
      lane += action === 'left' ? -1 : action === 'right' ? 1 : 0;
    }
    const way = frame * (rush > 0 ? speed + RUSH.more : speed);
    z -= way;
    since += frame;
    rush -= frame;
    const goal = (lane - 1) * 1.34;
    // A change of lane takes 0.2 seconds. In a frame of 0.05 she moves 0.335 of the 1.34 between
    // lanes, and never past the goal.
    x += Math.sign(goal - x) * Math.min(Math.abs(goal - x), (frame / 0.2) * 1.34);
    if (fall >= 0) {
      fall += frame;
      y = Math.max(0, y - frame * 1.2 * fall);
      if (y === 0) fall = -1;
    } else if (y > 0) {
      // Once the ramp has lifted her off 0, she climbs with the distance covered, not with time.
      // She reaches 0.7 after 1.12 units, and there the fall begins.
      y += way * 0.625;
      if (y >= 0.7) fall = 0;
    }
    // A jump raises feet and head together by 0.7, on top of any height from a ramp. A duck lowers
    // only the head, from 1.5 to 1.
    const bottom = y + (action === 'up' && since < 0.565 ? 0.7 : 0);
    const top = bottom + (action === 'down' && since < 1.05 ? 1 : 1.5);
    for (const thing of things) {
      const isLong = thing.name === 'zhangai06';
      // The long hurdle is touched along its whole depth, the others only near their place. That
      // window is 0.4 wide, and the longest step, at 5.8 + 2 units per second and 0.05 seconds, is
      // 0.39, so no thing is jumped over between two frames. A faster track or a longer frame
      // would break this.
      const isBeside = isLong ? z <= thing.low[2]! && z >= thing.high[2]! : Math.abs(z - thing.z) <= 0.2;
      const isInLane = x >= thing.low[0]! && x <= thing.high[0]!;
      const isAtHeight = top >= thing.low[1]! && bottom <= thing.high[1]!;
      if (!isBeside || !isInLane || !isAtHeight || touched.has(thing)) continue;
      touched.add(thing);
      // Just above 0 is enough to start the climb in the next frame. The maximum keeps the height
      // of a skater who is already higher.
      if (thing.name === 'zhangai05') y = Math.max(y, 0.001);
      // A second speed-up starts the time again and does not add to what is left.
      if (thing.name === 'quickenNode') rush = RUSH.seconds;
    }
  }
  return touched;
}

describe.each(Object.entries(tracks))('%s', (id, { speed, course }) => {
  test('can be won without a hit, on quick and slow devices, and coins show the way', () => {
    const route = findRoute(course(), { speed, rush: RUSH })!;
    const model = trackModel(id, course(), nothing);
    // The ramp, zhangai05, is no hit: it lifts the skater.
    const hurdles = (touched: ReadonlySet<Thing>) =>
      [...touched].map(({ name }) => name).filter((name) => name.startsWith('zhangai') && name !== 'zhangai05');
    // Without swipes she must hit something. Otherwise the empty lists expected below would prove
    // nothing about the route.
    expect(hurdles(run(model, [], speed, 0.05))).not.toEqual([]);
    for (const frame of [1 / 60, 0.05]) {
      const touched = run(model, route, speed, frame);
      expect(hurdles(touched)).toEqual([]);
      const coins = course().prizes.filter(({ kind }) => kind === 'coin').length;
      expect([...touched].filter(({ name }) => name === 'jinbi').length).toBeGreaterThan(0.9 * coins);
    }
  });
});

/**
 * The skater hits things a little before their place. Then she slides on, gets up, and looks for a moment before she
 * moves.
 */
const HIT_BEFORE = 0.2;
const FALL_SECONDS = 1.1;
const CLOCK_FALL_SPEED = 0.5;
const LOOK_SECONDS = 0.2;
/** The chaser is close for this long. */
const DANGER_SECONDS = 5;

test.each(Object.entries(tracks))('whoever falls on %s can get up and go on without a second fall', (id, track) => {
  const { speed } = track;
  const course = track.course();
  const isInLane = ({ kind, lane }: Hurdle, wanted: Lane) => kind === 'rail' || kind === 'arch' || lane === wanted;
  // One case for each lane in which a hurdle can be hit: three for a rail or an arch, which span
  // the track, and one for the rest.
  const falls = course.hurdles
    .filter(({ kind }) => kind !== 'ramp')
    .flatMap((hurdle) =>
      ([0, 1, 2] as const).filter((lane) => isInLane(hurdle, lane)).map((lane) => ({ hurdle, lane })),
    );
  const last = falls.filter(({ hurdle, lane }) => {
    // She slides 0.55 units on the tracks of the first phase, and on the others at half her speed:
    // 2.75 units at speed 5.
    const slide = FALL_SECONDS * (id.includes('_skating_stage_') ? CLOCK_FALL_SPEED : speed / 2);
    const up = hurdle.at - HIT_BEFORE + slide;
    // With speed 4.2 on a track of the first phase, a hurdle at 50 has her up at 50.35 and able to
    // move at 51.19.
    const at = up + LOOK_SECONDS * speed;
    // What she has slid into lies flat.
    const hurdles = course.hurdles.filter((other) => !isInLane(other, lane) || other.at < hurdle.at || other.at > up);
    // A route is needed only while the chaser is close, so the course is cut off after that time
    // or at its real end.
    const length = Math.min(course.length, at + DANGER_SECONDS * speed);
    // The search starts at the moment she can move. What she would meet before that, between
    // getting up and the first swipe, has to be checked here.
    const isHit = hurdles.some((other) => isInLane(other, lane) && other.at > up && other.at < at);
    return isHit || !findRoute({ ...course, hurdles, length }, { speed, rush: RUSH }, { at, lane });
  });
  // The list holds the falls without a way on, so a failure names the hurdle and the lane.
  expect(last).toEqual([]);
});

test('nobody has to duck before the second track, which teaches it', () => {
  const [first, second] = ['01', '02'].map((number) => {
    const { hurdles } = tracks[`fashion_skating_stage_${number}`]!.course();
    return hurdles.filter(({ kind }) => kind === 'high' || kind === 'arch').length;
  });
  expect(first).toBe(0);
  expect(second).toBeGreaterThan(0);
});

describe('the summer walk', () => {
  // Half the width of the runner's way, and how much room the runner needs between two obstacles.
  const SIDE = 1.5;
  const ROOM = 0.6;

  test.each(Object.keys(walk).filter((id) => /\d$/.test(id)))(
    '%s has two gates, and a way past every obstacle',
    (id) => {
      const model = walk[id]!(id, nothing);
      expect(thingsIn(model, 'men')).toHaveLength(2);
      expect(thingsIn(model, 'jinbi').length).toBeGreaterThan(4);
      const obstacles = thingsIn(model, 'luzhang');
      for (const { z } of obstacles) {
        // Two rows that the runner passes within a second belong together.
        const near = obstacles.filter((other) => Math.abs(other.z - z) < 2).sort((a, b) => a.low[0]! - b.low[0]!);
        // The edges come in pairs, so each odd one ends a free gap. An obstacle from -0.5 to 0.5
        // gives -1.5, -0.5, 0.5 and 1.5, with a gap of 1 on either side.
        const edges = [-SIDE, ...near.flatMap(({ low, high }) => [low[0]!, high[0]!]), SIDE];
        const gaps = edges.flatMap((edge, i) => (i % 2 ? [edge - edges[i - 1]!] : []));
        expect(Math.max(...gaps)).toBeGreaterThan(ROOM);
      }
      const last = Math.min(
        ...['men', 'jinbi', 'hudie', 'luzhang'].flatMap((group) => thingsIn(model, group)).map(({ z }) => z),
      );
      // The end must lie beyond the farthest thing, which is the one with the smallest z.
      expect(markOf(model, 'endPos')).toBeLessThan(last);
    },
  );
});

test.each(THEMES)('no wall of the theme %s swallows the skater before she hits it', async (theme) => {
  const { things } = await planOf(`themes/${theme}`);
  // All pieces of a thing are joined under one material, so that its look is a single mesh to
  // measure.
  const slots = Object.entries(things).map(([name, pieces]) => [
    name,
    [{ shape: Shape.join(...pieces.map((piece) => shapeOf(piece))), material: { type: 'unlit' } }],
  ]);
  const hurdles = namesOf(boxes).map((kind, i) => ({ kind, lane: 1, at: 10 * i }) as const);
  const { root, meshes } = trackModel('track', { length: 100, hurdles, prizes: [] }, Object.fromEntries(slots));
  const { children = [] } = root.children!.find(({ name }) => name === 'zhangais')!;
  // What starts at the ground and is higher than the skater can be neither jumped over nor ducked
  // under. The index works because the model keeps the order of the hurdles.
  const walls = children.filter((_, i) => boxes[hurdles[i]!.kind].y[0] === 0 && boxes[hurdles[i]!.kind].y[1] > HEIGHT);
  expect(walls).toHaveLength(3);
  for (const { children: parts } of walls) {
    const { mesh, position } = parts!.find(({ name }) => name === 'look')!;
    const { positions } = meshes![mesh!.mesh]!;
    const front = Math.max(...positions.filter((_, i) => i % 3 === 2));
    // The mesh is measured around its own origin, so the shift of its node is added. A wall that
    // reaches 0.18 forward is set back by 0.38, and its front ends at -0.2.
    expect((position?.[2] ?? 0) + front).toBeLessThan(-LEANS);
  }
});

test.each(Object.entries(chaser))('in the clip %s the chaser does not fly through the skater', (_, { tracks }) => {
  const { values } = tracks.find(({ part }) => part === 'position')!;
  // Three values make one position, and the distance is measured on the ground, without the
  // height.
  const ways = Array.from({ length: values.length / 3 }, (_, i) => Math.hypot(values[3 * i]!, values[3 * i + 2]!));
  expect(Math.min(...ways)).toBeGreaterThan(0.4);
});

describe('no tree grows out of a house', () => {
  function expectClear(fixed: readonly Piece[], scattered: readonly Piece[]) {
    const isClear = clearOf(fixed);
    // The fixed things must block their own places. This fails if the list is empty, when the next
    // check would pass for no reason.
    expect(isClear(fixed)).toBe(false);
    expect(isClear(scattered)).toBe(true);
  }

  test.each(THEMES.flatMap((theme) => ['sides1', 'sides2'].map((sides) => [theme, sides] as const)))(
    'on the track of the theme %s, %s',
    async (theme, sides) => {
      const { things } = await planOf(`themes/${theme}`);
      const places = (piece: Piece) => shapeOf(piece).corners.map(({ place }) => place);
      const lengthOf = (piece: Piece) => {
        const along = places(piece).map(({ z }) => z);
        return Math.max(...along) - Math.min(...along);
      };
      // The ice and the ground are made of long tiles, and a ghost is only light. Of the other things, a building is at
      // one place; what is found all along the track was scattered, unless it stands in a row beside the ice.
      const pieces = things[sides]!.filter((piece) => !piece.isGhost && lengthOf({ ...piece, copies: [] }) < 9);
      const isInRow = (piece: Piece) => Math.max(...places(piece).map(({ x }) => Math.abs(x))) < 3.2;
      // Length is measured with all copies here, so a group of trees along the track is long
      // although each tree is short.
      const isFixed = (piece: Piece) => lengthOf(piece) < 9 || isInRow(piece);
      expectClear(
        pieces.filter(isFixed),
        pieces.filter((piece) => !isFixed(piece)),
      );
    },
  );

  test.each(Object.keys(walk).filter((id) => id.includes('stage')))('on the beach of %s', (id) => {
    // With a material of its own, each kind of thing is a separate part of the mesh.
    const things = Object.entries(beach.things).map(([name, pieces]) => [
      name,
      pieces.map((piece) => ({ shape: shapeOf(piece), material: { type: 'unlit', mode: name } })),
    ]);
    const { root, meshes, materials } = walk[id]!(id, Object.fromEntries(things));
    const { mesh, materials: used } = root.children!.find(({ name }) => name === 'beach')!.mesh!;
    const { positions, indices } = meshes![mesh]!;
    const points = Array.from({ length: positions.length / 3 }, (_, corner) => [corner, 0] as const);
    const at = (corner: number) => v(0, 0, 0).fromArray(positions, corner * 3);
    // The pieces are rebuilt from the finished mesh, one for each material. They share all
    // corners, and only their triangles tell them apart.
    const pieces = used.map((material, i) => ({
      name: (materials![material!] as { mode: string }).mode,
      piece: { paint: '', at, width: 1, height: 1, points, triangles: [...indices[i]!] },
    }));
    const those = (isWanted: (name: string) => boolean) =>
      pieces.filter(({ name }) => isWanted(name)).map(({ piece }) => piece);
    const scattered = ['palm', 'hibiscus', 'lamp'];
    // The ground is in neither list, because the scattered things stand on it and would count as
    // blocked.
    expectClear(
      those((name) => name !== 'ground' && !scattered.includes(name)),
      those((name) => scattered.includes(name)),
    );
  });
});
