/*
 * Checks that an ad's bonus passes a failed level, however low its score.
 */
import { expect, test } from 'vitest';
import { mgrPart } from '../avatar/parts/mgrPart';
import type { Scored } from '../contracts/rows';
import { addBonus } from './roomModes';

const level: Scored = { tag1: 1, tag2: 0, tag1Weight: 1, tag2Weight: 0, score: 100 };

// With a bonus of 10, 20 gives only 30, so the mark of 100 counts; 95 gives 105.
test.each([
  ['far below the pass mark is raised to it', 20, 100],
  ['just below the pass mark gets the whole bonus', 95, 105],
])('with an ad, a score %s', (_, before, after) => {
  mgrPart.partScoreResult = { ...mgrPart.partScoreResult, totalScore: before, suc: false };
  addBonus(level);
  expect(mgrPart.partScoreResult).toMatchObject({ totalScore: after, suc: true });
});
