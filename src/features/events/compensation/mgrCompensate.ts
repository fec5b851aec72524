import { partsOfSuit } from '../../../avatar/parts/outfits';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ContractIdx, SuitId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { countOf, countUp } from '../../../core/save/marks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from './saved';

export const TASKS = [1, 2, 3, 4] as const;
export type Task = (typeof TASKS)[number];
/** How many ads each task needs. */
export const maxNumberArr: Readonly<Record<Task, number>> = { 1: 5, 2: 3, 3: 3, 4: 3 };
/** The results of `isFinish`. */
export const TASK_STATE = { open: 0, ready: 1, taken: 2 };

/** The gifts of the version for one channel. */
export const GIFT = { dolls: 1, suits: 2, dollsByAd: 3, suitsByAd: 4, money: 5 } as const;
const GIFTS = Object.keys(GIFT).length;

const FINE_SUITS: readonly SuitId[] = ['13', '11', '17', '18', '10'];
const LAST_PARTNER = 7;
const LAST_PAIR = 3;
/** The gift with all previews leaves out this dance. */
const NEWEST_DANCE = 'sjyn-sjyn';

/**
 * Gifts for players whose saves were lost on some devices. There are two versions: one with tasks, and one for a single
 * channel.
 */
export class mgrCompensate extends _mgrBase {
  // The tasks.

  static getProgress(task: Task) {
    return countOf(SAVED.COMPENSATE, task);
  }
  /** Counts an ad for a task. After the last ad, one more count means that the gift was taken. */
  static saveProgress(task: Task) {
    countUp(SAVED.COMPENSATE, task);
  }
  static isFinish(task: Task) {
    const missing = maxNumberArr[task] - this.getProgress(task);
    if (missing > 0) return TASK_STATE.open;
    return missing === 0 ? TASK_STATE.ready : TASK_STATE.taken;
  }
  /** Whether the last gift can be taken. */
  static isCanReward() {
    return TASKS.every((task) => this.isFinish(task) !== TASK_STATE.open);
  }
  static get isCompensated() {
    return FileRecord.getData(SAVED.COMPENSATE_FINISH);
  }
  static compensateFinish() {
    FileRecord.setData(SAVED.COMPENSATE_FINISH, true);
  }

  // The version for one channel.

  private static get record() {
    return FileRecord.getData(SAVED.COMPENSATE_KS);
  }
  static isUnclockId(gift: number) {
    return this.record.rewards.includes(gift);
  }
  static setUnClock_KS(gift: number) {
    if (this.isUnclockId(gift)) return;
    FileRecord.changeData(SAVED.COMPENSATE_KS, { rewards: [...this.record.rewards, gift] });
  }
  static isAllUnclockId() {
    return this.record.rewards.length >= GIFTS;
  }
  static isUnAdClockIds(ad: string) {
    return this.record.adEnds.includes(ad);
  }
  static setUnAdClockIds(ad: string) {
    if (this.isUnAdClockIds(ad)) return;
    FileRecord.changeData(SAVED.COMPENSATE_KS, { adEnds: [...this.record.adEnds, ad] });
  }

  // The gifts. `done` runs when the player goes on to choose a doll.

  static unLockDoll(done: Done) {
    this.saveProgress(1);
    this.giveDolls([0, 1, 2, 3, 4, 5, 6], '蒲婉筠、棠公主、芮荞、瑶公主、荇蔻、葛蕙萍、黛溶共计7个娃娃', done);
  }
  static unLockDoll_KS(done: Done) {
    this.setUnClock_KS(GIFT.dolls);
    this.giveDolls([0, 4, 5, 6], '蒲婉筠、荇蔻、葛蕙萍、黛溶共计4个娃娃', done);
  }
  static unLockDoll_Ad_KS(done: Done) {
    this.setUnClock_KS(GIFT.dollsByAd);
    this.giveDolls([1, 2, 3], '棠公主、芮荞、瑶公主共计3个娃娃', done);
  }
  private static giveDolls(dolls: readonly ContractIdx[], names: string, done: Done) {
    for (const doll of dolls) mgrGame.contractUnlock(doll);
    const choose = () => {
      mgrAlert.openGameLoading('PanelContract');
      done();
    };
    const text = `你已经获得了${names}，可以前往【更换娃娃】自由选择啦！`;
    mgrAlert.alertDialog({ desc: text, title: '补偿提示', confirm: choose, confirmText: '前往', cancelText: '完成' });
  }

  static getExquisiteSuit() {
    this.saveProgress(2);
    this.giveSuits(FINE_SUITS);
  }
  static getExquisiteSuit_KS() {
    this.setUnClock_KS(GIFT.suits);
    this.giveSuits(FINE_SUITS);
  }
  static getExquisiteSuit_Ad_KS() {
    this.setUnClock_KS(GIFT.suitsByAd);
    this.giveSuits(['22', '33']);
  }
  private static giveSuits(suits: readonly SuitId[]) {
    const parts = suits.flatMap(partsOfSuit);
    for (const part of parts) models.mItem.addItem(part, 1, ITEM_REASON.compensation);
    mgrAlert.alertDialog(`恭喜你获得${suits.length}套精美套装`);
  }

  /** Opens the older partners and couples in the couple test. */
  static unLockPartner() {
    Logger.log('解锁所有拍档图鉴');
    const { mgrCp } = registry;
    for (const [key, { id }] of Object.entries(db.get_cp_npc_map())) if (id <= LAST_PARTNER) mgrCp.unlockNpc(key);
    for (const [key, { id }] of Object.entries(db.get_cp_npc_fixed_map())) if (id <= LAST_PAIR) mgrCp.unlockCp(key);
    this.saveProgress(3);
    mgrAlert.alertDialog('恭喜你获得全部拍档图鉴（不包含最新拍档）');
  }
  static unLockAllDance() {
    const dances = Object.keys(db.get_dance_anim_db_map()).filter((dance) => dance !== NEWEST_DANCE);
    for (const dance of dances) mgrGame.markDanceTested(dance);
    this.saveProgress(4);
    mgrAlert.alertDialog('恭喜你获得全部舞步预览（不包含最新舞步）');
  }
}

registry.mgrCompensate = mgrCompensate;
declare module '../../../core/registry' {
  interface Registry {
    mgrCompensate: typeof mgrCompensate;
  }
}
