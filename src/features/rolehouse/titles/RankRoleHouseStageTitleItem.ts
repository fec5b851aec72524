/*
 * Shows one entry of the title ranking, with either a medal or a number for the place.
 */
import { ViewBase } from '../../../ui/base/ViewBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { showOnly } from '../../../ui/helper/showOnly';
import type { TitleRank } from '../stages/saved';

const NODES = {
  ...numbered('cc_spriteRank', [1, 2, 3], 'Sprite'),
  cc_labelRank: 'Label',
  cc_labelName: 'Label',
  cc_labelTitleCount: 'Label',
} as const;

/** A player in the ranking by titles. The first three have medals. */
export class RankRoleHouseStageTitleItem extends withNodes(ViewBase, NODES) {
  refreshItem({ rank, name, titleCount }: TitleRank) {
    this.callIfLoaded(() => {
      const medals = [this.spriteRank1, this.spriteRank2, this.spriteRank3];
      // Ranks start at 1 and the array at 0, so rank 2 picks `medals[1]`. Rank 4 finds no medal,
      // and the number becomes visible instead.
      showOnly(medals, medals[rank - 1]);
      this.labelRank.visible = rank > medals.length;
      this.labelRank.text = `${rank}`;
      this.labelName.text = name;
      this.labelTitleCount.text = `${titleCount}`;
    });
  }
}
