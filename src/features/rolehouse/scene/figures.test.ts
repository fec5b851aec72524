/*
 * Plays through the life of an invited friend in a small house: she lands, takes a hat, eats, is
 * saved and leaves. The scene and the skeleton are loaded once, while the saved house and the
 * tables are set anew before each test, so a test can replace the tables or save without changing
 * the next one. Time only moves on when a test calls `step` or `passTime`, which lets some tests
 * act while a figure is still loading or jumping. The results are read from the nodes of the
 * house, and after saving from a second house opened from the record.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../../core/partly';
import { replaceMembers } from '../../../core/testing';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { passTime, step } from '../../../platform/testing';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HouseSpineNode } from './HouseSpineNode';
import { deleteRecord } from './savedHouse';
import { carry, hold, house, letGo, loadScenes, openHouse, part, setTables } from './testing';

const HOUSE = 'House_TEST';
const FILE = 'res/spine/q_cat.sk';

/**
 * The bone "tou" points up, 200 above the root, and is one of the bones that turn their slot.
 */
const cat = {
  format: 'skeleton-1',
  bones: [{ name: 'root' }, { name: 'tou', parent: 'root', y: -200, rotation: -90 }],
  slots: [{ name: 'head', bone: 'tou', show: null }],
  skins: { normal: {} },
  animations: ['idle', 'eat'].map((name) => ({ name, duration: 1 })),
};

beforeAll(() => {
  const things = [part('floor', [384, 1024], [768, 200]), part('hat', [200, 900])];
  loadScenes({ [HOUSE]: house(HOUSE, things) }, { [FILE]: cat });
});
beforeEach(() => {
  deleteRecord(HOUSE);
  // meetParts leaves out locked parts, so here every part counts as unlocked.
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  setTables(HOUSE, {
    floor: { friend: ['nothing'] },
    hat: { bDrag: true },
    friend: { bDrag: true, guadian: ['tou', '60'], hat: ['put', 'center_tou', 'anim', 'eat'] },
  });
  // Whatever id is asked for, such as "cat", leads to the skeleton above.
  Object.assign(db, { get_spine_db: () => ({ skeletonData: FILE }) });
});

test('a friend is put down, gets a hat and eats, and is still there with it the next time', () => {
  const commit = vi.fn();
  // Playing "eat" outside a stage commits a goal, so the model is replaced by one that records the
  // call.
  models.mGoal = partly({ commit });
  const sendMsgKey = vi.spyOn(mgrGuide, 'sendMsgKey');

  const center = openHouse(HOUSE);
  const friend = center.createRole('friend', 'cat')!;
  friend.pos(384, 500);
  passTime(0.1);
  step(0.1);
  hold([288, 450], [288, 950]);
  letGo([288, 950]);
  expect(friend.parent).toBe(center.housePartRoot);
  const head = center.findChildByName('tou')!;
  // At a figure scale of 0.5, the bone is 100 above her feet. In a part of 100 by 130 this gives x
  // = 100 / 2 = 50 and y = 130 - 100 = 30. The bone's -90 degrees plus the 90 that followBone adds
  // give 0.
  expect([head.x, head.y, head.rotation].map(Math.round)).toEqual([50, 30, 0]);

  carry(center, 'hat', 'tou');
  expect(center.findChildByName('hat')!.parent).toBe(head);
  expect(commit).toHaveBeenCalledExactlyOnceWith('ROLE_HOUSE', 1, 'eat');
  expect(sendMsgKey).toHaveBeenCalledExactlyOnceWith('ROLE_HOUSE_EAT');
  center.saveData();
  center.dispose();

  const again = openHouse(HOUSE);
  const slots = again.findChildByName('friend')!.children.filter(({ name }) => name === 'tou');
  // The saved slot must be found by its name and used again. A second "tou" would show up here as
  // another, empty list.
  expect(slots.map(({ children }) => children.map(({ name }) => name))).toEqual([['hat']]);
  const guest = again.findChildBySpineRes('q_cat.sk')!;
  expect(guest.views.spineList[0]!.curAnimName).toBe('eat');

  // When the friend leaves, her hat falls. Nothing takes it here, so it goes to its first place.
  again.removeChildBySpineRes('q_cat.sk');
  expect(again.findChildByName('friend')).toBeNull();
  step(2);
  const hat = again.findChildByName('hat')!;
  expect([hat.parent, hat.x, hat.y]).toEqual([again.housePartRoot, 200, 900]);
});

test('a friend who is still jumping in when the house closes is there the next time', () => {
  const center = openHouse(HOUSE);
  center.createRole('friend', 'cat')!.pos(384, 500);
  step(0.1);
  // Only a short step has passed since she was created, so she is saved before she has landed.
  center.saveData();
  center.dispose();
  expect(openHouse(HOUSE).findChildBySpineRes('q_cat.sk')).not.toBeNull();
});

test('a friend who loses her seat stands up', () => {
  // In these tables only `touchUpEvent` names "idle", so the change from "eat" must come from
  // there.
  setTables(HOUSE, { floor: {}, hat: {}, friend: { bDrag: true, touchUpEvent: ['anim', 'idle'] } });
  const center = openHouse(HOUSE);
  const friend = center.createRole('friend', 'cat')!;
  step(0.1);
  friend.views.playAnim('eat');
  center.letFall(friend);
  step(0.1);
  expect(friend.views.spineList[0]!.curAnimName).toBe('idle');
});

test('a figure that is still loading is saved with its animation', () => {
  const figure = new HouseSpineNode('res/spine/late.sk');
  figure.play('sleep', false);
  figure.setTimeScale(2);
  // The record has the path without "res/spine/", as makeFigure puts that in front again.
  expect(figure.record).toEqual({ res: 'late.sk', anim: 'sleep', loop: false, speed: 2 });
  figure.destroy();
});

test('a friend whose file is still loading does what she was told last', () => {
  const friend = openHouse(HOUSE).createRole('friend', 'cat')!;
  // No time has passed since she was created, so this comes before her file is ready and has to be
  // remembered until then.
  friend.views.playAnim('eat');
  step(0.1);
  expect(friend.views.spineList[0]!.curAnimName).toBe('eat');
});
