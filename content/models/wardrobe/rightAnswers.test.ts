/*
 * Checks the questions and shows against the rows of rightAnswers.ts from both sides: what is
 * offered as wrong must not count as right there, and what is given as right must. Failing cases
 * are gathered and compared with an empty list, so a failure prints the words and the part's name.
 */
import { expect, test } from 'vitest';
import { piece } from '../../shows/pieces';
import { alsoRight, outfits, themes } from '../../shows/quiz';
import { themes as duels } from '../../shows/themes';
import { questions } from '../../summer/questions';
import { situations } from '../../trial/situations';
import { isRightAnswer } from './rightAnswers';
import { wardrobe } from './wardrobe';

const nameOf = (part: string) => wardrobe.find(({ id }) => id === part)!.name;

test('no question about clothes has a second right answer', () => {
  const asked = [
    ...questions,
    ...[...situations.values()].map(({ question, wrong }) => ({ words: question, wrong: [wrong] })),
    ...duels.map(({ title, rounds }) => ({
      words: title,
      wrong: rounds.flatMap(([worst, fair]) => [piece(worst), piece(fair)]),
    })),
  ];
  const alsoTrue = asked.flatMap(({ words, wrong }) =>
    wrong.filter((part) => isRightAnswer(part, words)).map((part) => `${words} ${nameOf(part)}`),
  );
  expect(alsoTrue).toEqual([]);
});

test('a new question says what suits it, so that others can be compared with it', () => {
  // Of an outfit only the first part has to suit the theme.
  const unknown = [
    ...questions.flatMap(({ words, right }) => right.map((part) => ({ words, part }))),
    ...outfits.map(({ theme, parts }) => ({ words: theme, part: parts[0]! })),
  ].filter(({ words, part }) => !isRightAnswer(part, words));
  expect(unknown.map(({ words, part }) => `${words} ${nameOf(part)}`)).toEqual([]);
});

test('however a show is drawn, there are three wrong themes for each of its five rounds', () => {
  // Five themes are taken by the rounds, and those also right for the outfit drop out. At least 15
  // must remain: with 30 themes, 10 may be also right, but not 11.
  const few = outfits.filter((outfit) => themes.length - 5 - alsoRight(outfit).length < 3 * 5);
  expect(few.map(({ theme }) => theme)).toEqual([]);
});
