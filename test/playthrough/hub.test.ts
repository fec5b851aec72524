/** The doll's room with its real content, starting with the title. */
import { beforeAll, expect, test } from 'vitest';
import { PROMOTIONS } from '../../src/contracts/jumps';
import { DAY } from '../../src/core/tools/seconds';
import { PET_NAME } from '../../src/data/constants/collectIds';
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { ROLE_STATE } from '../../src/hub/constants';
import { SAVED } from '../../src/hub/saved';
import type { PanelRoom } from '../../src/room/PanelRoom';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY, type ItemRow } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { SCREENS } from '../../tools/shot/screen';
import { todaysShare } from '../today';
import { Game } from './Game';
import { hiddenInHerHand, overHerShoes } from './hiddenShoes';
import { hubOf } from './onHub';
import { press, tapEntry } from './presses';
import { handIn } from './Room';
import { clearRewards, enterHub, mainQuestsOf, wakeDoll } from './services';

const JUST_TOO_LONG = 1801;

const doll = (game: Game) => ({
  state: game.inside.FileRecord.getData(SAVED.KEY_ROLE_DATA)!.state,
  isThere: hubOf(game).home.avatar!.active,
  menus: hubOf(game).bottomNode.visible,
});
/** What channels add to the hub. */
const CHANNEL = [
  'b_open_theater',
  'b_open_compensate',
  'some_function',
  'jump_icon_switch',
  'isCVMoreGame',
  'isSupportGridAd',
  'isSupportRecommendationBtn',
  'b_advanced_setting_main',
];
const AWAKE = { state: ROLE_STATE.awake, isThere: true, menus: true };

let first: Game;
/** The same player comes back later. Each of these games starts from a copy of what the first one has stored. */
const comeBack = (seconds: number, options: Parameters<typeof Game.startToTitle>[2] = {}) =>
  Game.startToTitle(first, seconds, { stored: first.saved, ...options });
beforeAll(async () => {
  first = await enterHub();
});

test('a new player is on the hub: the doll is awake, the buttons are there, one quest leads on', () => {
  expect(doll(first)).toEqual(AWAKE);
  const { buttonDaily, buttonSwitchRole, settingBox, buttonMainQuest, bottomNode } = hubOf(first);
  const places = [buttonDaily.node.x, buttonSwitchRole.node.x, settingBox.x, buttonMainQuest.node.x, bottomNode.y];
  expect(places.map(Math.round)).toEqual([0, 0, 20, -7, 0]);
  expect(first.textOf('PanelMain/cc_mainQuestTip')).toBe('点击前往');
});

test('the settings fold out to the left, and ignore a second tap in the meantime', () => {
  const shown = () =>
    ['buttonSetting', 'buttonSign', 'buttonShop'].map((name) => first.find(`PanelMain/cc_${name}`)?.x);
  const tap = () => first.tap(hubOf(first).buttonSettingBox.node);
  tap();
  tap();
  first.run(1);
  expect(shown()).toEqual([-30, -85, -140]);
  tap();
  first.run(1);
  expect(shown()).toEqual([undefined, undefined, undefined]);
});

test('when nobody is left to visit, the doll thinks of another game', () => {
  const { mgrAccompany } = first.registry;
  const { FileRecord, _G } = first.inside;
  FileRecord.setData(SAVED.ACCOMPANY_GAME_ID, '5');
  first.registry.mgrCollect.randomNoUnlockContractIdx = () => null;
  _G.sendMsg('MSG_REF_RESH_PLAY_MAIN');
  _G.sendMsg('SHOW_PLAY_BUBBLE');
  // The doll does not call again in the meantime.
  hubOf(first).playBubble.pop = () => {};
  first.run(1);
  const plays = mgrAccompany.getGameCount();
  first.tap('PanelMain/cc_nodeBubble');
  first.run(1);
  expect([mgrAccompany.getCurGameId() === '5', mgrAccompany.getGameCount()]).toEqual([false, plays]);
  // The bubble disappears after its time, tapped or not.
  first.run(3.7);
  expect(hubOf(first).nodeBubble.scaleX).toBeCloseTo(0);
});

test('whatever a channel adds finds space: nothing lies over a button', () => {
  const before = first.playtest.switchOn(...CHANNEL);
  first.run(3);
  const clashes = first.playtest.clashesOn('PanelMain');
  const buttons = first.targets.map(({ node }) => node.name);
  first.playtest.setParameters(before);
  expect(clashes).toEqual([]);
  expect(buttons).toEqual(
    expect.arrayContaining(['cc_buttonTheater', 'cc_buttonCompenstateKS', 'cc_buttonCvMoreGame']),
  );
});

test('there is a button for activities only if there are some', () => {
  const hasButton = () => first.targets.some(({ node }) => node.name === 'cc_buttonHotActivity');
  const before = first.registry.db.cop.hot_activity_list_v2.join(';');
  const shown = [before, '', before].map((list) => {
    first.playtest.setParameters({ hot_activity_list_v2: list });
    first.run(1);
    return hasButton();
  });
  expect(shown).toEqual([true, false, true]);
});

