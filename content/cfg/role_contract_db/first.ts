/** The first dolls. A new player begins with the second of them. */
import type { TableContent } from '../../../src/tables/registry';
import { CONTRACT_TYPE, type RoleContractRow } from '../../../src/tables/roles';

/**
 * These six parts stand in front of the hair, dress and shoes of each doll, so every row here has
 * nine default parts.
 */
const makeup = ['18001', '20001', '19001', '21001', '22001', '23001'];

/**
 * The index also picks the pictures and the gem, whose number is one higher: doll 0 has gemstone01
 * and doll 3 has gemstone04. The zero is part of the fixed text, so this pattern gives two digits
 * only up to index 8.
 */
const doll = (
  contractIdx: number,
  name: string,
  [hair, dress, shoes]: readonly [hair: string, dress: string, shoes: string],
  collecting: Pick<RoleContractRow, 'collectType' | 'unlockTestCount' | 'showFragmentNum'>,
): RoleContractRow => ({
  contractIdx,
  id: contractIdx,
  name,
  roleId: 'main',
  type: CONTRACT_TYPE.doll,
  order: contractIdx,
  headIcon: `res/ui/contract/head${contractIdx}.png`,
  contractImage: `res/ui/contract/role${contractIdx}.png`,
  collectImage: `res/ui/contract/role${contractIdx}.png`,
  defaultParts: [...makeup, hair, dress, shoes],
  gemstoneModelId: `gemstone0${contractIdx + 1}`,
  ...collecting,
});

/**
 * Each key must equal the first argument of its call, because nothing here derives one from the
 * other. Where showFragmentNum is given, it equals unlockTestCount.
 */
export default {
  0: doll(0, '蒲婉筠', ['11002', '12001', '13001'], { collectType: 3, unlockTestCount: 3 }),
  1: doll(1, '棠公主', ['11001', '12001', '13001'], { collectType: 3, unlockTestCount: 6, showFragmentNum: 6 }),
  2: doll(2, '瑶公主', ['11002', '12002', '13002'], { collectType: 4, unlockTestCount: 4 }),
  3: doll(3, '芮荞', ['11001', '12002', '13002'], { collectType: 2, unlockTestCount: 4, showFragmentNum: 4 }),
} satisfies TableContent<'role_contract_db'>;
