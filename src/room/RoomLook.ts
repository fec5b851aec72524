import { mgrPart } from '../avatar/parts/mgrPart';
import type { PartId, PartType, Scored } from '../contracts/rows';
import type { PartMap, RoomType } from '../contracts/shared';
import { models } from '../data/models/models';
import { db } from '../data/tables/db';

/** What is being put together in the room. All who work on it, and later the result, share this one look. */
export class RoomLook {
  /** The parts that come back when others are taken off. */
  readonly originPars: PartMap = mgrPart.defaultParts;
  /** The parts that are lent to the player, in this room only. */
  readonly curTryParts = new Set<PartId>();
  /** What looks are scored by, where there is a level. */
  partWeight: Scored | undefined;

  constructor(
    readonly roomType: RoomType,
    /** The worn parts. The map is changed in place, because the level's result reads the same one. */
    readonly wearParts: PartMap,
  ) {}

  isWorn(partId: PartId) {
    const type = db.get_item_db(partId)?.gid;
    return type !== undefined && this.wearParts[type] === partId;
  }
  isDefault(partId: PartId) {
    return Object.values(this.originPars).includes(partId);
  }
  isOwned(partId: PartId) {
    return this.curTryParts.has(partId) || models.mItem.isOwned(partId);
  }
  /** Replaces all worn parts. */
  reset(parts: PartMap) {
    for (const type of Object.keys(this.wearParts)) delete this.wearParts[Number(type) as PartType];
    Object.assign(this.wearParts, parts);
  }
}
