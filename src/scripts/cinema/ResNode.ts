import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import type { Step } from '../../core/motion/step';
import type { TweenBuilder } from '../../core/motion/TweenBuilder';
import { clearTween, tween } from '../../core/motion/tween';
import { sprintf } from '../../core/sprintf';
import { Image, Sprite, timer, type XY } from '../../platform';
import { Particle } from '../../render/models/Particle';
import { Spine } from '../../ui/spine/Spine';
import { ResourceType } from './constants';

const BAD_RESOURCE = 'mgrDirector.loadResNode faild! resType=[%s], resId=[%s].';
const DEFAULT_MOTION = 'idle';

type Resource = readonly [kind: number, id1: string, id2?: string];

/** One thing on the stage of a story: a picture, a 2D figure or an effect. Figures and effects come from the pool. */
export class ResNode extends Sprite {
  resType = 0;
  resId1 = '';
  /** The animation of a figure. */
  resId2 = '';
  nodeSprite: Image | null = null;
  spine: Spine | null = null;
  particle: Particle | null = null;
  /** The final angle of the last relative rotation. */
  __rotateBy_targetRotation: number | undefined;

  private readonly tweenList = new Map<number, TweenBuilder<Sprite>>();
  private spineId = '';
  private repeatedMotion: string | null = null;

  set position({ x, y }: XY) {
    this.pos(x, y);
  }

  /** The kind is a `ResourceType`. The kind and both ids may also be given as one list. */
  setRes(kind: number | Resource, id1 = '', id2 = '', loop = false) {
    [this.resType, this.resId1, this.resId2 = ''] = typeof kind === 'number' ? [kind, id1, id2] : kind;
    if (!this.resType || !this.resId1) Logger.warn(sprintf(BAD_RESOURCE, this.resType, this.resId1));
    this.loadRes(loop);
  }

  loadRes(loop: boolean) {
    switch (this.resType) {
      case ResourceType.sprite:
        return this.loadPicture();
      case ResourceType.spine:
        return this.loadFigure(loop);
      case ResourceType.particle:
        return this.loadEffect();
      default:
        Logger.warn('ResNode.setRes, unknown resType:', this.resType);
    }
  }

  private loadPicture() {
    if (!this.nodeSprite) {
      this.unloadRes();
      this.nodeSprite = this.addChild(Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5 }));
    }
    this.nodeSprite.skin = this.resId1;
  }

  private loadFigure(loop: boolean) {
    if (!this.spine || this.spineId !== this.resId1) {
      this.unloadRes();
      this.spineId = this.resId1;
      this.spine = _G.poolManager.get(Spine, this.resId1);
      this.spine.setPosition(0, 0);
      this.spine.setParent(this);
    }
    const motion = this.resId2 || DEFAULT_MOTION;
    // A figure that already repeats this animation continues it, because a restart would make it jerk.
    if (!loop || motion !== this.repeatedMotion) this.spine.play(motion, loop);
    this.repeatedMotion = loop ? motion : null;
  }

  private loadEffect() {
    this.unloadRes();
    this.particle = _G.poolManager.get(Particle, this.resId1);
    this.particle.setParent(_G.effectScene!.root);
    this.particle.followTarget(this, _G.effectCamera);
    this.particle.play();
  }

  unloadRes() {
    this.nodeSprite?.destroy();
    if (this.spine) _G.poolManager.put(this.spine);
    if (this.particle) _G.poolManager.put(this.particle);
    this.nodeSprite = null;
    this.spine = null;
    this.particle = null;
    this.repeatedMotion = null;
  }

  /** Calls back when the figure or the effect has loaded or failed; for everything else at once. */
  waitResourceLoaded(done: Done) {
    if ((this.spine ?? this.particle)?.isLoading) timer.frameOnce(1, this, () => this.waitResourceLoaded(done));
    else done();
  }

  /** Plays an animation once. `stopped` also runs if there is no such figure or animation. */
  tryPlaySpineMov(motion: string, stopped: Done) {
    this.waitResourceLoaded(() => {
      const { spine } = this;
      if (!spine?.isLoaded || !spine.getSkeleton().animNames.includes(motion)) return stopped();
      this.repeatedMotion = null;
      spine.stop();
      spine.setStopListener(this, stopped);
      spine.play(motion, false);
    });
  }

  /** An action with a tag replaces the running one with the same tag. */
  runAction(action: Step, tag?: number) {
    const running = tween<Sprite>(this).then(action);
    if (tag !== undefined) {
      this.stopActionByTag(tag);
      this.tweenList.set(tag, running);
      running.call(() => this.tweenList.delete(tag));
    }
    running.start();
  }
  stopActionByTag(tag: number) {
    this.tweenList.get(tag)?.stop();
    this.tweenList.delete(tag);
  }

  override destroy(destroyChildren?: boolean) {
    clearTween(this);
    this.unloadRes();
    super.destroy(destroyChildren);
  }
}
