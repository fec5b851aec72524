/** Plays thirty days, for a report. */
import { appendFileSync, writeFileSync } from 'node:fs';
import { CURRENCY } from '../../src/tables/items';
import { JUMP_PANEL } from '../../src/tables/codes';
import { DAY, HOUR } from '../../src/core/tools/seconds';
import { QUEST_TYPE } from '../../src/tables/progress';
import { startPlayed } from './monthTutorial';
import { takeAnswers } from './channel';
import { Game } from './Game';
import { acceptClient, finishClient, dressForWish } from './helpClient';
import { enterRoom, fight as pvpFight, leave as leavePvp } from './ladderPlay';
import { MIRROR, vote } from './mirrorPlay';
import { PartShop, tabOf } from './PartShop';
import { press, pressUntil, tapEntry } from './presses';
import { Room } from './Room';
import { clearRewards, startInShop, tapTwice, waitForResult, wakeDoll } from './services';
import { SKINCARE_STEPS } from '../skincareStrokes';
import { playSteps } from './skincarePlay';
import { clapToTheEnd, serve } from './shopPlay';
import { isGameOver } from './services';
import { BUTTERFLIES, WASTE, catchButterflies, sortWaste, startFromHub } from './streetPlayer';
import { CHASE, CLOCK, FANS, placeOf, skate } from './skatingPlay';
import { jumpCakes } from './cakePlay';
import { solvePicture } from './picturePlay';
import { playStage, skipStory } from './houseStagePlay';
import { enterHouse, invite, leaveHouse } from './houseVisits';
import { sewDress, waitForCustomer, BENCH } from './tailorPlay';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { drawLine } from './dancePlay';
import { fillBall, openFateTest } from './fateBall';
import { openBox, enterBoxes } from './boxPlay';
import { doNails, SHOP } from './nailPlay';
import { choosePrincess, makeShoe } from './slipperPlay';
import * as visits from './weekVisits';
import * as others from './otherVisits';
import { followPoster } from './weekDoors';

export interface Child {
  readonly name: string;
  readonly ads: boolean;
  readonly taste: 'pretty' | 'suits';
  readonly only?: readonly string[];
  readonly days?: number;
}
type Deed = (game: Game) => unknown;
let child: Child;
const canTap = (game: Game, path: string) => game.playtest.canTap(path);
/** Looks for a moment: what slides in cannot be tapped at once. */
function reach(game: Game, ...paths: readonly string[]): string | undefined {
  for (let turn = 0; turn < 20; turn++) {
    const found = paths.find((path) => canTap(game, path));
    if (found) return found;
    game.run(0);
  }
  return undefined;
}

// Games that can be played again and again.
class Skip extends Error {}
const skip = (why: string) => {
  throw new Skip(why);
};

const client: Deed = (game) => {
  if (game.count(CURRENCY.clientTicket) === 0) skip('no client tickets');
  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  finishClient(game, acceptClient(game));
};
const inShop = (wish: string, play: Deed): Deed => (game) => {
  game.playtest.wish(wish);
  press(game, 'PanelMain/cc_buttonPlay');
  play(game);
};
const skincare = inShop(ACCOMPANY_GAMES.SKINCARE, (game) => {
  startInShop(game);
  playSteps(game, SKINCARE_STEPS);
  waitForResult(game);
});
const clapping = (game: Game) => others.clapping(game);
const orders = (game: Game) => (child.ads ? others.orders(game) : skip('the hand chooses lent parts'));
const waste: Deed = (game) => {
  startFromHub(game, WASTE);
  sortWaste(game);
};
const butterflies: Deed = (game) => {
  startFromHub(game, BUTTERFLIES);
  catchButterflies(game);
};
const jumpTo = (game: Game, name: keyof typeof JUMP_PANEL) => game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL[name]);

const mirror: Deed = (game) => {
  if (game.count(CURRENCY.likeTicket) === 0) skip('no hearts');
  jumpTo(game, 'SZZ');
  game.waitFor(MIRROR, 20);
  game.run(2);
  for (let votes = 0; votes < 12 && game.count(CURRENCY.likeTicket) > 0; votes++) {
    vote(game, 3);
    if (game.registry.mgrSzz.likeCount < 12) continue;
    game.tap(`${MIRROR}/cc_buttonSzzAward`);
    game.waitFor('PanelLottery');
    game.run(2);
    game.tap('PanelLottery/cc_buttonLottery');
    game.run(3);
    clearRewards(game);
    game.tap('PanelLottery/cc_buttonClose');
    game.run(1);
  }
};
const duel: Deed = (game) => {
  if (game.count(CURRENCY.duelTicket) === 0) skip('no duel tickets');
  jumpTo(game, 'PVP');
  game.until(() => game.panels.includes('PanelPvpCard') || game.panels.includes('PanelPvp'), 20);
  game.run(1);
  if (game.panels.includes('PanelPvpCard')) tapTwice(game, 'PanelPvpCard/cc_buttonJoin');
  game.waitFor('PanelPvp', 20);
  dressForWish(game, enterRoom(game), game.registry.mgrPvp.curLevelDb);
  pvpFight(game, 2);
  leavePvp(game);
};
const catShop: Deed = (game) => {
  game.goTo(JUMP_PANEL.SHOP_LVUP, 'PanelShopLvup');
  game.run(1);
  const panel = game.view<any>('PanelShopLvup');
  note('cat level', `${game.registry.mgrCat?.catLevel}`);
  if (game.registry.mgrCat.curCoinCount > 0) {
    game.tap('PanelShopLvup/cc_buttonCoin');
    game.run(2);
    for (let i = 0; i < 3 && game.panels.at(-1) !== 'PanelShopLvup'; i++) takeWhatOpens(game);
  }
  const { db } = game.registry;
  for (let turn = 0; turn < 3; turn++) {
    if (game.panels.at(-1) !== 'PanelShopLvup') break;
    const ids: string[] = panel.payIds;
    // Whoever wants characters keeps her diamonds; the others buy clothes and tickets.
    const index = ids.findIndex((id) => {
      const row = db.get_pay_db(id)!;
      return game.count(row.costItemId!) >= row.costCount!;
    });
    if (index < 0) break;
    panel.scrollView1.centerTo(index);
    game.run(0.5);
    game.inside._G.sendMsg('UI_CLICK_SHOP_ITEM', ids[index]!);
    game.run(1);
    clearRewards(game);
    game.run(2);
  }
  if (game.panels.at(-1) === 'PanelShopLvup' && !game.registry.mgrCat.isMax && reach(game, 'PanelShopLvup/cc_buttonLvup')) {
    game.tap('PanelShopLvup/cc_buttonLvup');
    game.run(2);
  }
};

