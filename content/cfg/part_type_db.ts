/** The tabs of the makeup room, from her eyebrows to what she holds in her hand. */

import type { PartTypeRow } from '../../src/tables/parts';
import type { TableContent } from '../../src/tables/registry';
import { partPlaces } from '../models/wardrobe/places';

const [head, upperBody, wholeDoll] = [0, 1, 2] as const;
/** The shop shows a part on it. */
const plainLook = ['11001', '12001', '13001'];

const type = (id: number, name: string, defaultPartId: string, more: Partial<PartTypeRow> = {}): PartTypeRow => ({
  id,
  name,
  icon: `res/ui/icon/type_${id}.png`,
  iconFose: `res/ui/icon/type_${id}.png`,
  cameraIdx: head,
  defaultPartId,
  shopWearParts: plainLook,
  ...partPlaces[id],
  ...more,
});

const painted = { paintable: true };
const types = [
  type(0, '眉毛', '18001', painted),
  type(1, '睫毛', '20001', painted),
  type(2, '眼影', '19001', painted),
  type(3, '美瞳', '21001'),
  type(4, '腮红', '22001', painted),
  type(5, '口红', '23001', painted),
  type(6, '贴纸', '24000'),
  type(7, '头饰', '14000'),
  type(8, '发型', '11001', { cameraIdx: upperBody }),
  type(9, '耳环', '25000'),
  type(10, '项链', '15000', { cameraIdx: upperBody }),
  type(11, '手套', '17000', { cameraIdx: wholeDoll }),
  type(12, '裙子', '12001', { cameraIdx: wholeDoll }),
  type(13, '翅膀', '10000', { cameraIdx: wholeDoll }),
  type(14, '鞋子', '13001', { cameraIdx: wholeDoll }),
  type(15, '手持', '16000', { cameraIdx: wholeDoll }),
];

/** Sheets and smudges of skincare. No tab shows them, and nobody wears them by default. */
const skincare = [18, 19, 20, 21, 22].map(
  (id): PartTypeRow => ({
    id,
    name: '护肤',
    icon: 'res/ui/icon/type_4.png',
    iconFose: 'res/ui/icon/type_4.png',
    cameraIdx: head,
    shopWearParts: plainLook,
  }),
);

export default Object.fromEntries(
  [...types, ...skincare].map((row) => [row.id, row]),
) satisfies TableContent<'part_type_db'>;
