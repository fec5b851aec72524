import { expect, test, vi } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PanelName } from '../../src/contracts/panels';
import { replaceMembers } from '../../src/core/testing';
import { ROLEIDX_NAME_MAP } from '../../src/data/constants/collectIds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Label } from '../../src/platform';
import { OPT_TYPE } from '../../src/room/skincare/steps';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { SKINCARE_STEPS, TOOL_BUTTON } from '../skincareStrokes';
import { answerNativeAd, NATIVE_AD, requestsAt } from './channel';
import { Game } from './Game';
import { press } from './presses';
import {
  beginDailyQuest,
  clearRewards,
  enterHub,
  finishTutorial,
  holdChannel,
  startInShop,
  tapTwice,
  watchPurse,
  watchTips,
} from './services';
import { chooseTool, enterBath, playStep, playSteps } from './skincarePlay';
import { Child, wildTaps } from './wildTaps';

const SKINCARE_QUEST = '1802';
const MOOD = '1020';
const TOOL = 'PanelSkincare/cc_itemIcon';
/** Each play offers a key to a character, also to a player who has skipped the tutorial. */
const KEY_DECLINED = 'PanelCollectOverRole/cc_buttonClose';

async function enterSkincare(prepare?: (game: Game) => void) {
  const game = await enterHub();
  prepare?.(game);
  enterBath(game);
  return game;
}
function waitForHub(game: Game) {
  game.until(() => game.panels.includes('PanelMain') && !game.playtest.isOpen('PanelSkincare'), 20);
  game.run(5);
}

const dollIn = (game: Game) => game.view<{ doll: { avatar: RoleAvatar } }>('PanelSkincare').doll.avatar;

/** The names of the models on the doll's face, each with its count. */
function onHerFace(game: Game) {
  const { baseFace } = dollIn(game);
  const counts: Record<string, number> = {};
  const visit = (node: typeof baseFace.node) => {
    if (node.getChildByName('card')) counts[node.name] = (counts[node.name] ?? 0) + 1;
    node.children.forEach(visit);
  };
  visit(baseFace.node);
  return counts;
}

test('on a slow connection, no tool shows the picture of the step before', async () => {
  const game = await enterSkincare();
  chooseTool(game);
  game.setConnection(() => ({ delay: 3 }));
  playStep(game, 'TU_FEI_ZAO');
  game.until(() => game.find(TOOL_BUTTON.free) !== null);
  const picture = game.find(`${TOOL_BUTTON.free}/cc_toolIcon`)?.texture?.url;
  const tool = Object.values(game.inside.db.get_item_db_map()).find(({ icon }) => icon === picture);
  expect(tool?.gid).not.toBe(OPT_TYPE.TU_FEI_ZAO);
});

test('no tool pops up without its picture', async () => {
  const game = await enterHub();
  game.setConnection(() => ({ delay: 0.5 }));
  game.playtest.open('PanelSkincare');
  const empty = new Set<string>();
  game.inside.timer.frameLoop(1, {}, () => {
    for (const path of Object.values(TOOL_BUTTON)) {
      const picture = game.find(`${path}/cc_toolIcon`);
      if (picture && !picture.texture?.url) empty.add(`${path} before ${game.playtest.skincareStep}`);
    }
  });
  playSteps(game, SKINCARE_STEPS);
  expect([...empty]).toEqual([]);
});

test('strip and mask can be put on although the connection has broken', async () => {
  const game = await enterSkincare();
  playSteps(game, SKINCARE_STEPS.slice(0, 3));
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  playSteps(game, ['HEI_TOU_TIE', 'SI_HEI_TOU_TIE', 'FU_MIAN_MO']);
});

test('the tools of the next step pop up on the screen, not half outside', async () => {
  const game = await enterSkincare();
  chooseTool(game);
  playStep(game, 'TU_FEI_ZAO');
  const edges: number[] = [];
  for (let frame = 0; frame < 60; frame++) {
    game.run(1 / 60);
    const tool = game.find(TOOL_BUTTON.free);
    if (tool) edges.push(tool.localToGlobal({ x: 0, y: 0 }).x);
  }
  expect(Math.min(...edges)).toBeGreaterThan(0);
});

