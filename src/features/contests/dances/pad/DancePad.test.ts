/*
 * Checks the cell arithmetic directly, and the pad through simulated pointer events. The pad is a
 * 300 pixel square, so each cell is 100 wide. Every test starts with a new pad, and `strokes`
 * collects what `onStroke` reports.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite, stage } from '../../../../platform';
import { drag, pointer, step } from '../../../../platform/testing';
import type { Point } from '../../../../tables/types';
import { clearStage } from '../../../../ui/testing';
import { cellAt, DancePad } from './DancePad';

const SIZE = 300;
const strokes: boolean[] = [];
let pad: DancePad;

beforeEach(() => {
  // A test may end with its pad still open, and that pad would go on listening on the stage.
  // Before the first test there is none.
  pad?.close();
  clearStage();
  strokes.length = 0;
  const node = stage.addChild(Object.assign(new Sprite(), { x: 100, y: 200, width: SIZE, height: SIZE }));
  const colorOf = (id: number) => (id < 7 ? '#ff0000' : undefined);
  pad = new DancePad(node, { colorOf, onStroke: (isFinished) => strokes.push(isFinished) });
  pad.selectedColorId = 2;
  pad.open();
});

/**
 * Places are given in the pad's own pixels; [50, 50] becomes [150, 250] on the stage.
 */
const draw = (...places: readonly Point[]) => drag(...places.map(([x, y]) => [100 + x, 200 + y] as const));
function lift() {
  pointer('up', 0, 0);
  step(0);
}

test('a border belongs to the cell before it, and the outer edge to none', () => {
  const cells = [
    [1, 1],
    [100, 100],
    [101, 100],
    [299, 150],
    [300, 300],
    [0, 50],
    [50, 0],
    [301, 50],
  ].map(([x, y]) => cellAt({ x: x!, y: y! }, SIZE, SIZE));
  // For x = 100, ceil(1) - 1 is column 0; 101 gives column 1; 0 gives -1 and 301 gives 3, both
  // outside.
  expect(cells).toEqual([0, 0, 1, 5, 8, null, null, null]);
});

test('a stroke notes each cell and each colour once, in their order, and closes the pad', () => {
  // Cell 0 is missing from the result: the first point only starts the line, and the 10 pixels to
  // the second are too short.
  draw([50, 50], [60, 50], [150, 50], [250, 50]);
  pad.selectedColorId = 5;
  draw([250, 50], [150, 50], [150, 150]);
  expect([pad.selectedBoxIndexs, pad.selectedColorIds]).toEqual([
    [1, 2, 4],
    [2, 5],
  ]);
  lift();
  draw([50, 250], [150, 250]);
  lift();
  expect([pad.selectedBoxIndexs, strokes]).toEqual([[1, 2, 4], [true]]);
});

test('steps shorter than the width of the line draw nothing until they add up', () => {
  draw([50, 50], [59, 59]);
  expect(pad.isDrawSomething()).toBe(false);
  // The distance counts from the last drawn point, still [50, 50]: 12.7 is below the limit of
  // about 14.1, 14.9 is above it.
  draw([50, 50], [59, 59], [61, 60]);
  expect(pad.isDrawSomething()).toBe(true);
});

test('a stroke along the outer edge leaves the pad open, but its colour counts', () => {
  draw([0, 150], [0, 170], [0, 190]);
  lift();
  expect([strokes, pad.selectedColorIds, pad.selectedBoxIndexs]).toEqual([[false], [2], []]);
  pad.selectedColorId = 4;
  draw([150, 150], [190, 150]);
  lift();
  expect([strokes, pad.selectedColorIds]).toEqual([
    [false, true],
    [2, 4],
  ]);
});

test('a pen without a colour does not write; a cleared pad can be drawn on again', () => {
  pad.selectedColorId = 9;
  draw([50, 50], [150, 50]);
  lift();
  expect(strokes).toEqual([false]);
  pad.selectedColorId = 1;
  draw([50, 50], [150, 50]);
  lift();
  pad.clear();
  // Clearing does not bring back the listeners that the finished stroke removed, so the pad must
  // be opened again.
  pad.open();
  expect(pad.isDrawSomething()).toBe(false);
  draw([50, 150], [80, 180]);
  lift();
  expect([pad.selectedBoxIndexs, strokes]).toEqual([[3], [false, true, true]]);
});
