/**
 * The clips during which the doll keeps holding a staff. She puts it away for all others, for example when she turns
 * with the wand for the butterflies.
 */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import type { TableContent } from '../../src/tables/registry';
import { holdClips } from '../models/clips/holding';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { byKey } from '../pipeline/byId';

const animIds = [MODEL_ANIM.WIN, MODEL_ANIM.SHENGJI];
const isStaff = (clip: string | undefined) => clip === holdClips.staff || clip === holdClips.raised;

export default byKey(
  'partId',
  wardrobe.filter(({ more }) => isStaff(more.idleAnim)).map(({ id }) => ({ partId: id, animIds })),
) satisfies TableContent<'special_part_anim_db'>;
