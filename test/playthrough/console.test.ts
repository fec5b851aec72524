/** A developer uses the console and its keys, one after the other in the same game. */
import { expect, test } from 'vitest';
import { KEY } from '../../src/core/KEY';
import { HOUR } from '../../src/core/tools/seconds';
import type { TextInput } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { Game } from './Game';
import { wordsOn } from './onScreen';
import { enterHub } from './services';

const game = await enterHub();
Object.assign(game.inside._G, { H5_TEST: true });

/** Opens the console if it is closed, and presses the button with this name. */
function press(caption: string) {
  if (!game.playtest.isOpen('DebugMain')) game.pressKey(KEY.D, { ctrlKey: true });
  game.run(0.2);
  game.tap(`DebugMain/${caption}`);
  game.run(0.2);
}

test('only the right keys do something', () => {
  game.pressKey(KEY.C);
  game.pressKey(KEY.C, { ctrlKey: true, shiftKey: true });
  game.run(0.2);
  expect(game.playtest.isOpen('PanelDialog')).toBe(false);
  game.pressKey(KEY.C, { shiftKey: true });
  game.waitFor('PanelDialog');
  game.pressKey(KEY.F, { ctrlKey: true });
  game.run(1);
  expect(game.playtest.isOpen('PanelDialog')).toBe(false);
  game.pressKey(KEY.D, { ctrlKey: true });
  game.run(0.2);
  expect(game.playtest.isOpen('DebugMain')).toBe(true);
});

test('whoever closes screen after screen comes to the hub, and stays there', () => {
  game.playtest.close('DebugMain');
  game.goTo(JUMP_PANEL.MAKE_CLOTHES, 'PanelMakingClothes');
  for (let presses = 0; presses < 30; presses++) {
    game.pressKey(KEY.F, { ctrlKey: true });
    game.run(0.3);
  }
  expect(game.panels).toEqual(['PanelMain']);
});

test('the console shows the online parameters, but no passwords', () => {
  game.playtest.setParameters({ s_debug_menu_code: 'sesame', egg_count_max: 7 });
  game.playtest.open('DebugMain');
  game.run(0.2);
  const shown = wordsOn(game.find('DebugMain')!).join();
  expect(shown).toContain('egg_count_max:7');
  expect(shown).toContain('s_debug_menu_code:***');
});

test('constants of all types come back from their tables', () => {
  const { db } = game.inside;
  const before = { game: { ...db.game_cnf }, cop: { ...db.cop } };
  Object.assign(db.game_cnf, {
    daily_quest_count: 1,
    pai_shou_cost: [],
    szz_lottery_drop_id: '',
    part_lottery_drop_id: [],
  });
  Object.assign(db.cop, { egg_count_max: 5, b_item_get_to_bottom: true });
  press('更新配置');
  expect(db.game_cnf).toEqual(before.game);
  expect(db.cop).toEqual({ ...before.cop, egg_count_max: 5 });
});

test('a constant of an unknown type has no value, and those after it still get theirs', () => {
  const { db } = game.inside;
  const rows = db.get_cop_arr() as { name: string; type: string; value: string }[];
  const count = db.cop.egg_count_max;
  rows.unshift({ name: 'strange', type: 'X', value: '1' });
  db.cop.egg_count_max = 5;
  press('更新配置');
  rows.shift();
  expect([Reflect.get(db.cop, 'strange'), db.cop.egg_count_max]).toEqual([undefined, count]);
});

test('the checks of the tables find no mistakes', () => {
  press('验证数据');
  game.run(3);
});

test('a level opens by its number, and by nothing else', () => {
  const { mgrLevel } = game.registry;
  game.playtest.open('PanelTestInput');
  game.waitFor('PanelTestInput');
  const input = game.find('PanelTestInput/cc_textInput') as TextInput;
  const levels = ['', 'x8', '8.5', '-1', '9999', '8'].map((text) => {
    input.text = text;
    game.tap('PanelTestInput/cc_buttonOk');
    game.run(0.5);
    return mgrLevel.getLastLevel();
  });
  expect(levels).toEqual([0, 0, 0, 0, 0, 8]);
  game.waitFor('PanelTalk');
});

test('the clock turns as many times as it should', () => {
  game.playtest.open('PanelWaitTime', 2);
  game.waitFor('PanelWaitTime');
  game.run(0.5);
  expect(game.playtest.isOpen('PanelWaitTime')).toBe(true);
  game.run(1);
  expect(game.playtest.isOpen('PanelWaitTime')).toBe(false);
});

test('each of its days starts at once, and the next start is a new game', async () => {
  const hoursAhead = ({ inside }: Game) => Math.round((inside.Timer.time - inside.Timer.now) / HOUR);
  press('加快一天');
  press('加快一天');
  expect(hoursAhead(game)).toBe(48);
  expect(game.playtest.isOpen('DebugMain')).toBe(false);

  const again = await Game.startToTitle(game);
  expect(hoursAhead(again)).toBe(0);
  expect(again.registry.mgrLevel.getLastLevel()).toBe(0);
});
