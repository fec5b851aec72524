import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { mgrSound } from '../../core/sound/mgrSound';
import { db } from '../../data/tables/db';
import { listen } from '../../data/testing';
import { mgrGame } from '../../hub/game/mgrGame';
import { CURRENCY } from '../../tables/items';
import { mgrTalk } from './mgrTalk';

const role = (id: string) => ({ id, name: id, head: '', image: `${id}.png` });
const talk = (id: string, ...cmds: string[]) => ({ [id]: { id, cmds } });

let listener: ReturnType<typeof listen> | undefined;
/** Plays a script and returns what the manager sent to the panel. The panel requests the next line at once. */
function play(...cmds: string[]): unknown[] {
  db.setAllDbs({
    talk_db: { ...talk('talk', ...cmds), gift: { id: 'gift', cmds: ['a;hi'], awardItem: CURRENCY.coin, itemCount: 5 } },
    role_db: { a: role('a'), b: role('b'), main: role('main') },
    role_contract_db: { 3: partly({ roleId: 'b' }) },
  });
  const told: unknown[] = [];
  listener?.stopProcMsg();
  listener = listen({
    TALK_UPDATE_TEXT: () => mgrTalk.next(),
    TALK_UPDATE_ANIM: (id) => told.push(id),
    TALK_SHOW_BTN: (buttons) => told.push(buttons),
    TALK_FINISH: (award) => told.push(award),
  });
  mgrTalk.startTalk('talk');
  return told;
}
const sides = () => mgrTalk.talkTexts.map(({ bLeft }) => (bLeft ? 'L' : 'R')).join('');

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(mgrGame, 'contractIndex', 'get').mockReturnValue(null);
  vi.spyOn(mgrSound, 'playSound').mockImplementation(() => {});
});

test.each([
  [['a;1', 'b;2', 'a;3'], 'LRL'],
  [['a;1', 'a;2', 'b;3'], 'LRL'],
  [['a;1', 'b;2', 'b;3'], 'LRR'],
  [['a;1', 'b;2', 'nobody speaks', 'b;4'], 'LRRL'],
])('for the lines %j the speakers are at %s', (lines, expected) => {
  play(...lines);
  expect(sides()).toBe(expected);
});

test('sounds and animations come between the lines; a choice waits, and the talk continues after it', () => {
  const told = play('sound', 'bell', 'a;hello', 'anim', 'bow', 'btn', 'yes;1', 'no;2', 'talk', 'b;bye');
  expect(mgrSound.playSound).toHaveBeenCalledWith('bell');
  const choice = [
    { btnText: 'yes', cmd: '1' },
    { btnText: 'no', cmd: '2' },
  ];
  expect([told, mgrTalk.isDone]).toEqual([['bow', choice], false]);
  mgrTalk.next();
  expect([told.length, mgrTalk.isDone, mgrTalk.talkTexts.map(({ text }) => text)]).toEqual([3, true, ['hello', 'bye']]);
  mgrTalk.endTalk();
  expect(told).toHaveLength(3);
});

test('the player speaks as the character who is under contract', () => {
  play('a;1', 'main;2');
  vi.spyOn(mgrGame, 'contractIndex', 'get').mockReturnValue(3);
  expect(mgrTalk.getTalkResList('talk')).toEqual(['a.png', 'b.png']);
});

test('the present of a talk goes to whoever started it; a missing talk is over at once', () => {
  const told = play('a;1');
  mgrTalk.startTalk('gift');
  mgrTalk.startTalk('none');
  expect(told).toEqual([undefined, { itemId: CURRENCY.coin, count: 5 }, undefined]);
});

test('the pictures and the speaker of a talk can be looked up in advance', () => {
  play('sound', 'b;not a line', 'main;1', 'nobody', 'btn', 'x;1', 'y;2', 'a;2', 'a;3');
  expect(mgrTalk.getTalkResList('talk')).toEqual(['main.png', 'a.png']);
  expect(mgrTalk.getTalkRoleId('talk')).toBe('a');
  expect(['', '十个字的文本只要一半', 'x'.repeat(40)].map((text) => mgrTalk.getTextShowTime(text))).toEqual([
    0, 0.75, 1.5,
  ]);
});
