/*
 * Fills the nodes shared by the quest pages from the manager, the tables and the item counts. The
 * getters look their values up at each access, but the nodes keep what was last drawn, so
 * subclasses must call `showQuest` and `showProgress` again after a change.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showCount } from '../../../ui/helper/showCount';
import { FULL_PROGRESS, mgrRoleHouseSpecialEvent, PROGRESS } from './mgrRoleHouseSpecialEvent';

const NODES = {
  cc_labelDes: 'Label',
  cc_spriteEventIcon: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelTitle: 'Label',
  cc_imageRewardIcon: 'Sprite',
  cc_buttonRewardPreview: 'UIButton',
} as const;

/** Shows the current quest of the houses, the player's progress, and the gift. */
export abstract class SpecialEventPage<Context> extends withNodes(PanelBase, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;

  protected get progress() {
    // Progress is stored as the count of an item, not in the manager.
    return models.mItem.getItemCount(PROGRESS);
  }
  protected get event() {
    return db.get_role_house_special_event_db_map()[mgrRoleHouseSpecialEvent.curQuestId ?? ''];
  }

  /** Returns false if there is no quest to show. */
  protected showQuest(): boolean {
    const { event } = this;
    if (!event) return false;
    const { curCinemaId, curRewardId } = mgrRoleHouseSpecialEvent;
    if (event.icon) this.spriteEventIcon.loadImage(event.icon);
    // A missing description empties the label, while a missing icon above leaves the picture as it
    // was.
    this.labelDes.text = db.get_role_house_special_event_cinema_db_map()[curCinemaId ?? '']?.desc ?? '';
    this.imageRewardIcon.loadImage(iconOf(curRewardId));
    return true;
  }
  /**
   * The count is a parameter because a page may first show less than the real progress.
   */
  protected showProgress(count: number) {
    showCount(this.barMask, this.labelTitle, count, FULL_PROGRESS);
  }

  on_click_buttonRewardPreview() {
    mgrAlert.openPanelLoading('PanelRoleHouseRewardPreview');
  }
}
