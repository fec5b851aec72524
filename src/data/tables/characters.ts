import type { ContractIdx } from '../../contracts/rows';
import { CONTRACT_TYPE, type RoleContractRow, type RoleRow } from '../../tables/roles';
import { db } from './db';
import { isInEdition } from './editions';

/** The types of the characters that can be collected. Other rows are powers and a pet. */
const COLLECTED: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** Whether the row is a character who can belong to the player. */
export const isCharacter = ({ type }: Readonly<RoleContractRow>) => COLLECTED.includes(type);
/** Whether the character belongs to this edition of the game, and can be collected. */
export const isListed = (row: Readonly<RoleContractRow>) => isCharacter(row) && isInEdition(row);
const listedRows = () => Object.values(db.get_role_contract_db_map()).filter(isListed);
/** All of these characters, in the order of the lists. */
export const listedCharacters = (): ContractIdx[] =>
  listedRows()
    .sort((one, other) => other.order - one.order)
    .map(({ contractIdx }) => contractIdx);
/** All of these characters, in the order of their table. */
export const charactersInTableOrder = (): ContractIdx[] => listedRows().map(({ contractIdx }) => contractIdx);
/** Whether the character is a person, and not a doll. */
export const isHuman = (row?: Readonly<RoleContractRow>) => row?.type === CONTRACT_TYPE.human;

/** The row with the name and the pictures of the character under a contract. */
export function roleOf(contractIdx: ContractIdx | null | undefined): Readonly<RoleRow> | undefined {
  const contract = db.get_role_contract_db_map()[contractIdx ?? -1];
  return db.get_role_db(contract?.roleId);
}
/** What the character wears when she comes. */
export const defaultPartsOf = (contractIdx: ContractIdx) => db.get_role_contract_db(contractIdx)?.defaultParts ?? [];
