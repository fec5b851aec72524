import { expect, test } from 'vitest';
import { often } from '../../../core/testing';
import { drawDances } from './newYear/drawDances';
import { drawAnswers } from './quiz/questions';

test('three different dances are offered, one of them new but already known', () => {
  const dances = [1, 2, 3, 4, 5].map((id) => ({ id, bNew: id > 3 }));
  const idsOf = (known: readonly number[]) =>
    often(() => drawDances(dances, ({ id }) => known.includes(id)).map(({ id }) => id));
  for (const offer of idsOf([1])) expect(new Set(offer).size).toBe(3);
  for (const offer of idsOf([1, 4])) expect([new Set(offer).size, offer.includes(4)]).toEqual([3, true]);
});

test('each round of the quiz has its own wrong themes, and none of them would be right', () => {
  const rounds = [
    { rightTitle: 'a', alsoRightTitles: ['b', 'c'] },
    { rightTitle: 'b', alsoRightTitles: ['d'] },
  ];
  const themes = [...'abcdefghi'].map((title) => ({ title }));
  for (const answers of often(() => drawAnswers(rounds, themes))) {
    expect(answers.map(([right]) => right)).toEqual(['a', 'b']);
    expect(new Set(answers.flat()).size).toBe(8);
    expect([answers[0]!.includes('c'), answers[1]!.includes('d')]).toEqual([false, false]);
  }
});
