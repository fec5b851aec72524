import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { host, Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { clearStage, startPanels } from '../testing';
import { PanelTip } from './PanelTip';
import type { TextItem } from './TextItem';
import { UITip } from './UITip';

clearStage();
startPanels();
mgrPanel.openPanel(PanelTip);

const LONG = '广告来晚啦，下次不用看广告哦~';

/** The visible texts, by their heights. */
function shown() {
  const items = mgrPanel.findPanel(PanelTip)!.node.children[0]!.children as readonly TextItem[];
  const texts = ['一', '二', '三', '四', '五', '6', LONG];
  return Object.fromEntries(
    items.filter(({ isDone }) => !isDone).map((item) => [texts.find((text) => item.equals(text)), item.y]),
  );
}
const say = (...texts: string[]) => {
  for (const text of texts) _G.sendMsg('UI_SHOW_TIP', text);
};

beforeEach(() => step(3));

test('new texts push older ones up; a fifth replaces the oldest', () => {
  say('一', '二', '三', '四', '五');
  expect(shown()).toEqual({ 五: -150, 四: -220, 三: -290, 二: -360 });
  step(2.5);
  say(6 as unknown as string);
  expect(shown()).toEqual({ 6: -150 });
});

test('a long text stays until a child has read it, beside short ones that come and go', () => {
  say(LONG, '一', '二', '三');
  step(2.5);
  expect(shown()).toEqual({ [LONG]: -360 });
  say('四');
  expect(shown()).toEqual({ 四: -150, [LONG]: -220 });
  step(2.7);
  expect(shown()).toEqual({ [LONG]: -220 });
  step(0.3);
  expect(shown()).toEqual({});
});

test('the same text again only stays longer', () => {
  say('一');
  step(2);
  say('一');
  step(2.3);
  expect(shown()).toEqual({ 一: -150 });
  step(0.2);
  expect(shown()).toEqual({});
});

test('a red dot is visible while something is waiting', () => {
  const button = stage.addChild(new Sprite());
  const dot = button.addChild(Object.assign(new Sprite(), { name: 'tip' }));
  let waiting = false;
  const checker = vi.fn(() => waiting);
  const tip = new UITip(button, checker, 2);
  const seen = (seconds: number) => {
    step(seconds);
    return [dot.visible, dot.rotation !== 0, checker.mock.calls.length];
  };
  expect(seen(0.1)).toEqual([false, false, 1]);
  waiting = true;
  tip.updateTip();
  expect(seen(0.5)).toEqual([true, true, 2]);
  expect(seen(2.3)[2]).toBe(2);
  expect(seen(0.2)[2]).toBe(3);
  dot.destroy();
  step(0.6);
  expect(tip.destroyed).toBe(true);
});

test('a button without a dot is an error, but does no harm', () => {
  const error = vi.spyOn(host.console, 'error').mockImplementation(() => {});
  const tip = new UITip(new Sprite(), () => true);
  tip.updateTip();
  step(1);
  expect([error.mock.calls, tip.isActive]).toEqual([[['UITip:找不到tip节点']], false]);
});
