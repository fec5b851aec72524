import { beforeEach, expect, test, vi } from 'vitest';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { parts, startWardrobe, types } from '../../avatar/testing';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import { CURRENCY } from '../../tables/items';
import { offerPart } from './offers';

const openPanelLoading = vi.fn<(panel: string, context?: { fOnYes: Done }) => void>();
const alertNotEnough = vi.fn();

beforeEach(() => {
  const gown = { gid: 12, costItem: CURRENCY.coin, costCount: 50 };
  startWardrobe({ part_type_db: types({ 12: '' }), item_db: parts({ gown, [CURRENCY.coin]: { gid: -1 } }) });
  db.cop.b_click_part_icon_gift = 0;
  openPanelLoading.mockClear();
  alertNotEnough.mockClear();
  const addAndAlert = ({ itemId, count }: { itemId: string; count: number }) => models.mItem.addItem(itemId, count);
  registry.mgrAlert = Object.assign(mgrAlert, { openPanelLoading, alertNotEnough, addAndAlert });
});
const confirm = () => openPanelLoading.mock.calls[0]![1]!.fOnYes();
const bag = () => [models.mItem.getItemCount(CURRENCY.coin), models.mItem.getItemCount('gown')];

test.each([
  { offers: [], left: 20 },
  { offers: [{ itemId: 'gown', sell: 6 }], left: 40 },
  { offers: [{ itemId: 'gown', sell: 0 }], left: 20 },
])("a part costs today's price once the player says yes: $offers", ({ offers, left }) => {
  mgrPart.speBuyPartData = offers;
  models.mItem.addItem(CURRENCY.coin, 70);
  offerPart('gown');
  expect(bag()).toEqual([70, 0]);
  confirm();
  expect(bag()).toEqual([left, 1]);
});

test('without enough money the player gets only an offer, on some channels at once', () => {
  models.mItem.addItem(CURRENCY.coin, 10);
  offerPart('gown');
  confirm();
  expect([bag(), alertNotEnough.mock.calls]).toEqual([[10, 0], [[CURRENCY.coin]]]);
  db.cop.b_click_part_icon_gift = 1;
  offerPart('gown');
  expect([openPanelLoading.mock.calls.length, alertNotEnough.mock.calls.length]).toEqual([1, 2]);
});
