/*
 * Replays finger paths as pointer events on a bare sprite and checks which moves Swipes reports,
 * and in what order. Each case is one full press, drag and release.
 */
import { expect, test } from 'vitest';
import { type PointerInput, Sprite } from '../../../../platform';
import type { Point } from '../../../../tables/types';
import { Swipes } from './Swipes';

/** The moves of a finger that goes through these points, starting at 0, 0. */
function movesOf(...points: readonly Point[]): string[] {
  const moves: string[] = [];
  const node = new Sprite();
  const note = (move: string) => () => moves.push(move);
  const swipes = new Swipes(node, {
    doLeft: note('left'),
    doRight: note('right'),
    doUp: note('up'),
    doDown: note('down'),
  });
  const send = (name: 'mousedown' | 'mousemove' | 'mouseup', [stageX, stageY]: readonly [number, number]) =>
    node.event(name, { stageX, stageY } as PointerInput);
  send('mousedown', [0, 0]);
  // Points are stage positions, not steps: 30 then 55 gives one move, because the start stays at 0
  // until 50 is exceeded.
  for (const point of points) send('mousemove', point);
  send('mouseup', [0, 0]);
  // The finger is up, so this must add nothing; a start kept after release would append right and
  // down to every case.
  send('mousemove', [300, 300]);
  swipes.dispose();
  return moves;
}

test.each([
  ['50 pixels are not enough', [[50, 0]], []],
  [
    "51 make a move, and 50 more don't make another",
    [
      [51, 0],
      [101, 0],
    ],
    ['right'],
  ],
  [
    'a long swipe makes several moves',
    [
      [-60, 0],
      [-120, 0],
      [-180, 0],
    ],
    ['left', 'left', 'left'],
  ],
  ['a diagonal swipe makes two at once', [[60, -60]], ['right', 'up']],
  [
    'small steps add up',
    [
      [0, 30],
      [0, 55],
    ],
    ['down'],
  ],
] as const)('%s', (_, points, moves) => {
  expect(movesOf(...points)).toEqual(moves);
});
