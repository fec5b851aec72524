import { expect, test } from 'vitest';
import { registry } from '../../../core/registry';
import { replaceMembers } from '../../../core/testing';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrRoleHouse } from '../mgrRoleHouse';
import './houses';

test('a house counts as open from the start, after its ad, or if there is no such ad', () => {
  replaceMembers(mgrRoleHouse, { getRoleHouseAdvCount: (house) => (house === 'House_TTB' ? 1 : 0) });
  replaceMembers(mgrAdv, { getActive: (point) => point !== 'unlock_role_house_whp' });
  expect(registry.countHouses()).toEqual([4, 7]);
});
