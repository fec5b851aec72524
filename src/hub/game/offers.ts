/** Offers that open by themselves. Each has a chance and a pause, and none opens during a tutorial. */
import { PROMOTIONS } from '../../contracts/jumps';
import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { isOneDay } from '../../core/tools/dates';
import { Mathf } from '../../core/tools/Mathf';
import { PET_NAME, type PetName, ROLEIDX_NAME_MAP as ROLE } from '../../data/constants/collectIds';
import { db } from '../../data/tables/db';
import { isInEdition } from '../../data/tables/editions';
import { FOLLOW_STATE } from '../../services/channel/codes';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { THANKS, wasThanked } from '../../services/offers/gifts';
import { SAVED as OF_SERVICES } from '../../services/saved';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

/** Promotions, by slot, that are only shown while `b_version_open` contains this number. */
const EDITIONS: Readonly<Record<number, number>> = { 63: 1, 64: 2, 65: 3, 66: 4, 71: 5 };
/** The characters and pets that promotions are for, by slot. */
const FOR_CHARACTERS: Readonly<Record<number, ContractIdx>> = {
  17: ROLE.AYDR,
  28: ROLE.RX,
  30: ROLE.TZZ,
  56: ROLE.SNQQ,
  68: ROLE.JGZ,
  71: ROLE.LTWJ,
  72: ROLE.XJGZ,
  73: ROLE.SSGZ,
  74: ROLE.KY,
  75: ROLE.XZY,
  76: ROLE.PWJSB,
  77: ROLE.DaGZ,
};
const PETS: Readonly<Record<number, PetName>> = {
  32: PET_NAME.WYMX,
  42: PET_NAME.DNDH,
  50: PET_NAME.PYQ,
  64: PET_NAME.TWD,
  67: PET_NAME.TUZI,
};
/** Whether the player already has what the promotion is for. */
function isEnded(slot: number): boolean {
  const { mgrCompensate, mgrAnniversary, mgrGame, mgrPet } = registry;
  if (slot === 31) return mgrCompensate.isAllUnclockId();
  if (slot === 46) return mgrAnniversary.anniversaryEnd;
  const character = FOR_CHARACTERS[slot];
  const pet = PETS[slot];
  return (character !== undefined && mgrGame.isContractUnlock(character)) || (!!pet && mgrPet.isPetAdUnlocked(pet));
}
/** When each promotion was last shown. This is not saved. */
const alertPromptCd: Record<number, number> = {};

/** Tries the promotions in order. Returns true if one has opened. */
export function tryOpenAdvertisingTips() {
  const { alert_hud_prompt_list_v2, alert_hud_prompt_cds_v2, alert_hud_prompt_ratios_v2 } = db.cop;
  if (_G.isGuiding) return false;
  for (const slot of alert_hud_prompt_list_v2) {
    const panel = PROMOTIONS[slot];
    if (!panel || isEnded(slot) || !isInEdition({ versionIdx: EDITIONS[slot] })) continue;
    const isPausing = Timer.time <= (alertPromptCd[slot] ?? 0) + (alert_hud_prompt_cds_v2[slot] ?? 0);
    if (isPausing || !Mathf.randomEnable(alert_hud_prompt_ratios_v2[slot])) continue;
    alertPromptCd[slot] = Timer.time;
    mgrAlert.openUnasked(panel);
    return true;
  }
  Logger.log('没有宣传图可以弹出');
  return false;
}

export function tryOpenPanelRankVideoTips(slot: number, click?: Done) {
  const { rule_graph_ratios, rule_graph_cd, get_rank_tip_url } = db.cop;
  const pauseEnd = FileRecord.getData(SAVED.RANK_TIP_SHOW_LAST_TIME) + rule_graph_cd;
  if (!Mathf.randomEnable(rule_graph_ratios[slot]) || _G.isGuiding || Timer.time <= pauseEnd) return false;
  FileRecord.setData(SAVED.RANK_TIP_SHOW_LAST_TIME, Timer.time);
  if (get_rank_tip_url) mgrAlert.openUnasked('PanelVideoRankTipsRemote');
  else mgrAlert.openUnasked('PanelVideoRankTips', { fOnClick: click });
  return true;
}

/** Once a day, offers the gifts for following the game's account, until the player has them. */
export function tryShowPanelFollow() {
  const { isSupportFollowOfficialAccount, b_open_follow } = db.cop;
  if (!isSupportFollowOfficialAccount || b_open_follow !== 1) return;
  if (mgrSdk.followState !== FOLLOW_STATE.notFollowing || wasThanked(THANKS.following)) return;
  if (isOneDay(FileRecord.getData(SAVED.showPanelFollow), Timer.time)) return;
  mgrSdk.getFollowOfficialAccountState();
  FileRecord.setData(SAVED.showPanelFollow, Timer.time);
  mgrAlert.openUnasked('PanelFollow');
}

/** Sometimes recommends another game of the channel. */
export function shwoJumpOtherGame(slot: number) {
  const { jump_other_game_dialog_ratio, jump_other_game_dialog_cd } = db.cop;
  if (!Mathf.randomEnable(jump_other_game_dialog_ratio[slot])) return;
  if (_G.isGuiding || !registry.mgrGuide.isAllGuideFinished()) return;
  if (Timer.time - FileRecord.getData(SAVED.jumpOtherGameTime) <= jump_other_game_dialog_cd) return;
  FileRecord.setData(SAVED.jumpOtherGameTime, Timer.time);
  mgrAlert.openUnasked('PanelJumpOherDialog');
}

/** Allows the request for a review again. Called at the first start of a day. */
export function resetOpenReview() {
  FileRecord.changeData(OF_SERVICES.KEY_PREVIEW_DATA, { today: true });
}
/** Asks for a review in the channel's store, once per player. */
export function tryOpenReview() {
  const { enabled, today } = FileRecord.getData(OF_SERVICES.KEY_PREVIEW_DATA);
  if (!db.cop.pop_review_ratio || !enabled || !today) return false;
  FileRecord.setData(OF_SERVICES.KEY_PREVIEW_DATA, { enabled: false, today: false });
  mgrSdk.openReview();
  return true;
}
