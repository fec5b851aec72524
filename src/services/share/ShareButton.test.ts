/*
 * Builds a `ShareButton` on real nodes and checks which parts of the screen it shows, what it asks
 * of the channel and which statistics it sends. The channel's share calls are mocked, so the tests
 * send the success message themselves. `open` sets the online parameters and creates the block;
 * `look` lists the visible nodes, followed by the caption of the offer or, without one, the
 * screen's label. `block` holds the latest block, which is disposed after each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { guide } from '../../data/testing';
import { Label, Sprite } from '../../platform';
import { step } from '../../platform/testing';
import { mgrSdk } from '../channel/mgrSdk';
import { startServices } from '../testing';
import { mgrVideoRecorder } from './mgrVideoRecorder';
import { ShareButton } from './ShareButton';

const share = vi.spyOn(mgrSdk, 'share').mockImplementation(() => {});
const shareVideo = vi.spyOn(mgrSdk, 'shareVideo').mockImplementation(() => {});
const canShare = vi.spyOn(mgrVideoRecorder, 'canShare');
/**
 * Unlike the mocks above, this spy has no replacement, so the real method still runs.
 */
const stop = vi.spyOn(mgrVideoRecorder, 'stopRecordGameVideo');
const count = vi.spyOn(GameStatistics, 'statisCommonEvent').mockImplementation(() => {});
const shared = vi.fn();

/**
 * The block finds its parts by name, so the nodes need one.
 */
const named = <Node extends Sprite>(node: Node, name: string) => Object.assign(node, { name });
let block: ShareButton;

/** A screen with all parts, at this index in the online parameters. */
function open(slot: number, parameters: Partial<typeof db.cop>) {
  // This must come before the constructor, which chooses its mode at once from `db.cop`.
  Object.assign(db.cop, parameters);
  const shareNode = new Sprite();
  const buttonShare = shareNode.addChild(named(new Sprite(), 'buttonShare'));
  const words = buttonShare.addChild(named(new Label(), 'shareBtnName'));
  const noThanks = shareNode.addChild(named(new Sprite(), 'buttonNoTks'));
  const tip = shareNode.addChild(named(new Sprite(), 'shareTip'));
  const ok = new Sprite();
  const close = new Sprite();
  const full = new Sprite();
  const label = new Label();
  block = new ShareButton({
    shareNode,
    copIdx: slot,
    fullButton: full,
    buttonOK: ok,
    buttonClose: close,
    labelDesc: label,
    desc: 'share it',
    descWithoutShare: 'well done',
    onShared: shared,
  });
  const nodes = { shareNode, noThanks, tip, ok, close, full };
  return {
    look: () => [
      ...Object.entries(nodes).flatMap(([name, { visible }]) => (visible ? [name] : [])),
      shareNode.visible ? words.text : label.text,
    ],
    press: () => buttonShare.event('click'),
  };
}

beforeEach(() => {
  startServices({});
  registry.mgrGame = partly({ shareAwardCount: 0 });
  canShare.mockReturnValue(false);
  // Clearing removes the recorded calls but keeps the mocked behaviour, including the `false` set
  // just above.
  vi.clearAllMocks();
});
afterEach(() => block.dispose());

test('by default a screen offers nothing and keeps its buttons', () => {
  expect(open(5, {}).look()).toEqual(['ok', 'close', 'well done']);
  expect([count.mock.calls, stop.mock.calls]).toEqual([[], []]);
});

test('a plain share; a guide comes first', () => {
  const { look, press } = open(1, { share_mode: [0, 1] });
  expect(look()).toEqual(['shareNode', 'tip', 'close', '分 享']);
  press();
  expect(shared).not.toHaveBeenCalled();
  _G.sendMsg('SDK_SHARE_SUC', 'none');
  // The event is 7513 plus slot 1, and the values 0, 1 and 2 stand for shown, pressed and
  // succeeded.
  expect([share.mock.calls.length, count.mock.calls]).toEqual([1, [0, 1, 2].map((value) => [7514, value])]);
  expect(shared).toHaveBeenCalledOnce();
  // `afterEach` disposes just the block opened last, so this one has to go before `open` replaces
  // it.
  block.dispose();
  guide(true);
  // `share_mode` still asks for a plain share in slot 1, but a running guide is checked first.
  expect(open(1, {}).look()).toEqual(['ok', 'close', 'well done']);
  guide(false);
});

describe('a share of the recording', () => {
  const share_mode = [2];
  const finishRecording = () => {
    // The recording must be shareable before the message goes out, because the block chooses its
    // mode again while handling it.
    canShare.mockReturnValue(true);
    _G.sendMsg('VIDEO_RECORDER_STATUS_CHANGED', { status: 3, originStatus: 2 });
  };
  test('is offered as soon as the recording has ended', () => {
    const { look, press } = open(0, { share_mode, share_tags: ['tag'], b_video_share_full_screen: 1 });
    // Choosing the mode also stopped the recording, since a video is wanted but none can be shared
    // yet.
    expect([look(), stop.mock.calls.length]).toEqual([['ok', 'close', 'well done'], 1]);
    finishRecording();
    // The screen's own close button is gone, and with no delay set the refusal link appears
    // immediately.
    expect(look()).toEqual(['shareNode', 'noThanks', 'tip', 'full', '分享上热门']);
    press();
    expect(shareVideo).toHaveBeenCalledWith('', 'tag');
  });
  test('can be declined only after a while', () => {
    // The tip needs fewer than 3 rewarded shares, so it stays hidden here. The count is read when
    // the mode changes, hence before the recording ends.
    registry.mgrGame.shareAwardCount = 3;
    const { look } = open(0, { share_mode, share_close_delta_time: 2 });
    finishRecording();
    // The delay is 2: at 1.9 the link is still hidden, at 2.1 it is shown.
    step(1.9);
    expect(look()).toEqual(['shareNode', '分享上热门']);
    step(0.2);
    expect(look()).toEqual(['shareNode', 'noThanks', '分享上热门']);
  });
});
