import { stage, timer } from '../../../../platform';
import type { Spot } from '../../../../scripts/guide/houseFinger';
import type { RoleHouseStageRow } from '../../../../tables/role-house';
import type { PanelBase } from '../../../../ui/base/PanelBase';
import { GuideFinger } from '../../../../ui/effects/GuideFinger';
import { HouseCenter } from '../../scene/HouseCenter';
import { HousePartBase } from '../../scene/HousePartBase';
import { lastTapOf } from './hints';

/** Who touches nothing for so many milliseconds may not know how to go on. */
const PATIENCE = 6000;

/**
 * Some stages end when the player taps what she has filled, and only their text says so. If she waits, a finger taps
 * there, whether or not she has put enough into it.
 */
export class LastTap {
  private readonly spot: Spot | null;
  private finger: GuideFinger | null = null;

  constructor(
    private readonly panel: PanelBase,
    row: Readonly<RoleHouseStageRow>,
  ) {
    this.spot = lastTapOf(row);
    if (this.spot) stage.on('mouseup', this, this.onTouch);
  }
  private onTouch() {
    this.finger?.destroy();
    timer.once(PATIENCE, this, this.point);
  }
  private point() {
    if (!this.spot || !this.panel.isInFront) return;
    const [name, x, y] = this.spot;
    const thing = HouseCenter.instance?.findChildByName(name);
    // Its first picture shows it empty.
    const isFilled = thing instanceof HousePartBase && thing.views.spriteList.some((view) => view.spriteIndex > 0);
    if (!isFilled) return;
    this.finger = new GuideFinger();
    thing.addChild(this.finger).pos(thing.pivotX + x, thing.pivotY + y);
  }
  dispose() {
    stage.off('mouseup', this, this.onTouch);
    timer.clearAll(this);
    this.finger?.destroy();
  }
}
