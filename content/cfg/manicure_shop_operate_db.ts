import { MPartType } from '../../src/tables/manicure';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

/** The steps of work in the nail shop, and how many things are put on in each. */
const steps = [
  [MPartType.SHAPE, 1],
  [MPartType.VARNISH, 5],
  [MPartType.DECAL_FRONT, 3],
  [MPartType.NAIL_DECORATION, 3],
  [MPartType.RING, 1],
  [MPartType.HAND_DECORATION, 1],
] as const;

export default byId(
  steps.map(([type, needOperateCount], index) => ({ id: index + 1, order: index + 1, type, needOperateCount })),
) satisfies TableContent<'manicure_shop_operate_db'>;
