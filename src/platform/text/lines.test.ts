import { expect, test, vi } from 'vitest';
import { breakEvenly, breakLines } from './lines';

/** Chinese characters are 2 wide, all others 1. */
const widthOf = (sign: string) => (sign.codePointAt(0)! > 0x2e80 ? 2 : 1);

const textsOf = (lines: ReturnType<typeof breakLines>) => lines.map(({ signs }) => signs.join(''));

// This must run first: later tests create what such a browser lacks.
test('an old browser also breaks a text with emoji', () => {
  vi.stubGlobal('Intl', {});
  const lines = breakLines('你好👍🏽呀', 4, widthOf);
  vi.unstubAllGlobals();
  expect(textsOf(lines).join('')).toBe('你好👍🏽呀');
  expect(lines.length).toBeGreaterThan(1);
});

test.each([
  ['without a width, only at line ends', '你好\r\n世界 ab\n', null, ['你好', '世界 ab', '']],
  ['between any two Chinese characters', '今天天气真好', 5, ['今天', '天气', '真好']],
  ['before a word or number that fits into a line', '共有1000个abc', 6, ['共有', '1000个', 'abc']],
  ['inside a word that fits into none', 'abcdefgh', 3, ['abc', 'def', 'gh']],
  ['a comma does not begin a line', '你好呀，再见', 6, ['你', '好呀，', '再见']],
  ['an opening mark does not end a line', '他说“你好”', 6, ['他说', '“你好”']],
  ['between two Chinese words', '我们今天去公园玩', 6, ['我们', '今天去', '公园玩']],
  ['not inside a word that the dictionary does not know', '请穿得帅气一点', 8, ['请穿得', '帅气一点']],
  ['inside a word where a further line would follow', '今天天气真好', 6, ['今天天', '气真好']],
  ['the last sign does not stand alone', '今天去公园玩！', 10, ['今天去', '公园玩！']],
  ['each line holds one sign at least', '你好', 1, ['你', '好']],
  ['a family is one sign', '👩‍👩‍👧👍🏽é', 1, ['👩‍👩‍👧', '👍🏽', 'é']],
])('lines break: %s', (_name, text, room, wanted) => {
  const lines = breakLines(text, room, widthOf);
  expect(textsOf(lines)).toEqual(wanted);
});

test.each([
  ['no sign stands alone', '今天天气真好', 10, ['今天', '天气真好']],
  ['phrases stay whole', '看视频，就能打开礼物哦！', 22, ['看视频，', '就能打开礼物哦！']],
  ['unless one line gets much longer', '好，就能打开礼物哦！', 18, ['好，就能', '打开礼物哦！']],
  ['with as few lines as can be', '好。好。好。好。\r\n好。', 12, ['好。好。', '好。好。', '好。']],
  ['what a child says twice stays whole', '想吃饭饭面面～', 10, ['想吃饭饭', '面面～']],
  ['a word that fits into no line', '好abcdefgh', 4, ['好', 'abcd', 'efgh']],
])('centred lines are even: %s', (_name, text, room, wanted) => {
  const lines = breakEvenly(text, room, widthOf);
  expect(textsOf(lines)).toEqual(wanted);
});

test.each([breakLines, breakEvenly])('words stay whole if the box has room for a further line', (breakText) => {
  expect(textsOf(breakText('今天天气真好', 6, widthOf, 2))).toEqual(['今天天', '气真好']);
  expect(textsOf(breakText('今天天气真好', 6, widthOf, 3))).toEqual(['今天', '天气', '真好']);
});
