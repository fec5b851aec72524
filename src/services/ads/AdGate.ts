import type { AdPoint } from '../../contracts/ads';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf, countUp } from '../../core/save/marks';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import type { AdvRow } from '../../tables/ads';
import { copValue } from '../channel/copValue';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';

type Row = Readonly<AdvRow>;

/** The settings that the online parameters give to an ad point. */
interface Point {
  /** The chance of an offer, in percent. If it is undefined, the row's own chance applies. */
  readonly chance: number | undefined;
  /** The pause between two offers, in seconds. */
  readonly deltaTime: number;
  /** The point plays this many ads per day; 0 means no limit. */
  readonly maxCount: number;
  nextTime: number;
}

/** The state of one kind of ad, such as videos or banners. */
interface Kind {
  enable: boolean;
  /** The pause between two ads, in seconds. */
  deltaTime: number;
  nextTime: number;
}
const newKind = (): Kind => ({ enable: true, deltaTime: 0.5, nextTime: 0 });

/** A point without a limit may play this many ads per day. */
const NO_LIMIT = 10000;

export const rowOf = (point: string): Row | undefined => db.get_adv_db_map()[point];

/** Logs why the point is closed, and returns false. */
function refuse(point: string, reason: string) {
  Logger.log(reason, point);
  return false;
}

/**
 * Decides whether an ad point, a place in the game that offers an ad, may do so now. Each point has a chance, a pause
 * and a number of plays per day, which the channel sets by online parameters; each kind of ad has its own pause.
 */
export class AdGate extends _mgrBase {
  /** The map is empty until the first online parameters have arrived. */
  private static points = new Map<string, Point>();
  private static readonly kinds: Readonly<Record<AdvRow['advType'], Kind>> = {
    video: newKind(),
    interstitial: newKind(),
    banner: newKind(),
    embedded: newKind(),
    url: newKind(),
  };
  /** Whether the channel's box of games should replace the interstitial that was just refused. */
  protected static bShowMoreGameBox = false;
  private static lastMoreGameBoxTime = 0;

  static override beginDay() {
    this.resetAllCount();
  }
  /** Applies new online parameters. This ends the pauses of all points. */
  static hotfixCop() {
    this.points = new Map(
      Object.values(db.get_adv_db_map()).map((row) => [
        row.advName,
        {
          chance: copValue(row.copKey, row.copIndex),
          deltaTime: copValue(row.copCdKey, row.copCdIndex) ?? 0,
          maxCount: copValue(row.copCountKey, row.copCountIndex) ?? 0,
          nextTime: 0,
        },
      ]),
    );
    this.kinds.video.deltaTime = 0;
    this.kinds.interstitial.deltaTime = db.cop.ad_inst_cd;
    this.kinds.banner.deltaTime = 0;
  }
  /** Notes which kinds of ads the channel has left today. */
  protected static setKinds(counts: Readonly<Record<string, unknown>>) {
    this.kinds.video.enable = !!counts.video;
    this.kinds.interstitial.enable = !!counts.interstitial;
    this.kinds.banner.enable = !!counts.banner;
    this.kinds.embedded.enable = !!counts.native;
  }

  /** @public For offers that depend on an ad's row. */
  static hasAdv(point: string) {
    return !!rowOf(point);
  }
  /** @public For offers that depend on an ad's row. */
  static getAdvDb(point: AdPoint) {
    return rowOf(point);
  }

  /**
   * How many of the player's next ads there are free, because earlier ads ended when nothing could be given for them
   * any more.
   */
  static freeWishes(point: AdPoint): number {
    return countOf(SAVED.free_wishes, point);
  }
  static addFreeWishes(point: AdPoint, count: number) {
    countUp(SAVED.free_wishes, point, count);
  }

  /** Whether the point could be offered now; a free wish always can. This does not draw a chance or start a pause. */
  static getActive(point: AdPoint) {
    const row = rowOf(point);
    if (!row) return refuse(point, '广告db无效');
    if (this.freeWishes(point) > 0) return true;
    if (this.chanceOf(row) === 0) return refuse(point, '广告概率关闭');
    const { enable, nextTime } = this.kinds[row.advType];
    if (!enable || nextTime > Timer.time) return this.refuseForNow(row, '广告无次数或广告类型CD中');
    if (this.getLeftCount(point) <= 0) return this.refuseForNow(row, '广告点无次数');
    return true;
  }
  /**
   * Like `getActive`, but also draws by the point's chance and starts its pause, whether or not the ad is then
   * requested.
   */
  static checkActive(point: AdPoint, notWhileGuiding = false) {
    if (notWhileGuiding && _G.isGuiding) return false;
    if (!this.getActive(point)) return false;
    if (this.freeWishes(point) > 0) return true;
    const row = rowOf(point)!;
    if (!Mathf.randomEnable(this.chanceOf(row))) return refuse(point, '广告概率无效');
    const state = this.points.get(point);
    if (!state) return true;
    if (state.nextTime > Timer.time) return this.refuseForNow(row, '广告点CD中');
    state.nextTime = Timer.time + state.deltaTime;
    return true;
  }
  private static chanceOf(row: Row) {
    return this.points.get(row.advName)?.chance ?? row.defaultRate;
  }

  /** The channel may show its box of games instead of a refused interstitial. */
  private static refuseForNow({ advName, advType }: Row, reason: string) {
    const { isSupportChannelMoreGameBox, more_game_box_ratio, more_game_box_cd } = db.cop;
    if (
      advType === 'interstitial' &&
      isSupportChannelMoreGameBox &&
      mgrSdk.getSubCop('b_more_game_box') &&
      Mathf.randomEnable(more_game_box_ratio) &&
      Timer.now - this.lastMoreGameBoxTime >= more_game_box_cd
    ) {
      this.lastMoreGameBoxTime = Timer.now;
      this.bShowMoreGameBox = true;
    }
    return refuse(advName, reason);
  }

  /** How many ads of this point are allowed per day; 10000 if there is no limit. */
  static getMaxCount(point: AdPoint) {
    const row = rowOf(point);
    if (!row) return 0;
    if (!row.copCountKey) return NO_LIMIT;
    const state = this.points.get(point);
    return state ? state.maxCount || NO_LIMIT : 0;
  }
  static getLeftCount(point: AdPoint) {
    return this.getMaxCount(point) - countOf(SAVED.KEY_ADV_DATA, point);
  }
  /** @public For a point whose ads of the day begin anew. */
  static resetCount(point: AdPoint) {
    FileRecord.changeData(SAVED.KEY_ADV_DATA, { [point]: 0 });
  }
  static resetAllCount() {
    FileRecord.setData(SAVED.KEY_ADV_DATA, {});
  }
  protected static countShown(point: string) {
    countUp(SAVED.KEY_ADV_DATA, point);
  }

  /** Restarts the pause of the point's kind of ad. */
  static updateCdByType(point: AdPoint) {
    const row = rowOf(point);
    if (!row) return;
    const kind = this.kinds[row.advType];
    kind.nextTime = Timer.time + kind.deltaTime;
  }
  static resetVideoCd() {
    this.kinds.video.nextTime = 0;
  }
}
