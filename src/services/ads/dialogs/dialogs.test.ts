/*
 * Opens the three offer dialogs on a test stage and checks which buttons they show and which
 * answer each press gives. The online parameters in `db.cop` choose the layout, so they are set
 * before a panel is opened. Handlers made by `answer` write their names into one shared list,
 * which the tests compare at the end. The ads are plain objects, so nothing is played here.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { AdOfQuestion, PanelContexts } from '../../../contracts/panels';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { clearStage, openPanel, press, setViews, startPanels, viewsOf } from '../../../ui/testing';
import { PanelAdvAndOtherDialog } from './PanelAdvAndOtherDialog';
import { PanelAdvCostDialog } from './PanelAdvCostDialog';
import { PanelAdvDialog } from './PanelAdvDialog';

clearStage();
startPanels();
setViews(viewsOf(PanelAdvDialog, PanelAdvCostDialog, PanelAdvAndOtherDialog));

/** An ad that can be played. */
const READY: AdOfQuestion = { isThere: true, closeWhenPaid() {} };

/**
 * Emptied in place before each test, because the handlers made by `answer` keep writing to this
 * same array.
 */
const answers: string[] = [];
const answer = (name: string) => () => answers.push(name);

/**
 * Names come back in the order of this list, not in their order on the screen. A button that the
 * panel lacks counts as hidden.
 */
const shown = (panel: PanelBase) =>
  ['buttonClose', 'buttonCancel', 'buttonYes', 'buttonCost', 'buttonAdv'].filter(
    (name) => panel.getChild(`cc_${name}`)?.visible,
  );

beforeEach(() => {
  // Each test starts on a channel that is not strict and shows prices; those that need something
  // else override it before opening.
  Object.assign(db.cop, { b_headline_strict_ad: 0, b_show_adv_cost: 1 });
  answers.length = 0;
});
afterEach(() => mgrPanel.disposeAllPanel());

describe('the offer of an ad', () => {
  // The columns are the extra context, the strict flag, the visible buttons and the x of the yes
  // button. It stays at 0 while it has no button to refuse beside it, and otherwise moves to 105.
  test.each([
    ['a cross', {}, 0, ['buttonClose', 'buttonYes'], 0],
    ['a button instead on strict channels', {}, 1, ['buttonCancel', 'buttonYes'], 105],
    ['both when it can be declined', { cancelText: '不了' }, 1, ['buttonClose', 'buttonCancel', 'buttonYes'], 105],
  ])('has %s', (_, context, isStrict, buttons, x) => {
    db.cop.b_headline_strict_ad = isStrict;
    const panel = openPanel(PanelAdvDialog, { ad: READY, ...context });
    expect([shown(panel), panel.buttonYes.node.x, panel.descLabel.text]).toEqual([buttons, x, 'None']);
  });

  let question: { close(immediately: boolean): void };
  const ad: AdOfQuestion = {
    isThere: true,
    closeWhenPaid: (opened) => {
      // Keeps the dialog that registers itself, so that a test can close it the way a paying ad
      // would.
      question = opened;
    },
  };
  const context = { ad, confirm: answer('yes'), cancel: answer('no') };
  test('is answered once', () => {
    const panel = openPanel(PanelAdvDialog, context);
    press(panel, 'buttonYes');
    // The dialog has its answer already, so this press must not add 'no'.
    press(panel, 'buttonClose');
    expect(answers).toEqual(['yes']);
  });
  test('is declined by the cross, unless that means something else', () => {
    press(openPanel(PanelAdvDialog, context), 'buttonClose');
    mgrPanel.disposeAllPanel();
    // With a `close` handler in the context, the cross calls that one and no longer `cancel`.
    press(openPanel(PanelAdvDialog, { ...context, close: answer('close') }), 'buttonClose');
    expect(answers).toEqual(['no', 'close']);
  });
  test('closes without an answer if its ad pays meanwhile', () => {
    const panel = openPanel(PanelAdvDialog, context);
    question.close(true);
    expect([panel.isDisposed, answers]).toEqual([true, []]);
  });
  test('may be accepted by a tap anywhere', () => {
    // Both masks are tapped, but there is one 'yes' in the end: 3 accepts the tap, 1 does not.
    openPanel(PanelAdvDialog, { ...context, clickType: 3 }).mask!.event('click');
    openPanel(PanelAdvDialog, { ...context, clickType: 1 }).mask!.event('click');
    expect(answers).toEqual(['yes']);
  });
});

describe('the offer with a price', () => {
  const context: PanelContexts['PanelAdvCostDialog'] = {
    ad: READY,
    cost: 100,
    fOnClickAdv: answer('ad'),
    fOnClickCost: answer('cost'),
    bFromDanceWithMe: true,
  };
  // The columns are the price flag, the strict flag, the scale of the row and the visible buttons.
  // Only a price on a strict channel puts three buttons in the row, hence 0.7 and no cross.
  test.each([
    [1, 0, 1, ['buttonClose', 'buttonCost', 'buttonAdv']],
    [1, 1, 0.7, ['buttonCancel', 'buttonCost', 'buttonAdv']],
    [0, 0, 1, ['buttonClose', 'buttonAdv']],
    [0, 1, 1, ['buttonClose', 'buttonCancel', 'buttonAdv']],
  ])('with prices %i on a channel that is strict %i', (b_show_adv_cost, b_headline_strict_ad, scale, buttons) => {
    Object.assign(db.cop, { b_show_adv_cost, b_headline_strict_ad });
    const panel = openPanel(PanelAdvCostDialog, context);
    expect([shown(panel), panel.layoutBtns.node.scaleX, panel.costCount.text]).toEqual([buttons, scale, '100']);
  });
  test('takes diamonds on any channel when there is no ad', () => {
    Object.assign(db.cop, { b_show_adv_cost: 0, b_headline_strict_ad: 1 });
    // Without an ad the price is the only way left, so it appears although its flag is 0, and the
    // cross stays although the channel is strict.
    const panel = openPanel(PanelAdvCostDialog, { ...context, ad: { ...READY, isThere: false } });
    expect(shown(panel)).toEqual(['buttonClose', 'buttonCost']);
  });
  test('counts players who leave it', () => {
    const count = vi.spyOn(GameStatistics, 'statisCommonEvent').mockImplementation(() => {});
    // Paying gives its answer but sends no event, so the one counted call comes from the cross
    // below.
    press(openPanel(PanelAdvCostDialog, context), 'buttonCost');
    mgrPanel.disposeAllPanel();
    press(openPanel(PanelAdvCostDialog, context), 'buttonClose');
    expect([answers, count.mock.calls]).toEqual([['cost'], [[49003, 2]]]);
  });
});

test('the offer of an ad or something else', () => {
  // Three presses leave two answers, because the cross has no handler here.
  for (const button of ['buttonOther', 'buttonAdv', 'buttonClose']) {
    press(
      openPanel(PanelAdvAndOtherDialog, {
        ad: READY,
        fOnClickAdv: answer('ad'),
        fOnClickOther: answer('other'),
      }),
      button,
    );
    mgrPanel.disposeAllPanel();
  }
  expect(answers).toEqual(['other', 'ad']);
});
