/*
 * Runs the part item through its two modes, as an offer for an order and as a plain part. Each
 * test builds the item, lets its view load, sets a part and taps it, then checks the marks and
 * where the tap went. The taps that choose a part are caught through the message
 * `UI_SELECT_ORDER_PART_ITEM`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { listen } from '../../data/testing';
import type { Sprite } from '../../platform';
import { step } from '../../platform/testing';
import { clearStage, load, setViews, startPanels, viewOf } from '../../ui/testing';
import { parts, startWardrobe } from '../testing';
import { HuDongPartItem } from './HuDongPartItem';

const MARKS = ['icon', 'spriteCoin', 'lockNode', 'select', 'adv'];
const view = [
  ...viewOf({ cc_tipText: 'Label', ...Object.fromEntries(MARKS.map((name) => [`cc_${name}`, 'Sprite'])) }),
  { type: 'Sprite', name: 'cc_stars', children: Array.from({ length: 5 }, () => ({ type: 'Sprite' })) },
];
const chosen: string[] = [];
listen({ UI_SELECT_ORDER_PART_ITEM: ({ partId }) => chosen.push(partId) });
const tap = (node: Sprite) => node.event('uibutton_click');

beforeEach(() => {
  clearStage();
  startWardrobe({ item_db: parts({ dress: { gid: 12, num2: 40 } }) });
  startPanels();
  GameStatistics.enable = false;
  setViews({ 'res/prefab/HuDongPartItem.json': view });
  // The listener above is registered once and keeps pushing to this same array, so it is emptied
  // rather than replaced.
  chosen.length = 0;
});

test('a part that an order offers for an ad asks for that ad, and can then be chosen', () => {
  const borrow = vi.fn();
  const item = new HuDongPartItem(borrow);
  item.create();
  load();
  item.setOrderPart({ partId: 'dress', bAdv: true }, false);
  expect([item.tipText.text, item.adv.visible, item.spriteCoin.visible]).toEqual(['40', true, true]);
  tap(item.resNode);
  // With `bAdv` set, the tap calls `borrow` and sends no message, so nothing is chosen yet.
  expect([borrow.mock.calls, chosen]).toEqual([[['dress']], []]);
  item.setOrderPart({ partId: 'dress', bAdv: false }, false);
  // A tap right after the first one would count as a double tap.
  step(0.4);
  Timer.updateTime();
  tap(item.resNode);
  // The second tap chooses the part, and `borrow` stays at its one earlier call.
  expect([chosen, borrow.mock.calls.length]).toEqual([['dress'], 1]);
});

test('without an order it shows whether the player has the part, and leads to its page', () => {
  const open = vi.fn();
  registry.mgrAlert.openPanelLoading = open;
  const item = new HuDongPartItem();
  item.create();
  load();
  item.setHuDongPart('dress');
  // The part was never added to the player's items, so the lock shows, and the coin stays hidden
  // because there is no order.
  expect([item.tipText.text, item.lockNode.visible, item.spriteCoin.visible]).toEqual(['获取途径', true, false]);
  tap(item.resNode);
  expect(open).toHaveBeenCalledWith('PanelPartInfo', { partId: 'dress' });
});
