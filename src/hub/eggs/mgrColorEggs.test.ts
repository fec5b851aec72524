import { beforeEach, expect, test } from 'vitest';
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { byId, drop, items, wait } from '../../data/testing';
import { step } from '../../platform/testing';
import { type ColorEggRow, EGGS_TYPE } from '../../tables/progress';
import { startHub } from '../testing';
import { mgrColorEggs } from './mgrColorEggs';

const { HUAI_BIAO, MIAN_JU, YI_KE_FU, ZUO_QI1 } = COLOR_EGGS_QUEST;
const SECOND_TIME = 30;

const egg = (id: string, order: number, gid: number): ColorEggRow => ({
  id,
  order,
  gid,
  name: '',
  goals: [id],
  dropId: 'egg',
  colorEggGetTime: 0,
  colorEggGetTime2: SECOND_TIME,
});
const EGGS = [
  egg(HUAI_BIAO, 3, EGGS_TYPE.SHOE),
  egg(MIAN_JU, 1, EGGS_TYPE.SHOE),
  egg(YI_KE_FU, 2, EGGS_TYPE.SHOE),
  egg(ZUO_QI1, 0, EGGS_TYPE.PET),
];
const goal = (id: string) => ({ id, actionId: 'EGG_STEP', targetId: `of ${id}`, value: 2, type: 'min' }) as const;

const tables = {
  item_db: items({ shell: {} }),
  drop_db: { egg: drop('egg', ['shell', 1]) },
  goal_db: byId(...EGGS.map(({ id }) => goal(id))),
  quest_db: {},
  color_egg_db: byId(...EGGS),
};
beforeEach(() => void startHub([mgrColorEggs], tables));

test('the eggs of a kind are in order, and the wall opens when the first one is accepted', () => {
  expect(mgrColorEggs.getAllQuest(EGGS_TYPE.SHOE)).toEqual([MIAN_JU, YI_KE_FU, HUAI_BIAO]);
  expect(mgrColorEggs.hasAwardEgg(EGGS_TYPE.CLASS)).toBe(false);
  expect(mgrColorEggs.isShoeColorEggEnable()).toBe(false);
  mgrColorEggs.accept(YI_KE_FU);
  expect(mgrColorEggs.isShoeColorEggEnable()).toBe(true);
});

test('an egg pays once, when its steps have been found, and trying too early does no harm', () => {
  mgrColorEggs.accept(HUAI_BIAO);
  const find = () => models.mGoal.commit('EGG_STEP', 1, `of ${HUAI_BIAO}`);
  find();
  expect([mgrColorEggs.commit(HUAI_BIAO), mgrColorEggs.isOpened(HUAI_BIAO)]).toEqual([undefined, true]);
  find();
  expect([mgrColorEggs.hasAwardEgg(EGGS_TYPE.SHOE), mgrColorEggs.commit(HUAI_BIAO)?.length]).toEqual([true, 1]);
  expect([mgrColorEggs.commit(HUAI_BIAO), mgrColorEggs.commit(HUAI_BIAO, true)]).toEqual([undefined, undefined]);
  expect([models.mItem.getItemCount('shell'), mgrColorEggs.isFinished(HUAI_BIAO)]).toEqual([1, true]);
});

test('an opened egg ripens by itself, and takes longer the next time', () => {
  mgrColorEggs.accept(HUAI_BIAO);
  mgrColorEggs.startTimer(HUAI_BIAO);
  step(1.1);
  expect(mgrColorEggs.isAward(HUAI_BIAO)).toBe(true);
  mgrColorEggs.commit(HUAI_BIAO);

  models.mQuest.accept(HUAI_BIAO);
  mgrColorEggs.startTimer(HUAI_BIAO);
  wait(SECOND_TIME - 2);
  step(1.1);
  expect(mgrColorEggs.isOpened(HUAI_BIAO)).toBe(true);
  wait(3);
  step(1.1);
  expect(mgrColorEggs.isAward(HUAI_BIAO)).toBe(true);
});
