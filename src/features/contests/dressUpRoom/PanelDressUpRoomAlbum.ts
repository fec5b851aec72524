/*
 * Lets the player look through her saved rooms and take one for the doll's room. A tap in the list
 * goes through select, which moves the mark and shows the large photo. The caller gets the index
 * of the chosen room, not the room itself.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { Mathf } from '../../../core/tools/Mathf';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { DressUpRoomPhotoItem } from './DressUpRoomPhotoItem';
import { mgrDressUpRoom } from './mgrDressUpRoom';
import { PHOTO_NODES, RoomPicture } from './RoomPicture';

const NODES = {
  ...PHOTO_NODES,
  cc_labelEmpty: 'Label',
  cc_listPhoto: listOf<DressUpRoomPhotoItem>(),
  cc_buttonSure: 'UIButton',
} as const;

/** The album of the doll's room: a large photo, and the saved rooms to choose from. */
export class PanelDressUpRoomAlbum extends withNodes(PanelBase<PanelContexts['PanelDressUpRoomAlbum']>, NODES) {
  /**
   * Read once, so the preloading, the list and the reported index all go by the same order.
   */
  private readonly rooms = mgrDressUpRoom.getAllRoomDatas();
  /**
   * No room has this index, so the first call of select is not taken for a repeated one.
   */
  private selectedIndex = -1;
  private photo!: RoomPicture;

  override addPreloadRes(loader: ResLoader) {
    for (const room of this.rooms) RoomPicture.addPreloadRes(room, loader);
  }
  override buildUi() {
    this.photo = RoomPicture.inFrame(this);
    const { length } = this.rooms;
    this.listPhoto.onItemCreate = () =>
      fadeInEntry(new DressUpRoomPhotoItem({ fOnClickItem: (index) => this.select(index) }));
    this.listPhoto.onItemChange = (item, index) =>
      item.refreshItem(index, this.rooms[index]!, index === this.selectedIndex);
    this.labelEmpty.visible = length === 0;
    this.spriteMask.visible = length > 0;
    this.buttonSure.node.visible = length > 0;
    // The draw counts from 1, the index from 0. An empty album selects 0, which updates an empty
    // list and shows no photo.
    this.select(length > 0 ? Mathf.random(length) - 1 : 0);
  }
  private select(index: number) {
    if (index === this.selectedIndex) return;
    // This must be set before the list is updated, because the entries compare their index with
    // it.
    this.selectedIndex = index;
    this.listPhoto.updateList(this.rooms.length);
    const room = this.rooms[index];
    if (room) this.photo.show(room);
  }

  on_click_buttonSure() {
    this.closeWith(() => this.context.fOnChangeBg(this.selectedIndex));
  }
}
