/** Turns the channel's answer about a gift code into a tip and the code's goods. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { closeWish, openWish } from '../../core/save/openWishes';
import { Timer } from '../../core/Timer';
import { safeParseInt } from '../../core/tools/texts';
import { summedUp } from '../../data/models/mItem';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { SAVED } from '../saved';
import { send } from './ChannelRequests';
import { isSuccess } from './codes';

/** If the channel does not answer for this long, the code has failed. */
const ANSWER_SECONDS = 20;
const REFUSED = '兑换码兑换失败';
/** Players are not told this reason for a refusal. */
const NOT_NOW = '兑换码不在有效使用期';

interface GiftCodeAnswer {
  readonly code: number | string;
  /** The goods of the code, or nothing if no server has answered. Some channels put the reason for a refusal here. */
  readonly data?: readonly { readonly goodsid: string | number; readonly count: string | number }[] | string;
  readonly message?: string;
}

/** What the channel has not answered yet, and its last answer. Answers do not say which code they are for. */
const asked: string[] = [];
let lastAnswer = '';
/** Runs while the player waits for the code. */
let timeLimit: Timer | null = null;

export function askForGiftCode(code: string) {
  const { alertText } = registry.mgrAlert;
  if (!code) return alertText('请输入兑换码！');
  if (timeLimit) return alertText('正在兑换，请稍候~');
  // Players can type anything, and the record cannot contain a key such as "constructor".
  const wish = `code ${code}`;
  asked.push(wish);
  timeLimit = Timer.callLater(ANSWER_SECONDS, () => {
    timeLimit = null;
    alertText('请求超时，请稍后再试~');
  });
  const requestId = openWish(SAVED.unansweredGiftCodes, wish);
  send('/c/useCdkey', { userId: registry.mgrSdk.uuid, cdkStr: code, channelId: '0', requestId });
}

/** Each code gives its goods once: an answer that comes again while nobody is waiting was already handled. */
export function takeGiftCodeAnswer({ code, data, message }: GiftCodeAnswer) {
  const answer = JSON.stringify([code, data, message]);
  if (asked.length === 0 && answer === lastAnswer) return Logger.warn('takeGiftCodeAnswer: the same answer came twice');
  lastAnswer = answer;
  const wish = asked.shift();
  if (wish && data) closeWish(SAVED.unansweredGiftCodes, wish);
  timeLimit?.stop();
  timeLimit = null;
  if (!isSuccess({ code }) || typeof data === 'string') {
    const reason = (typeof data === 'string' && data) || message || REFUSED;
    registry.mgrAlert.alertText(reason === NOT_NOW ? REFUSED : reason);
    return;
  }
  registry.mgrAlert.alertText('兑换码兑换成功！');
  for (const { goodsid, count } of data ?? []) {
    show(models.mItem.addWrapItemToList(`${goodsid}`, safeParseInt(count, 0), ITEM_REASON.giftCode));
  }
}

/** Shows what one code has given, each kind once. Items that this version of the game does not know are left out. */
function show(items: readonly ItemInfo[]) {
  const rows = db.get_item_db_map();
  const known = items.filter(({ itemId }) => rows[itemId]);
  _G.sendMsg('UI_SHOW_ITEMS', [summedUp(known)]);
}
