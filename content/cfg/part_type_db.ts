/** The tabs of the makeup room, from her eyebrows to what she holds in her hand. */

import type { PartTypeRow } from '../../src/tables/parts';
import type { TableContent } from '../../src/tables/registry';

type CloseUp = PartTypeRow['cameraIdx'];
const [head, upperBody, wholeDoll] = [0, 1, 2] as const;

const type = (id: number, name: string, cameraIdx: CloseUp = head, more: Partial<PartTypeRow> = {}): PartTypeRow => ({
  id,
  name,
  icon: `res/ui/icon/type_${id}.png`,
  iconFose: `res/ui/icon/type_${id}.png`,
  cameraIdx,
  shopWearParts: [],
  ...more,
});

const types = [
  type(0, '眉毛', head, { paintable: true }),
  type(1, '睫毛', head, { paintable: true }),
  type(2, '眼影', head, { paintable: true }),
  type(3, '美瞳'),
  type(4, '腮红', head, { paintable: true }),
  type(5, '口红', head, { paintable: true }),
  type(6, '贴纸'),
  type(7, '耳环'),
  type(8, '发型'),
  type(9, '头饰'),
  type(10, '项链', upperBody),
  type(11, '手套', wholeDoll),
  type(12, '裙子', wholeDoll),
  type(13, '翅膀', wholeDoll),
  type(14, '鞋子', wholeDoll),
  type(15, '手持', wholeDoll),
];

export default Object.fromEntries(types.map((row) => [row.id, row])) satisfies TableContent<'part_type_db'>;
