import { mgrPart } from '../avatar/parts/mgrPart';
import { typeOf } from '../avatar/parts/outfits';
import type { PartId, Scored } from '../contracts/rows';
import type { PartMap, RoomType } from '../contracts/shared';
import { models } from '../data/models/models';
import { SHORT_ROOMS } from './menu/shortRooms';

/**
 * The look that is being put together in the room. Everything that works on it, and later the result, shares this one
 * object.
 */
export class RoomLook {
  /** The parts that come back when others are taken off. */
  readonly originPars = mgrPart.unchosenParts;
  /** The parts that are lent to the player, in this room only. */
  readonly curTryParts = new Set<PartId>();
  /** How looks are scored, if there is a level. */
  partWeight: Scored | undefined;

  /** The look at the start. */
  private readonly firstParts: PartMap;

  constructor(
    readonly roomType: RoomType,
    /** The chosen parts. The map is changed in place, because the level's result reads the same map. */
    readonly wearParts: PartMap,
  ) {
    this.firstParts = { ...wearParts };
  }

  isWorn(partId: PartId) {
    const type = typeOf(partId);
    return type !== undefined && this.wearParts[type] === partId;
  }
  isDefault(partId: PartId) {
    return Object.values(this.originPars).includes(partId);
  }
  /** Whether the player may put the part on: she has it, or it is lent to her, or the doll has come in it. */
  isOwned(partId: PartId) {
    const isHere = this.curTryParts.has(partId) || Object.values(this.firstParts).includes(partId);
    return isHere || models.mItem.isOwned(partId);
  }
  /**
   * Goes back to the character's own look. A short room goes back to the look from the start, because it has no tabs
   * for putting the client's dress and hair back on.
   */
  reset() {
    this.wear(SHORT_ROOMS.includes(this.roomType) ? this.firstParts : this.originPars);
  }
  /** Puts on a look from before, with the parts that were lent for it. */
  goOnWith(parts: PartMap, lent: readonly PartId[]) {
    for (const partId of lent) this.curTryParts.add(partId);
    this.wear(parts);
  }
  private wear(parts: PartMap) {
    for (const type of Object.keys(this.wearParts)) delete this.wearParts[Number(type)];
    Object.assign(this.wearParts, parts);
  }
}
