import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import {
  PETID_NAME_MAP as PET,
  ROLEIDX_NAME_MAP as ROLE,
  STAFFID_NAME_MAP as STAFF,
} from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { items, startData } from '../../data/testing';
import { mgrGame } from '../../hub/game/mgrGame';
import { CURRENCY } from '../../tables/items';
import { CONTRACT_TYPE, type RoleContractRow } from '../../tables/roles';
import { mgrCollect } from './mgrCollect';
import { mgrPet } from './pets/mgrPet';

const unlocked = new Set<number>();
let tests: Record<number, number>;
replaceMembers(mgrGame, {
  isContractUnlock: (index) => unlocked.has(index),
  contractUnlock: (index) => void unlocked.add(index),
});

const GEM = 'jgz_gemstone';
const SUIT = ['19067', '20067', '18067', '23067', '21067', '25067'];
const CHIPS: Readonly<Record<number, string>> = {
  [ROLE.TGZ]: 'tgz_chip',
  [ROLE.NH]: 'ningheng_chip',
  [ROLE.JGZ]: GEM,
  [ROLE.RX]: 'ruanxiao_key',
  [ROLE.ZSY]: 'zou_song_yi_chip',
};
const MORE = ['zou_son_yi_chip', 'beautiful_rabbit_chip', 'pet_bear_energy', 'kecen_staves_chip', 'alzs_chip'];

const role = (idx: string, chipId: string) =>
  partly<RoleContractRow>({ contractIdx: Number(idx), type: CONTRACT_TYPE.doll, chipId, unlockTestCount: 6 });
const add = (itemId: string, count: number) => models.mItem.addItem(itemId, count);
const parts = () => SUIT.filter((id) => models.mItem.isOwned(id)).length;

beforeEach(() => {
  unlocked.clear();
  tests = {};
  const ids = [...Object.values(CHIPS), ...MORE, ...SUIT, ...Object.values(STAFF)];
  startData({
    role_contract_db: Object.fromEntries(Object.entries(CHIPS).map(([idx, chipId]) => [idx, role(idx, chipId)])),
    item_db: items({
      ...Object.fromEntries(ids.map((id) => [id, {}])),
      beautiful_rabbit_chip: { sellItemId: CURRENCY.diamond, sellPrice: 25 },
      [CURRENCY.diamond]: {},
    }),
  });
  registry.mgrRoleTest = partly({
    getRoleTestedCount: (idx) => tests[idx] ?? 0,
    addRoleTestedCount: (idx) => {
      tests[idx] = (tests[idx] ?? 0) + 1;
    },
  });
  mgrPet.onload();
  mgrCollect.start();
});

test('each chip brings its garment, and the last one brings the character', () => {
  expect(mgrCollect.giveChipOfRole(ROLE.JGZ)).toEqual([
    { itemId: SUIT[0], count: 1 },
    { itemId: GEM, count: 1 },
  ]);
  // A present of several chips has no dialog, but brings the same.
  add(GEM, 4);
  expect([parts(), unlocked.has(ROLE.JGZ)]).toEqual([5, false]);
  expect(mgrCollect.giveChipOfRole(ROLE.JGZ)).toHaveLength(2);
  expect([parts(), unlocked.has(ROLE.JGZ), mgrCollect.giveChipOfRole(ROLE.JGZ)]).toEqual([6, true, null]);
});

test('a character who is already there needs no chips, however few the player has', () => {
  add('zou_son_yi_chip', 4);
  expect([unlocked.has(ROLE.ZSY), mgrCollect.lacksChipsOfRole(ROLE.ZSY)]).toEqual([true, false]);
  expect([mgrCollect.giveChipOfRole(ROLE.ZSY), models.mItem.getItemCount('zou_song_yi_chip')]).toEqual([null, 0]);
});

test('a present that is a chip of a friend who has come turns into diamonds', () => {
  const present = { itemId: 'beautiful_rabbit_chip', count: 1 };
  const gains = Array.from({ length: 5 }, () => models.mItem.give(present));
  expect(gains).toEqual([...Array(4).fill(present), { itemId: CURRENCY.diamond, count: 25 }]);
  expect(mgrPet.isOwned('tuzi')).toBe(true);
  expect([present.itemId, CURRENCY.diamond].map((id) => models.mItem.getItemCount(id))).toEqual([4, 25]);
});

test('an item that is only the picture of a chip still adds the real one', () => {
  add('tgz_chip', 2);
  add('ningheng_chip', 3);
  expect(tests).toEqual({ [ROLE.TGZ]: 2 });
});

test('pets and staves also come with their last chip, unless they must still be paid for', () => {
  add('beautiful_rabbit_chip', 4);
  add('pet_bear_energy', 4);
  add('ruanxiao_key', 5);
  add('kecen_staves_chip', 5);
  expect(models.mItem.isOwned(STAFF.KCFZ)).toBe(false);
  mgrCollect.giveChipOfStaff(STAFF.KCFZ);
  add('alzs_chip', 4);
  expect([STAFF.KCFZ, STAFF.ALZS].map((id) => models.mItem.isOwned(id))).toEqual([true, false]);
  expect([mgrPet.isPetAdUnlocked('tuzi'), mgrPet.isPetAdUnlocked('wymx')]).toEqual([true, false]);
  expect([unlocked.size, mgrCollect.lacksChipsOfPet(PET.WYMX), mgrCollect.lacksChipsOfRole(ROLE.RX)]).toEqual([
    0,
    false,
    false,
  ]);
});

test('an old save that has all chips gets what they should have brought', () => {
  mgrCollect.stopProcMsg();
  add(GEM, 6);
  add('kecen_staves_chip', 6);
  add('beautiful_rabbit_chip', 4);
  tests[ROLE.NH] = 6;
  expect([parts(), unlocked.size]).toEqual([0, 0]);
  mgrCollect.start();
  expect([parts(), [...unlocked]]).toEqual([6, [ROLE.NH, ROLE.JGZ]]);
  expect([models.mItem.getItemCount(STAFF.KCFZ), mgrPet.isPetAdUnlocked('tuzi')]).toEqual([1, true]);
  mgrCollect.start();
  expect(models.mItem.getItemCount(STAFF.KCFZ)).toBe(1);
});
