import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { step } from '../../platform/testing';
import type { PanelBase } from '../base/PanelBase';
import { clearStage, openPanel, press, setViews, startPanels, viewsOf } from '../testing';
import { PanelDialog } from './PanelDialog';
import { PanelImgDialog } from './PanelImgDialog';
import { PanelSaveTip } from './PanelSaveTip';

const setBannerVisible = vi.fn();
const bannerButton = { create: vi.fn(), setParentNode: vi.fn(), dispose: vi.fn() };

clearStage();
startPanels();
registry.db.cop.b_show_adv_btn_to_banner = [1];
registry.MoreGameBanner = partly({ setBannerVisible });
registry.vbuttonAdBanner = function makeButton() {
  return bannerButton;
} as unknown as typeof registry.vbuttonAdBanner;
setViews(viewsOf(PanelDialog, PanelImgDialog, PanelSaveTip));

/** Which of these nodes are visible. */
const shown = (panel: PanelBase, ...names: string[]) => names.filter((name) => panel.getChild(`cc_${name}`)!.visible);

beforeEach(() => vi.clearAllMocks());
afterEach(() => mgrPanel.disposeAllPanel());

describe('the usual dialog', () => {
  const call = () => {};
  test.each([
    [{ desc: '好的' }, '好的', ['buttonYes'], 'spriteButtonAd'],
    [{ close: call }, 'None', ['buttonClose'], 'spriteButtonAd'],
    [{ close: call, confirm: call }, 'None', ['buttonYes', 'buttonClose'], 'spriteButtonAd'],
    [{ cancel: call, close: call }, 'None', ['buttonYes', 'buttonNo', 'buttonClose'], 'spriteBannerBtn'],
    [{ confirm: call, cancelText: '返回' }, 'None', ['buttonYes', 'buttonNo'], 'spriteBannerBtn'],
  ])('for %o shows "%s" and %o, and the banner\'s button in %s', (context, desc, buttons, place) => {
    const panel = openPanel(PanelDialog, context);
    expect(panel.descLabel.text).toBe(desc);
    expect(shown(panel, 'buttonYes', 'buttonNo', 'buttonClose')).toEqual(buttons);
    expect(shown(panel, place)).toEqual([place]);
    expect(panel.spriteButtonAd.visible).toBe(place === 'spriteButtonAd');
    expect(bannerButton.setParentNode).toHaveBeenCalledWith(panel.getChild(`cc_${place}`), 0);
  });

  test('only the first button counts, however fast the fingers are', () => {
    const answers: string[] = [];
    const panel = openPanel(PanelDialog, { confirm: () => answers.push('yes'), cancel: () => answers.push('no') });
    press(panel, 'buttonYes');
    press(panel, 'buttonNo');
    expect(answers).toEqual(['yes']);
    step(0.3);
    expect(panel.isDisposed).toBe(true);
    expect(setBannerVisible.mock.calls.map((call) => call.slice(1, 3))).toEqual([[true, 1]]);
    expect(bannerButton.dispose).toHaveBeenCalledTimes(1);
  });

  test('a message can close it without an answer', () => {
    const answer = vi.fn();
    const panel = openPanel(PanelDialog, {
      confirm: answer,
      cancel: answer,
      close: answer,
      closeMsg: 'UI_CLOSE_DIALOG',
    });
    _G.sendMsg('UI_CLOSE_DIALOG');
    expect(panel.isClosing).toBe(true);
    _G.sendMsg('UI_CLOSE_DIALOG');
    expect(answer).not.toHaveBeenCalled();
  });
});

describe('the dialog with a picture', () => {
  test('confirms once, even after two taps beside it', () => {
    const confirm = vi.fn();
    const panel = openPanel(PanelImgDialog, {
      clickType: 3,
      confirm,
      cancelText: '不了',
      url: 'res/a.png',
      scaleIcon: 2,
    });
    expect([panel.buttonYes.node.x, panel.imageicon.scaleY]).toEqual([105, 2]);
    panel.mask!.event('click');
    panel.mask!.event('click');
    expect(confirm).toHaveBeenCalledTimes(1);
  });
  test('its cross cancels unless it has its own meaning', () => {
    const cancel = vi.fn();
    const close = vi.fn();
    press(openPanel(PanelImgDialog, { cancel }), 'buttonClose');
    mgrPanel.disposeAllPanel();
    press(openPanel(PanelImgDialog, { cancel, close }), 'buttonClose');
    expect([cancel.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
  });
});

test('the notice of saving saves after half a second, and closes one second later', () => {
  const calls: string[] = [];
  const panel = openPanel(PanelSaveTip, {
    saveCallback: () => calls.push('save'),
    closeCallback: () => calls.push('close'),
  });
  const after = (seconds: number) => {
    step(seconds);
    return calls.join(' ');
  };
  expect([after(0.45), after(0.1), after(0.9), after(0.1)]).toEqual(['', 'save', 'save', 'save close']);
  step(0.3);
  expect([panel.isDisposed, after(2)]).toEqual([true, 'save close']);
});
