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
    return missing(everyTitle()).length > 0;
  }
  /** Whether another draw can bring a new title that is not in the windows. */
  static hasOtherTitles(): boolean {
    return missing(everyTitle()).length > SLOTS;
  }

  private static calculaterewards() {
    const { levelId, rewardsType } = this;
    if (levelId === null || rewardsType === null) {
      Logger.warn('err mgrlotteryTitle', levelId, rewardsType);
      return;
    }
    const level = Object.values(db.get_lottery_level_map()).findLast((row) => row.spe_level_id === `${levelId}`);
    this.allRewards = (rewardsType === DRAW.usual ? level?.rewards : level?.void_rewards) ?? [];
    this.rewards = drawTitles(this.allRewards, rewardsType === DRAW.afterAd ? this.rewards : []);
  }
}

const everyTitle = () => Object.values(db.get_lottery_level_map()).flatMap(({ rewards }) => rewards);
const missing = (titles: readonly ItemId[]) => titles.filter((id) => !models.mItem.isOwned(id));

/**
 * Draws three titles that the player does not have; if she has all of them, any three. Those that she has just seen
 * come last. If there are not enough, they repeat, because she can take each of the three.
 */
function drawTitles(titles: readonly ItemId[], seen: readonly ItemId[]): ItemId[] {
  const fresh = missing(titles);
  if (fresh.length < SLOTS) Logger.log('奖励数量不足3个');
  const wanted = fresh.length > 0 ? fresh : titles;
  const mixed = randomGotArrayDatas(wanted, wanted.length);
  const drawn = [...new Set([...mixed.filter((id) => !seen.includes(id)), ...mixed])].slice(0, SLOTS);
  return [...drawn, ...drawn, ...drawn].slice(0, SLOTS);
}

registry.mgrLotteryTitle = mgrLotteryTitle;
declare module '../../../core/registry' {
  interface Registry {
    mgrLotteryTitle: typeof mgrLotteryTitle;
  }
}
