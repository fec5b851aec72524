/** The first run. The child cannot read, and does what the fingers show. */
import { expect, test, vi } from 'vitest';
import type { GuideEvent, GuideNode } from '../../src/contracts/guide';
import { DAY } from '../../src/core/tools/seconds';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import type { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import { FINGER_EFFECT } from '../../src/ui/effects/GuideFinger';
import { SCREENS } from '../../tools/shot/screen';
import { SKINCARE_STEPS, type SkincareStep } from '../skincareStrokes';
import { followSigns } from './followSigns';
import { Game } from './Game';
import { HOLE, readSign, skipFirstRun } from './guideSigns';
import { acceptClient, declineGem, finishClient } from './helpClient';
import { press } from './presses';
import { Room } from './Room';
import { clearRewards, doneQuests, enterHub, startInShop, waitForResult, wakeDoll } from './services';
import { chooseTool, enterBath, playStep } from './skincarePlay';
import { watchFinger } from './watchFinger';
import { boundsOf } from './watchHoles';

const NEW_PLAYER = { withGuides: true };
const FIRST_DRESS = '12015';
const TOOL = 'PanelSkincare.item0';

/** The nodes that the holes show, one after the other. */
const POINTED_AT: readonly GuideNode[] = [
  'PanelMain.buttonPlay',
  TOOL,
  TOOL,
  TOOL,
  TOOL,
  'PanelMain.buttonSuit',
  'PanelCollectMain.buttonSuit',
  'PanelSuitType.suitItem',
  'PanelSuitDetail.buttonGo',
  'PanelPhone.buttonYes',
  'PanelTalk.buttonStart',
  'PanelRoom.part18024',
  'PanelRoom.menuYanYing',
  'PanelRoom.part19011',
];
/** The statistics events that the first run reports, starting on the hub: 2009 to 2030, and three more. */
const FUNNEL = [...Array.from({ length: 22 }, (_, index) => 2009 + index), 2033, 2034, 2037];

const enter = (earlier?: Game, seconds = 60) => enterHub(earlier, seconds, NEW_PLAYER);

const hasDone = (game: Game, event: GuideEvent, index = 0) => {
  return () => game.registry.mgrGuide.isGuided(event, index);
};
function expectNoLock(game: Game, button: string) {
  game.waitToTap(button);
  expect([game.inside._G.isGuiding, game.playtest.isOpen('PanelGuide')]).toEqual([false, false]);
}

/** The hole lies on its node, and the bubble does not cover it. Every game checks whether the whole node is visible. */
function expectHoleOn(game: Game, key: GuideNode) {
  game.run(0.6);
  const hole = boundsOf(game.find(HOLE)!);
  const { x, y } = game.placeOf(game.registry.mgrGuide.getRegisterNode(key)!)!;
  expect(x > hole.left && x < hole.right && y > hole.top && y < hole.bottom, key).toBe(true);
  const bubble = game.find('PanelGuide/cc_msgPnl');
  if (!bubble) return;
  const { top, bottom } = boundsOf(bubble);
  expect(bottom <= hole.top || top >= hole.bottom, `the bubble at ${key}`).toBe(true);
}

test.each(SCREENS)(
  'at %i by %i the fingers lead the player to a doll, a dress, and through a skincare',
  async (width, height) => {
    const game = await Game.newPlayer({
      ...NEW_PLAYER,
      withAnniversary: true,
      screen: [width, height],
    });
    expect([game.stage.width, game.stage.height]).toEqual([width, height]);
    game.tap('PanelSplash/cc_bg');
    followSigns(game, () => game.panels.includes('PanelMain'));
    game.until(() => game.playtest.canTap(HOLE));
    expect(game.playtest.clashesOn('PanelMain')).toEqual([]);
    const events = vi.spyOn(game.inside.GameStatistics, 'statisCommonEvent');
    const holes = [...POINTED_AT];
    const strokes: string[] = [];
    followSigns(game, hasDone(game, 'ENTER_ROOM'), (sign) => {
      if ('stroke' in sign) strokes.push(sign.stroke);
      else if (sign.tap === HOLE) expectHoleOn(game, holes.shift()!);
    });
    expect([holes, strokes]).toEqual([[], ['TU_FEI_ZAO', 'SHUI_XI', 'CA_GAN', 'FU_MIAN_MO', 'SI_MIAN_MO']]);
    expect(events.mock.calls.map(([event]) => event).filter((event) => FUNNEL.includes(Number(event)))).toEqual(FUNNEL);
    expectNoLock(game, 'PanelRoom/cc_btnOk');

    const room = new Room(game);
    expect(room.worn).toEqual(['19011']);
    finishClient(game, room);
    game.waitFor('PanelItemGet');
    clearRewards(game);
    expect(game.count(FIRST_DRESS)).toBe(1);

    declineGem(game);
    game.run(3);
    game.tap('PanelFriends/cc_buttonOk');
    press(game, 'PanelPhone/cc_buttonClose');
    // The first client has completed a quest of the anniversary, and its reward waits on the hub.
    game.waitFor('PanelAnniversarySign1', 20);
    expectNoLock(game, 'PanelAnniversarySign1/cc_buttonReward');
    game.tap('PanelAnniversarySign1/cc_buttonReward');
    clearRewards(game);
    game.tap('PanelAnniversarySign1/cc_buttonClose');
    game.run(3);
    expect(doneQuests(game)).toEqual(['第一位客人', '护肤时间']);
    game.playtest.wish(ACCOMPANY_GAMES.SKINCARE);
    game.tap('PanelMain/cc_buttonPlay');
    game.waitFor('PanelInside', 20);
    game.until(() => readSign(game.playtest) !== null);
    game.tap('PanelGuide/cc_msgMask');
    startInShop(game);
    // Now the player hesitates before every stroke, until a finger shows it.
    for (const step of SKINCARE_STEPS) {
      if (!step.startsWith('SI_')) chooseTool(game);
      game.until(() => readSign(game.playtest) !== null);
      expect(readSign(game.playtest)).toEqual({ stroke: step });
      playStep(game, step);
    }
    waitForResult(game);
    // From the second game on, a prize is offered for an ad.
    clearRewards(game);
    expectNoLock(game, 'PanelOverCommon/cc_buttonOk');
    expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe('175');
  },
);

/** Copies what the finger shows until the step is done. */
function copyFinger(game: Game, step: SkincareStep, patience = 3) {
  const isRunning = () => game.playtest.skincareStep === step;
  for (let strokes = 0; isRunning() && strokes < patience; strokes++) game.drag(watchFinger(game), isRunning);
  expect(isRunning(), step).toBe(false);
}

test.each(SCREENS)('at %i by %i who copies the finger gets through her first skincare', async (...screen) => {
  const game = await Game.newPlayer({ ...NEW_PLAYER, screen });
  game.enterHub();
  for (const step of ['TU_FEI_ZAO', 'SHUI_XI', 'CA_GAN', 'FU_MIAN_MO', 'SI_MIAN_MO'] as const) {
    followSigns(game, () => game.playtest.skincareStep === step && game.find('PanelGuide/cc_moveFinger') !== null);
    copyFinger(game, step);
  }
  // At the result another finger taps on the button.
  game.waitFor('PanelOverCommon');
  const result = game.view<PanelBase3D>('PanelOverCommon');
  const finger = result.getEffect(FINGER_EFFECT, false)!;
  const { x, y } = game.inside.worldToScreen(result.cameraEffect, finger.transform.position);
  game.tapAt(x, y);
  game.until(() => !game.panels.includes('PanelOverCommon'));
});

test.each(SCREENS)('at %i by %i who copies the finger gets through all nine steps', async (...screen) => {
  const game = await Game.newPlayer({ ...NEW_PLAYER, screen });
  skipFirstRun(game);
  game.registry.mgrGuide.saveGuideStep('ENTER_SKINCARE', 0);
  game.enterHub();
  enterBath(game);
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) chooseTool(game);
    // Each acne mark needs three rubs, and the strokes do not pass every mark equally long.
    copyFinger(game, step, step === 'QU_DOU_YIN' ? 20 : 3);
  }
});

