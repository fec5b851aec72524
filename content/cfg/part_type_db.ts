/** The tabs of the makeup room, from the doll's eyebrows to what she holds in her hand. */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ORNAMENT_TYPE, PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { PartTypeRow } from '../../src/tables/parts';
import type { TableContent } from '../../src/tables/registry';
import { partPlaces } from '../models/wardrobe/places';
import { byId } from '../pipeline/byId';

/** The close-ups of the makeup room's camera. */
const CLOSE_UP = { head: 0, upperBody: 1, wholeDoll: 2 } as const;
/**
 * A plain dress, so that the shop shows what a wide one would hide. Everything else is shown with the doll's own
 * outfit.
 */
const plainDress = ['12001'];

const icons = (type: number) => {
  const icon = `res/ui/icon/type_${type}.png`;
  return { icon, iconFose: icon };
};
const type = (id: number, name: string, defaultPartId?: string, more: Partial<PartTypeRow> = {}): PartTypeRow => ({
  id,
  name,
  ...icons(id),
  cameraIdx: CLOSE_UP.head,
  defaultPartId,
  shopWearParts: [],
  ...partPlaces[id],
  ...more,
});

const painted = { paintable: true };
const types = [
  type(PART_TYPE.eyebrows, '眉毛', '18001', painted),
  type(PART_TYPE.lashes, '睫毛', '20001', painted),
  type(PART_TYPE.eyeShadow, '眼影', '19001', painted),
  type(PART_TYPE.lenses, '美瞳', '21001'),
  type(PART_TYPE.blush, '腮红', '22001', painted),
  type(PART_TYPE.lips, '口红', '23001', painted),
  type(PART_TYPE.sticker, '贴纸', '24000'),
  type(PART_TYPE.headdress, '头饰', '14000'),
  type(PART_TYPE.hair, '发型', '11001', { cameraIdx: CLOSE_UP.upperBody }),
  type(PART_TYPE.earrings, '耳环', '25000'),
  type(PART_TYPE.necklace, '项链', '15000', { cameraIdx: CLOSE_UP.upperBody, shopWearParts: plainDress }),
  type(PART_TYPE.gloves, '手套', '17000', { cameraIdx: CLOSE_UP.wholeDoll, shopWearParts: plainDress }),
  // The doll turns around in a dress that she tries on in the wardrobe.
  type(PART_TYPE.dress, '裙子', '12001', { cameraIdx: CLOSE_UP.wholeDoll, changeAnimId: MODEL_ANIM.SHOW02 }),
  type(PART_TYPE.wings, '翅膀', '10000', { cameraIdx: CLOSE_UP.wholeDoll }),
  type(PART_TYPE.shoes, '鞋子', '13001', { cameraIdx: CLOSE_UP.wholeDoll, shopWearParts: plainDress }),
  type(PART_TYPE.heldInHand, '手持', '16000', { cameraIdx: CLOSE_UP.wholeDoll }),
];

/** The types of skincare's masks and spots. No tab shows them, and they have no default part. */
const skincare = [18, 19, 20, 21, 22].map((id) => type(id, '护肤', undefined, icons(PART_TYPE.blush)));

/** Ornaments are worn in the same place as necklaces, in addition to them. */
const ornament = type(ORNAMENT_TYPE, '挂饰', undefined, {
  ...icons(PART_TYPE.necklace),
  ...partPlaces[PART_TYPE.necklace],
  cameraIdx: CLOSE_UP.upperBody,
});

export default byId([...types, ornament, ...skincare]) satisfies TableContent<'part_type_db'>;
