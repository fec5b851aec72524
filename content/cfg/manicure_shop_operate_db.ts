import { MPartType } from '../../src/tables/manicure';
import type { TableContent } from '../../src/tables/registry';
import type { PartType } from '../manicure/parts';
import { byId } from '../pipeline/byId';

/** The steps of work in the nail shop, how many things are put on in each, and what else may be chosen there. */
const steps: readonly (readonly [type: PartType, count: number, ...moreTypes: PartType[]])[] = [
  [MPartType.SHAPE, 1],
  [MPartType.VARNISH, 5],
  [MPartType.DECAL_FRONT, 3, MPartType.DECAL_BOTTOM],
  [MPartType.NAIL_DECORATION, 3],
  [MPartType.RING, 1],
  [MPartType.HAND_DECORATION, 1, MPartType.WRIST_DECORATION],
];

export default byId(
  steps.map(([type, needOperateCount, ...moreTypes], index) => ({
    id: index + 1,
    order: index + 1,
    type,
    needOperateCount,
    ...(moreTypes.length > 0 && { moreTypes }),
  })),
) satisfies TableContent<'manicure_shop_operate_db'>;
