/*
 * Plays small houses like a player would, with taps, drags and passing time, and checks what the
 * actions of an event file make of them. `open` prepares a house from an events object and returns
 * helpers to press, drop and look things up. Global variables serve as counters: an action adds 1
 * to a name, and the test reads afterwards how often that point was reached. The houses share one
 * set of things, so the positions and sizes in `things` are the numbers behind the expected
 * coordinates.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { replaceMembers } from '../../../core/testing';
import { passTime, step, tap } from '../../../platform/testing';
import type { HousePartRow } from '../../../tables/house-scenes';
import { HouseConditionCompareType as COMPARE, HouseEventConditionType as CONDITION } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { deleteRecord, loadFromRecord } from '../scene/savedHouse';
import { carry, carryTo, container, house, loadScenes, middleOf, openHouse, part, setTables } from '../scene/testing';
import type { CommandName } from './commands';
import { eventFileOf, type HouseAction, type HouseCondition, setHouseEventData } from './eventFile';
import { optValue } from './variables';

const HOUSE = 'House_TEST';
const BROKEN = 'House_BROKEN';
const SEESAW = 'House_TTB';
/**
 * The two seats lie at the ends of the seesaw, which is 100 wide: one covers 0 to 40, the other 60
 * to 100.
 */
const seats = () => [container('guadian1', [0, 0], [40, 40]), container('guadian2', [60, 0], [40, 40])];
const things = () => [
  part('box', [200, 600], [100, 100], [container('left', [0, 0], [50, 100]), container('right', [50, 0], [50, 100])]),
  part('shelf', [500, 600], [100, 100], [container('board', [0, 0], [100, 20])]),
  part('ball', [100, 900]),
  part('cube', [300, 900]),
  part('bell', [500, 900]),
  part('seesaw', [400, 300], [100, 40], seats()),
];

// The damaged event file is loaded ahead of the tests, and the short wait lets that load finish.
// The main house needs no file, because `open` hands over its events directly.
beforeAll(() => {
  const scenes = Object.fromEntries([HOUSE, BROKEN, SEESAW].map((id) => [id, house(id, things())]));
  loadScenes(scenes, { [eventFileOf(BROKEN)]: 'no events' });
  mgrRes.loadBuffer(eventFileOf(BROKEN));
  passTime(0.1);
});
beforeEach(() => {
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
});

/** An action made of commands. Each is a name with its parameters. */
function does(...commands: (readonly [CommandName, ...(string | number)[]])[]) {
  // Parameters become strings, so `['setGlobalVar', 'taps', '+', 1]` turns into the name
  // `setGlobalVar` with `['taps', '+', '1']`.
  return { cmd: commands.map(([name, ...params]) => ({ name, params: params.map(String) })) } satisfies HouseAction;
}
/**
 * Returns a copy with exactly this one condition; a condition that the action already had is
 * replaced.
 */
const when = (condition: HouseCondition, action: HouseAction): HouseAction => ({ ...action, condition: [condition] });
/**
 * The key has no meaning of its own here, but it must not be empty: a condition without a key
 * passes before its type is looked at.
 */
const ONCE = { type: CONDITION.RunSingle, key: '1' };
/**
 * A variable that was not set before reads as 0, so the first run makes it 1.
 */
const count = (name: string) => does(['setGlobalVar', name, '+', 1]);

type Events = Readonly<Record<string, Readonly<Record<string, readonly HouseAction[]>>>>;
/**
 * Removes the saved house first, so that no layout of an earlier test comes back. Tables and
 * events must be in place before `openHouse`, since `StartGame` actions belong to the opening.
 * `events` has an effect just for the main house; with another `id` it is ignored.
 */
