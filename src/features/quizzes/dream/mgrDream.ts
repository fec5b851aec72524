import { lotteryPartsOf } from '../../../avatar/parts/outfits';
import type { PartId, RoleId, SuitId, TalkId } from '../../../contracts/rows';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { countOf } from '../../../core/save/marks';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { SAVED } from './saved';

const AD_POINT = 'unlock_story';

/** Why a suit cannot be collected yet. */
export const SUIT_LOCK = {
  open: 0,
  /** Another character needs more hearts first. */
  character: 1,
  /** The character's suit before this one is not complete. */
  suitBefore: 2,
} as const;
type SuitLock = ValueOf<typeof SUIT_LOCK>;

/**
 * The stories of dreams, a feature that is closed. The parts of a character's suits are her hearts. With all parts of a
 * suit, the player can watch its story.
 */
export class mgrDream extends _mgrBase {
  // The tables.

  private static suitsOf(roleId: RoleId): readonly SuitId[] {
    return db.get_role_db_map()[roleId]?.suits ?? [];
  }
  static getAllRole(): RoleId[] {
    return Object.keys(db.get_role_db_map()).filter((roleId) => this.suitsOf(roleId).length > 0);
  }
  static getRoleIdFromSuit(suitId: SuitId): RoleId | null {
    return this.getAllRole().find((roleId) => this.suitsOf(roleId).includes(suitId)) ?? null;
  }

  // The parts.

  /** A missing part, starting the search at a random one. @public For dreams that give a part. */
  static randomNextPart(suitId: SuitId): PartId | null {
    const parts = lotteryPartsOf(suitId);
    const start = Mathf.random(parts.length);
    const round = [...parts.slice(start), ...parts.slice(0, start)];
    return round.find((part) => !models.mItem.isOwned(part)) ?? null;
  }
  static canGetPart(suitId: SuitId): boolean {
    return lotteryPartsOf(suitId).some((part) => !models.mItem.isOwned(part));
  }
  /** @public For a list that shows which suits are complete. */
  static hasSuit(suitId: SuitId): boolean {
    return !this.canGetPart(suitId);
  }
  static hasPartCount(suitId: SuitId): number {
    return lotteryPartsOf(suitId).filter((part) => models.mItem.isOwned(part)).length;
  }
  /** The price of the next part. If a suit has more parts than prices, the first price is used again. */
  static getNextPrice(suitId: SuitId): number {
    const prices = db.get_suit_db(suitId)?.prices ?? [];
    return prices[this.hasPartCount(suitId)] ?? prices[0] ?? 0;
  }

  // The hearts.

  /** @public For a bar that shows the parts from dreams. */
  static getAllPartCount(roleId: RoleId): number {
    return this.suitsOf(roleId).reduce((sum, suitId) => sum + lotteryPartsOf(suitId).length, 0);
  }
  static getRoleHeard(roleId: RoleId): number {
    return this.suitsOf(roleId).reduce((sum, suitId) => sum + this.hasPartCount(suitId), 0);
  }
  static isUnlockSuit(suitId: SuitId): SuitLock {
    const roleId = this.getRoleIdFromSuit(suitId);
    if (!roleId) return SUIT_LOCK.open;
    const place = this.suitsOf(roleId).indexOf(suitId);
    if (place > 0) return this.canGetPart(this.suitsOf(roleId)[place - 1]!) ? SUIT_LOCK.suitBefore : SUIT_LOCK.open;
    const { preRole, preRoleHeart = 0 } = db.get_role_db_map()[roleId]!;
    return preRole && this.getRoleHeard(preRole) < preRoleHeart ? SUIT_LOCK.character : SUIT_LOCK.open;
  }

  // Tips.

  /** Whether the player can pay for the next part, or has not watched the story of a complete suit. */
  static checkSuitTip(suitId: SuitId): boolean {
    if (this.isUnlockSuit(suitId) !== SUIT_LOCK.open) return false;
    if (this.canGetPart(suitId)) return models.mItem.enoughItem(CURRENCY.coin, this.getNextPrice(suitId));
    const talkId = db.get_suit_db(suitId)?.talkId;
    return !!talkId && !this.isWatchedStroy(talkId);
  }
  static checkRoleTip(roleId: RoleId): boolean {
    return this.suitsOf(roleId).some((suitId) => this.checkSuitTip(suitId));
  }
  /** @public For a dot on the door to the dreams. */
  static get isTip(): boolean {
    return this.getAllRole().some((roleId) => this.checkRoleTip(roleId));
  }

  // The stories.

  /** @public For stories that an ad can open. */
  static isAdvUnlockStory(storyId: string): boolean {
    return mgrAdv.getActive(AD_POINT) && countOf(SAVED.KEY_DREAM_DATA, storyId) > 0;
  }
  /** @public For stories that an ad can open. */
  static unlockStoryByAdv(storyId: string) {
    FileRecord.changeData(SAVED.KEY_DREAM_DATA, { [storyId]: 1 });
  }
  static isWatchedStroy(talkId: TalkId): boolean {
    return countOf(SAVED.KEY_DREAM_STORY_DATA, talkId) > 0;
  }
  /** @public For stories that an ad can open. */
  static WatchStory(talkId: TalkId) {
    FileRecord.changeData(SAVED.KEY_DREAM_STORY_DATA, { [talkId]: 1 });
  }
}

registry.mgrDream = mgrDream;
declare module '../../../core/registry' {
  interface Registry {
    mgrDream: typeof mgrDream;
  }
}
