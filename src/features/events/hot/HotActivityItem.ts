import { registry } from '../../../core/registry';
import { CANDY_BOX_RETURN } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../tables/codes';
import type { HotActivityAdunlockRow, HotActivityRow } from '../../../tables/events';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

/** Statistics event: the player goes to an activity. */
const GOES = 2632;
const STORY_AD = 'find_true_love_start';
/** Seconds after an ad until the offered buttons are chosen again. */
const CHOSEN_ANEW = 1;

const NODES = {
  cc_spriteBg: 'Sprite',
  cc_spriteHotFlag: 'Sprite',
  cc_spriteNewFlag: 'Sprite',
  cc_buttonGo: 'UIButton',
  cc_buttonUnlock: 'UIButton',
  cc_buttonGoAd: 'UIButton',
} as const;

interface Context {
  /** The newest activity, which has a mark. */
  readonly newest: Readonly<HotActivityRow> | undefined;
  /** The list, which closes when the player goes to an activity. */
  readonly list: PanelBase;
}

/** What an activity shows, and where it leads. Some look different when the player already has their reward. */
export function faceOf(row: Readonly<HotActivityRow>) {
  if (row.v2Func && mgrGame[row.v2Func]()) {
    const { texturUrl2, jumpId2, jumpContext2, statisticsId2 } = row;
    return { picture: texturUrl2 ?? '', jump: jumpId2, jumpContext: jumpContext2, event: statisticsId2 };
  }
  const { texturUrl, jumpId, jumpContext, statisticsId } = row;
  return { picture: texturUrl, jump: jumpId, jumpContext, event: statisticsId };
}

/** What opens the activity, if it can be locked. */
const unlockOf = ({ id }: Readonly<HotActivityRow>) => db.get_hot_activity_adunlock_db_map()[id];

/** An activity in the list. */
export class HotActivityItem extends withNodes(ViewBase<Context>, NODES) {
  private row: Readonly<HotActivityRow> | null = null;
  /** The ads of this activity. They pay for it even if the list has scrolled, and this entry shows another one. */
  private storyAd: AskedAd<typeof STORY_AD> | null = null;
  private unlockAd: AskedAd<HotActivityAdunlockRow['advId']> | null = null;

  override onCreateComplete() {
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName !== STORY_AD) this.scheduleOnce(CHOSEN_ANEW, () => this.refresh());
      },
    });
  }
  refreshItem(row: Readonly<HotActivityRow>) {
    this.row = row;
    this.endAds();
    const unlock = unlockOf(row);
    this.storyAd = new AskedAd(STORY_AD, () => this.enterStory(row));
    this.unlockAd = unlock ? new AskedAd(unlock.advId, () => this.unlocked(unlock)) : null;
    this.callIfLoaded(() => this.refresh());
  }
  private refresh() {
    const { row, context } = this;
    if (!row) return;
    this.chooseButton(row);
    this.spriteBg.loadImage(faceOf(row).picture);
    this.spriteNewFlag.visible = row === context.newest;
    this.spriteHotFlag.visible = !this.spriteNewFlag.visible && row.bHot === 1;
  }

  private chooseButton(row: Readonly<HotActivityRow>) {
    const isStory = row.jumpId === JUMP_PANEL.FIND_TRUE_LOVE && mgrAdv.offer(STORY_AD);
    const isLocked = !isStory && this.isLocked(row);
    this.buttonGoAd.node.visible = isStory;
    this.buttonUnlock.node.visible = isLocked;
    this.buttonGo.node.visible = !isStory && !isLocked;
  }
  private isLocked(row: Readonly<HotActivityRow>): boolean {
    const unlock = unlockOf(row);
    if (!unlock || db.cop.b_hot_active_unlock !== 1 || !mgrAdv.checkActive(unlock.advId)) return false;
    if (unlock.type !== 1) return !registry.mgrClassRoom.isCourseUnlocked(unlock.unlockid ?? '');
    return !!unlock.houseId && registry.mgrRoleHouse.getRoleHouseAdvCount(unlock.houseId) < 1;
  }

  on_click_buttonGo() {
    if (this.row) this.go(this.row);
  }
  on_click_buttonUnlock() {
    const { houseId, unlockid } = (this.row && unlockOf(this.row)) ?? {};
    if (houseId) this.unlockAd?.play({ houseId });
    else if (unlockid) this.unlockAd?.play({ course: unlockid });
  }
  on_click_buttonGoAd() {
    this.storyAd?.play();
  }

  private go(row: Readonly<HotActivityRow>) {
    const face = faceOf(row);
    if (!face.event) return;
    GameStatistics.statisCommonEvent(GOES, face.event);
    if (face.jump) {
      registry.mgrCollect.candyBoxType = CANDY_BOX_RETURN.hub;
      mgrJumpPanel.jumpTo(face.jump, undefined, face.jumpContext);
    }
    this.context.list.close();
  }
  /** An ad has opened a house or a course. It stays open, even if the list has been closed meanwhile. */
  private unlocked({ houseId, unlockid }: Readonly<HotActivityAdunlockRow>): boolean {
    if (houseId && registry.mgrRoleHouse.getRoleHouseAdvCount(houseId) > 0) return false;
    if (houseId) registry.mgrRoleHouse.addRoleHouseAdvCount(houseId);
    else if (unlockid) registry.mgrClassRoom.openCourse(unlockid);
    return true;
  }
  private enterStory(row: Readonly<HotActivityRow>): boolean {
    const { list } = this.context;
    if (list.isClosing) return false;
    // The free wish is used up when the play has loaded, because the player may turn back before.
    mgrAdv.addFreeWishes(STORY_AD, 1);
    whenInFront(list, () => this.go(row));
    return true;
  }
  private endAds() {
    this.storyAd?.dispose();
    this.unlockAd?.dispose();
  }
  override dispose() {
    this.endAds();
    super.dispose();
  }
}
