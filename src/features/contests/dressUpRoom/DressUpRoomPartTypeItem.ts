/*
 * Shows one type of parts in the list of the editor, marks the selected one, and reports a tap
 * with the id of the type it shows at that moment.
 */
import type { DressUpRoomPartTypeRow, RoomPartTypeId } from '../../../tables/dress-up-room';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';

const NODES = { cc_focus: 'Sprite', cc_icon: 'Sprite', cc_labelName: 'Label' } as const;

interface Context {
  fOnClickType(type: RoomPartTypeId): void;
}

/** A type of parts in the editor of the room. */
export class DressUpRoomPartTypeItem extends withNodes(ViewBase<Context>, NODES) {
  private type!: RoomPartTypeId;

  override onCreateComplete() {
    // The handler is added once and reads the type when tapped, so it stays right when refreshItem
    // gives this entry another type.
    addScrollViewClick(this.resNode, () => this.context.fOnClickType(this.type));
  }
  refreshItem({ id, icon, name }: Readonly<DressUpRoomPartTypeRow>, isSelected: boolean) {
    this.callIfLoaded(() => {
      this.type = id;
      this.icon.loadImage(icon);
      this.labelName.text = name;
      this.focus.visible = isSelected;
    });
  }
}
