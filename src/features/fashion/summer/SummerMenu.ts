import { OPTION, PROP, tween } from '../../../core/motion/tween';
import type { Sprite } from '../../../platform';
import { LevelBoards } from './LevelBoards';
import type { PanelSummerParkour } from './PanelSummerParkour';

/** How far from its place a node waits, and how many seconds it takes to slide in or out. */
const AWAY = 500;
const SLIDE = 0.3;
const HOME = { x: 0, y: 0, ...PROP.SCALE1 };

/** The menu around the doll before a walk: the stage, the fairy's chips, and the boards with the player's levels. */
export class SummerMenu {
  /** Whether the menu is open. It accepts taps until a walk starts. */
  bUiIn = false;
  readonly levelBoards: LevelBoards;
  /** The nodes that slide in and out, each with the place where it waits. */
  private readonly sliding: readonly (readonly [node: Sprite, away: Partial<typeof HOME>])[];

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
    this.levelBoards = new LevelBoards(panel);
  }

  open() {
    for (const [node] of this.sliding) tween(node, true).to(SLIDE, HOME, OPTION.BACK_OUT).start();
    const { node } = this.panel.buttonClose;
    tween(node)
      .to(SLIDE, { x: node.x + AWAY }, OPTION.BACK_OUT)
      .call(() => {
        this.bUiIn = true;
      })
      .start();
  }
  /** Closes the menu for a walk. The back button stays. */
  close() {
    this.bUiIn = false;
    for (const [node, away] of this.sliding) tween(node, true).to(SLIDE, away, OPTION.BACK_IN).start();
  }
}
