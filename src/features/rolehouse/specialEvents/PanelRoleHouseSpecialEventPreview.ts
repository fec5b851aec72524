import { db } from '../../../data/tables/db';
import { EventCountdown } from './EventCountdown';
import { mgrRoleHouseSpecialEvent } from './mgrRoleHouseSpecialEvent';

const USUAL_SECONDS = 200;

/** Says that the first special quest comes after some time in the houses. */
export class PanelRoleHouseSpecialEventPreview extends EventCountdown {
  private get needTime() {
    return db.get_role_house_special_event_config_db_map()[1]?.needTime ?? USUAL_SECONDS;
  }
  protected get remaining() {
    return this.needTime - mgrRoleHouseSpecialEvent.onlineTime;
  }
  override buildUi() {
    this.labelDesc.text = `在仙子小屋玩${this.needTime}秒，开启特殊事件`;
    super.buildUi();
  }
}
