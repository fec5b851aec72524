/*
 * Makes a row for each baby, deriving both the card and the picture path from its id.
 */
import type { TableContent } from '../../src/tables/registry';
import { babies } from '../babies/parents';
import { byId } from '../pipeline/byId';

export default byId(
  babies.map(({ id }) => ({ id, icon: `res/icon_baby/card_${id}.png`, texture: `res/icon_baby/baby_${id}.png` })),
) satisfies TableContent<'make_baby_baby_db'>;