test('with a slow connection the fingers lead the player on, and no loading screen offers to turn back', async () => {
  const game = await enter();
  game.splitViews();
  game.setConnection((url) => ({ delay: url.endsWith('.json') ? 12 : 0 }));
  const offersBack = () => game.find('wayBack') !== null;
  followSigns(game, () => offersBack() || hasDone(game, 'ENTER_ROOM')());
  expect(offersBack()).toBe(false);
});

test('who skips the tutorial on her first hub finds the main quests there', async () => {
  const game = await enter();
  game.waitToTap('PanelGuide/cc_btnJump');
  for (let tap = 0; tap < 12; tap++) game.tap('PanelGuide/cc_btnJump');
  game.run(2);
  clearRewards(game);
  game.waitToTap('PanelMain/cc_buttonMainQuest');
});

test('the phone points at the client who gives a part, wherever she is in its list', async () => {
  const game = await Game.newPlayer(NEW_PLAYER);
  const { db, mgrGuide, mgrPanel } = game.registry;
  for (const index of [0, 1]) mgrGuide.saveGuideStep('ENTER_MAIN', index);
  mgrGuide.saveGuideStep('ENTER_PHONE', 0);
  game.enterHub();
  const parts = db.get_level_db_arr().filter(({ itemId }) => db.get_item_db(itemId)?.type === ITEM_TYPE.wear);
  expect(parts).not.toEqual([]);
  for (const { itemId } of parts) {
    mgrPanel.openPanel('PanelPhone', { partId: itemId });
    game.waitToTap(HOLE);
    expectHoleOn(game, 'PanelPhone.buttonPart');
    game.tap(HOLE);
    expect(mgrGuide.isGuiding).toBe(false);
    game.playtest.close('PanelPhone');
    game.run(1);
  }
});

