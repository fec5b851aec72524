import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { filesBelow } from '../../pipeline/filesBelow';
import { tasks } from './tasks';

/** A quest that waits for an action which the game never reports could never be completed. */
test('the game reports every action that quests wait for', () => {
  const isCode = (file: string) => file.endsWith('.ts') && !file.endsWith('.test.ts');
  const code = filesBelow('src')
    .filter(isCode)
    .map((file) => readFileSync(file, 'utf8'));
  // The game itself completes this one, after its ad.
  const reported = tasks.filter(({ goal }) => goal.actionId !== 'VIDEO_UNLOCK_ROLE');
  const actions = [...new Set(reported.map(({ goal }) => goal.actionId))];
  const isReported = (action: string) => code.some((text) => text.includes(`commit('${action}'`));
  expect(actions.filter((action) => !isReported(action))).toEqual([]);
});

test('a number in the words of a quest is the one that is counted', () => {
  const wrong = tasks.filter(({ quest: { name = '', desc = '' }, goal }) =>
    `${name} ${desc}`.match(/\d+/g)?.some((number) => Number(number) !== goal.value),
  );
  expect(wrong.map(({ quest }) => quest.id)).toEqual([]);
});
