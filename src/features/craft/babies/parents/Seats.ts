import type { BabyRoleId } from '../../../../contracts/rows';
import { Mathf } from '../../../../core/tools/Mathf';
import { db } from '../../../../data/tables/db';
import type { Sprite } from '../../../../platform';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrMakeBaby } from '../mgrMakeBaby';
import { MakeBabyRoleItem } from './MakeBabyRoleItem';

/** The ad that unlocks a character who waits on a seat. */
export const ROLE_AD = 'make_baby_select_role';

/**
 * The characters who would like a baby, on their seats. Those who were sent away only come back when nobody else is
 * left.
 */
export class Seats {
  private roleItems: MakeBabyRoleItem[] = [];
  private lastRoleIds: BabyRoleId[] = [];

  constructor(
    private readonly seats: readonly Sprite[],
    private readonly onTap: (roleId: BabyRoleId, isAdShown: boolean) => void,
  ) {}

  /** Brings in new characters, from both sides. */
  fill() {
    const hasAd = mgrAdv.checkActive(ROLE_AD);
    const fresh = Object.keys(db.get_make_baby_role_db_map()).filter((id) => !this.lastRoleIds.includes(id));
    let isAdCounted = false;
    for (const [index, seat] of this.seats.entries()) {
      const roleId = Mathf.randomFromArray(fresh, true) ?? Mathf.randomFromArray(this.lastRoleIds, true);
      if (roleId === null) break;
      const item = new MakeBabyRoleItem({ roleId, fOnClickRole: this.onTap });
      this.roleItems.push(item);
      item.setParent(seat);
      item.moveToSeat(index % 2 === 0 ? 1 : -1);
      if (!hasAd || !db.get_make_baby_role_db(roleId)?.bAdv || mgrMakeBaby.isRoleUnlock(roleId)) continue;
      item.showAdvIcon();
      if (!isAdCounted) mgrAdv.statisVideoShow(ROLE_AD);
      isAdCounted = true;
    }
    this.lastRoleIds = [];
  }
  /** Takes a character from her seat. Returns null if she has already gone. */
  take(roleId: BabyRoleId): MakeBabyRoleItem | null {
    const taken = this.roleItems.find((item) => item.getRoleId() === roleId) ?? null;
    this.roleItems = this.roleItems.filter((item) => item !== taken);
    return taken;
  }
  hideAdvIcon(roleId: BabyRoleId) {
    this.roleItems.find((item) => item.getRoleId() === roleId)?.hideAdvIcon();
  }
  /** Sends everybody away. With `remember`, others come next. */
  leave(remember = false) {
    if (remember) this.lastRoleIds = this.roleItems.map((item) => item.getRoleId());
    for (const item of this.roleItems) item.leaveSeat();
    this.roleItems = [];
  }
  dispose() {
    for (const item of this.roleItems) item.dispose();
  }
}
