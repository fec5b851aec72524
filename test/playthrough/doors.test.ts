/** Every way into a feature leads to its screen, and from there a child finds home: one quick look at each. */
import { expect, test, vi } from 'vitest';
import { namesOf } from '../../content/pipeline/namesOf';
import { isPart } from '../../src/avatar/parts/outfits';
import type { PanelName } from '../../src/contracts/panels';
import type { CharacterIdx } from '../../src/data/constants/CHARACTERS';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { isCharacter } from '../../src/data/tables/characters';
import type { ButtonName } from '../../src/hub/main/HubView';
import { JUMP_PANEL, type QuestGuideId } from '../../src/tables/codes';
import { todaysShare } from '../today';
import { freeMemory } from './Game';
import { ALONE, type JumpName, OVER, SHUT } from './jumps';
import { OneGame } from './OneGame';
import { clearRewards, mainQuestsOf, switchedOn, tapInSettingBox } from './services';

const one = new OneGame();

// The jumps.

/** A level of these stories starts with a talk, or directly in the makeup room. */
const STORIES: readonly JumpName[] = ['TIAO_WEN_DIE', 'CANDY_BOX'];
const isStory = (panel: string) => /^Panel(Talk|Room)$/.test(panel);

function jump(name: JumpName) {
  const before = one.game.panels;
  one.game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL[name]);
  const open = one.settle(6);
  const shut = SHUT[name];
  const over = OVER[name];
  const alone = ALONE[name];
  if (shut) expect(before.includes('PanelDialog') || one.game.textOf('PanelDialog/cc_descLabel') === shut).toBe(true);
  // Offers and stories may follow, or dialogs may still be open from before.
  else if (over) expect(open).toEqual(expect.arrayContaining([before[0], ...over]));
  else if (alone) expect(open.slice(0, alone.length)).toEqual(alone);
  else expect([STORIES.includes(name), open.some(isStory)]).toEqual([true, true]);
}
const jumps = namesOf(JUMP_PANEL);

// On one day a jump starts from the hub, on the next from another screen. The stories are next to each other in the
// list, and no way leads from one to the other.
const pairs = jumps.map((name, index) => ({ name, next: jumps[(index + 2) % jumps.length]! }));

test.each(todaysShare(pairs, 2))('jump $name, and from there $next', ({ name, next }) => {
  jump(name);
  jump(next);
  one.goHome();
});

test('no quest leads to a closed game', () => {
  const shut: readonly number[] = Object.keys(SHUT).map((name) => JUMP_PANEL[name as JumpName]);
  const quests = Object.values(one.game.registry.db.get_quest_db_map());
  expect(quests.filter((quest) => shut.includes(quest.jump ?? 0)).map(({ id }) => id)).toEqual([]);
});

// The buttons of the hub.

/** Changes online parameters, of which the hub learns at once. */
function changeParameters(parameters: object) {
  Object.assign(one.game.registry.db.cop, parameters);
  one.game.inside._G.sendMsg('SDK_COP_CHANGED');
}

interface Button {
  readonly leadsTo: PanelName;
  /** The online parameters for a button that a plain page does not have. */
  readonly needs?: Readonly<Record<string, unknown>>;
}
const ofList = (name: Parameters<typeof switchedOn>[0]) => ({ some_function: switchedOn(name) });

/** These lead to no panel, or not by a single tap. */
type Other =
  | (typeof REQUESTS)[number][0]
  | 'buttonSettingBox'
  | 'buttonPlay'
  | 'buttonFashionShow'
  | 'buttonFind'
  | 'buttonInstall'
  | 'buttonSubscribe'
  | 'buttonShopLvup';
