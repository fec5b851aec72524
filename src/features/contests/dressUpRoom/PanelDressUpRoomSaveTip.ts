/*
 * Previews the room described by the context's `partDatas` and asks the player to confirm or
 * cancel. The panel stores nothing itself: confirming only hands on the caller's callback.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { PHOTO_NODES, RoomPicture } from './RoomPicture';

const BANNER_SLOT = 10;

const NODES = {
  cc_bg: 'Box',
  ...PHOTO_NODES,
  cc_buttonCancel: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** Shows the furnished room before it is saved. */
export class PanelDressUpRoomSaveTip extends withNodes(PanelBase<PanelContexts['PanelDressUpRoomSaveTip']>, NODES) {
  /**
   * Loads for the same `partDatas` that `buildUi` draws, so both must keep reading the same list.
   */
  override addPreloadRes(loader: ResLoader) {
    RoomPicture.addPreloadRes(this.context.partDatas, loader);
  }
  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    RoomPicture.inFrame(this).show(this.context.partDatas);
  }
  on_click_buttonCancel() {
    this.close();
  }
  on_click_buttonSure() {
    // Cancel closes without this callback, so `fOnClickSave` is only passed on from here.
    this.closeWith(this.context.fOnClickSave);
  }
}
