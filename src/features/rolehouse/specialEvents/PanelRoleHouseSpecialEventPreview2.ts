/*
 * Counts down to the manager's `nextTime` and shows the picture of its current quest, if the table
 * row has one.
 */
import { Timer } from '../../../core/Timer';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { EventCountdown } from './EventCountdown';
import { mgrRoleHouseSpecialEvent } from './mgrRoleHouseSpecialEvent';

const NODES = { cc_spriteTexture: 'Sprite' } as const;

/** The pause between two special quests. */
export class PanelRoleHouseSpecialEventPreview2 extends withNodes(EventCountdown, NODES) {
  protected get remaining() {
    // `nextTime` is a moment on the clock of `Timer.time`, not a duration, so the difference
    // shrinks by itself.
    return mgrRoleHouseSpecialEvent.nextTime - Timer.time;
  }
  override buildUi() {
    const event = db.get_role_house_special_event_db_map()[mgrRoleHouseSpecialEvent.curQuestId ?? ''];
    if (event?.texture) this.spriteTexture.loadImage(event.texture);
    super.buildUi();
  }
}
