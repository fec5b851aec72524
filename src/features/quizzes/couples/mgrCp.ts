import type { NpcId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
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
  static unlockNpc(id: NpcId | string) {
    const { npc } = FileRecord.getData(SAVED.npc_data);
    FileRecord.changeData(SAVED.npc_data, { npc: { ...npc, [id]: true as const } });
  }
  static unlockCp(id: NpcPairId | string) {
    const { cp } = FileRecord.getData(SAVED.npc_data);
    FileRecord.changeData(SAVED.npc_data, { cp: { ...cp, [id]: true as const } });
  }
  static isNpcLock(id: NpcId | string): boolean {
    return !FileRecord.getData(SAVED.npc_data).npc[id];
  }
  static isCpLock(id: NpcPairId | string): boolean {
    return !FileRecord.getData(SAVED.npc_data).cp[id];
  }

  static getTestCount(): number {
    return FileRecord.getData(SAVED.npc_data).testCount;
  }
  static addTestCount() {
    const count = this.getTestCount() + 1;
    FileRecord.changeData(SAVED.npc_data, { testCount: count });
    if (count <= HEARTS_FOR_NAILS) GameStatistics.statisCommonEvent(HEART_WON, count - 1);
    _G.sendMsg('MANICURE_HEART_CHANGE', { bAdd: true });
  }
  /** @public For the developers' console. */
  static resetTestCount() {
    FileRecord.changeData(SAVED.npc_data, { testCount: 0 });
    _G.sendMsg('MANICURE_HEART_CHANGE');
  }
}

registry.mgrCp = mgrCp;
declare module '../../../core/registry' {
  interface Registry {
    mgrCp: typeof mgrCp;
  }
}
