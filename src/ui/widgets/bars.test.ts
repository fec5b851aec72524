import { beforeEach, describe, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { Label, stage } from '../../platform';
import { step, tap } from '../../platform/testing';
import { CURRENCY } from '../../tables/items';
import type { ViewBase } from '../base/ViewBase';
import { clearStage, load, setViews, startPanels, viewOf } from '../testing';
import { CurrencyBar } from './CurrencyBar';
import { coinsBar } from './coinsBar';
import { DropIcon } from './DropIcon';
import { RoleLevel } from './RoleLevel';

const items: Record<string, number> = {};
const mgrAlert = {
  uiCoinPos: null,
  isCoinGiftEnable: true,
  isDiamondGiftEnable: false,
  initCurrencyIconPosition: vi.fn(),
  alertText: vi.fn(),
  alertNotEnough: vi.fn(),
  addAndAlert: vi.fn(),
  playIconTo: vi.fn(),
};
const mgrAdv = { checkActive: () => true, getActive: () => true };
const play = vi.fn((_half: string) => true);
/** The ad of the newest bar. */
let watched: (half: string) => void;
class AskedAd {
  play = play;
  constructor(_point: string, pay: typeof watched) {
    watched = pay;
  }
  dispose() {}
}

clearStage();
startPanels({ get_item_db: () => ({ icon: 'res/coin.png' }) });
Object.assign(registry, {
  mgrAlert,
  mgrAdv,
  AskedAd,
  GConfig: { bmf_over: 'res/font/num_over.fnt' },
  mgrGame: { getPayDbCount: (id: string) => ({ getCount: id === '101' ? 5 : 800 }) },
});
models.mItem = partly({
  getItemCount: (id: string) => items[id] ?? 0,
  give(gift) {
    const { itemId, count } = gift;
    items[itemId] = (items[itemId] ?? 0) + count;
    _G.sendMsg('ITEM_CHANGE', { itemId } as never);
    return gift;
  },
});
/** Has its nodes without loading them. */
const asleep = (type: new () => ViewBase) =>
  new (class extends type {
    override create() {}
  })();
const nodesOf = (type: new () => ViewBase) => viewOf(asleep(type)._exportNodeInfo);
setViews({
  'res/prefab/CurrencyBar.json': nodesOf(CurrencyBar),
  'res/prefab/coinsBar.json': nodesOf(coinsBar),
});

function show<Bar extends CurrencyBar | coinsBar>(type: new () => Bar): Bar {
  const bar = new type();
  bar.setParent(stage);
  load();
  return bar;
}

beforeEach(() => {
  vi.clearAllMocks();
  Object.assign(items, { [CURRENCY.diamond]: 7, [CURRENCY.coin]: 12500.6 });
});

describe('the bar of coins and diamonds', () => {
  test('shows the amounts, and where icons land', () => {
    const bar = show(CurrencyBar);
    expect([bar.coinCount.text, bar.diamondCount.text]).toEqual(['1.25万', '7']);
    expect([bar.coinAdd.visible, bar.diamondAdd.visible]).toEqual([true, false]);
    models.mItem.give({ itemId: CURRENCY.diamond, count: 3 });
    expect(bar.diamondCount.text).toBe('10');
    bar.dispose();
  });

  test('icons land in the newest visible bar', () => {
    const landing = () => {
      CurrencyBar.tellPlaces();
      return mgrAlert.initCurrencyIconPosition.mock.lastCall?.[0];
    };
    const below = show(CurrencyBar);
    const above = show(CurrencyBar);
    above.setPosition(100, 50);
    expect(landing()).toEqual({ x: 122, y: 112 });
    above.hide();
    expect(landing()).toEqual({ x: 22, y: 62 });
    above.show();
    above.dispose();
    expect(landing()).toEqual({ x: 22, y: 62 });
    below.dispose();
  });

  test('pays for the ad of each half', () => {
    registry.db.cop.b_show_currency_ad = 1;
    const bar = show(CurrencyBar);
    tap(50, 20);
    expect(play).toHaveBeenCalledWith('coin');
    expect(mgrAlert.addAndAlert).not.toHaveBeenCalled();
    watched('coin');
    watched('diamond');
    expect(mgrAlert.addAndAlert.mock.calls.map(([gift]) => gift)).toEqual([
      { itemId: CURRENCY.coin, count: 800 },
      { itemId: CURRENCY.diamond, count: 5 },
    ]);
    bar.dispose();
  });

  test('without ads it offers goods', () => {
    registry.db.cop.b_show_currency_ad = 0;
    const bar = show(CurrencyBar);
    bar.on_click_buttonDiamon();
    expect(mgrAlert.alertNotEnough).toHaveBeenCalledWith(CURRENCY.diamond, false);
    bar.dispose();
  });
});

describe('coins won in a game', () => {
  test.each([
    { coins: 50, icons: 3, midway: [20, 30] },
    { coins: 1000, icons: 20, midway: [450, 550] },
    { coins: 10, icons: 1, midway: [0, 0] },
  ])('$coins fly as $icons, and are counted up', ({ coins, icons, midway }) => {
    const bar = show(coinsBar);
    const count = () => Number(bar.labelCointsCount.text);
    Object.assign(bar.spriteCoinIcon, { x: 6, y: 2, width: 60, height: 60 });
    bar.init();
    _G.sendMsg('ADD_COINS_HUDONG_GAME', {
      count: coins,
      itemId: CURRENCY.coin,
      startP: { x: 288, y: 700, z: 0 },
      numTimes: 2,
    });
    const [start, ...flight] = mgrAlert.playIconTo.mock.calls[0]!;
    expect(start).toMatchObject({ x: 288, y: 700 });
    expect(flight).toEqual([icons, 'res/coin.png', { x: 36, y: 32 }]);
    step(0.42);
    expect(count()).toBeGreaterThanOrEqual(midway[0]!);
    expect(count()).toBeLessThanOrEqual(midway[1]!);
    expect([bar.spriteTimes.visible, bar.labelTimes.text]).toEqual([true, '2']);
    step(0.42);
    expect([count(), bar.spriteTimes.visible]).toEqual([coins, false]);
    bar.dispose();
  });
  test('rewards that overlap end at their sum', () => {
    const bar = show(coinsBar);
    bar.showCoins(55, { x: 0, y: 0 });
    step(0.4);
    bar.showCoins(33, { x: 0, y: 0 });
    step(1.5);
    expect(bar.labelCointsCount.text).toBe('88');
    bar.dispose();
  });
});

test('the level follows only its own track', () => {
  const bar = { progress: 0 };
  const label = new Label();
  let level = 3;
  Object.assign(registry.mgrGame, { getRoleLevel: () => level, getRoleProgress: () => level / 10 });
  const widget = new RoleLevel(bar, label);
  level = 4;
  _G.sendMsg('UP_STATE_CHANGE', { itemId: 'cat' } as never);
  expect(label.text).toBe('3');
  _G.sendMsg('UP_STATE_CHANGE', { itemId: 'role_level' } as never);
  expect([label.text, bar.progress]).toEqual(['4', 0.4]);
  widget.dispose();
});

test('an icon bursts out, lands in its size, and returns to the pool with what it carries', () => {
  const icon = _G.poolManager.get(DropIcon);
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(icon);
  icon.setIcon('res/coin.png').setAutoAddItem(CURRENCY.diamond, 2);
  let landed = { x: 0, scaleX: 0 };
  icon.burstOutAndJumpTo({ x: 300, y: 500 }, { x: 20, y: 30 }, 0.4, () => {
    landed = { x: icon.x, scaleX: icon.scaleX };
  });
  step(0.21);
  expect(Math.hypot(icon.x - 300, icon.y - 500)).toBeGreaterThan(40);
  expect(icon.y).toBeGreaterThan(480);
  step(1);
  expect(landed).toEqual({ x: 20, scaleX: 0.4 });
  expect([items[CURRENCY.diamond], icon.parent, _G.poolManager.get(DropIcon)]).toEqual([9, null, icon]);
});
