import { expect, test } from 'vitest';
import { replaceMembers } from '../../core/testing';
import { triggerHouseMapEvent } from './mapEvents';
import { mgrRoleHouse } from './mgrRoleHouse';
import { loadFromRecord } from './scene/savedHouse';
import { container, house, loadScenes, openHouse, part, setTables } from './scene/testing';

const HOUSE = 'House_TTB';

test('a prize replaces an old toy, and is saved with its house', () => {
  const old = part('carousel_old', [300, 900], [100, 100], [container('seat', [0, 0], [100, 20])]);
  const scene = house(HOUSE, [old, part('carousel', [300, 900], [100, 100], [], true)]);
  loadScenes({ [HOUSE]: scene });
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  setTables(HOUSE, { carousel: {}, carousel_old: {} });

  const center = openHouse(HOUSE);
  for (const name of ['ttbRubbish_1', 'constructor']) triggerHouseMapEvent(center, name);
  expect(loadFromRecord(HOUSE)).toBeNull();
  for (let round = 0; round < 2; round++) {
    triggerHouseMapEvent(center, 'ttbSpe2');
    expect(loadFromRecord(HOUSE)?.child.map(({ name }) => name)).toEqual(['carousel']);
  }
});
