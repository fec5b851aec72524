/*
 * Checks the folder's helpers by what they return or report. Pure functions run through one table
 * of calls, while nodes, pictures, the queue and requests each get a small scene of their own. The
 * touch tests share one stage, so they destroy their nodes at the end, and a hook before each test
 * resets the stage size and the spies. Touches, server answers and the passing of time are driven
 * by the platform's testing helpers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { system } from '#system';
import { Sprite, stage, Texture2D, toUtf8 } from '../../platform';
import { passTime, setServer, swipe } from '../../platform/testing';
import { _formatTime, formatDate2, formatFullTime, formatSimpleTime, formatTime, isOneDay } from './dates';
import { deepCopy, forEachMap, getObjSize, sortArrayByField } from './lists';
import { findChild, getChild, registerTouchHander, type Touch } from './nodes';
import {
  compress,
  compressArr,
  compressToBase64,
  decompress,
  decompressArrToStr,
  decompressFromBase64,
} from './packing';
import { calcWheelTarget, randomGotArrayDatas } from './picks';
import { decodeTexture, encodePixelsToBase64, getTex2dFromTex2d, reverseBitmap, scaleBitmap } from './pictures';
import { Queue } from './Queue';
import { httpPost } from './requests';
import {
  getFileName,
  getPath,
  safeParseBool,
  safeParseInt,
  splitToNumber,
  toHexColor,
  toLayaColor,
  utf8Len,
} from './texts';

// Without the restore, the silent network of the "late" post would carry over to whatever runs
// after it.
beforeEach(() => {
  vi.restoreAllMocks();
  stage.fit(576, 1024);
});

// Each row holds a function, its arguments and the result. Durations round up: 59.2 becomes 60
// seconds, so "01:00", and 61 seconds are already 2 minutes. Dates are built from local parts, so
// the rows hold in any time zone. A colour without alpha digits is opaque, hence w is 1 for
// "0000ff".
test.each([
  [formatTime, [59.2], '01:00'],
  [formatTime, [3725], '1:02:05'],
  [formatTime, [0], '00:00'],
  [_formatTime, [3725, '%H:%M:%S'], '01:02:05'],
  [_formatTime, [3725, '%h:%m'], '1:2'],
  [formatSimpleTime, [61], '2分钟'],
  [formatSimpleTime, [3601], '2小时'],
  [formatFullTime, [new Date(2024, 4, 1, 9, 5, 0).getTime()], '2024-05-01 09:05:00'],
  [formatDate2, [new Date(2024, 4, 1).getTime()], '2024年5月1日'],
  [safeParseBool, ['FALSE'], false],
  [safeParseBool, ['no'], true],
  [safeParseBool, ['0'], false],
  [safeParseInt, ['12ab', null], 12],
  [safeParseInt, [undefined, null], null],
  [splitToNumber, ['1,,3', ','], [1, null, 3]],
  [splitToNumber, ['', ','], []],
  [utf8Len, ['a^中'], 5],
  [getFileName, ['res/ui/PanelRoom.json'], 'PanelRoom.json'],
  [getPath, ['res/ui/PanelRoom.json'], 'res/ui/'],
  [getPath, ['font.fnt'], ';;'],
  [toHexColor, [{ r: 255, g: 10, b: 0 }], '#ff0a00'],
  [toLayaColor, ['#ff000000'], { x: 1, y: 0, z: 0, w: 0 }],
  [toLayaColor, ['0000ff'], { x: 0, y: 0, z: 1, w: 1 }],
  [toLayaColor, ['#fff'], null],
] as [(...values: unknown[]) => unknown, unknown[], unknown][])('%o of %j', (tool, values, result) => {
  // `toEqual` ignores the class, so a `Vector4` can match a plain object.
  expect(tool(...values)).toEqual(result);
});

test('a day ends at local midnight', () => {
  // Month 4 is May, as months count from 0. The division turns milliseconds into the seconds that
  // `isOneDay` takes.
  const at = (day: number, hour: number, minute: number) => new Date(2024, 4, day, hour, minute).getTime() / 1000;
  expect(isOneDay(at(1, 0, 0), at(1, 23, 59))).toBe(true);
  expect(isOneDay(at(1, 23, 59), at(2, 0, 0))).toBe(false);
  expect(isOneDay(undefined, undefined)).toBe(false);
});

test('maps are visited with numeric keys first, skipping gaps, until told to stop', () => {
  const map = JSON.parse('{ "b": 1, "10": 2, "gone": null, "2": 3 }');
  const keys: string[] = [];
  forEachMap(map, (key) => void keys.push(key));
  // This visitor returns true at once, so the second walk adds just its first key, the last "2" in
  // the expected list.
  forEachMap(map, (key) => keys.push(key) > 0);
  expect(keys).toEqual(['2', '10', 'b', '2']);
  expect(getObjSize(map)).toBe(3);
});

test('copies share nothing, and can be put into an existing object', () => {
  const original = { list: [{ deep: 1 }], none: null };
  const copy = deepCopy(original);
  expect(copy).toEqual(original);
  // A copy of the first level alone would share this nested record, and the original would change
  // too.
  copy.list[0]!.deep = 2;
  expect(original.list[0]!.deep).toBe(1);
  const into = [0];
  deepCopy([1, 2], into);
  expect(into).toEqual([0, 1, 2]);
});

test('rows are sorted by one field, then by the next, and keep their order if both are equal', () => {
  const rows = [
    { id: '10', level: 1, tag: 'a' },
    { id: '9', level: 2, tag: 'b' },
    { id: '9', level: 1, tag: 'c' },
    { id: '9', level: 1, tag: 'd' },
  ];
  // Ids are compared as numbers: as texts, "10" would come before "9". Rows c and d tie in both
  // fields and stay in their given order.
  expect(sortArrayByField(rows, ['-level', 'id']).map((row) => row.tag)).toEqual(['b', 'c', 'd', 'a']);
  expect(rows[0]!.tag).toBe('a');
});

test('rows are drawn by their weights, but none from broken ones', () => {
  const rows = [{ w: '0' }, { w: '3' }, { w: 0 }];
  // Only the second row has a weight above 0, so the random draw has a certain result.
  expect(calcWheelTarget(rows, 'w')).toBe(rows[1]);
  // One unreadable weight voids the whole draw, even though the other rows are fine.
  expect(calcWheelTarget([...rows, { w: 'x' }], 'w')).toBeNull();
  expect(calcWheelTarget([{ w: 0 }], 'w')).toBeNull();
  expect(randomGotArrayDatas([1, 2, 3], 5).sort()).toEqual([1, 2, 3]);
});

test('packed texts come back unchanged; plain ones pass through', () => {
  const text = '换装 ✨ '.repeat(50);
  expect(decompress(compress(text))).toBe(text);
  expect(decompressFromBase64(compressToBase64(text))).toBe(text);
  const plain = new TextEncoder().encode(text);
  expect(decompressArrToStr(compressArr(plain))).toBe(text);
  expect(decompressArrToStr(plain)).toBe(text);
  // Unlike `decompress`, which returns null for broken data, this one throws.
  expect(() => decompressFromBase64('broken')).toThrow();
});

test('pictures: rows reversed, parts cut out, drawings kept as JPEG', () => {
  const texture = new Texture2D(16, 16);
  const red = [255, 0, 0, 255];
  const blue = [0, 0, 255, 255];
  // 128 pixels are 8 rows of 16, so rows 0 to 7 are red and rows 8 to 15 blue.
  const halves = Uint8Array.from(Array.from({ length: 16 * 16 }, (_, index) => (index < 128 ? red : blue)).flat());
  texture.setPixels(halves);
  // 3.7 is cut to 3. Rows 7 and 8 are the last red and the first blue one.
  const part = getTex2dFromTex2d(texture, 3.7, 7, 1, 2);
  expect([...part.getPixels()]).toEqual([...red, ...blue]);
  expect([...reverseBitmap(part.getPixels(), 1, 2)]).toEqual([...blue, ...red]);
  // The two new rows are read from rows 0 and 8, since 1 * 16 / 2 is 8.
  expect([...scaleBitmap(halves, 16, 16, 1, 2)!]).toEqual([...red, ...blue]);

  const drawing = decodeTexture(encodePixelsToBase64(halves, 16, 16, 100), 16, 16).getPixels();
  // JPEG loses detail, so each channel may be off by a little.
  expect(Math.max(...drawing.map((value, index) => Math.abs(value - halves[index]!)))).toBeLessThan(8);
});

test('nodes are found by path and by name', () => {
  const root = new Sprite();
  const add = (parent: Sprite, name: string) => Object.assign(parent.addChild(new Sprite()), { name });
  const one = add(root, 'one');
  const two = add(root, 'two');
  const deep = add(one, 'same');
  const other = add(two, 'same');
  expect(getChild<Sprite>(root, 'two/same')).toBe(other);
  expect(getChild<Sprite>(root, 'none/same')).toBeNull();
  expect(getChild<Sprite>(root, '/')).toBe(root);
  // The search goes down through `one` before it tries `two`, so the first branch wins.
  expect(findChild<Sprite>(root, 'same')).toBe(deep);
});

// The limit is strict and applies to each axis separately: 19 both ways is still a tap, although
// the straight distance is about 27, but 20 along one axis is not.
test.each([
  [119, 81, true],
  [120, 100, false],
  [100, 80, false],
])('a touch from 100, 100 to %d, %d: click %s', (x, y, isClick) => {
  const node = stage.addChild(new Sprite());
  // The node must cover the whole swipe, or leaving it would cancel the touch.
  node.width = node.height = 300;
  const touches: Touch[] = [];
  registerTouchHander(node, (touch) => touches.push(touch));
  swipe([100, 100], [x, y]);
  expect(touches.map((touch) => [touch.isBegin, touch.isMove, touch.isEnd, touch.isClick])).toEqual([
    [true, false, false, false],
    [false, true, false, false],
    [false, false, true, isClick],
  ]);
  expect(touches[2]).toMatchObject({ pos: { x, y }, beginPos: { x: 100, y: 100 } });
  node.destroy();
});

test('a touch that leaves the node is cancelled', () => {
  const node = stage.addChild(new Sprite());
  node.width = node.height = 50;
  const touches: Touch[] = [];
  registerTouchHander(node, (touch) => touches.push(touch));
  // Leaving the node clears the start point, so the return and the release inside it report
  // nothing: two phases are told, not four.
  swipe([10, 10], [200, 200], [10, 10]);
  expect(touches.map((touch) => touch.isCancel)).toEqual([false, true]);
  node.destroy();
});

test('a queue keeps its order while it wraps and grows', () => {
  const queue = new Queue<number>(4);
  for (const item of [1, 2, 3]) queue.enqueue(item);
  expect([queue.dequeue(), queue.dequeue()]).toEqual([1, 2]);
  // Item 3 is still waiting, so these four make five in a queue created for 4, which forces it to
  // grow.
  for (const item of [4, 5, 6, 7]) queue.enqueue(item);
  expect([queue.max, queue.size, queue.indexOf(1), queue.contains(2)]).toEqual([6, 5, 4, false]);
  // The sixth call finds the queue empty and gets null.
  expect([1, 2, 3, 4, 5, 6].map(() => queue.dequeue())).toEqual([3, 4, 5, 6, 7, null]);
  const fixed = new Queue<number>(2, false);
  expect([1, 2, 3].map((item) => fixed.enqueue(item))).toEqual([true, true, false]);
});

test.each([
  { title: 'good', status: 200, told: ['success', 'yes'] },
  { title: 'refused', status: 500, told: ['fail', 'on error :500'] },
  { title: 'missing', status: 0, told: ['fail', 'on error :no answer'] },
  { title: 'late', status: null, told: ['fail', 'timeout'] },
])('a post with a $title answer', ({ status, told }) => {
  // With `ask` replaced, no answer ever arrives, and only the timeout can end the request.
  if (status === null) vi.spyOn(system, 'ask').mockReturnValue(() => {});
  else setServer(() => ({ status, bytes: toUtf8('yes') }));
  // Both the callback's name and its text are kept, so a second callback would lengthen the list
  // and fail the test.
  const heard: string[] = [];
  httpPost({
    url: 'https://example.com',
    postData: '',
    timeoutMillisecond: 1000,
    success: (text) => heard.push('success', text),
    fail: (reason) => heard.push('fail', reason),
  });
  // This must go beyond the timeout of 1000 ms for the "late" case.
  passTime(2);
  expect(heard).toEqual(told);
});
