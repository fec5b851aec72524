import type { PanelContexts } from '../../../contracts/panels';
import type { PartId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { db } from '../../../data/tables/db';
import { type RoleHouseChapterRow, STAGE_GROUP } from '../../../tables/role-house';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { HuDongPartItem } from '../../parts/HuDongPartItem';
import { mgrPart } from '../../parts/mgrPart';
import { partsOfSuit } from '../../parts/outfits';
import { Showcase } from '../../showcase/Showcase';
import { slideUp } from '../../showcase/slideUp';
import { DollPreview } from './DollPreview';

/** The chapters of the second detective story give parts. */
const CHAPTER_GROUP = STAGE_GROUP.role;
/** The chapters by their heroes' staves, and the one that gives a suit. */
const CHAPTER = { yuRuYi: '3', zeYanQuan: '4', suit: '5' } as const;

const NODES = {
  cc_reuseScrollParts: listOf<HuDongPartItem>(),
  cc_nodeType: 'Sprite',
  cc_buttonYry: 'UIButton',
  cc_buttonZyq: 'UIButton',
  cc_buttonPwrn: 'UIButton',
  cc_nodeTips: 'Sprite',
} as const;

/** What the chapters of the detective story give: a part over the doll's own clothes, or a suit. */
export class PanelSuitDetailRoleHouseStage extends withNodes(
  DollPreview<PanelContexts['PanelSuitDetailRoleHouseStage'] | undefined>,
  NODES,
) {
  private parts: readonly PartId[] = [];

  override addPreloadRes(loader: ResLoader) {
    Showcase.addPreloadRes(loader);
    const chapters = Object.values(db.get_role_house_chapter_db_map()).filter(({ gid }) => gid === CHAPTER_GROUP);
    for (const chapter of chapters) mgrPart.addPartResList(rewardOf(chapter), loader);
  }
  override buildUi() {
    this.reuseScrollParts.onItemCreate = () => new HuDongPartItem();
    this.reuseScrollParts.onItemChange = (cell, index) => cell.setHuDongPart(this.parts[index]!);

    const { chapterId } = this.context ?? {};
    const chapter = db.get_role_house_chapter_db_map()[chapterId ?? ''];
    const isSuit = !!chapter && !chapter.rewardId;
    this.nodeType.visible = !chapterId;
    this.nodeTips.visible = false;
    this.bottomNode.visible = false;
    this.showDoll(isSuit ? rewardOf(chapter) : null);
    if (isSuit) this.showParts(rewardOf(chapter));
    else if (chapter) this.showReward(chapter);
  }

  on_click_buttonYry() {
    this.choose(CHAPTER.yuRuYi);
  }
  on_click_buttonZyq() {
    this.choose(CHAPTER.zeYanQuan);
  }
  on_click_buttonPwrn() {
    this.choose(CHAPTER.suit);
  }
  private choose(chapterId: string) {
    const chapter = db.get_role_house_chapter_db_map()[chapterId];
    if (!chapter) return;
    this.nodeType.visible = false;
    if (chapter.rewardId) this.showReward(chapter);
    else {
      const suit = rewardOf(chapter);
      // The doll keeps nothing of her own on: if the suit has no shoes, she is barefoot.
      this.showcase.avatar.whenReady(() => this.showcase.avatar.wearOnly(suit));
      this.showParts(suit);
    }
  }
  /** Puts the reward on over what the doll wears. */
  private showReward({ rewardId = '' }: Readonly<RoleHouseChapterRow>) {
    const { showcase } = this;
    this.nodeTips.visible = true;
    showcase.avatar.whenReady(() => {
      showcase.avatar.setPart(rewardId);
      showcase.avatar.playIdle();
    });
  }
  private showParts(parts: readonly PartId[]) {
    this.parts = parts;
    this.bottomNode.visible = true;
    this.reuseScrollParts.updateList(parts.length);
    slideUp(this.bottomNode);
  }
}

function rewardOf({ rewardId, suitId }: Readonly<RoleHouseChapterRow>): readonly PartId[] {
  if (rewardId) return [rewardId];
  return suitId ? partsOfSuit(suitId) : [];
}
