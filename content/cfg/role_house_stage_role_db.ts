/** The detectives, one of whom solves each case. */
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseStageRoleRow } from '../../src/tables/role-house';
import { byId } from '../pipeline/byId';

/**
 * The spineId also names the head picture: 'q_mimi' gives res/icon_head/q_mimi.png. Without the
 * third argument bAdUnlock stays undefined.
 */
const detective = (id: string, spineId: string, bAdUnlock?: true): RoleHouseStageRoleRow => ({
  id,
  spineId,
  icon: `res/icon_head/${spineId}.png`,
  bAdUnlock,
});

/**
 * Stages refer to these ids in usableRoleIds, so an id can't change here alone.
 */
export default byId([
  detective('1', 'q_mimi'),
  detective('2', 'q_huhu'),
  detective('3', 'q_xingxing', true),
  detective('4', 'q_langlang', true),
]) satisfies TableContent<'role_house_stage_role_db'>;
