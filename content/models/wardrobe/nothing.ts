/** The parts that mean wearing nothing of a type, so that everything can be taken off again. */
import { type ModelView, onFace, type Wear } from './wear';

export const NO_PICTURE = 'res/texture/face/nothing.webp';
const noModel: ModelView = { id: 'nothing', file: 'res/model/doll/nothing.lh', surfaces: [] };

const bare = (type: number, id: string, name: string): Wear => ({
  id,
  name,
  type,
  views: [type === 6 ? onFace('pattern', 'no_pattern', NO_PICTURE) : noModel],
  more: { quality: 0, order: 0, it: [], initCount: 1 },
});

export const bareParts = [
  bare(6, '24000', '不贴贴纸'),
  bare(7, '14000', '不戴头饰'),
  bare(9, '25000', '不戴耳环'),
  bare(10, '15000', '不戴项链'),
  bare(11, '17000', '不戴手套'),
  bare(13, '10000', '不戴翅膀'),
  bare(15, '16000', '空着手'),
];
