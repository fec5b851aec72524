import type { TableContent } from '../../src/tables/registry';

export default {
  1: {
    id: '1',
    maxEnergy: 5,
    // As written on the button of the title lottery.
    maxProgress: 3,
    rankPlayerCountMin: 30,
    rankPlayerCountMax: 50,
    rankTitleCountMin: 0,
    rankTitleCountMax: 4,
    rankTitleCountAddMin: 0,
    rankTitleCountAddMax: 1,
    maxTitleCount: 12,
  },
} satisfies TableContent<'role_house_stage_config_db'>;
