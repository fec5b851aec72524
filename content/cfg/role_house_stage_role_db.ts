/** The detectives, one of whom solves each case. */
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseStageRoleRow } from '../../src/tables/role-house';

const detective = (id: string, spineId: string, bAdUnlock?: true): RoleHouseStageRoleRow => {
  return { id, spineId, icon: `res/icon_head/${spineId}.png`, bAdUnlock };
};

export default {
  1: detective('1', 'q_kecen'),
  2: detective('2', 'q_chewangzi'),
  3: detective('3', 'q_ruiqiao', true),
  4: detective('4', 'q_luxinghe', true),
} satisfies TableContent<'role_house_stage_role_db'>;
