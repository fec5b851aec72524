/*
 * Lists the characters and lets the player pick the one for the room. A tap ends in one of three
 * ways: the character is selected, an ad is played to borrow her, or an alert explains that a
 * contract is needed. The choice stays inside the panel until the OK button passes it to the
 * caller's `fOnSwitchRole`.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { listedCharacters } from '../../../data/tables/characters';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrDressUpRoom } from './mgrDressUpRoom';

const BANNER_SLOT = 7;
/** The ad that lends a character to the room for one visit. */
const TRIAL_AD = 'dress_up_room_trial_role';

const NODES = {
  cc_bg: 'Box',
  cc_scrollView: listOf<InstanceType<typeof registry.PowetTestContractItem>>(),
  cc_buttonOk: 'UIButton',
} as const;

/** Chooses the character who stands in the doll's room. */
export class PanelDressUpSwitchRole extends withNodes(PanelBase<PanelContexts['PanelDressUpSwitchRole']>, NODES) {
  /**
   * Starts as the character who is in the room now, so pressing OK without a new choice only shows
   * an alert.
   */
  private selectedContractIdx = this.context.curRoleIdx;

  private readonly trialAd = this.own(
    new AskedAd(TRIAL_AD, ({ contractIdx }) => {
      // The loan is recorded even if the panel was disposed while the ad ran. Only the redraw of
      // the list depends on the panel still being there.
      mgrDressUpRoom.addTrialedRoleId(contractIdx);
      if (!this.isDisposed) this.select(contractIdx);
    }),
  );

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    const contractArr = listedCharacters();
    // Each call may open the ad for a while, so every character is checked.
    const offers = contractArr.filter((idx) => !mgrGame.isContractUnlock(idx) && mgrAdv.checkActive(TRIAL_AD));
    // Reported once for the whole list, however many characters are on offer, and not at all when
    // there are none.
    if (offers.length > 0) mgrAdv.statisVideoShow(TRIAL_AD);
    const { scrollView } = this;
    scrollView.onItemCreate = () =>
      fadeInEntry(new registry.PowetTestContractItem({ fOnClickItem: (idx, isLent) => this.onClickItem(idx, isLent) }));
    // The selection is compared each time an item is drawn, so `select` only has to update the
    // items to move the mark.
    scrollView.onItemChange = (item, index) => {
      const idx = contractArr[index]!;
      item.refreshItem(idx, index, idx === this.selectedContractIdx);
    };
    scrollView.updateList(contractArr.length, contractArr.indexOf(this.selectedContractIdx));
  }

  private onClickItem(idx: ContractIdx, isLent: boolean) {
    // Comes first, so tapping the selected character again neither plays an ad nor shows an alert.
    if (idx === this.selectedContractIdx) return;
    if (mgrDressUpRoom.canPerform(idx)) this.select(idx);
    else if (isLent) this.trialAd.play({ contractIdx: idx });
    else mgrAlert.alertDialog('该角色只有缔结契约后才能登场');
  }
  private select(idx: ContractIdx) {
    this.selectedContractIdx = idx;
    this.scrollView.updateItems();
  }

  on_click_buttonOk() {
    const { selectedContractIdx: idx } = this;
    if (idx === this.context.curRoleIdx) return mgrAlert.alertDialog('当前选择的角色已登场！');
    // Asked again here, because the selection does not prove that the character may perform: it
    // starts from the context without a check.
    if (!mgrDressUpRoom.canPerform(idx)) return mgrAlert.alertDialog('还没有获得该角色，不能更换哦~');
    this.closeWith(() => this.context.fOnSwitchRole(idx));
  }
}
