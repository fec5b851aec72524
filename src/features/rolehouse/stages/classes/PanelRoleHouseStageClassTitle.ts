/*
 * Adapts the title wardrobe to titles of class stages: it makes the entries, chooses what to show
 * for the selected title and leads to the stage that gives it. A title and its stage are linked by
 * the stage row whose rewardId is the title's id.
 */
import type { ItemId } from '../../../../contracts/rows';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { TITLE_TYPE } from '../../../../tables/role-house';
import { withNodes } from '../../../../ui/base/withNodes';
import { TitleWardrobe } from '../../titles/TitleWardrobe';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { TITLE_EVENT, TITLE_EVENTS } from '../titleEvents';
import { RoleHouseStageClassTitleItem } from './RoleHouseStageClassTitleItem';

const NODES = { cc_labelTips: 'Label' } as const;

/** The titles from hidden class stages. */
export class PanelRoleHouseStageClassTitle extends withNodes(TitleWardrobe, NODES) {
  protected readonly type = TITLE_TYPE.class;

  protected makeItem(choose: (titleId: ItemId) => void) {
    return new RoleHouseStageClassTitleItem(choose);
  }
  /** The stage that gives the chosen title. */
  private get stage() {
    // Searched again on each access, so it follows the selection. It is undefined if no stage
    // gives the title.
    return Object.values(db.get_role_house_stage_db_map()).find(({ rewardId }) => rewardId === this.selectedTitleId);
  }
  /** The stage can only be opened if the player has found it. */
  protected override showWay(isOwned: boolean) {
    // An owned title shows neither the button nor the tip. Otherwise one of them shows: the button
    // for an unlocked stage, the tip for a locked or unknown one.
    const { stage } = this;
    const isFound = !!stage && mgrRoleHouseStage.isStageUnlocked(stage.id);
    this.buttonGo.node.visible = !isOwned && isFound;
    this.labelTips.visible = !isOwned && !isFound;
  }

  override on_click_buttonWear() {
    const event = TITLE_EVENTS[this.selectedTitleId];
    // Titles without an entry in TITLE_EVENTS are worn without being counted.
    if (event) GameStatistics.statisCommonEvent(event, TITLE_EVENT.worn);
    super.on_click_buttonWear();
  }
  override on_click_buttonGo() {
    const { stage } = this;
    if (stage) mgrAlert.openPanelLoading('PanelRoleHouseStageClassPreview', { stageId: stage.id });
    super.on_click_buttonGo();
  }
}
