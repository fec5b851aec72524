/** The runner of guides, and every script on it. The test plays the features to which the scripts point. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { GuideEvent, GuideKey } from '../../src/contracts/guide';
import { partly } from '../../src/core/partly';
import type { GuideStep } from '../../src/scripts/guide/GuideScript';
import { Game } from './Game';
import { HOLE } from './guideSigns';

// The places below are at the edges of this screen.
const game = await Game.newPlayer({ withGuides: true, screen: [576, 1024] });
const { registry } = game;
const { mgrGuide, mgrPanel } = registry;
const { GUD, GuideScript, PanelGuide, Sprite, TAG_END } = game.inside;

mgrGuide.setGuideScripts({});
game.enterHub();

const running = () => mgrPanel.findPanel(PanelGuide);
const POINT = { x: 300, y: 400 };

function addNode(x: number, y: number) {
  const node = Object.assign(new Sprite(), { x, y, width: 80, height: 80, pivotX: 40, pivotY: 40 });
  return game.stage.addChildAt(node, 0);
}
/** Runs a script as the first of an event. */
function start(script: GuideStep[], event: GuideEvent = 'GuideTest0') {
  mgrGuide.setGuideScripts({ [event]: [script] });
  expect(mgrGuide.dispatchGuide(event)).toBe(true);
}
const isSaved = (event: GuideEvent = 'GuideTest0') => mgrGuide.isGuided(event);

beforeEach(() => {
  for (const event of GuideScript.keys()) mgrGuide.removeGuide(event);
  const pack = { getMovePosArr: (): [typeof POINT, typeof POINT] => [POINT, { x: 400, y: 400 }] };
  const thing = addNode(100, 500);
  Object.assign(registry, {
    PanelMangHe: { getBoxPos: () => POINT },
    PanelMangHeOpen: { getPointPos: (index: number) => ({ x: 100 * index, y: 400 }) },
    PanelOutside: { startButteryfly() {} },
    PanelDanceDraw: { getDrawPanelCenterPos: () => POINT, getButtonOkPos: () => POINT },
    PanelClassStudentStage: { getPieceWay: () => [POINT, { x: 400, y: 400 }] },
    PanelClassTeacherChangeScore: { getKnobWay: () => [POINT, { x: 400, y: 400 }] },
    PanelManicureShopSelect: { getStartPos: () => POINT, getEndPos: () => ({ x: 0, y: 0 }) },
    PanelDIYOperationMain: { getOperatePos: () => POINT },
    PanelCardDraw: pack,
    PanelCardGetTransition: pack,
    HouseCenter: { instance: { findChildByName: () => thing, scrollView: { enabled: true } } },
  });
});
afterEach(() => {
  mgrGuide.forceClose();
  vi.restoreAllMocks();
});

/** Does what the guides ask for until none is running. The player waits this many seconds before sending a key. */
function follow(event: GuideEvent, hesitation: number) {
  const waits = vi.spyOn(PanelGuide.prototype, 'waitForMsg');
  const context = event === 'wait_then_select_item_and_move_to' ? 'ca_gan' : undefined;
  expect(mgrGuide.dispatchGuide(event, context)).toBe(true);
  for (let turn = 0; mgrGuide.isGuiding; turn++) {
    if (turn > 100) throw new Error(`The guide stays at step ${running()?.curStepIndex}`);
    const state = running()?.curState;
    if (state !== 'wait_click' && game.playtest.find(HOLE)?.mouseEnabled) {
      throw new Error(`After the tap before step ${running()?.curStepIndex}, a mask stays over what it has brought`);
    }
    if (state === 'wait_click') game.tap('PanelGuide/cc_centerNode');
    if (state === 'wait_talk') game.tap('PanelGuide/cc_msgMask');
    if (state === 'wait_msg') {
      // A wait that has timed out is followed by one for the help's key.
      game.run(Math.min(hesitation, waits.mock.lastCall![1] + 2));
      mgrGuide.sendMsgKey(waits.mock.lastCall![0] as GuideKey);
    } else game.run(0.55);
  }
}

const scripts = [...GuideScript].flatMap(([event, list]) => list.map((script, index) => ({ event, index, script })));
const COME_AGAIN = /IDLE|GuideTest|START_CONTRACT|PHONE_PART|ANSWERING|CARD_OPEN|wait_then/;

