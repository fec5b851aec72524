/*
 * Opens and closes small panels through the shared `mgrPanel`, then checks which are shown, which
 * has the focus and what the stack holds. The classes differ mainly in `panelStyle` and
 * `panelLayer`, and share two empty view files. `open` takes a panel through its loading, and
 * `look` turns its state into values that are easy to compare.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { type ClassOf, stage } from '../../platform';
import { step, tap } from '../../platform/testing';
import { load, setViews, startPanels } from '../testing';
import { PanelBase } from './PanelBase';

startPanels();
setViews({ Any: [], Single: [] });

class Style2 extends PanelBase {
  override resourceName = 'res/ui/Any.json';
}
class Other extends Style2 {}
class Style1 extends Style2 {
  override panelStyle = 1 as const;
}
class Style0 extends Style2 {
  override panelStyle = 0 as const;
}
class Dialog extends Style2 {
  override panelLayer = PANEL_LAYER.DIALOG;
  override openAndCloseAnimEnabled = true;
}

/**
 * The layer is a field of the instance, not of the class, so a throwaway panel is made just to
 * read it. The result is whatever is on top of that layer after loading.
 */
function open<Panel extends PanelBase>(type: ClassOf<Panel>) {
  mgrPanel.openPanel(type);
  load();
  return mgrPanel.peekStack(new (type as unknown as new () => Panel)().panelLayer) as unknown as Panel;
}
const look = (...panels: PanelBase[]) => panels.map(({ enable, isFocus }) => [enable && 'shown', isFocus && 'focus']);

// The tests share one `mgrPanel`, so a panel left open would stand below those of the next test.
afterEach(() => mgrPanel.disposeAllPanel());

// `Style0` neither hides a panel nor is hidden. `Style1` hides `Style1` and `Style2`, but `Style2`
// hides only its own kind, so a `Style1` stays visible below it.
test.each([
  { below: Style0, above: Style0, isHidden: false },
  { below: Style0, above: Style1, isHidden: false },
  { below: Style0, above: Style2, isHidden: false },
  { below: Style1, above: Style0, isHidden: false },
  { below: Style1, above: Style1, isHidden: true },
  { below: Style1, above: Style2, isHidden: false },
  { below: Style2, above: Style0, isHidden: false },
  { below: Style2, above: Style1, isHidden: true },
  { below: Style2, above: Style2, isHidden: true },
])('$above.name over $below.name hides it: $isHidden; it comes back with the focus', ({ below, above, isHidden }) => {
  const first = open(below);
  const second = open(above);
  expect(look(first, second)).toEqual([
    [!isHidden && 'shown', false],
    ['shown', 'focus'],
  ]);
  second.close();
  expect(look(first)).toEqual([['shown', 'focus']]);
});

// What counts is the whole stack above a panel, not just its neighbour: in [Style1, Style0,
// Style1] the last panel hides the first one across the `Style0` between them, which stays
// visible.
test.each([
  { stack: [Style2, Style2, Style0], shows: [false, true, true], without: 1, left: [true, true] },
  { stack: [Style2, Style2, Style1], shows: [false, false, true], without: 1, left: [false, true] },
  { stack: [Style1, Style0, Style1], shows: [false, true, true], without: 1, left: [false, true] },
  { stack: [Style1, Style1, Style0], shows: [false, true, true], without: 0, left: [true, true] },
])('whatever opens and closes, what shows follows from the panels above it', ({ stack, shows, without, left }) => {
  const panels = stack.map(open);
  expect(panels.map(({ enable }) => enable)).toEqual(shows);
  panels.splice(without, 1)[0]!.close();
  expect(panels.map(({ enable }) => enable)).toEqual(left);
  expect(panels.map(({ isFocus }) => isFocus)).toEqual([false, true]);
});