const nailShop: Deed = (game) => {
  followPoster(game, JUMP_PANEL.MANICURE_SHOP);
  game.waitFor(SHOP, 20);
  game.run(2);
  let free: number | undefined;
  for (let turn = 0; turn < 40 && !free; turn++) {
    free = [1, 2, 3, 4, 5, 6].find((stage) => canTap(game, `${SHOP}/cc_buttonStage${stage}`));
    game.run(0);
  }
  if (!free) skip('no customer');
  press(game, `${SHOP}/cc_buttonStage${free}`, `${SHOP}/cc_buttonStart`);
  doNails(game);
  press(game, `${SHOP}Result/cc_buttonSure`);
};
const iceRun = (door: string, run: typeof CLOCK | typeof CHASE | typeof FANS): Deed => (game) => {
  press(game, 'PanelMain/cc_buttonFashionSkating', `PanelSkatingPreview/cc_button${door}`);
  if (run === CLOCK) press(game, 'PanelSkatingStage/cc_spriteGo');
  press(game, 'PanelSkatingSuit/cc_buttonSure');
  game.waitFor(run, 30);
  game.until(() => placeOf(game, run) > 0, 20);
  skate(game, run, child.only ? undefined : 50);
};
const cakes: Deed = (game) => {
  game.goTo(JUMP_PANEL.DOU_FU_GAME, 'PanelDouFuLevel');
  game.run(1.5);
  const levels = Array.from({ length: 12 }, (_, i) => i + 1);
  const next = levels.find((level) => game.find(`PanelDouFuLevel/cc_nodeLevel${level}`) && !game.find(`PanelDouFuLevel/cc_nodeLevel${level}/cc_spriteFinished`));
  if (!next) skip('all cake levels are won');
  note('cake level', `${next}`);
  game.tap(`PanelDouFuLevel/cc_nodeLevel${next}/cc_buttonClick`);
  jumpCakes(game, 'PanelDouFuGame', 'PanelDouFuOver');
};
const pictures: Deed = (game) => {
  jumpTo(game, 'ANSWERING_GAME');
  press(game, 'PanelAnsweringGamePreview/cc_buttonStart', 'PanelAnsweringGameStageSelect/cc_spriteBtn');
  solvePicture(game);
};
const puzzle: Deed = (game) => {
  const { db, mgrRoleHouseStage } = game.registry;
  followPoster(game, JUMP_PANEL.ROLE_HOUSE_STAGE);
  game.waitFor('PanelRoleHouseStageSelect', 20);
  game.run(3);
  const entries = game.find('PanelRoleHouseStageSelect/cc_nodeContent')!.children.filter(({ width }) => width === 160);
  const next = entries.findIndex((_, index) => !mgrRoleHouseStage.isStageFinished(`${index + 1}`));
  note('puzzle', `${next + 1}/${entries.length}`);
  if (next < 0) skip(`all ${entries.length} puzzles are solved`);
  const node = entries[next]!;
  if (!game.placeOf(node)) {
    for (let swipe = 0; swipe < 12 && !game.placeOf(node); swipe++) {
      game.swipe({ x: 288, y: 800 }, { x: 288, y: 400 });
      game.run(1);
    }
  }
  game.tap(node);
  press(game, 'PanelRoleHouseStagePreview/cc_buttonStart');
  playStage(game, `${next + 1}`);
};
const detectives: Deed = (game) => {
  const { mgrRoleHouseStage } = game.registry;
  const LIST = 'PanelRoleHouseStageSelect2';
  game.goTo(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT, LIST);
  game.run(2);
  if (!mgrRoleHouseStage.isCinemaFinished()) skipStory(game);
  game.run(3);
  const next = Array.from({ length: 25 }, (_, i) => `${31 + i}`).find((id) => !mgrRoleHouseStage.isStageFinished(id));
  note('detective case', `${next}`);
  if (!next) skip('all cases are solved');
  game.registry.mgrAlert.openPanelLoading('PanelRoleHouseStagePreviewWithRole', { stageId: next } as any);
  press(game, 'PanelRoleHouseStagePreviewWithRole/cc_buttonStart');
  game.until(() => game.panels.includes('PanelRoleHouseStage') || game.playtest.isOpen('vCinemaDialog'), 30);
  if (game.playtest.isOpen('vCinemaDialog')) game.playtest.close('vCinemaDialog');
  playStage(game, next!);
};
const house: Deed = (game) => {
  const button = 1 + (turns.get('house') ?? 0) % 7;
  enterHouse(game, button);
  note('house', `${button}`);
  invite(game, 3);
  game.run(20);
  leaveHouse(game);
};
const tailor: Deed = (game) => {
  game.tap('PanelMain/cc_buttonMakeClothes');
  game.until(() => game.playtest.isOpen('vCinemaDialog') || game.panels.includes('PanelMakingClothes'), 40);
  game.run(3);
  game.playtest.close('vCinemaDialog');
  waitForCustomer(game);
  tapTwice(game, 'PanelMakingClothes/cc_buttonHelp');
  game.waitFor(BENCH, 30);
  sewDress(game);
  game.run(5);
};
const boxes: Deed = (game) => {
  enterBoxes(game);
  openBox(game, (turns.get('boxes') ?? 0) % 6);
};
const slippers: Deed = (game) => {
  const ids = ['2', '1', '3', '4', '5', '6', '7', '8', '9'] as const;
  const id = ids[(turns.get('slippers') ?? 0) % ids.length]!;
  press(game, 'PanelMain/cc_buttonShoe', 'PanelShoe/cc_buttonFind');
  choosePrincess(game, id as any);
  makeShoe(game, id as any);
};
const fate: Deed = (game) => {
  openFateTest(game);
  const mixtures = [[5, 1, 2, 3, 4, 5], [1, 1, 1, 1, 2, 2], [2, 2, 2, 2, 3, 3], [3, 3, 3, 4, 4, 4], [4, 4, 1, 1, 4, 4], [1, 3, 1, 3, 2, 2]];
  fillBall(game, mixtures[(turns.get('fate') ?? 0) % mixtures.length]);
  press(game, child.ads ? ['PanelRoleTest/cc_buttonAdv', 'PanelRoleTest/cc_buttonBuy'] : 'PanelRoleTest/cc_buttonBuy');
  game.waitFor('PanelRoleTestOver', 40);
  game.run(3);
  clearRewards(game);
};
const cardFights: Deed = (game) => {
  if (!turns.get('cards')) {
    visits.cards(game);
    return;
  }
  press(game, 'PanelMain/cc_buttonCardFighting');
  game.waitFor('PanelCardMain', 20);
  game.run(3);
  press(game, 'PanelCardMain/cc_buttonCardStage');
  game.waitFor('PanelCardStage', 20);
  game.run(3);
  const [left, right] = ['Left', 'Right'].map((side) => `PanelCardStage/cc_buttonChallenge${side}`);
  const way = reach(game, left!, right!);
  note('card stage', `${game.registry.mgrCard.getCurNormalStageId()}`);
  if (!way) skip('no card stage');
  tapTwice(game, way!);
  game.waitFor('PanelCardStagePreview', 20);
  game.run(1.5);
  tapTwice(game, 'PanelCardStagePreview/cc_buttonFight');
  game.run(2);
  game.waitFor('PanelCardFightingResult', 60);
  game.run(2);
};
const trial: Deed = (game) => others.partTrial(game);
const queen: Deed = (game) => ((turns.get('queen') ?? 0) % 2 ? others.clueLine(game) : others.clues(game));
const dollCare: Deed = (game) => {
  followPoster(game, JUMP_PANEL.MAKE_BABY);
  game.run(4);
};

