/** The pairs. */
import type { TableContent } from '../../src/tables/registry';
import { bookPicture, pairActs, pairs, sceneClips } from '../partners/partners';
import { byId } from '../pipeline/byId';

export default byId(
  pairs.map(({ name, boy, girl, effect }, id) => ({
    id,
    name,
    bookIcon: bookPicture('pair', id),
    effectId: effect,
    nanBodyModelId: `body_${boy}`,
    nanFaceModelId: `face_${boy}`,
    nanHairModelId: `toufa_${boy}`,
    nvBodyModelId: `body_${girl}`,
    nvFaceModelId: `face_${girl}`,
    nvHairModelId: `toufa_${girl}`,
    nanBodyAnimationIds: sceneClips(pairActs.boy, 'body'),
    nanFaceAnimationIds: sceneClips(pairActs.boy, 'face'),
    nvBodyAnimationIds: sceneClips(pairActs.girl, 'body'),
    nvFaceAnimationIds: sceneClips(pairActs.girl, 'face'),
  })),
) satisfies TableContent<'cp_npc_fixed'>;
