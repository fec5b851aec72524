import { expect, test } from 'vitest';
import { breakEvenly, breakLines } from './lines';

/** Chinese characters are 2 wide, all others 1. */
const widthOf = (sign: string) => (sign.codePointAt(0)! > 0x2e80 ? 2 : 1);

test.each([
  ['without a width, only at line ends', '你好\r\n世界 ab\n', null, ['你好', '世界 ab', '']],
  ['between any two Chinese characters', '今天天气真好', 5, ['今天', '天气', '真好']],
  ['before a word or number that fits into a line', '共有1000个abc', 6, ['共有', '1000个', 'abc']],
  ['inside a word that fits into no line', 'abcdefgh', 3, ['abc', 'def', 'gh']],
  ['a comma does not start a line', '你好呀，再见', 6, ['你好', '呀，再', '见']],
  ['each line has at least one character', '你好', 1, ['你', '好']],
  ['a family emoji is one character', '👩‍👩‍👧👍🏽é', 1, ['👩‍👩‍👧', '👍🏽', 'é']],
])('lines break: %s', (_name, text, room, wanted) => {
  const lines = breakLines(text, room, widthOf);
  expect(lines.map(({ signs }) => signs.join(''))).toEqual(wanted);
});

test.each([
  ['no character stands alone', '今天天气真好', 10, ['今天天', '气真好']],
  ['phrases stay together', '看视频，就能打开礼物哦！', 22, ['看视频，', '就能打开礼物哦！']],
  ['unless one line gets much longer', '好，就能打开礼物哦！', 18, ['好，就能打', '开礼物哦！']],
  ['with as few lines as possible', '好。好。好。好。\r\n好。', 12, ['好。好。', '好。好。', '好。']],
  ['a word that fits into no line', '好abcdefgh', 4, ['好', 'abcd', 'efgh']],
])('centred lines are even: %s', (_name, text, room, wanted) => {
  const lines = breakEvenly(text, room, widthOf);
  expect(lines.map(({ signs }) => signs.join(''))).toEqual(wanted);
});
