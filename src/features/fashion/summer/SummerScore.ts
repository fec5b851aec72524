import { PROP, tween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import { SlidingNode } from '../../../ui/effects/SlidingNode';
import { mgrSummerParkour } from './mgrSummerParkour';
import type { PanelSummerParkour } from './PanelSummerParkour';

/** How far outside the screen the boxes wait. */
const AWAY = -500;

/** The coins and the charm of a walk, shown at the top of the screen. */
export class SummerScore {
  coinNum = 0;
  charmNum = 0;
  private readonly boxes: readonly SlidingNode[];

  constructor(private readonly panel: PanelSummerParkour) {
    this.boxes = [
      new SlidingNode(panel.spriteCoin, { aside: AWAY }),
      new SlidingNode(panel.spriteCharmNum, { aside: AWAY }),
      new SlidingNode(panel.spriteTitle, { below: AWAY }),
    ];
  }

  /** Starts with the charm of the player's level. */
  open(stageName: string) {
    const { panel } = this;
    const level = db.get_summer_parkour_charm_level_db_map()[mgrSummerParkour.getCharmLevel()];
    this.charmNum = Math.round(level?.charmNum ?? 0);
    panel.labelCoinNum.text = `${this.coinNum}`;
    panel.labelCharmNum.text = `${this.charmNum}`;
    panel.labelCharmNumAdd.text = '';
    panel.labelTitle.text = stageName;
    for (const box of this.boxes) box.slideIn();
  }

  addCoin() {
    this.coinNum += 1;
    this.panel.labelCoinNum.text = `${this.coinNum}`;
  }
  /** Shows the change for a moment, and then the new charm. */
  addCharm(gain: number) {
    this.charmNum += gain;
    const { labelCharmNum, labelCharmNumAdd: change } = this.panel;
    change.text = gain > 0 ? `+${gain}` : `${gain}`;
    change.alpha = 0;
    tween(change, true)
      .to(0.3, PROP.ALPHA1)
      .delay(0.4)
      .call(() => {
        labelCharmNum.text = `${this.charmNum}`;
      })
      .to(0.3, PROP.ALPHA0)
      .start();
  }
}
