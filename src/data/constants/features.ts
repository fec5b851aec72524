/** Facts about single features that others also need. */
import type { AnimationId, ContractIdx, PartId, QuestId, SuitId } from '../../contracts/rows';
import type { ValueOf } from '../../tables/types';
import { ROLEIDX_NAME_MAP } from './collectIds';

/** Sharing the game gives the parts of this suit. */
export const SHARE_AWARD_SUIT_ID: SuitId = '33';
/** The dance whose steps can be looked up. */
export const DANCE_ANSWER_ANIM_ID: AnimationId = 'jiaoweiwu-jiaoweiwu';

// The characters that features unlock.
export const DANCE_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.JJW;
/** @public For code that checks whether the player has her. */
export const CLASS_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.QX;
/** @public For code that checks whether the player has him. */
export const CLASS_UNLOCK_CONTRACT_IDX_KC = ROLEIDX_NAME_MAP.KC;
export const SHOE_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.QYWJ;
export const NINGHENG_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.NH;
export const SHOE_RUI_QIAO_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.SZRQ;
export const DOUFU_DAI_RONG_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.AYDR;
/** @public For code that checks whether the player has her. */
export const LAN_JIAO_WEI_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.LJW;
/** @public For code that checks whether the player has her. */
export const RUAN_XIAO_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.RX;
/** @public For code that checks whether the player has her. */
export const TAN_ZHEN_ZHEN_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.TZZ;
/** @public For code that checks whether the player has her. */
export const ZHUO_YUN_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.ZY;
/** @public For code that checks whether the player has her. */
export const FASHION_SHOW_UNLOCK_CONTRACT_IDX = ROLEIDX_NAME_MAP.YKF;
/** @public For code that checks whether the player has her. */
export const XIN_ZHUO_YUN_CONTRACT_IDX = ROLEIDX_NAME_MAP.XZY;
/** @public For code that checks whether the player has her. */
export const PWJSB_CONTRACT_IDX = ROLEIDX_NAME_MAP.PWJSB;
export const SMTTZZ_CONTRACT_IDX = ROLEIDX_NAME_MAP.SMTTZZ;
/** @public For code that checks whether the player has her. */
export const DCGZ_CONTRACT_IDX = ROLEIDX_NAME_MAP.DCGZ;
/**
 * The ids of the characters QX and KC as students of the classroom.
 * @public For code that checks who comes to school.
 */
export const CLASS_UNLOCK_ROLE_ID = 10;
/** @public For code that checks who comes to school. */
export const CLASS_UNLOCK_ROLE_ID_KC = 5;

/** Companion games, by their rows in `accompany_games_db`. */
export const ACCOMPANY_GAMES = { SKINCARE: '0', PAISHOU: '1', CZTG: '2', LAJI: '3', LINGGAN: '4' } as const;

/** Surprises hidden in the panels. */
export const COLOR_EGGS_QUEST = {
  CLICK_BUTTERFLY: '6000',
  GET_FISH: '6001',
  CLEAR_TUYA: '6002',
  HUAI_BIAO: '6010',
  MIAN_JU: '6011',
  YI_KE_FU: '6012',
  ZUO_QI1: '6020',
  ZUO_QI2: '6021',
  ZUO_QI3: '6022',
  ZUO_QI4: '6023',
} as const satisfies Record<string, QuestId>;
/** The targets that the steps of these surprises report to the goals. */
export const ColorEggTargetId = {
  huai_biao: 'huaibiao',
  mian_ju: 'mianju',
  yi_ke_fu: 'yikefu',
  zuoqi1: 'zuoqi1',
  zuoqi2: 'zuoqi2',
  zuoqi3: 'zuoqi3',
  zuoqi4: 'zuoqi4',
} as const;
export const EGGS_STATE = { NEW: 0, OPENED: 1, AWARD: 2, FINISHED: 3 } as const;
export const EGGS_STEP = { FIRST: 0, SECOND: 1, THIRD: 2, FOURTH: 3 } as const;

/** The suit that the fate test gives, with all its parts at once. */
export const ROLE_TEST_SUIT_ID: SuitId = '64';
export const roleTestRewardParts: readonly PartId[] = ['11064', '15064', '12064', '13064', '14064'];
/** How many ads among the free gifts give the power of fire. */
export const FIRE_CONTRACT_ADV_COUNT = 4;
/** The characters whose test needs only one ad. */
export const oneAdRoleIdxes: readonly ContractIdx[] = [4, 5, 6, 101, 102];

/** Glass-slipper puzzles, one for each form of a character. */
export const SHOE_TYPE = { WAN_JUN: 0, RUI_QIAO: 1, SHAO_NV_QIONG_QU: 2 } as const;
export type ShoeType = ValueOf<typeof SHOE_TYPE>;

/**
 * Playing these games completes a quest of the second anniversary. Each entry has the quest's day, and its number in
 * the table.
 */
export const ANNIVERSARY_QUEST = {
  client: [1, 1],
  fate: [1, 2],
  garment: [2, 3],
  duet: [2, 4],
  companion: [3, 5],
  slipper: [3, 6],
} as const;