export const GAMES: Readonly<Record<string, Deed>> = {
  skincare, waste, danceOfTwo: visits.danceOfTwo, boxes, lesson: visits.lesson, dream: visits.dream,
  cards: cardFights, singing: visits.singing, partners: visits.partners, greetingCard: visits.greetingCard,
  butterflies, duel, canteen: visits.canteen, nailShop, puzzle, pictures, fate, dolls: visits.dolls,
  runway: visits.runway, dollsRoom: visits.dollsRoom, cakes, tailor, slippers, quiz: visits.quiz,
  guessing: visits.guessing, toyTheatre: visits.toyTheatre, dumplings: visits.dumplings,
  chase: iceRun('Stage2ndPhase', CHASE), stars: visits.stars, ball: visits.ball, summer: visits.summer,
  lifeStory: visits.lifeStory, magicBall: (game) => {
    jumpTo(game, 'DANCE_DRAW_INSIDE');
    game.waitFor('PanelDanceDraw', 30);
    press(game, 'PanelDanceDraw/cc_buttonColor3');
    drawLine(game, 'PanelDanceDraw');
    press(game, 'PanelDanceDraw/cc_buttonOk');
    pressUntil(game, () => canTap(game, 'PanelDanceDraw/cc_buttonDance'), ['PanelAdvCostDialog/cc_buttonCost']);
    press(game, 'PanelDanceDraw/cc_buttonDance');
    game.until(() => game.panels.includes('PanelItemGet'), 40);
  },
  house, mirror, catShop, clapping, orders, queen, detectives, trial, classPuzzle: others.classPuzzle,
  classMatching: others.classMatching, sums: others.sums, iceStage: iceRun('Stage1stPhase', CLOCK), iceFans: iceRun('Stage3rdPhase', FANS),
  freeDressing: others.freeDressing, visitorsNails: others.visitorsNails, mirrorShow: others.mirrorShow,
  sealedStaff: others.sealedStaff, endlessCakes: others.endlessCakes, ownDress: others.ownDress,
  hiddenLesson: (game) => (turns.get('hiddenLesson') ? skip('done') : others.hiddenLesson(game)), ranks: others.ranks, dollCare,
};