test('lists ask the hub to jump, even if it has no way of its own', () => {
  first.inside._G.sendMsg('JUMP_PANEL', JUMP_PANEL.SIGN);
  first.run(1);
  expect(first.panels).toEqual(['PanelMain', 'PanelSign']);
  first.playtest.closeAllBut('PanelMain');
  first.errors.expect(/忆梦系统已经关闭/);
  first.inside._G.sendMsg('JUMP_PANEL', 2);
  first.run(1);
  expect(first.textOf('PanelDialog/cc_descLabel')).toBe('忆梦功能升级中……');
});

test('the main quest is the first that is running or done; its reward comes with a tap', () => {
  const { mQuest } = first.inside.models;
  const { mainQuest, mainQuestTitle, mainQuestTip, mainQuestRedTip } = hubOf(first);
  const look = () => [mainQuestTitle.text, mainQuestTip.text, mainQuestRedTip.visible];
  const [one, two, three] = mainQuestsOf(first);
  mQuest.finishQuest(one!.id);
  expect(look()).toEqual([one!.name, '点击领奖', true]);
  // The quest is given up before it is done.
  mQuest.commit(two!.id);
  mainQuest.press();
  expect([mQuest.isFinish(one!.id), ...look()]).toEqual([true, three!.name, '点击前往', false]);
});

test('after half an hour away the doll sleeps in her gem, and a tap on it wakes her', async () => {
  const game = await comeBack(JUST_TOO_LONG);
  const before = game.playtest.switchOn(...CHANNEL);
  game.enterHub();
  expect(doll(game)).toEqual({ state: ROLE_STATE.asleep, isThere: false, menus: false });
  // Nothing else can be tapped, whatever the channel adds.
  expect(game.targets.map(({ path }) => path)).toEqual(['PanelMain/cc_touchNode']);
  game.playtest.setParameters(before);
  const tap = (away: number) => {
    game.tapAt(288, 512 + away);
    game.run(12);
    return doll(game);
  };
  expect(tap(201).state).toBe(ROLE_STATE.asleep);
  expect(tap(150)).toEqual(AWAKE);

  // The doll's income waits until the player returns to the hub, and is offered once. The player may leave before it
  // has loaded.
  const comeHome = () => {
    hubOf(game).close();
    game.playtest.goHome();
    game.run(8);
    return game.panels;
  };
  game.splitViews();
  game.setConnection((url) => ({ delay: url.endsWith('PanelOffline.json') ? 9 : 0 }));
  expect(comeHome()).toEqual(['PanelMain']);
  game.setConnection(() => ({}));
  expect(comeHome()).toEqual(['PanelMain', 'PanelOffline']);
  // A player who closes it also gets the coins.
  const wealth = game.count(CURRENCY.coin) + Number(game.textOf('PanelOffline/cc_smallCount'));
  game.tap('PanelOffline/cc_buttonClose');
  expect(clearRewards(game)).toHaveLength(1);
  expect(game.count(CURRENCY.coin)).toBeGreaterThanOrEqual(wealth);
  expect(comeHome()).toEqual(['PanelMain']);
});

test('the income also waits for a player who only looks at the collection, or who left the page open overnight', async () => {
  const game = await comeBack(JUST_TOO_LONG);
  game.enterHub();
  wakeDoll(game);
  const look = () => {
    game.tap('PanelMain/cc_buttonSuit');
    press(game, 'PanelCollectMain/cc_buttonClose');
    game.run(3);
    return game.panels;
  };
  expect(look()).toEqual(['PanelMain', 'PanelOffline']);
  game.tap('PanelOffline/cc_buttonGet');
  clearRewards(game);
  game.layAside(JUST_TOO_LONG);
  expect(look()).toEqual(['PanelMain']);

  game.layAside(DAY);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain', 'PanelOffline']);
  game.tap('PanelOffline/cc_buttonGet');
  clearRewards(game);
  // Then comes the garden of the new day.
  game.waitFor('PanelSign');
});

test('if the channel wants only makeup, the doll, her makeup and the settings are left', async () => {
  const game = await comeBack(0);
  game.registry.db.cop.b_show_make_up_only = 1;
  game.enterHub();
  const names = ['buttonFree', 'buttonSetting', 'buttonDaily', 'buttonSwitchRole', 'buttonMainQuest', 'buttonEntrust'];
  game.tap(hubOf(game).buttonSettingBox.node);
  game.run(1);
  expect(names.filter((name) => game.find(`PanelMain/cc_${name}`))).toEqual(['buttonFree', 'buttonSetting']);
});

test('then nothing that opens by itself leads to another game or offers clothes, and the doll need not be woken', async () => {
  const game = await comeBack(JUST_TOO_LONG, { withGreetings: true });
  game.playtest.switchOn('b_show_make_up_only', 'alert_hud_prompt_ratios_v2');
  game.playtest.setParameters({ alert_hud_prompt_list_v2: Object.keys(PROMOTIONS).join(';') });
  game.enterHub();
  expect(doll(game)).toEqual(AWAKE);
  const look = () => {
    game.run(3);
    return game.panels;
  };
  expect(look()).toEqual(['PanelMain']);
  press(game, 'PanelMain/cc_buttonFree');
  game.waitFor('PanelRoom');
  expect(look()).toEqual(['PanelRoom']);
  tapEntry(game, game.view<PanelRoom>('PanelRoom').scrollPart, 1);
  handIn(game);
  press(game, 'PanelRoomResult/cc_buttonBack');
  game.waitFor('PanelMain');
  expect(look()).toEqual(['PanelMain']);
});

