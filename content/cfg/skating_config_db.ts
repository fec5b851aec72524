import type { TableContent } from '../../src/tables/registry';

export default {
  '1': { id: 1, fanFanNeedEnergy: 100, magnetLastTime: 6, skatingParts: [] },
} satisfies TableContent<'skating_config_db'>;
