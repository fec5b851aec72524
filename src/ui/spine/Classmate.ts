import type { SpineId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { clearTween, PROP, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite } from '../../platform';
import { ViewBase } from '../base/ViewBase';
import { withNodes } from '../base/withNodes';
import { growIn, shrinkOut } from '../effects/entrances';
import { addClickEvent } from '../helper/taps';
import { pinToBone } from './pinToBone';
import { SpineNode } from './SpineNode';

/** Which way the student looks: to the right or to the left. */
export type Facing = 1 | -1;

const POP = 0.3;
/** Whoever comes to the front of a line is lower and larger. */
const IN_FRONT = { y: 80, ...PROP.SCALE1_2 };

const NODES = {
  cc_bg: 'Sprite',
  cc_nodeSpine: 'Sprite',
  cc_nodeTalkLeft: 'Sprite',
  cc_nodeTalkRight: 'Sprite',
  cc_labelTalkLeft: 'Label',
  cc_labelTalkRight: 'Label',
} as const;

interface Who {
  readonly roleId: string | number;
}

/** A student as a 2D figure, who walks, rests and talks. Each lesson has a subclass with its own actions. */
export abstract class Classmate<Context extends Who> extends withNodes(ViewBase, NODES)<Context> {
  /** The figure's size. */
  protected abstract readonly figureScale: number;
  protected figure: SpineNode | null = null;
  protected facing: Facing = 1;
  private isTalking = false;
  /**
   * Counts the student's words and silences. Words that still wait for their turn are dropped when the next ones come.
   */
  private speech = 0;
  /** What the student does every few seconds, until there is something else to do. */
  private pastime: Done | null = null;

  getRoleId(): Context['roleId'] {
    return this.context.roleId;
  }
  protected abstract onTap(): void;
  /** The sign beside a student who comes for an ad. */
  protected get adSign(): Sprite | null {
    return null;
  }

  override onCreateComplete() {
    for (const bubble of [this.nodeTalkLeft, this.nodeTalkRight]) bubble.visible = false;
    // Whoever calls out to be chosen can also be chosen by a tap on her words.
    const words = [this.labelTalkLeft.parent, this.labelTalkRight.parent];
    for (const node of [this.bg, ...words]) if (node) addClickEvent(node, () => this.onTap());
  }
  protected showFigure(spineId: SpineId) {
    this.figure = this.nodeSpine.addChild(new SpineNode(spineId));
    this.setFlip(this.facing);
  }

  playAnim(name: string, loop = true) {
    this.callIfLoaded(() => this.figure?.play(name, loop));
  }
  getCurAnimName() {
    return this.figure?.curAnimName ?? null;
  }
  setFlip(facing: Facing) {
    this.facing = facing;
    this.callIfLoaded(() => {
      if (this.figure) Object.assign(this.figure, { scaleX: this.figureScale * facing, scaleY: this.figureScale });
      if (this.adSign) this.adSign.x = -facing * Math.abs(this.adSign.x);
    });
  }

  /** Does something from time to time, with this many seconds in between, instead of what she did before. */
  protected passTime(seconds: number, act: Done) {
    this.stopAnimTween();
    this.pastime = act;
    act.call(this);
    this.schedule(seconds, act);
  }
  stopAnimTween() {
    if (this.pastime) this.unschedule(this.pastime);
    this.pastime = null;
  }
  /** Walks to another place. `place` may hold other values that change on the way. */
  protected walkTo(place: Partial<Sprite>, { seconds = 2, delay = 0, anim = 'walk' }, done: Done = () => {}) {
    this.callIfLoaded(() => {
      this.stopAnimTween();
      this.playAnim(anim);
      tween(this.node, true).delay(delay).to(seconds, place).call(done).start();
    });
  }
  /** Comes out of the line to the front, `x` beside the student's place, and looks to the right there. */
  protected comeForward(x: number, done: Done) {
    this.setFlip(Mathf.sign(x));
    this.walkTo({ x, ...IN_FRONT }, { seconds: 1 }, () => {
      this.setFlip(1);
      this.playAnim('idle');
      done();
    });
  }

  // Speech.

  get isBubbleShown() {
    return this.isTalking;
  }
  private get bubble() {
    return this.facing === 1 ? this.nodeTalkRight : this.nodeTalkLeft;
  }
  /** Says something, on the side where she is looking. */
  protected say(text: string, { fontSize = 18, delay = 0 } = {}, done: Done = () => {}) {
    const speak = () => {
      this.speech += 1;
      this.isTalking = true;
      const label = this.facing === 1 ? this.labelTalkRight : this.labelTalkLeft;
      Object.assign(label, { text, fontSize });
      growIn(this.bubble, { delay, seconds: POP, grown: done });
    };
    this.callIfLoaded(() => {
      if (!this.isTalking) return speak();
      const turn = this.speech + 1;
      this.closeAllBubble(() => this.speech === turn && speak());
    });
  }
  closeAllBubble(done: Done = () => {}) {
    this.callIfLoaded(() => {
      this.speech += 1;
      if (!this.isTalking) return done();
      this.isTalking = false;
      shrinkOut(this.nodeTalkLeft, POP);
      shrinkOut(this.nodeTalkRight, POP, done);
    });
  }

  /**
   * Attaches a picture to a bone of the figure. The picture moves and turns with the bone, whose resting angle is
   * `rest`, but it is not mirrored with the figure.
   */
  protected pin(
    url: string,
    { width, height, bone, rest }: { width: number; height: number; bone: string; rest: number },
  ) {
    const { figure } = this;
    figure?.callIfLoaded(() => {
      const armature = figure.getSkeleton();
      if (!armature.getBone(bone)) return;
      const badge = armature.addChild(new Sprite());
      Object.assign(badge, { width, height, pivotX: width / 2, pivotY: height / 2 });
      badge.loadImage(url);
      pinToBone(armature, bone, badge, rest, () => {
        badge.scaleX = this.facing;
      });
    });
  }

  override dispose() {
    if (this.resNode) for (const node of [this.resNode, this.nodeTalkLeft, this.nodeTalkRight]) clearTween(node);
    super.dispose();
  }
}
