import { expect, test } from 'vitest';
import type { XY } from '../../platform';
import { GameUtility } from '../tools/GameUtility';
import { AStar } from './AStar';
import { AStarGrid } from './AStarGrid';

/** Rows of cells: "#" is blocked, and a digit multiplies the cost of its cell. */
function gridOf(rows: string[]) {
  const grid = new AStarGrid(rows[0]!.length, rows.length);
  rows.forEach((row, y) => {
    [...row].forEach((cell, x) => {
      grid.setWalkable(x, y, cell !== '#');
      if (/\d/.test(cell)) grid.getNode(x, y).costMultiplier = Number(cell);
    });
  });
  return grid;
}
const placesOf = (way: readonly XY[]) => way.map(({ x, y }) => `${x}${y}`).join(' ');

test.each([
  { rows: ['...', '.#.', '...'], diagonal: true, end: [2, 2], way: '00 10 21 22', cost: 2 + Math.SQRT2 },
  { rows: ['...', '.#.', '...'], diagonal: false, end: [2, 2], way: '00 10 20 21 22', cost: 4 },
  { rows: ['.5.', '...'], diagonal: false, end: [2, 0], way: '00 01 11 21 20', cost: 4 },
  { rows: ['.5.'], diagonal: false, end: [2, 0], way: '00 10 20', cost: 6 },
  { rows: ['.'], diagonal: false, end: [0, 0], way: '00', cost: 0 },
  { rows: ['..#'], diagonal: true, end: [2, 0], way: null, cost: 0 },
  { rows: ['#..'], diagonal: false, end: [2, 0], way: null, cost: 0 },
  { rows: ['...'], diagonal: false, end: [3, 0], way: null, cost: 0 },
])('$rows to $end, diagonal $diagonal: $way', ({ rows, diagonal, end: [x, y], way, cost }) => {
  const search = new AStar(gridOf(rows), diagonal);
  const found = search.searchPath({ x: 0, y: 0 }, { x: x!, y: y! });
  expect(found ? placesOf(search.path) : null).toBe(way);
  if (found) expect(search.path.at(-1)!.g).toBeCloseTo(cost);
});

test('the path through more points passes each once, and is smoothed where the view is free', () => {
  const grid = gridOf(['....', '.##.', '....']);
  const search = new AStar(grid);
  const way = search.searchPathWithViaPoints({ x: 0, y: 0 }, { x: 3, y: 2 }, { x: 3, y: 0 })!;
  expect(placesOf(way)).toBe('00 10 20 30 31 32');
  expect(placesOf(GameUtility.optimizePath(way, grid))).toBe('00 30 32');
});
