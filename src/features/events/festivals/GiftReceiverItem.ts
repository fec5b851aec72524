import type { NpcId } from '../../../contracts/rows';
import type { CpNpcRow } from '../../../tables/partners';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';

const NODES = {
  cc_spriteCardIcon: 'Sprite',
  cc_spriteActive: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_nodeAd: 'Sprite',
} as const;

interface Context {
  readonly onTap: (npcId: NpcId) => void;
}

/** A friend who can get a present. */
export abstract class GiftReceiverItem extends withNodes(ViewBase<Context>, NODES) {
  private npcId: NpcId = 0;

  override onCreateComplete() {
    addScrollViewClick(this.spriteClick, () => this.context.onTap(this.npcId), null, true);
  }

  refreshItem({ id, cardIcon, bAd = false }: Readonly<CpNpcRow>, isChosen: boolean) {
    this.callIfLoaded(() => {
      this.npcId = id;
      this.spriteCardIcon.loadImage(cardIcon);
      this.spriteActive.visible = isChosen;
      this.nodeAd.visible = bAd;
    });
  }
}

// The two lists differ only in their view files, which have the names of the classes.
export class sendZongZiItem extends GiftReceiverItem {}
export class sendGreetingCardItem extends GiftReceiverItem {}