test('all sixty scripts are there', () => {
  expect(scripts).toHaveLength(60);
});

test.each(scripts)('$event $index runs to its end, for a fast and a slow child', (guide) => {
  const { event, script } = guide;
  const target = addNode(POINT.x, POINT.y);
  vi.spyOn(mgrGuide, 'getRegisterNode').mockImplementation((key) => (key === 'PanelMain.btnQuest' ? null : target));
  // Whichever panel the guide looks for is the hub.
  vi.spyOn(mgrPanel, 'findViewByName').mockReturnValue(mgrPanel.findViewByName('PanelMain'));
  const partners = event === 'ENTER_SKINCARE' ? Object.fromEntries(GuideScript) : {};
  for (const hesitation of [0, 6.5]) {
    mgrGuide.removeGuide(event);
    mgrGuide.setGuideScripts({ ...partners, [event]: [script] });
    follow(event, hesitation);
    expect([isSaved(event), running(), game.inside._G.isGuiding]).toEqual([!COME_AGAIN.test(event), null, false]);
  }
});

test.each([
  ['the draw', { getMovePosArr: () => [POINT, POINT] }, true],
  ['the special draw', { getMovePosArr: () => null }, false],
])('the hint to tear a pack open, from %s', (_, panel, hasFinger) => {
  registry.PanelCardDraw = partly(panel as typeof registry.PanelCardDraw);
  start(GuideScript.get('ENTER_CARD_OPEN')![0]!);
  game.run(2.9);
  expect(game.find('PanelGuide/cc_msgLabel')).toBeNull();
  game.run(0.2);
  expect(game.textOf('PanelGuide/cc_msgLabel')).toBe('撕开卡包看看！');
  expect(game.find('PanelGuide/cc_moveFinger') !== null).toBe(hasFinger);
});

test('a key in time jumps to its label; a wait that times out does not; other keys are ignored', () => {
  const helped = vi.fn();
  const script = [GUD.waitForMsg('OPT_FINISH', 2, TAG_END), helped, TAG_END, GUD.waitForMsg('LINE_SUC'), GUD.close()];
  start(script);
  mgrGuide.sendMsgKey('LINE_SUC');
  mgrGuide.sendMsgKey('OPT_FINISH');
  expect([helped.mock.calls.length, mgrGuide.isGuiding]).toEqual([0, true]);
  mgrGuide.sendMsgKey('LINE_SUC');
  start(script);
  game.run(2.1);
  expect(helped).toHaveBeenCalledOnce();
});

test.each([
  ['in the middle', 300, 400, [236, 336]],
  ['at the right edge', 570, 10, [448, 0]],
  ['at the bottom left corner', -20, 1100, [-65, 961]],
])('the hole follows its node, %s', (_, x, y, corner) => {
  const node = addNode(100, 100);
  const pressed = vi.fn();
  node.on('uibutton_click', node, pressed);
  start([GUD.waitAndClick('PanelSzz.buttonYes'), GUD.closeAndSave()]);
  expect(game.find('PanelGuide/cc_centerNode')).toBeNull();
  mgrGuide.registerGuideNode('PanelSzz.buttonYes', node);
  node.pos(x, y);
  game.run(0.6);
  const hole = game.find('PanelGuide/cc_centerNode')!;
  expect([hole.x, hole.y]).toEqual(corner);

  // Nothing outside the hole reacts, not even the hub below.
  expect(game.targets.filter(({ path }) => !path.startsWith('PanelGuide/') && path.includes('Panel'))).toEqual([]);
  game.tapAt(hole.x + 70, hole.y + 20);
  expect([pressed.mock.calls.length, isSaved()]).toEqual([1, true]);
  node.destroy();
});

test('a path finds a node of an open panel; an error in its button does not stop the guide', () => {
  const fail = () => {
    throw new Error('broken button');
  };
  game.errors.expect(/guide on click error/);
  start([GUD.click('PanelMain/cc_nodeBubble', undefined, 128, 128, fail), GUD.closeAndSave()]);
  game.tap('PanelGuide/cc_centerNode');
  expect(isSaved()).toBe(true);
});

