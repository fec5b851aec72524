import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { Mathf } from '../../../core/tools/Mathf';
import { Animator, type AnimatorLayer, AnimatorState } from '../../../platform';
import { JUMP_FADE_SECONDS, LOOP_FADE_SHARE } from '../fades';
import { TimelineTools } from '../TimelineTools';
import { TimelineClip } from './TimelineClip';
import { type ClipInfo, TrackBase } from './TrackBase';

/** Plays animation files on the animator of its node, which stands still until the first clip starts. */
export class AnimationTrack extends TrackBase {
  declare clips: readonly AnimationClip[];
  /** The layer that the track has taken over, and its previous setting. */
  private borrowed: { readonly layer: AnimatorLayer; readonly playOnWake: boolean } | null = null;

  get animator(): Animator | null {
    return this.bindObject instanceof Animator ? this.bindObject : null;
  }
  override getClipInfo(): ClipInfo {
    return { makeClip: (data) => new AnimationClip(this, data), clipList: this.data.clipList };
  }

  override reset() {
    this.giveLayerBack();
    const node = this.findOwner('AnimationTrack: 缺少Animator! owner:');
    const animator = node?.getOrAddComponent(Animator) ?? null;
    this.genericBinding(animator);
    if (animator) this.takeOver(animator);
    super.reset();
  }
  private takeOver(animator: Animator) {
    animator.speed = 0;
    const layer = animator.layers[0] ?? animator.addLayer('default');
    this.borrowed = { layer, playOnWake: layer.playOnWake };
    layer.playOnWake = false;
  }
  private giveLayerBack() {
    if (this.borrowed) this.borrowed.layer.playOnWake = this.borrowed.playOnWake;
    this.borrowed = null;
  }

  /** For how many seconds an earlier clip overlaps this one. */
  getCrossTime(clip: TimelineClip): number {
    const earlier = this.clips.find(({ start, end }) => start < clip.start && end > clip.start);
    return earlier ? earlier.end - clip.start : 0;
  }

  override dispose() {
    this.giveLayerBack();
    super.dispose();
  }
}

/** After the clip's end the animator continues its animation, until another clip takes over. */
export class AnimationClip extends TimelineClip<AnimationTrack> {
  /** The name of its state in the animator; empty while there is nothing to play. */
  animName = '';

  private get normalizedTime(): number {
    const { data, director } = this.track;
    return Mathf.clamp01(data.inClipMode ? this.clipElapsedTime / this.duration : director.elapsedTime / this.end);
  }

  protected override onStart(crossFade: boolean) {
    const { animator } = this.track;
    const { assetPath, timeScale = 1 } = this.data;
    if (!animator) return Logger.error('AnimationClip：缺少Animator.');
    if (!assetPath) return Logger.error('AnimationClip：缺少AnimationClip.');
    this.animName = this.prepareState(animator, assetPath);
    if (!this.animName) return;
    animator.speed = timeScale;
    if (crossFade) this.onJumpTo(true);
    else this.playFromNow(this.track.getCrossTime(this));
  }
  /** Returns the name of the state that plays the file, or an empty text if the file has not loaded. */
  private prepareState(animator: Animator, url: string): string {
    const name = TimelineTools.getFileNameWithoutExt(url);
    const layer = animator.layers[0];
    if (layer?.getState(name)) return name;
    const animation = mgrRes.tryLoadRes(url, RES_TYPE.ANIMATIONCLIP);
    if (!animation) {
      Logger.error('AnimationClip：未加载AnimationClip.', url);
      return '';
    }
    layer?.addState(new AnimatorState(name, animation));
    return name;
  }

  protected override onLoopStart() {
    this.playFromNow(LOOP_FADE_SHARE * this.duration);
  }
  protected override onJumpTo(crossFade: boolean) {
    this.playFromNow(crossFade ? Math.min(JUMP_FADE_SECONDS, LOOP_FADE_SHARE * this.duration) : 0);
  }
  /** Catches up with the film, for a node that was switched off meanwhile. */
  animToNormalizedTime() {
    this.playFromNow(0);
  }

  private playFromNow(fadeSeconds: number) {
    const { animator } = this.track;
    if (!animator || !this.animName) return;
    if (fadeSeconds > 0) animator.crossFade(this.animName, fadeSeconds, 0, this.normalizedTime);
    else animator.play(this.animName, 0, this.normalizedTime);
  }
}
