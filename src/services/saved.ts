/** What ads, sharing and the channel's rewards keep in the save record. */
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';

/** Goods that the player pays for with money, and when she ordered them, in ms. */
const payments = shape.listOf(shape.entry({ payId: shape.text(), time: shape.number() }));

export const SAVED = saveKeys({
  /** Ads watched today, by ad point. */
  KEY_ADV_DATA: shape.counts(),
  /** The free ads, by ad point: an earlier ad there ended when nothing could be given for it any more. */
  free_wishes: shape.counts(),
  /** Every ad counts as watched. */
  KEY_NO_ADS: shape.flag(false),
  /** Whether the player lets the channel record videos of the game. */
  RecordVideioEnabled: shape.flag(true),
  /** Whether the player has added the game to her list in the channel. */
  RecordAddGame: shape.flag(false),
  /** Whether the player has put a shortcut on the home screen. */
  RecordShortcut: shape.flag(false),
  /** The goods that were ordered for money, and when, in ms. The channel has not answered yet. */
  openPayments: payments,
  /** The last goods that were paid for and given, because a channel may report them again. */
  givenPayments: payments,
  /** Whether the channel's extra bonus was given. */
  extraBonusReward: shape.flag(false),
  /** How often each gift code was redeemed. */
  innerCdkData: shape.counts(),
  /** The `requestId` of each gift code that the server has not answered. */
  unansweredGiftCodes: shape.mapOf(shape.text()),
  /** Whether the reward for subscribing to the feed was collected. */
  B_OBTAINED_FEED_SUBSCRIBE: shape.flag(false),
  /** Whether the player may still be asked for a review, and whether today. */
  KEY_PREVIEW_DATA: shape.fields({ enabled: shape.flag(true), today: shape.flag(false) }),
  /** 1 while a subscription would be rewarded. */
  SUBSCRIBE_COUNT: shape.number(0),
  /** 1 once the reward for the download was given. */
  OPEN_URL_REWARD: shape.number(0),
});
