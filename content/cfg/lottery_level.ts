import type { TableContent } from '../../src/tables/registry';
import { lotteryTitles } from '../houses/titles';

const titles = lotteryTitles.map(({ id }) => id);

/** The title lottery has one level. */
export default {
  1: { spe_level_id: '1', rewards: titles, void_rewards: titles },
} satisfies TableContent<'lottery_level'>;