test('wherever the player stops, the next start leaves no lock behind', async () => {
  let game = await enter();
  /** The player closes the game; the progress is saved within a second. */
  const restart = async (seconds?: number) => {
    game.run(2);
    game = await enter(game, seconds);
    // After a long absence the doll sleeps, and a finger shows how to wake her.
    if (!game.find('PanelMain/cc_nodeSleep')) return;
    wakeDoll(game);
  };
  const openPhone = () => {
    expectNoLock(game, 'PanelMain/cc_buttonEntrust');
    game.tap('PanelMain/cc_buttonEntrust');
    game.waitFor('PanelPhone');
  };
  const openTalk = () => {
    openPhone();
    expectNoLock(game, 'PanelPhone/cc_buttonYes');
    game.tap('PanelPhone/cc_buttonYes');
    game.waitFor('PanelTalk');
  };

  // At the first finger, and in the middle of the skincare. The player stays away overnight.
  await restart(DAY);
  followSigns(game, () => game.playtest.skincareStep === 'CA_GAN');
  await restart(DAY);
  followSigns(game, hasDone(game, 'ENTER_MAIN', 1));

  // On the phone, in the talk, and in the middle of the makeup.
  await restart();
  openPhone();
  followSigns(game, hasDone(game, 'ENTER_PHONE'));
  await restart();
  openTalk();
  followSigns(game, () => game.registry.mgrGuide.getRegisterNode('PanelRoom.part19011') !== null);
  await restart();
  openTalk();
  expectNoLock(game, 'PanelTalk/cc_buttonStart');
  game.tap('PanelTalk/cc_buttonStart');
  followSigns(game, hasDone(game, 'ENTER_ROOM'));
  expectNoLock(game, 'PanelRoom/cc_btnOk');

  // The unfinished skincare is shown again from its start, and its guide ends with it.
  await restart();
  game.openSample('PanelSkincare');
  followSigns(game, () => !game.inside._G.isGuiding);
  game.run(4);
  expect([game.inside._G.isGuiding, game.playtest.isOpen('PanelGuide')]).toEqual([false, false]);
});

