/*
 * Plays a tester's session on a simulated stage: a start of the SDK, taps that open the debugger,
 * then checks of the labels and nodes that appear. Later tests show the panel, the picker and the
 * channel marks directly. Stage and storage are shared by the tests; the stage is emptied after
 * each one, but a test that saves something has to remove it from the storage itself.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { host, stage, startPlatform, storage } from '../../platform';
import { listeningNodes, passTime, pointer, step, tap, type } from '../../platform/testing';
import { findLabel as find, nodesNamed, startSdk, tapOn } from '../testing';
import { button, inputBox, label, labelArea, newLine } from './items';
import { MCPanelLaya } from './MCPanelLaya';
import { showPickerDialog } from './picker';

// The settings include the cities only if the build has a code.
vi.hoisted(() => vi.stubEnv('VITE_SDK_TAP_CODE', 'r'));

// The stage is high enough to show the whole panel.
startPlatform(576, 6000, () => {});
// Brings back the one-tap code, because some tests stub another one.
afterEach(() => {
  vi.stubEnv('VITE_SDK_TAP_CODE', 'r');
  vi.unstubAllGlobals();
  stage.destroyChildren();
});

/**
 * Taps once per letter, near the left edge, in the middle or near the right edge of the 576 wide
 * stage, and lets the given time pass after each tap.
 */
function tapCode(code: string, pause = 0) {
  for (const letter of code) {
    tap({ l: 50, m: 288, r: 540 }[letter] ?? 0, 100);
    passTime(pause);
  }
}

const isOpen = () => find('小游戏模块调试器') !== undefined;

test('the debugger opens with the code of the build, tapped without a long pause or a mistake', () => {
  vi.stubEnv('VITE_SDK_TAP_CODE', 'rrrrlrrr');
  startSdk();
  // None of these three tries may open the panel: the first pauses after each tap, the second has
  // an extra tap on the left in front, the third a middle tap inside the code. The same code right
  // after a middle tap does open it, so failed tries do not block a later one.
  tapCode('rrrrlrrr', 2);
  tapCode('lrrrrlrrr');
  tapCode('mrrrrmlrrr');
  expect(isOpen()).toBe(false);
  tapCode('mrrrrlrrr');
  expect(isOpen()).toBe(true);
  // The close button stands right behind the title.
  const title = find('小游戏模块调试器')!;
  tap(title.x + title.width + 40, title.y);
  expect(isOpen()).toBe(false);
});

test('a build without a code has no debugger and mirrors its console to nobody', () => {
  const WebSocket = vi.fn();
  vi.stubGlobal('WebSocket', WebSocket);
  vi.stubEnv('VITE_SDK_TAP_CODE', '');
  storage.setItem('console_lan_id', '192.168.1.20');
  // An address is both stored and configured, so a missing address cannot be the reason that no
  // socket is opened.
  startSdk({ s_sdk_lan_debug_address: '192.168.1.20' }).ask('/c/showChannelMask');
  tapCode('rrrrlrrr');
  expect(stage.children).toHaveLength(0);
  expect(WebSocket).not.toHaveBeenCalled();
  storage.removeItem('console_lan_id');
});

test('recording the loads starts with the next start, and the debugger says so', () => {
  startSdk();
  tapCode('r');
  tapOn('开启日志');
  tapOn('ok');
  tapOn('好的');
  tapOn('下载日志');
  expect(find('资源加载日志将在重启游戏后开始记录')).toBeDefined();
  step(2);

  // An emptied stage and a second startSdk stand for a restart; the storage keeps its contents in
  // between.
  stage.destroyChildren();
  startSdk();
  tapCode('r');
  tapOn('下载日志');
  expect(find('日志已生成')).toBeDefined();
  // The key is the keeper's name, "_record_" and the game id of the settings, here 1. A record
  // left behind would reach the tests that follow.
  storage.removeItem('CVResLogTracer_record_1');
});

test('settings show everything except secrets, however long', () => {
  startSdk({ s_sdk_vivo_app_secret: 'TOP-SECRET', s_debug_menu_code: 'sesame', i_a_long_one: '. '.repeat(9000) });
  tapCode('r');
  tapOn('显示cConfig');
  // The search needs only the beginning of a row, so the whole text is compared separately.
  expect(find('[s_sdk_vivo_app_secret]')?.text).toBe('[s_sdk_vivo_app_secret] = ["***"]');
  expect(find('[s_debug_menu_code]')?.text).toBe('[s_debug_menu_code] = ["***"]');
  tapOn(find('[i_a_long_one]')!.text);
  expect(find('i_a_long_one')).toBeDefined();
  tapOn('关闭');
  expect(find('i_a_long_one')).toBeUndefined();
});

