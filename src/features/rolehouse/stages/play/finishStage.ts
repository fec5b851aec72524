/** What follows a solved stage: a result, a prize for a house, or nothing. */
import type { PanelContexts } from '../../../../contracts/panels';
import type { Done } from '../../../../contracts/shared';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { STAGE_GROUP } from '../../../../tables/role-house';
import { offerPrize } from '../../gifts/offerPrize';
import { mgrLotteryTitle } from '../../titles/mgrLotteryTitle';
import { chapterOf, isRewardMissing, takeReward } from '../chapterReward';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { CHIP_AD, givePetChip, lacksPetChips } from '../petChips';

type Played = PanelContexts['PanelRoleHouseStage'];

const DIAMONDS = 10;

/**
 * Notes that the stage is solved. Returns a function that opens what follows, to be called when the player has seen
 * what she did.
 */
export function finishStage(played: Played): Done {
  const { stageId, roleId = '', eventId, isAded, fOnCloseStage } = played;
  const isFirstFinish = !mgrRoleHouseStage.isStageFinished(stageId);
  mgrRoleHouseStage.finishStage(stageId);
  if (eventId) return () => givePrize(played);
  const chapter = chapterOf(stageId);
  if (chapter?.gid === STAGE_GROUP.class) {
    // A class stage pays every time. If it was found in another stage, the result opens later.
    const { rewardId, rewardCount } = db.get_role_house_stage_db_map()[stageId] ?? {};
    const won = rewardId && rewardCount ? models.mItem.give({ itemId: rewardId, count: rewardCount }) : null;
    const result = { bInStage: fOnCloseStage !== undefined, won };
    return () => mgrAlert.openPanelLoading('PanelRoleHouseStageResult3', result);
  }
  if (chapter?.gid === STAGE_GROUP.role) {
    const bReward = isFirstFinish || isRewardMissing(chapter);
    const result = { stageId, roleId, bReward, won: bReward ? takeReward(chapter) : [] };
    return () => mgrAlert.openPanelLoading('PanelRoleHouseStageResult2', result);
  }
  mgrRoleHouseStage.addRewardProgress();
  if (isAded && mgrRoleHouseStage.isRewardDue && lacksPetChips()) {
    // The ad that opened the stage has also paid for the chip.
    const won = givePetChip();
    return () => mgrAlert.openPanelLoading('PanelRoleHouseStageResult', { won });
  }
  return offerReward;
}

/**
 * After every few solved stages the player gets a chip of the pet, or else a title, or diamonds if she has all of
 * these.
 */
function offerReward() {
  if (!mgrRoleHouseStage.isRewardDue) return;
  if (lacksPetChips() && mgrAdv.checkActive(CHIP_AD)) {
    mgrAlert.openPanelLoading('PanelRoleHouseStageResult', { won: null });
  } else if (!mgrLotteryTitle.offerTitle() && !lacksPetChips()) {
    mgrRoleHouseStage.resetRewardProgress();
    mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: DIAMONDS });
  }
}

/** Offers the prize of the house for an ad, and then shows the house. */
function givePrize({ houseId, eventId = '' }: Played) {
  const event = db.get_role_house_trigger_stage_event_db_map()[eventId];
  const showHouse = () => {
    if (houseId) mgrAlert.openGameLoading('PanelRoleHouse', { houseId, itemId: event?.rewardItemId });
  };
  if (event) offerPrize(event, showHouse);
  else showHouse();
}
