import { _mgrBase } from '../core/_mgrBase';
import { registry } from '../core/registry';
import { FileRecord } from '../core/save/FileRecord';
import type { SaveKey } from '../core/save/keys';
import { Mathf } from '../core/tools/Mathf';
import { GameStatistics } from '../data/statistics/GameStatistics';
import { db } from '../data/tables/db';
import { noteChipOffer } from '../hub/chips/dueOffers';
import { mgrLevel } from '../hub/game/mgrLevel';
import type { DressLevelRow } from '../tables/levels';
import { forgetLook } from './keepLook';
import { payOwedReward } from './result/owedReward';
import { NO_LEVEL, SAVED } from './saved';

const SEALED_STAFF_CHIP = 'ygz_staves_chip';

interface Table {
  readonly key: SaveKey<number>;
  /** The id of the first row; the others follow it. */
  readonly first: 0 | 1;
  count(): number;
  row(index: number): DressLevelRow | undefined;
}

/** A level drawn from a table when it is first needed. It stays until it has ended, even after a restart. */
class DrawnLevel {
  private index = NO_LEVEL;
  /** The row of the level that was started last. */
  row: DressLevelRow | undefined;

  constructor(private readonly table: Table) {}

  load() {
    const { key, first, count } = this.table;
    const index = FileRecord.getData(key);
    // An update may have shortened the table.
    const isInTable = Number.isInteger(index) && index >= first && index < first + count();
    this.index = isInTable ? index : NO_LEVEL;
  }
  get current() {
    const { first, count } = this.table;
    if (this.index === NO_LEVEL) this.choose(Mathf.random(first, first + count() - 1));
    return this.index;
  }
  choose(index: number) {
    this.index = index;
    FileRecord.setData(this.table.key, index);
  }
  /** The row of the current level. Reading this draws no new one. */
  get chosenRow() {
    return this.index === NO_LEVEL ? undefined : this.table.row(this.index);
  }
  start(index: number) {
    this.row = this.table.row(index);
  }
  end() {
    this.choose(NO_LEVEL);
    forgetLook();
  }
}

/** Levels other than the phone clients' own. Each kind has its own current level. */
export class mgrSpecialLevel extends _mgrBase {
  private static readonly special = new DrawnLevel({
    key: SAVED.special_level_idx,
    first: 0,
    count: () => db.get_spe_level_db_arr().length,
    row: (index) => db.get_spe_level_db(index),
  });
  private static readonly butterfly = new DrawnLevel({
    key: SAVED.pet_twd_level_idx,
    first: 1,
    count: () => Object.keys(db.get_pet_twd_level_db_map()).length,
    row: (id) => db.get_pet_twd_level_db(id),
  });
  private static readonly candyBox = new DrawnLevel({
    key: SAVED.candy_box_level_idx,
    first: 1,
    count: () => Object.keys(db.get_candy_box_level_db_map()).length,
    row: (id) => db.get_candy_box_level_db(id),
  });

  static override onload() {
    for (const level of [this.special, this.butterfly, this.candyBox]) level.load();
  }
  static override start() {
    payOwedReward();
    // Afterwards, because the reward may be one of them.
    mgrLevel.giveMissedPresents();
    // Older versions kept this offer apart, and only the page of the staff made it.
    if (FileRecord.getData(SAVED.may_break_seal)) noteChipOffer(SEALED_STAFF_CHIP);
    FileRecord.setData(SAVED.may_break_seal, false);
  }

  static get curLevelDb() {
    return this.special.row;
  }
  static getCurLevel() {
    return this.special.current;
  }
  static setCurLevel(index: number) {
    this.special.choose(index);
  }
  static startLevel(index: number) {
    this.special.start(index);
  }
  /**
   * Ends the special level. Passing it lets the player break one seal of a staff. Only this kind has a statistics
   * event.
   */
  static endLevel(isPassed: boolean) {
    if (isPassed) noteChipOffer(SEALED_STAFF_CHIP);
    const event = this.special.chosenRow?.statistics;
    if (event) GameStatistics.statisCommonEvent(event);
    this.special.end();
  }

  static get curPetTwdLevelDb() {
    return this.butterfly.row;
  }
  static getCurPetTwdLevel() {
    return this.butterfly.current;
  }
  static startPetTwdLevel(id: number) {
    this.butterfly.start(id);
  }
  static endPetTwdLevel() {
    this.butterfly.end();
  }

  static get curCandyBoxLevelDb() {
    return this.candyBox.row;
  }
  static getCandyBoxLevel() {
    return this.candyBox.current;
  }
  static startCandyBoxLevel(id: number) {
    this.candyBox.start(id);
  }
  static endCandyBoxLevel() {
    this.candyBox.end();
  }
}

registry.mgrSpecialLevel = mgrSpecialLevel;
declare module '../core/registry' {
  interface Registry {
    mgrSpecialLevel: typeof mgrSpecialLevel;
  }
}