// Coming home: a child takes what is offered.
const GIVES = /^cc_(button|btn)(AdvUnlock|Adv|AdvGet|Ad|AddAd|GetAd|AdGet|ReceiveAd|UnlockAd|FinishAd)\d?$/;
const FREE = /^cc_(button|btn)(Get|Receive|Reward|Ok|Sure|Unlock)\d?$/;
const BUYS = /^cc_button(BuyUnlock|Add)$/;
const NEVER = /^Panel(Main|Tip|Loading|Wait|Guide|Shop|Room|Inside|Outside|Contract|Sz|CardDraw|PartLottery|HotPlay)/;
const WISHES: Readonly<Record<string, readonly string[]>> = {
  PanelOffline: ['cc_buttonGet'],
  PanelSign: ['cc_buttonGet', 'cc_buttonClose'],
  PanelQuest: ['cc_buttonReceive', 'cc_buttonClose'],
  PanelDialog: ['cc_buttonClose', 'cc_buttonNo', 'cc_buttonYes'],
  PanelAnsweringGameStageResult: ['cc_buttonGiveUp', 'cc_buttonBack'],
  PanelContract: ['cc_buttonClose'],
  PanelCollectRoleDetail: ['cc_buttonClose'],
  PanelCanteenReward: ['cc_buttonSure'],
  PanelAgeconstellation: ['cc_btnClose'],
  PanelSummerParkour: ['cc_buttonSure', 'cc_buttonClose'],
  PanelDollClothesChoose: ['cc_buttonSure', 'cc_buttonClose1', 'cc_buttonClose'],
  PanelDIYResultShow: ['cc_buttonMake'],
  PanelCatLvup: ['cc_buttonLvup', 'cc_buttonOk', 'cc_buttonYes', 'cc_buttonClose'],
};
const OUT = ['cc_buttonOk', 'cc_buttonClose', 'cc_buttonCancel', 'cc_buttonBack', 'cc_btnBack', 'cc_btnClose', 'cc_buttonNo', 'cc_buttonYes', 'cc_buttonSure', 'cc_buttonGiveUp'];
const presses = new Map<string, number>();
/** Ads of today. Each takes half a minute of her time. */
let adsToday = 0;
let chosenAds = 0;
const MOST_CHOSEN = 12;
const isOff = (node: any) => {
  const button = node.components?.find?.((each: any) => 'interactable' in each) ?? null;
  return button ? !(button.enabled && button.interactable) : false;
};
function takeWhatOpens(game: Game): boolean {
  const top = game.panels.at(-1)!;
  const targets = game.targets.filter(({ path, node }) => path.startsWith(`${top}/`) && !isOff(node));
  const names = targets.map(({ node }) => node.name);
  const isAsked = top === 'PanelDialog' && /退出|离开/.test(game.textOf('PanelDialog/cc_descLabel'));
  let wanted: string[] = isAsked ? ['cc_buttonYes'] : [];
  if (!isAsked && !NEVER.test(top) && (presses.get(`${top}!`) ?? 0) < 2) {
    const isFree = names.includes('cc_buttonAdvUnlock') && !game.find(`${top}/cc_spriteAdvUnlock`);
    if (isFree) {
      presses.set(`${top}!`, (presses.get(`${top}!`) ?? 0) + 1);
      seen(`free chip on ${top}`);
      const { place } = targets.findLast(({ node }) => node.name === 'cc_buttonAdvUnlock')!;
      game.tapAt(place.x, place.y);
      return true;
    }
    const offer = names.find((name) => (child.ads && chosenAds < MOST_CHOSEN && GIVES.test(name) && (top !== 'PanelItemGet' || day % 3 === 0 && chosenAds % 4 === 3)) || ((!child.ads || game.count(CURRENCY.diamond) >= 300) && BUYS.test(name) && game.count(CURRENCY.diamond) >= 150));
    if (offer) {
      presses.set(`${top}!`, (presses.get(`${top}!`) ?? 0) + 1);
      wanted = [offer];
      if (GIVES.test(offer)) chosenAds++;
      seen(`offer ${top}/${offer}`);
    }
  }
  wanted.push(...(WISHES[top] ?? []), ...OUT, ...names.filter((name) => FREE.test(name)));
  const there = wanted.filter((name) => names.includes(name));
  const name = there.find((each) => (presses.get(`${top}/${each}`) ?? 0) < 3) ?? there[0];
  const target = targets.findLast(({ node }) => node.name === name);
  if (!name || !target) return false;
  presses.set(`${top}/${name}`, (presses.get(`${top}/${name}`) ?? 0) + 1);
  game.tapAt(target.place.x, target.place.y);
  return true;
}
export function home(game: Game) {
  presses.clear();
  let films = 0;
  for (let turn = 0; turn < 90; turn++) {
    game.run(1);
    look(game);
    const top = game.panels.at(-1);
    if (top === 'PanelMain') {
      if (game.find('PanelMain/cc_nodeSleep')) wakeDoll(game);
      else if (canTap(game, 'PanelMain/cc_buttonEntrust')) return;
      continue;
    }
    const finger = game.find('finger');
    if (finger && films++ < 40) game.tapAt(finger.x, finger.y);
    else if (top) takeWhatOpens(game);
  }
  throw new Error(`cannot get home; open: ${game.panels}; targets ${game.targets.map(({ path }) => path).slice(0, 12)}`);
}

