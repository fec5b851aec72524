/** How reward screens offer ads. */
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { SAVED } from '../saved';

let beginTime = 0;
let lastRecoverTime = 0;

export function rememberStart() {
  beginTime = Timer.elapsed;
}
/** Seconds since the game was started. */
export function getBeginGamePassTime() {
  const seconds = Timer.elapsed - beginTime;
  Logger.log('getBeginGamePassTime', seconds);
  return seconds;
}

/** Whether a screen may show a tick box that lets OK play an ad. If so, the pause until the next time starts. */
export function getShowConfirm() {
  const { b_adv_reward_confirm, confirm_time_cds } = db.cop;
  if (!b_adv_reward_confirm) return false;
  if (Timer.time - FileRecord.getData(SAVED.lastConfirmTime) < confirm_time_cds) return false;
  FileRecord.setData(SAVED.lastConfirmTime, Timer.time);
  return true;
}

export function markTrigItemGetToBottom() {
  lastRecoverTime = Timer.now;
}
export function isTrigItemGetToBottomCd() {
  return Timer.now - lastRecoverTime >= db.cop.item_get_recover_cd;
}
/**
 * Whether the reward dialog is at the bottom, as if there were a banner, and whether it moves back to the middle after
 * a while.
 */
export function getItemGetToBottomInfo(): [toBottom: boolean, recover: boolean] {
  const { b_item_get_to_bottom, item_get_no_recover_dur, item_get_recover_ratio } = db.cop;
  if (!b_item_get_to_bottom) {
    Logger.log('canItemGetToBottom no, 没有开启');
    return [false, false];
  }
  const mayRecover = getBeginGamePassTime() >= item_get_no_recover_dur && isTrigItemGetToBottomCd();
  if (!mayRecover || !Mathf.randomEnable(item_get_recover_ratio)) return [true, false];
  markTrigItemGetToBottom();
  return [true, true];
}