test('a screen blocks all taps on what lies below it, until it closes', () => {
  // Watched panels cover the whole stage, so a tap at 20, 20 would reach any of them that is not
  // blocked.
  stage.fit(576, 1024);
  const tapped = vi.fn();
  const watch = (panel: PanelBase) => {
    panel.setSize(576, 1024);
    panel.setPosition(0, 0);
    panel.node.on('click', panel, () => tapped(panel));
    return panel;
  };
  const overlay = watch(open(Style0));
  const screen = open(Style1);
  // Nothing in the screen's own view catches the tap.
  tap(20, 20);
  const onTop = watch(open(Style0));
  tap(20, 20);
  onTop.close();
  tap(20, 20);
  screen.close();
  step(0.5);
  tap(20, 20);
  // Four taps give two calls: the first and third end at `screen`, which has no listener of its
  // own.
  expect(tapped.mock.calls).toEqual([[onTop], [overlay]]);
});

test('each layer has its own focus', () => {
  const panels = [open(Style2), open(Dialog)];
  expect(look(...panels)).toEqual(Array(2).fill(['shown', 'focus']));
  expect(mgrPanel.getDialogViewStack()).toEqual(panels);
  mgrPanel.closeTop();
  // `Dialog` closes with an animation and leaves the stack only after it, so the clock has to move
  // first.
  step(0.3);
  expect(mgrPanel.getDialogViewStack()).toEqual([panels[0]]);
});

test('a singleton opens once, comes to the top with its new context, and opens again while it fades out', () => {
  class Single extends Dialog {
    override resourceName = 'res/ui/Single.json';
  }
  const opened = vi.fn();
  // Both calls come before the view has loaded. They share one panel, which keeps the context
  // 'one', and only one `opened` callback runs.
  mgrPanel.openPanelWithSingleton(Single, 'one', opened);
  mgrPanel.openPanelWithSingleton(Single, 'two', opened);
  load();
  const dialog = mgrPanel.findPanel(Single)!;
  expect([opened.mock.calls, dialog.context, mgrPanel.getDialogViewStack()]).toEqual([[[]], 'one', [dialog]]);

  open(Dialog);
  mgrPanel.openPanelWithSingleton(Single, 'three');
  expect([mgrPanel.peekStack(PANEL_LAYER.DIALOG), dialog.context, dialog.enable]).toEqual([dialog, 'three', true]);

  // The old dialog is still fading when the next call comes, so that call must not be answered
  // with the panel that is about to go.
  dialog.close();
  mgrPanel.openPanelWithSingleton(Single, 'four');
  step(0.3);
  expect(mgrPanel.findPanel(Single)?.context).toBe('four');
});

test.each([
  { canStandTwice: false, left: ['two'] },
  { canStandTwice: true, left: ['one', 'two'] },
])('a screen opens again to show something else; it may stand twice: $canStandTwice', ({ canStandTwice, left }) => {
  class Page extends Style1 {
    override canStandTwice = canStandTwice;
  }
  mgrPanel.openPanel(Page, 'one');
  load();
  const between = open(Style1);
  mgrPanel.openPanel(Page, 'two');
  load();
  const stack = mgrPanel.getDialogViewStack();
  expect(stack.filter((panel) => panel !== between).map(({ context }) => context)).toEqual(left);
  expect(look(between, stack.at(-1)!)).toEqual([
    [false, false],
    ['shown', 'focus'],
  ]);
});

// `Other` extends `Style2`, yet a search for `Style2` does not return it.
test('panels are found only by their exact class', () => {
  const other = open(Other);
  expect([mgrPanel.findPanel(Style2), mgrPanel.findPanel(Other)]).toEqual([null, other]);
});

test('a stack can be searched from a place downwards, and closed from the top', () => {
  const { UI } = PANEL_LAYER;
  const lower = open(Style2);
  const upper = open(Other);
  // An index above the top, such as 5 in a stack of two, starts at the top panel; -1 finds
  // nothing.
  expect([0, 5, -1].map((index) => mgrPanel.peekStack(UI, index))).toEqual([lower, upper, null]);
  expect(mgrPanel.popStack(UI)).toBe(upper);
  expect(mgrPanel.peekStack(UI)).toBe(lower);
  // `popStack` has taken this panel off the stack, so the test disposes of it itself.
  upper.dispose();
});
