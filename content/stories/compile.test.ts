/*
 * Runs small stories through the compiler and the text helpers. A fault in the story itself must
 * make `compile` throw, while an unknown motion, sound or file passes through it and is reported
 * by the checks that run on its result. Tests of rows address cells by position: step, second,
 * command, then arguments, all as text.
 */
import { expect, test } from 'vitest';
import { checkUses, usesOfStories } from '../checks/missing';
import { checkMotions } from './all';
import { compile } from './compile';
import { choice, effect, end, enter, goTo, label, leave, move, picture, say, sound, story, tell } from './language';
import { breakLines, IN_BOX, toRichText } from './lines';

const hello = say('kecen', '你好');
const arrives = enter('kecen', 'left');

// `compile` stops at the first fault, so each story is sound up to the one it tests: the choices
// that would cover something still lead to a real label. The 52 characters are one more than 3
// lines of 17 hold. In the last row, step 2 is reached from step 0 with kecen at the left, and
// from step 1 with kecen at the right.
test.each([
  ['step 0: "nobody" is not in the cast', story(enter('nobody' as 'kecen', 'left'))],
  ['step 2: kecen is not on the stage', story(arrives, leave('kecen'), hello)],
  ['step 1: two actors have the same place', story(arrives, enter('che', 'left'))],
  ['step 0: no step has the label "there"', story(choice({ 好: 'there' }))],
  ['step 1: another step has the label "a"', story(label('a'), label('a'))],
  ['step 1: nothing leads here', story(end(), tell('你好'))],
  ['step 0: the story cannot reach its end from here', story([label('a'), goTo('a')])],
  ['room for one line', story([arrives, hello, hello])],
  ['does not fit', story(tell('长'.repeat(52)))],
  ['would cover the picture', story([picture('a.png'), choice({ 好: 'a' })], label('a'))],
  ['would cover the face', story([enter('che', 'middle'), choice({ 好: 'a' })], label('a'))],
  ['has an odd number of stars', story(tell('*你好'))],
  [
    'step 2: the ways that lead here leave different',
    story([arrives, choice({ 走: 'a', 留: 'b' })], [label('a'), move('kecen', 'right')], label('b')),
  ],
])('a story is refused with: %s', (fault, faulty) => {
  expect(() => compile(faulty)).toThrow(fault);
});

test('a missing motion, sound, picture or effect is reported', async () => {
  const words = [arrives, sound('bang'), picture('res/lost.png'), effect('0'), say('kecen', '你好', 'fly')];
  const stories = [{ id: 'a', source: 'a.ts', ...compile(story(words)) }];
  expect(await checkMotions(stories)).toEqual(['a.ts: there is no figure and motion "q_kecen fly"']);

  const none = new Set<string>();
  // The cast gives kecen the voice `girl`; with this sound in stock, `bang` is the only sound
  // reported.
  const sounds = new Set(['story_girl_say']);
  const stock = {
    file: none,
    effect: none,
    sound: sounds,
    model: none,
    clip: none,
    '2D figure': none,
    'story scene': none,
  };
  expect(checkUses(usesOfStories(stories), stock)).toEqual([
    'a.ts: there is no sound "bang"',
    'a.ts: there is no file "res/lost.png"',
    'a.ts: there is no effect "0"',
  ]);
});

test('a line waits for the walk before it, and only a step without a line continues by itself', () => {
  const { rows } = compile(story([arrives, hello], move('kecen', 'right')));
  const find = (command: string) => rows.filter((row) => row[2] === command);
  // Compares the second at which the line starts with the second argument of the walk.
  expect(find('talk')[0]![1]).toBe(find('moveRes')[0]![4]);
  expect(find('skipWaitClick').map(([step]) => step)).toEqual(['1']);
});

// A line holds 17 characters. The second text breaks at the sentence end, after 10, although the
// clause end after 12 would also fit. In the third, 七 moves down together with its mark. The
// fourth has 17 without its stars, which do not count, so it stays whole.
test.each([
  ['一二三四五六七八九十，一二三四五六七八。', '一二三四五六七八九十，\n一二三四五六七八。'],
  ['一二三四五六七八九！咦，一二三四五六？', '一二三四五六七八九！\n咦，一二三四五六？'],
  ['一二三四五六七八九十一二三四五六七。', '一二三四五六七八九十一二三四五六\n七。'],
  ['一二三四五六七八，*一二三四五六七*！', '一二三四五六七八，*一二三四五六七*！'],
])('%s is broken where it has a pause, and never before a mark', (text, broken) => {
  expect(breakLines(text, IN_BOX)).toBe(broken);
});

test('words between stars get a colour of their own', () => {
  expect(toRichText('*一*二')).toMatch(/^<color:#\w{6} font:\w+>一<\/><font:\w+>二<\/>$/);
});

test('the actor whom the player has chosen is set up only in the first step, the only place where the game replaces her', () => {
  const { rows } = compile(story([enter('detective', 'left'), say('detective', '你好')], say('detective', '再见')));
  const loads = rows.filter(([, , command, node]) => command === 'loadRes' && node === 'detective');
  // The set merges repeated loads within step 0, and the test also fails if there is no load.
  expect(new Set(loads.map(([step]) => step))).toEqual(new Set(['0']));
});
