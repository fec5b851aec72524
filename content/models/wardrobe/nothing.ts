/** The parts that mean wearing nothing of a type, so that everything can be taken off again. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { type ModelView, onFace, type Wear } from './wear';

export const NO_PICTURE = 'res/texture/face/nothing.webp';
const noModel: ModelView = { id: 'nothing', file: 'res/model/doll/nothing.lh', surfaces: [] };

/**
 * A sticker is a picture on a face layer, so taking it off means putting the blank picture there.
 * The other types here are models, and they all share the one empty model.
 */
const bare = (type: number, id: string, name: string): Wear => ({
  id,
  name,
  type,
  views: [type === PART_TYPE.sticker ? onFace('pattern', 'no_pattern', NO_PICTURE) : noModel],
  more: { quality: 0, order: 0, it: [], initCount: 1 },
});

/**
 * The ids are written out and end in 000, which stays free because no set has the number 0.
 */
export const bareParts = [
  bare(PART_TYPE.sticker, '24000', '不贴贴纸'),
  bare(PART_TYPE.headdress, '14000', '不戴头饰'),
  bare(PART_TYPE.earrings, '25000', '不戴耳环'),
  bare(PART_TYPE.necklace, '15000', '不戴项链'),
  bare(PART_TYPE.gloves, '17000', '不戴手套'),
  bare(PART_TYPE.wings, '10000', '不戴翅膀'),
  bare(PART_TYPE.heldInHand, '16000', '空着手'),
];
