import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId, LevelUpRow } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { removeFrom } from '../../core/tools/lists';
import { ITEM_TYPE, TRACK_KIND } from '../../tables/items';
import type { Fixed, TableContent } from '../../tables/registry';
import { SAVED } from '../saved';
import { GameStatistics } from '../statistics/GameStatistics';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { COMMIT_MODE } from './COMMIT_MODE';
import { GOAL_TYPE } from './GOAL_TYPE';
import { models } from './models';

type Row = Fixed<LevelUpRow>;
type LevelTable = Fixed<TableContent<'attr_up_db'>>;
interface Waiting {
  itemId: ItemId;
  attrName: string;
}

/** The columns of an item's row that contain its level tracks. */
export const UpAttrName = { Base: 'baseUp' } as const;

/**
 * Level tracks of items, such as the player's level and the cat's. A track starts when the player first gets its item.
 * The row of a level says what the step to the next one costs. A waiting step is taken as soon as it can be paid.
 */
export class mUp extends _mBase {
  private data!: Saved<typeof SAVED.up_data>;
  /** The tables of levels, by the `subType` of the item. */
  private readonly tables: LevelTable[] = [];

  override onload() {
    this.data = FileRecord.getData(SAVED.up_data);
    this.registerMsg({
      ITEM_CHANGE: ({ itemId, changeCount, count }) => {
        if (changeCount > 0) this.tryWaitingForItem(itemId, count);
      },
      GOAL_STATE_CHANGE: ({ goalId, isDone }) => {
        if (isDone) this.tryWaiting(this.data.autoUp.byGoal[goalId], '[goal]');
      },
    });
  }
  /** A track that a damaged record has lost starts again, because the player will not get its item a second time. */
  override start() {
    const { byItem, byGoal } = this.data.autoUp;
    const waiting: Waiting[] = [...Object.values(byItem), ...Object.values(byGoal)].flat();
    for (const id of models.mItem.getItemByType(ITEM_TYPE.track)) {
      if (!waiting.some(({ itemId }) => itemId === id)) this.tryActive(id);
    }
    // They also count for newer goals.
    for (const [track, level] of Object.entries(this.data.levels)) {
      models.mGoal.commit('LEVEL_UP', level, track, COMMIT_MODE.keepLarger);
    }
  }
  private saveData() {
    FileRecord.setData(SAVED.up_data, this.data);
  }

  setDbs(kind: number, table: LevelTable) {
    this.tables[kind] = table;
  }

  private getTrack(id: ItemId, attribute: string): string | undefined {
    const row = db.get_item_db(id) as Readonly<Record<string, unknown>> | undefined;
    const track = row?.[attribute];
    return typeof track === 'string' && track ? track : undefined;
  }

  /** The rows of an item's track, from level 0 to the top. */
  getAllUp(id: ItemId, attribute: string = UpAttrName.Base): readonly Row[] {
    const track = this.getTrack(id, attribute);
    if (!track) return [];
    const kind = db.get_item_db(id)?.subType ?? TRACK_KIND.attribute;
    const table = this.tables[kind];
    if (!table) Logger.error(`mUp.setDbs first! type:${kind}.`);
    return table?.[track] ?? [];
  }
  /** The row of a level, by default the current one. It describes the step to the next level. */
  getUpDb(id: ItemId, level?: number, attribute?: string): Row | undefined {
    return this.getAllUp(id, attribute)[level ?? this.getLevel(id, attribute)];
  }

  getLevel(id: ItemId, attribute: string = UpAttrName.Base) {
    return this.data.levels[this.getTrack(id, attribute) ?? ''] ?? 0;
  }
  /** @public For items that can be used from level 1 on. */
  isUnlock(id: ItemId, attribute?: string) {
    return this.getLevel(id, attribute) > 0;
  }
  getMaxLevel(id: ItemId, attribute?: string) {
    return this.getAllUp(id, attribute).length - 1;
  }
  isMax(id: ItemId, attribute?: string) {
    return this.getLevel(id, attribute) >= this.getMaxLevel(id, attribute);
  }

  /** The first cost that the player cannot pay. */
  getLackItemId({ reqId1, reqCnt1, reqId2, reqCnt2 = 0 }: Row): ItemId | undefined {
    const { mItem } = models;
    if (reqId1 && !mItem.enoughItem(reqId1, reqCnt1)) return reqId1;
    if (reqId2 && !mItem.enoughItem(reqId2, reqCnt2)) return reqId2;
    return undefined;
  }

  isUpable(id: ItemId, attribute?: string, force = false) {
    const row = this.getUpDb(id, undefined, attribute);
    if (!row || this.isMax(id, attribute)) return false;
    if (force) return true;
    const { mGoal } = models;
    const isGateShut = !!row.goalId && mGoal.exists(row.goalId) && !mGoal.isDone(row.goalId);
    return !isGateShut && !this.getLackItemId(row);
  }

