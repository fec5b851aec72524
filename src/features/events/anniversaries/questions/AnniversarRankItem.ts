/*
 * Displays one row of a ranking from values that the caller has already worked out: the place, the
 * character, the popularity and the highlight. It handles no taps and keeps no state of its own.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const COLOR = { liked: '#ff83ed', other: '#c3dfff' } as const;

const NODES = {
  cc_spriteHead: 'Sprite',
  cc_labelRankCount: 'Label',
  cc_labelRoleName: 'Label',
  cc_labelCount: 'Label',
} as const;

interface Character {
  readonly name: string;
  readonly headIcon: string;
}

/** A character from the fourth place on. The player's favourite is highlighted. */
export class AnniversarRankItem extends withNodes(ViewBase<void>, NODES) {
  fillData(rank: number, character: Character | undefined, popularity: number, isLiked: boolean) {
    this.callIfLoaded(() => {
      this.labelRankCount.text = `${rank}`;
      this.spriteHead.loadImage(character?.headIcon);
      this.labelRoleName.text = character?.name ?? '';
      this.labelCount.text = `${popularity}`;
      // The colour is set in both cases, so a row that is filled again for another character loses
      // an earlier highlight.
      for (const label of [this.labelRankCount, this.labelRoleName, this.labelCount]) {
        label.color = isLiked ? COLOR.liked : COLOR.other;
      }
    });
  }
}
