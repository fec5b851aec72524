import { expect, test } from 'vitest';
import { questions } from './questions';

test('each question can be answered rightly and wrongly', () => {
  expect(questions).toHaveLength(40);
  expect(questions.filter(({ right, wrong }) => !right.length || !wrong.length).map(({ words }) => words)).toEqual([]);
  expect(new Set(questions.map(({ words }) => words)).size).toBe(40);
});
