import type { MakeZongziRow } from '../../../tables/events';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';

const NODES = { cc_spriteClick: 'Sprite', cc_spriteBg: 'Sprite', cc_spriteIcon: 'Sprite' } as const;

interface Context {
  readonly onTap: (choice: Readonly<MakeZongziRow>, index: number) => void;
}

/** A filling, a flavour or a shape to choose. */
export class ZongZiItem extends withNodes(ViewBase<Context>, NODES) {
  private choice!: Readonly<MakeZongziRow>;
  private index = 0;

  override onCreateComplete() {
    addClickEvent(this.resNode, () => this.context.onTap(this.choice, this.index));
  }

  refreshItem(choice: Readonly<MakeZongziRow>, index: number, isChosen: boolean) {
    this.callIfLoaded(() => {
      this.choice = choice;
      this.index = index;
      this.spriteIcon.loadImage(choice.icon);
      this.spriteClick.visible = isChosen;
      this.spriteBg.visible = !isChosen;
    });
  }
}
