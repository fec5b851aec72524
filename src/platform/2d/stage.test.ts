import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { gl } from '../gl';
import { loop } from '../loop';
import { system } from '../system/node';
import { passTime, setPageHidden, setWindow, stall, tap } from '../testing';
import { TextInput } from '../text/TextInput';
import { timer } from '../timer';
import { stage, startPlatform } from './stage';

const frames = vi.fn();

beforeEach(() => {
  startPlatform(576, 1024, () => {});
  frames.mockClear();
  timer.frameLoop(1, frames, frames);
});
afterEach(() => timer.clearAll(frames));

/** Simulates a screen with this many pictures per second, for one second. */
function showPictures(rate: number, jitter = 0) {
  for (let picture = 1; picture <= rate; picture++) {
    passTime(1 / rate);
    system.send('frame', system.runningTime() + (picture % 2 ? jitter : -jitter));
  }
}

it.each([
  [60, 0, 60],
  [60, 1.5, 60],
  [59.94, 0, 59],
  [120, 0, 60],
  [144, 0, 60],
  [240, 0, 60],
  [50, 0, 50],
  [30, 0, 30],
])('a screen with %f pictures per second, %f ms off, runs %i frames', (rate, jitter, expected) => {
  const before = loop.time;
  showPictures(rate, jitter);
  expect(frames.mock.calls.length).toBeGreaterThanOrEqual(expected - 1);
  expect(frames.mock.calls.length).toBeLessThanOrEqual(expected + 1);
  expect(loop.time - before).toBeGreaterThan(960);
  expect(loop.time - before).toBeLessThan(1020);
});

it('stands still while the page is hidden, and counts the first frame from the moment it becomes visible', () => {
  const changed = vi.fn();
  stage.on('visibilitychange', changed, changed);
  showPictures(60);
  frames.mockClear();
  setPageHidden(true);
  setPageHidden(true);
  expect(stage.isVisible).toBe(false);
  showPictures(60);
  expect(frames).not.toHaveBeenCalled();
  setPageHidden(false);
  expect(changed).toHaveBeenCalledTimes(2);
  passTime(0.03);
  system.send('frame', system.runningTime());
  expect(timer.delta).toBeCloseTo(30);
});

it('counts little of the time in which the browser has stopped a visible page', () => {
  stall(10);
  expect(timer.delta).toBe(1000);
});

it.each([
  { bars: 'without bars', sideways: [844, 390], upright: [390, 844] },
  { bars: 'with bars', sideways: [863, 332], upright: [412, 783] },
] as const)('started on a phone held sideways, $bars, the game fills it once it is turned', ({ sideways, upright }) => {
  const { screenShortSide } = system;
  system.screenShortSide = upright[0];
  setWindow(sideways[0], sideways[1]);
  startPlatform(576, 1024, () => {});
  setWindow(upright[0], upright[1]);
  expect(stage.toPage({ x: 0, y: 0 })).toEqual({ x: 0, y: 0 });
  system.screenShortSide = screenShortSide;
});

it.each([
  [576, 1024, 576, 1024],
  [1920, 1080, 810, 1080],
  [400, 1000, 400, 1000],
])('in a window of %i x %i the game has %i x %i', (width, height, frameWidth, frameHeight) => {
  setWindow(width, height);
  startPlatform(576, 1024, () => {});
  expect([stage.frameWidth, stage.frameHeight]).toEqual([frameWidth, frameHeight]);
  stage.fit(768, 1024);
  expect(stage.toPage({ x: 768, y: 512 })).toEqual({ x: (width + frameWidth) / 2, y: height / 2 });
  setWindow(frameWidth / 2, height);
  expect(stage.toPage({ x: 0, y: 0 })).toEqual({ x: 0, y: height / 4 });
  expect(stage.clientScaleX).toBeCloseTo(frameWidth / 768 / 2, 2);
  setWindow(576, 1024);
});

it.each([
  [1366, 657],
  [1280, 595],
  [577, 1000],
])('in a window of %i x %i the canvas lies on whole pixels', (width, height) => {
  setWindow(width, height);
  startPlatform(576, 1024, () => {});
  const corners = [stage.toPage({ x: 0, y: 0 }), stage.toPage({ x: stage.width, y: stage.height })];
  for (const { x, y } of corners) expect([x % 1, y % 1]).toEqual([0, 0]);
  setWindow(576, 1024);
});

it.each([
  { screen: 'a laptop', width: 1366, height: 657, pixelRatio: 1, hasCard: true, pixels: [986, 1314] },
  {
    screen: 'a laptop without a graphics card',
    width: 1366,
    height: 657,
    pixelRatio: 1,
    hasCard: false,
    pixels: [493, 657],
  },
  { screen: 'a large screen', width: 1920, height: 1080, pixelRatio: 1, hasCard: true, pixels: [1152, 1536] },
  { screen: 'a phone', width: 390, height: 844, pixelRatio: 3, hasCard: true, pixels: [780, 1688] },
])('on $screen the canvas has $pixels pixels', ({ width, height, pixelRatio, hasCard, pixels }) => {
  Object.assign(system, { pixelRatio });
  gl.hasCard = hasCard;
  setWindow(width, height);
  startPlatform(576, 1024, () => {});
  expect([stage.clientScaleX * stage.width, stage.clientScaleY * stage.height].map(Math.round)).toEqual(pixels);
  Object.assign(system, { pixelRatio: 1 });
  gl.hasCard = false;
  setWindow(576, 1024);
});

it('waits until the window has a size', () => {
  const ready = vi.fn();
  setWindow(0, 1024);
  startPlatform(576, 1024, ready);
  expect(ready).not.toHaveBeenCalled();
  setWindow(768, 1024);
  setWindow(576, 1024);
  expect([ready.mock.calls.length, stage.frameWidth]).toEqual([1, 768]);
});

it('keeps its size under a keyboard, and pushes up the text field', () => {
  Object.assign(system, { isDesktop: false });
  setWindow(360, 640);
  startPlatform(576, 1024, () => {});
  const input = stage.addChild(new TextInput());
  Object.assign(input, { y: 800, width: 200, height: 40 });
  const corner = () => stage.toPage({ x: 0, y: 0 });
  const lowerEdge = () => stage.toPage({ x: 0, y: 840 }).y;

  tap(10, 820);
  setWindow(360, 560);
  setWindow(360, 300);
  expect(stage.clientScaleX * 576).toBe(360);
  expect(lowerEdge()).toBeGreaterThan(250);
  expect(lowerEdge()).toBeLessThan(300);
  // The keyboard stays a little longer than the text field.
  tap(300, 100);
  expect(system.editing).toBeNull();
  expect(lowerEdge()).toBeLessThan(300);
  setWindow(360, 640);
  expect(corner()).toEqual({ x: 0, y: 0 });

  // A phone that is turned meanwhile has another width.
  tap(10, 820);
  setWindow(640, 360);
  expect(corner()).toEqual({ x: 219, y: 0 });
  input.destroy();
  setWindow(576, 1024);
  Object.assign(system, { isDesktop: true });
});

it('fits into a lower window on a laptop, also after the player has typed', () => {
  setWindow(1366, 657);
  startPlatform(576, 1024, () => {});
  const input = stage.addChild(new TextInput());
  Object.assign(input, { width: 200, height: 40 });
  tap(10, 20);
  tap(300, 100);
  setWindow(1366, 480);
  expect(stage.toPage({ x: 0, y: stage.height }).y).toBe(480);
  input.destroy();
  setWindow(576, 1024);
});
