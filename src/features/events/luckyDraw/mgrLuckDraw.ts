import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { DrawSummary, Messages, WheelPrize } from '../../../contracts/messages';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomOne } from '../../../core/tools/picks';
import { httpPost } from '../../../core/tools/requests';
import { models } from '../../../data/models/models';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { CVConfig } from '../../../sdk/settings/CVConfig';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { CURRENCY } from '../../../tables/items';
import type { Shipping } from './delivery';
import { itemsOf, spreadPrizes } from './prizes';
import { SAVED } from './saved';

/** What the next draw costs. */
export const DRAW_STATE = { unknown: -1, free: 1, forAd: 2, noneLeft: 3 } as const;

const PATH = {
  summary: '/roulettedraw/getaccumulatedata',
  wheel: '/roulettedraw/getroulettelist',
  draw: '/roulettedraw/luckydraw',
  exchange: '/roulettedraw/itemexchange',
  offers: '/roulettedraw/getexchangelist',
  address: '/roulettedraw/updatedeliveryinfo',
} as const;

/** The server's answers, by path. */
interface Answers {
  [PATH.summary]: Messages['MSG_GET_ACCUMULATE_DATA'];
  [PATH.wheel]: Messages['MSG_GET_GETROULETTE_LIST'];
  [PATH.draw]: Messages['MSG_GET_LUCKY_DRAW'];
  [PATH.exchange]: Messages['MSG_GET_ITEM_EXCHANGE'];
  [PATH.offers]: Messages['MSG_GET_EXCHANGE_LIST'];
  [PATH.address]: object;
}
type Path = keyof Answers;

const ANSWER = { done: 1, refused: 0 };

/** Players' addresses are only sent encrypted, or to a server on this machine. */
const SAFE_SERVER = /^https:\/\/|^http:\/\/(127\.0\.0\.1|localhost)(:\d+)?(\/|$)/;

/** How many winners are invented, enough for an afternoon at the wheel. */
const WINNERS = 100;

/**
 * The game's side of the lucky-draw server, which decides every draw, counts the player's points and sends real things
 * by post. The player gets prizes and points as soon as an answer arrives, whichever panel is open.
 */
export class mgrLuckDraw extends _mgrBase {
  /** The last valid answer for each path. */
  static luckDrawData: Partial<Answers> = {};
  static curDrawState: number = DRAW_STATE.unknown;
  static randomPlayer: readonly { readonly name: string; readonly rewardName: string }[] = [];
  static readonly rewardNameArr = ['仙子小屋盲盒', '仙子小屋卡牌套装', '60厘米仙子娃娃', '仙子小屋贴纸', '仙子魔法盒'];

  static override onload() {
    this.randomPlayer = Array.from({ length: WINNERS }, () => ({
      name: mgrRank.getRandomName(),
      rewardName: `${randomOne(this.rewardNameArr)}！`,
    }));
  }
  static get shippingInformation() {
    return FileRecord.getData(SAVED.KEY_SHIPPING_INFORMATION);
  }
  static saveShippingInformation(information: Shipping) {
    const phoneNumber = Number(information.phoneNumber);
    FileRecord.setData(SAVED.KEY_SHIPPING_INFORMATION, { ...information, phoneNumber });
  }

  // What the server has answered.

  static getResidueCount() {
    return this.luckDrawData[PATH.summary]?.residueCount ?? 0;
  }
  static getRouletteitemList(): readonly WheelPrize[] {
    return this.luckDrawData[PATH.wheel]?.rouletteitemList ?? [];
  }
  static getRewardNameByIndex(awardIndex: number) {
    return this.getRouletteitemList().find((prize) => prize.awardIndex === awardIndex)?.itemName;
  }
  static getExchangeList() {
    return this.luckDrawData[PATH.offers]?.exchangeItemList;
  }

  // Requests. Each returns at once, and the answer is sent to everyone as a message.

