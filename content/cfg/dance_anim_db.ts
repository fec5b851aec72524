/** The doll's full-length dances. She shows one of them after free dressing, and in the show of the star signs. */
import type { TableContent } from '../../src/tables/registry';
import { dances } from '../signs/dances';

export default Object.fromEntries(
  dances.map(({ id, name, picture, tips, tipPos }, order) => [
    id,
    { id, name, order, tips, tipPos, iconTexture: picture, bgTexture: 'res/ui/bg/suit_bg.jpg', star: 3 as const },
  ]),
) satisfies TableContent<'dance_anim_db'>;
