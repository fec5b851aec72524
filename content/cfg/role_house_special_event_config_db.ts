/*
 * Holds the one row of settings for the special quests, under id 1.
 */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, dailyCount: 2, nextCd: 300, needTime: 200 },
} satisfies TableContent<'role_house_special_event_config_db'>;