// What she buys.
type Id = string;
const MONEY_WORTH = 150;
function wishes(game: Game): Id[] {
  const { db, mgrSuit } = game.registry;
  const rows = Object.values(db.get_item_db_map()).filter(({ costItem, gid, type }) => costItem && gid !== undefined && type === 1);
  if (child.taste === 'pretty') {
    const price = (id: Id) => {
      const { costItem, costCount = 0 } = db.get_item_db(id)!;
      return costCount * (costItem === CURRENCY.diamond ? MONEY_WORTH : 1);
    };
    return mgrSuit.getAllSuits().flatMap((id) => db.get_suit_db(id)!.parts)
      .filter((id, index, all) => all.indexOf(id) === index && game.count(id) === 0 && db.get_item_db(id)!.costItem)
      .sort((one, other) => (db.get_item_db(other)!.quality ?? 0) - (db.get_item_db(one)!.quality ?? 0) || price(other) - price(one));
  }
  void rows;
  const costOf = (parts: readonly Id[]) =>
    parts.reduce((sum, id) => {
      const { costItem, costCount = 0 } = db.get_item_db(id)!;
      if (!costItem) return Infinity;
      return sum + costCount * (costItem === CURRENCY.diamond ? MONEY_WORTH : 1);
    }, 0);
  const missing = mgrSuit.getAllSuits().map((suitId) => db.get_suit_db(suitId)!.parts.filter((id) => game.count(id) === 0));
  const whole = missing.filter((parts) => Number.isFinite(costOf(parts))).sort((one, other) => costOf(one) - costOf(other)).flat();
  const rest = missing.flat().filter((id) => db.get_item_db(id)!.costItem);
  return [...new Set([...whole, ...rest])];
}
const canPay = (game: Game, id: Id) => {
  const { costItem, costCount } = game.registry.db.get_item_db(id)!;
  const kept = !child.ads && costItem === CURRENCY.diamond ? 10_000 : 0;
  return game.count(costItem!) >= costCount! + kept;
};
export function shopping(game: Game) {
  if (!wishes(game).some((id) => canPay(game, id))) return;
  press(game, 'PanelMain/cc_buttonFree');
  new Room(game);
  press(game, 'PanelRoom/cc_buttonShop');
  const shop = new PartShop(game);
  for (const id of wishes(game)) {
    if (!canPay(game, id)) continue;
    shop.openTab(tabOf(game.registry.db.get_item_db(id)!.gid!));
    if (!shop.goods.some(({ itemId }) => itemId === id)) continue;
    shop.choose(id);
    tapTwice(game, 'PanelShopPart/cc_buttonBuy');
    clearRewards(game);
  }
}
function mainQuests(game: Game) {
  for (let turn = 0; turn < 12 && game.playtest.textOf('PanelMain/cc_mainQuestTip') === '点击领奖'; turn++) {
    if (!canTap(game, 'PanelMain/cc_buttonMainQuest')) break;
    game.tap('PanelMain/cc_buttonMainQuest');
    game.run(1);
    home(game);
  }
}
function dailyQuests(game: Game) {
  game.tap('PanelMain/cc_buttonDaily');
  game.waitFor('PanelQuest');
  game.run(1);
  for (let turn = 0; turn < 12 && reach(game, 'PanelQuest/cc_buttonReceive'); turn++) {
    game.tap('PanelQuest/cc_buttonReceive');
    clearRewards(game);
    if (game.panels.includes('PanelQuestTip')) press(game, 'PanelQuestTip/cc_buttonOk');
  }
  note('daily quests done', `${game.registry.mgrDailyQuest.getCompleteCount()}`);
  if (game.registry.mgrDailyQuest.getCompleteCount() < 6 || !game.panels.includes('PanelQuest')) return;
  game.tap('PanelQuest/cc_buttonGift');
  game.run(2);
  note('gift of the day', `${game.panels.at(-1)}`);
  clearRewards(game);
  if (game.panels.includes('PanelPartLottery')) {
    tapTwice(game, 'PanelPartLottery/cc_buttonLottery');
    game.run(3);
    note('gift', clearRewards(game).join(' '));
  }
}

