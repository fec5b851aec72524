/** The shelves of the room's editor. */
import { DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../src/tables/dress-up-room';
import type { TableContent } from '../../src/tables/registry';

const row = <Id extends string>(id: Id, order: number, name: string, picture: string) => ({
  id,
  order,
  name,
  icon: `res/icon_room/type_${picture}.png`,
});

export default {
  [TYPE.FURNITURE]: row(TYPE.FURNITURE, 1, '家具', 'furniture'),
  [TYPE.WALL_HANGINGS]: row(TYPE.WALL_HANGINGS, 2, '墙饰', 'hangings'),
  [TYPE.WALL]: row(TYPE.WALL, 3, '墙纸', 'wall'),
  [TYPE.FLOOR]: row(TYPE.FLOOR, 4, '地板', 'floor'),
} satisfies TableContent<'dress_up_room_part_type_db'>;
