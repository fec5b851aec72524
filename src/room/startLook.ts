/** What the doll wears when the player comes into the room. */

import { mgrPart } from '../avatar/parts/mgrPart';
import { partsOf, typeOf } from '../avatar/parts/outfits';
import type { PartId } from '../contracts/rows';
import type { Outfit, PartMap, RoomType } from '../contracts/shared';
import { ROOM_TYPE } from '../contracts/shared';
import { Logger } from '../core/Logger';
import { PART_TYPE } from '../data/constants/PART_TYPE';
import { models } from '../data/models/models';
import { db } from '../data/tables/db';
import { mgrGame } from '../hub/game/mgrGame';

/** The preset, and over it what the power of the character under contract brings. */
export function startLook(roomType: RoomType, preset: Outfit): PartMap {
  const parts = roomType === ROOM_TYPE.free ? mgrPart.checkDefaultParts(ownParts()) : partsOf(preset);
  const hasWings = parts.some((partId) => typeOf(partId) === PART_TYPE.wings);
  const ofPower = powerParts().filter((partId) => !hasWings || typeOf(partId) !== PART_TYPE.wings);
  const look: PartMap = {};
  for (const partId of [...parts, ...ofPower]) {
    const type = typeOf(partId);
    if (type !== undefined) look[type] = partId;
  }
  return look;
}

/** The worn parts that the player owns. The doll may still be wearing some that were only lent: she gets her default. */
function ownParts(): PartId[] {
  return partsOf(mgrPart.partsWear).filter((partId) => {
    const isOwned = models.mItem.isOwned(partId);
    if (!isOwned) Logger.log('PanelRoom.buildUi 自由换装模式，移除未拥有部件', partId);
    return isOwned;
  });
}
function powerParts(): readonly PartId[] {
  const power = mgrGame.curRolePowerId;
  return power ? partsOf(db.get_power_test_db(power)?.parts ?? []) : [];
}
