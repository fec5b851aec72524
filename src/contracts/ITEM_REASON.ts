/**
 * Why the count of an item changed: the third argument of `addItem` and `subItem`, sent along with `ITEM_CHANGE`.
 * Without a reason, or with 0, the channel does not count the change.
 */
export const ITEM_REASON = {
  /** A second copy was sold at once, because the player had one. */
  autoSold: 0,
  developer: 2,
  giftCode: 3,
  channelBonus: 4,
  otherGameVisited: 5,
  refill: 6,
  quest: 7,
  /** The price or the reward of a step on a level track. */
  levelTrack: 8,
  /** An earlier purchase was delivered late. */
  purchaseDelivered: 9,
  following: 10,
  dance: 11,
  prizeWheel: 12,
  pointsExchanged: 13,
  invitingOrReviewing: 15,
  compensation: 16,
  /** The coin cat on the hub. */
  coinCat: 20,
  playerLevel: 21,
  offlineIncome: 22,
  offlineIncomeTripled: 23,
  wholeSuit: 24,
  shop: 25,
  shopByAd: 26,
  skincareToolUsed: 27,
  giftForDiamonds: 28,
  coinsByAd: 29,
  diamondsByAd: 30,
  duel: 32,
  signInOneReward: 33,
  signInAllRewards: 34,
  dailyReward: 36,
  dailyRewardByAd: 37,
  giftGrabbed: 38,
  clientLevel: 39,
  moreByAd: 40,
  likeContestWheel: 41,
  desktopShortcut: 42,
  sharing: 43,
  luckyCat: 44,
  newLevelByAd: 45,
  shoeTried: 46,
  builtInGiftCode: 47,
  deerCalled: 48,
  partBought: 49,
  /** The lotteries of parts and of titles. */
  lottery: 50,
  partAfterDanceOrQuiz: 998,
  /** The classroom and the detective game. */
  classroom: 999,
};
