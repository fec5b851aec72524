import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { db } from '../../data/tables/db';
import { guide, wait } from '../../data/testing';
import { step } from '../../platform/testing';
import type { PanelBase } from '../../ui/base/PanelBase';
import { startServices } from '../testing';
import { mgrAdv } from './mgrAdv';
import { mgrBannerInt } from './mgrBannerInt';

const row = (viewName: string, bannerEventId: string, intEventId = '') => [
  viewName,
  { viewName, bannerEventId, intEventId },
];
const ad_banner_int_ui_db = Object.fromEntries([
  row('Hub', 'hubBanner', 'hubInter'),
  row('Shop', 'shopBanner'),
  row('Result', '', 'resultInter'),
  row('Unlucky', 'closedBanner'),
]);

const happened: string[] = [];
vi.spyOn(mgrAdv, 'checkActive').mockImplementation((point: string) => point !== 'closedBanner');
const dispatch = vi.spyOn(mgrAdv, 'dispatchAdv');
vi.spyOn(mgrAdv, 'closeAdv').mockImplementation((point) => void happened.push(`-${point}`));
const stack = vi.spyOn(mgrPanel, 'getDialogViewStack');

/** Opens these panels, the last one on top, and returns what the manager did. */
function open(...panels: (string | Partial<PanelBase>)[]) {
  stack.mockReturnValue(panels.map((panel) => (typeof panel === 'string' ? { panelName: panel } : panel)) as never);
  _G.sendMsg('PANEL_STACK_CHANGED');
  _G.sendMsg('PANEL_STACK_CHANGED');
  step(0.05);
  return happened.splice(0);
}

beforeEach(() => {
  mgrBannerInt.stopProcMsg();
  dispatch.mockImplementation((point) => happened.push(point) > 0);
  startServices({ ad_banner_int_ui_db });
  mgrBannerInt.onload();
  open();
});

test('a panel brings its interstitial when it appears, not when it is uncovered', () => {
  expect([open('Result'), open('Result', 'Shop'), open('Result'), open(), open('Result')]).toEqual([
    ['resultInter'],
    ['shopBanner'],
    ['-shopBanner'],
    [],
    ['resultInter'],
  ]);
  open();
  expect(open({ panelName: 'Result', bSkipInt: true })).toEqual([]);
});

test('only the top panel decides about the banner', () => {
  expect(open('Shop', 'Hub', 'Result')).toEqual(['resultInter', 'hubInter']);
  expect(open('Shop', 'Unlucky')).toEqual([]);
  expect(open('Shop')).toEqual(['shopBanner']);
});

test('an open banner is reused for the next panels for six seconds', () => {
  open('Shop');
  expect(open('Shop', 'Hub')).toEqual(['hubInter']);
  wait(6);
  expect(open('Hub')).toEqual(['-shopBanner', 'hubBanner']);
  wait(6);
  expect(open('Hub')).toEqual(['-hubBanner', 'hubBanner']);
});

test('a panel may do without it for a while', () => {
  open('Shop');
  mgrBannerInt.pauseBanner('Shop');
  expect(happened.splice(0)).toEqual(['-shopBanner']);
  mgrBannerInt.resumeBanner('Shop');
  expect(happened.splice(0)).toEqual(['shopBanner']);
  mgrBannerInt.pauseBanner('Shop');
  open();
  expect(open('Shop')).toEqual(['shopBanner']);
});

test('a banner that the player has closed does not come back with the next dialog', () => {
  open('Shop');
  mgrBannerInt.noteClosed();
  expect([open('Shop', 'Dialog'), open('Shop')]).toEqual([[], []]);
  wait(6);
  open('Shop', 'Dialog');
  expect(open('Shop')).toEqual(['shopBanner']);
});

test('a refused banner is requested again', () => {
  dispatch.mockReturnValueOnce(false);
  expect([open('Shop'), open('Shop')]).toEqual([[], ['shopBanner']]);
});

test('there are no ads during guides unless the channel wants them', () => {
  guide(true);
  expect(open('Hub')).toEqual([]);
  Object.assign(db.cop, { b_inst_in_guide: 1, b_banner_in_guide: 1 });
  open();
  expect(open('Hub')).toEqual(['hubInter', 'hubBanner']);
  guide(false);
});
