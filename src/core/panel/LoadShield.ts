import type { Done } from '../../contracts/shared';
import { timer } from '../../platform';
import { registry } from '../registry';
import { TapShield } from './TapShield';

/** Milliseconds after which the player should see why nothing answers her, and between two looks whether she does. */
const MOMENT = 300;

/** Keeps taps away while a panel loads, and after a moment shows that something does, unless a loading screen is there. */
export class LoadShield extends TapShield {
  private endWait = () => {};

  /** `giveUp` runs when the player does not want to wait any longer. Without it she has to. */
  constructor(private readonly giveUp: Done | null) {
    super();
    timer.loop(MOMENT, this, this.showSign);
  }
  private showSign() {
    if (registry.mgrPanel.hasLoadingScreen) return;
    timer.clearAll(this);
    this.endWait = registry.beginWait(() => this.giveUp);
  }
  override destroy() {
    timer.clearAll(this);
    this.endWait();
    super.destroy();
  }
}