const BUTTONS: Readonly<Record<Exclude<ButtonName, Other>, Button>> = {
  buttonDaily: { leadsTo: 'PanelQuest' },
  buttonBox: { leadsTo: 'PanelMangHe' },
  buttonMakeClothes: { leadsTo: 'PanelMakingClothes' },
  buttonFashionSkating: { leadsTo: 'PanelSkatingPreview' },
  buttonShoe: { leadsTo: 'PanelShoe' },
  buttonDanceWithMe: { leadsTo: 'PanelDanceWithMe' },
  buttonHotPlay: { leadsTo: 'PanelHotPlay' },
  buttonFollow: { leadsTo: 'PanelFollow', needs: { isSupportFollowOfficialAccount: true, b_open_follow: 1 } },
  buttonTheater: { leadsTo: 'PanelTheater', needs: { b_open_theater: 1 } },
  buttonJumpGame: { leadsTo: 'PanelTryGame', needs: ofList('b_more_game_jili') },
  buttonMoreGame: { leadsTo: 'PanelMoreGame', needs: ofList('b_more_game_list') },
  buttonCompenstateKS: { leadsTo: 'PanelCompensateKS', needs: { b_open_compensate: 1 } },
  buttonLaunchReward: { leadsTo: 'PanelLaunchReward', needs: { isSupportLaunchReward: true } },
  buttonShareReward: { leadsTo: 'PanelShareReward', needs: { isShareEnabled: true, ...ofList('b_share_reward') } },
  buttonFeedSubscribe: { leadsTo: 'PanelFeedSubscribe', needs: { isSupportChannelFeedSubscribe: true } },
  buttonSetting: { leadsTo: 'PanelSetting' },
  buttonSign: { leadsTo: 'PanelSign' },
  buttonShop: { leadsTo: 'PanelShop' },
  buttonKefu: { leadsTo: 'PanelSetting', needs: { s_kefu_text: 'QQ 123' } },
  buttonHotActivity: { leadsTo: 'PanelHotActivity' },
  buttonSwitchRole: { leadsTo: 'PanelContract' },
  buttonRoleHouse: { leadsTo: 'PanelRoleHouseMap' },
  buttonClassRoom: { leadsTo: 'PanelClassRoom' },
  // The first main quest is a commission.
  buttonMainQuest: { leadsTo: 'PanelPhone' },
  buttonRoleTest: { leadsTo: 'PanelRoleTestPreview' },
  buttonCardFighting: { leadsTo: 'PanelCardMain' },
  buttonFree: { leadsTo: 'PanelRoom' },
  buttonSuit: { leadsTo: 'PanelCollectMain' },
  buttonEntrust: { leadsTo: 'PanelPhone' },
};
const IN_SETTING_BOX = /^button(Setting|Sign|Shop|Kefu)$/;

test.each(Object.entries(BUTTONS))('%s of the hub', (name, { leadsTo, needs = {} }) => {
  const { game } = one;
  const before = { ...game.registry.db.cop };
  changeParameters(needs);
  game.run(1);
  if (IN_SETTING_BOX.test(name)) tapInSettingBox(game, name);
  else game.tap(`PanelMain/cc_${name}`);
  expect(one.settle()).toContain(leadsTo);
  changeParameters(before);
  one.goHome();
  if (IN_SETTING_BOX.test(name)) game.tap('PanelMain/cc_buttonSettingBox');
});

const QUEST_SCREENS: Readonly<Record<QuestGuideId, RegExp>> = {
  QUEST_GOTO_IN: /PanelInside|PanelOutside/,
  QUEST_GOTO_OUT: /PanelInside|PanelOutside/,
  QUEST_GOTO_MOHE: /PanelMangHe/,
  QUEST_GOTO_DREAM: /PanelDialog/,
  QUEST_GOTO_WEITUO: /PanelPhone/,
  QUEST_GOTO_CAT_SHOP: /PanelShopLvup/,
  QUEST_GOTO_SZZ: /PanelSzz/,
  QUEST_GOTO_SKINCARE: /PanelSkincare/,
  QUEST_GOTO_PVP: /PanelPvp/,
  QUEST_GOTO_SHOP_PART: /PanelShopPart/,
  QUEST_GOTO_SUIT: /PanelCollectMain/,
  QUEST_GOTO_HOUSE: /PanelRoleHouseMap/,
  QUEST_GOTO_PUZZLE: /PanelRoleHouseStageSelect/,
};

test('each main quest leads to the place where it is done, and is followed by the next', async () => {
  const { game } = one;
  const { mQuest } = game.inside.models;
  // The doll wants to play in the street instead.
  game.playtest.wish(ACCOMPANY_GAMES.LAJI);
  const quests = mainQuestsOf(game);
  const wrong: unknown[] = [];
  for (const { id, name, guideId } of quests) {
    game.until(() => game.textOf('PanelMain/cc_mainQuestTitle') === name);
    game.tap('PanelMain/cc_buttonMainQuest');
    const screens = one.settle();
    if (!screens.some((panel) => QUEST_SCREENS[guideId!].test(panel))) wrong.push([name, ...screens]);
    one.goHome();
    mQuest.finishQuest(id);
    game.tap('PanelMain/cc_buttonMainQuest');
    clearRewards(game);
    await freeMemory();
  }
  expect(wrong).toEqual([]);
});

