/** What the hub keeps in the save record. Times are seconds of the game clock, unless a comment says otherwise. */
import type { AdPoint } from '../contracts/ads';
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';
import { ACCOMPANY_GAMES } from '../data/constants/features';
import { db } from '../data/tables/db';
import type { ManicureStageRow } from '../tables/manicure';
import { ROLE_STATE, SUBSCRIPTION_PAUSE } from './constants';

/** A set of painted nails is saved as its whole row. */
const nails: shape.Shape<ManicureStageRow> = shape.entry({
  id: shape.number(0),
  npcId: shape.number(0),
  partIds: shape.listOf(shape.number()),
  modelMaps: shape.mapOf(shape.text()),
});

/** The plays left today, and the refills given for ads. */
const dailyPlays = shape.fields({ count: shape.optional(shape.number()), countAd: shape.optional(shape.number()) });

const longestRipening = () => {
  const eggs = Object.values(db.get_color_egg_db_map());
  return Math.max(
    0,
    ...eggs.flatMap(({ colorEggGetTime, colorEggGetTime2 = 0 }) => [colorEggGetTime, colorEggGetTime2]),
  );
};

export const SAVED = saveKeys({
  /** The character under contract, and those that can be chosen. Missing before the first start. */
  KEY_ROLE_DATA: shape.optional(
    shape.entry({
      contract: shape.nullable(shape.index()),
      state: shape.oneOf(Object.values(ROLE_STATE), ROLE_STATE.awake),
      lastWakupTime: shape.past(),
      unlockContracts: shape.marks(),
      usedManicureStageData: shape.nullable(nails),
      powerId: shape.optional(shape.oneOf(['1', '2'])),
    }),
  ),
  /** The next level of each group; with `bPass` all are passed. Missing before the first start. */
  KEY_LAST_LEVEL: shape.optional(shape.mapOf(shape.entry({ index: shape.index(), bPass: shape.flag(false) }))),
  /** When the coins that the doll earns were last paid. */
  KEY_OFFLINE_DATA: shape.fields({ lastTime: shape.past() }),
  /** When the coins that the lucky cat saves were last collected. */
  KEY_CAT_COIN_TIME: shape.past(),

  // Reset each day:

  /** Today's free draw has been used. */
  free_lottery: shape.flag(false),
  notice_opened: shape.flag(false),
  findme_opened: shape.flag(false),
  SHARE_AWARD_COUNT: shape.number(0),
  VIDEO_SHARE_AWARD_COUNT: shape.number(0),
  DOLL_CLOTHES_CHOOSE_DATA: dailyPlays,
  ZHENZHEN_LIFE_DATA: dailyPlays,

  // When an offer was last made:

  RANK_TIP_SHOW_LAST_TIME: shape.past(0),
  showPanelFollow: shape.optional(shape.past()),
  jumpOtherGameTime: shape.past(0),
  lastConfirmTime: shape.past(0),

  // The channel's rewards:

  /** When the next subscription is rewarded, in milliseconds. */
  SUBSCRIBE_OUT_TIME: shape.moment(SUBSCRIPTION_PAUSE, 0, 1000),
  SUBSCRIBE_LAST_SHOW_TIME: shape.past(0),

  // Small records of single features:

  /** When each opened colour egg will be ripe. */
  egg_data: shape.mapOf(shape.entry({ nextTime: shape.moment(longestRipening) })),
  /** The dances that were tried, how often each one was, and the answers unlocked by an ad. */
  DANCE_TESTED_DATA: shape.marks(),
  DANCE_COUNT_DATA: shape.counts(),
  AD_DANCE_ANSWER_DATA: shape.marks(),
  /** The nails on offer. */
  MANICURE_STAGE_DATA: shape.optional(nails),
  /** The chips won so far, by staff. */
  KEY_ITEM_CHIP_COUNT: shape.counts(),
  /** How many chips the player was not offered yet, by character, or by the chip of a pet or staff. */
  chip_offers_due: shape.counts(),
  /** A gift for an ad that the player has not answered yet, with the character who offers it and her words. */
  thanks_due: shape.nullable(
    shape.entry({
      itemInfo: shape.amount(),
      advName: shape.text() as shape.Shape<AdPoint>,
      desc: shape.optional(shape.text()),
      roleIdx: shape.optional(shape.number()),
    }),
  ),
  /** The endings of the story game that the player has seen, and those already rewarded. */
  ZHENZHEN_LIFE_ENDING_DATAS: shape.mapOf(shape.fields({ bShow: shape.flag(false), bReward: shape.flag(false) })),

  // The companion game on offer:

  /** The id of the game. */
  ACCOMPANY_GAME_ID: shape.text(ACCOMPANY_GAMES.SKINCARE),
  ACCOMPANY_REWARD: shape.nullable(shape.amount()),
  NEXT_ACCOMPANY_GAME_TIME: shape.moment(() => db.get_accompany_config_db(1).cd),
  /** The plays and the refills left today. */
  ACCOMPANY_GAME_COUNT: shape.optional(shape.number()),
  ACCOMPANY_ADV_COUNT: shape.optional(shape.number()),
  /** Whether the player has seen the scene in which the character is sealed away. These games give the keys to her. */
  B_RUAN_XIAO_LOCKED: shape.flag(false),
});
