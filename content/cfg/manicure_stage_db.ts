/*
 * Makes a row for each look and maps every nail model to that look's one texture, so the picture
 * is the same whichever model is used.
 */
import type { TableContent } from '../../src/tables/registry';
import { looks, nailModels } from '../manicure/visitors';
import { byId } from '../pipeline/byId';

export default byId(
  looks.map(({ id, partner, wishes, texture }) => ({
    id,
    npcId: partner,
    partIds: wishes,
    modelMaps: Object.fromEntries(nailModels.map((model) => [model, texture.path])),
  })),
) satisfies TableContent<'manicure_stage_db'>;
