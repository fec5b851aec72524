/** A house reacts in the same way with the trigger table and with an event file. */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { replaceMembers } from '../../src/core/testing';
import { setHouseEventData } from '../../src/features/rolehouse/events/eventFile';
import { mgrRoleHouse } from '../../src/features/rolehouse/mgrRoleHouse';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import { deleteRecord } from '../../src/features/rolehouse/scene/savedHouse';
import { carry, loadScenes, middleOf, openHouse, setTables } from '../../src/features/rolehouse/scene/testing';
import { step, tap } from '../../src/platform/testing';
import { also, opens, puff, reveals, sound, turns, vanishes, wobble } from './deeds';
import { eats, inside, keeps, type Scene, thing, uses } from './scene';
import { buildScene } from './scenes';

/**
 * The tests find the parts by the keys of `things`, and the deeds name each other's parts by them
 * too, so a renamed key has to change in all these places.
 */
const source = {
  theme: 'sea',
  width: 768,
  height: 1024,
  backdrop: () => '',
  hasEvents: true,
  solution: [],
  things: {
    chest: thing('chest', [120, 500], { tap: [opens, sound('zlvsd_11'), reveals('cup')] }),
    cup: thing('juice', inside('chest', 'inside'), { drags: true, isUnseen: true }),
    lamp: thing('lamp', [270, 500], { tap: [turns, wobble] }),
    plant: thing('plant', [400, 500], { takes: { cup: uses(opens, sound('zlvsd_01')) } }),
    tray: thing('table', [600, 500], { takes: { '*': keeps('top', puff, also('lamp', turns)) } }),
    bear: thing('teddy', [150, 800], { takes: { cup: eats(wobble, also('star', vanishes)) } }),
    star: thing('padlock', [350, 800]),
    lock: thing('padlock', [450, 800], { tap: [vanishes, also('lamp', turns), also('bear', puff)] }),
    bell: thing('clock', [600, 800], { tap: [also('lock', wobble, vanishes), wobble] }),
  },
} satisfies Scene;
const built = buildScene('House_events', source);

beforeAll(() => {
  // Both ids share one record, so the two houses hold the same things. Only one of them gets event
  // data below, which leaves the way reactions are looked up as the difference.
  loadScenes({ House_events: built.record, House_tables: built.record });
  setHouseEventData('House_events', built.events!);
});
beforeEach(() => {
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
});

describe.each(['House_tables', 'House_events'])('%s', (id) => {
  function open(isFresh = true) {
    // Without this, a house would start with what an earlier test saved under the same id.
    // `open(false)` skips it to come back to a saved house.
    if (isFresh) deleteRecord(id);
    setTables(id, built.triggers, built.checks);
    const center = openHouse(id);
    const find = (name: string) => center.findChildByName(name) as HousePartBase | null;
    const press = (name: string) => {
      tap(...middleOf(center, name));
      // Time has to pass before the next touch or check, because the reactions take a while to
      // play out.
      step(1);
    };
    const drop = (name: string, onto: string) => {
      carry(center, name, onto);
      step(1);
    };
    // The index of each part's first sprite, in the order of the names. A part that is gone makes
    // this throw, so check such parts with `find`.
    const looks = (...names: string[]) => names.map((name) => find(name)!.views.spriteList[0]!.spriteIndex);
    return { center, find, press, drop, looks };
  }

  test('a chest opens once, and its content can be used, put down and eaten', () => {
    const { center, find, press, drop, looks } = open();
    press('chest');
    press('chest');
    // The second tap must not close the chest: its sprite stays at 1, while a lamp would be back
    // at 0.
    expect([looks('chest'), find('cup')!.visible]).toEqual([[1], true]);
    drop('cup', 'plant');
    expect(looks('plant', 'lamp')).toEqual([1, 0]);
    // The plant only uses the cup, so the cup goes back to where it was taken from.
    expect(find('cup')!.parent!.name).toBe('chest-inside');
    drop('cup', 'tray');
    expect([find('cup')!.parent!.name, looks('lamp')]).toEqual(['tray-top', [1]]);

    // Saving comes before disposing, since the next house is built from this record.
    center.saveData();
    center.dispose();
    const later = open(false);
    expect(later.looks('chest', 'plant', 'lamp')).toEqual([1, 1, 1]);
    expect(later.find('cup')!.parent!.name).toBe('tray-top');
    later.drop('cup', 'bear');
    // One drop removes two parts: the bear eats the cup, and its reaction also makes the star
    // vanish.
    expect([later.find('cup'), later.find('star')]).toEqual([null, null]);
    expect(later.find('bear')!.scaleX).toBeCloseTo(1);
  });

  test('a lamp goes on and off, however fast it is tapped', () => {
    const { center, press, looks } = open();
    press('lamp');
    press('lamp');
    expect(looks('lamp')).toEqual([0]);
    // No time passes between these nine taps, so how many of them count is left open. The state is
    // therefore read afterwards, and one more tap must flip it: 0 becomes 1, or 1 becomes 0.
    for (let round = 0; round < 9; round++) tap(...middleOf(center, 'lamp'));
    step(1);
    press('lamp');
    press('lamp');
    const [before] = looks('lamp');
    press('lamp');
    expect(looks('lamp')).toEqual([1 - before!]);
  });

  test('when a thing disappears, the others still get their turn', () => {
    const { find, press, looks } = open();
    // The lock vanishes as the first of its three deeds, yet the lamp must still turn from 0 to 1.
    press('lock');
    expect([find('lock'), looks('lamp')]).toEqual([null, [1]]);
    const other = open();
    other.press('bell');
    expect(other.find('lock')).toBeNull();
    // The lock is already gone now, so the bell's first deed has no target. The bell must still
    // end at its normal size.
    other.press('bell');
    expect(other.find('bell')!.scaleX).toBeCloseTo(1);
  });
});
