import type { SpineId } from '../../../../contracts/rows';
import type { XY } from '../../../../platform';
import { SpineNode } from '../../../../ui/spine/SpineNode';
import { DouFuNode } from './DouFuNode';
import { CAKE } from './measures';

/** What a cake does, and the animations of its figure. */
const MOTIONS = {
  idle: 'idle',
  /** The cake has arrived from that side. */
  rightIn: 'come2',
  leftIn: 'come1',
  down: 'jump3',
  rightHit: 'fly2',
  leftHit: 'fly1',
  /** A dancer stands near that edge. */
  rightDown: 'foot1',
  leftDown: 'foot2',
} as const;
type CakeMotion = keyof typeof MOTIONS;

/** A cake of the tower. */
export class DouFu extends DouFuNode {
  /** Whether the cake reached the middle while the dancer was in the air. */
  isCool = false;
  isScored = false;
  private readonly spine: SpineNode;
  /** A partner who waits on the cake. */
  private otherGirl: SpineNode | null = null;

  constructor(spineId: SpineId) {
    super(CAKE.width, CAKE.height);
    this.spine = this.addChild(new SpineNode(spineId));
    this.spine.pos(this.pivotX, this.pivotY);
    this.act('idle');
  }

  act(motion: CakeMotion) {
    this.spine.play(MOTIONS[motion], false);
  }

  addGirl(spineId: SpineId, offsetX: number) {
    this.removeGirl();
    this.otherGirl = this.addChild(new SpineNode(spineId));
    this.otherGirl.pos(this.pivotX + offsetX, 0);
    this.otherGirl.play('idle');
  }
  hasGirl() {
    return this.otherGirl !== null;
  }
  removeGirl() {
    this.otherGirl?.dispose();
    this.otherGirl = null;
  }
  /** Where a dancer stands on the cake, as a point of the stage. */
  getGirlPos(): XY {
    return (this.otherGirl ?? this).localToGlobal({ x: 0, y: 0 });
  }
}
