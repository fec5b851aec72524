/**
 * The dances of the magic ball. The doll also shows one of them after free dressing, and a guardian in the show of the
 * star signs.
 */
import type { TableContent } from '../../src/tables/registry';
import { dancePicture, idOfDance, moodPicture, soloDances, wordsOfCell } from '../dances/dances';
import { soloClips } from '../models/clips/dances/solos';
import { byId } from '../pipeline/byId';

export default byId(
  soloDances.map((dance, order) => {
    const { name, star, cell, clip, mood } = dance;
    return {
      id: idOfDance(dance),
      name,
      star,
      order,
      iconTexture: dancePicture(dance),
      bgTexture: moodPicture(mood),
      tips: wordsOfCell(cell),
      tipPos: cell,
      faceAnimId: soloClips(clip).face,
    };
  }),
) satisfies TableContent<'dance_anim_db'>;
