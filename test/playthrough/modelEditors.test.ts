/** Developers tune how models look and how their bones swing, and save it. */
import { expect, test } from 'vitest';
import { KEY } from '../../src/core/KEY';
import type { TextInput } from '../../src/platform';
import { enterHub } from './services';

const HALF = expect.closeTo(0.5, 1);

const CTRL = { ctrlKey: true };

type Kept = { data: { filePath: string; data: Record<string, unknown> } };

async function open(panel: 'DebugCartoonMat' | 'DebugDynamicBone') {
  const game = await enterHub();
  const sent: Kept[] = [];
  const sendMsgToServer = (message: object) => void sent.push(message as Kept);
  Object.assign(game.registry.GameRemoteRouter!, { instance: { sendMsgToServer } });
  game.openSample(panel);
  game.run(1);
  const saved = (file: string) => sent.findLast(({ data }) => data.filePath === `res/cfg/${file}`)?.data.data;
  /** Taps a button or a row of a list by its caption. */
  const tap = (caption: string) => {
    game.tap(`${panel}/${caption}`);
    game.run(1);
  };
  /** Taps the middle of a setting's slider. The finger slips a little. */
  const halve = (setting: string) => game.tap(game.find(`${panel}/${setting}`)!.children[0]!);
  return { game, saved, tap, halve };
}

test('a material is tuned, copied to another slot and saved', async () => {
  const { game, saved, tap, halve } = await open('DebugCartoonMat');
  const filter = game.find('DebugCartoonMat/filter') as TextInput;
  filter.text = 'gown_i';
  filter.event('input');
  game.run(0.1);
  tap('gown_ink');
  tap('part');
  tap('0');
  const records = game.registry.mgrMaterial.materialInfos.gown_ink!.part!;

  halve('shadowRange');
  expect(records[0]!.shadowRange).toBeCloseTo(0.5, 1);
  tap('裁剪双面');
  expect(records[0]!.renderMode).toBe(3);

  game.pressKey(KEY.V, CTRL);
  expect(records[1]).not.toEqual(records[0]);
  game.pressKey(KEY.C, CTRL);
  tap('1');
  game.pressKey(KEY.V, CTRL);
  expect(records[1]).toEqual(records[0]);

  const { lightRotation } = game.registry.mgrMaterial;
  game.pressKey(KEY.one, CTRL);
  // Nobody has turned the light.
  expect(saved('3dConfig.json')).toMatchObject({ lightRotation });
  expect(saved('3dConfig.json')).toMatchObject({ materialInfos: { gown_ink: { part: { 1: { shadowRange: HALF } } } } });
  expect(saved('editorConfig.json')).toMatchObject({ camera: { gown_ink: [expect.any(Number), {}, {}, 0] } });
  game.pressKey(KEY.escape);
  game.run(1);
  game.playtest.close('DebugCartoonMat');
  game.run(1);
});

test('the bones of a skirt get their own settings, and lose them', async () => {
  const { game, saved, tap, halve } = await open('DebugDynamicBone');
  game.pressKey(KEY.one, CTRL);
  expect(saved('3dConfig.json')).toBeUndefined();
  tap('衣服');
  tap('candy_aqua');
  tap('Bip001');
  tap('返回上一节点');
  tap('Bip001');
  tap('应用动态骨骼');
  const { dynamicBoneInfos } = game.registry.mgrMaterial;
  const route = () => dynamicBoneInfos.candy_aqua!.find((info) => info.route === 'Bip001');
  halve('df');
  expect(route()).toMatchObject({ df: HALF });
  game.pressKey(KEY.one, CTRL);
  expect(saved('3dConfig.json')).toMatchObject({
    dynamicBoneInfos: { candy_aqua: [{}, { route: 'Bip001', df: HALF }] },
  });
  tap('移除');
  expect(route()).toBeUndefined();

  tap('NPC');
  tap('body_angel');
  tap('Bip001');
  tap('头发');
  tap('hair_bob_red');
  game.playtest.close('DebugDynamicBone');
  game.run(1);
});
