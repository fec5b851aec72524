import type { ConstellationTestRow } from '../../../../tables/quizzes';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addClickEvent } from '../../../../ui/helper/taps';

interface Context {
  readonly fOnClickConstellation: (constellationId: number) => void;
}

const NODES = { cc_bg: 'Sprite', cc_spriteIcon: 'Sprite', cc_focus: 'Sprite' } as const;

/** A star sign for the baby. */
export class MakeBabyConstellationItem extends withNodes(ViewBase<Context>, NODES) {
  private constellationId = 0;

  override onCreateComplete() {
    addClickEvent(this.bg, () => this.context.fOnClickConstellation(this.constellationId), null, 0.5, true);
  }
  setData({ id, texture }: Readonly<ConstellationTestRow>, isSelected: boolean) {
    this.constellationId = id;
    this.callIfLoaded(() => {
      this.spriteIcon.loadImage(texture);
      this.focus.visible = isSelected;
    });
  }
}