  static requestAccumulateData() {
    this.requestRouletteData(PATH.summary, {}, (answer) => {
      this.takeSummary(answer);
      _G.sendMsg('MSG_GET_ACCUMULATE_DATA', answer);
    });
  }
  static requestRouletteList() {
    this.requestRouletteData(PATH.wheel, {}, (answer) => {
      answer.rouletteitemList = spreadPrizes(answer.rouletteitemList ?? []);
      _G.sendMsg('MSG_GET_GETROULETTE_LIST', answer);
    });
  }
  /** `lost` runs if nothing was drawn. A server that refuses gives a reason, and then says what is left for today. */
  static requestLuckyDraw(lost?: (reason: string) => void) {
    const drawn = (answer: Answers[typeof PATH.draw]) => {
      this.give(answer, ITEM_REASON.prizeWheel);
      const { nextDrawStatus, totalScore, residueCount } = answer;
      Object.assign(this.luckDrawData[PATH.summary] ?? {}, { nextDrawStatus, totalScore, residueCount });
      this.takeSummary(answer);
      _G.sendMsg('MSG_GET_LUCKY_DRAW', answer);
    };
    const failed = (reason: string) => {
      lost?.(reason);
      if (reason) this.requestAccumulateData();
    };
    this.requestRouletteData(PATH.draw, {}, drawn, failed);
  }
  static requestItemExchange(exchangeId: number, shipping: Shipping, needScore: number) {
    const own = { exchangeId, shippingInformation: JSON.stringify(shipping), needScore };
    const done = (answer: Answers[typeof PATH.exchange]) => {
      this.give(answer, ITEM_REASON.pointsExchanged);
      this.updateScore(answer.totalScore);
      _G.sendMsg('MSG_GET_ITEM_EXCHANGE', answer);
    };
    this.requestRouletteData(PATH.exchange, own, done, tell);
  }
  static requestExchangeList() {
    this.requestRouletteData(PATH.offers, {}, (answer) => _G.sendMsg('MSG_GET_EXCHANGE_LIST', answer));
  }
  static requestUpdateAddress(orderId: string, shipping: Shipping) {
    const own = { orderId, shippingInformation: JSON.stringify(shipping) };
    const done = () => mgrAlert.alertDialog('地址填写成功，奖品将在7个工作日内寄出。');
    this.requestRouletteData(PATH.address, own, done, tell);
  }

  private static takeSummary({ nextDrawStatus, totalScore }: DrawSummary) {
    this.curDrawState = nextDrawStatus;
    this.updateScore(totalScore);
  }
  private static give(prize: Parameters<typeof itemsOf>[0], reason: number) {
    models.mItem.giveAll(itemsOf(prize), reason);
  }
  /** Sets the player's points to the number that the server has counted. */
  private static updateScore(total: number) {
    const points = CURRENCY.drawPoints;
    const change = total - models.mItem.getItemCount(points);
    if (change < 0) models.mItem.subItem(points, -change, ITEM_REASON.pointsExchanged);
    else if (change > 0) models.mItem.addItem(points, change, ITEM_REASON.pointsExchanged);
  }

  /** Online parameters cannot change this address: players' addresses only go where the build says. */
  private static get postUrl() {
    const url = CVConfig.getBuildConfig().s_lucky_draw_url;
    return SAFE_SERVER.test(url) ? url.replace(/\/$/, '') : '';
  }
  /** `failed` gets the server's reason, which is empty if there was no valid answer. */
  private static requestRouletteData<Asked extends Path>(
    path: Asked,
    own: Readonly<Record<string, string | number>>,
    done: (answer: Answers[Asked]) => void,
    failed: (reason: string) => void = () => {},
  ) {
    const { postUrl } = this;
    const { uuid, channelUserId, copChannelId, appIdOrPkgName } = mgrSdk;
    const fail = (reason: unknown) => {
      Logger.warn('mgrLuckDraw:', path, reason);
      failed('');
    };
    if (!postUrl) return fail('this build has no safe lucky-draw server');
    if (!copChannelId) return fail('copChannelId 为空');
    if (!appIdOrPkgName) return fail('appId 为空');
    const fields = { userId: uuid, openId: channelUserId, copChannelId, appId: appIdOrPkgName, ...own };
    httpPost({
      url: postUrl + path,
      postData: `${new URLSearchParams(Object.entries(fields).map(([name, value]) => [name, `${value}`]))}`,
      timeoutMillisecond: CVConfig.getConfig().i_net_timeout,
      success: (text) => {
        const answer = readAnswer(text, path);
        if (answer?.code === ANSWER.done) {
          const good = answer as unknown as Answers[Asked];
          this.luckDrawData[path] = good;
          done(good);
        } else if (answer?.code === ANSWER.refused) {
          Logger.error('mgrLuckDraw:', path, answer.msg);
          failed(answer.msg ?? '');
        } else failed('');
      },
      fail,
    });
  }
}

function tell(reason: string) {
  if (reason) mgrAlert.alertDialog(reason);
}
function readAnswer(text: string, path: Path): { code?: number; msg?: string } | null {
  try {
    return JSON.parse(text);
  } catch {
    // The answer may repeat what was sent, such as an address, so it is not logged.
    Logger.error('mgrLuckDraw: the answer is not JSON', path);
    return null;
  }
}

registry.mgrLuckDraw = mgrLuckDraw;
declare module '../../../core/registry' {
  interface Registry {
    mgrLuckDraw: typeof mgrLuckDraw;
  }
}
