import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PartId, SuitId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { isMarked, mark } from '../../core/save/marks';
import { randomOne } from '../../core/tools/picks';
import { COMMIT_MODE } from '../../data/models/COMMIT_MODE';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { isInEdition } from '../../data/tables/editions';
import { CURRENCY } from '../../tables/items';
import { partsOfSuit } from '../parts/outfits';
import { SAVED } from '../saved';
import { PartGetter } from '../sources/PartGetter';

const TRIPLED = 3;
/** Statistics event: the first suit is collected. */
const COLLECTS_SUIT = 7054;

/** Suits are sets of parts. A player who owns all parts of one gets its reward, once. */
export class mgrSuit extends _mgrBase {
  /** Reports the player's suits again, so that they also count for newer goals. */
  static override start() {
    models.mGoal.commit('NEW_SUIT', this.getHasSuits().length, null, COMMIT_MODE.keepLarger);
  }
  /** The suits of this edition of the game, either of one group or of all. */
  static getAllSuits(group?: number): SuitId[] {
    return Object.values(db.get_suit_db_map())
      .filter((row) => isInEdition(row) && (group === undefined || row.gid === group))
      .map(({ id }) => id);
  }
  /** The suits of which the player has all parts. */
  static getHasSuits(group?: number): SuitId[] {
    return this.getAllSuits(group).filter((id) => this.hasSuit(id));
  }

  static hasSuit(id: SuitId): boolean {
    const [owned, all] = this.getSuitTypeTitle(id);
    return all > 0 && owned === all;
  }
  static hasPartCount(id: SuitId): number {
    return this.getSuitTypeTitle(id)[0];
  }
  static getSuitTypeTitle(id: SuitId): [owned: number, all: number] {
    const parts = partsOfSuit(id);
    return [parts.filter((partId) => models.mItem.isOwned(partId)).length, parts.length];
  }

  /** The first suit that holds the part. */
  static findSuit(partId: PartId): SuitId | null {
    return Object.values(db.get_suit_db_map()).find(({ parts }) => parts.includes(partId))?.id ?? null;
  }
  static getSuitId(partId: PartId): SuitId | undefined {
    return this.findSuit(partId) ?? undefined;
  }

  static isSuitAwarded(id: SuitId): boolean {
    return isMarked(SAVED.KEY_SUIT_DATA, id);
  }
  /** Whether a suit is complete and its reward is still waiting. */
  static hasAward(id: SuitId): boolean {
    return this.hasSuit(id) && !this.isSuitAwarded(id);
  }
  static hasAwardSuit(): boolean {
    return this.getAllSuits().some((id) => this.hasAward(id));
  }
  /** Gives a suit's reward and shows it. Does nothing the second time. */
  static getSuitAward(id: SuitId, tripled = false): ItemInfo | undefined {
    const row = db.get_suit_db(id);
    if (!row || !mark(SAVED.KEY_SUIT_DATA, id)) return undefined;
    const award = { itemId: CURRENCY.diamond, count: row.diamondCount * (tripled ? TRIPLED : 1) };
    registry.mgrAlert.addAndAlert(award, ITEM_REASON.wholeSuit);
    _G.sendMsg('SUIT_UPDATE');
    GameStatistics.statisCommonEventOnce(COLLECTS_SUIT);
    if (row.awardStatistics) GameStatistics.statisCommonEvent(row.awardStatistics, tripled ? 1 : 0);
    return award;
  }

  /** A random part of the suit that the player lacks; with `source`, only one that comes from there. */
  static getOnePartBySuitId(id: SuitId, source?: number): PartId | null {
    const missing = partsOfSuit(id).filter((partId) => !models.mItem.isOwned(partId));
    return randomOne(source ? missing.filter((partId) => PartGetter.getPartJumpType(partId) === source) : missing);
  }
}

registry.mgrSuit = mgrSuit;
declare module '../../core/registry' {
  interface Registry {
    mgrSuit: typeof mgrSuit;
  }
}
