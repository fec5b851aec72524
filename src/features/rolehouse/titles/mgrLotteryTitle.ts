import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { randomGotArrayDatas, randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { ItemId, ValueOf } from '../../../tables/types';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';

/** The level of the titles that plain stages give. */
export const TITLE_LEVEL = '1';
/** How many titles a draw has. */
const SLOTS = 3;
/** A normal draw, and one after an ad. */
export const DRAW = { usual: 0, afterAd: 1 } as const;
type Draw = ValueOf<typeof DRAW>;

/** The title lottery: three titles to choose from. */
export class mgrLotteryTitle extends _mgrBase {
  private static levelId: string | number | null = null;
  private static rewardsType: Draw | null = null;
  /** All titles of the level, and the three that were drawn. */
  private static allRewards: readonly ItemId[] = [];
  private static rewards: readonly ItemId[] = [];

  /**
   * In older versions, the lottery gave titles that the player already had. For these, she can now draw another one.
   */
  static override onload() {
    const doubled = everyTitle().filter((id) => models.mItem.getItemCount(id) > 1);
    for (const id of doubled) models.mItem.setItem(id, 1);
    while (doubled.length > 0 && !mgrRoleHouseStage.isRewardDue) mgrRoleHouseStage.addRewardProgress();
  }

  /** Draws three titles of a level. */
  static setLevelId(levelId: string | number) {
    this.levelId = levelId;
    this.calculaterewards();
  }
  /** This takes effect with the next draw. */
  static setRewardsType(type: Draw) {
    this.rewardsType = type;
  }

  /** @public For a page that shows all titles. */
  static getAllRewards() {
    return this.allRewards;
  }
  /** The title in a slot, 0 to 2. */
  static getRewardsId(slot: number): ItemId | null {
    return this.rewards[slot] ?? null;
  }
  static getRewardsUrl(slot: number): string {
    return iconOf(this.getRewardsId(slot));
  }
  /** The picture of a random title of the level, for the turning reels. */
  static getItemUrl(): string {
    return iconOf(randomOne(this.allRewards));
  }

  /** Opens the lottery, if there is a title that the player does not have. */
  static offerTitle(): boolean {
    if (!this.hasNewTitle()) return false;
    mgrAlert.openPanelLoading('PanelLotteryTitle');
    return true;
  }
  /** Whether there is a title that the player does not have. */
  static hasNewTitle(): boolean {
    return everyTitle().some((id) => !models.mItem.isOwned(id));
  }

  private static calculaterewards() {
    const { levelId, rewardsType } = this;
    if (levelId === null || rewardsType === null) {
      Logger.warn('err mgrlotteryTitle', levelId, rewardsType);
      return;
    }
    const level = Object.values(db.get_lottery_level_map()).findLast((row) => row.spe_level_id === `${levelId}`);
    this.allRewards = (rewardsType === DRAW.usual ? level?.rewards : level?.void_rewards) ?? [];
    this.rewards = drawTitles(this.allRewards);
  }
}

const everyTitle = () => Object.values(db.get_lottery_level_map()).flatMap(({ rewards }) => rewards);

/**
 * Draws three titles that the player does not have; if she has all of them, any three. If there are not enough, they
 * repeat, because she can take each of the three.
 */
function drawTitles(titles: readonly ItemId[]): ItemId[] {
  const missing = titles.filter((id) => !models.mItem.isOwned(id));
  if (missing.length < SLOTS) Logger.log('奖励数量不足3个');
  const wanted = missing.length > 0 ? missing : titles;
  const mixed = randomGotArrayDatas(wanted, SLOTS);
  return [...mixed, ...mixed, ...mixed].slice(0, SLOTS);
}

registry.mgrLotteryTitle = mgrLotteryTitle;
declare module '../../../core/registry' {
  interface Registry {
    mgrLotteryTitle: typeof mgrLotteryTitle;
  }
}
