/** Which parts the makeup room offers, by type. */
import { allParts } from '../../avatar/parts/outfits';
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import type { PartId, PartType } from '../../contracts/rows';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { byOrderIn } from '../../core/tools/lists';
import { MAKEUP_TYPES } from '../../data/constants/makeupTypes';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { isInEdition, isMakeupOnly } from '../../data/tables/editions';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { NestedMenu, type PartMenu, type RootMenu } from './NestedMenu';

const ALL_TYPES: readonly PartType[] = Object.values(PART_TYPE);
/** Once the player knows the room, the clothes come first. */
const CLOTHES_FIRST: readonly PartType[] = [
  PART_TYPE.dress,
  PART_TYPE.hair,
  PART_TYPE.earrings,
  ...MAKEUP_TYPES,
  PART_TYPE.sticker,
  PART_TYPE.headdress,
  PART_TYPE.necklace,
  PART_TYPE.gloves,
  PART_TYPE.wings,
  PART_TYPE.shoes,
  PART_TYPE.heldInHand,
];

/** The order of the tabs. */
function usualTypes(): readonly PartType[] {
  if (isMakeupOnly()) return MAKEUP_TYPES;
  return registry.mgrGuide.isAllGuideFinished() ? CLOTHES_FIRST : ALL_TYPES;
}

/** Builds the menu of the room. Within each type, the parts that the player may wear come first. */
export function _init_menu(types = usualTypes(), roomType: RoomType = ROOM_TYPE.free): RootMenu {
  const root: RootMenu = new NestedMenu('root', null);
  const isOffered = offer();
  for (const type of types) {
    const menu = root.addMenu(new NestedMenu(db.get_part_type_db(type)?.name ?? '', type));
    const entries = partsOfType(type)
      .filter(isOffered)
      .map((partId) => entryOf(partId, roomType === ROOM_TYPE.client));
    for (const entry of entries) if (isWearable(entry)) menu.addMenu(entry);
    for (const entry of entries) if (!isWearable(entry) && isForSale(entry)) menu.addMenu(entry);
  }
  return root;
}
/** Whether the player has the part, or it is free in this level. */
const isWearable = ({ data }: PartMenu) => data.bTryStage || models.mItem.isOwned(data.partId);
const isForSale = ({ data }: PartMenu) => !isMakeupOnly() || !!db.get_item_db(data.partId)?.costItem;

function partsOfType(type: PartType): PartId[] {
  return allParts(type).sort(byOrderIn(db.get_item_db_map()));
}

/** Creates the test for whether the room offers a part. Some parts belong to other games, or to a later edition. */
function offer() {
  const { mgrDIY, mgrPowerTest } = registry;
  const ofSkating = db.get_skating_config_db(1).skatingParts;
  const ofDreams = Object.values(db.get_dream_printing_db_map()).flatMap(({ rewardPartIds }) => rewardPartIds);
  const isDesigned = (partId: PartId) => !(partId in mgrDIY.diyPartMap) || mgrDIY.isDiy(partId);
  const isOutNow = (partId: PartId) => {
    const suitId = mgrSuit.getSuitId(partId);
    const suit = db.get_suit_db(suitId);
    return !suit || isInEdition(suit);
  };
  return (partId: PartId) =>
    isDesigned(partId) &&
    !mgrPowerTest.isPowerPart(partId) &&
    !ofSkating.includes(partId) &&
    (!ofDreams.includes(partId) || models.mItem.isOwned(partId)) &&
    isOutNow(partId);
}

function entryOf(partId: PartId, isCommission: boolean): PartMenu {
  const free = db.get_item_db(partId)?.stageFreeIds ?? [];
  const bTryStage = isCommission && free.includes(mgrLevel.getLastLevel()) && !models.mItem.isOwned(partId);
  return new NestedMenu(partId, { partId, bTryStage, score: 0, owned: false, bAdv: false, bTuiJian: false });
}
