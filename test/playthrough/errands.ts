/** What a child looks after on the hub between two games: quests, and the characters and pets who may come. */
import { PET_INDEX_TO_NAME } from '../../src/data/constants/collectIds';
import { isCharacter } from '../../src/data/tables/characters';
import { comeHome } from './atHome';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, tapTwice } from './services';

/** The pages of the collection. */
const ROLE = 'PanelCollectRoleDetail';
const PET = 'PanelCollectPetDetail';

/** What she presses on a screen before she leaves it, see `comeHome`. */
type Offers = Parameters<typeof comeHome>[1];

/** Collects the rewards of the hub's quests. */
export function mainQuests(game: Game, offers: Offers) {
  for (let turn = 0; turn < 12 && game.playtest.textOf('PanelMain/cc_mainQuestTip') === '点击领奖'; turn++) {
    if (!game.playtest.canTap('PanelMain/cc_buttonMainQuest')) break;
    game.tap('PanelMain/cc_buttonMainQuest');
    game.run(1);
    comeHome(game, offers);
  }
}
/** Collects the rewards of the day's quests, and the gift for all of them. */
export function dailyQuests(game: Game) {
  game.tap('PanelMain/cc_buttonDaily');
  game.waitFor('PanelQuest');
  const receive = 'PanelQuest/cc_buttonReceive';
  for (let turn = 0; turn < 6; turn++) {
    game.run(0.5);
    if (!game.playtest.canTap(receive)) break;
    tapTwice(game, receive);
    clearRewards(game);
    if (game.panels.includes('PanelQuestTip')) press(game, 'PanelQuestTip/cc_buttonOk');
  }
  if (!game.registry.mgrDailyQuest.isGiftWaiting) return;
  press(game, 'PanelQuest/cc_buttonGift');
  game.run(2);
  if (game.panels.includes('PanelPartLottery')) tapTwice(game, 'PanelPartLottery/cc_buttonLottery');
}
/** The album pays for each complete suit. */
export function suitRewards(game: Game, offers: Offers) {
  const { mgrSuit } = game.registry;
  for (const suitId of mgrSuit.getHasSuits().filter((id) => mgrSuit.hasAward(id))) {
    game.openPanel('PanelSuitAward', suitId);
    comeHome(game, offers);
  }
}
/**
 * Calls the characters and pets of whom she has all pieces, or who need only one. Most of them cost an ad or diamonds;
 * `offers` tells whether she has any to spare.
 */
export function callFriends(game: Game, offers: NonNullable<Offers>) {
  const { db, mgrCollect, mgrGame, mgrPet, mgrRoleTest } = game.registry;
  const roles = Object.values(db.get_role_contract_db_map()).filter(isCharacter);
  for (const { contractIdx: roleIdx } of roles) {
    const isNear = mgrRoleTest.oneAdRoleIdxes.includes(roleIdx) || !mgrCollect.lacksChipsOfRole(roleIdx);
    if (mgrGame.isContractUnlock(roleIdx) || !isNear || offers(ROLE).length === 0) continue;
    game.openPanel(ROLE, { roleIdx });
    if (!mgrRoleTest.oneAdRoleIdxes.includes(roleIdx)) press(game, `${ROLE}/cc_buttonEntry`);
    comeHome(game, offers);
  }
  for (const { petId } of Object.values(db.get_collect_pet_db_map())) {
    const [held, needed] = mgrCollect.getPetCurrentAndNeedChipCount(petId);
    const isHere = mgrPet.isOwned(PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME]);
    if (isHere || held < needed || offers(PET).length === 0) continue;
    game.openPanel(PET, { petId });
    game.run(1);
    if (game.playtest.canTap(`${PET}/cc_buttonEntry`)) game.tap(`${PET}/cc_buttonEntry`);
    comeHome(game, offers);
  }
}
