import { expect, test, vi } from 'vitest';
import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { plantInRecord } from '../../core/save/testing';
import { Mathf } from '../../core/tools/Mathf';
import { DAY } from '../../core/tools/seconds';
import { items, wait } from '../../data/testing';
import { startHub } from '../testing';
import { mgrGame } from './mgrGame';

const start = (tables: object = {}, isNewPlayer = true) => startHub([mgrGame], tables, isNewPlayer);

test("the fourth chip gives the staff, and later ones don't", () => {
  const { mItem } = start({ item_db: items({ 26003: {} }) });
  const results = Array.from({ length: 5 }, () => mgrGame.addItemChipCount('26003'));
  expect([results, mItem.getItemCount('26003')]).toEqual([[false, false, false, true, false], 1]);
});

test('dancing the same dance three times unlocks a character', () => {
  start();
  const joined = ['a', 'b', 'a', 'a'].map((dance) => {
    mgrGame.addRecordDanceCount(dance);
    return mgrGame.isContractUnlock(9);
  });
  expect([joined, mgrGame.getRecordDanceCount('a')]).toEqual([[false, false, false, true], 3]);
});

test('the plays of the day are restored the next day', () => {
  start();
  mgrGame.dollClothesChooseCount -= 1;
  mgrGame.zhenzhenLifeCountAd = 0;
  const counts = () => [
    mgrGame.dollClothesChooseCount,
    mgrGame.dollClothesChooseCountAd,
    mgrGame.zhenzhenLifeCount,
    mgrGame.zhenzhenLifeCountAd,
  ];
  start({}, false);
  expect(counts()).toEqual([1, 2, 2, 0]);
  wait(DAY);
  start({}, false);
  expect(counts()).toEqual([2, 2, 2, 1]);
});

test('on the hub the doll draws a suitable animation by weight, but not the same one again at once', () => {
  const panelmain = [
    { animId: 'never', weight: 0 },
    { animId: 'spin', weight: 3, cd: 30 },
    { animFuncName: 'playZaYang', weight: 1 },
    { animFuncName: 'fly', weight: 100 },
    { animId: 'tired', weight: 100, checkFunName: 'checkClassQueenIsAway' },
    { animId: 'newYear', weight: 100, checkFunName: 'checkNewYear1' },
  ];
  start({ ui_role_anim_db: { panelmain }, item_db: items({ cp_new_year_anim2: {} }) });
  const did: string[] = [];
  const avatar = { playAnimation: (id: string) => did.push(id), playZaYang: () => did.push('blink') };
  // Without "fly", which this doll cannot do, and the new year: 0 + 3 + 1 + 100.
  const draws = [3, 1, 4, 104];
  for (const [turn, draw] of draws.entries()) {
    const random = vi.spyOn(Mathf, 'random').mockImplementation((high = 1) => Math.min(draw, high));
    if (turn === 3) wait(31);
    mgrGame.playRandomAnim(avatar as unknown as RoleAvatar, 'panelmain');
    random.mockRestore();
  }
  expect(did).toEqual(['spin', 'blink', 'tired', 'tired']);
});

test('the doll shows no nails if the record is older than the nail game', () => {
  const tables = { ui_role_anim_db: { panelmain: [{ animId: 'nails', weight: 1, checkFunName: 'checkShowZhiJia' }] } };
  start(tables);
  plantInRecord({ KEY_ROLE_DATA: { contract: 1, state: 2, lastWakupTime: 0, unlockContracts: {} } });
  start(tables, false);
  const avatar = { playAnimation: vi.fn() };
  mgrGame.playRandomAnim(avatar as unknown as RoleAvatar, 'panelmain');
  expect(avatar.playAnimation).not.toHaveBeenCalled();
});