function open(events: Events, rows: Readonly<Record<string, Partial<HousePartRow>>> = {}, id = HOUSE) {
  deleteRecord(id);
  const drags = { bDrag: true };
  setTables(id, { box: {}, shelf: {}, ball: drags, cube: drags, bell: {}, seesaw: {}, ...rows });
  if (id === HOUSE) {
    const parts = Object.entries(events).map(([name, each]) => [name, { events: each, localVars: {} }]);
    setHouseEventData(HOUSE, { houseEvents: Object.fromEntries(parts), global: { vars: {}, switchs: {} } });
  }
  const center = openHouse(id);
  // The cast hides that the result is null once a node is gone, which some tests check for.
  const find = (name: string) => center.findChildByName(name) as HousePartBase;
  const press = (name: string) => tap(...middleOf(center, name));
  const drop = (name: string, onto: string) => carry(center, name, onto);
  const value = (name: string) => center.getGlobalValue(name);
  return { center, find, press, drop, value };
}

// Conditions are checked right before their action, not all at the start. `taps` runs 1, 2, 3, 4,
// so "bigger than 2" holds in rounds 3 and 4. The switch is set to 5 but is expected to read as 1,
// and the next action in the same press already sees it: `lit` ends at 2. A null key passes in all
// four rounds. A pressed bell is not its own cause, so `never` stays 0.
test('conditions depend on what earlier actions have done', () => {
  const isLit = { type: CONDITION.Switch1, key: '01', value: 1 };
  const many = { type: CONDITION.Var, key: 'taps', value: 2, compare: COMPARE.Bigger };
  const { press, value } = open({
    bell: {
      TouchDown: [
        count('taps'),
        when(many, does(['setGlobalSwitch', '01', 5])),
        when(isLit, count('lit')),
        when({ ...isLit, key: null, value: 7 }, count('always')),
        when({ type: CONDITION.PartId, key: 'bell' }, count('never')),
      ],
    },
  });
  for (let round = 0; round < 4; round++) press('bell');
  expect(['taps', 'lit', 'always', 'never'].map(value)).toEqual([4, 2, 4, 0]);
});

// The second press comes during the motion and is refused, so `hops` stays 1. Stopping the motion
// from the box ends the queue before `ends` is counted, and the action is free again.
test('an action that only runs once at a time can run again, even after it was stopped', () => {
  const hop = does(['setGlobalVar', 'hops', '+', 1], ['moveBy', 50, 0, 1, 1], ['setGlobalVar', 'ends', '+', 1]);
  const { find, press, value } = open({
    bell: { TouchDown: [when(ONCE, hop)] },
    box: { TouchDown: [does(['switchNode', 'bell'], ['stopTween'])] },
  });
  press('bell');
  press('bell');
  step(0.5);
  expect([value('hops'), value('ends')]).toEqual([1, 0]);
  press('box');
  press('bell');
  step(1.1);
  expect([value('hops'), value('ends')]).toEqual([2, 1]);
  // The bell began at 500 and made half a hop before the full one of 50, so it must be past 550.
  expect(find('bell').x).toBeGreaterThan(550);
});

// One pixel further down is enough to put the cube in front of the bell. The speech lasts 2
// seconds: after 1 second the bell is in front, and after 3 the normal order is back.
test('nobody stands in front of a part that speaks', () => {
  const speech = does(['showTalk', 'Hello!'], ['delayTime', 2], ['hideTalk']);
  const { find, press } = open({ bell: { TouchDown: [speech] } });
  const isInFront = () => find('bell').parent!.children.at(-1) === find('bell');
  find('cube').y = find('bell').y + 1;
  step(0.1);
  expect(isInFront()).toBe(false);
  press('bell');
  step(1);
  expect(isInFront()).toBe(true);
  step(2);
  expect(isInFront()).toBe(false);
});

// The ball is picked up while its move is still going on. Reading the record back proves that it
// was also saved, as a direct child of the house and not just shown on the screen.
test('a part that moves to a place can be caught on its way, and is never lost', () => {
  const { center, find } = open({ ball: { StartGame: [does(['moveToNode', 'bell', 1, 3])] } });
  step(1);
  carryTo(center, 'ball', [300, 300]);
  step(1);
  expect(find('ball').parent).toBe(center.housePartRoot);
  center.saveData();
  expect(loadFromRecord(HOUSE)!.child.some(({ name }) => name === 'ball')).toBe(true);
});

