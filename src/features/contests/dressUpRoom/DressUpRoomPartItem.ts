import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showPrice } from '../../../ui/helper/icons';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrDressUpRoom } from './mgrDressUpRoom';

const NODES = {
  cc_icon: 'Sprite',
  cc_spriteUsed: 'Sprite',
  cc_nodeAdv: 'Sprite',
  cc_nodeCost: 'Sprite',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
} as const;

interface Context {
  /** `isLent` says whether the ad mark is visible. */
  fOnClickPart(partId: string, isLent: boolean): void;
}

/** A part in the editor of the room. */
export class DressUpRoomPartItem extends withNodes(ViewBase<Context>, NODES) {
  private partId: string | null = null;

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      if (this.partId !== null) this.context.fOnClickPart(this.partId, this.nodeAdv.visible);
    });
  }
  refreshItem(partId: string, isMarked: boolean, isUsed: boolean, isTried: boolean) {
    this.callIfLoaded(() => this.refresh(partId, isMarked, isUsed, isTried));
  }
  private refresh(partId: string, isMarked: boolean, isUsed: boolean, isTried: boolean) {
    const row = db.get_dress_up_room_part_db(partId);
    if (!row) return;
    this.partId = partId;
    this.icon.loadImage(row.icon);
    const isLocked = !isUsed && !isTried && !mgrDressUpRoom.isPartUnlocked(partId);
    this.spriteUsed.visible = isUsed;
    this.nodeAdv.visible = isLocked && isMarked;
    const { costItemId, costCount = 0 } = row;
    this.nodeCost.visible = isLocked && !isMarked && !!costItemId;
    if (costItemId) showPrice({ itemId: costItemId, count: costCount }, this.costCount, this.costIcon);
  }
}
