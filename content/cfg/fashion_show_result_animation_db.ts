/** How the winner of a fashion show poses with her partner. Everybody knows all four poses. */
import type { TableContent } from '../../src/tables/registry';
import { coupleClips } from '../models/clips/friends/showCouples';
import { partners } from '../partners/partners';
import { byId } from '../pipeline/byId';

export default byId(
  partners.map((_, npcId) => ({
    id: npcId + 1,
    npcId,
    roleBodyAnimationId1: coupleClips('role', 'intro'),
    roleBodyAnimationId2: coupleClips('role', 'idle'),
    npcBodyAnimationId1: coupleClips('npc', 'intro'),
    npcBodyAnimationId2: coupleClips('npc', 'idle'),
  })),
) satisfies TableContent<'fashion_show_result_animation_db'>;
