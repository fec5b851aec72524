/*
 * Furnishes rooms for the contest panels. `part` turns a size and a foot point into a saved part,
 * three designs are built from such parts, and `furnish` saves them with some coins. The dialogs
 * and the lottery do without saved rooms.
 */
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { mgrDressUpRoom } from '../../features/contests/dressUpRoom/mgrDressUpRoom';
import type { RoomDesign, RoomPart } from '../../features/contests/dressUpRoom/saved';
import { ROOM_ITEM, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../tables/dress-up-room';
import { nothing, type Samples } from '../Sample';

/** A part with its foot at x, y. The pivot of a part that hangs or stands is the middle of its bottom edge. */
const part = (partId: string, width: number, height: number, x: number, y: number): RoomPart => ({
  partId,
  pivot: { x: width / 2 + 10, y: height + 10 },
  pos: { x, y },
  scale: { x: 1, y: 1 },
});

/**
 * The first part below is 184 by 190, so its pivot is at 184 / 2 + 10 = 102 and 190 + 10 = 200,
 * and that point is put at 300, 470.
 */
const strawberryRoom: RoomDesign = {
  wallPartId: '3002',
  floorPartId: '4002',
  partDatas: [
    part('2001', 184, 190, 300, 470),
    part('2005', 290, 104, 460, 300),
    part('2002', 132, 138, 640, 450),
    part('1004', 168, 252, 264, 800),
    part('1005', 184, 228, 640, 800),
    part('1002', 236, 148, 450, 820),
    part('1007', 130, 178, 610, 920),
    part('1003', 190, 142, 300, 940),
  ],
};
const bearRoom: RoomDesign = {
  wallPartId: '3301',
  floorPartId: '4301',
  partDatas: [
    part('2301', 184, 190, 450, 480),
    part('2303', 116, 142, 640, 470),
    part('1301', 268, 204, 380, 830),
    part('1308', 158, 240, 660, 810),
    part('1307', 130, 178, 560, 930),
  ],
};
const starryRoom: RoomDesign = {
  wallPartId: '3201',
  floorPartId: '4202',
  partDatas: [part('2205', 290, 104, 450, 400), part('1209', 216, 186, 460, 830), part('1206', 108, 226, 270, 830)],
};

const furnish = () => {
  models.mItem.addItem(ROOM_ITEM.coin, 88);
  // The designs are shared constants and are handed over uncopied, at each call and also to the
  // save tip. Code that changed one in place would change the later samples too.
  for (const room of [bearRoom, starryRoom, strawberryRoom]) mgrDressUpRoom.saveRoomData(room);
};

/**
 * Despite its name, `partDatas` of the save tip takes the whole design with wall and floor, not
 * just the list of parts.
 */
export default {
  PanelDressUpRoomMain: { prepare: furnish },
  PanelDressUpRoomAlbum: { prepare: furnish, context: { fOnChangeBg: nothing } },
  PanelDressUpRoomSaveTip: { context: { partDatas: strawberryRoom, fOnClickSave: nothing } },
  PanelDressUpRoomFullTip: { context: { type: TYPE.FURNITURE } },
  PanelDressUpRoomPartBuyDialog: { context: { partId: '1209', fOnYes: nothing, fOnCancel: nothing } },
  PanelDressUpSwitchRole: { context: { curRoleIdx: ROLEIDX_NAME_MAP.TGZ, fOnSwitchRole: nothing } },
  PanelDressUpRoomLottery: { prepare: () => models.mItem.addItem(ROOM_ITEM.double, 1) },
} satisfies Samples;
