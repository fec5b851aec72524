import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { calcWheelTarget } from '../../../core/tools/picks';
import { DailyCount } from '../../../data/models/DailyCount';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { CastManager } from '../../../hub/cast/CastManager';
import type { Sprite } from '../../../platform';
import {
  type DressUpRoomLotteryRow,
  ROOM_ITEM,
  type RoomPartId,
  type RoomPartTypeId,
  DRESS_UP_ROOM_PART_TYPE as TYPE,
} from '../../../tables/dress-up-room';
import { RoomItem } from './RoomItem';
import { type RoomDesign, type RoomPart, SAVED } from './saved';

const ALBUM_SIZE = 3;
/** Statistics events: a part is unlocked. The value is its id. */
const UNLOCKED: Readonly<Record<RoomPartTypeId, number>> = {
  [TYPE.FURNITURE]: 28010,
  [TYPE.WALL_HANGINGS]: 28011,
  [TYPE.WALL]: 28012,
  [TYPE.FLOOR]: 28013,
};

DailyCount.ofItem(ROOM_ITEM.ticket, () => mgrDressUpRoom.config.dailyRecoveryLotteryTicketCount);

/** The result of a spin. */
export interface Spin {
  readonly lotteryData: Readonly<DressUpRoomLotteryRow>;
  /** The player has a double coupon, so the prize counts twice. */
  readonly bDouble: boolean;
}

/** The doll's room: what the player can put into it, how it looks now, and her album of rooms. */
export class mgrDressUpRoom extends CastManager {
  static override onload() {
    if (FileRecord.getData(SAVED.DRESS_UP_ROOM_PART_IDS)) return;
    const firstParts = Object.values(db.get_dress_up_room_part_db_map()).filter(({ bDefaultOwend }) => bDefaultOwend);
    FileRecord.setData(SAVED.DRESS_UP_ROOM_PART_IDS, Object.fromEntries(firstParts.map(({ id }) => [id, true])));
    models.mItem.addItem(ROOM_ITEM.ticket, this.config.initLotteryTicketCount);
  }
  static get config() {
    return db.get_dress_up_room_config_db(1);
  }

  /** How many parts of a type fit into a room. Walls and floors have no limit: a new one replaces the old one. */
  static limitOf(type: RoomPartTypeId): number {
    if (type === TYPE.WALL_HANGINGS) return this.config.maxWallHangingsCount;
    return type === TYPE.FURNITURE ? this.config.maxFurnitureCount : 0;
  }

  // The parts.

  static unlockPart(partId: RoomPartId) {
    if (this.isPartUnlocked(partId)) return;
    const unlocked = FileRecord.getData(SAVED.DRESS_UP_ROOM_PART_IDS);
    FileRecord.setData(SAVED.DRESS_UP_ROOM_PART_IDS, { ...unlocked, [partId]: true });
    const row = db.get_dress_up_room_part_db(partId);
    if (row) GameStatistics.statisCommonEvent(UNLOCKED[row.type], Number.parseInt(partId, 10));
  }
  static isPartUnlocked(partId: RoomPartId) {
    return Object.hasOwn(FileRecord.getData(SAVED.DRESS_UP_ROOM_PART_IDS) ?? {}, partId);
  }

  /** Draws a prize of the wheel, without using up anything. */
  static calcLotteryResult(): Spin {
    const bDouble = models.mItem.isOwned(ROOM_ITEM.double);
    const rows = db.get_dress_up_room_lottery_db_map()[bDouble ? 2 : 1]!;
    return { lotteryData: calcWheelTarget(rows, 'weight')!, bDouble };
  }

  // The rooms.

  static getCurRoomData(): RoomDesign {
    const { defaultWallPartId: wallPartId, defaultFloorPartId: floorPartId } = this.config;
    const first = { wallPartId, floorPartId, partDatas: [] };
    return FileRecord.getData(SAVED.CUR_DRESS_UP_ROOM_DATA) ?? this.getAllRoomDatas()[0] ?? first;
  }
  static changeCurRoomData(room: RoomDesign) {
    FileRecord.setData(SAVED.CUR_DRESS_UP_ROOM_DATA, room);
  }
  /**
   * Makes this the current room, and adds it to the album. The album keeps the newest three; a room that is already
   * there only becomes the newest.
   */
  static saveRoomData(room: RoomDesign) {
    this.changeCurRoomData(room);
    const text = JSON.stringify(room);
    const others = this.getAllRoomDatas().filter((other) => JSON.stringify(other) !== text);
    FileRecord.setData(SAVED.DRESS_UP_ROOM_DATAS, [...others, room].slice(-ALBUM_SIZE));
  }
  static getAllRoomDatas(): readonly RoomDesign[] {
    return FileRecord.getData(SAVED.DRESS_UP_ROOM_DATAS);
  }
  /** Builds one part of a saved room; null if it is no longer in the tables. */
  static createPartItem(part: Partial<RoomPart>, parent: Sprite): RoomItem | null {
    const row = db.get_dress_up_room_part_db(part.partId);
    return row ? parent.addChild(new RoomItem(row).restore(part)) : null;
  }
}

registry.mgrDressUpRoom = mgrDressUpRoom;
declare module '../../../core/registry' {
  interface Registry {
    mgrDressUpRoom: typeof mgrDressUpRoom;
  }
}