test('the main quest leads through all nine steps to its reward, which is still there after a restart', async () => {
  const game = await enterHub();
  const { mQuest } = game.inside.models;
  mQuest.finishQuest('1801');
  game.tap('PanelMain/cc_buttonMainQuest');
  clearRewards(game);
  expect(game.textOf('PanelMain/cc_mainQuestTitle')).toBe('护肤时间');
  const gained = watchPurse(game);
  const gamesLeft = game.registry.mgrAccompany.getGameCount();
  game.tap('PanelMain/cc_buttonMainQuest');
  startInShop(game);
  game.waitFor('PanelSkincare', 20);
  expect(onHerFace(game)).toEqual({ mark: 3, hair: 12 });

  const isQuestDone = beginDailyQuest(game, '8101');
  playSteps(game, ['TU_FEI_ZAO']);
  expect(onHerFace(game).foam).toBeGreaterThanOrEqual(20);
  expect(gained().coins).toBe(25);
  playSteps(game, SKINCARE_STEPS.slice(1));
  expect(Object.keys(onHerFace(game))).not.toEqual(expect.arrayContaining([expect.stringMatching(/foam|hair/)]));

  game.waitFor('PanelOverCommon');
  expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe('175');
  expect(game.textOf('PanelOverCommon/cc_titleLabel')).toBe('太棒了！你真厉害！');
  expect([game.registry.mgrSkincare.skincareScore, isQuestDone()]).toEqual([47, true]);
  tapTwice(game, 'PanelOverCommon/cc_buttonOk');
  press(game, KEY_DECLINED);
  waitForHub(game);
  expect(gained()).toEqual({ coins: 175, diamonds: 0 });

  const later = await enterHub(game, 5);
  expect(later.count(CURRENCY.coin)).toBe(game.count(CURRENCY.coin));
  expect(later.registry.mgrAccompany.getGameCount()).toBe(gamesLeft - 1);
  expect(later.inside.models.mQuest.isCommitable(SKINCARE_QUEST)).toBe(true);
});

test('she takes off her gloves, wings and jewels before her bath', async () => {
  const game = await enterSkincare((hub) => hub.registry.mgrGame.setContractRole(ROLEIDX_NAME_MAP.NH));
  const { gloves, wings, earrings, necklace } = PART_TYPE;
  const { partsWear } = game.registry.mgrPart;
  const inBath = dollIn(game).getWearParts();
  expect([gloves, wings, earrings, necklace].filter((type) => inBath[type] === partsWear[type])).toEqual([]);
});

test('paid tools multiply the coins, three times in a play, even with late files', async () => {
  const game = await enterSkincare((hub) => {
    hub.setCount(CURRENCY.diamond, 12);
    hub.setCount(MOOD, 0);
    hub.setConnection(() => ({ delay: 0.3 }));
  });
  const gained = watchPurse(game);
  const tipOf = (kind: keyof typeof TOOL_BUTTON) => game.textOf(`${TOOL_BUTTON[kind]}/cc_labelTip`);
  expect(game.find(`${TOOL_BUTTON.free}/cc_labelTip`)).toBeNull();
  expect([tipOf('diamonds'), tipOf('ad')]).toEqual(['2倍奖励', '3倍奖励']);
  tapTwice(game, TOOL_BUTTON.diamonds);
  game.run(1);
  playStep(game, 'TU_FEI_ZAO');
  playSteps(game, ['SHUI_XI'], { SHUI_XI: 'ad' });
  expect(tipOf('diamonds')).toBe('12倍奖励');
  playSteps(game, ['CA_GAN'], { CA_GAN: 'diamonds' });
  expect(gained()).toEqual({ coins: 25 * (2 + 6 + 12), diamonds: -10 });
  expect([game.find(TOOL_BUTTON.diamonds), game.find(TOOL_BUTTON.ad)]).toEqual([null, null]);

  playSteps(game, SKINCARE_STEPS.slice(3));
  game.waitFor('PanelOverCommon');
  expect(game.registry.mgrSkincare.skincareScore).toBe(51);
  expect(game.count(MOOD)).toBe(Math.trunc(game.registry.mgrGame.curRoleUpDb!.xinQingAddition! / 2));
});

