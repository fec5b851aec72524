import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { DrawSummary, Messages, WheelPrize } from '../../../contracts/messages';
import type { PanelTarget } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { closeWish, openWish } from '../../../core/save/openWishes';
import { randomOne } from '../../../core/tools/picks';
import { httpPost } from '../../../core/tools/requests';
import { generateUUID } from '../../../core/tools/texts';
import { models } from '../../../data/models/models';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { CVConfig } from '../../../sdk/settings/CVConfig';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { CURRENCY } from '../../../tables/items';
import { NO_SHIPPING, type Shipping } from './delivery';
import { isSentByPost, itemsOf, spreadPrizes } from './prizes';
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

type Fields = Readonly<Record<string, string | number>>;

const ANSWER = { done: 1, refused: 0 };
export const NO_ANSWER = '网络不太好，请再试一次~';
/** For a server that refuses without a reason. */
const REFUSED = '这次没有成功';

/** The wish for a draw. That for an exchange is its `exchangeId`. */
const DRAW = 'draw';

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
  /** The wishes that the server is being asked for. */
  private static readonly asked = new Set<string>();
  static randomPlayer: readonly { readonly name: string; readonly rewardName: string }[] = [];
  static readonly rewardNameArr = ['仙子小屋盲盒', '仙子小屋卡牌套装', '60厘米仙子娃娃', '仙子小屋贴纸', '仙子魔法盒'];

  static override onload() {
    this.randomPlayer = Array.from({ length: WINNERS }, () => ({
      name: mgrRank.getRandomName(),
      rewardName: `${randomOne(this.rewardNameArr)}！`,
    }));
  }
  /** Asks again for what the server had not answered when the page closed, but not while the game is still loading. */
  static override start() {
    whenHome(() => {
      if (this.isDrawOwed) this.requestLuckyDraw(() => {});
      // The list leads to the exchanges.
      if (this.isWaiting) this.requestExchangeList();
    });
  }
  static get shippingInformation() {
    return FileRecord.getData(SAVED.KEY_SHIPPING_INFORMATION);
  }
  static saveShippingInformation(information: Shipping) {
    const phoneNumber = Number(information.phoneNumber);
    FileRecord.setData(SAVED.KEY_SHIPPING_INFORMATION, { ...information, phoneNumber });
  }

  // What the server has answered.

  private static get unanswered() {
    return FileRecord.getData(SAVED.lucky_draw_unanswered);
  }
  private static get isWaiting() {
    return Object.keys(this.unanswered).length > 0;
  }
  private static get isDrawOwed() {
    return DRAW in this.unanswered;
  }
  /** As long as something is unanswered, the player may have more points than the game knows. */
  static mayPay(points: number) {
    return models.mItem.enoughItem(CURRENCY.drawPoints, points) || this.isWaiting;
  }
  static get isDrawing() {
    return this.asked.has(DRAW);
  }
  /** What the next draw costs. One that was not answered is already paid for. */
  static get nextDraw() {
    return this.isDrawOwed ? DRAW_STATE.free : this.curDrawState;
  }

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
  /**
   * `lost` runs if nothing was drawn. A server that refuses gives a reason, and then says what is left for today.
   * Returns false if the last draw has not ended yet.
   */
  static requestLuckyDraw(lost: (reason: string) => void) {
    const drawn = (answer: Answers[typeof PATH.draw]) => {
      this.give(answer, ITEM_REASON.prizeWheel, 'PanelTurnTable');
      const { nextDrawStatus, totalScore, residueCount } = answer;
      Object.assign(this.luckDrawData[PATH.summary] ?? {}, { nextDrawStatus, totalScore, residueCount });
      this.takeSummary(answer);
      _G.sendMsg('MSG_GET_LUCKY_DRAW', answer);
    };
    const failed = (reason: string) => {
      lost(reason);
      if (reason) this.requestAccumulateData();
    };
    return this.requestOnce(DRAW, PATH.draw, {}, drawn, failed);
  }
  static requestItemExchange(exchangeId: number, shipping: Shipping, needScore: number, lost = tell) {
    const own = { exchangeId, shippingInformation: JSON.stringify(shipping), needScore };
    const done = (answer: Answers[typeof PATH.exchange]) => {
      this.give(answer, ITEM_REASON.pointsExchanged, 'PanelPointsExchange');
      this.updateScore(answer.totalScore);
      _G.sendMsg('MSG_GET_ITEM_EXCHANGE', answer);
    };
    // A player with too few points only hears the server's refusal. Repeated later, the request could spend her points.
    this.requestOnce(`${exchangeId}`, PATH.exchange, own, done, lost, this.mayPay(needScore));
  }
  static requestExchangeList() {
    this.requestRouletteData(PATH.offers, {}, (answer) => {
      _G.sendMsg('MSG_GET_EXCHANGE_LIST', answer);
      // Without the address, which is not kept, only the player can ask again for things that are sent by post.
      const owed = (answer.exchangeItemList ?? []).filter(
        (offer) => offer.exchangeId in this.unanswered && !isSentByPost(offer),
      );
      for (const { exchangeId, needScore } of owed) {
        this.requestItemExchange(exchangeId, NO_SHIPPING, needScore, () => {});
      }
    });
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
  /** If the screen that shows the prize has closed meanwhile, the player sees it on the hub. */
  private static give(prize: Parameters<typeof itemsOf>[0], reason: number, screen: PanelTarget) {
    const items = models.mItem.giveAll(itemsOf(prize), reason);
    if (!mgrPanel.findViewByName(screen)) whenHome(() => mgrAlert.alertItems(items));
  }
  /** Sets the player's points to the number that the server has counted. */
  private static updateScore(total: number) {
    const points = CURRENCY.drawPoints;
    const change = total - models.mItem.getItemCount(points);
    if (change < 0) models.mItem.subItem(points, -change, ITEM_REASON.pointsExchanged);
    else if (change > 0) models.mItem.addItem(points, change, ITEM_REASON.pointsExchanged);
  }

  /**
   * Requests something that the server does only once. If its answer gets lost, the game asks again later, unless
   * `isRepeated` is false. Returns false if the server is still being asked.
   */
  private static requestOnce<Asked extends Path>(
    wish: string,
    path: Asked,
    own: Fields,
    done: (answer: Answers[Asked]) => void,
    failed: (reason: string) => void,
    isRepeated = true,
  ): boolean {
    if (this.asked.has(wish)) return false;
    const requestId = isRepeated ? openWish(SAVED.lucky_draw_unanswered, wish) : generateUUID();
    this.asked.add(wish);
    const end = (isAnswered: boolean) => {
      this.asked.delete(wish);
      if (isAnswered) closeWish(SAVED.lucky_draw_unanswered, wish);
    };
    const finish = (answer: Answers[Asked]) => {
      end(true);
      done(answer);
    };
    const fail = (reason: string) => {
      end(reason !== '');
      failed(reason);
    };
    this.requestRouletteData(path, { ...own, requestId }, finish, fail);
    return true;
  }

  /** Online parameters cannot change this address: players' addresses only go where the build says. */
  private static get postUrl() {
    const url = CVConfig.getBuildConfig().s_lucky_draw_url;
    return SAFE_SERVER.test(url) ? url.replace(/\/$/, '') : '';
  }
  /** `failed` gets the server's reason, which is empty if there was no valid answer. */
  private static requestRouletteData<Asked extends Path>(
    path: Asked,
    own: Fields,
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
          failed(answer.msg || REFUSED);
        } else failed('');
      },
      fail,
    });
  }
}

function tell(reason: string) {
  if (reason) mgrAlert.alertDialog(reason);
  else mgrAlert.alertText(NO_ANSWER);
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
