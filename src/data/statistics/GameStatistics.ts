import type { StatisticsId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { SAVED } from '../saved';
import { db } from '../tables/db';

/** The direction of a currency change, in the channel's codes. */
const CHANGE = { spent: 0, gained: 1 } as const;

/** What happens in the game, as rows of text for the channel, which collects and uploads them. */
export class GameStatistics {
  static enable = true;
  /** How often each row was sent. Counted only in test builds. */
  private static readonly counts: Record<string, number> = {};

  static statisOnStageStart(stage: StatisticsId, value = 0) {
    Logger.log('mgrSdk:statisOnStageStart(stageName)', stage, value);
    GameStatistics.post('levelStart', stage, value);
  }
  static statisOnStageEnd(stage: StatisticsId, value = 0, second = 0) {
    Logger.log('mgrSdk:statisOnStageEnd(stageName)', stage, value, second);
    GameStatistics.post('levelComplete', stage, value, second, 0, 0, 0, 0, 0);
  }
  /**
   * Counts a stage from now until a view ends. The view must own the result: `this.own(GameStatistics.stay(STAGE))`.
   */
  static stay(stage: StatisticsId) {
    GameStatistics.statisOnStageStart(stage);
    return { dispose: () => GameStatistics.statisOnStageEnd(stage) };
  }

  static statisCommonEvent(event: StatisticsId, value = 0, second = 0) {
    Logger.log('mgrSdk:statisCommonEvent', event, value, second);
    GameStatistics.post('commonEvent', event, value, second);
  }
  /** Sends an event only the first time that it happens to this player. */
  static statisCommonEventOnce(event: StatisticsId) {
    if (FileRecord.getData(SAVED.key_statistics)[event]) return;
    FileRecord.changeData(SAVED.key_statistics, { [event]: 1 });
    GameStatistics.statisCommonEvent(event);
  }
  /** Sends an event with up to five texts. */
  static statisLog(event: number, ...texts: string[]) {
    GameStatistics.post('commonEvent', event, 0, 0, 0, ...Array.from({ length: 5 }, (_, index) => texts[index] ?? ''));
  }

  /** Reports a gain of a currency. This and the four reports below send nothing while a guide runs. */
  static statisOnAddItemAmount(item: number, count: number, reason: number) {
    if (db.cop.b_open_statics_item) GameStatistics.postUnlessGuided('coinChange', item, CHANGE.gained, count, reason);
  }
  static statisOnSubItemAmount(item: number, count: number, reason: number) {
    if (db.cop.b_open_statics_item) GameStatistics.postUnlessGuided('coinChange', item, CHANGE.spent, count, reason);
  }
  static statisOnItemBought(id: string | number, count: number, value = 0) {
    GameStatistics.postUnlessGuided('itemBuy', id, Math.abs(count), value);
  }
  /** @public For shops whose goods are counted one by one. */
  static statisOnBuyAction(one: string | number, two: string | number, three: string | number) {
    GameStatistics.postUnlessGuided('buyAction', one, two, three);
  }
  /** Reports an ad point: step 1 when the ad is offered, step 2 when it was watched. */
  static statisVideoPointEvent(tag: string, step: 1 | 2) {
    GameStatistics.postUnlessGuided('videoPointEvent', tag, step);
  }

  private static postUnlessGuided(...row: (string | number)[]) {
    if (!_G.isGuiding) GameStatistics.post(...row);
  }
  private static post(...row: (string | number)[]) {
    GameStatistics.postMegadata(row.map(String));
  }

  static postMegadata(row: readonly string[]) {
    if (!GameStatistics.enable) return;
    if (_G.H5_TEST) {
      const key = row.join('-');
      GameStatistics.counts[key] = (GameStatistics.counts[key] ?? 0) + 1;
    }
    registry.SDKBridge.sendToSdk('/c/postMegadata', row);
  }
  /** Prints for developers how often each row was sent. */
  static logAllData() {
    Logger.logForever('--- statistics start ---');
    const keys = Object.keys(GameStatistics.counts).sort();
    for (const key of keys) Logger.logForever(`[${key}] [${GameStatistics.counts[key]}]`);
    Logger.logForever('--- statistics end ---');
  }
}