const PAID_AT_THE_END = { 16: ['lanjiaowei_key', 4], 17: ['ruanxiao_key', 5], 18: ['tanzhenzhen_key', 5], 19: ['zhuoyun_key', 5], 22: ['chan_gong_zhu_chip', 4] } as const;
const PET_CHIPS = { bxcl: 'pet_bwcl_chip', wymx: 'pet_bear_energy', dndh: 'pet_dndh_chip', pyq: 'pet_pyq_chip' } as const;
/** The album pays for whole suits; who has all chips of a character pays for her contract. */
const evening: Deed = (game) => {
  const { mgrSuit, mgrGame, mgrPet, mgrCollect, mgrAlert } = game.registry as any;
  for (const suitId of mgrSuit.getHasSuits()) {
    if (!mgrSuit.hasAward(suitId)) continue;
    game.openPanel('PanelSuitAward', suitId);
    const button = reach(game, ...(child.ads && chosenAds < MOST_CHOSEN ? ['PanelSuitAward/cc_buttonAdvGet'] : []), 'PanelSuitAward/cc_buttonGet', 'PanelSuitAward/cc_buttonClose');
    if (button?.includes('Adv')) chosenAds++;
    if (button) tapTwice(game, button);
    clearRewards(game);
    game.run(1);
  }
  const pays = () => {
    if (child.ads) {
      adsToday++;
      return true;
    }
    return game.count(CURRENCY.diamond) >= 150 && mgrAlert.pay(CURRENCY.diamond, 150);
  };
  for (const [idx, [chip, needed]] of Object.entries(PAID_AT_THE_END)) {
    if (game.count(chip) >= needed && !mgrGame.isContractUnlock(Number(idx)) && pays()) mgrGame.contractUnlock(Number(idx));
  }
  for (const [pet, chip] of Object.entries(PET_CHIPS)) {
    if (game.count(chip) >= 4 && !mgrPet.isOwned(pet) && pays()) mgrPet.setPetAdUnlocked(pet);
  }
  if (game.count('alzs_chip') >= 4 && game.count('26005') === 0 && pays()) game.give('26005', 1);
  // These come for a single chip.
  if (!child.ads) for (const idx of [5, 6]) if (!mgrGame.isContractUnlock(idx) && pays()) mgrCollect.giveChipOfRole(idx);
  game.run(2);
};

// What is written down.
let day = 1;
const turns = new Map<string, number>();
const seenEver = new Map<string, number>();
let today: string[] = [];
let notes = new Map<string, string>();
function seen(what: string) {
  if (!seenEver.has(what)) {
    seenEver.set(what, day);
    today.push(what);
  }
}
function note(what: string, value: string) {
  notes.set(what, value);
}
function look(game: Game) {
  for (const panel of game.panels) seen(panel);
  if (game.panels.includes('PanelDialog')) {
    try {
      seen(`dialog: ${game.textOf('PanelDialog/cc_descLabel').replace(/\s+/g, ' ')}`);
    } catch {}
  }
}
interface State { readonly sets: Record<string, readonly string[]>; readonly counts: Record<string, number | string> }
function stateOf(game: Game): State {
  const { mgrSuit, mgrCollect, mgrGame, db, mgrLevel } = game.registry;
  const { mItem, mQuest, mUp } = game.inside.models;
  const record = () => {
    game.inside.FileRecord.flush();
    return JSON.parse(Object.values(game.saved).find((text) => text.startsWith('{') && text.includes('items_data'))!);
  };
  const saved = record();
  const parts = mgrSuit.getAllSuits().flatMap((id) => db.get_suit_db(id)!.parts);
  const sale = [...new Set(parts)].filter((id) => db.get_item_db(id)!.costItem && game.count(id) === 0);
  const coins = sale.filter((id) => db.get_item_db(id)!.costItem === CURRENCY.coin);
  const sum = (ids: readonly string[]) => ids.reduce((all, id) => all + db.get_item_db(id)!.costCount!, 0);
  const diamonds = sale.filter((id) => !coins.includes(id));
  const keys = (value: unknown) => Object.entries(value ?? {}).filter(([, is]) => is).map(([key]) => key);
  return {
    sets: {
      suits: mgrSuit.getHasSuits().map((id: string) => db.get_suit_db(id)!.name),
      characters: Object.values(db.get_role_contract_db_map()).filter((row) => mgrGame.isContractUnlock(row.contractIdx)).map(({ name }) => name),
      'main quests': mQuest.getQuestByType(QUEST_TYPE.main).filter((id: string) => mQuest.isFinish(id)).map((id: string) => db.get_quest_db(id)!.name ?? id),
      puzzles: keys(saved.role_house_finished_stage_ids),
      'chips': Object.keys(db.get_item_db_map()).filter((id) => /chip|_key|gemstone/.test(id) && game.count(id) > 0).map((id) => `${id}:${game.count(id)}`),
      garments: [...new Set(parts)].filter((id) => game.count(id) > 0).map((id) => db.get_item_db(id)!.name),
    },
    counts: {
      clients: mgrLevel.getLastLevel() + (mgrLevel.isEndStage() ? 1 : 0),
      level: mUp.getLevel?.('role_level') ?? game.count('role_level'),
      cat: game.registry.mgrCat.catLevel,
      coins: game.count(CURRENCY.coin),
      diamonds: game.count(CURRENCY.diamond),
      crystals: game.count(CURRENCY.crystal),
      clientTickets: game.count(CURRENCY.clientTicket),
      hearts: game.count(CURRENCY.likeTicket),
      duelTickets: game.count(CURRENCY.duelTicket),
      wheel: game.count('dress_up_room_lottery_ticket'),
      pets: mgrCollect.getPetCollectProgress().join('/'),
      staves: mgrCollect.getStaffCollectProgress().join('/'),
      forSale: `${coins.length} parts for ${sum(coins)} coins, ${diamonds.length} for ${sum(diamonds)} diamonds`,
      cards: Object.keys(saved.KEY_CARD_DATA?.cardNums ?? {}).length,
      cardStages: keys(saved.KEY_CARD_DATA?.stagePassInfo).length,
    },
  };
}

