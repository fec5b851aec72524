/** The shelves of the room's editor. */
import { type RoomPartTypeId, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../src/tables/dress-up-room';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

const row = (id: RoomPartTypeId, order: number, name: string, picture: string) => ({
  id,
  order,
  name,
  icon: `res/icon_room/type_${picture}.png`,
});

export default byId([
  row(TYPE.FURNITURE, 1, '家具', 'furniture'),
  row(TYPE.WALL_HANGINGS, 2, '墙饰', 'hangings'),
  row(TYPE.WALL, 3, '墙纸', 'wall'),
  row(TYPE.FLOOR, 4, '地板', 'floor'),
]) satisfies TableContent<'dress_up_room_part_type_db'>;
