/*
 * Checks how the guide manager starts, ends and saves guides, using a small table of three events.
 * Opening a panel is replaced by a recorder, so a guide runs without a view until a test finishes
 * it. Every test begins with a reset record and no running guide.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { FileRecord } from '../../core/save/FileRecord';
import { listen } from '../../data/testing';
import { host, Sprite } from '../../platform';
import { type GuideStep, TAG } from './GuideScript';
import { mgrGuide } from './mgrGuide';

/**
 * `TAG` returns the same function for the same name, so a script built again in an expectation
 * equals the one in the table.
 */
const script = (name: string): GuideStep[] => [TAG(name)];
const scripts = {
  START_GAME: [script('hello')],
  ENTER_MAIN: [script('first'), script('second')],
  ENTER_ROOM: [script('room')],
};
const opened: unknown[] = [];

/**
 * Ends a running guide without saving it, then loads the manager again, so that tests can see
 * which progress remains.
 */
const restart = () => {
  mgrGuide.finish(false);
  mgrGuide.onload();
};
beforeEach(() => {
  host.console.error = () => {};
  opened.length = 0;
  vi.spyOn(mgrPanel, 'openPanel').mockImplementation((_, context) => opened.push(context));
  FileRecord.resetRecord();
  mgrGuide.setGuideScripts(scripts);
  restart();
});

test('a script comes back until it is finished, then the next one follows', () => {
  // The unsaved first round makes `first` come again; the saved second round moves on to `second`,
  // and the third uses up the list.
  const ends = [false, true, true];
  const results = ends.map((isSaved) => {
    const hasBegun = mgrGuide.dispatchGuide('ENTER_MAIN', 'hub');
    mgrGuide.finish(isSaved);
    restart();
    return hasBegun;
  });
  expect(results).toEqual([true, true, true]);
  expect(opened).toEqual([
    { script: script('first'), context: 'hub' },
    { script: script('first'), context: 'hub' },
    { script: script('second'), context: 'hub' },
  ]);
  expect(mgrGuide.dispatchGuide('ENTER_MAIN')).toBe(false);
  // Removing the event's progress makes it start again, although both of its scripts were
  // finished.
  mgrGuide.removeGuide('ENTER_MAIN');
  restart();
  expect(mgrGuide.dispatchGuide('ENTER_MAIN')).toBe(true);
});

test('one guide runs at a time, none without scripts, none once the player has skipped them', () => {
  expect(mgrGuide.dispatchGuide('START_GAME')).toBe(true);
  expect([mgrGuide.dispatchGuide('ENTER_MAIN'), _G.isGuiding]).toEqual([false, true]);
  mgrGuide.finish(false);
  expect([mgrGuide.dispatchGuide('START_CONTRACT2'), mgrGuide.dispatchGuide('' as never)]).toEqual([false, false]);
  // Skipping ends the tutorial and blocks further guides, yet does not count them as finished.
  mgrGuide.skipAll();
  restart();
  expect([mgrGuide.dispatchGuide('START_GAME'), mgrGuide.isAllGuideFinished(), mgrGuide.isTutorialOver]).toEqual([
    false,
    false,
    true,
  ]);
});

test('steps are saved in order, and the room ends the first tutorial', () => {
  // Only the next step in order counts: 1 comes too early, 0 is accepted, and 2 is ignored because
  // 1 is still open.
  for (const step of [1, 0, 2]) mgrGuide.saveGuideStep('ENTER_MAIN', step);
  expect([0, 1].map((step) => mgrGuide.isGuided('ENTER_MAIN', step))).toEqual([true, false]);
  mgrGuide.saveGuideStep('ENTER_MAIN', 1);
  restart();
  expect([mgrGuide.isGuided('ENTER_MAIN', 1), mgrGuide.isAllGuideFinished()]).toEqual([true, false]);
  // This one step is enough, although nothing was saved for `START_GAME`.
  mgrGuide.saveGuideStep('ENTER_ROOM', 0);
  expect(mgrGuide.isAllGuideFinished()).toBe(true);
});

test('guides find the nodes that panels offer, as long as these exist', () => {
  const keys: string[] = [];
  const listener = listen({ GUD_COMPLETE_KEY: (key) => keys.push(key) });
  const play = new Sprite();
  const ok = new Sprite();
  // With `true` a node is kept only while a guide runs, so this call leaves nothing to find and
  // sends no key.
  mgrGuide.registerGuideNode('PanelRoom.btnOk', ok, true);
  mgrGuide.registerGuideNode('PanelMain.buttonPlay', play);
  expect([mgrGuide.getRegisterNode('PanelRoom.btnOk'), mgrGuide.getRegisterNode('PanelMain.buttonPlay')]).toEqual([
    null,
    play,
  ]);
  mgrGuide.dispatchGuide('START_GAME');
  mgrGuide.registerGuideNode('PanelRoom.btnOk', ok, true);
  expect([mgrGuide.getRegisterNode('PanelRoom.btnOk'), keys]).toEqual([ok, ['PanelRoom.btnOk']]);
  ok.destroy();
  expect(mgrGuide.getRegisterNode('PanelRoom.btnOk')).toBeNull();
  listener.stopProcMsg();
});
