/*
 * Fires house map events by name and checks which parts the house and its saved record hold
 * afterwards. Each test starts without an open house or a record, with one old toy and two hidden
 * prizes in the scene. Events come both with free hands and while a part is being carried.
 */
import { beforeEach, expect, test } from 'vitest';
import { replaceMembers } from '../../core/testing';
import { step } from '../../platform/testing';
import { triggerHouseMapEvent } from './mapEvents';
import { mgrRoleHouse } from './mgrRoleHouse';
import { HouseCenter } from './scene/HouseCenter';
import { deleteRecord, loadFromRecord } from './scene/savedHouse';
import { container, hold, house, letGo, loadScenes, middleOf, openHouse, part, setTables } from './scene/testing';

const HOUSE = 'House_TTB';

beforeEach(() => {
  HouseCenter.instance?.dispose();
  const old = part('carousel_old', [300, 900], [100, 100], [container('seat', [0, 0], [100, 20])]);
  const won = [part('carousel', [300, 900], [100, 100], [], true), part('broom', [500, 900], [40, 40], [], true)];
  loadScenes({ [HOUSE]: house(HOUSE, [old, ...won]) });
  deleteRecord(HOUSE);
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  setTables(HOUSE, { carousel: {}, carousel_old: { bDrag: true }, broom: { bDrag: true } });
});

test('a prize replaces an old toy, and is saved with its house', () => {
  const center = openHouse(HOUSE);
  // The first event has an empty list of changes, and the second name is inherited by plain
  // objects but is no event. Neither may cause a save.
  for (const name of ['ttbRubbish_1', 'constructor']) triggerHouseMapEvent(center, name);
  expect(loadFromRecord(HOUSE)).toBeNull();
  // The second round finds the old toy gone and the prize in place, and must not add another
  // carousel.
  for (let round = 0; round < 2; round++) {
    triggerHouseMapEvent(center, 'ttbSpe2');
    expect(loadFromRecord(HOUSE)?.child.map(({ name }) => name)).toEqual(['carousel']);
  }
});

test.each([
  { held: 'broom', event: 'ttbSpe3', left: ['carousel_old', 'broom'] },
  { held: 'carousel_old', event: 'ttbSpe2', left: ['carousel'] },
])('what she is carrying counts as being in the house: $held', ({ held, event, left }) => {
  const PLACE = [200, 300] as const;
  const center = openHouse(HOUSE);
  // The broom is hidden until its event, so it must appear before it can be held. The event that
  // follows must not make a second one.
  if (held === 'broom') triggerHouseMapEvent(center, event);
  step(3);
  hold(middleOf(center, held), PLACE);
  triggerHouseMapEvent(center, event);
  step(3);
  letGo(PLACE);
  expect(center.housePartRoot!.children.map(({ name }) => name)).toEqual(left);
});
