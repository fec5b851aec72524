import type { ContractIdx, PrintingId, RoleId, RoleTestRow, StatisticsId } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf, countUp, isMarked, mark } from '../../core/save/marks';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { oneAdRoleIdxes, roleTestRewardParts } from '../../data/constants/features';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { isCharacter } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { SAVED } from './saved';

const PICKS = 6;
/** Statistics events for the chips of these characters. The number of chips is added. */
const CHIP_EVENTS: Readonly<Record<number, StatisticsId>> = {
  [ROLEIDX_NAME_MAP.XJGZ]: 61001,
  [ROLEIDX_NAME_MAP.SSGZ]: 62001,
  [ROLEIDX_NAME_MAP.KY]: 64001,
};
/** The value of a chip's event. */
const CHIP_FROM = { game: 1, ad: 2 };

/** The role tests. For characters who are unlocked by tests, the number of tests is also the number of chips. */
export class mgrRoleTest extends _mgrBase {
  static readonly oneAdRoleIdxes = oneAdRoleIdxes;
  static readonly roleTestRewardParts = roleTestRewardParts;

  /** The result for six chosen colours. It depends on the ones that were chosen most often. */
  static finishTest(colorIds: readonly number[]): RoleTestRow | undefined {
    if (colorIds.length !== PICKS) {
      Logger.warn('颜色数据出错，需要6个颜色数据', colorIds);
      return undefined;
    }
    const picksOf = (color: number) => colorIds.filter((id) => id === color).length;
    const most = Math.max(...colorIds.map(picksOf));
    const favourites = [...new Set(colorIds)].filter((color) => picksOf(color) === most);
    return Object.values(db.get_role_test_map()).findLast(
      ({ colorMaxRatio, maxColorIds }) => colorMaxRatio.includes(most) && this.isArrDataEqual(maxColorIds, favourites),
    );
  }
  /** Whether both lists contain the same numbers, in any order. */
  static isArrDataEqual(one: readonly unknown[], other: readonly unknown[]): boolean {
    const sorted = (list: readonly unknown[]) => list.map(Number).sort((a, b) => a - b);
    return `${sorted(one)}` === `${sorted(other)}`;
  }

  static getRoleTestedCount(idx: ContractIdx): number {
    return countOf(SAVED.ROLE_TESTED_COUNT, idx);
  }
  /** Gives the character a chip. The last one that she needs unlocks her. */
  static addRoleTestedCount(idx: ContractIdx, paidByAd = false) {
    const count = countUp(SAVED.ROLE_TESTED_COUNT, idx);
    const event = CHIP_EVENTS[idx];
    if (event) GameStatistics.statisCommonEvent(event + count, paidByAd ? CHIP_FROM.ad : CHIP_FROM.game);
    this.checkRoleTestUnlocked(idx);
  }
  static resetRoleTestedCount(idx: ContractIdx) {
    FileRecord.changeData(SAVED.ROLE_TESTED_COUNT, { [idx]: 0 });
  }
  /** Whether there were enough tests. A character is then unlocked, but a power or a pet can only be called. */
  static checkRoleTestUnlocked(idx: ContractIdx): boolean {
    if (mgrGame.isContractUnlock(idx)) return true;
    const row = db.get_role_contract_db(idx);
    if (row?.unlockTestCount === undefined || this.getRoleTestedCount(idx) < row.unlockTestCount) return false;
    if (isCharacter(row)) mgrGame.contractUnlock(idx);
    return true;
  }

  static checkIsTested(roleId: RoleId): boolean {
    return isMarked(SAVED.TESTED_ROLE_DATA, roleId);
  }
  static markRoleTested(roleId: RoleId) {
    mark(SAVED.TESTED_ROLE_DATA, roleId);
  }
  static getRecordTestAd(roleId: RoleId): boolean {
    return isMarked(SAVED.TEST_AD, roleId);
  }
  static addRecordAdTest(roleId: RoleId) {
    mark(SAVED.TEST_AD, roleId);
  }
  /** @public For screens that depend on the number of tests. */
  static getRecordTestCount(id: string | number): number {
    const counts = FileRecord.getData(SAVED.TEST_COUNT);
    Logger.log('查看次数', counts);
    return counts[id] ?? 0;
  }
  /** @public For screens that depend on the number of tests. */
  static addRecordTestCount(id: string | number) {
    countUp(SAVED.TEST_COUNT, id);
  }

  static checkIfPrintingLighted(id: PrintingId): boolean {
    return isMarked(SAVED.DREAM_TEST_LIGHTED_PRINTING, id);
  }
  static lightingPrintingId(id: PrintingId) {
    mark(SAVED.DREAM_TEST_LIGHTED_PRINTING, id);
  }
}

registry.mgrRoleTest = mgrRoleTest;
declare module '../../core/registry' {
  interface Registry {
    mgrRoleTest: typeof mgrRoleTest;
  }
}
