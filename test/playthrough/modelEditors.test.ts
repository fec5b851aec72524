/** Developers tune how models look and how their bones swing, and save it. */
import { expect, test } from 'vitest';
import type { TextInput } from '../../src/platform';
import { Game } from './Game';
import { findText, tapText } from './tapText';

const CTRL = { ctrlKey: true };
const KEY = { escape: 27, one: 49, C: 67, V: 86 };

type Kept = { data: { filePath: string; data: Record<string, unknown> } };

async function open(panel: 'DebugCartoonMat' | 'DebugDynamicBone') {
  const game = await Game.startToTitle();
  game.enterHub();
  const sent: Kept[] = [];
  const sendMsgToServer = (message: object) => void sent.push(message as Kept);
  game.registry.GameRemoteRouter = { create() {}, instance: { sendMsgToServer } };
  game.openSample(panel);
  game.run(1);
  const saved = (file: string) => sent.findLast(({ data }) => data.filePath === `res/cfg/${file}`)?.data.data;
  return { game, saved, tapText: (text: string) => tapText(game, text) };
}

test('a material is tuned, copied to another slot and saved', { timeout: 60_000 }, async () => {
  const { game, saved, tapText } = await open('DebugCartoonMat');
  const filter = game.find('DebugCartoonMat/filter') as TextInput;
  filter.text = 'gown_i';
  filter.event('input');
  game.run(0.1);
  tapText('gown_ink');
  tapText('part');
  tapText('0');
  const records = game.registry.mgrMaterial.materialInfos.gown_ink!.part!;

  // A tap in the middle of the slider that stands below its caption.
  const caption = findText(game, `阴影范围[${records[0]!.shadowRange}]`);
  game.tap(caption.children[0]!);
  expect(records[0]!.shadowRange).toBe(0.5);
  tapText('裁剪双面');
  expect(records[0]!.renderMode).toBe(3);

  game.press(KEY.V, CTRL);
  expect(records[1]).not.toEqual(records[0]);
  game.press(KEY.C, CTRL);
  tapText('1');
  game.press(KEY.V, CTRL);
  expect(records[1]).toEqual(records[0]);

  game.press(KEY.one, CTRL);
  expect(saved('3dConfig.json')).toMatchObject({ materialInfos: { gown_ink: { part: { 1: { shadowRange: 0.5 } } } } });
  expect(saved('editorConfig.json')).toMatchObject({ camera: { gown_ink: [expect.any(Number), {}, {}, 0] } });
  game.press(KEY.escape);
  game.run(1);
  game.playtest.close('DebugCartoonMat');
  game.run(1);
});

test('the bones of a skirt get settings of their own, and lose them', { timeout: 60_000 }, async () => {
  const { game, saved, tapText } = await open('DebugDynamicBone');
  game.press(KEY.one, CTRL);
  expect(saved('3dConfig.json')).toBeUndefined();
  tapText('衣服');
  tapText('candy_aqua');
  tapText('Bip001');
  tapText('返回上一节点');
  tapText('Bip001');
  tapText('应用动态骨骼');
  const { dynamicBoneInfos } = game.registry.mgrMaterial;
  const route = () => dynamicBoneInfos.candy_aqua!.find((info) => info.route === 'Bip001');
  game.tap(findText(game, '柔软度[0.3]').children[0]!);
  expect(route()).toMatchObject({ df: 0.5 });
  game.press(KEY.one, CTRL);
  expect(saved('3dConfig.json')).toMatchObject({
    dynamicBoneInfos: { candy_aqua: [{}, { route: 'Bip001', df: 0.5 }] },
  });
  tapText('移除');
  expect(route()).toBeUndefined();

  tapText('NPC');
  tapText('body_angel');
  tapText('Bip001');
  tapText('头发');
  tapText('hair_bob_red');
  game.playtest.close('DebugDynamicBone');
  game.run(1);
});
