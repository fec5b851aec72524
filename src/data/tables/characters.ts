import { CONTRACT_TYPE, type RoleContractRow } from '../../tables/roles';
import { isInEdition } from './editions';

/** The types of the characters that can be collected. Other rows are powers and a pet. */
const COLLECTED: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** Whether the row is a character who can be the player's. */
export const isCharacter = ({ type }: Readonly<RoleContractRow>) => COLLECTED.includes(type);
/** Whether the character belongs to this edition of the game, and can be collected. */
export const isListed = (row: Readonly<RoleContractRow>) => isCharacter(row) && isInEdition(row);
/** Whether the character is a person, and not a doll. */
export const isHuman = (row?: Readonly<RoleContractRow>) => row?.type === CONTRACT_TYPE.human;
