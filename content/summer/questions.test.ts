/*
 * Checks the tables of the summer run against the wardrobe and against each other, so that a
 * changed name, score or price of a stage cannot make the run unplayable unnoticed.
 */
import { expect, test } from 'vitest';
import summerQuestions from '../cfg/summer_parkour_question_db';
import { questions } from './questions';
import { charmLevels, stages } from './stages';

test('each question has right and wrong answers', () => {
  expect(questions).toHaveLength(40);
  // Comparing the words instead of a count makes a failure name the questions.
  expect(questions.filter(({ right, wrong }) => !right.length || !wrong.length).map(({ words }) => words)).toEqual([]);
  expect(new Set(questions.map(({ words }) => words)).size).toBe(40);
});

test('good clothes win the first three stages without upgrades, and bad ones none', () => {
  const GATES = 8;
  const BUTTERFLIES = 12 * 5;
  const { rightScore, wrongScore } = Object.values(summerQuestions)[0]!;
  // The score is a percentage that compounds: 100 charm with 10 at each gate ends at about 214.
  const charmAfter = (start: number, score: number) => start * (1 + score / 100) ** GATES;
  const isWon = (charm: number) => stages.filter(({ needCharmNum }) => charm >= needCharmNum).length;
  const start = charmLevels[0]!.charmNum;
  expect(isWon(charmAfter(start, rightScore))).toBeGreaterThanOrEqual(3);
  expect(isWon(charmAfter(start, wrongScore) + BUTTERFLIES)).toBe(0);
  expect(isWon(charmAfter(charmLevels.at(-1)!.charmNum, rightScore))).toBe(stages.length);
});
