/*
 * Makes a row for each ornament, all of the one type TOU_SHI, with separate pictures for the list
 * and for wearing, both named after the id.
 */
import { BABY_PART_TYPE } from '../../src/tables/make-baby';
import type { TableContent } from '../../src/tables/registry';
import { ornaments } from '../babies/things';
import { byId } from '../pipeline/byId';

export default byId(
  ornaments.map(({ id, name, bAdv }) => ({
    id,
    type: BABY_PART_TYPE.TOU_SHI,
    name,
    icon: `res/icon_baby/part_${id}.png`,
    texture: `res/icon_baby/worn_${id}.png`,
    ...(bAdv && { bAdv }),
  })),
) satisfies TableContent<'make_baby_part_db'>;
