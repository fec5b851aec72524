/*
 * Fills the card of one chapter: pictures, promised reward, progress bar and a scrolling list of
 * cases. onCreateComplete installs the list callbacks and the tap on the reward, while setData may
 * come again after a case is solved. The callbacks read the chapter from the fields, so they
 * follow the latest data.
 */
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { RoleHouseChapterRow } from '../../../../tables/role-house';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { showCount } from '../../../../ui/helper/showCount';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { RoleHouseStageItem2 } from './RoleHouseStageItem2';
import type { StageCellContext } from './StageCell';

const NODES = {
  cc_spriteBg: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_labelDesc: 'Label',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_nodeReward: 'Sprite',
  cc_scroll: listOf<RoleHouseStageItem2>(),
} as const;

function promiseOf({ rewardId, suitId }: Readonly<RoleHouseChapterRow>) {
  // An item wins over a suit when the row names both, and without either the text stays empty.
  if (rewardId) return `通关获得${db.get_item_db(rewardId)?.name ?? ''}`;
  return suitId ? `通关获得${db.get_suit_db(suitId)?.name ?? ''}套装` : '';
}

/** A chapter of the detectives: its hero, its cases, and the reward. */
export class RoleHouseStageChapterItem extends withNodes(ViewBase<StageCellContext>, NODES) {
  private chapterId = '';
  private stageIds: RoleHouseChapterRow['stageIds'] = [];

  override onCreateComplete() {
    addScrollViewClick(this.nodeReward, () => {
      mgrAlert.openPanelLoading('PanelSuitDetailRoleHouseStage', { chapterId: this.chapterId });
    });
    this.scroll.onItemCreate = () => fadeInEntry(new RoleHouseStageItem2(this.context));
    // The list hands over only an index. setData gives updateList the length of the same stageIds,
    // which keeps that index in range.
    this.scroll.onItemChange = (item, index) => item.refreshItem(this.stageIds[index]!);
  }

  setData(chapter: Readonly<RoleHouseChapterRow>) {
    this.chapterId = chapter.id;
    this.stageIds = chapter.stageIds;
    // The fields above are set at once, but the nodes can be filled only after loading.
    this.callIfLoaded(() => {
      const [background, hero] = chapter.textureUrls;
      if (background) this.spriteBg.loadImage(background);
      if (hero) this.spriteRole.loadImage(hero);
      this.labelDesc.text = promiseOf(chapter);
      // With 2 of 5 cases solved, the bar and the label get 2 and 5.
      const solved = this.stageIds.filter((id) => mgrRoleHouseStage.isStageFinished(id));
      showCount(this.barMask, this.labelProgress, solved.length, this.stageIds.length);
      this.scroll.updateList(this.stageIds.length);
    });
  }
}