test('no tool is chosen without its price, and a finger without the tool does nothing', async () => {
  const game = await enterSkincare((hub) => hub.setCount(CURRENCY.diamond, 4));
  const tips = watchTips(game);
  game.tap(TOOL);
  expect([tips, game.panels.at(-1)]).toEqual([['请选择一个道具'], 'PanelSkincare']);
  game.tap(TOOL_BUTTON.diamonds);
  game.run(1);
  game.playtest.close('PanelDiamondGift');
  expect([game.count(CURRENCY.diamond), game.registry.mgrSkincare.curCoinsCount]).toEqual([4, 0]);

  chooseTool(game);
  game.swipe({ x: 150, y: 430 }, { x: 430, y: 430 });
  expect(onHerFace(game).foam).toBeUndefined();

  playStep(game, 'TU_FEI_ZAO');
  playSteps(game, ['SHUI_XI', 'CA_GAN', 'HEI_TOU_TIE']);
  // The strip needs 190 pixels, and moves to the right undo some of them.
  game.swipe({ x: 350, y: 500 }, { x: 200, y: 500 });
  game.swipe({ x: 100, y: 500 }, { x: 500, y: 500 });
  game.swipe({ x: 350, y: 500 }, { x: 200, y: 500 });
  expect(game.playtest.skincareStep).toBe('SI_HEI_TOU_TIE');
  game.swipe({ x: 350, y: 500 }, { x: 280, y: 500 });
  expect(game.playtest.skincareStep).toBe('FU_MIAN_MO');
});

test('drying ends at once if the rinse has left no drops', async () => {
  const game = await enterSkincare();
  // Only the nodes of the spots are left, and these take no water.
  game.inside.OperateBase.FACE_ATTACH_NODE.length = 3;
  playSteps(game, ['TU_FEI_ZAO', 'SHUI_XI']);
  expect(onHerFace(game).water).toBeUndefined();
  chooseTool(game);
  const tool = game.placeOf(game.find(TOOL)!)!;
  game.swipe(tool, { x: tool.x - 20, y: tool.y });
  expect(game.playtest.skincareStep).toBe('HEI_TOU_TIE');
});

test('a player who leaves early keeps the coins of finished steps, and finds a clean face the next time', async () => {
  const game = await enterSkincare();
  const gained = watchPurse(game);
  playSteps(game, ['TU_FEI_ZAO']);
  chooseTool(game);
  tapTwice(game, 'PanelSkincare/cc_buttonClose');
  waitForHub(game);
  expect(gained().coins).toBe(25);
  expect(game.panels).toEqual(['PanelMain']);

  enterBath(game);
  expect(onHerFace(game)).toEqual({ mark: 3, hair: 12 });
  playSteps(game, SKINCARE_STEPS);
  game.waitFor('PanelOverCommon');
  expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe('175');
});

test('a player who leaves early keeps what was paid for or done', async () => {
  const game = await enterSkincare((hub) => hub.setCount(CURRENCY.diamond, 5));
  const gained = watchPurse(game);
  chooseTool(game, 'diamonds');
  game.tap('PanelSkincare/cc_buttonClose');
  waitForHub(game);
  expect(gained()).toEqual({ coins: 50, diamonds: -5 });

  enterBath(game);
  const gamesLeft = game.registry.mgrAccompany.getGameCount();
  playSteps(game, SKINCARE_STEPS);
  game.tap('PanelSkincare/cc_buttonClose');
  waitForHub(game);
  expect(game.registry.mgrAccompany.getGameCount()).toBe(gamesLeft - 1);
});

