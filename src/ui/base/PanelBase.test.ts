import { createCanvas } from '@napi-rs/canvas';
import { afterEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../core/save/FileRecord';
import { type ClassOf, host, Sprite, stage } from '../../platform';
import { passTime, setConnection, setFiles, step, tap } from '../../platform/testing';
import { clearStage, load, openPanel, press, setViews, startPanels, viewsOf } from '../testing';
import { PanelBase } from './PanelBase';
import { withNodes } from './withNodes';

/** What happens to all panels of a test, in order. */
let events: string[] = [];
clearStage();
startPanels();
setViews({
  Plain: [],
  Dialog: [
    { type: 'Sprite', name: 'cc_mask' },
    { type: 'Sprite', name: 'cc_bg' },
  ],
});

class Plain extends PanelBase<{ name: string; step?: (next: () => void) => void }> {
  override resourceName = 'res/ui/Plain.json';
  private tell(event: string) {
    events.push(`${this.context?.name ?? this.panelName} ${event}`);
  }
  override addPreloadRes(loader: ResLoader) {
    if (this.context?.step) loader.addCall(this.context.step);
  }
  override buildUi() {
    this.tell(`built${mgrPanel.findPanel(Plain) ? ' on the stack' : ''}`);
  }
  override onOpenComplete() {
    this.tell('open');
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    this.tell(isFocused ? 'focus' : 'blur');
  }
}
class Dialog extends Plain {
  override resourceName = 'res/ui/Dialog.json';
  override panelLayer = PANEL_LAYER.DIALOG;
}
const opened = (created: boolean) => events.push(`opened ${created}`);

function open<Panel extends Plain>(type: ClassOf<Panel>) {
  mgrPanel.openPanel(
    type,
    undefined,
    false,
    () => opened(true),
    () => opened(false),
  );
  load();
  return mgrPanel.findPanel(type)!;
}

afterEach(() => {
  mgrPanel.disposeAllPanel();
  events = [];
});

test('opens in order, at once when nothing has to load', () => {
  open(Plain);
  expect(events).toEqual(['opened true', 'Plain focus', 'Plain built on the stack', 'Plain open']);
  events = [];
  mgrPanel.openPanel(Plain, undefined, false, () => opened(true));
  expect(events.slice(-2)).toEqual(['Plain built on the stack', 'Plain open']);
});

test('a dialog fills the screen with its shade, and is complete after its animation', () => {
  Object.assign(_G, { canvasWidth: 700, canvasHeight: 1100, canvasFitWidth: 600, canvasFitHeight: 1024 });
  const { mask, bg, node } = open(Dialog);
  expect([node.x, node.y, node.width, node.height]).toEqual([50, 38, 600, 1024]);
  expect([mask!.x, mask!.y, mask!.width, mask!.height]).toEqual([-50, -38, 700, 1100]);
  expect([events.at(-1), bg!.alpha]).toEqual(['Dialog built', 0]);
  step(0.45);
  expect([events.at(-1), bg!.alpha, bg!.scaleX, mask!.alpha]).toEqual(['Dialog open', 1, 1, 1]);
});

test('closing fades a dialog out unless it must go at once, and calls back those who asked', () => {
  const closed = vi.fn();
  const owner = new PanelBase();
  owner.registerMsg({ UI_PANEL_CLOSED: closed });
  mgrPanel.openPanel(Dialog, undefined, true);
  load();
  const panel = mgrPanel.findPanel(Dialog)!;
  panel.close();
  panel.close();
  step(0.1);
  expect([panel.isDisposed, closed.mock.calls]).toEqual([false, []]);
  step(0.15);
  expect([panel.isDisposed, closed.mock.calls]).toEqual([true, [[panel]]]);
  const other = open(Dialog);
  other.close(true);
  expect(other.isDisposed).toBe(true);
  const hurried = open(Dialog);
  step(0.3);
  hurried.close();
  step(1);
  expect(events.filter((event) => event === 'Dialog open')).toEqual([]);
  owner.stopProcMsg();
});

test('the page does not light up between two dialogs', () => {
  const first = open(Dialog);
  step(0.5);
  first.close();
  step(0.05);
  open(Dialog);
  const next = mgrPanel.findPanels(Dialog).at(-1)!;
  step(0.1);
  expect([next === first, next.mask!.alpha > 0.6, first.mask!.visible]).toEqual([false, true, false]);
});

test('only the first answer to a question counts', () => {
  class Question extends withNodes(PanelBase, { cc_buttonYes: 'UIButton', cc_buttonNo: 'UIButton' }) {
    override resourceName = 'res/ui/Question.json';
    on_click_buttonYes() {
      events.push('yes');
      this.close();
    }
    on_click_buttonNo() {
      events.push('no');
    }
  }
  setViews(viewsOf(Question));
  const question = openPanel(Question);
  passTime(1);
  press(question, 'buttonYes');
  press(question, 'buttonNo');
  expect(events).toEqual(['yes']);
});

test('a panel that is closed while it loads never appears', () => {
  let next = () => {};
  const context = {
    name: 'slow',
    step: (done: () => void) => {
      next = done;
    },
  };
  const slow = new Dialog(context);
  mgrPanel.openPanelInstance(slow, Dialog, false, opened);
  load();
  expect(events).toEqual([]);
  slow.close();
  next();
  step(0.1);
  expect([slow.isDisposed, mgrPanel.getDialogViewStack(), events]).toEqual([true, [], ['opened true']]);
});

test('however late the pictures of a view arrive, the panel opens with them', () => {
  class Painted extends Plain {
    override resourceName = 'res/ui/Painted.json';
  }
  setFiles({ 'res/ui/Painted.json': { type: 'View', loadList: ['late.txt'] }, 'late.txt': 'a picture' });
  setConnection((url) => ({ delay: url === 'late.txt' ? 5 : 0 }));
  mgrPanel.openPanel(Painted);
  passTime(4);
  expect(events).toEqual([]);
  passTime(2);
  expect(events.at(-1)).toBe('Painted open');
  setConnection(() => ({}));
});

test('a panel does not show the sample picture of its view while its own one loads', () => {
  class Portrait extends Plain {
    override resourceName = 'res/ui/Portrait.json';
    override buildUi() {
      this.getChild('doll')!.loadImage('hers.png');
    }
  }
  const view = { type: 'View', children: [{ type: 'Image', name: 'doll', props: { skin: 'sample.png' } }] };
  const picture = createCanvas(1, 1).toBuffer('image/png');
  setFiles({ 'res/ui/Portrait.json': view, 'sample.png': picture, 'hers.png': picture });
  setConnection((url) => ({ delay: url === 'hers.png' ? 5 : 0 }));
  const doll = open(Portrait).getChild('doll')!;
  expect(doll.texture?.ready).toBe(false);
  passTime(6);
  expect(doll.texture?.ready && doll.texture.url).toBe('hers.png');
  setConnection(() => ({}));
});

test('a player who stops waiting goes back if she can ask again, and on everywhere else', () => {
  class Screen extends Plain {
    override panelStyle = PANEL_STYLE.fullScreen;
  }
  const door = stage.addChild(Object.assign(new Sprite(), { width: 50, height: 50 }));
  const never = { name: 'slow', step: () => {} };
  const openSlowly = (type: ClassOf<Plain>) => {
    const panel = new (type as typeof Plain)(never);
    const endWait = mgrPanel.openPanelInstance(panel, type, false, opened);
    load();
    return endWait!;
  };
  const touch = (type: ClassOf<Plain>, count = () => {}) => {
    let endWait = () => {};
    door.once('click', door, () => {
      count();
      endWait = openSlowly(type);
    });
    tap(10, 10);
    return endWait;
  };
  const outcomeOf = (endWait: () => void) => {
    events = [];
    endWait();
    return events[0];
  };
  expect(outcomeOf(touch(Screen))).toBe('opened false');
  // A dialog may report what the touch has brought, and the player sees that only once.
  expect(outcomeOf(touch(Plain))).toBe('opened true');
  expect(outcomeOf(openSlowly(Screen))).toBe('opened true');
  expect(outcomeOf(touch(Screen, () => FileRecord.markFlush()))).toBe('opened true');
  const endWait = touch(Screen);
  door.destroy();
  expect(outcomeOf(endWait)).toBe('opened true');
  expect(events.at(-1)).toBe('slow open');
});

test('a view that fails to load tells the opener', () => {
  host.console.error = () => {};
  class Missing extends Plain {
    override resourceName = 'res/ui/Missing.json';
  }
  open(Missing);
  expect([events, mgrPanel.getDialogViewStack()]).toEqual([['opened false'], []]);
});