/** These buttons request something from the channel. */
const REQUESTS = [
  [
    'buttonMoreGameBox',
    '/c/openChannelMoreGameBox',
    { isSupportChannelMoreGameBox: true, ...ofList('b_more_game_box') },
  ],
  ['buttonCvMoreGame', '/c/openCvMoreGame', { isCVMoreGame: true }],
  ['buttonMoreWonderful', '/c/jumpLeisureSubject', { isJumpLeisureEnabled: true }],
  ['buttonChannelMoreGame', '/c/showChannelMoreGame', { isSupportChannelMoreGame: true }],
  ['buttonAdvanced', '/c/openAdvancedSetting', { b_advanced_setting_main: 1 }],
] as const;

test('the buttons of the channel reach it', () => {
  const { game } = one;
  const { db, SDKBridge } = game.registry;
  const before = { ...db.cop };
  const send = vi.spyOn(SDKBridge, 'sendToSdk').mockImplementation(() => {});
  for (const [name, request, needs] of REQUESTS) {
    changeParameters({ ...before, ...needs });
    game.run(1);
    send.mockClear();
    game.tap(`PanelMain/cc_${name}`);
    expect(send.mock.calls.map(([command]) => command)).toContain(request);
  }
  send.mockRestore();
  changeParameters(before);
  one.goHome();
});

// Where parts, characters, pets and staves are won.

/** The screens of the sources, by the texts of their buttons. All others are contracts, which lead to a character. */
const SOURCES: Readonly<Record<string, PanelName>> = {
  魔盒获取: 'PanelMangHe',
  周赛获取: 'PanelSzz',
  竞技获取: 'PanelPvp',
  签到获取: 'PanelSign',
  委托获取: 'PanelPhone',
  猫咪店获取: 'PanelShopLvup',
  分享录屏获取: 'PanelVideoRankShare',
  神秘舞会获取: 'PanelDanceDraw',
  彩蛋墙获取: 'PanelClassColorEggs',
  购物: 'PanelShopPart',
  套装礼包: 'PanelPartLotteryProgress',
  每日任务转盘: 'PanelQuest',
  女王阴谋: 'PanelClassQueenMain',
  食堂值日: 'PanelCanteen',
  仙子手工: 'PanelMakingClothes',
  跳糕糕1期: 'PanelDouFuLevel',
  跳糕糕2期: 'PanelDouFuLevelPZ',
  仙子侦探2: 'PanelRoleHouseStageSelect2',
  桐眸试炼: 'PanelSelectPartGamePreview',
  最美女神: 'PanelFashionShowMain',
  陪伴获取: 'PanelInside',
  美甲小店: 'PanelManicureShop',
  互动美甲: 'PanelManicurePreview',
  免费获取: 'PanelItemGet',
  滑冰获取: 'PanelSkatingStage',
  与我共舞: 'PanelDanceWithMe',
  缘分祈福: 'PanelRoleTest',
  星座祈福: 'PanelConstellationTestBook',
  火契约: 'PanelContract',
  水契约: 'PanelContract',
  梦境祈福: 'PanelDreamTest',
  收集屋获取: 'PanelCollectStaffDetail',
};

test('every part has a source with a name, and each source leads there', async () => {
  const { game } = one;
  const { db, PartGetter } = game.registry;
  game.playtest.setParameters(ofList('b_record_video'));
  const parts = Object.values(db.get_item_db_map()).filter(isPart);
  const missing = parts.map(({ id }) => id).filter((id) => game.count(id) === 0);
  const bySource = new Map(missing.map((id) => [PartGetter.getPartJumpType(id), id]));
  expect(bySource.get(-1)).toBeUndefined();
  expect(bySource.size).toBeGreaterThan(40);
  const wrong: unknown[] = [];
  for (const partId of bySource.values()) {
    game.openPanel('PanelPartInfo', { partId });
    const label = game.textOf('PanelPartInfo/cc_getLabel');
    game.tap('PanelPartInfo/cc_buttonGet');
    one.settle();
    if (game.panels.at(-1) === 'PanelDialog') {
      game.tap('PanelDialog/cc_buttonYes');
      one.settle();
    }
    const screen = SOURCES[label] ?? 'PanelCollectRoleDetail';
    if (!game.panels.includes(screen)) wrong.push([partId, label, ...game.panels]);
    one.goHome();
    await freeMemory();
  }
  expect(wrong).toEqual([]);
});

