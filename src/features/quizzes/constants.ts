/** Quests of the two power trials, by what the player must do. */
import type { QuestId } from '../../contracts/rows';

/**
 * The values stay literal types, yet each must be a valid QuestId.
 */
export const POWER_TEST_FIRE_QUEST = {
  ROLE_TEST: '7000',
  PAISHOU: '7001',
  SKINCARE: '7002',
  CZTG: '7003',
  LAJI: '7004',
  FIRE_WEITUO: '7005',
  CLASS_STUDENT: '7006',
  CLASS_TEACHER: '7007',
  PLAY_DANCE: '7008',
  CP_TEST: '7009',
  MANICURE: '7010',
  SHOE: '7011',
  NORMAL_WEITUO: '7012',
} as const satisfies Record<string, QuestId>;

/**
 * Ids differ from the fire trial even under the same key, and by no fixed step: ROLE_TEST goes
 * from 7000 to 7020, PLAY_DANCE from 7008 to 7021.
 */
export const POWER_TEST_WATER_QUEST = {
  ROLE_TEST: '7020',
  PLAY_DANCE: '7021',
  SKINCARE: '7022',
  LINGGAN: '7023',
  LAJI: '7024',
  NORMAL_WEITUO: '7025',
  CLASS_STUDENT: '7026',
  CLASS_TEACHER: '7027',
  CP_TEST: '7028',
  MANICURE: '7029',
  SHOE: '7030',
  MANICURE_SHOP: '7031',
} as const satisfies Record<string, QuestId>;
