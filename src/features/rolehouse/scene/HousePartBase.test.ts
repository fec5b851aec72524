/*
 * Plays finger touches on parts in small made-up houses and checks what comes of them. The scenes
 * are loaded once, the tables are set again before each test, and a test that needs other rows
 * sets them before it opens its house. Results are mostly read from the node tree: a carried part
 * hangs in `houseTopNode`, a landed one in the house or in a container. The test of the turning
 * views needs no house and works on `PartViews` directly.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { ItemInfo } from '../../../contracts/shared';
import { partly } from '../../../core/partly';
import { Timer } from '../../../core/Timer';
import { replaceMembers } from '../../../core/testing';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { stage } from '../../../platform';
import { pointer, step, tap } from '../../../platform/testing';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HouseLogicNode } from './HouseLogicNode';
import type { HousePartBase } from './HousePartBase';
import { PartViews } from './PartViews';
import { deleteRecord } from './savedHouse';
import { carryTo, container, hold, house, letGo, loadScenes, middleOf, openHouse, part, setTables } from './testing';

const HOUSE = 'House_TEST';

const PANTRY = 'House_PANTRY';
const pantry = () => [
  part('tray', [400, 800], [300, 100], [container('top', [0, 60], [300, 40])]),
  part('toy', [200, 900]),
  part('ball', [600, 900]),
];

beforeAll(() => {
  const toy = part('toy', [300, 900]);
  loadScenes({ [HOUSE]: house(HOUSE, [toy]), [PANTRY]: house(PANTRY, pantry()) });
});
// A saved record would bring the toy back with its old place and state, so it is deleted before
// the house opens again.
beforeEach(() => {
  deleteRecord(HOUSE);
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  setTables(HOUSE, { toy: { bDrag: true } });
});

test('a tap on a locked part only asks for its ad, and a swipe over it does nothing', () => {
  const locked = { house_part_adv_db: { toy: { id: 'toy', name: '球', advCount: 1 } }, adv_db: {} };
  setTables(HOUSE, { toy: { bDrag: true } }, undefined, locked);
  const isPartUnlock = vi.fn(() => false);
  replaceMembers(mgrRoleHouse, {
    isPartUnlock,
    isShowEffect: () => false,
    statistics() {},
  });
  vi.spyOn(mgrAdv, 'getActive').mockReturnValue(true);
  const ask = vi.spyOn(mgrAdv, 'dispatchAdv').mockReturnValue(true);
  const center = openHouse(HOUSE);
  const toy = center.findChildByName('toy') as HousePartBase;
  const place = middleOf(center, 'toy');
  // With a living tag, `touchDown` returns before `pickUp`, so the toy keeps its parent. The
  // release is much further than 50 from the press, which is too far for a tap on the tag.
  hold(place, [400, 400]);
  expect(toy.parent).toBe(center.housePartRoot);
  letGo([400, 400]);
  // She stops a gliding house.
  pointer('down', ...place);
  step(0);
  // The finger has not moved here, so the distance would pass as a tap. Only `isMeant` of the
  // release can hold the ad back.
  stage.endTap();
  letGo(place);
  expect(ask).not.toHaveBeenCalled();
  tap(...place);
  expect(ask.mock.calls.map(([point, part]) => [point, part])).toEqual([['house_part_unlock', 'toy']]);

  isPartUnlock.mockReturnValue(true);
  // `onStart` has already looked at the lock when the house opened, so the tag has to be checked
  // again after the unlocking.
  toy.tags.checkAdvState();
  expect(toy.tags.advTag).toBeNull();
  hold(place, [400, 400]);
  expect(toy.parent).toBe(center.houseTopNode);
  letGo([400, 400]);
});

// An x of 5 is within the 10 at the side that count as leaving the canvas. At 300, only a
// cancelled touch lets go, because it leaves no finger in `touches`.
test.each([
  { end: 'leave', x: 5, isLetGo: true },
  { end: 'leave', x: 300, isLetGo: false },
  { end: 'cancel', x: 300, isLetGo: true },
] as const)('a touch that ends with $end at x $x lets go: $isLetGo', ({ end, x, isLetGo }) => {
  const center = openHouse(HOUSE);
  hold(middleOf(center, 'toy'), [x, 500]);
  pointer(end, x, 500);
  step(1);
  // The lookup does not find a part that is still carried, so finding the toy shows that it was
  // released.
  expect(center.findChildByName('toy') !== null).toBe(isLetGo);
  pointer('up', x, 500);
  step(1);
});

test('what was put down last is in front of what lay there', () => {
  const takes = { toy: ['put', 'on'], ball: ['put', 'on'] };
  setTables(PANTRY, { toy: { bDrag: true }, ball: { bDrag: true }, tray: takes });
  const center = openHouse(PANTRY);
  // The toy comes a second time to show that it gets in front of the ball, although it had been on
  // the tray before.
  for (const name of ['toy', 'ball', 'toy']) {
    carryTo(center, name, [400, 765]);
    expect(center.findChildByName('top')!.children.at(-1)!.name).toBe(name);
  }
});

test('what a quick finger carries lands where the finger is lifted', () => {
  setTables(PANTRY, { ball: { bDrag: true }, tray: { ball: ['put', 'on'] } });
  const center = openHouse(PANTRY);
  pointer('down', ...middleOf(center, 'ball'));
  step(0);
  // A carried part covers only a fifth of its distance per frame, so it is still behind when the
  // finger is lifted. `touchUp` closes the gap before it looks for a container.
  for (const x of [540, 480, 420]) {
    pointer('move', x, 765);
    step(0.03);
  }
  letGo([400, 765]);
  expect(center.findChildByName('top')!.children.map(({ name }) => name)).toEqual(['ball']);
});

test('views turn in the direction of the drag when the part has moved far enough', () => {
  const views = new PartViews(true);
  const view = new HouseLogicNode();
  views.addView(view);
  // Moves in one direction add up, and a change of direction starts anew: -5 and -20 make -25,
  // which is too little, and -10 more turns the view. Then 29 is too little, and 1 more turns it
  // back.
  const sides = [20, -5, -20, -10, 29, 1].map((way) => {
    views.tryFlipView(way);
    return view.scaleX;
  });
  expect(sides).toEqual([1, 1, 1, -1, -1, 1]);
});

test('a lucky find falls out only once in a while, and the player has it at once', () => {
  Object.assign(db.cop, { role_house_trigger_cat_ratio: 100, role_house_trigger_cat_cd: 30 });
  vi.spyOn(mgrAlert, 'playItemToCurrency').mockReturnValue(null);
  vi.spyOn(PanelDialogCat, 'tryOpenPanel').mockReturnValue();
  vi.spyOn(mgrAlert, 'alertSingleItem').mockReturnValue();
  const give = vi.fn((find: ItemInfo) => find);
  models.mItem = partly({ give });
  const center = openHouse(HOUSE);
  Timer.updateTime();
  // The taps come at 0, 10 and 20 seconds, and the clock ends at 45. The next tap is only 25
  // seconds after the last one but 45 after the find, so refused taps must not restart the pause
  // of 30.
  for (const seconds of [10, 10, 25]) {
    tap(...middleOf(center, 'toy'));
    step(seconds);
    Timer.updateTime();
  }
  expect(give).toHaveBeenCalledTimes(1);
  tap(...middleOf(center, 'toy'));
  expect(give).toHaveBeenCalledTimes(2);
});
