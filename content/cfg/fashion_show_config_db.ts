/**
 * The judges of the runway duel, and the dress that everybody wears at first. No theme offers it, so each choice is
 * visible.
 */
import type { TableContent } from '../../src/tables/registry';
import { partners } from '../partners/partners';
import { piece } from '../shows/pieces';

export default {
  1: { id: 1, npcRoleIds: partners.map((_, id) => id), originPartIds: [piece('petals pink')] },
} satisfies TableContent<'fashion_show_config_db'>;
