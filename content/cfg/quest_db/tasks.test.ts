import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { filesBelow } from '../../pipeline/output';
import { chipTasks, dailyTasks, mainTasks, newYearTasks, studentTasks } from './tasks';

/** A quest that waits for an action which the game never reports could never be completed. */
test('the game reports every action that quests wait for', () => {
  const isCode = (file: string) => file.endsWith('.ts') && !file.endsWith('.test.ts');
  const code = filesBelow('src')
    .filter(isCode)
    .map((file) => readFileSync(file, 'utf8'));
  const wanted = [...dailyTasks, ...mainTasks, ...newYearTasks, ...chipTasks, ...studentTasks];
  const actions = [...new Set(wanted.map(({ goal }) => goal.actionId))];
  const isReported = (action: string) => code.some((text) => text.includes(`commit('${action}'`));
  expect(actions.filter((action) => !isReported(action))).toEqual([]);
});
