import { ROOM_TYPE } from '../../../contracts/shared';
import { db } from '../../../data/tables/db';
import { mgrLevel } from '../../../hub/game/mgrLevel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { openLevel } from '../../../hub/phone/openLevel';
import { mgrSpecialLevel } from '../../../room/mgrSpecialLevel';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_textInput: 'TextInput', cc_buttonOk: 'UIButton' } as const;
/** The group of the clients' levels. */
const CLIENTS = 0;

/**
 * Opens the level of a client whose number the developer types: her talk, or the room if she has none. A tap outside
 * the field closes the panel.
 */
export class PanelTestInput extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    this.mask?.on('click', this, () => this.close());
  }
  on_click_buttonOk() {
    const text = this.textInput.text.trim();
    const level = /^\d+$/.test(text) ? Number(text) : -1;
    const row = db.get_level_db_arr()[level];
    if (row?.gid !== CLIENTS) return mgrAlert.alertText(`没有关卡[${text}]`);
    if (db.get_spe_level_db_arr()[level]) mgrSpecialLevel.setCurLevel(level);
    mgrLevel.setLastLevel(CLIENTS, level);
    openLevel(row, null, ROOM_TYPE.client, () => this.close());
  }
}