// The flight begins inside the handling of the drop. Both the parent and the position are checked,
// because a ball at the right place under a wrong parent would not belong to the room.
test('a part that flies to a place after it was dropped belongs to the room afterwards', () => {
  const { center, find, drop } = open({ ball: { part_box: [does(['moveToNode', 'bell', 1])] } });
  drop('ball', 'box');
  step(2);
  expect(find('ball').parent).toBe(center.housePartRoot);
  expect([find('ball').x, find('ball').y]).toEqual([500, 900]);
});

// After `switchNode` the queue moves the cube, though it belongs to the ball. The first action
// does this while the drop is still being handled, the second half a second later. Either way the
// cube must go from 300 to 500 and the ball must end up in the room.
test('a dropped part that sends another away stays in the room itself', () => {
  const sendsCube = does(['switchNode', 'cube'], ['moveToNode', 'bell', 1]);
  const later = does(['delayTime', 0.5], ['switchNode', 'cube'], ['moveToNode', 'bell', 1]);
  for (const action of [sendsCube, later]) {
    const { center, find, drop } = open({ ball: { part_box: [action] } });
    drop('ball', 'box');
    step(2);
    expect(find('cube').x).toBe(500);
    expect(find('ball').parent).toBe(center.housePartRoot);
  }
});

// A name that `COMMANDS` does not have is skipped, so `destory` must be spelled like the command;
// otherwise `left` would still be found. `hidden` is 1 because the queue goes on after `hide`. The
// second action names the root of the house itself, which must survive.
test('an action also works on nodes that are not parts, and never destroys the house', () => {
  const hidesSide = does(['switchNode', 'left'], ['hide'], ['setGlobalVar', 'hidden', '+', 1], ['destory']);
  const { center, find, press, value } = open({ bell: { TouchDown: [hidesSide, does(['destroyNode', HOUSE])] } });
  press('bell');
  expect([find('left'), value('hidden')]).toEqual([null, 1]);
  expect(center.housePartRoot!.destroyed).toBe(false);
});

// The left side has room for one thing, so the cube stays in the room. Its queue still goes on,
// which is why `landed` is 2.
test('a box takes one thing on each side, and gives them all back together', () => {
  const into = (side: string) => [does(['put', 'single', side, 1], ['setGlobalVar', 'landed', '+', 1])];
  const back = does(['removeContainerPartsToNode', '', '', 'board', 1, 0.5], ['setGlobalVar', 'given', '+', 1]);
  const { find, press, drop, value } = open({
    ball: { part_box: into('left') },
    cube: { part_box: into('left') },
    box: { TouchDown: [back] },
  });
  drop('ball', 'left');
  drop('cube', 'left');
  step(1);
  expect([find('ball').parent!.name, find('cube').parent!.name, value('landed')]).toEqual(['left', HOUSE, 2]);
  press('box');
  // After 0.4 seconds the ball is still in the box and `given` is 0; after 0.7 it lies on the
  // board. The counter stands behind the removal in the queue, so it shows that the queue waited.
  step(0.4);
  expect([find('ball').parent!.name, value('given')]).toEqual(['left', 0]);
  step(0.3);
  expect([find('ball').parent!.name, value('given')]).toEqual(['board', 1]);
});

// A stop works on two levels: it keeps the ball's second action from starting, and it keeps the
// box from being asked at all. With `nothing` as the first command, both still run.
test('an action that stops the event hides the drop from all other parts', () => {
  const setup = (first: HouseAction) => {
    const { drop, value } = open({
      ball: { part_box: [first, count('second')], part_shelf: [count('shelf')] },
      box: { part_ball: [count('box')] },
    });
    drop('ball', 'box');
    return ['second', 'box'].map(value);
  };
  expect(setup(does(['nothing']))).toEqual([1, 1]);
  expect(setup(does(['STOP_EVENT']))).toEqual([0, 0]);
});

// At 0.6 seconds the bell is hidden and its second delay is running. `stopCmd` removes the steps
// behind that delay, so the counter at the end is not reached.
test('a queue ends the other queues of its part, but not their current steps', () => {
  const { find, press, value } = open({
    bell: { TouchDown: [does(['delayTime', 0.5], ['hide'], ['delayTime', 0.5], ['setGlobalVar', 'ends', '+', 1])] },
    box: { TouchDown: [does(['switchNode', 'bell'], ['stopCmd'])] },
  });
  press('bell');
  step(0.6);
  press('box');
  step(1);
  expect([find('bell').visible, value('ends')]).toEqual([false, 0]);
});

