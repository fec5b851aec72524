/** Presents for what the player does in the channel: sharing, subscribing and downloading. */
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { getMidnightTime } from '../../core/tools/dates';
import { SHARE_AWARD_SUIT_ID } from '../../data/constants/features';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { ANSWER_CODE } from '../../services/channel/codes';
import { DOWNLOAD_GIFTS, SUBSCRIBE_GIFTS } from '../../services/offers/gifts';
import { freeCoins } from '../../services/pay/packs';
import { SAVED as OF_SERVICES } from '../../services/saved';
import { CURRENCY } from '../../tables/items';
import { SUBSCRIPTION_PAUSE } from '../constants';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

const SHARES_A_DAY = 3;
const VIDEO_SHARES_A_DAY = 1;
/** Statistics event: a part is given for sharing. The index of the part in its suit is added. */
const PART_FOR_SHARING = 9308;
const PART_GIVEN = { forSharing: 1, forAd: 2 };
/** Statistics event for subscribing, and its value when the present is given. */
const SUBSCRIBE = 2505;
const SUBSCRIBE_REWARDED = 1;

const SHARE_GIFT = { itemId: CURRENCY.diamond, count: 10 };
const SHORTCUT_GIFT = { itemId: CURRENCY.diamond, count: 50 };

// Sharing a link gives diamonds; sharing a recording gives the parts of a suit.

/** Whether the player can still get today's part. */
const isPartDue = () => registry.mgrGame.videoShareAwardCount < VIDEO_SHARES_A_DAY;

/** Whether the player lacks a part of the suit for sharing. */
export const lacksSharePart = () => !!db.get_suit_db(SHARE_AWARD_SUIT_ID) && !mgrSuit.hasSuit(SHARE_AWARD_SUIT_ID);

export function getShareAward(video = false) {
  const isFirst = isPartDue();
  const gifts = payForShare();
  if (video && lacksSharePart() && (isFirst || mgrAdv.checkActive('share_part'))) {
    gifts.push(...givePart());
    mgrPanel.openPanel('PanelVideoShareReward', { gifts, isFirst });
  } else mgrAlert.alertItems(gifts);
}
/** Gives the diamonds, and returns what the player got. */
function payForShare(): ItemInfo[] {
  const { mgrGame } = registry;
  if (mgrGame.shareAwardCount >= SHARES_A_DAY) return [];
  mgrGame.shareAwardCount += 1;
  return [models.mItem.give(SHARE_GIFT, ITEM_REASON.sharing)];
}
/**
 * Gives the next part of the suit, once a day, and returns what the player got. With `force` an ad was watched for it,
 * and there is no limit.
 */
function givePart(force = false): ItemInfo[] {
  const suit = db.get_suit_db(SHARE_AWARD_SUIT_ID);
  if (!suit) {
    Logger.warn(`套装不存在 suitId = ${SHARE_AWARD_SUIT_ID}`);
    return [];
  }
  const place = suit.parts.findIndex((part) => !models.mItem.isOwned(part));
  if (place < 0 || !(force || isPartDue())) return [];
  registry.mgrGame.videoShareAwardCount += 1;
  GameStatistics.statisCommonEvent(PART_FOR_SHARING + place, force ? PART_GIVEN.forAd : PART_GIVEN.forSharing);
  return [models.mItem.give({ itemId: suit.parts[place]!, count: 1 }, ITEM_REASON.sharing)];
}
/** Gives the next part of the suit, and shows it. */
export const tryGetSharePartAward = (force?: boolean) => mgrAlert.alertItems(givePart(force));

// Subscribing to the notifications of the channel.

export function canSubscribe() {
  const { isSupportSubscribe, b_show_sub } = db.cop;
  return isSupportSubscribe && b_show_sub === 1 && !!FileRecord.getData(OF_SERVICES.SUBSCRIBE_COUNT);
}
/** Whether subscribing can be offered again. If so, the pause until the next time starts. */
export function isSubScrbeCd() {
  const left = FileRecord.getData(SAVED.SUBSCRIBE_LAST_SHOW_TIME) + db.cop.subscribe_cd - Timer.time;
  Logger.log('isSubScrbeCd', left);
  if (left >= 0) return false;
  FileRecord.setData(SAVED.SUBSCRIBE_LAST_SHOW_TIME, Timer.time);
  return true;
}
export function onMsgSdkAddSubscribeResult() {
  if (!FileRecord.getData(OF_SERVICES.SUBSCRIBE_COUNT)) return;
  FileRecord.setData(SAVED.SUBSCRIBE_OUT_TIME, (getMidnightTime(Timer.time) + SUBSCRIPTION_PAUSE) * 1000);
  FileRecord.setData(OF_SERVICES.SUBSCRIBE_COUNT, 0);
  mgrAlert.addAndAlertItems(SUBSCRIBE_GIFTS);
  GameStatistics.statisCommonEvent(SUBSCRIBE, SUBSCRIBE_REWARDED);
  _G.sendMsg('SUBSCRIBE_SUCCESS');
}
/** When the game starts after the pause, the player can get the present again. */
export function reopenSubscription() {
  if (Timer.time * 1000 >= FileRecord.getData(SAVED.SUBSCRIBE_OUT_TIME)) {
    FileRecord.setData(OF_SERVICES.SUBSCRIBE_COUNT, 1);
  }
}

/** Gives the present for putting the game on the desktop. The channel reports this once. */
export const payForShortcut = () => mgrAlert.addAndAlert(SHORTCUT_GIFT, ITEM_REASON.desktopShortcut);

// Downloading the game as an app, once.

export function canDownload() {
  const { isSupportOpenUrl, open_url_reward_url } = db.cop;
  return isSupportOpenUrl && !!open_url_reward_url && !FileRecord.getData(OF_SERVICES.OPEN_URL_REWARD);
}
export function onMsgSdkOpenUrlAkp(code: number) {
  if (code !== ANSWER_CODE.success) return mgrAlert.alertText('下载失败，成功下载即可领取丰厚奖励……');
  if (!FileRecord.getData(OF_SERVICES.OPEN_URL_REWARD)) {
    FileRecord.setData(OF_SERVICES.OPEN_URL_REWARD, 1);
    mgrAlert.addAndAlertItems(DOWNLOAD_GIFTS);
  }
  _G.sendMsg('OPEN_URL_ARK_REWARD_SUCCEND');
}

/** The row in `pay_db` for the free diamonds or the gift of coins, with as many coins as an ad gives in the shop. */
export function getPayDbCount(payId: '101' | '102') {
  const row = db.get_pay_db(payId);
  return row && payId === PAY_ID.COIN_GIFT ? { ...row, getCount: freeCoins() } : row;
}
