import type { CanteenRoleId } from '../../../contracts/rows';
import type { CanteenRoleRow } from '../../../tables/classroom';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCanteen } from './mgrCanteen';

const NODES = {
  cc_imageIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_select: 'Sprite',
  cc_lockNode: 'Sprite',
  cc_nodeAdv: 'Sprite',
} as const;

interface Context {
  readonly fOnSelectManager: (roleId: CanteenRoleId) => void;
}

/** A classmate who can be on duty. */
export class CanteenManagerItem extends withNodes(ViewBase<Context>, NODES) {
  private managerId!: CanteenRoleId;

  override onCreateComplete() {
    addScrollViewClick(this.node, () => this.context.fOnSelectManager(this.managerId));
  }
  /** `bAd` says whether she can be unlocked by an ad now. */
  refreshItem({ id, icon, name }: Readonly<CanteenRoleRow>, isSelected: boolean, bAd: boolean) {
    this.managerId = id;
    this.callIfLoaded(() => {
      const isLocked = !mgrCanteen.isRoleUnlock(id);
      this.imageIcon.loadImage(icon);
      this.labelName.text = name;
      this.nodeAdv.visible = isLocked && bAd;
      this.lockNode.visible = isLocked && !bAd;
      this.select.visible = isSelected;
    });
  }
}
