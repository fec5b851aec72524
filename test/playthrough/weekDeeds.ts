/** What a child does during the first week. Each deed starts on the hub; `comeHome` leads back there. */
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import type { PartId } from '../../src/contracts/rows';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import { CURRENCY } from '../../src/tables/items';
import { SKINCARE_STEPS } from '../skincareStrokes';
import { comeHome } from './atHome';
import type { Game } from './Game';
import { acceptClient, dressForWish, finishClient } from './helpClient';
import { enterRoom, fight, leave } from './ladderPlay';
import { MIRROR, vote } from './mirrorPlay';
import { PartShop, tabOf } from './PartShop';
import { press, pressUntil } from './presses';
import { Room } from './Room';
import { clearRewards, startInShop, tapTwice, waitForResult } from './services';
import { tapWords } from './shelves';
import { CHASE, placeOf, skate } from './skatingPlay';
import { playSteps } from './skincarePlay';
import { BUTTERFLIES, catchButterflies, sortWaste, startFromHub, WASTE } from './streetPlayer';
import { BENCH, sewDress, waitForCustomer } from './tailorPlay';
import { followQuest } from './weekDoors';

export type Deed = (game: Game) => unknown;

export function client(game: Game) {
  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  finishClient(game, acceptClient(game));
}

export function skincare(game: Game) {
  game.playtest.wish(ACCOMPANY_GAMES.SKINCARE);
  game.tap('PanelMain/cc_buttonPlay');
  startInShop(game);
  playSteps(game, SKINCARE_STEPS);
  waitForResult(game);
}
export function waste(game: Game) {
  startFromHub(game, WASTE);
  sortWaste(game);
}
export function butterflies(game: Game) {
  startFromHub(game, BUTTERFLIES);
  catchButterflies(game);
}

/** Rates dolls as long as there are hearts, and draws the mirror's gift if allowed. */
export function mirror(game: Game) {
  followQuest(game, ['点赞3次', '魔镜礼物'], PART_SOURCE.weeklyShow);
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
}

/** How many coins a diamond is worth to the player when she decides which suit to collect. */
const COINS_FOR_DIAMOND = 150;

/** The missing parts of the suits that can be bought, starting with the suits that cost least to complete. */
function wishes(game: Game): readonly PartId[] {
  const { db, mgrSuit } = game.registry;
  const costOf = (parts: readonly PartId[]) =>
    parts.reduce((sum, id) => {
      const { costItem, costCount = 0 } = db.get_item_db(id)!;
      if (!costItem) return Infinity;
      return sum + costCount * (costItem === CURRENCY.diamond ? COINS_FOR_DIAMOND : 1);
    }, 0);
  const wanted = mgrSuit
    .getAllSuits()
    .map((suitId) => db.get_suit_db(suitId)!.parts.filter((id) => game.count(id) === 0))
    .filter((missing) => Number.isFinite(costOf(missing)))
    .sort((one, other) => costOf(one) - costOf(other))
    .flat();
  return [...new Set(wanted)];
}
const canPay = (game: Game, partId: PartId) => {
  const { costItem, costCount } = game.registry.db.get_item_db(partId)!;
  return game.count(costItem!) >= costCount!;
};
/** The garment for which the player is saving. */
export function nextWish(game: Game): string {
  const { db } = game.registry;
  const id = wishes(game).find((each) => !canPay(game, each));
  if (!id) return '';
  const { name, costItem, costCount } = db.get_item_db(id)!;
  return `${name} for ${costCount} ${costItem === CURRENCY.diamond ? 'diamonds' : 'coins'}`;
}

/** Completes one suit after the other, as long as there is money. */
export function shopping(game: Game) {
  if (!wishes(game).some((id) => canPay(game, id))) return;
  press(game, 'PanelMain/cc_buttonFree');
  new Room(game);
  press(game, 'PanelRoom/cc_buttonShop');
  const shop = new PartShop(game);
  for (const id of wishes(game)) {
    if (!canPay(game, id)) continue;
    shop.openTab(tabOf(game.registry.db.get_item_db(id)!.gid!));
    // A few things are not sold, but given for an ad.
    if (!shop.goods.some(({ itemId }) => itemId === id)) continue;
    shop.choose(id);
    tapTwice(game, 'PanelShopPart/cc_buttonBuy');
    clearRewards(game);
  }
}

export function catShop(game: Game) {
  followQuest(game, ['猫咪小店'], PART_SOURCE.catShop);
  // The cat may have to grow before it sells the garment that has led her there.
  pressUntil(game, () => game.panels.includes('PanelShopLvup'), ['PanelDialog/cc_buttonYes']);
  game.run(1);
  tapWords(game, 'PanelShopLvup', '3购买');
}

export function duel(game: Game) {
  followQuest(game, ['搭配比赛'], PART_SOURCE.duel);
  game.waitFor('PanelPvp', 20);
  dressForWish(game, enterRoom(game), game.registry.mgrPvp.curLevelDb);
  fight(game, 2);
  leave(game);
}

export function tailor(game: Game) {
  game.tap('PanelMain/cc_buttonMakeClothes');
  game.until(() => game.playtest.isOpen('vCinemaDialog') || game.panels.includes('PanelMakingClothes'), 40);
  game.run(3);
  game.playtest.close('vCinemaDialog');
  waitForCustomer(game);
  tapTwice(game, 'PanelMakingClothes/cc_buttonHelp');
  game.waitFor(BENCH, 30);
  sewDress(game);
  game.run(5);
}

/** Flees from the princess on the ice, and may well be caught. */
export function skating(game: Game) {
  game.tap('PanelMain/cc_buttonFashionSkating');
  press(game, 'PanelSkatingPreview/cc_buttonStage2ndPhase', 'PanelSkatingSuit/cc_buttonSure');
  game.waitFor(CHASE, 30);
  game.until(() => placeOf(game, CHASE) > 0, 20);
  skate(game, CHASE);
}

/** Collects the rewards of the hub's quests. */
export function mainQuests(game: Game) {
  for (let turn = 0; turn < 12 && game.playtest.textOf('PanelMain/cc_mainQuestTip') === '点击领奖'; turn++) {
    if (!game.playtest.canTap('PanelMain/cc_buttonMainQuest')) break;
    game.tap('PanelMain/cc_buttonMainQuest');
    game.run(1);
    comeHome(game);
  }
}
export function dailyQuests(game: Game) {
  game.tap('PanelMain/cc_buttonDaily');
  game.waitFor('PanelQuest');
}
