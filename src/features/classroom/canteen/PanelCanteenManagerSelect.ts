/*
 * Lists the canteen roles and hands the opener the one chosen to be on duty. A tap on an item goes
 * through onSelectManager to refresh, which redraws the list and decides whether the confirm
 * button shows and whether it carries the ad flag. Confirming then either plays the ad, whose
 * callback unlocks the role first, or answers at once. Every way out goes through answer, which
 * closes the panel and calls fOnSelectManager.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { CanteenRoleId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { CanteenManagerItem } from './CanteenManagerItem';
import { mgrCanteen } from './mgrCanteen';

const AD = 'unlock_canteen_manager';
/** How far each button is from the middle when both show. */
const ASIDE = 110;

const NODES = {
  cc_scrollView: listOf<CanteenManagerItem>(),
  cc_buttonCancel: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** Chooses who is on duty today. Calls back once: with a student, or with null. */
export class PanelCanteenManagerSelect extends withNodes(PanelBase<PanelContexts['PanelCanteenManagerSelect']>, NODES) {
  private readonly managers = Object.values(db.get_canteen_role_db_map());
  private selectedManagerId: CanteenRoleId | null = null;
  private bAd = false;
  private readonly ad = this.own(
    new AskedAd(AD, ({ roleId }) => {
      // The role is unlocked before the answer goes out, so the opener gets an id that already
      // counts as unlocked.
      mgrCanteen.unlockRole(roleId);
      this.answer(roleId);
    }),
  );

  override buildUi() {
    this.bAd = mgrAdv.checkActive(AD);
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new CanteenManagerItem({ fOnSelectManager: (id) => this.onSelectManager(id) }));
    this.scrollView.onItemChange = (item, index) => {
      const manager = this.managers[index]!;
      item.refreshItem(manager, manager.id === this.selectedManagerId, this.bAd);
    };
    // Both buttons wait for a first selection. If no role is unlocked yet, they stay hidden until
    // the player taps an item.
    this.buttonCancel.node.visible = false;
    this.buttonYes.node.visible = false;
    const first = this.managers.find(({ id }) => mgrCanteen.isRoleUnlock(id));
    if (first) this.onSelectManager(first.id);
    else this.scrollView.updateList(this.managers.length);
    this.registerMsg({ ADV_SHOW_SUC: () => this.selectedManagerId && this.refresh(this.selectedManagerId) });
  }
  private onSelectManager(roleId: CanteenRoleId) {
    if (roleId === this.selectedManagerId) return;
    this.selectedManagerId = roleId;
    this.refresh(roleId);
  }
  private refresh(roleId: CanteenRoleId) {
    this.scrollView.updateList(this.managers.length);
    const isLocked = !mgrCanteen.isRoleUnlock(roleId);
    // A locked role can be confirmed only by way of an ad. Without one, it can be selected but the
    // confirm button stays hidden.
    const isOffered = isLocked && this.bAd;
    if (isOffered) mgrAdv.statisVideoShowOnce(this, AD);
    this.spriteAdFlag.visible = isOffered;
    this.buttonYes.node.visible = isOffered || !isLocked;
    placeRefusal(this.buttonCancel, this.buttonYes, { isOffered, aside: ASIDE });
  }
  private answer(roleId: CanteenRoleId | null) {
    this.closeWith(() => this.context.fOnSelectManager(roleId));
  }
  on_click_buttonYes() {
    const roleId = this.selectedManagerId;
    // The flag doubles as state: refresh shows it only for a locked role with an ad on offer.
    if (roleId && this.spriteAdFlag.visible) this.ad.play({ roleId });
    else this.answer(roleId);
  }
  on_click_buttonCancel() {
    this.answer(null);
  }
  override on_click_buttonClose() {
    this.answer(null);
  }
}
