import { beforeEach, expect, test } from 'vitest';
import { startWardrobe } from '../../avatar/testing';
import { mgrWordFilter } from './mgrWordFilter';

beforeEach(() => {
  startWardrobe({ item_db: {}, badword_db: [{ word: 'mean' }, { word: 'old$&' }] });
  mgrWordFilter.onload();
});

test('a forbidden word is found inside a longer one, and replaced everywhere', () => {
  const texts = ['', 'kind', 'meaner', 'Mean'];
  expect(texts.map((text) => mgrWordFilter.checkStr(text))).toEqual([true, true, false, true]);
  expect(mgrWordFilter.filterStr('mean and meaner, old$&')).toBe('** and **er, **');
  expect(mgrWordFilter.filterStr('mean', '$&')).toBe('$&');
});

test('symbols and spaces are found and removed', () => {
  const symbols = `!#$%^&*()~<>,./?;:'[]{}\\|-=_+@\`"\n\r\t\b `;
  expect([...symbols].filter((sign) => !mgrWordFilter.hasSymbol(sign))).toEqual([]);
  expect([mgrWordFilter.hasSymbol('小鹿a1'), mgrWordFilter.filterSymbol(`小${symbols}鹿.`)]).toEqual([false, '小鹿']);
});
