/** What ads, sharing and the channel's rewards keep in the save record. */
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';

export const SAVED = saveKeys({
  /** Ads watched today, by ad point. */
  KEY_ADV_DATA: shape.counts(),
  /** The wishes that cost no ad, by ad point: an earlier ad there has ended when nothing could be given for it any more. */
  free_wishes: shape.counts(),
  /** Every ad counts as shown. */
  KEY_NO_ADS: shape.flag(false),
  /** The player lets the channel record videos of her play. */
  RecordVideioEnabled: shape.flag(true),
  /** The player has added the game to her list in the channel. */
  RecordAddGame: shape.flag(false),
  /** The player has put a shortcut on her home screen. */
  RecordShortcut: shape.flag(false),
  /** The goods that were ordered for money, and when, in ms. The channel has not answered yet. */
  openPayments: shape.listOf(shape.entry({ payId: shape.text(), time: shape.number() })),
  /** The last goods that were paid for and given: a channel may report them again. */
  givenPayments: shape.listOf(shape.entry({ payId: shape.text(), time: shape.number() })),
  /** The channel's one extra bonus was paid. */
  extraBonusReward: shape.flag(false),
  /** How often each gift code was redeemed. */
  innerCdkData: shape.counts(),
  /** The reward for subscribing to the feed was taken. */
  B_OBTAINED_FEED_SUBSCRIBE: shape.flag(false),
  /** The player may still be asked for a review; she may be asked today. */
  KEY_PREVIEW_DATA: shape.fields({ enabled: shape.flag(true), today: shape.flag(false) }),
  /** It is 1 while a subscription would be rewarded. */
  SUBSCRIBE_COUNT: shape.number(0),
  /** It is 1 once the reward for the download was paid. */
  OPEN_URL_REWARD: shape.number(0),
});
