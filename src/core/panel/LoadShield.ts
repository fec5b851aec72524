import type { Done } from '../../contracts/shared';
import { timer } from '../../platform';
import { registry } from '../registry';
import { TapShield } from './TapShield';

/** Milliseconds between two checks whether the player must be shown that something is loading. */
const MOMENT = 300;

/**
 * Blocks taps while a panel loads. After a moment it shows that something is loading, unless there is a loading screen.
 */
export class LoadShield extends TapShield {
  private endWait = () => {};

  /** `giveUp` runs if the player does not want to wait any longer. Without it she must wait. */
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
