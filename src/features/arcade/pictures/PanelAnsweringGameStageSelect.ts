/*
 * Shows the stages of one chapter as a scrolling list, together with the player's energy and a
 * button for getting more. buildUi sets up how entries are made and filled, fills the list at the
 * stage to solve next, and subscribes to messages. From then on the messages drive the panel: a
 * change of energy rewrites the label, and a finished stage updates the entries, which work out
 * their own state from mgrAnsweringGame.
 */
import type { ResLoader } from '../../../core/load/ResLoader';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameBanner } from '../../../services/otherGames/MoreGameBanner';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { answeringGameStageSelectItem } from './answeringGameStageSelectItem';
import { ENERGY_AD } from './energy';
import { CHAPTER, mgrAnsweringGame } from './mgrAnsweringGame';

/** Statistics event: the list was opened. */
const OPENED = 25005;
const STAGE = 25100;
/** The strip of other games, and the room for it below the stages. */
const OTHER_GAMES = { slot: 5, offsetY: -130, room: 196 };

const NODES = {
  cc_labelEnergy: 'Label',
  cc_buttonStrengthAdd: 'UIButton',
  cc_listStage: listOf<answeringGameStageSelectItem>(),
} as const;

/** The stages of the picture quiz. */
export class PanelAnsweringGameStageSelect extends withNodes(PanelBase, NODES) {
  private get stageIds() {
    // A missing chapter row counts as a chapter without stages, so the list stays empty instead of
    // failing.
    return db.get_answering_game_chapter_db(CHAPTER)?.stageIds ?? [];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/answeringGameStageSelectItem.json');
  }
  override buildUi() {
    const { listStage } = this;
    this.showEnergy();
    this.buttonStrengthAdd.node.visible = mgrAdv.checkActive(ENERGY_AD);
    listStage.onItemCreate = () => fadeInEntry(new answeringGameStageSelectItem());
    listStage.onItemChange = (item, index) => item.setStage(this.stageIds[index]!);
    MoreGameBanner.setBannerVisible(this, true, OTHER_GAMES.slot, OTHER_GAMES.offsetY);
    // The extra room is needed only while the banner is shown for this panel.
    if (MoreGameBanner.isShownFor(this)) listStage.foot = OTHER_GAMES.room;
    const current = mgrAnsweringGame.getCurStageId(CHAPTER);
    // With the ids 1, 2, 3 and current 3, the index is 2. Once all stages are solved, current is
    // FINISHED, indexOf gives -1, and the list opens at the top.
    listStage.updateList(this.stageIds.length, Math.max(0, this.stageIds.indexOf(current)));
    this.registerMsg({
      ANSWERING_GAME_ENERGY_COUNT_CHANGE: () => this.showEnergy(),
      ANSWERING_GAME_STAGE_FINISHED: () => listStage.updateItems(),
      ANSWERING_GAME_RESULT_TO_COLLECT: () => this.close(),
    });
    GameStatistics.statisCommonEvent(OPENED);
    this.own(GameStatistics.stay(STAGE));
  }
  private showEnergy() {
    this.labelEnergy.text = `${mgrAnsweringGame.getEnergyCount()}`;
  }

  on_click_buttonStrengthAdd() {
    mgrAlert.openPanelLoading('PanelAnsweringGameEnergyAdd', { bAdd: true });
  }
  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelAnsweringGamePreview');
  }
}
