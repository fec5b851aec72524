/** The hand of the nail shop: what is on it follows its model, nail by nail. */
import { beforeAll, expect, test } from 'vitest';
import { nailPlaces, ringPlaces } from '../../content/manicure/hand';
import type { ManicureAvatar } from '../../src/features/craft/manicure/hand/ManicureAvatar';
import type { sManicureAvatar } from '../../src/features/craft/manicure/hand/sManicureAvatar';
import type { XY } from '../../src/platform';
import { MPartType } from '../../src/tables/manicure';
import type { Game } from './Game';
import { enterHub } from './services';

const { SHAPE, VARNISH, NAIL_DECORATION, RING, HAND_DECORATION } = MPartType;
const MIDDLE = 3;

let game: Game;
let model: sManicureAvatar;
let hand: ManicureAvatar;
const put = (partType: number, index: number, partId: number, worldPosition?: XY) => {
  model.onCmd('CMD_AVATAR_PART_REPLACE', { partType, index, partId });
  hand.onCmd('CMD_AVATAR_PART_REPLACE', { partType, index, partId, worldPosition });
  game.run(1);
};
const shownAt = (partType: number, index: number) => hand.getPart(partType, index).nodes[0];
const onStage = ({ x, y }: XY) => hand.node.localToGlobal({ x, y });

beforeAll(async () => {
  game = await enterHub();
  const { ManicureAvatar, sManicureAvatar } = game.inside;
  model = new sManicureAvatar();
  hand = new ManicureAvatar({ structAvatar: model });
  hand.create(() => hand.refreshAll());
  game.until(() => !!shownAt(SHAPE, MIDDLE));
  game.stage.addChild(hand.node).pos(300, 500);
});

test('another shape has new nails with their varnish, and keeps the ring', () => {
  put(VARNISH, MIDDLE, 2001);
  put(RING, 4, 5001);
  const before = [shownAt(VARNISH, MIDDLE), shownAt(RING, 4)];
  for (const slot of [1, 2, 3, 4, 5]) {
    model.onCmd('CMD_AVATAR_PART_REPLACE', { partType: SHAPE, index: slot, partId: 1003 });
  }
  put(SHAPE, 1, 1003);
  expect(before.map((node) => node?.destroyed)).toEqual([true, false]);
  expect([shownAt(VARNISH, MIDDLE)?.skin, shownAt(RING, 4)]).toEqual(['res/mpart/2001.png', before[1]]);
});

test('a jewel flies to its nail and lies there as if it had never been anywhere else', () => {
  put(NAIL_DECORATION, 2, 4001);
  const { x, y, rotation, scaleX } = shownAt(NAIL_DECORATION, 2)!;
  put(NAIL_DECORATION, 2, 4002, { x: 10, y: 10 });
  const landed = shownAt(NAIL_DECORATION, 2)!;
  expect([landed.x, landed.y, landed.rotation, landed.scaleX]).toEqual([x, y, rotation, scaleX]);
});

test('hints appear only in empty slots, one in each', () => {
  const hint = (index: number) =>
    hand.onCmd('CMD_AVATAR_PART_HINT_SHOW', { partType: NAIL_DECORATION, index, partId: 4003 });
  for (const index of [2, 5, 5]) hint(index);
  expect([2, 5].map((index) => hand.getPart(NAIL_DECORATION, index).hintNodes.length)).toEqual([0, 1]);
});

test('things go to the nail, the finger or the hand on which they are dropped', () => {
  for (const [finger, nail] of nailPlaces.entries()) {
    expect(hand.clacHitPartIndex(VARNISH, onStage(nail))).toBe(finger + 1);
  }
  expect(hand.clacHitPartIndex(VARNISH, onStage({ x: 0, y: -200 }))).toBeNull();
  expect(hand.clacHitPartIndex(RING, onStage(ringPlaces[3]!))).toBe(4);
  const heights = [-100, -500].map((y) => hand.calcNearestIndex(HAND_DECORATION, onStage({ x: 0, y }))[0]);
  expect(heights).toEqual([1, null]);
});

test('a new varnish replaces the old one when it is submitted', () => {
  const place = { partType: VARNISH, index: MIDDLE };
  hand.onCmd('CMD_AVATAR_DRAW_MODE_BEGIN', { ...place, dstPartId: 2002 });
  hand.drawLine(onStage(nailPlaces[2]!), onStage({ x: nailPlaces[2]!.x, y: nailPlaces[2]!.y + 30 }));
  expect(shownAt(VARNISH, MIDDLE)?.skin).toBe('res/mpart/2001.png');
  hand.onCmd('CMD_AVATAR_DRAW_MODE_SUBMIT', place);
  expect(shownAt(VARNISH, MIDDLE)?.skin).toBe('res/mpart/2002.png');
});
