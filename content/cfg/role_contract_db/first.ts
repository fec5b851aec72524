/** The characters whom the player has from the start. */
import type { TableContent } from '../../../src/tables/registry';
import { CONTRACT_TYPE } from '../../../src/tables/roles';

export default {
  1: {
    contractIdx: 1,
    id: 1,
    name: '棠公主',
    roleId: 'main',
    type: CONTRACT_TYPE.doll,
    order: 1,
    headIcon: 'res/icon_head/main.png',
    contractImage: 'res/ui/contract/role1.png',
    defaultParts: ['18001', '20001', '19001', '21001', '22001', '23001', '11001', '12001', '13001'],
    collectType: 1,
    collectImage: 'res/ui/contract/role1.png',
    gemstoneModelId: 'gemstone01',
  },
} satisfies TableContent<'role_contract_db'>;
