/*
 * Shows one saved room as a small framed photo, marks it when it is selected, and reports its
 * index when tapped.
 */
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { PHOTO_NODES, RoomPicture } from './RoomPicture';
import type { RoomDesign } from './saved';

const NODES = {
  ...PHOTO_NODES,
  cc_select: 'Sprite',
} as const;

interface Context {
  fOnClickItem(index: number): void;
}

/** A small photo in the album of the doll's room. */
export class DressUpRoomPhotoItem extends withNodes(ViewBase<Context>, NODES) {
  private index!: number;
  private photo!: RoomPicture;

  override onCreateComplete() {
    this.photo = RoomPicture.inFrame(this);
    addScrollViewClick(this.resNode, () => this.context.fOnClickItem(this.index));
  }
  refreshItem(index: number, room: RoomDesign, isSelected: boolean) {
    this.callIfLoaded(() => {
      this.select.visible = isSelected;
      // A new selection refreshes the entries, but the photo is drawn again only for another
      // index. The room at an index must therefore not change while the album is open. The first
      // refresh gets through because no index is set yet.
      if (index === this.index) return;
      this.index = index;
      this.photo.show(room);
    });
  }
  override dispose() {
    // The pool gets the node back without the room.
    this.photo?.clear();
    super.dispose();
  }
}
