import { expect, test } from 'vitest';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { replaceMembers } from '../../../core/testing';
import { host, Label } from '../../../platform';
import { ShopMenuItem } from './ShopMenuItem';
import { SALE } from './shelves';

test.each([
  [23, 0, ['12001'], '1:00:00'],
  [23, 50, ['12001'], '10:00'],
  [0, 0, ['12001'], '24:00:00'],
  [0, 0, [], ''],
])('at %i:%i, with %j for sale, the offers last for another "%s"', (hour, minute, forSale, left) => {
  host.now = () => new Date(2024, 4, 1, hour, minute).getTime();
  replaceMembers(mgrPart, { getBuyParts: () => forSale });
  const tab = new ShopMenuItem();
  tab.setData(SALE);
  expect(tab.resNode.children.find((child) => child instanceof Label)?.text).toBe(left);
});
