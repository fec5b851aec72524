import type { SpineId } from '../../../../contracts/rows';
import { tween } from '../../../../core/motion/tween';
import type { XY } from '../../../../platform';
import type { ValueOf } from '../../../../tables/types';
import { SpineNode } from '../../../../ui/spine/SpineNode';

/** How a dancer stands. Two can dance together, one on the other's shoulders. */
export const POSE = { single: 0, handstand: 1, onTop: 2, below: 3 } as const;
export type Pose = ValueOf<typeof POSE>;

/** How many seconds a dancer takes to move to her place. */
const MOVES = 0.2;
/** How high a dancer stands on the other's shoulders. */
const UP_OFFSET = -100;

/** A jump: its animations in order, of which the last one repeats, and the pose that it ends in. */
interface Jump {
  readonly animations: readonly string[];
  readonly to?: 'origin' | 'top';
}
const jump = (animations: string, to?: Jump['to']): Jump => ({ animations: animations.split(' '), to });

/** The jumps into each pose, by the pose before: single, handstand, on top, below. */
const INTO_TOGETHER = [
  jump('jump1 jump6 jump9'),
  jump('jump8 jump9'),
  jump('jump12 jump13', 'top'),
  jump('jump1 jump5', 'top'),
];
const JUMPS: Readonly<Record<Pose, readonly Jump[]>> = {
  [POSE.single]: [
    jump('jump1 jump5'),
    jump('jump8 jump5'),
    jump('jump8 jump5', 'origin'),
    jump('jump1 jump5', 'origin'),
  ],
  [POSE.handstand]: [
    jump('jump1 jump6 jump9'),
    jump('jump8 jump9'),
    jump('jump8 jump5', 'origin'),
    jump('jump12 jump5', 'origin'),
  ],
  [POSE.onTop]: INTO_TOGETHER,
  [POSE.below]: INTO_TOGETHER,
};

/** One dancer. */
export class DouFuRole extends SpineNode {
  private state: Pose = POSE.single;
  /** The pose before the last jump. */
  private lastState: Pose = POSE.single;
  private isJumping = false;
  private lastAnim = '';

  constructor(
    spineId: SpineId,
    /** The dancer's place in the pair. */
    private origin: XY,
  ) {
    super(spineId);
    this.pos(origin.x, origin.y);
  }
  /** Gives the dancer another place. Her next motion leads there. */
  setOrigin(origin: XY) {
    this.origin = origin;
  }

  setNextState(pose: Pose) {
    this.lastState = this.state;
    this.state = pose;
  }

  idle() {
    this.isJumping = false;
    this.playAnim(this.state === POSE.single ? 'idle' : 'idle3', true);
    if (this.state === POSE.onTop) this.moveTo({ x: 0, y: UP_OFFSET });
    else if (this.state === POSE.below) this.moveTo({ x: 0, y: this.origin.y });
    else this.moveTo(this.origin);
  }
  /** Returns false while the dancer is in the air. */
  jump(): boolean {
    if (this.isJumping) return false;
    this.isJumping = true;
    const { animations, to } = JUMPS[this.state][this.lastState]!;
    this.playAnew(...animations);
    if (to) this.moveTo(to === 'top' ? { x: this.origin.x, y: UP_OFFSET } : this.origin);
    this.lastState = this.state;
    return true;
  }
  /** The dancer lands. Near an edge this has its own animation. */
  down(animation?: string) {
    this.isJumping = false;
    if (animation) {
      this.playAnew(animation, 'idle');
      this.moveTo(this.origin);
    } else if (this.state === POSE.single) this.playAnew('jump3', 'idle');
    else if (this.state === POSE.handstand) this.playAnew('jump7', 'idle3');
    else this.lastAnim = '';
  }
  leftDown() {
    this.down('foot1');
  }
  rightDown() {
    this.down('foot2');
  }
  leftHit() {
    this.playAnim('fly1', false);
  }
  rightHit() {
    this.playAnim('fly2', false);
  }

  /** Does not restart an animation that already plays. */
  private playAnim(animation: string, loop: boolean) {
    if (animation === this.lastAnim) return;
    this.lastAnim = animation;
    this.play(animation, loop);
  }
  private playAnew(...animations: string[]) {
    this.lastAnim = '';
    this.playAnims(...animations);
  }
  private moveTo({ x, y }: XY) {
    tween<SpineNode>(this).to(MOVES, { x, y }).start();
  }
}
