import { beforeEach, expect, test } from 'vitest';
import { FileRecord } from '../../../core/save/FileRecord';
import { replaceMembers } from '../../../core/testing';
import { PET_STATE } from '../../../data/constants/collectIds';
import { startData } from '../../../data/testing';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrPet } from './mgrPet';
import { SAVED } from './saved';

const HER = 3;
const ANOTHER = 5;
const { LOCKED, HIDE, SHOW } = PET_STATE;

replaceMembers(mgrGame, { contractIndex: HER });
beforeEach(() => {
  startData({});
  mgrPet.onload();
});

test('only one pet is shown, beside one character; everything that was won is still there after a restart', () => {
  expect([mgrPet.getPetState(HER), mgrPet.isShow()]).toEqual([LOCKED, false]);
  mgrPet.call();
  mgrPet.call(ANOTHER, 'wymx');
  expect([mgrPet.getPetState(HER), mgrPet.getPetState(ANOTHER, 'wymx'), mgrPet.isShow('wymx')]).toEqual([
    HIDE,
    SHOW,
    false,
  ]);
  mgrPet.call(undefined, 'tuzi');
  mgrPet.unlock(undefined, 'dndh');
  mgrPet.setPetAdUnlocked('tuzi');
  mgrPet.onload();
  expect([mgrPet.isShow('tuzi'), mgrPet.isShow('dndh'), mgrPet.getPetState(HER, 'dndh')]).toEqual([true, false, HIDE]);
  expect([mgrPet.isPetAdUnlocked('tuzi'), mgrPet.isPetAdUnlocked('dndh')]).toEqual([true, false]);
  mgrPet.hide();
  expect(mgrPet.isShow('tuzi')).toBe(false);
});

test('an old record only knows the deer', () => {
  startData({});
  FileRecord.setData(SAVED.pets_data, { [HER]: SHOW });
  mgrPet.onload();
  expect(mgrPet.isShow()).toBe(true);
  expect(Object.keys(FileRecord.getData(SAVED.pets_data_new)!)).toHaveLength(6);
});
