/** The games that a child plays again and again. Each deed starts on the hub; `comeHome` leads back there. */
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { PanelShopLvup } from '../../src/hub/cat/PanelShopLvup';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { SKINCARE_STEPS } from '../skincareStrokes';
import type { Game } from './Game';
import { acceptClient, dressForWish, finishClient } from './helpClient';
import { enterRoom, fight, leave } from './ladderPlay';
import { MIRROR, vote } from './mirrorPlay';
import { press } from './presses';
import { clearRewards, startInShop, tapTwice, waitForResult } from './services';
import { CHASE, placeOf, skate } from './skatingPlay';
import { playSteps } from './skincarePlay';
import { BUTTERFLIES, catchButterflies, sortWaste, startFromHub, WASTE } from './streetPlayer';
import { BENCH, sewDress, waitForCustomer } from './tailorPlay';
import { followPoster } from './weekDoors';

export function client(game: Game) {
  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  finishClient(game, acceptClient(game));
}

export function skincare(game: Game) {
  game.playtest.wish(ACCOMPANY_GAMES.SKINCARE);
  press(game, 'PanelMain/cc_buttonPlay');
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
  followPoster(game, JUMP_PANEL.SZZ);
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

const CAT_SHOP = 'PanelShopLvup';
/** Buys the first thing that she can pay for, and lets the cat rise, or takes what it has saved. */
export function catShop(game: Game) {
  followPoster(game, JUMP_PANEL.SHOP_LVUP);
  game.waitFor(CAT_SHOP, 20);
  const { db, mgrCat } = game.registry;
  const { mPay } = game.inside.models;
  const place = mgrCat.getPays().findIndex((id) => {
    const { costItemId, costCount } = db.get_pay_db(id)!;
    return mPay.getActive(id) && game.count(costItemId!) >= costCount!;
  });
  if (place >= 0) {
    const { scrollView1 } = game.view<PanelShopLvup>(CAT_SHOP);
    scrollView1.centerTo(place);
    game.run(0.5);
    tapTwice(game, scrollView1.getItem(place)!.buttonBuy.node);
    clearRewards(game);
  }
  if (mgrCat.getProgress() >= 1) press(game, `${CAT_SHOP}/cc_buttonLvup`, 'PanelCatLvup/cc_buttonLvup');
  else if (mgrCat.curCoinCount > 0) press(game, `${CAT_SHOP}/cc_buttonCoin`);
}

/** She needs a ticket for each match. */
export function duel(game: Game) {
  if (game.count(CURRENCY.duelTicket) === 0) return;
  followPoster(game, JUMP_PANEL.PVP);
  game.waitFor('PanelPvp', 20);
  dressForWish(game, enterRoom(game), game.registry.mgrPvp.curLevelDb);
  fight(game, 2);
  leave(game);
}

export function tailor(game: Game) {
  const isThere = () => game.playtest.isOpen('vCinemaDialog') || game.panels.includes('PanelMakingClothes');
  // A quest may have led her there.
  if (!isThere()) game.tap('PanelMain/cc_buttonMakeClothes');
  game.until(isThere, 40);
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
