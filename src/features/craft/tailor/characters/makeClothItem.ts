/*
 * Draws one customer of the book and lets the player invite her for an ad. refreshItem picks
 * between the invite button, the button for the player's own character and the hint for a customer
 * who is already in the shop. After the ad, invite notes the customer in mgrMakeClothMain, which
 * tells the rest of the game by a message.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../../tables/codes';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrMakeClothMain } from '../mgrMakeClothMain';

export const INVITE_AD = 'in_make_main';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_spriteVip: 'Sprite',
  cc_labelName: 'Label',
  cc_labelTip: 'Label',
  cc_labelTip2: 'Label',
  cc_buttonAd: 'UIButton',
  cc_buttonGo: 'UIButton',
} as const;

/** Invites a customer. She only comes if the shop is still open. */
function invite(roleId: ContractIdx): boolean {
  if (!mgrPanel.findViewByName('PanelMakingClothes')) return false;
  mgrMakeClothMain.setClickRoleId(roleId);
  // This call also sends SET_LAST_ROLEID, so the clicked customer is stored first and whoever
  // handles the message can already read her.
  mgrMakeClothMain.setlastRandomedCustomerId(roleId);
  return true;
}

/** A customer in the book of the tailor's shop. */
export class makeClothItem extends withNodes(ViewBase<void>, NODES) {
  /**
   * No customer until the first refresh; -1 is used because 0 is a valid index.
   */
  private roleId: ContractIdx = -1;
  private readonly ad = this.own(new AskedAd(INVITE_AD, invite));

  /** With `isAdActive`, available customers can be invited. */
  refreshItem(roleId: ContractIdx, isAdActive: boolean) {
    this.callIfLoaded(() => {
      this.roleId = roleId;
      const row = db.get_make_clothes_customer_db(roleId);
      if (!row) return;
      this.labelName.text = row.name;
      this.spriteIcon.loadImage(row.headIcon);
      this.spriteVip.visible = mgrMakeClothMain.isVip(roleId);
      // Neither the player's own character nor the customer now in the shop can be invited. With 3
      // under contract and 16 in the shop, 7 gets the ad button, 3 gets the other button and 16
      // gets neither.
      const canInvite = isAdActive && mgrMakeClothMain.isShowInMakeAd(roleId);
      // Counted at each refresh that shows the ad button, so several items of one list count
      // separately.
      if (canInvite) mgrAdv.statisVideoShow(INVITE_AD);
      const isHere = mgrMakeClothMain.isInMaKe(roleId);
      this.buttonAd.node.visible = canInvite;
      this.buttonGo.node.visible = !canInvite && !isHere && roleId === mgrGame.contractIndex;
      this.labelTip.visible = !isHere;
      this.labelTip2.visible = isHere;
    });
  }

  on_click_buttonAd() {
    this.ad.play(this.roleId);
  }
  on_click_buttonGo() {
    // The button is only visible on the item of the character under contract, so this is the name
    // of the player's own doll.
    const name = db.get_make_clothes_customer_db(this.roleId)?.name;
    mgrAlert.alertDialog({
      desc: `当前娃娃是<${name}>，不能作为顾客帮她设计哦！去切换角色吧！`,
      confirm: () => mgrJumpPanel.jumpTo(JUMP_PANEL.SWITCH_ROLE),
      confirmText: '切换角色',
      cancelText: '不用了',
    });
  }
}
