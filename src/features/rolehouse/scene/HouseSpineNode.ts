import { SpineResNode } from '../../../ui/spine/SpineResNode';
import { HOUSE_NODE_TYPE, SPINE_ROOT } from '../constants';
import type { FigureRecord } from './NodeRecord';

/** A figure in a house. It knows its animation from the start, even while its file is still loading. */
export class HouseSpineNode extends SpineResNode {
  readonly houseNodeType = HOUSE_NODE_TYPE.SPINE;
  houseNodeUid = 0;
  /** While the figure plays something in between, such as eating: the animation that it returns to. */
  private animBefore: string | null = null;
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
    this.animBefore = null;
    this.asked = { ...this.asked, anim: animation, loop };
    super.play(animation, loop);
  }
  override setTimeScale(rate: number) {
    this.asked = { ...this.asked, speed: rate };
    super.setTimeScale(rate);
  }

  /** What the figure does when it plays nothing in between. */
  get lastingAnim() {
    return this.animBefore ?? this.curAnimName;
  }
  /** The animation that has just begun is only played in between: the figure will return to this one. */
  willReturnTo(animation: string | null) {
    this.animBefore = animation;
  }

  /** The figure as it is saved. Nobody would end what it plays in between when the house opens again. */
  get record(): FigureRecord {
    const res = this.resourceName.replace(SPINE_ROOT, '');
    const { anim, loop, speed } = this.player
      ? { anim: this.curAnimName, loop: this.isLoop, speed: this.player.armature.playbackRate }
      : this.asked;
    return { res, anim: this.animBefore ?? anim, loop: loop || !!this.animBefore, speed };
  }
}
