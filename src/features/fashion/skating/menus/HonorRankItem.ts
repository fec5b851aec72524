/*
 * Draws one row of a ranking from a racer's record. The row whose uid is the player's own gets the
 * bright ink on all three labels, the others the plain one.
 */
import { mgrRank } from '../../../../hub/ranks/mgrRank';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { showOnly } from '../../../../ui/helper/showOnly';
import { INK } from '../../../../ui/widgets/inks';
import type { Racer } from '../../saved';

const NODES = {
  ...numbered('cc_medal', [1, 2, 3], 'Sprite'),
  cc_labelRank: 'Label',
  cc_labelName: 'Label',
  cc_labelTime: 'Label',
} as const;

/** A place of the honour list. */
export class HonorRankItem extends withNodes(ViewBase<void>, NODES) {
  setData({ uid, rank, name, time }: Racer) {
    this.callIfLoaded(() => {
      const medals = [this.medal1, this.medal2, this.medal3];
      // Ranks count from 1, so rank 2 takes medals[1]. From rank 4 on the lookup gives undefined,
      // which matches no medal.
      showOnly(medals, medals[rank - 1]);
      const color = uid === mgrRank.uid ? INK.bright : INK.plain;
      Object.assign(this.labelRank, { text: `${rank}`, color });
      Object.assign(this.labelName, { text: name, color });
      Object.assign(this.labelTime, { text: `${time}秒`, color });
    });
  }
}
