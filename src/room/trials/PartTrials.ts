import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PartId, PartType } from '../../contracts/rows';
import { type Done, ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { randomOne } from '../../core/tools/picks';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { offerInTurn } from '../../hub/game/afterGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrAdv } from '../../services/ads/mgrAdv';
import type { PartMenu, RootMenu, TypeMenu } from '../menu/NestedMenu';
import type { RoomLook } from '../RoomLook';

/** At most this many ads for trials are offered in one room. */
const MOST_ADS = 3;
/** Percentage of the parts with a price that can be tried. */
const PRICED_TRIABLE = 50;

/** In all other rooms the level decides which part is recommended. */
const WITHOUT_LEVEL: readonly RoomType[] = [ROOM_TYPE.free, ROOM_TYPE.likeContest];
/** In these rooms an offer may open by itself, for these part types. */
const PROMPTING_ROOMS: readonly RoomType[] = [ROOM_TYPE.free, ROOM_TYPE.client];
const PROMPTED_TYPES: readonly PartType[] = [
  PART_TYPE.lenses,
  PART_TYPE.hair,
  PART_TYPE.earrings,
  PART_TYPE.dress,
  PART_TYPE.wings,
];

/**
 * Whether a part can be tried. For parts with a price this is drawn again each time, unless all trials are free. Some
 * parts can only be tried for an ad.
 */
function isPartTryable(partId: PartId) {
  const row = db.get_item_db(partId);
  if (registry.mgrPowerTest.isPowerPart(partId)) return false;
  if (row?.bAdvGet) return mgrAdv.getActive('try_part');
  return !row?.costItem || mgrPart.isFreeTryPart || !Mathf.randomEnable(PRICED_TRIABLE);
}

/** Parts that the player lacks, but may wear in this room for an ad. */
export class PartTrials {
  private _advCount = 0;
  private lastAdvActive = false;

  constructor(private readonly look: RoomLook) {}

  /** Once four ads have made all trials free for the day, it no longer matters how many ads are left. */
  private checkAdv() {
    const hasAds = this._advCount < MOST_ADS && mgrAdv.getActive('try_part');
    return !_G.isGuiding && (mgrPart.isFreeTryPart || hasAds);
  }
  /** Checks whether parts can be tried, for the lists that are built from now on. */
  refresh() {
    this.lastAdvActive = this.checkAdv();
    if (this.lastAdvActive && !mgrPart.isFreeTryPart) mgrAdv.statisVideoShow('try_part');
  }

  /** Marks the parts of a new list that can be tried, and the one that suits the level best. Also shuffles the list. */
  placeMarks(entries: PartMenu[]) {
    if (!this.lastAdvActive || !this.checkAdv()) return;
    Mathf.shuffle(entries);
    const tryable = entries.map(({ data }) => data).filter(({ partId }) => isPartTryable(partId));
    for (const data of tryable) data.bAdv = !data.owned && !data.bTryStage;
    const highest = Math.max(0, ...tryable.map(({ score }) => score));
    const isLevel = !WITHOUT_LEVEL.includes(this.look.roomType);
    const best = isLevel && highest > 0 ? tryable.find(({ score }) => score === highest) : undefined;
    if (best) best.bTuiJian = true;
  }

  /** Lends the part. With the last ad, all offers disappear from the lists. */
  lend({ data }: PartMenu, menus: RootMenu) {
    this.look.curTryParts.add(data.partId);
    data.owned = true;
    data.bAdv = false;
    if (!this.lastAdvActive || this.checkAdv()) return;
    this.lastAdvActive = false;
    for (const menu of menus.children) this.clearMarks(menu);
  }
  /** Removes the offers from a list, and moves the parts that had one to its end. */
  private clearMarks({ children }: TypeMenu) {
    children.sort((one, other) => Number(one.data.bAdv) - Number(other.data.bAdv));
    for (const { data } of children) data.bAdv = false;
  }

  /** Runs `lend` after the ad for a part. Parts that an ad gives for good are handled by `mgrPart`. */
  onWatched(partId: PartId, lend: Done) {
    if (db.get_item_db(partId)?.bAdvGet) return;
    this._advCount += 1;
    lend();
    if (!mgrPart.isFreeTryPart && mgrAdv.checkActive('free_try_part')) {
      offerInTurn(() => mgrAlert.openPanelLoading('PanelFreeTryPart'));
    }
    if (this.mayPrompt()) mgrPanel.openPanelWithSingleton('PanelPartTryAdv', { partId, bTrySuc: true });
  }
  /** Sometimes one of the offers of a list opens by itself. */
  prompt({ data: type, children }: TypeMenu) {
    if (mgrPart.isFreeTryPart || !this.mayPrompt() || !PROMPTED_TYPES.includes(type)) return;
    const offers = children
      .map(({ data }) => data)
      .filter(({ partId, bAdv }) => bAdv && !db.get_item_db(partId)?.bAdvGet);
    const offer = randomOne(offers);
    if (!offer) return;
    mgrAlert.openUnasked('PanelPartTryAdv', { partId: offer.partId });
    mgrPart.nextAlertPartTryTime = Timer.time + db.cop.alert_part_try_adv_cd;
  }
  private mayPrompt() {
    return !_G.isGuiding && PROMPTING_ROOMS.includes(this.look.roomType) && mgrPart.isCanAlertPartTry;
  }
}
