/*
 * Draws one row of the princess list and reports taps on the head to the list's owner. refreshItem
 * stores the id and sets the marks for focus, missing tries and ad; a later tap reads those same
 * marks to decide what happens.
 */
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { ShoeSuitId, ShoeSuitRow } from '../../../../tables/shoes';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { isAdLocked, triesLeft } from './locks';

interface Context {
  readonly fOnClickItem: (id: ShoeSuitId, isForAd: boolean) => void;
}

const NODES = {
  cc_spriteRoleHead: 'Sprite',
  cc_spriteFocus: 'Sprite',
  cc_labelRoleName: 'Label',
  cc_spriteNew: 'Sprite',
  cc_spriteUnlockCount: 'Sprite',
  cc_labelUnlockCount: 'Label',
  cc_spriteLock: 'Sprite',
  cc_spriteAdvUnlock: 'Sprite',
} as const;

/** A princess in the list, with the condition that still locks her. */
export class ShoeRoleItem extends withNodes(ViewBase<Context>, NODES) {
  static readonly RESOURCE = 'res/prefab/ShoeRoleItem.json';
  private princess: ShoeSuitId = '';

  override onCreateComplete() {
    addScrollViewClick(this.spriteRoleHead, () => this.tap(), null, true);
  }

  refreshItem(row: Readonly<ShoeSuitRow>, isSelected: boolean) {
    this.callIfLoaded(() => {
      this.princess = row.id;
      this.spriteFocus.visible = isSelected;
      this.spriteRoleHead.loadImage(row.headBig);
      this.labelRoleName.text = row.name;
      this.spriteNew.visible = !!row.bNew;
      // The number goes below zero once the player has more tries than needed: 2 needed and 5
      // played gives -3. Hence the test for more than zero.
      const tries = triesLeft(row);
      this.spriteLock.visible = this.spriteUnlockCount.visible = tries > 0;
      this.labelUnlockCount.text = `再玩${tries}次解锁`;
      this.spriteAdvUnlock.visible = isAdLocked(row);
    });
  }
  private tap() {
    // The visible marks decide, not a new call of isAdLocked, which could draw another answer than
    // the one the player sees. Missing tries come before the ad.
    if (this.spriteUnlockCount.visible) mgrAlert.alertText('暂未解锁角色哦！');
    else this.context.fOnClickItem(this.princess, this.spriteAdvUnlock.visible);
  }
}