test('what she has put on her first client is still there when the page closes after the lesson', async () => {
  const game = await Game.newPlayer(NEW_PLAYER);
  for (const index of [0, 1]) game.registry.mgrGuide.saveGuideStep('ENTER_MAIN', index);
  game.enterHub();
  const openPhone = (on: Game) => {
    on.tap('PanelMain/cc_buttonEntrust');
    on.waitFor('PanelPhone');
  };
  openPhone(game);
  followSigns(game, hasDone(game, 'ENTER_ROOM'));
  const chosen = new Room(game).worn;
  expect(chosen).toEqual(['19011']);
  game.run(2);

  const later = await enter(game);
  openPhone(later);
  const room = acceptClient(later);
  const worn = Array.from({ length: room.listCount }, (_, list) => {
    room.openList(list);
    return room.worn;
  });
  expect(worn.flat()).toEqual(expect.arrayContaining(chosen));
});

test('a player who stops at the result of her first skincare need not learn it again', async () => {
  const game = await enter();
  followSigns(game, () => game.playtest.isOpen('PanelOverCommon'));
  game.run(2);
  const later = await enter(game);
  expect(hasDone(later, 'ENTER_SKINCARE')()).toBe(true);
});

test('with late files, and with taps and swipes all over the screen, the player still finishes', async () => {
  const connection = (url: string) => ({ delay: url.includes('PanelGuide') ? 6 : 0.2 });
  const game = await Game.newPlayer({ ...NEW_PLAYER, connection });
  game.enterHub();
  const { width, height } = game.stage;
  let count = 0;
  /** Steps of the golden ratio spread the places evenly. */
  const anyPlace = () => {
    count += 1;
    return { x: ((count * 0.618) % 1) * width, y: ((count * 0.271) % 1) * height };
  };
  const isDone = hasDone(game, 'ENTER_ROOM');
  for (let turn = 0; !isDone(); turn++) {
    expect(turn, `these are open: ${game.panels}`).toBeLessThan(40);
    for (let move = 0; move < 8 && game.inside._G.isGuiding; move++) {
      const { x, y } = anyPlace();
      game.tapAt(x, y);
      game.tapAt(x, y);
      if (game.inside._G.isGuiding) game.swipe(anyPlace(), anyPlace());
    }
    let hasActed = false;
    followSigns(
      game,
      () => hasActed || isDone(),
      () => {
        hasActed = true;
      },
    );
  }
});

test('later, a finger shows the stroke to a player who hesitates for two seconds', async () => {
  const game = await Game.newPlayer(NEW_PLAYER);
  const { mgrGuide } = game.registry;
  skipFirstRun(game);
  mgrGuide.saveGuideStep('ENTER_SKINCARE', 0);
  game.enterHub();
  game.openSample('PanelSkincare');
  const events = vi.spyOn(game.inside.GameStatistics, 'statisCommonEvent');
  chooseTool(game);
  expect(readSign(game.playtest)).toBeNull();
  game.run(1.2);
  expect(readSign(game.playtest)).toEqual({ stroke: 'TU_FEI_ZAO' });
  playStep(game, 'TU_FEI_ZAO');
  expect(mgrGuide.isGuiding).toBe(false);

  // Leaving ends the hint too. A hint is not a tutorial: it makes no tool free, and does not keep a step from being
  // counted.
  const diamonds = game.count(CURRENCY.diamond);
  chooseTool(game, 'diamonds');
  expect(game.count(CURRENCY.diamond)).toBe(diamonds - 5);
  game.tap('PanelSkincare/cc_buttonClose');
  expectNoLock(game, 'PanelMain/cc_buttonEntrust');
  const counted = events.mock.calls.map((call) => call.join(':'));
  expect(counted).toEqual(expect.arrayContaining(['2207:0', '2207:1', '2208:0', '2208:2']));
});
