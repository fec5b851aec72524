import { CONTRACT_TYPE, type RoleContractRow } from '../../tables/roles';
import { db } from './db';

/** The types of the characters that can be collected. Other rows are powers and a pet. */
const COLLECTED: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** Whether the character belongs to this edition of the game, and can be collected. */
export function isListed({ type, versionIdx }: Readonly<RoleContractRow>): boolean {
  return COLLECTED.includes(type) && (!versionIdx || db.cop.b_version_open.includes(versionIdx));
}
/** Whether the character is a person, and not a doll. */
export const isHuman = (row?: Readonly<RoleContractRow>) => row?.type === CONTRACT_TYPE.human;
