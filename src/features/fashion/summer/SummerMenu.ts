import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { models } from '../../../data/models/models';
import type { Sprite } from '../../../platform';
import { LevelBoards } from './LevelBoards';
import { AWAY, SLIDE, slideIn } from './motions';
import type { PanelSummerParkour } from './PanelSummerParkour';

/** Each of the fairy's chips that the player owns shows in the menu. */
const CHIP = 'pwjsb_chip';

/** What stands round the player before a walk: the stage, the fairy's chips, and the boards of her levels. */
export class SummerMenu {
  /** The menu stands, and takes taps until a walk begins. */
  bUiIn = false;
  readonly levelBoards: LevelBoards;
  /** What slides in and out, with where it waits. */
  private readonly sliding: readonly (readonly [
    Sprite,
    { x?: number; y?: number; scaleX?: number; scaleY?: number },
  ])[];

  constructor(private readonly panel: PanelSummerParkour) {
    this.sliding = [
      [panel.boxTop, { y: -AWAY }],
      [panel.imageStage, PROP.SCALE0],
      [panel.spriteProgress, { x: AWAY }],
      [panel.spriteCharm, { x: -AWAY }],
      [panel.spriteEnergy, { x: -AWAY }],
    ];
    for (const [node, away] of this.sliding) Object.assign(node, away);
    panel.buttonClose.node.x -= AWAY;
    const chips = models.mItem.getItemCount(CHIP);
    panel.boxProgress.children.forEach((chip, index) => {
      chip.visible = index < chips;
    });
    this.levelBoards = new LevelBoards(panel);
  }

  open() {
    for (const [node] of this.sliding) slideIn(node);
    const { node } = this.panel.buttonClose;
    tween(node)
      .to(SLIDE, { x: node.x + AWAY }, OPTION.BACK_OUT)
      .call(() => {
        this.bUiIn = true;
      })
      .start();
  }
  /** Makes way for a walk. The button that leads back stays. */
  close() {
    this.bUiIn = false;
    for (const [node, away] of this.sliding) tween(node, true).to(SLIDE, away, OPTION.BACK_IN).start();
  }
}
