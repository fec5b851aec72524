/** What opens by itself when the player comes to the hub. */
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { isHuman } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { isMakeupOnly } from '../../data/tables/editions';
import { storage } from '../../platform';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { PanelShare } from '../../services/share/PanelShare';
import { PanelDialogCat } from '../cat/PanelDialogCat';
import { ROLE_STATE } from '../constants';
import { whenHome } from '../game/afterGame';
import { mgrGame } from '../game/mgrGame';
import { mgrOffline } from '../game/mgrOffline';
import { mgrAlert } from '../mgrAlert';
import type { PanelMain } from './PanelMain';
import { showRewards } from './waitingRewards';

const RANK_SLOT = 0;
const CAT_SLOT = 3;
const SHARE_SLOT = 8;

const DEVICE_IS_FULL = '设备的空间满了，新的进度可能存不下来。请大人帮忙清理一下空间吧！';
const SAVING_IS_FORBIDDEN = '浏览器不让游戏保存进度，关掉页面后进度就没有了。请大人帮忙看看浏览器的设置吧！';

/** Opens these by themselves, one after the other, as long as the player is on this hub. */
function offer(hub: PanelMain, ...prompts: Done[]) {
  whenHome(...prompts.map((prompt) => () => hub.isDisposed || prompt()));
}

/** Opens what greets the player on the hub. Not called if a guide has begun. */
export function greet(hub: PanelMain) {
  const { context } = hub;
  if (!context?.data) {
    // While the doll sleeps, this waits until she has woken up.
    const isAsleep = context?.bFromSceneMain && mgrOffline.offlineProfit > 0;
    if (!isAsleep) offerIncomeOrTips(hub);
    offer(hub, offerSubscription);
  }
  if (db.cop.isSupportFavoriteGuide) mgrSdk.addGameToMyFavorite();
}
function offerSubscription() {
  if (mgrGame.isSupportSubscribe && !_G.isGuiding && mgrGame.isSubScrbeCd() && db.cop.b_alert_subscribe === 1) {
    mgrAlert.openUnasked('PanelSubscribe');
  }
}
/** Opens what greets the player when she comes to the hub with another character. */
export function greetNewCharacter(hub: PanelMain) {
  tryOpenTips(hub);
  offer(hub, offerSubscription, offerDownload, () => PanelDialogCat.tryOpenPanel(CAT_SLOT), shareNews);
}
function offerDownload() {
  if (mgrGame.isSupportOpenUrl && !_G.isGuiding) mgrAlert.openUnasked('PaneOpenUrlReward');
}
function shareNews() {
  if (!PanelShare.hasOffer(SHARE_SLOT)) return;
  const news = isHuman(mgrGame.character) ? '恭喜你成功地召唤出了伙伴！' : '恭喜你成功和娃娃缔结了契约！';
  mgrPanel.openPanel('PanelShare', {
    shareIdx: SHARE_SLOT,
    desc: `${news}快把这个好消息告诉更多人吧！`,
    descWithoutShare: news,
  });
}

function offerIncomeOrTips(hub: PanelMain) {
  const hasIncome = offerIncome(hub);
  if (!hasIncome || db.cop.b_alert_hud_prompt_offline === 1) tryOpenTips(hub);
}
/**
 * Offers the coins that the doll has earned, once a day: when the player is back from her first game, or has just
 * closed a screen.
 */
export function offerIncome(hub: PanelMain) {
  const isAwake = mgrGame.roleState === ROLE_STATE.awake;
  const hasIncome = isAwake && !mgrOffline.offlineShowed && mgrOffline.offlineProfit > 0;
  if (hasIncome) offer(hub, () => mgrOffline.offlineShowed || mgrAlert.openUnasked('PanelOffline'));
  return hasIncome;
}
/** Opens what greets the player when a day starts while the page is open. */
export function greetNewDay(hub: PanelMain) {
  offerIncome(hub);
  tryOpenTips(hub);
}

/** Offers a tip, and then to follow the game's account. Tips lead to games that the plain makeup game lacks. */
export function tryOpenTips(hub: PanelMain) {
  if (!isMakeupOnly()) offer(hub, openTip, mgrGame.tryShowPanelFollow);
}
/** Opens the first tip that is possible. */
function openTip() {
  if (!mgrGame.tryOpenAdvertisingTips() && !mgrGame.tryOpenPanelRankVideoTips(RANK_SLOT)) showRewards();
}

/**
 * Warns the player that her progress may be lost: at the start if the browser forbids saving, and each time the device
 * has run out of space.
 */
export function tellOfLoss() {
  if (FileRecord.takeUntoldLoss()) mgrAlert.alertDialog(storage.isLasting ? DEVICE_IS_FULL : SAVING_IS_FORBIDDEN);
}

/** After the tutorial, offers today's present, and then to put the game on the desktop. */
export function afterTutorial(hub: PanelMain) {
  offer(hub, () => registry.mgrSign.isTodayFinish || mgrAlert.openUnasked('PanelSign'), mgrAlert.tryOpenInstall);
}
