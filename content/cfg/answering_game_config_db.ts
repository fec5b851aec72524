import type { TableContent } from '../../src/tables/registry';

export default {
  // A stage costs 10 and each tap 1, so that the energy of a day is enough for three stages with some wrong answers.
  1: { id: '1', maxEnergy: 70, dailyRecoveryEnegy: 70 },
} satisfies TableContent<'answering_game_config_db'>;
