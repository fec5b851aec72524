/*
 * Shows a star sign with its icon and progress, and passes a tap to the owner with the id of the
 * sign. The owner decides which sign is marked as chosen.
 */
import type { ConstellationTestRow } from '../../../tables/quizzes';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrConstellationTest } from './mgrConstellationTest';

const NODES = {
  cc_btnClick: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_spriteDrBg: 'Sprite',
  cc_labelNamePregrass: 'Label',
} as const;

interface Context {
  readonly fOnClickItem: (constellationId: number) => void;
}

/** A star sign in the book, with the player's progress. */
export class constellationTestItem extends withNodes(ViewBase<Context>, NODES) {
  /**
   * Stays 0 until setData runs; the book answers that id with a hint and goes no further.
   */
  private constellationId = 0;

  override onCreateComplete() {
    addClickEvent(this.btnClick, () => this.context.fOnClickItem(this.constellationId));
  }
  setData({ id, icon }: Readonly<ConstellationTestRow>, isChosen: boolean) {
    this.constellationId = id;
    this.callIfLoaded(() => {
      this.spriteClick.visible = isChosen;
      this.spriteIcon.loadImage(icon);
      this.labelNamePregrass.text = mgrConstellationTest.getProgressText(id);
      // Visible from 100 percent on, when the progress text also changes from a number to the
      // expert's title.
      this.spriteDrBg.visible = mgrConstellationTest.isExpert(id);
    });
  }
}