/** What this day lacked, each in a sentence. */
const lacks: string[] = [];
function judge(game: Game, before: State | undefined, after: State) {
  const { db, mgrSuit, mgrCollect } = game.registry;
  const lack = (text: string) => lacks.push(`day ${day}: ${text}`);
  if (Number(after.counts.clients) <= Number(before?.counts.clients ?? 0)) lack(`nobody new to dress; all ${after.counts.clients} clients are served`);
  const parts = new Set(mgrSuit.getAllSuits().flatMap((id) => db.get_suit_db(id)!.parts));
  for (const [name, money] of Object.entries({ coins: CURRENCY.coin, diamonds: CURRENCY.diamond })) {
    const prices = [...parts].map((id) => db.get_item_db(id)!).filter(({ id, costItem }) => costItem === money && game.count(id) === 0).map(({ costCount }) => costCount!);
    if (prices.length === 0) lack(`no clothes are left for ${name}, and she has ${game.count(money)}`);
    else if (game.count(money) > Math.max(...prices)) lack(`she has ${game.count(money)} ${name}, and the dearest garment costs ${Math.max(...prices)}`);
  }
  const { mQuest } = game.inside.models;
  if (mQuest.getQuestByType(QUEST_TYPE.main).every((id: string) => mQuest.isFinish(id))) lack('no main quest is open');
  if (day !== 30) return;
  const [characters] = mgrCollect.getRoleCollectProgress();
  const [pets] = mgrCollect.getPetCollectProgress();
  if (characters! < 4) lack(`only ${characters} characters after a month`);
  if (pets! < 1) lack('no pet after a month');
}

