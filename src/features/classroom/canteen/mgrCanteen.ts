import type { CanteenRoleId } from '../../../contracts/rows';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { mark } from '../../../core/save/marks';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { drawLine } from '../classmates';
import { SAVED } from '../saved';
import { countWon, GAMES, isWon } from '../unlocks';

/** Who comes to the canteen. */
export class mgrCanteen extends _mgrBase {
  /** The classmates whom an ad has unlocked here. */
  static get adUnlockRole() {
    return FileRecord.getData(SAVED.KEY_CANTEEN_ROLE_AD_DATA);
  }
  static unlockRole(roleId: CanteenRoleId) {
    if (mark(SAVED.KEY_CANTEEN_ROLE_AD_DATA, roleId)) countWon(GAMES.canteen, roleId);
  }
  static isRoleUnlock(roleId: CanteenRoleId): boolean {
    return !!db.get_canteen_role_db(roleId) && isWon(GAMES.canteen, roleId);
  }

  /** Draws the classmates who come to the counter. */
  static randomRoles(): CanteenRoleId[] {
    const ids = Object.keys(db.get_canteen_role_db_map());
    return drawLine(ids, (id) => this.isRoleUnlock(id), 'unlock_canteen_role');
  }
  /** If the student on duty came from the line, another one replaces her there. Both are unlocked, or neither is. */
  static tryReplaceRole(line: readonly CanteenRoleId[], chosen: CanteenRoleId) {
    if (!line.includes(chosen)) return null;
    const isAlike = (id: CanteenRoleId) => this.isRoleUnlock(id) === this.isRoleUnlock(chosen);
    const others = Object.keys(db.get_canteen_role_db_map()).filter((id) => !line.includes(id) && isAlike(id));
    return { newRoleId: randomOne(others), replacedRoleId: chosen };
  }
}

registry.mgrCanteen = mgrCanteen;
declare module '../../../core/registry' {
  interface Registry {
    mgrCanteen: typeof mgrCanteen;
  }
}
