/*
 * Shows the quest with its progress one step back, then lets the bar grow to the real count once
 * the panel is open.
 */
import { withNodes } from '../../../ui/base/withNodes';
import { playLanding } from '../../../ui/effects/entrances';
import { FULL_PROGRESS } from './mgrRoleHouseSpecialEvent';
import { SpecialEventPage } from './SpecialEventPage';

const NODES = { cc_spriteFinished: 'Sprite' } as const;

/** Shown when a special quest is done: the bar grows, and a stamp comes down. */
export class PanelRoleHouseSpecialEventResult extends withNodes(SpecialEventPage<null>, NODES) {
  override buildUi() {
    this.spriteFinished.visible = false;
    this.showQuest();
    // With a progress of 2 the bar starts at 1; zero is the lower limit.
    this.showProgress(Math.max(0, this.progress - 1));
  }
  override onOpenComplete() {
    super.onOpenComplete();
    const { progress, spriteFinished } = this;
    // The count in the label changes when the bar has arrived.
    this.barMask.progressTo(progress / FULL_PROGRESS, () => this.showProgress(progress));
    spriteFinished.visible = true;
    playLanding(spriteFinished, 2);
  }
}