/** The player lacks the experience of one game for the next level. */
const nearlyThere = (game: Game) => game.give(CURRENCY.experience, 5);
/** Watches the dance for a new level and closes its present, while nothing else covers the screen. */
function seeNewLevel(game: Game, screen: PanelName) {
  game.until(() => game.playtest.isOpen('PanelRoleLvupShow'));
  for (const [panel, button] of [
    ['PanelRoleLvup', 'cc_buttonOk'],
    ['PanelItemGet', 'cc_buttonClose'],
  ] as const) {
    game.waitFor(panel);
    expect(game.panels).toEqual([screen, panel]);
    game.tap(`${panel}/${button}`);
  }
}

test('the doll dances for a new level, then comes the result, and a prize is offered', async () => {
  const game = await enterSkincare((hub) => {
    nearlyThere(hub);
    // The prize of an earlier game has not been offered yet.
    hub.registry.mgrAccompany.randomNextGame();
    hub.registry.mgrAdv.checkActive = () => true;
  });
  playSteps(game, SKINCARE_STEPS);
  seeNewLevel(game, 'PanelSkincare');
  game.waitFor('PanelOverCommon');
  game.run(4);
  expect(game.panels).toEqual(['PanelSkincare', 'PanelOverCommon']);
  game.tap('PanelOverCommon/cc_buttonClose');
  press(game, KEY_DECLINED);
  game.waitFor('PanelAccompanyPartAdv', 20);
});

test('a player who goes home before the result is greeted there after the dance for the new level', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.enterHub();
  new Child(game, Math.random).goHome();
  nearlyThere(game);
  enterBath(game);
  const [quest] = game.registry.mgrDailyQuest.getCurQuests();
  game.inside.models.mQuest.finishQuest(quest!);
  playSteps(game, SKINCARE_STEPS);
  game.tap('PanelSkincare/cc_buttonClose');
  seeNewLevel(game, 'PanelMain');
  press(game, KEY_DECLINED);
  // The player has seen the garden before, and has completed a quest of the day since.
  game.waitFor('PanelQuest');
});

test('an ad that ends after another tool was taken still pays its coins', async () => {
  const game = await enterSkincare();
  const gained = watchPurse(game);
  const answerLater = holdChannel(game);
  game.tap(TOOL_BUTTON.ad);
  chooseTool(game);
  expect(gained().coins).toBe(0);
  answerLater();
  game.run(1);
  expect(gained().coins).toBe(75);
});

test('a guided play is short and free, and tells the guide when it ends, even after the tutorial', async () => {
  const keys: string[] = [];
  const game = await enterSkincare((hub) => {
    finishTutorial(hub);
    replaceMembers(hub.registry.mgrGuide, { isGuiding: true, sendMsgKey: (key) => keys.push(key) });
  });
  const gained = watchPurse(game);
  expect(onHerFace(game)).toEqual({});
  playSteps(game, ['TU_FEI_ZAO', 'SHUI_XI', 'CA_GAN', 'FU_MIAN_MO', 'SI_MIAN_MO'], { SHUI_XI: 'diamonds' });
  game.waitFor('PanelOverCommon');
  expect(gained()).toEqual({ coins: 100, diamonds: 0 });
  expect(keys).not.toContain('SKINCARE_OVER');
  game.tap('PanelOverCommon/cc_buttonOk');
  game.run(1);
  expect(keys).toEqual(
    expect.arrayContaining(['SKINCARE_ITEM_REG', 'TOUCH_DOWN_BRUSH', 'SKINCARE_OVER', 'COMM_OVER_CLOSE']),
  );
});

test('the mood of a play follows its score, and stops at the maximum', async () => {
  const game = await enterHub();
  const { mgrSkincare, mgrGame, mgrAccompany } = game.registry;
  mgrAccompany.randomNextGame = () => {};
  // The level stays the same, although each play gives experience.
  Object.defineProperty(mgrGame, 'curRoleUpDb', { value: { xinQingAddition: 7, xinQingMax: 100 } });
  const cases = [
    { score: 49, mood: 0, gain: 0 },
    { score: 50, mood: 0, gain: 3 },
    { score: 149, mood: 0, gain: 5 },
    { score: 150, mood: 0, gain: 7 },
    { score: 150, mood: 99, gain: 1 },
    { score: 150, mood: 120, gain: 0 },
  ];
  for (const { score, mood, gain } of cases) {
    game.setCount(MOOD, mood);
    mgrSkincare.skincareScore = score;
    expect([score, mgrSkincare.finishSkincare(), game.count(MOOD)]).toEqual([score, gain, mood + gain]);
  }
});

