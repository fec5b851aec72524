/** A developer reads and edits the events of a house, and saves them. */
import { expect, test, vi } from 'vitest';
import { KEY } from '../../src/core/KEY';
import type { HouseEventData } from '../../src/features/rolehouse/events/eventFile';
import { fromBase64, fromUtf8, type Sprite, type TextInput, unzip } from '../../src/platform';
import { press } from './presses';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

const CTRL = { ctrlKey: true };

async function openEditor() {
  const game = await enterHub();
  game.openSample('EditorRoleHouse');
  game.run(1);

  /** Taps the label with this text; if there are several, the one in front. */
  const tapText = (text: string) => {
    const says = (node: Sprite) => ('text' in node && node.text === text) || ('label' in node && node.label === text);
    const walk = (node: Sprite): Sprite[] =>
      node.visible ? [...(says(node) ? [node] : []), ...node.children.flatMap(walk)] : [];
    const found = walk(game.stage).at(-1);
    if (!found) throw new Error(`Nothing says "${text}"`);
    game.tap(found);
    game.run(1);
    return found;
  };
  const tap = (name: string) => {
    game.tap(`EditorRoleHouse/cc_${name}`);
    game.run(1);
  };
  const enter = (path: string, text: string) => {
    const found = game.find(path)!;
    const input = (found.children[0] ?? found) as TextInput;
    input.text = text;
    input.event('input');
  };
  return { game, tap, tapText, enter };
}

test('a new action with a condition and two commands is saved, copied and moved', async () => {
  const { game, tap, tapText, enter } = await openEditor();
  const sent: { route: string; data: { filePath?: string; data?: unknown } }[] = [];
  const instance = { sendMsgToServer: (message: (typeof sent)[0]) => sent.push(message) };
  Object.assign(game.registry.GameRemoteRouter!, { create() {}, instance: null });

  tap('buttonSelectPartId');
  expect(game.panels).not.toContain('DebugList');
  tap('buttonSelectHouseId');
  tapText('Stage_12');
  // Saving will replace what the parts of this stage do now.
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  tap('buttonSelectPartId');
  tapText('bear');
  tapText('TouchDown');
  tap('buttonAddCondition');
  tapText('空');

  tap('toggleVar');
  tap('buttonVarName');
  tapText('02');
  tapText('确定');
  enter('EditorRoleHouse/cc_inputVarValue', '3x');
  expect(game.textOf('EditorRoleHouse/cc_inputVarValue')).toBe('3');
  tap('buttonAdd');
  tapText('播放声音-sound');
  enter('EditorRoleHouseCmdInput/params0/field', 'zlvsd_01');
  game.tap('EditorRoleHouseCmdInput/cc_buttonOk');
  game.run(1);
  tap('buttonAdd');
  tapText('什么都不做，占位-nothing');

  // Copied to another moment.
  game.pressKey(KEY.C, CTRL);
  tapText('TouchUp');
  game.pressKey(KEY.V, CTRL);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);

  // What is not saved yet is still there after a look at another house.
  tap('buttonSelectHouseId');
  tapText('House_KC');
  tap('buttonSelectHouseId');
  tapText('Stage_12');
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);

  // The first attempt only connects.
  game.pressKey(KEY.one, CTRL);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(sent).toEqual([]);
  Object.assign(game.registry.GameRemoteRouter!, { instance });
  game.pressKey(KEY.one, CTRL);
  expect(sent.map(({ route }) => route)).toEqual(['keepInFile', 'updateAllRoleHouseNames']);
  expect(sent[0]!.data.filePath).toBe('res/cfg/houseEvent_Stage_12.txt');
  const saved: HouseEventData = JSON.parse(fromUtf8(unzip(fromBase64(sent[0]!.data.data as string)!)!));
  const action = {
    condition: [{ type: 1, key: '02', value: 3, compare: 1 }],
    cmd: [
      { name: 'playSound', params: ['zlvsd_01'] },
      { name: 'nothing', params: [] },
    ],
  };
  expect(saved.houseEvents.bear!.events).toEqual({ TouchDown: [action], TouchUp: [action] });
  expect(Object.keys(saved.global.vars)).toHaveLength(48);

  game.pressKey(KEY.two, CTRL);
  expect(game.find('EditorRoleHouse')!.visible).toBe(false);
  game.pressKey(KEY.three, CTRL);
  tap('buttonClose');
  expect(game.playtest.isOpen('EditorRoleHouse')).toBe(false);
});

test('a stage that was only looked at is not saved automatically', async () => {
  const { game, tap, tapText } = await openEditor();
  const sendMsgToServer = vi.fn();
  Object.assign(game.registry.GameRemoteRouter!, { instance: { sendMsgToServer } });
  tap('toggleAutoSave');
  tap('buttonSelectHouseId');
  tapText('Stage_12');
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  tap('buttonSelectPartId');
  tapText('bear');
  tapText('TouchDown');
  game.run(11);
  expect(sendMsgToServer).not.toHaveBeenCalled();
  tap('buttonAddCondition');
  game.run(11);
  expect(sendMsgToServer).toHaveBeenCalled();
});

wildTaps('EditorRoleHouse', { prepare: (game) => game.errors.allow(/数据不能为空/) });