test('every button of the debugger works, down to the last, and what it opens can be closed', () => {
  startSdk().ask('/c/setVersion');
  const onError = vi.spyOn(host, 'onError');
  tapCode('r');
  const [panel] = nodesNamed('SdkDebugger');
  const [, ...buttons] = listeningNodes(panel).filter((node) => node.hasListener('click'));
  // Without this check, an empty list would let the loop below pass without pressing anything.
  expect(buttons.length).toBeGreaterThan(20);

  const findExit = () => nodesNamed('button1').at(-1) ?? nodesNamed('close').at(-1);
  for (const node of buttons) {
    node.event('click', undefined);
    // Closing one dialog may reveal another, so this goes on until no exit is left. A dialog that
    // stays open after its exit is tapped would keep the loop running forever.
    for (let exit = findExit(); exit; exit = findExit()) tapOn(exit);
  }
  expect(onError).not.toHaveBeenCalled();
  expect(isOpen()).toBe(true);
  storage.removeItem('CVResLogTracer_record_1');
});

test('a city chosen from the whole list is simulated from the next run on', () => {
  startSdk();
  tapCode('r');
  tapOn('选择城市……');
  expect(find('510_')).toBeUndefined();
  tapOn('加载其他城市……');
  // The whole list must replace the short one, not open on top of it.
  expect(nodesNamed('SdkPicker')).toHaveLength(1);
  tapOn('510_丽水');

  stage.destroyChildren();
  // Only the part of '510_丽水' before the underscore comes back as the id, read by a new SDK from
  // the saved record.
  expect(startSdk().sdk.copManager.getSimulation().simulateCityId).toBe('510');
  expect(find('已开启COP调试模式，模拟城市：510_丽水')).toBeDefined();
  storage.removeItem('CVCopManager_record_1');
});

test('a message of the log can be read in pieces', () => {
  startSdk().ask('/c/openShare', { title: 'a title that is too long for one row' });
  tapCode('r');
  tapOn('查看……');
  tapOn('0: /c/openShare');
  tapOn('{"cmd":"/c/openShare","data":{"title":"a');
  expect(find('完整内容')).toBeDefined();
});

test('an input returns its start text until something is typed, and nothing when it is emptied', () => {
  const panel = new MCPanelLaya();
  const changes: string[] = [];
  panel.show([{ ...inputBox('id', 'start', 300), height: 60, onTextChanged: (text) => changes.push(text) }]);
  const [input] = nodesNamed('id');
  // The box asked for a width of 300 and gets 296, while the height of 60 is taken as it is.
  expect([input?.width, input?.height, panel.getItemText('id')]).toEqual([296, 60, 'start']);
  tapOn(input);
  type('x');
  type('');
  // An emptied input must not fall back to 'start', so an empty text has to be told apart from an
  // untouched one.
  expect(panel.getItemText('id')).toBe('');
  panel.setItemText('id', 'by code');
  // Changes by code are reported like typed ones, but the start text is not.
  expect(changes).toEqual(['x', '', 'by code']);
});

test('rows move down when a text grows, and a button that is dragged is not pressed', () => {
  const panel = new MCPanelLaya();
  const press = vi.fn();
  panel.show([newLine, newLine, button('go', press), labelArea('short', 'area'), label('below')]);
  expect(find('go')?.parent?.y).toBe(62);
  const before = find('below')!.y;
  panel.setItemText('area', 'one\ntwo');
  expect(find('below')!.y).toBe(before + 24);

  pointer('down', 20, 80);
  step(0);
  expect(find('go')?.color).toBe('#00ff00');
  // The pointer is released 25 pixels to the right of where it went down, which makes this a drag:
  // the colour goes back, but press is not called.
  pointer('up', 45, 80);
  step(0);
  expect(find('go')?.color).toBe('#000000');
  expect(press).not.toHaveBeenCalled();
  tapOn('go');
  expect(press).toHaveBeenCalledOnce();
});

// From 9 to 17 rows the body grows by 352, which is 44 a row. The 283 rows after that add only 22,
// so a long list does not make the picker ever higher.
test.each([
  [8, 430],
  [9, 452],
  [17, 804],
  [300, 826],
])('a picker of %d rows is %d high', (rows, height) => {
  showPickerDialog(
    '',
    Array.from({ length: rows }, () => ({ text: 'row' })),
  );
  expect(nodesNamed('body')[0]?.height).toBe(height);
});

test('marks are where the channel would draw, until the matching request removes them', () => {
  const { ask, sdk } = startSdk();
  // Reads the first child of the stage, so the marks' container has to be the lowest one. It also
  // has to outlast its marks, or the last check would get undefined instead of an empty list.
  const marks = () => stage.children[0]?.children.map(({ name, x, y }) => `${name} ${Math.round(x)} ${Math.round(y)}`);
  ask('/c/openAdv', { advId: '7', style: { x: 0.5, y: 1, width: 60, height: 60 } });
  ask('/c/closeNativeAdv', { advId: '7' });
  ask('/c/showChannelMask', { channel: 'vivo' });
  // The icon's x is 0.5 * 576 = 288. Its y of 1 counts from the bottom, so it becomes 0 at the
  // top. The mark is still there because closeNativeAdv does not remove it, though the id is the
  // same.
  expect(marks()).toEqual(['Gicon 288 0', 'vivo0 423 178', 'vivo1 0 2970', 'vivo2 516 2970']);
  ask('/c/closeAdv', { advId: '7' });
  ask('/c/showChannelMask');
  expect(marks()).toHaveLength(9);
  sdk.moduleCheckerManager.rects?.hideAllReferenceRects();
  expect(marks()).toEqual([]);
});
