import { PROP, scaleTo, tween } from '../../../core/motion/tween';
import { withNodes } from '../../../ui/base/withNodes';
import { FULL_PROGRESS } from './mgrRoleHouseSpecialEvent';
import { SpecialEventPage } from './SpecialEventPage';

const STAMP = { from: 2, rebound: 1.3, fall: 0.3, bounce: 0.1 };

const NODES = { cc_spriteFinished: 'Sprite' } as const;

/** Shown when a special quest is done: the bar grows, and a stamp comes down. */
export class PanelRoleHouseSpecialEventResult extends withNodes(SpecialEventPage<null>, NODES) {
  override buildUi() {
    this.spriteFinished.visible = false;
    this.showQuest();
    this.showProgress(Math.max(0, this.progress - 1));
  }
  override onOpenComplete() {
    super.onOpenComplete();
    const { progress, spriteFinished } = this;
    this.barMask.progressTo(progress / FULL_PROGRESS, () => this.showProgress(progress));
    spriteFinished.visible = true;
    Object.assign(spriteFinished, scaleTo(STAMP.from));
    tween(spriteFinished)
      .to(STAMP.fall, PROP.SCALE1)
      .to(STAMP.bounce, scaleTo(STAMP.rebound))
      .to(STAMP.bounce, PROP.SCALE1)
      .start();
  }
}