export async function playMonth(one: Child): Promise<readonly string[]> {
  child = one;
  const file = `${process.env.OUT ?? '.cache'}/out-${one.name}.txt`;
  const log = (text: string) => appendFileSync(file, `${text}\n`);
  writeFileSync(file, `${new Date().toISOString()} ${JSON.stringify(one)}\n`);
  const lastPlayed = new Map<string, number>();
  const failures = new Map<string, string[]>();
  const needsAd = new Map<string, number>();
  const skips = new Map<string, string[]>();
  let game: Game | undefined;
  let before: State | undefined;
  let played = 0;
  const money = new Map<string, number>();
  const fail = (name: string, text: string) => {
    failures.set(name, [...(failures.get(name) ?? []), `day ${day}: ${text}`]);
    log(`    ! ${name}: ${text.slice(0, 400)}`);
  };
  for (day = 1; day <= (one.days ?? 30); day++) {
    today = [];
    notes = new Map();
    money.clear();
    const realStart = Date.now();
    const ads: string[] = [];
    const done: string[] = [];
    const tried = new Set<string>();
    let deed = 'greetings';
    let adOpened = false;
    let clients = 0;
    let spent = 0;
    adsToday = chosenAds = 0;
    for (let session = 0; session < 4 && spent < 22; session++) {
      const isFirst = !game;
      const now: Game = await Game.startToTitle(game, session ? 60 : DAY, { withGuides: isFirst, withGreetings: true });
      game = now;
      now.frameMs = 50;
      new now.inside.MsgHandler().registerMsg({
        UI_SHOW_TIP: (text: string) => seen(`tip: ${text} (${deed})`),
        ADV_SHOW_SUC: ({ advName }: { advName: string }) => {
          if (/^(grid_ad|native|int|banner)/.test(advName)) return;
          ads.push(advName);
          adsToday++;
        },
        ITEM_CHANGE: ({ itemId, changeCount }: { itemId: string; changeCount: number }) => {
          if (itemId !== CURRENCY.coin && itemId !== CURRENCY.diamond) return;
          const kind = itemId === CURRENCY.coin ? 'coins' : 'diamonds';
          const key = `${kind} ${changeCount > 0 ? 'gained' : 'spent'}`;
          money.set(key, (money.get(key) ?? 0) + Math.abs(changeCount));
          const from = `${changeCount > 0 ? '+' : '-'}${kind[0]} ${deed}`;
          money.set(from, (money.get(from) ?? 0) + Math.abs(changeCount));
        },
      } as any);
      if (!one.ads) {
        takeAnswers(now, (reply, pass) => {
          if (reply.cmd === '/c/openAdvResult' && reply.data?.advId === '4') {
            adOpened = true;
            pass({ ...reply, data: { ...reply.data, code: 0 } } as any);
          } else pass(reply);
        });
      }
      const before = spent;
      const adsBefore = adsToday;
      const start = now.inside.Timer.time;
      const minutes = () => before + (now.inside.Timer.time - start) / 60 + (adsToday - adsBefore) / 2;
      let broken = false;
      const recover = (name: string) => {
        try {
          home(now);
        } catch (error) {
          fail(`home after ${name}`, `${error}`);
          now.errors.take();
          try {
            now.playtest.closeAllBut('PanelMain', 'PanelTip');
            now.run(3);
            home(now);
          } catch {
            broken = true;
          }
        }
      };
      const perform = (name: string, act: Deed) => {
        deed = name;
        adOpened = false;
        const from = now.inside.Timer.time;
        let result = '';
        try {
          act(now);
          look(now);
          turns.set(name, (turns.get(name) ?? 0) + 1);
        } catch (error) {
          const text = `${error instanceof Error ? error.message : error}`.split('\n').slice(0, 4).join(' | ').slice(0, 400);
          result = error instanceof Skip ? `(${text})` : '!';
          look(now);
          if (error instanceof Skip) skips.set(name, [...(skips.get(name) ?? []), `day ${day}: ${text}`]);
          else if (!one.ads && (adOpened || /PanelAdv|PanelDiamondGift/.test(text))) {
            needsAd.set(name, (needsAd.get(name) ?? 0) + 1);
            result = '(ad)';
          } else if (/PanelAdvDialog/.test(text)) result = '(used up)';
          else if (/PanelRoleLvup/.test(text)) result = '(level)';
          else fail(name, text);
          now.errors.take();
        }
        recover(name);
        done.push(`${name}${result} ${Math.round(now.inside.Timer.time - from)}s`);
        return result;
      };
      now.tap('PanelSplash/cc_bg');
      if (isFirst) startPlayed(now);
      else now.waitFor('PanelMain', 20);
      deed = 'greetings';
      recover('greetings');

      const names = (one.only ?? Object.keys(GAMES)).filter((name) => name !== 'client');
      let sinceShop = 0;
      while (!broken && minutes() < 22) {
        // Dressing clients is the heart of the game: every third thing that she does.
        const wantsClient =
          (!one.only || one.only.includes('client')) && clients < 5 && played % 3 === 0 && now.count(CURRENCY.clientTicket) > 0;
        played++;
        if (wantsClient) {
          clients++;
          perform('client', client);
        } else {
          const next = names
            .filter((name) => !tried.has(name) && !needsAd.has(name) && (failures.get(name)?.length ?? 0) < 4)
            .sort((a, b) => (lastPlayed.get(a) ?? 0) - (lastPlayed.get(b) ?? 0))[0];
          if (!next) {
            if (!one.only || done.length > 70) break;
            tried.clear();
            continue;
          }
          lastPlayed.set(next, played);
          perform(next, GAMES[next]!);
          tried.add(next);
        }
        if (broken) break;
        deed = 'main quests';
        try {
          mainQuests(now);
        } catch (error) {
          fail('main quests', `${error}`);
          now.errors.take();
        }
        if (++sinceShop >= 5) {
          sinceShop = 0;
          perform('shopping', shopping);
        }
      }
      if (!broken) {
        perform('evening', evening);
        perform('daily quests', dailyQuests);
        perform('shopping', shopping);
        note('hub quest', `${now.playtest.textOf('PanelMain/cc_mainQuestTitle')} ${now.playtest.textOf('PanelMain/cc_mainQuestTip')}`);
      }
      now.run(2);
      spent = minutes();
    }
    const after = stateOf(game!);
    const fresh = Object.entries(after.sets).flatMap(([name, values]) => {
      const old = new Set(before?.sets[name] ?? []);
      const added = values.filter((value) => !old.has(value));
      return added.length ? [`  new ${name} (${values.length}, +${added.length}): ${added.slice(0, 40).join(' ')}`] : [];
    });
    log(`DAY ${day}, ${Math.round(spent)} min (${Math.round((Date.now() - realStart) / 1000)} s real): ${Object.entries(after.counts).map(([name, value]) => `${name} ${value}`).join(', ')}`);
    log(`  done: ${done.join(', ')}`);
    log(`  money: ${[...money].sort(([, a], [, b]) => b - a).map(([name, value]) => `${name} ${value}`).join(', ')}`);
    log(`  ads (${ads.length}): ${[...new Set(ads)].join(' ')}`);
    log(fresh.join('\n'));
    log(`  notes: ${[...notes].map((pair) => pair.join(' ')).join('; ')}`);
    log(`  first seen: ${today.join(' | ')}`);
    judge(game!, before, after);
    before = after;
    writeFileSync(`${process.env.OUT ?? '.cache'}/rec-${one.name}-${day}.json`, JSON.stringify(game!.saved));
  }
  log('FAILURES');
  for (const [name, list] of failures) log(`${name}: ${list.length}x\n   ${list.slice(0, 3).join('\n   ')}`);
  log('SKIPS');
  for (const [name, list] of skips) log(`${name}: ${list.length}x ${list[0]} … ${list.at(-1)}`);
  log(`NEEDS AD: ${[...needsAd.keys()].join(' ')}`);
  log(`TURNS: ${[...turns].map((pair) => pair.join(' ')).join(', ')}`);
  log(`LACKS\n${lacks.join('\n')}`);
  log(`finished ${new Date().toISOString()}`);
  return lacks;
}
void HOUR; void tapEntry; void clapToTheEnd; void serve; void isGameOver;
