/** The partners. */
import type { TableContent } from '../../src/tables/registry';
import { actsOf, bookPicture, headPicture, partners, sceneClips } from '../partners/partners';
import { byId } from '../pipeline/byId';

export default byId(
  partners.map(({ name, isBoy, figure, effect }, id) => {
    const { npc, role } = actsOf(isBoy);
    return {
      id,
      name,
      bMan: isBoy,
      bodyModelId: `body_${figure}`,
      faceModelId: `face_${figure}`,
      hairModelId: `toufa_${figure}`,
      headIcon: headPicture(id),
      bookIcon: bookPicture('partner', id),
      cardIcon: headPicture(id),
      // None of them can be under contract.
      matchContractIndexs: [],
      effectId: effect,
      npcBodyAnimationIds: sceneClips(npc, 'body'),
      npcFaceAnimationIds: sceneClips(npc, 'face'),
      roleBodyAnimationIds: sceneClips(role, 'body'),
      roleFaceAnimationIds: sceneClips(role, 'face'),
      manicureBodyAnimIds: ['guke_meijia-deng', 'guke_meijia-shuo', 'guke_meijia-kaishi'],
      manicureFaceAnimIds: ['guke_meijia_lian-deng', 'guke_meijia_lian-shuo', 'guke_meijia_lian-kaishi'],
    };
  }),
) satisfies TableContent<'cp_npc'>;
