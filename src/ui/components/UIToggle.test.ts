/*
 * Records the events of three toggles and their row in one list, so that the tests can check their
 * order as well as the final state. A test acts through taps or direct calls, then takes the list
 * as a line of text. The groups differ in which toggles start on and in whether the last one may
 * go off.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Sprite, stage } from '../../platform';
import { swipe, tap } from '../../platform/testing';
import { clearStage } from '../testing';
import { UIToggle } from './UIToggle';
import { UIToggleGroup } from './UIToggleGroup';

let heard: string[];
/**
 * Taking the list also empties it, so each check sees only what came after the one before.
 */
const take = () => heard.splice(0).join(' ');

/** Three toggles side by side, each 100 wide; those named are on. */
function makeGroup(on: string, allowSwitchOff: boolean) {
  const row = new Sprite();
  row.on('all_switch_off', row, () => heard.push('none'));
  const toggles = ['a', 'b', 'c'].map((name, index) => {
    const node = Object.assign(new Sprite(), { name, x: index * 100, width: 100, height: 100 });
    for (const look of ['on', 'off']) node.addChild(Object.assign(new Sprite(), { name: look }));
    // A click sent with 'dummy' leaves an empty entry instead of a name.
    node.on('uibutton_click', node, (value) => heard.push(value === 'dummy' ? '' : `${name}.click`));
    node.on('ui_toggle', node, (isOn) => heard.push(`${name}.${isOn}`));
    const toggle = node.addComponent(UIToggle);
    toggle.isChecked = on.includes(name);
    row.addChild(node);
    return toggle;
  });
  // Drops whatever the toggles reported while they were set up, but keeps what the group causes
  // when it starts.
  heard = [];
  const group = row.addComponent(UIToggleGroup);
  group.allowSwitchOff = allowSwitchOff;
  stage.addChild(row);
  const shown = () => toggles.filter(({ isChecked }) => isChecked).map(({ node }) => node.name);
  return { a: toggles[0]!, b: toggles[1]!, c: toggles[2]!, group, shown };
}

beforeEach(() => {
  clearStage();
  heard = [];
});

test('the child that fits the state is visible, even before the first change', () => {
  const { a, b } = makeGroup('a', false);
  const looks = (toggle: UIToggle) => toggle.node.children.map((look) => look.visible);
  expect([looks(a), looks(b)]).toEqual([
    [true, false],
    [false, true],
  ]);
  b.check();
  expect([looks(a), looks(b)]).toEqual([
    [false, true],
    [true, false],
  ]);
});

describe('a group that keeps one on', () => {
  test('reports the old one first, and does not let it go off alone', () => {
    const { a, shown } = makeGroup('a', false);
    tap(150, 50);
    expect(take()).toBe('a.false b.click b.true');
    // The toggle that is on ignores a second tap. `a.check(true)` then switches without reporting
    // `a` itself, and `a.uncheck()` has no effect, which leaves `b.false` as the only entry.
    tap(150, 50);
    a.check(true);
    a.uncheck();
    expect(take()).toBe('b.false');
    expect(shown()).toEqual(['a']);
  });
  // With none on, the last toggle is switched on and reported like a click. With two on, the later
  // one stays and `a` goes off without an `a.false`.
  test.each([
    { on: '', shown: 'c', told: 'c.click c.true' },
    { on: 'ab', shown: 'b', told: '' },
  ])('corrects "$on" when it starts', ({ on, shown, told }) => {
    expect(makeGroup(on, false).shown()).toEqual([shown]);
    expect(take()).toBe(told);
  });
});

test('a group may let all go off, and says so before the toggle does', () => {
  const { a, shown } = makeGroup('a', true);
  tap(50, 50);
  // The tap that switches `a` off reports no `a.click`.
  expect(take()).toBe('none a.false');
  expect([shown(), a.isAllSwitchOff()]).toEqual([[], true]);
});

test("a finger that moves away is no tap, but a guide's tap counts", () => {
  const { a, b } = makeGroup('a', true);
  // The swipe starts on `b` and ends on `c`.
  swipe([150, 50], [250, 50]);
  expect(b.isChecked).toBe(false);
  b.node.event('uibutton_click', 'dummy');
  // Even where all may be off, switching one on still switches the other off.
  expect([a.isChecked, b.isChecked]).toEqual([false, true]);
});
