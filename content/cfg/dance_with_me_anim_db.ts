/** The dances of dance-with-me. */
import type { TableContent } from '../../src/tables/registry';
import { moodPicture, wordsOfCell } from '../dances/dances';
import { together, togetherIcon, togetherNames } from '../dances/together';
import { DANCE_SECONDS, TOGETHER_FACE, togetherClips } from '../models/clips/friends/togetherDances';
import { byId } from '../pipeline/byId';

/** The edition in which the new dances are called. */
const NEW_YEAR = 1;

export default byId(
  togetherNames.map((id, order) => {
    const { name, stars, cell, mood, isNew } = together[id];
    const { doll, boy, girl } = togetherClips(id);
    return {
      id,
      name,
      order,
      star: stars,
      iconTexture: togetherIcon(id),
      bgTexture: moodPicture(mood),
      tips: wordsOfCell(cell),
      tipPos: cell,
      ...(isNew && { versionIdx: NEW_YEAR }),
      avatarAnimId: doll,
      faceAnimId: TOGETHER_FACE,
      npcNanAnimId: boy,
      npcNvAnimId: girl,
      animTime: DANCE_SECONDS,
    };
  }),
) satisfies TableContent<'dance_with_me_anim_db'>;
