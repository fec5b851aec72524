import { expect, test } from 'vitest';
import { type DuelRound, scoreOf } from './duelRounds';

const round = (name: string, best: number): DuelRound => ({
  units: [`${name}1`, `${name}2`, `${name}3`],
  best: `${name}3`,
  scores: [1, 3, best],
});
const rounds = [round('a', 6), round('b', 5), round('c', 4), round('d', 3), round('e', 2)];

test.each([
  ['all best', ['a3', 'b3', 'c3', 'd3', 'e3'], { total: 6 + 10 + 12 + 12 + 10, plain: 20, rightCount: 5 }],
  ['a wrong pick after two best ones', ['a3', 'b3', 'c1'], { total: 6 + 10 + 3, plain: 12, rightCount: 2 }],
  ['a missed round', ['a3', null, 'c3'], { total: 6 + 8, plain: 10, rightCount: 2 }],
  ['nothing', [], { total: 0, plain: 0, rightCount: 0 }],
])('each best pick raises the factor of later rounds: %s', (_, picks, score) => {
  expect(scoreOf(rounds, picks)).toEqual(score);
});
