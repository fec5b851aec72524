import { EventCountdown } from './EventCountdown';
import { mgrRoleHouseSpecialEvent } from './mgrRoleHouseSpecialEvent';

/** Says that the first special quest comes after some time in the houses. */
export class PanelRoleHouseSpecialEventPreview extends EventCountdown {
  protected get remaining() {
    return mgrRoleHouseSpecialEvent.needTime - mgrRoleHouseSpecialEvent.onlineTime;
  }
  override buildUi() {
    this.labelDesc.text = `在仙子小屋玩${mgrRoleHouseSpecialEvent.needTime}秒，开启特殊事件`;
    super.buildUi();
  }
}