test('if its egg is open, a butterfly circles the doll and can be caught once', async () => {
  const game = await enterSkincare((hub) => {
    hub.registry.mgrColorEggs.isEnable = () => true;
  });
  const commits: string[] = [];
  game.inside.models.mGoal.commit = (action) => void commits.push(action);
  const panel = game.registry.mgrPanel.findViewByName('PanelSkincare');
  const { butterfly, camera } = Reflect.get(panel!, '_owned').find((thing: object) => 'butterfly' in thing);
  const seenAt = () => game.inside.worldToScreen(camera, butterfly.transform.position);
  // It flies past the left side of the screen, where there is no button.
  game.until(() => Math.abs(seenAt().x - 100) < 80 && Math.abs(seenAt().y - 480) < 300, 16);
  const before = seenAt();
  for (let second = 0; second < 15; second++) {
    game.run(1);
    expect(Math.abs(seenAt().x - game.stage.width / 2)).toBeLessThan(game.stage.width / 2);
    expect(Math.abs(seenAt().y - game.stage.height / 2)).toBeLessThan(game.stage.height / 2);
  }
  const { x, y } = seenAt();
  expect(Math.hypot(x - before.x, y - before.y)).toBeLessThan(10);

  game.tapAt(x + 130, y);
  expect(commits).toEqual([]);
  game.tapAt(x, y);
  game.tapAt(x, y);
  expect(commits).toEqual(['EGG_CLICK_BUTTERFLY']);
  game.waitFor('PanelDialog');
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain('彩蛋');
});

test('the common result shows coins and rewards, adds neither, and praises according to the coins', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  const cases = [
    { coins: 12.5, shown: '13', title: '就差一点了，加油！' },
    { coins: 99, shown: '99', title: '不错不错，继续努力！' },
    { coins: 149, shown: '149', title: '再加把劲就完美了！' },
  ];
  for (const { coins, shown, title } of cases) {
    const fOnClose = vi.fn();
    game.openPanel('PanelOverCommon', { coins, items: [{ itemId: CURRENCY.diamond, count: 3 }], fOnClose });
    expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe(shown);
    expect(game.textOf('PanelOverCommon/cc_titleLabel')).toBe(title);
    const cards = game.find('PanelOverCommon/cc_awardList')!.children.filter(({ visible }) => visible);
    expect(cards.map((card) => (card.getChildByName('count') as Label).text)).toEqual(['x3']);

    tapTwice(game, 'PanelOverCommon/cc_buttonOk');
    game.run(1);
    expect(fOnClose).toHaveBeenCalledOnce();
  }
  expect(gained()).toEqual({ coins: 0, diamonds: 0 });

  game.openPanel('PanelOverCommon');
  expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe('100');
  game.inside._G.sendMsg('SDK_SHARE_SUC');
  game.run(1);
  expect(game.panels).not.toContain('PanelOverCommon');
});

test('an online parameter shows a native ad in the result, and it disappears with the result', async () => {
  const channel = handInTestChannel({}, { ad_embedded_ratios: '0;100;0' });
  const game = await enterHub();
  game.openSample('PanelOverCommon');
  answerNativeAd(channel, 'emb_over_common', NATIVE_AD);
  game.run(1);
  expect(game.textOf('PanelOverCommon/cc_advNode/title')).toBe(NATIVE_AD.title);

  game.tap('PanelOverCommon/cc_buttonOk');
  game.run(2);
  expect(requestsAt(channel, 'emb_over_common', '/c/closeAdv')).not.toEqual([]);
});

wildTaps('PanelSkincare');
