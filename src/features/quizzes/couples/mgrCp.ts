import type { NpcId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved } from '../../../core/save/keys';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import type { NpcPairId } from '../../../tables/partners';
import { SAVED } from './saved';

/** The two tests, as `PanelCpTest` gets them: a partner comes for the player's character, or a pair. */
export const TEST_MODE = { partner: 1, pair: 2 } as const;
/** How many finished tests open the nails of visitors. Each is shown as a heart. */
export const HEARTS_FOR_NAILS = 3;
/** Statistics event: one of the first hearts is won. Its value is 0 for the first. */
const HEART_WON = 2592;

/** The partner test: the characters whom the player has met, and how many hearts she has won. */
export class mgrCp extends _mgrBase {
  private static data: Saved<typeof SAVED.npc_data> = { npc: {}, cp: {}, testCount: 0 };

  static override onload() {
    this.data = FileRecord.getData(SAVED.npc_data);
  }
  static saveData() {
    FileRecord.setData(SAVED.npc_data, this.data);
  }

  static unlockNpc(id: NpcId | string) {
    this.data.npc[id] = true;
    this.saveData();
  }
  static unlockCp(id: NpcPairId | string) {
    this.data.cp[id] = true;
    this.saveData();
  }
  static isNpcLock(id: NpcId | string): boolean {
    return !this.data.npc[id];
  }
  static isCpLock(id: NpcPairId | string): boolean {
    return !this.data.cp[id];
  }

  static getTestCount(): number {
    return this.data.testCount;
  }
  static addTestCount() {
    this.data.testCount += 1;
    const count = this.getTestCount();
    if (count <= HEARTS_FOR_NAILS) GameStatistics.statisCommonEvent(HEART_WON, count - 1);
    _G.sendMsg('MANICURE_HEART_CHANGE', { bAdd: true });
    this.saveData();
  }
  /** @public For the developers' console. */
  static resetTestCount() {
    this.data.testCount = 0;
    _G.sendMsg('MANICURE_HEART_CHANGE');
    this.saveData();
  }
}

registry.mgrCp = mgrCp;
declare module '../../../core/registry' {
  interface Registry {
    mgrCp: typeof mgrCp;
  }
}
