/** The stages of the first phase, which is skated against the clock. Each gives parts of the suit "冰舞". */
import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';

const SUIT = 48;
const parts = partsOfSet(SUIT);

const names = ['雪村初滑', '彩旗飘飘'];

export default Object.fromEntries(
  names.map((stagename, i) => {
    const id = i + 1;
    const row = {
      id,
      stageId: `第${id}关`,
      stagename,
      unlockId: i || undefined,
      stageModelId: 'fashion_skating_stage_01',
      partIds: [parts[i % parts.length]!],
      normalSpeed: 4,
      quickenSpeed: 6.5,
      quickenDuration: 3,
      extraTime: 8,
    } as const;
    return [id, row];
  }),
) satisfies TableContent<'skating_stage_db'>;
