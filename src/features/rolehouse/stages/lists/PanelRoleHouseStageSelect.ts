/*
 * Lays out the plain stages as a grid under the names of their chapters, and shows the progress
 * towards the next reward. The entries are made once and later refreshed in place when a stage is
 * finished or unlocked. The flag isAded ties the steps together: onUnlocked sets it, openStage
 * passes it to the preview, and a finished stage clears it. The close button and a message share
 * one way out, which depends on the pet being collected.
 */
import type { HouseStageId } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { registry } from '../../../../core/registry';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { closeOrGoHome } from '../../../../hub/wayBack/closeOrGoHome';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { STAGE_GROUP } from '../../../../tables/role-house';
import { withNodes } from '../../../../ui/base/withNodes';
import { showCount } from '../../../../ui/helper/showCount';
import { mgrLotteryTitle } from '../../titles/mgrLotteryTitle';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { FadingEntries } from './FadingEntries';
import { RoleHouseStageItem } from './RoleHouseStageItem';
import { chaptersOf, StageSelect } from './StageSelect';

const EVENTS = { opened: 20114, titles: 20115, ranking: 20116 };
/** The tutorial points at this stage. */
const FIRST_STAGE = '1';
const COLUMNS = 3;
const CELL = { width: 160, height: 190 };
const HEAD_HEIGHT = 40;
const CHAPTER_GAP = 20;

const NODES = {
  cc_boxReward: 'Sprite',
  cc_barMaskReward: 'UIBarMask',
  cc_labelRewardProgress: 'Label',
  cc_buttonReward: 'UIButton',
  cc_buttonTitle: 'UIButton',
  cc_buttonRank: 'UIButton',
} as const;

/** The plain stages. After every few of them, the player wins a chip of the pet, or a title. */
export class PanelRoleHouseStageSelect extends withNodes(StageSelect, NODES) {
  protected readonly level = 13020;
  protected readonly iconSlot = 7;

  /**
   * Filled by makeItem while the list is built, so that refreshItems can reach the entries without
   * building them again.
   */
  private readonly stageItems: RoleHouseStageItem[] = [];
  /** Whether a stage was opened by an ad, and none was solved since then. */
  private isAded = false;

  override buildUi() {
    super.buildUi();
    this.buildList();
    this.showProgress();
    this.registerMsg({
      ROLE_HOUSE_STAGE_REWARD_PROGRESS_CHANGE: () => this.showProgress(),
      ROLE_HOUSE_STAGE_FINISHED: () => {
        this.isAded = false;
        this.refreshItems();
      },
      HOUSE_STAGE_SELECT_TO_COLLECT: () => this.leave(),
    });
    this.initEnergy();
    mgrGuide.dispatchGuide('ENTER_ROLE_HOUSE_STAGE_SELECT');
    GameStatistics.statisCommonEvent(EVENTS.opened);
  }

  private buildList() {
    const entries = new FadingEntries(this, this.nodeContent);
    // The top of the next head or grid. A first chapter of 7 stages has its head at 0 and its rows
    // at 40, 230 and 420, and the next head follows at 40 + 3 * 190 + 20 = 630.
    let y = 0;
    let hasLocked = false;
    for (const { name, stageIds } of chaptersOf(STAGE_GROUP.plain)) {
      entries.addHead(name, y);
      y += HEAD_HEIGHT;
      for (const [index, stageId] of stageIds.entries()) {
        const item = this.makeItem(stageId);
        const row = Math.floor(index / COLUMNS);
        // Entries fill a row from left to right. Index 4 is in column 1 of row 1, so it stands at
        // x = 160, and 190 below the first row.
        entries.add(item, (index % COLUMNS) * CELL.width, y + row * CELL.height);
        if (stageId === FIRST_STAGE) {
          item.callIfLoaded(() => mgrGuide.registerGuideNode('PANELROLEHOUSESTAGE_STAGEITEM1', item.node));
        }
        // One locked stage is enough, so the manager is not asked again once one is found.
        hasLocked ||= !mgrRoleHouseStage.isStageUnlocked(stageId);
      }
      y += Math.ceil(stageIds.length / COLUMNS) * CELL.height + CHAPTER_GAP;
    }
    // The gap after the last chapter is included, which leaves 20 of empty space at the end of the
    // list.
    this.nodeContent.height = y;
    // Done after the loop, so the offer is counted once however many stages are locked, and not at
    // all if every stage is open.
    if (hasLocked) this.countOffer();
  }
  private makeItem(stageId: HouseStageId) {
    const item = new RoleHouseStageItem({ stageId, bAdv: this.bAdv, fOnClickItem: (id) => this.onStageTap(id) });
    this.stageItems.push(item);
    return item;
  }
  private refreshItems() {
    for (const item of this.stageItems) item.refresh();
  }
  protected onUnlocked() {
    this.isAded = true;
    this.refreshItems();
  }

  private showProgress() {
    const { rewardProgress, maxRewardProgress } = mgrRoleHouseStage;
    this.boxReward.visible = mgrLotteryTitle.hasNewTitle();
    showCount(this.barMaskReward, this.labelRewardProgress, rewardProgress, maxRewardProgress);
  }

  protected override onStageTap(stageId: HouseStageId) {
    // In the tutorial, stages cost no energy.
    if (_G.isGuiding) mgrAlert.openPanelLoading('PanelRoleHouseStage', { stageId });
    else super.onStageTap(stageId);
  }
  protected openStage(stageId: HouseStageId) {
    // The flag is read when the preview opens, so an ad watched just before is already included.
    mgrAlert.openPanelLoading('PanelRoleHouseStagePreview', { stageId, isAded: this.isAded });
  }

  on_click_buttonReward() {
    // The button answers in both cases: it offers the title when a reward is due, and otherwise
    // explains the rule. The 3 stages in that text are fixed, while the bar uses
    // maxRewardProgress.
    if (mgrRoleHouseStage.isRewardDue) mgrLotteryTitle.offerTitle();
    else mgrAlert.alertDialog('每通过3关，就可以获得称号哦~');
  }
  on_click_buttonTitle() {
    GameStatistics.statisCommonEvent(EVENTS.titles);
    mgrAlert.openPanelLoading('PanelRoleHouseStageTitle');
  }
  on_click_buttonRank() {
    GameStatistics.statisCommonEvent(EVENTS.ranking);
    mgrAlert.openPanelLoading('PanelRankRoleHouseStageTitle');
  }

  on_click_btnClose() {
    this.leave();
  }
  private leave() {
    // Both the close button and HOUSE_STAGE_SELECT_TO_COLLECT lead here, so a second call while
    // the panel is closing must not start another way out.
    if (this.isClosing) return;
    // Only the pet BWCL leads on to its own page, and then this panel closes in the callback of
    // the loading call. For any other pet, closeOrGoHome decides the way back.
    if (registry.mgrCollect.getCollectPetId() !== PETID_NAME_MAP.BWCL) return closeOrGoHome(this);
    mgrAlert.openGameLoading('PanelCollectPetDetail', { doJump: true }, () => this.close());
  }
}
