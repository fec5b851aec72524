/*
 * Shows the stages of all chapters in the class group as one flat list, and opens the preview when
 * an unlocked one is tapped. Messages about finished or unlocked stages redraw the entries, while
 * changes of titles update the red dot on the title button. The energy display comes from
 * EnergyPanel, which is pointed at class energy by overriding the ad, the amount and the text.
 */
import type { HouseStageId } from '../../../../contracts/rows';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { STAGE_GROUP, TITLE_TYPE } from '../../../../tables/role-house';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { UITip } from '../../../../ui/widgets/UITip';
import { EnergyPanel } from '../lists/EnergyPanel';
import { CLASS_ENERGY_BY_AD, mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { RoleHouseStageItem3 } from './RoleHouseStageItem3';

const LEVEL = 38022;
const EVENTS = { opened: 38001, titles: 38024, energyAd: 38028 };
/** The value of the ad's event. */
const IN_LIST = 1;
/** Seconds between two checks of the red dot. */
const DOT_PERIOD = 60;

const NODES = {
  cc_listStage: listOf<RoleHouseStageItem3>(),
  cc_buttonTitle: 'UIButton',
} as const;

/** The ids of all titles that class stages give. */
function classTitles() {
  const titles = Object.values(db.get_role_house_stage_title_db_map());
  return titles.filter(({ type }) => type === TITLE_TYPE.class).map(({ id }) => id);
}

/** The class stages. They have their own energy, and some of them must be found. */
export class PanelRoleHouseStageSelect3 extends withNodes(EnergyPanel, NODES) {
  protected override readonly energyAd = 'add_strength_role_house_class';
  protected override readonly energyPerAd = CLASS_ENERGY_BY_AD;
  protected override get energyText() {
    return `${mgrRoleHouseStage.classEnergyCount}`;
  }

  override buildUi() {
    const chapters = Object.values(db.get_role_house_chapter_db_map()).filter(({ gid }) => gid === STAGE_GROUP.class);
    // The index in the list is the index in this array. With chapters of 3 and 2 stages, the
    // indices run from 0 to 4, and index 3 is the first stage of the second chapter.
    const stageIds = chapters.flatMap((chapter) => chapter.stageIds);
    this.listStage.onItemCreate = () => fadeInEntry(new RoleHouseStageItem3((stageId) => this.onStageTap(stageId)));
    // An entry is not tied to one stage. It learns its stage here and hands the same id back when
    // tapped.
    this.listStage.onItemChange = (item, index) => item.refreshItem(stageIds[index]!);
    this.listStage.updateList(stageIds.length);

    const dot = this.own(new UITip(this.buttonTitle.node, hasTitleToWear, DOT_PERIOD));
    const refresh = () => this.listStage.updateItems();
    this.registerMsg({
      ROLE_HOUSE_STAGE_FINISHED: refresh,
      ROLE_HOUSE_STAGE_UNLOCKED: refresh,
      ROLE_HOUSE_WEAR_TITLE_CHANGE: () => dot.updateTip(),
      // The message can be about other items too, so the dot is only checked for class titles.
      // Without this, a new title could wait up to 60 seconds for the next check.
      ITEM_CHANGE: ({ itemId }) => {
        if (classTitles().includes(itemId)) dot.updateTip();
      },
    });
    // Called without an argument, so an available ad is also counted as offered.
    this.initEnergy();
    GameStatistics.statisCommonEvent(EVENTS.opened);
    this.own(GameStatistics.stay(LEVEL));
  }

  private onStageTap(stageId: HouseStageId) {
    // An id without a row in the stage table is ignored. A locked stage gets a hint on how to find
    // it instead of the preview.
    if (!db.get_role_house_stage_db_map()[stageId]) return;
    if (mgrRoleHouseStage.isStageUnlocked(stageId)) {
      mgrAlert.openPanelLoading('PanelRoleHouseStageClassPreview', { stageId });
    } else {
      mgrAlert.alertDialog('彩蛋关卡要在普通关卡中触发才能打开哦~');
    }
  }
  override on_click_buttonStrengthAdd() {
    // Counts the tap itself, before the dialog asks about the ad, so a player who then refuses is
    // counted too.
    GameStatistics.statisCommonEvent(EVENTS.energyAd, IN_LIST);
    super.on_click_buttonStrengthAdd();
  }
  on_click_buttonTitle() {
    GameStatistics.statisCommonEvent(EVENTS.titles);
    mgrAlert.openPanelLoading('PanelRoleHouseStageClassTitle');
  }
  on_click_btnClose() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM, () => this.close(), { bOpenCourseSelect: true });
  }
}

/** Whether the player has a title from a class stage, but wears none of them. */
function hasTitleToWear() {
  // Wearing a title of another kind does not count. If the player owns class title A, the dot
  // shows while she wears none or a plain one, and goes once she wears A.
  const titles = classTitles();
  return titles.some((id) => models.mItem.isOwned(id)) && !titles.includes(mgrRoleHouseStage.getWearTitleId());
}
