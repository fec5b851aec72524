/** Makes the model of a track: its scenery, the things in its lanes, and the places that the run needs. */
import type { ModelFile, NodeFile } from '../../src/platform/files3d/write';
import type { Slot } from '../models/file/model';
import { seeded } from '../models/shape/numbers';
import {
  type Box,
  boxes,
  type Course,
  type HurdleKind,
  hurdleNames,
  LANES,
  PRIZE_HEIGHT,
  prizeBox,
  prizeNames,
  xOf,
} from './course';
import { Store } from './Store';
import { STRETCH, type ThingName } from './theme';
import { turning } from './turning';

/** The game puts a track 3 units ahead, and its camera where it shows the start from here. */
export const START = -12.4;
export const MODEL_AHEAD = 3;

/** After the finish the skater glides on, and then stands still where she looks back. */
export const GLIDE = 6;
const RIBBON = 3;
export const POSE = 1.26;

/** The sides of the track start behind the camera, and continue after the finish. */
const BEFORE = 8;
const BEHIND = 30;

type Things = Readonly<Record<ThingName, readonly Slot[]>>;

/** These fill a whole lane. The skater hits a thing at its place, and would be inside them by then. */
const SOLID: readonly HurdleKind[] = ['wall', 'fragile', 'long'];
/** She leans forward, so they also leave room for her head. */
const HEAD = 0.2;
/** How far a thing reaches from its place towards the skater. */
const frontOf = (thing: readonly Slot[]) =>
  Math.max(0, ...thing.flatMap(({ shape }) => shape.corners.map(({ place }) => place.z)));

/** The node that tells the run where a thing is hit. */
export const rangeOf = ({ x, y, z }: Box): NodeFile => ({
  name: 'range',
  children: [
    { name: 'size1', position: [x[0], y[0], -z[0]] },
    { name: 'size2', position: [x[1], y[1], -z[1]] },
  ],
});

export function trackModel(name: string, { length, hurdles, prizes, lesson }: Course, things: Things): ModelFile {
  const store = new Store();
  const show = (thing: ThingName) => store.show(thing, () => things[thing]);
  const along = (at: number) => START - at;
  const mark = (node: string, at: number): NodeFile => ({ name: node, position: [0, 0, along(at)] });
  const look = (thing: ThingName): NodeFile => ({ name: 'look', mesh: show(thing) });
  const setBack = (kind: HurdleKind) => (SOLID.includes(kind) ? -frontOf(things[kind]) - HEAD : 0);

  const roll = seeded(length * 7 + hurdles.length);
  const stretches = Array.from({ length: Math.ceil((BEFORE + length + GLIDE + BEHIND) / STRETCH) }, (_, i) => ({
    name: `stretch${i}`,
    position: [0, 0, along(i * STRETCH - BEFORE)],
    mesh: show(i % 2 === 0 || roll() < 0.3 ? 'sides1' : 'sides2'),
  }));
  return store.modelOf({
    name,
    children: [
      { name: 'sky', position: [0, 0, START], mesh: show('sky') },
      {
        name: 'scenery',
        children: [
          ...stretches,
          { name: 'start', position: [0, 0, along(0)], mesh: show('start') },
          { name: 'finish', position: [0, 0, along(length)], mesh: show('finish') },
        ],
      },
      {
        name: 'party',
        children: [{ name: 'party', position: [0, 0, along(length + GLIDE + POSE)], children: [look('stage')] }],
      },
      {
        name: 'zhangais',
        children: hurdles.map((hurdle) => ({
          name: hurdleNames[hurdle.kind],
          position: [xOf(hurdle), 0, along(hurdle.at)],
          children: [{ ...look(hurdle.kind), position: [0, 0, setBack(hurdle.kind)] }, rangeOf(boxes[hurdle.kind])],
        })),
      },
      {
        // Here a place in the group is the same as in the room, so that prizes pulled by a magnet end at the skater.
        name: 'rewardNodes',
        position: [0, 0, MODEL_AHEAD],
        children: prizes.map(({ kind, lane, at, y = PRIZE_HEIGHT }) => ({
          name: prizeNames[kind],
          position: [LANES[lane], y, along(at) - MODEL_AHEAD],
          children: [turning(show(kind)), rangeOf(prizeBox)],
        })),
      },
      mark('originPosNode', 0),
      mark('endPosNode', length),
      mark('particleEndPos', length + RIBBON),
      mark('endPosNode2', length + GLIDE),
      mark('endPosNode3', length + GLIDE + POSE),
      ...(lesson === undefined ? [] : [mark('guide2Node', lesson)]),
    ],
  });
}
