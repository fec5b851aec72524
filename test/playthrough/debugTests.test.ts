/** The developers' screens for quests, items, levels, guides, stories and figures. */
import { expect, test } from 'vitest';
import type { AnyPanel } from '../../src/start/Sample';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { enterHub } from './services';

async function open(panel: AnyPanel, earlier?: Game) {
  const game = await enterHub(earlier);
  game.openSample(panel);
  game.run(0.5);
  const press = (...names: string[]) => {
    for (const name of names) {
      game.tap(`${panel}/${name}`);
      game.run(0.2);
    }
  };
  const enterCount = (count: string) => Object.assign(game.find(`${panel}/count`)!, { text: count });
  return { game, press, enterCount };
}

test('a quest is accepted, advanced, completed and collected by hand', async () => {
  const { game, press, enterCount } = await open('DebugQuest');
  const QUEST = '[1201]:[完成3次客人的委托]';
  const state = () => game.textOf('DebugQuest/info').replace('[1201][完成3次客人的委托] - ', '');
  press(QUEST, '取消任务', '做任务');
  expect(state()).toBe('[empty][empty]');
  press('接任务', '做任务');
  expect(state()).toBe('[UPDATABLE][1/3]');
  enterCount('x');
  press('做任务');
  enterCount('-1');
  press('做任务');
  expect(state()).toBe('[UPDATABLE][0/3]');
  press('提交任务');
  expect(state()).toBe('[FAIL][-1/3]');
  press('接任务', '直接完成');
  expect(state()).toBe('[COMMITABLE][-1/3]');
  press('提交任务', '直接完成');
  expect(state()).toBe('[FINISHED][-1/3]');
  game.run(1);

  const later = await open('DebugQuest', game);
  later.press(QUEST);
  expect(later.game.textOf('DebugQuest/info')).toContain('[FINISHED]');
});

test('an item is added and removed by hand, and its list shows the count at once', async () => {
  const { game, press, enterCount } = await open('DebugItem');
  const diamonds = game.count(CURRENCY.diamond);
  const row = (count: number) => `[1000]钻石    ${count}`;
  press('货币', row(diamonds));
  enterCount('7');
  press('添加物品', row(diamonds + 7));
  enterCount(`-${diamonds + 8}`);
  press('添加物品', row(diamonds + 7));
  enterCount('-7');
  press('添加物品', row(diamonds));
});

test('a developer chooses a level, a guide and a story', async () => {
  const { game, press } = await open('DebugLevel');
  press('20');
  expect([game.registry.mgrLevel.getLastLevel(), game.playtest.isOpen('DebugLevel')]).toEqual([19, false]);

  game.playtest.allowGuides();
  game.openSample('DebugGuide');
  game.run(0.5);
  game.tap('DebugGuide/ENTER_MAIN');
  game.run(0.2);
  game.tap('DebugGuide/移除');
  game.run(0.2);
  game.tap('DebugGuide/开始');
  expect(game.registry.mgrGuide.getCurGuideId()).toBe('ENTER_MAIN');
  game.playtest.skipTutorial();
  game.run(1);

  game.playtest.open('DebugCinema');
  game.until(() => game.playtest.isOpen('DebugList'));
  game.run(0.5);
  game.tap('DebugList/diy_1');
  game.run(0.2);
  game.tap('DebugList/确定');
  game.until(() => game.playtest.isOpen('vCinemaDialog'));
  game.run(3);
});

test('a figure goes from its last frame to its first, and its animations are known at once', async () => {
  const { game, press } = await open('DebugSpine');
  const frame = () => game.textOf('DebugSpine/frame');
  press('后一帧');
  expect(frame()).toBe('帧数异常.');
  press('cartoon');
  game.run(1);
  press('idle');
  const [, last] = /^0\/(\d+)$/.exec(frame())!;
  press('前一帧');
  expect(frame()).toBe(`${last}/${last}`);
  press('后一帧', '后一帧', '创建袖标');
  expect(frame()).toBe(`1/${last}`);
  press('cartoon1', 'cartoon', 'idle');
  expect(frame()).toBe(`0/${last}`);
});