test('a finger slides between two nodes, and a step without a finger still passes on its tap', () => {
  const from = addNode(100, 300);
  const to = addNode(400, 500);
  const pressed = vi.fn();
  to.on('uibutton_click', to, pressed);
  mgrGuide.registerGuideNode('PanelSzz.buttonYes', from);
  mgrGuide.registerGuideNode('PanelSzz.buttonAward', to);
  start([
    GUD.moveFingerBetween('PanelSzz.buttonYes', 'PanelSzz.buttonAward', true, 2),
    GUD.setMaskVisible(true),
    GUD.clickOnly('PanelSzz.buttonAward'),
    GUD.closeAndSave(),
  ]);
  const finger = game.find('PanelGuide/cc_moveFinger')!;
  for (const { x, y } of [to, from]) {
    game.run(2);
    expect(Math.hypot(finger.x - x, finger.y - y)).toBeLessThan(15);
  }
  game.tapAt(to.x, to.y);
  expect([pressed.mock.calls.length, isSaved()]).toEqual([1, true]);
  for (const node of [from, to]) node.destroy();
});

test.each([
  ['in the middle', 300, 400, [1, 1]],
  ['at the right edge', 540, 400, [-1, 1]],
  ['at the bottom edge', 300, 970, [1, -1]],
])('the tapping hand stays on the screen, %s', (_, x, y, scales) => {
  const setScale = vi.spyOn(registry.Particle.prototype, 'setScale');
  start([GUD.moveFingerTo({ x, y }), GUD.waitTime(9)]);
  expect(setScale).toHaveBeenLastCalledWith(...scales, 1);
});

test('a bubble ignores taps in its first moment', () => {
  start([GUD.showClickMsg('你好'), GUD.closeAndSave()]);
  game.tap('PanelGuide/cc_msgMask');
  game.run(0.7);
  expect(isSaved()).toBe(false);
  game.tap('PanelGuide/cc_msgMask');
  game.run(0.1);
  expect(isSaved()).toBe(true);
});

test('how a guide ends decides whether it is saved, and whether later steps run', () => {
  const later = vi.fn();
  start([GUD.click('PanelShop/cc_buttonClose'), later, GUD.closeAndSave()]);
  expect([mgrGuide.isGuiding, isSaved(), later.mock.calls.length]).toEqual([false, false, 0]);
  start([GUD.close(), GUD.showMsg('晚了'), GUD.waitTime(1), later]);
  expect([mgrGuide.isGuiding, isSaved(), later.mock.calls.length]).toEqual([false, false, 1]);

  start([GUD.waitPanel('PanelSetting'), later, GUD.waitTime(9)]);
  game.run(0.5);
  expect(later).toHaveBeenCalledTimes(1);
  game.openSample('PanelSetting');
  game.run(0.1);
  expect(later).toHaveBeenCalledTimes(2);
  game.playtest.close('PanelSetting');
  game.playtest.close('PanelGuide');
  expect([mgrGuide.isGuiding, isSaved()]).toEqual([false, true]);

  game.errors.expect(/guide index out of range/);
  start([GUD.hideAll()], 'GuideTest1');
  expect([mgrGuide.isGuiding, isSaved('GuideTest1')]).toEqual([false, true]);
});

test('a finger on a button plays while the button is visible, and returns to the pool with it', () => {
  const get = vi.spyOn(game.inside._G.poolManager, 'get');
  const button = addNode(200, 300);
  button.addChild(new game.inside.GuideFinger());
  const effect = get.mock.results[0]!.value as InstanceType<typeof registry.Particle>;
  const isShown = () => {
    game.run(0.5);
    return effect.node.active && effect.node.parent !== null;
  };
  expect(isShown()).toBe(true);
  button.visible = false;
  expect(isShown()).toBe(false);
  button.visible = true;
  expect(isShown()).toBe(true);
  button.destroy();
  expect(isShown()).toBe(false);
});

// This test is last, because after it no guide starts any more.
test('the twelfth tap on the skip button skips the tutorial', () => {
  start([GUD.setJumpEnable(true), GUD.waitTime(9)]);
  for (let tap = 0; tap < 11; tap++) game.tap('PanelGuide/cc_btnJump');
  expect(mgrGuide.isSkipAll).toBe(false);
  game.tap('PanelGuide/cc_btnJump');
  expect([mgrGuide.isSkipAll, mgrGuide.isGuiding]).toEqual([true, false]);
});
