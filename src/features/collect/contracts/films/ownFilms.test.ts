import { expect, test } from 'vitest';
import { contractFilmOf, farewellFilmOf } from './ownFilms';

const CLOCK = ['playContractAnimYKF', 'addContractAnimYKFRes'] as const;
const GOODBYE = ['playJieChuAnimYKF', 'addJieChuAnimYKFRes'] as const;

test.each([
  ['both words of a film', CLOCK, 'ykfqy'],
  ['one word', [CLOCK[0], undefined], undefined],
  ['words of two films', [CLOCK[0], 'addContractAnimTZZRes'], undefined],
  ['a film of farewell', GOODBYE, undefined],
  ['any method', ['destroy', 'destroy'], undefined],
  ['nothing', [undefined, undefined], undefined],
] as const)('a row with %s', (_, [contractFunc, contractResFunc], film) => {
  expect(contractFilmOf({ contractFunc, contractResFunc })?.film).toBe(film);
});

test('the words for the end of a contract', () => {
  const [jieChuFunc, jieChuResFunc] = GOODBYE;
  expect(farewellFilmOf({ jieChuFunc, jieChuResFunc })?.film).toBe('ykfjcqy');
  expect(farewellFilmOf({ contractFunc: jieChuFunc, contractResFunc: jieChuResFunc })).toBeNull();
  expect(farewellFilmOf(undefined)).toBeNull();
});