/** These are there from the start, or cost a single chip. */
type WithoutGame = 1 | 4 | 5 | 6;
/** The games in which the other characters are won, by contract index. */
const ROLE_GAMES: Readonly<Record<number, PanelName>> = {
  0: 'PanelCpTestPreview',
  2: 'PanelMakeBabyMain',
  3: 'PanelMakingClothes',
  7: 'PanelRoleTest',
  8: 'PanelConstellationTestBook',
  9: 'PanelDanceDraw',
  10: 'PanelClassRoom',
  11: 'PanelShoe',
  12: 'PanelAnsweringGamePreview',
  13: 'PanelShoe',
  14: 'PanelClassQueenMain',
  15: 'PanelDouFuLevel',
  16: 'PanelUnlockJiaoWei',
  17: 'PanelUnlockRuanXiao',
  18: 'PanelUnlockTanZhenZhen',
  19: 'PanelUnlockZhuoyun',
  20: 'PanelFashionShowMain',
  21: 'PanelSkatingStage',
  22: 'PanelSkatingPreview',
  23: 'PanelDanceWithMe',
  24: 'PanelShoe',
  25: 'PanelDanceWithMe',
  26: 'PanelFashionShowMain',
  27: 'PanelPhone',
  28: 'PanelFashionShowMain',
  29: 'PanelTwoYearAnniversary',
  30: 'PanelRoleTest',
  31: 'PanelRoleTest',
  32: 'PanelRoleTest',
  33: 'PanelDollClothesChoose',
  34: 'PanelSummerParkour',
  35: 'PanelZhenZhenLife',
  36: 'PanelFashionShow3Main',
  37: 'PanelFashionShow4Main',
} satisfies Record<Exclude<CharacterIdx, WithoutGame>, PanelName>;
const PET_GAMES: Readonly<Record<number, PanelName>> = {
  1: 'PanelRoleHouseStageSelect',
  2: 'PanelUnlockWYMX',
  3: 'PanelPetChipGetDNDH',
  4: 'PanelPetChipGetPYQ',
  6: 'PanelDreamTest1',
};
const STAFF_GAMES: Readonly<Record<string, PanelName>> = {
  16039: 'PanelPartLotteryProgress',
  26001: 'PanelCanteen',
  26002: 'PanelDouFuLevelPZ',
  26003: 'PanelRoleHouseStageSelect2',
  26004: 'PanelRoleHouseStageSelect2',
  26005: 'PanelUnlockALZS',
  26006: 'PanelUnlockStaveYGZ',
  26007: 'PanelSkatingPreview',
};
/** The pages that only say where chips are won, and lead there. */
const CHIP_PAGE = /^PanelCollect(Role|Pet|Staff)Get$/;

/** Presses "Go" on a page of the collection, and on the page of chips if there is one. */
function follow(page: PanelName) {
  one.game.tap(`${page}/cc_buttonEntry`);
  const top = one.settle().at(-1)!;
  if (!CHIP_PAGE.test(top)) return;
  one.game.tap(`${top}/cc_buttonGo`);
  one.settle();
}

test('every character is won in the game to which her page leads', async () => {
  const { game } = one;
  const { db, mgrGame } = game.registry;
  const page = 'PanelCollectRoleDetail';
  const wrong: unknown[] = [];
  for (const { contractIdx, name } of Object.values(db.get_role_contract_db_map()).filter(isCharacter)) {
    if (mgrGame.isContractUnlock(contractIdx)) continue;
    game.openPanel(page, { roleIdx: contractIdx });
    const screen = ROLE_GAMES[contractIdx];
    if (screen) {
      follow(page);
      if (!game.panels.includes(screen)) wrong.push([contractIdx, name, ...game.panels]);
    } else game.waitToTap(`${page}/cc_buttonBuyUnlock`);
    one.goHome();
    await freeMemory();
  }
  expect(wrong).toEqual([]);
});

test('so are pets and staves', async () => {
  const { game } = one;
  const { db, mgrAlert, mgrCollect } = game.registry;
  const wrong: unknown[] = [];
  const look = async (page: 'PanelCollectPetDetail' | 'PanelCollectStaffDetail', screen?: PanelName) => {
    game.waitFor(page);
    follow(page);
    const found = screen ? game.panels.includes(screen) : game.panels.some(isStory);
    if (!found) wrong.push([screen, ...game.panels]);
    one.goHome();
    await freeMemory();
  };
  for (const { petId } of Object.values(db.get_collect_pet_db_map())) {
    mgrAlert.openPanelLoading('PanelCollectPetDetail', { petId });
    await look('PanelCollectPetDetail', PET_GAMES[petId]);
  }
  for (const { staffId } of Object.values(db.get_collect_staff_db_map())) {
    mgrCollect.setCollectStaffId(staffId);
    mgrAlert.openPanelLoading('PanelCollectStaffDetail');
    await look('PanelCollectStaffDetail', STAFF_GAMES[staffId]);
  }
  expect(wrong).toEqual([]);
});