  /** Pays for the next step and takes it. `force` is for developers: the step is then free. */
  lvupAttr(id: ItemId, attribute: string = UpAttrName.Base, force = false) {
    const track = this.getTrack(id, attribute);
    const row = this.getUpDb(id, undefined, attribute);
    if (!track || !row || !this.isUpable(id, attribute, force)) return false;
    if (row.goalId && models.mGoal.exists(row.goalId)) models.mGoal.unregister(row.goalId);
    if (!force) {
      if (row.reqId1) models.mItem.subItem(row.reqId1, row.reqCnt1, ITEM_REASON.levelTrack);
      if (row.reqId2) models.mItem.subItem(row.reqId2, row.reqCnt2 ?? 0, ITEM_REASON.levelTrack);
    }
    const level = (this.data.levels[track] ?? 0) + 1;
    this.data.levels[track] = level;
    this.saveData();
    this.withRecord('UpChangeEvent', { itemId: id, attr: attribute, level, exp: undefined }, (record) => {
      this.sendMsg('UP_STATE_CHANGE', record);
    });
    this.reward(row, track, level);
    return true;
  }

  private reward({ commitKey, dropId, statistics }: Row, track: string, level: number) {
    const { mGoal, mItem, mDrop } = models;
    mGoal.commit('LEVEL_UP', level, track, COMMIT_MODE.keepLarger);
    if (commitKey) {
      mGoal.commit('LEVEL_UP_KEY', 1, commitKey);
      mGoal.commit('LEVEL_UP_KEY_MAX', level, commitKey, COMMIT_MODE.keepLarger);
    }
    mItem.giveAll(mDrop.makeDrop(dropId), ITEM_REASON.levelTrack);
    if (statistics) GameStatistics.statisCommonEvent(statistics);
  }

  /** Starts the track: its first step is taken, or waits; the goals of all its steps start to count. */
  tryActive(id: ItemId, attribute: string = UpAttrName.Base) {
    const track = this.getTrack(id, attribute);
    if (!track || track in this.data.levels) return;
    const rows = this.getAllUp(id, attribute);
    const [first] = rows;
    if (!first) return;
    const isFree = !first.reqId1 && !first.reqCnt1 && !first.goalId;
    if (isFree) this.lvupAttr(id, attribute);
    else this.registerAutoUp(id, attribute, first);
    for (const { goalId } of rows) if (goalId) models.mGoal.register(goalId, { type: GOAL_TYPE.TRACK, data: '' });
  }

  /** Lets the step of this row wait for its goal or for its first cost. One that needs both never comes by itself. */
  registerAutoUp(itemId: ItemId, attrName: string, { reqId1, reqCnt1, goalId }: Row) {
    const { byItem, byGoal } = this.data.autoUp;
    if (reqId1 && !goalId) {
      byItem[reqId1] ??= [];
      addWaiting(byItem[reqId1], { itemId, attrName, costCount: reqCnt1 }, `reqId:[${reqId1}]`);
    } else if (goalId && !reqId1) {
      byGoal[goalId] ??= [];
      addWaiting(byGoal[goalId], { itemId, attrName }, `goalId:[${goalId}]`);
    }
    this.saveData();
  }

  private tryWaitingForItem(costId: ItemId, owned: number) {
    const list = this.data.autoUp.byItem[costId];
    this.tryWaiting(list, '[item]', ({ costCount }) => costCount <= owned);
  }

  /** Takes the waiting steps that can be paid, the newest first. A step may add to the list during the loop. */
  private tryWaiting<Entry extends Waiting>(list: Entry[] | undefined, kind: string, isPaid = (_: Entry) => true) {
    for (const entry of [...(list ?? [])].reverse()) {
      if (!isPaid(entry)) continue;
      const { itemId, attrName } = entry;
      if (!this.lvupAttr(itemId, attrName)) {
        Logger.error('自动升级是一定会成功的.');
        continue;
      }
      if (!removeFrom(list!, entry)) Logger.error(`找不到自动升级数据${kind} upItem:${itemId} attr:${attrName}`);
      const next = this.getUpDb(itemId, undefined, attrName);
      if (next?.autoUp && !this.isMax(itemId, attrName)) this.registerAutoUp(itemId, attrName, next);
      this.saveData();
    }
  }
}

function addWaiting<Entry extends Waiting>(list: Entry[], entry: Entry, key: string) {
  const { itemId, attrName } = entry;
  if (list.some((other) => other.itemId === itemId && other.attrName === attrName)) {
    Logger.error(`registerAutoUp ${key} is exists. itemId:[${itemId}] attrName:[${attrName}]`);
  } else {
    list.push(entry);
  }
}
