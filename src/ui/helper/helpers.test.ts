import { beforeEach, expect, test, vi } from 'vitest';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { HOUR } from '../../core/tools/seconds';
import { Camera, host, Image, Label, Scene3D, Sprite, stage, Texture2D, Vector3 } from '../../platform';
import { step, swipe, tap } from '../../platform/testing';
import { ViewBase } from '../base/ViewBase';
import { UIButton } from '../components/UIButton';
import { clearStage } from '../testing';
import { formatLastTime } from './icons';
import { clampSpriteSize, cloneSprite } from './pictures';
import {
  getSelfGlobalPos,
  global2camera,
  local2local,
  moveNodeToNodeByKeepPos,
  screenToRay,
  worldToScreen,
} from './places';
import {
  addClickEvent,
  addScrollViewClick,
  registerTouchEvent,
  registerTouchEventSimple,
  unregisterTouchEvent,
} from './taps';

const playSound = vi.spyOn(mgrSound, 'playSound').mockReturnValue();
ViewBase.setClickSound('click', 'toggle');

let node: Sprite;
const call = vi.fn();
beforeEach(() => {
  clearStage();
  Timer.updateTime();
  host.console.error = () => {};
  node = stage.addChild(new Sprite());
  Object.assign(node, { x: 100, y: 100, width: 50, height: 50 });
  call.mockClear();
  playSound.mockClear();
});
/** Runs frames and reads the clock, as the start script does. */
function wait(seconds: number) {
  step(seconds);
  Timer.updateTime();
}

test.each([
  { pause: undefined, after: 0.3, calls: 1 },
  { pause: undefined, after: 0.6, calls: 2 },
  { pause: 0, after: 0.01, calls: 2 },
])('a second tap after $after s with a pause of $pause counts: $calls in all', ({ pause, after, calls }) => {
  addClickEvent(node, call, 'pop', pause);
  tap(110, 110);
  wait(after);
  tap(110, 110);
  expect([call.mock.calls.length, playSound.mock.calls]).toEqual([calls, [['pop'], ['pop']]]);
});

test.each([
  { heights: [110, 115, 120], calls: 1 },
  { heights: [110, 115, 120, 125, 130, 135], calls: 0 },
])('a finger that passes the heights $heights in a list taps $calls times', ({ heights, calls }) => {
  addScrollViewClick(node, call, '');
  swipe(...heights.map((y) => [110, y] as const));
  expect(call).toHaveBeenCalledTimes(calls);
});

test.each([
  { after: 0.1, calls: 1 },
  { after: 0.4, calls: 2 },
])('a second tap in a list after $after s: $calls calls in all', ({ after, calls }) => {
  addScrollViewClick(node, call, '');
  tap(110, 110);
  wait(after);
  tap(110, 110);
  expect(call).toHaveBeenCalledTimes(calls);
});

test('a button in a list taps once', () => {
  node.addComponent(UIButton);
  addScrollViewClick(node, call, '');
  tap(110, 110);
  tap(110, 110);
  expect(call).toHaveBeenCalledTimes(1);
});

test('only the touches that it has added itself are removed', () => {
  const other = vi.fn();
  registerTouchEvent(node, call);
  registerTouchEventSimple(node, node, other);
  unregisterTouchEvent(node);
  tap(110, 110);
  expect([call.mock.calls.length, other.mock.calls.length]).toEqual([0, 1]);
});

test('a node that changes its parent stays at its place on the screen', () => {
  const parent = stage.addChild(new Sprite());
  Object.assign(parent, { x: 50, y: 20, scaleX: 2, scaleY: 2 });
  moveNodeToNodeByKeepPos(node, parent);
  expect([node.x, node.y, getSelfGlobalPos(node)]).toEqual([25, 40, { x: 100, y: 100 }]);
  expect(local2local(node, parent, { x: 1, y: 1 })).toEqual({ x: 26, y: 41 });
});

test('places in front of cameras convert to the stage and back', () => {
  const scene = stage.addChild(new Scene3D());
  const camera = scene.root.addChild(new Camera());
  camera.transform.localPosition = new Vector3(0, 0, 5);
  const { origin, direction } = screenToRay({ x: 400, y: 300 }, camera);
  const seen = worldToScreen(camera, origin.add(direction.mul(3)));
  expect(seen.x).toBeCloseTo(400);
  expect(seen.y).toBeCloseTo(300);

  camera.orthographic = true;
  const middle = global2camera({ x: 288, y: 512 }, camera);
  expect([middle.x, middle.y, middle.z].map((value) => Math.round(value * 1e6))).toEqual([0, 0, 0]);
});

test('copies contain only nodes with a name', () => {
  const box = new Sprite();
  box.name = 'box';
  const picture = box.addChild(new Image());
  const text = box.addChild(new Label());
  Object.assign(text, { name: 'title', text: 'hello', fontSize: 30, x: 7 });
  const copy = cloneSprite(box)!;
  expect(copy.children).toHaveLength(1);
  expect(copy.children[0]).toMatchObject({ name: 'title', text: 'hello', fontSize: 30, x: 7 });
  picture.name = 'picture';
  picture.skin = 'a.png';
  expect(cloneSprite(box)?.getChildByName('picture')).toMatchObject({ skin: 'a.png' });
});

test('a picture that is too large is scaled down', () => {
  node.texture = new Texture2D(400, 200);
  Object.assign(node, { width: 400, height: 200 });
  clampSpriteSize(node, 100);
  expect([node.scaleX, node.scaleY]).toEqual([0.25, 0.25]);
});

test.each([
  [30, '刚刚'],
  [90, '2分钟前'],
  [90 * 60, '2小时前'],
  [30 * HOUR, '2025-12-31'],
])('%i seconds ago is %s', (seconds, text) => {
  vi.spyOn(host, 'now').mockReturnValue(new Date(2026, 0, 1, 12).getTime());
  expect(formatLastTime(host.now() - seconds * 1000)).toBe(text);
  vi.mocked(host.now).mockRestore();
});
