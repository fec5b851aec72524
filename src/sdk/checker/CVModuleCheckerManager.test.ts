import { afterEach, expect, test, vi } from 'vitest';
import { Label, type Sprite, stage, startPlatform, storage } from '../../platform';
import { passTime, step, tap } from '../../platform/testing';
import { startSdk } from '../testing';

// High enough to show all of the panel.
startPlatform(576, 4000, () => {});
const clearStage = () => {
  for (const child of [...stage.children]) child.destroy();
};
afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  clearStage();
  stage.offAll('tap');
});

const labels = (node: Sprite = stage): Label[] =>
  node.children.flatMap((child) => [...(child instanceof Label ? [child] : []), ...labels(child)]);
const find = (text: string) => labels().findLast((label) => label.text.startsWith(text));

function tapOn(text: string) {
  const label = labels().findLast((each) => each.text === text);
  if (!label) throw new Error(`"${text}" is not there`);
  const { x, y } = label.localToGlobal({ x: label.width / 2, y: label.height / 2 });
  expect(y).toBeLessThan(stage.height);
  tap(x, y);
}
function tapCode(code: string, pause = 0) {
  for (const letter of code) {
    tap({ l: 50, m: 288, r: 540 }[letter] ?? 0, 100);
    passTime(pause);
  }
}
const isOpen = () => find('小游戏模块调试器') !== undefined;

test('the debugger opens by the code of the build, tapped without a long pause or a slip', () => {
  vi.stubEnv('VITE_SDK_TAP_CODE', 'rrrrlrrr');
  startSdk();
  tapCode('rrrrlrrr', 2);
  tapCode('lrrrrlrrr');
  tapCode('mrrrrmlrrr');
  expect(isOpen()).toBe(false);
  tapCode('mrrrrlrrr');
  expect(isOpen()).toBe(true);
  tapOn('关闭');
  expect(isOpen()).toBe(false);
});

test('a build without a code has no debugger and sends its console to nobody', () => {
  const WebSocket = vi.fn();
  vi.stubGlobal('WebSocket', WebSocket);
  vi.stubEnv('VITE_SDK_TAP_CODE', '');
  storage.setItem('console_lan_id', '192.168.1.20');
  startSdk({ s_sdk_lan_debug_address: '192.168.1.20' });
  tapCode('rrrrlrrr');
  expect(stage.children).toHaveLength(0);
  expect(WebSocket).not.toHaveBeenCalled();
  storage.removeItem('console_lan_id');
});

test('recording the loads begins with the next start, and the debugger says so', () => {
  vi.stubEnv('VITE_SDK_TAP_CODE', 'r');
  startSdk();
  tapCode('r');
  tapOn('开启日志');
  tapOn('ok');
  tapOn('好的');
  tapOn('下载日志');
  expect(find('资源加载日志将在重启游戏后开始记录')).toBeDefined();
  step(2);

  clearStage();
  startSdk();
  tapCode('r');
  tapOn('下载日志');
  expect(find('日志已生成')).toBeDefined();
  storage.removeItem('CVResLogTracer_record_1');
});

test('settings show everything but secrets, however long', () => {
  vi.stubEnv('VITE_SDK_TAP_CODE', 'r');
  startSdk({ s_sdk_vivo_app_secret: 'TOP-SECRET', i_a_long_one: '. '.repeat(9000) });
  tapCode('r');
  tapOn('显示cConfig');
  expect(find('[s_sdk_vivo_app_secret]')?.text).toBe('[s_sdk_vivo_app_secret] = ["***"]');
  tapOn(find('[i_a_long_one]')!.text);
  expect(find('i_a_long_one')).toBeDefined();
  tapOn('关闭');
  expect(find('i_a_long_one')).toBeUndefined();
});
