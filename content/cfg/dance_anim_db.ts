/** The doll's full-length dances. She shows one of them after free dressing. */
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import type { TableContent } from '../../src/tables/registry';

const dances = [
  [ANIMATION_DB_ID.jiaoweiwu_jiaoweiwu, '转圈圈舞'],
  [ANIMATION_DB_ID.sjyn_sjyn, '小花舞'],
] as const;
const look = { iconTexture: 'res/ui/icon/dance.png', bgTexture: 'res/ui/bg/suit_bg.jpg', star: 3 } as const;

export default Object.fromEntries(
  dances.map(([id, name], order) => [id, { id, name, order, ...look }]),
) satisfies TableContent<'dance_anim_db'>;
