/** What can be put into the doll's room: see `content/furniture`. */
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import type { TableContent } from '../../src/tables/registry';
import { pieces } from '../furniture/catalogue';
import { byId } from '../pipeline/byId';

const SCALES = [0.6, 1.5] as const;
const FIXED = [1, 1] as const;

export default byId(
  pieces.map(({ id, type, price, isOwned, anchor, texture, icon }) => ({
    id,
    type,
    texture: texture.path,
    icon: icon.path,
    anchor,
    scaleRange: anchor[0] === 0 ? FIXED : SCALES,
    costItemId: ROOM_ITEM.coin,
    costCount: price,
    bDefaultOwend: isOwned,
  })),
) satisfies TableContent<'dress_up_room_part_db'>;
