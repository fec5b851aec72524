import { beforeEach, expect, test } from 'vitest';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { parts, startWardrobe, types } from '../../avatar/testing';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { NestedMenu, type RootMenu, type TypeMenu } from '../menu/NestedMenu';
import { RoomLook } from '../RoomLook';
import { PartTrials } from './PartTrials';

const ids = Array.from({ length: 20 }, (_, index) => `part${index}`);

/** Scores rise with the index; the player has the last one. */
function listOf(look: RoomLook): TypeMenu {
  const menu: TypeMenu = new NestedMenu('dresses', 12);
  for (const [score, partId] of ids.entries()) {
    const data = { partId, score, owned: look.isOwned(partId), bTryStage: false, bAdv: false, bTuiJian: false };
    menu.addMenu(new NestedMenu(partId, data));
  }
  return menu;
}
let isAdReady = true;
beforeEach(() => {
  const tables = {
    part_type_db: types({ 12: '' }),
    item_db: parts(Object.fromEntries(ids.map((id) => [id, { gid: 12 }]))),
  };
  startWardrobe(tables).mItem.addItem('part19', 1);
  isAdReady = true;
  replaceMembers(mgrAdv, { getActive: () => isAdReady, checkActive: () => false, statisVideoShow() {} });
  registry.mgrPowerTest = partly({ isPowerPart: (partId: string) => partId === 'part18' });
});

function enter(roomType: RoomType) {
  const look = new RoomLook(roomType, {});
  const trials = new PartTrials(look);
  trials.refresh();
  const root: RootMenu = new NestedMenu('root', null);
  const menu = root.addMenu(listOf(look));
  trials.placeMarks(menu.children);
  const marked = () => menu.children.filter(({ data }) => data.bAdv);
  return { trials, root, menu, marked };
}
const recommended = ({ children }: TypeMenu) => children.flatMap(({ data }) => (data.bTuiJian ? data.partId : []));

test('everything the player lacks can be tried, and in a level the best part is recommended, owned or not', () => {
  const level = enter(ROOM_TYPE.client);
  expect([level.marked().length, recommended(level.menu)]).toEqual([18, ['part19']]);
  const free = enter(ROOM_TYPE.free);
  expect([free.marked().length, recommended(free.menu)]).toEqual([18, []]);
  isAdReady = false;
  expect(enter(ROOM_TYPE.client).marked()).toEqual([]);
});

test('on a day of free trials everything can be tried, without limit and without ads', () => {
  for (let ads = 0; ads < 4; ads++) mgrPart.addFreeTryPartAdvCount();
  isAdReady = false;
  const { trials, root, marked } = enter(ROOM_TYPE.free);
  const tried = marked().slice(0, 5);
  for (const entry of tried) trials.lend(entry, root);
  expect(marked()).toHaveLength(13);
});

test('after three ads no list offers any more trials, however long it is', () => {
  const { trials, root, menu, marked } = enter(ROOM_TYPE.free);
  const tried = marked().slice(0, 3);
  const offersLeft = tried.map((entry) => {
    trials.onWatched(entry.data.partId, () => trials.lend(entry, root));
    return marked().length;
  });
  expect([offersLeft, tried.every(({ data }) => data.owned)]).toEqual([[17, 16, 0], true]);
  expect(menu.children.slice(0, 5).map(({ name }) => name)).toEqual(
    expect.arrayContaining(tried.map(({ name }) => name)),
  );
});