test.each([
  ['is in no table', (game: Game) => Reflect.deleteProperty(game.registry.db.get_role_contract_db_map(), 1)],
  [
    'has one that cannot be loaded',
    (game: Game) => {
      Object.assign(game.registry.db.get_role_contract_db_map()[1]!, { gemstoneModelId: 'lost' });
      game.errors.expect(/model_db by id \[lost\]/, /can't find resourceName/);
    },
  ],
  [
    'sleeps in a book',
    (game: Game) =>
      Object.assign(game.registry.db.get_role_contract_db_map()[1]!, { gemstoneModelId: 'magicbook', type: 5 }),
  ],
])('a character who %s can also be woken', async (_, change) => {
  const game = await comeBack(JUST_TOO_LONG);
  change(game);
  game.enterHub();
  expect(doll(game).state).toBe(ROLE_STATE.asleep);
  wakeDoll(game);
  expect(doll(game)).toEqual(AWAKE);
});

test('without the clip of waking up the doll is there anyway, in a bright room', async () => {
  const game = await comeBack(JUST_TOO_LONG);
  const { path } = game.registry.db.get_animation_db(MODEL_ANIM.XING_LAI)!;
  game.setConnection((url) => (url === path ? { failure: 404 } : {}));
  game.errors.expect(FAILED_LOAD);
  game.enterHub();
  const { findAllMeshRenderers, findChild } = game.inside;
  const background = findChild(hubOf(game).scene3DBack.root, 'bj')!;
  const light = () => findAllMeshRenderers(background, null, true)[0]!.sharedMaterials[0]!.albedoColor.x;
  expect(light()).toBeLessThan(0.5);
  game.tapAt(288, 512);
  game.run(6);
  expect([doll(game), light()]).toEqual([AWAKE, 1]);
});

test('a new day begins while the doll sleeps, but nothing opens before she has woken up', async () => {
  const game = await comeBack(JUST_TOO_LONG, { withGreetings: true });
  game.enterHub();
  const { mgrDailyQuest } = game.registry;
  const { mQuest } = game.inside.models;
  const quests = mgrDailyQuest.getCurQuests();
  mQuest.finishQuest(quests[0]!);
  game.layAside(DAY);
  game.run(5);
  expect([game.panels, mgrDailyQuest.getCompleteCount()]).toEqual([['PanelMain'], 0]);
  wakeDoll(game);
  expect(game.panels.length).toBeGreaterThan(1);
});

test('greetings after the doll has woken up wait while the player looks at another screen', async () => {
  const game = await comeBack(DAY, { withGreetings: true });
  game.enterHub();
  game.tapAt(288, 512);
  game.registry.mgrPanel.openPanel('PanelPhone');
  game.run(12);
  expect(game.panels).toEqual(['PanelMain', 'PanelPhone']);
  game.tap('PanelPhone/cc_buttonClose');
  game.waitFor('PanelSign');
});

test.each(SCREENS)(
  'nothing lies over her shoes at home on a screen of %i x %i, whichever pet is with her',
  async (...screen) => {
    const game = await comeBack(0, { screen });
    const covered = (pet: string) => {
      game.run(2);
      return overHerShoes(game, 'PanelMain').map((picture) => `${pet}: ${picture}`);
    };
    game.enterHub();
    const found = covered('alone');
    for (const pet of Object.values(PET_NAME)) {
      game.playtest.callPet(pet);
      game.playtest.close('PanelMain');
      game.playtest.open('PanelMain');
      game.waitFor('PanelMain');
      found.push(...covered(pet));
    }
    expect(found).toEqual([]);
  },
);

test('the buttons hide nothing that she holds at home', async () => {
  const DAYS = 8;
  const game = await comeBack(0);
  game.playtest.switchOn('b_open_theater', 'b_open_compensate', 'some_function');
  game.enterHub();
  const doll = hubOf(game).home.avatar!;
  const isHeld = ({ gid, idleAnim }: Readonly<ItemRow>) => gid === PART_TYPE.heldInHand && idleAnim;
  const things = Object.values(game.registry.db.get_item_db_map()).filter(isHeld);
  const hidden = todaysShare(things, DAYS).flatMap(({ id, name }) => {
    doll.dress([id]);
    game.run(1);
    // She puts it away to wave.
    game.until(() => !!doll.getShouChi()?.views[0]?.model?.enable);
    game.run(1);
    const share = hiddenInHerHand(game, 'PanelMain', doll);
    return share > 0.12 ? `${name}: ${Math.round(100 * share)}%` : [];
  });
  expect(hidden).toEqual([]);
});