// Changing a variable causes `VarChange`, and both parts answer it by changing another one. One
// press must give one report instead of an endless loop. The second press shows that the block
// does not last: the bell is heard and the ball counts on.
test('parts that would answer each other forever are stopped, and the house still works', () => {
  const report = vi.spyOn(Logger, 'error').mockReturnValue();
  const { press, value } = open({
    bell: { TouchDown: [count('taps')], VarChange: [count('bell')] },
    ball: { VarChange: [count('ball')] },
  });
  press('bell');
  expect(report).toHaveBeenCalledOnce();
  const first = value('ball');
  press('bell');
  expect(value('taps')).toBe(2);
  expect(value('ball')).toBeGreaterThan(first);
  report.mockRestore();
});

// `constructor` and `toString` exist on every plain object, and `start` is a method of the queue
// itself. None may be called, and the valid action after them must still run.
test('an event file can only call commands', () => {
  const names = ['constructor', 'toString', 'start', 'playSong'] as unknown as CommandName[];
  const { press, value } = open({
    bell: { TouchDown: [does(...names.map((name) => [name] as const)), count('taps')] },
  });
  press('bell');
  expect(value('taps')).toBe(1);
});

// The report is expected from opening the house, so the spy has to be in place before `open`. The
// bell then hides through the chain in its table row.
test('a house with a damaged event file uses its table instead', () => {
  const report = vi.spyOn(Logger, 'catchError').mockReturnValue();
  const { find, press } = open({}, { bell: { touchDownEvent: ['hide'] } }, BROKEN);
  expect(report).toHaveBeenCalledOnce();
  press('bell');
  expect(find('bell').visible).toBe(false);
  report.mockRestore();
});

// A ball on the left alone gives -15 degrees, the cube on the right alone gives 15, and an empty
// seesaw is level. With both on it, it rocks, so the test sets just a limit for the angle.
test('the seesaw tips, rocks and comes to rest', () => {
  const { find } = open({}, {}, SEESAW);
  const [left, right] = find('seesaw').containerList;
  const turn = (change: () => void) => {
    change();
    step(1.5);
    return Math.round(find('seesaw').rotation);
  };
  const ball = find('ball');
  const cube = find('cube');
  expect(turn(() => left!.addChild(ball))).toBe(-15);
  expect(Math.abs(turn(() => right!.addChild(cube)))).toBeLessThan(11);
  expect(turn(() => ball.removeSelf())).toBe(15);
  expect(turn(() => cube.removeSelf())).toBe(0);
});

// Reopens with `openHouse`, because `open` would delete the record that was just saved. Two angles
// taken 0.6 seconds apart must differ, or the seesaw would be standing still.
test('friends who were on the seesaw when the page closed rock on', () => {
  const { center, find } = open({}, {}, SEESAW);
  const [left, right] = find('seesaw').containerList;
  left!.addChild(find('ball')).pos(20, 40);
  right!.addChild(find('cube')).pos(20, 40);
  center.saveData();
  const seesaw = openHouse(SEESAW).findChildByName('seesaw')!;
  const angles = [0.6, 0.6].map((seconds) => {
    step(seconds);
    return seesaw.rotation;
  });
  expect(angles[0]).not.toBe(angles[1]);
});

// The operand is cut to a whole number, so 2.9 adds 2, but the result is not: 10 / 4 stays 2.5.
// Text that is no number counts as 0. Division by 0 and an unknown operator leave the 10 as it
// was.
test.each([
  ['+', '2.9', 12],
  ['*', '-3', -30],
  ['/', '4', 2.5],
  ['/', '0', 10],
  ['=', 'x', 0],
  ['r', '7', 7],
  ['?', '1', 10],
])('10 %s %s makes %d', (operator, operand, result) => {
  vi.spyOn(Logger, 'error').mockReturnValue();
  expect(optValue(operator, 10, operand)).toBe(result);
  vi.restoreAllMocks();
});
