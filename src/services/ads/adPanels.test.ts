/*
 * Follows ads from the request to the panels that the game shows for them: the mask over an
 * interstitial, and the native banner and interstitial. A test dispatches an ad, lets the channel
 * answer with show, finishes the loading of views with load, and moves time on with step. It then
 * looks for the panel in mgrPanel and compares the commands sent to the channel. Calling show
 * before or after load decides whether the data arrives ahead of the view.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AdPoint } from '../../contracts/ads';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { db } from '../../data/tables/db';
import { loader, Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import type { AdvRow } from '../../tables/ads';
import { clearStage, load, screenOf, setViews, startPanels, viewOf, viewsOf } from '../../ui/testing';
import { mgrSdk } from '../channel/mgrSdk';
import { answer, asked, startServices } from '../testing';
import { mgrAdv } from './mgrAdv';
import { PanelNativeAdv } from './native/PanelNativeAdv';
import { PanelNativeBanner } from './native/PanelNativeBanner';
import { vbuttonAdBanner } from './native/vbuttonAdBanner';
import { PanelMask } from './PanelMask';

/**
 * Both points exist just in the table of this test, so their names need a cast.
 */
const BANNER = 'banner' as AdPoint;
const INTERSTITIAL = 'inter' as AdPoint;
const nativeData = { title: 'Title', desc: 'Text', url: '', targetTitle: 'Go' };

_G.requireModule = (name) => ({ PanelMask, PanelNativeAdv, PanelNativeBanner })[name as 'PanelMask'];

/** The channel shows the ad that was requested last, or leaves that to the game. */
function show(isNative: boolean) {
  // Needs an ad that was dispatched before. Reading asked() empties it, so requests later reports
  // just what was sent after this.
  const { userData, advId } = asked().findLast(({ cmd }) => cmd === '/c/openAdv')!.data;
  answer('/c/openAdvResult', { code: 1, userData, advId });
  if (isNative) answer('/c/openNativeAdvResult', { code: 1, userData, advId, nativeData });
}
/**
 * A command without a closeType leaves a space at its end, which trim removes.
 */
const requests = () => asked().map(({ cmd, data }) => [cmd, data.closeType].join(' ').trim());

beforeEach(() => {
  clearStage();
  const point = (advName: AdPoint, advType: AdvRow['advType']) => ({
    advName,
    advId: advType,
    advType,
    defaultRate: 100,
  });
  const adv_db = { [BANNER]: point(BANNER, 'banner'), [INTERSTITIAL]: point(INTERSTITIAL, 'interstitial') };
  startServices({ adv_db }, { b_show_inst_mask: 1 });
  startPanels();
  setViews({
    PanelMask: [],
    ...viewsOf(PanelNativeAdv),
    PanelNativeBanner: screenOf(new PanelNativeBanner()._exportNodeInfo),
    'res/prefab/vbuttonAdBanner.json': viewOf({ cc_buttonYes: 'UIButton' }),
  });
  mgrSdk.onload();
  mgrAdv.onload();
  mgrAdv.hotfixCop();
  mgrAdv.setNativeUi('PanelNativeAdv', null, 'PanelNativeBanner');
  asked();
});
// A panel left open would still be found by the next test.
afterEach(() => mgrPanel.disposeAllPanel());

test('the shade of an interstitial disappears with it, or after a while by itself', () => {
  for (const isToldOf of [true, false]) {
    mgrAdv.dispatchAdv(INTERSTITIAL, null, true);
    show(false);
    load();
    // The mask compares the ad's id, so the end of another ad leaves it open. In the second round
    // no matching message comes, and the mask's own limit of 15 seconds closes it.
    answer('/c/closeAdvResult', { code: 1, advId: 'another' });
    expect(mgrPanel.findPanel(PanelMask)).not.toBeNull();
    if (isToldOf) answer('/c/closeAdvResult', { code: 1, advId: 'interstitial' });
    else step(15.1);
    expect(mgrPanel.findPanel(PanelMask)).toBeNull();
  }
});

test('a native banner shows what arrived while its view was loading, and dialogs get a button for it', () => {
  mgrAdv.dispatchAdv(BANNER, null, true);
  // The data comes before load, so the panel does not exist yet and the data has to be kept for
  // it.
  show(true);
  expect(mgrPanel.findPanel(PanelNativeBanner)).toBeNull();
  load();
  const banner = mgrPanel.findPanel(PanelNativeBanner)!;
  expect([banner.isShow, banner.title.text]).toEqual([true, 'Title']);

  // The setting is read by slot: 0 keeps the first button away, and 1 allows the second.
  db.cop.b_show_adv_btn_to_banner = [0, 1];
  const buttons = [0, 1].map((slot) => {
    const button = new vbuttonAdBanner();
    button.create();
    button.setParentNode(stage.addChild(new Sprite()), slot);
    return button;
  });
  load();
  step(0.15);
  expect(buttons.map(({ enable }) => enable)).toEqual([false, true]);
  buttons[1]!.on_click_buttonYes();
  expect(requests()).toEqual(['/c/clickNativeAdv']);

  banner.on_click_buttonClose();
  // Closing by the banner's own button sends the closeType 1, while closeAdv on the point sends 0.
  expect(requests()).toEqual(['/c/closeAdv', '/c/closeNativeAdv 1']);
  // The button follows the banner with a short delay, so its state is checked after some time has
  // passed.
  step(0.15);
  expect(buttons[1]!.enable).toBe(false);
  for (const button of buttons) button.dispose();
});

test('closing the ad point closes its banner', () => {
  mgrAdv.dispatchAdv(BANNER, null, true);
  load();
  asked();
  mgrAdv.closeAdv(BANNER);
  expect([requests(), mgrPanel.findPanel(PanelNativeBanner)]).toEqual([['/c/closeNativeAdv 0', '/c/closeAdv'], null]);
});

test('a banner that is closed while its view is loading never appears', () => {
  // Earlier tests may have loaded this view already. Clearing it forces a new load, so that
  // closeAdv really comes while the view is on its way.
  loader.clearRes('res/ui/PanelNativeBanner.json');
  mgrAdv.dispatchAdv(BANNER, null, true);
  show(true);
  expect(mgrPanel.findPanel(PanelNativeBanner)).toBeNull();
  mgrAdv.closeAdv(BANNER);
  load();
  expect(mgrPanel.findPanel(PanelNativeBanner)).toBeNull();
});

test('a native interstitial closes after a tap that the channel has counted', () => {
  // Without the mask, the native panel is the one that covers the game here.
  db.cop.b_show_inst_mask = 0;
  db.cop.native_insert_mode = 3;
  mgrAdv.dispatchAdv(INTERSTITIAL, null, true);
  show(true);
  load();
  const panel = mgrPanel.findPanel(PanelNativeAdv)!;
  expect([panel.title.text, panel.textBtn.text, panel.buttonPnlBig.node.visible]).toEqual(['Title', 'Go', false]);
  panel.mask.event('click');
  const { data } = asked()[0]!;
  // The tap is marked by bClick in the userData. The channel's answer returns the same text, and
  // the panel closes after that.
  expect(JSON.parse(data.userData!)).toMatchObject({ advName: INTERSTITIAL, bClick: true });
  answer('/c/clickAdvResult', { code: 1, userData: data.userData });
  step(0.3);
  expect([mgrPanel.findPanel(PanelNativeAdv), requests()]).toEqual([null, ['/c/closeAdv']]);
});
