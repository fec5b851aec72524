import { SpineResNode } from '../../../ui/spine/SpineResNode';
import { HOUSE_NODE_TYPE, SPINE_ROOT } from '../constants';
import type { FigureRecord } from './NodeRecord';

/** A figure in a house. It knows its animation from the start, even while its file is still loading. */
export class HouseSpineNode extends SpineResNode {
  readonly houseNodeType = HOUSE_NODE_TYPE.SPINE;
  houseNodeUid = 0;
  /** The animation that the figure returns to after one that plays once. */
  animBefore: string | null = null;
  /** What the figure was last told to play. */
  private asked: Omit<FigureRecord, 'res'> = { anim: null, loop: true, speed: 1 };

  /** While the file is loading, this expects that the figure has the animation. */
  canPlay(animation: string) {
    return !this.player || this.animNames.includes(animation);
  }
  override get curAnimName() {
    return this.player ? super.curAnimName : (this.asked.anim ?? null);
  }

  override play(animation: string, loop = true) {
    this.asked = { ...this.asked, anim: animation, loop };
    super.play(animation, loop);
  }
  override setTimeScale(rate: number) {
    this.asked = { ...this.asked, speed: rate };
    super.setTimeScale(rate);
  }

  /** The figure as it is saved. */
  get record(): FigureRecord {
    const res = this.resourceName.replace(SPINE_ROOT, '');
    if (!this.player) return { res, ...this.asked };
    return { res, anim: this.curAnimName, loop: this.isLoop, speed: this.player.armature.playbackRate };
  }
}
