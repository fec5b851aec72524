import { expect, test } from 'vitest';
import { host, Label } from '../../../platform';
import { ShopMenuItem } from './ShopMenuItem';
import { SALE } from './shelves';

test.each([
  [23, 0, '1:00:00'],
  [23, 50, '10:00'],
  [0, 0, '24:00:00'],
])('at %i:%i the offers are there for another %s', (hour, minute, left) => {
  host.now = () => new Date(2024, 4, 1, hour, minute).getTime();
  const tab = new ShopMenuItem();
  tab.setData(SALE);
  expect(tab.resNode.children.find((child) => child instanceof Label)?.text).toBe(left);
});
