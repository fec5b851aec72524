/** What many playthroughs share. */
import { expect } from 'vitest';
import type { PartId, QuestId } from '../../src/contracts/rows';
import { PANEL_LAYER } from '../../src/core/panel/PANEL_LAYER';
import type { Label, Sprite, XY } from '../../src/platform';
import { CURRENCY } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import { takeAnswers } from './channel';
import { Game, type TitleOptions } from './Game';
import { shownBelow } from './onScreen';

/** Starts the game like `Game.startToTitle`, and goes on to the hub. */
export async function enterHub(earlier?: Game, seconds?: number, options?: TitleOptions) {
  const game = await Game.startToTitle(earlier, seconds, options);
  game.enterHub();
  return game;
}

const SUB_SWITCHES = [
  'b_record_video',
  'b_cdkey_enabled',
  'b_share_reward',
  'b_more_game_list',
  'b_more_game_jili',
  'b_more_game_box',
  'b_more_game_icon',
  'b_more_game_banner',
] as const;

/** The online parameter `some_function` with these switches on. */
export const switchedOn = (...names: (typeof SUB_SWITCHES)[number][]) =>
  SUB_SWITCHES.map((name) => Number(names.includes(name))).join(';');

/** A list parameter with the same value in this many places. */
export const listOf = (places: number, value: number) => new Array(places).fill(value).join(';');

/** Of everything the player lacks only the last chip, which gives more than the others. */
export function giveMostChips({ inside }: Game) {
  for (const { chips, addChip } of inside.allInChips()) {
    const [held, needed] = chips();
    for (let chip = held + 1; chip < needed; chip++) addChip(false);
  }
}

/** What players pay with. */
export const MONEY = [CURRENCY.coin, CURRENCY.diamond, CURRENCY.clientTicket, CURRENCY.likeTicket];

/** Returns a function that tells how many diamonds and coins the player has gained since. */
export function watchPurse(game: Game) {
  const diamonds = game.count(CURRENCY.diamond);
  const coins = game.count(CURRENCY.coin);
  return (now = game) => ({
    diamonds: now.count(CURRENCY.diamond) - diamonds,
    coins: now.count(CURRENCY.coin) - coins,
  });
}

/** The short messages that appear from now on. */
export function watchTips(game: Game): string[] {
  const tips: string[] = [];
  new game.inside.MsgHandler().registerMsg({ UI_SHOW_TIP: (text) => void tips.push(text) });
  return tips;
}

export function giveParts(game: Game, partIds: readonly PartId[]) {
  for (const partId of partIds) game.give(partId, 1);
  game.run(1);
}

export function tapTwice(game: Game, target: string | Sprite) {
  const { x, y } = game.lookAt(target);
  game.tapAt(x, y);
  game.tapAt(x, y);
}

/** After half an hour the doll sleeps in her gem, and a tap on it wakes her. */
export function wakeDoll(game: Game) {
  game.tapAt(game.stage.width / 2, game.stage.height / 2);
  game.run(12);
}

/** From now on ads are offered only at these points. */
export function offerAds({ registry: { mgrAdv } }: Game, ...points: readonly string[]) {
  mgrAdv.checkActive = (point) => points.includes(point);
}

const FINGER = 'finger';
const LONGEST_FILM = 90;

/** Waits until the finger of a film or a ceremony points somewhere, and returns the place. */
export function waitForFinger(game: Game): XY {
  game.until(() => game.find(FINGER) !== null, 60);
  const { x, y } = game.find(FINGER)!;
  return { x, y };
}
/** Taps where the finger of a film or a ceremony points, as soon as it does. */
export function tapFinger(game: Game) {
  const { x, y } = waitForFinger(game);
  game.tapAt(x, y);
}

/**
 * Follows the film in which a character comes: taps where fingers point until the hub is open, and returns the number
 * of taps.
 */
export function tapThrough(game: Game): number {
  let taps = 0;
  for (let half = 0; half < 2 * LONGEST_FILM && !game.panels.includes('PanelMain'); half++) {
    game.run(0.5);
    const finger = game.find(FINGER);
    if (!finger) continue;
    game.tapAt(finger.x, finger.y);
    // A second tap is too late for this finger, and too early for the next.
    game.tapAt(finger.x, finger.y);
    expect(game.find(FINGER)).toBeNull();
    taps += 1;
  }
  game.waitFor('PanelMain', 20);
  return taps;
}

/** Taps one of the small buttons that fold out of the hub's corner. */
export function tapInSettingBox(game: Game, button: string) {
  if (!game.find('PanelMain/cc_buttonSetting')) game.tap('PanelMain/cc_buttonSettingBox');
  game.run(1);
  game.tap(`PanelMain/cc_${button}`);
}

