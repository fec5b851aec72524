import { beforeEach, expect, test, vi } from 'vitest';
import type { ItemInfo } from '../contracts/shared';
import { _G } from '../core/_G';
import { mgrPanel } from '../core/panel/mgrPanel';
import { PANEL_LAYER } from '../core/panel/PANEL_LAYER';
import { replaceMembers } from '../core/testing';
import { listen } from '../data/testing';
import { host, stage } from '../platform';
import { step, tap } from '../platform/testing';
import { mgrAdv } from '../services/ads/mgrAdv';
import { RECORD_STATUS } from '../services/channel/codes';
import { mgrVideoRecorder } from '../services/share/mgrVideoRecorder';
import { COUNTER, CURRENCY, ITEM_TYPE } from '../tables/items';
import { PanelBase } from '../ui/base/PanelBase';
import { clearStage, startPanels } from '../ui/testing';
import { mgrAlert } from './mgrAlert';

const MOOD = COUNTER.mood;
const rows = {
  [CURRENCY.diamond]: { name: '钻石', type: ITEM_TYPE.currency },
  [CURRENCY.coin]: { name: '金币', type: ITEM_TYPE.currency },
  [MOOD]: { name: '心情', type: 0 },
};
const isAdActive = vi.fn();
_G.requireModule = () => PanelBase;
clearStage();
startPanels({ get_item_db: (id: keyof typeof rows) => rows[id] });
replaceMembers(mgrAdv, { getActive: isAdActive });

/** The tips and panels that were shown, with their contexts. */
let shown: unknown[] = [];
listen({ UI_SHOW_TIP: (text) => shown.push(text) });
let closeReward: (() => void) | null | undefined;
vi.spyOn(mgrPanel, 'openPanel').mockImplementation((_overlay, order) => {
  const { panelClass, context } = order as { panelClass: string; context?: { item: ItemInfo; onClose?: () => void } };
  shown.push(context ? [panelClass, context.item.itemId] : panelClass);
  closeReward = context?.onClose;
});
beforeEach(() => {
  shown = [];
});

const diamonds = { itemId: CURRENCY.diamond, count: 5 };
const mood = { itemId: MOOD, count: 2 };

test('rewards are shown one after the other, each thing once; small things only get a line of text', () => {
  const end = vi.fn();
  mgrAlert.alertItems([], true, end);
  expect([shown, end.mock.calls.length]).toEqual([[], 0]);
  mgrAlert.alertItems(mood, true, end);
  expect([shown, end.mock.calls.length]).toEqual([['获得心情x2'], 1]);
  mgrAlert.alertItems([diamonds, mood, diamonds], true, end);
  expect(shown.slice(1)).toEqual([['PanelItemGet', CURRENCY.diamond]]);
  closeReward?.();
  expect(shown.slice(2)).toEqual([['PanelItemGet', MOOD]]);
  closeReward?.();
  expect(end).toHaveBeenCalledTimes(2);
});

test.each([
  [CURRENCY.money, true, true, []],
  [CURRENCY.coin, true, true, ['金币不足~', 'PanelCoinGift']],
  [CURRENCY.diamond, false, true, ['PanelDiamondGift']],
  [CURRENCY.diamond, true, false, ['钻石不足~']],
  [MOOD, true, true, ['心情不足~']],
])('a player who lacks %s is told (%s) and offered more, if there are ads (%s)', (itemId, tip, hasAds, expected) => {
  isAdActive.mockReturnValue(hasAds);
  mgrAlert.alertNotEnough(itemId, tip);
  expect(shown).toEqual(expected);
});

test('sharing does not wait for a recording that never ends', () => {
  replaceMembers(mgrVideoRecorder, {
    recordStatus: RECORD_STATUS.RECORDING,
    stopRecordGameVideo() {},
  });
  const notShared = vi.fn();
  mgrAlert.tryOpenShare({}, 0, '', '', null, null, notShared);
  const after = (seconds: number) => {
    step(seconds);
    return notShared.mock.calls.length;
  };
  expect([after(0.5), after(0.6), after(2)]).toEqual([0, 1, 1]);
});

test('the notice about a failed network covers everything, once, until its button is pressed', () => {
  const layer = mgrPanel.getLayerNode(PANEL_LAYER.TOP);
  mgrAlert.showReconnectDialog();
  mgrAlert.showReconnectDialog();
  expect(layer.children.length).toBe(1);
  tap(10, 10);
  expect(layer.children.length).toBe(1);
  const restart = vi.spyOn(host, 'reload').mockImplementation(() => {});
  tap(stage.width / 2, stage.height / 2 + 80);
  expect([layer.children.length, restart.mock.calls.length]).toEqual([0, 1]);
  mgrAlert.showReconnectDialog();
  mgrAlert.hideReconnectDialog();
  mgrAlert.hideReconnectDialog();
  expect(layer.children.length).toBe(0);
});