const MOST_NOTICES = 10;
/** The panels that show a reward or a message: the labels with the text, and the buttons that lead on. */
const NOTICES: Readonly<Record<string, { labels: string[]; exits: string[] }>> = {
  PanelItemGet: { labels: ['cc_itemName', 'cc_itemCount'], exits: ['cc_buttonOk', 'cc_buttonClose'] },
  PanelDialog: { labels: ['cc_descLabel'], exits: ['cc_buttonYes'] },
  PanelRoleLvup: { labels: [], exits: ['cc_buttonOk'] },
  PanelAdvDialog1: { labels: [], exits: ['cc_buttonClose'] },
  PanelAccompanyPartAdv: { labels: [], exits: ['cc_buttonCancel', 'cc_buttonClose'] },
};

/** Closes all rewards and messages, including those of a new level, and returns their texts, sorted. */
export function clearRewards(game: Game): string[] {
  const shown: string[] = [];
  for (let turn = 0; turn < MOST_NOTICES; turn++) {
    game.run(1.5);
    game.until(() => !game.playtest.isOpen('PanelRoleLvupShow'));
    // While one game follows another, no panel is open.
    const top = game.registry.mgrPanel.getDialogViewStack().at(-1);
    const notice = top && NOTICES[top.panelName];
    if (!notice) break;
    const nodes = shownBelow(top.node);
    const labels = nodes.filter(({ name }) => notice.labels.includes(name)) as Label[];
    shown.push(labels.map(({ text }) => text).join(''));
    game.tap(nodes.find(({ name }) => notice.exits.includes(name))!);
  }
  return shown.sort();
}

const AT_THE_END: readonly string[] = ['PanelRoleLvup', 'PanelAccompanyPartAdv', 'PanelOverCommon'];
/** Whether a companion game is over. A new level is celebrated before the result, and a part may be offered. */
export const isGameOver = ({ panels }: Game) => panels.some((panel) => AT_THE_END.includes(panel));
/** Waits for the result of a companion game, and closes what comes before it. */
export function waitForResult(game: Game, seconds = 20) {
  game.until(() => isGameOver(game), seconds);
  if (!game.panels.includes('PanelOverCommon')) clearRewards(game);
  game.waitFor('PanelOverCommon');
}

/**
 * Accepts a daily quest that lacks only its last step. The returned function tells whether the quest was completed, and
 * drops it.
 */
export function beginDailyQuest(game: Game, questId: QuestId) {
  const { mGoal, mQuest } = game.inside.models;
  const { db } = game.registry;
  const [goal = ''] = db.get_quest_db(questId)!.goals;
  const { actionId, value, targetId } = db.get_goal_db(goal)!;
  mQuest.accept(questId);
  mGoal.commit(actionId, value - 1, targetId);
  return () => {
    const isDone = mQuest.isCommitable(questId);
    mQuest.cancel(questId);
    return isDone;
  };
}

/** The main quests, in the order in which they come. */
export const mainQuestsOf = ({ inside }: Game) =>
  inside.models.mQuest.getQuestDbByType(QUEST_TYPE.main).sort((one, other) => one.order! - other.order!);

/** The names of the main quests whose reward waits. */
export const doneQuests = (game: Game) =>
  mainQuestsOf(game).flatMap(({ id, name }) => (game.inside.models.mQuest.isCommitable(id) ? name : []));

/** Takes all rows out of a table. The returned function puts them back. */
export function emptyTable(table: object): () => void {
  const rows = { ...table };
  for (const id of Object.keys(table)) Reflect.deleteProperty(table, id);
  return () => void Object.assign(table, rows);
}

const LOTTERY = 'PanelPartLotteryProgress';
/** A suit for four ads is offered in the room, in the part shop and on the pages of suits. This declines it. */
export function declineLottery(game: Game) {
  game.run(2);
  if (!game.panels.includes(LOTTERY)) return;
  game.tap(`${LOTTERY}/cc_buttonClose`);
  game.run(1);
}

/** Waits for the shop, and accepts the game to which the doll invites there. */
export function startInShop(game: Game) {
  game.waitToTap('PanelInside/cc_buttonStart');
  game.tap('PanelInside/cc_buttonStart');
}

/** Some offers wait until the tutorial is over. */
export function finishTutorial(game: Game) {
  game.registry.mgrGuide.saveGuideStep('ENTER_ROOM', 0);
}

/** Leaves the hub for a ceremony or film, and follows its fingers until a new hub opens. */
export function followFinger(game: Game) {
  game.until(() => !game.playtest.isOpen('PanelMain'), 60);
  tapThrough(game);
  game.run(2);
}
/** Holds back the channel's answers until the returned function is called. */
export function holdChannel(game: Game): () => void {
  const held: (() => void)[] = [];
  const letGo = takeAnswers(game, (reply, pass) => held.push(() => pass(reply)));
  return () => {
    letGo();
    for (const answer of held) answer();
  };
}

/** The films that play over the screens. */
export const filmsOf = (game: Game) => game.registry.mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).children;
