import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { getTemplet, readTemplet } from '../../core/load/templets';
import { clearTween } from '../../core/motion/tween';
import { Sprite, type Templet, timer } from '../../platform';
import { FigurePlayer } from './FigurePlayer';

/** A node with a figure in it. It loads at the end of the frame in which it was created; calls wait until then. */
export class SpineResNode extends Sprite {
  private isLoading = false;
  private waiting: Done[] = [];
  private ownTemplet: Templet | null = null;
  protected player: FigurePlayer | null = null;

  /**
   * With `share` the file is read once for all figures that play it. With `animMode` 0 they also share the frames, and
   * have only one skin.
   */
  constructor(
    readonly resourceName: string,
    readonly animMode: 0 | 1 | 2 = 0,
    private readonly share = true,
  ) {
    super();
    timer.callLater(this, this.create);
  }

  create() {
    if (this.player || this.isLoading || !this.resourceName) return;
    this.isLoading = true;
    const build = (templet: Templet | null) => this.onResLoaded(templet);
    if (this.share) getTemplet(this.resourceName, build);
    else this.ownTemplet = readTemplet(this.resourceName, build);
  }
  private onResLoaded(templet: Templet | null) {
    this.isLoading = false;
    const calls = this.waiting.splice(0);
    if (!templet || this.destroyed) return;
    this.player = new FigurePlayer(this.addChild(templet.buildArmature(this.animMode)));
    this.onFigureBuilt(this.player);
    for (const call of calls) call();
  }
  /** Gives the figure its first look. Subclasses override it. */
  protected onFigureBuilt(player: FigurePlayer) {
    player.armature.showSkin('normal');
  }

  callIfLoaded(call: Done) {
    if (this.player) call();
    else if (!this.destroyed) this.waiting.push(call);
  }
  private withPlayer(call: (player: FigurePlayer) => void) {
    this.callIfLoaded(() => call(this.player!));
  }

  /** Plays an animation from its start. It repeats unless `loop` is false. */
  play(animation: string, loop = true) {
    this.withPlayer((player) => player.play(animation, loop));
  }
  playFirstAnim(loop = true) {
    this.withPlayer((player) => {
      const [first] = this.animNames;
      if (first) player.play(first, loop);
    });
  }
  /** Plays animations one after the other; the last one repeats. */
  playAnims(...animations: string[]) {
    this.withPlayer((player) => player.playAnims(animations));
  }
  stop() {
    this.withPlayer((player) => player.stop());
  }
  setTimeScale(rate: number) {
    this.withPlayer(({ armature }) => {
      armature.playbackRate = rate;
    });
  }
  /** @public For figures that match another one's speed. */
  getTimeScale() {
    return this.player?.armature.playbackRate;
  }
  setSkin(name: string) {
    this.withPlayer(({ armature }) => armature.showSkin(name));
  }
  setCompleteListener(caller: object, listener: Done, once = true) {
    this.withPlayer((player) => player.listen('COMPLETE', caller, listener, once));
  }
  setStopListener(caller: object, listener: Done, once = true) {
    this.withPlayer((player) => player.listen('STOPPED', caller, listener, once));
  }
  clearAllListener() {
    this.withPlayer((player) => player.clearAllListener());
  }

  getSkeleton() {
    return this.player!.armature;
  }
  get animNames(): readonly string[] {
    return this.player?.armature.animNames ?? [];
  }
  get curAnimName() {
    return this.player?.curAnimName ?? null;
  }
  /** @public For figures that go back to what they did before. */
  get lastAnimName() {
    return this.player?.lastAnimName ?? null;
  }
  get isLoop() {
    return this.player?.isLoop ?? false;
  }
  /** The length of an animation in seconds. */
  getAnimDuration(animation: string) {
    const index = this.animNames.indexOf(animation);
    if (index < 0) Logger.warn('getAnimDuration 找不到动画', animation);
    return index < 0 ? 0 : this.getSkeleton().animDuration(index);
  }

  reuse() {
    this.visible = true;
  }
  unuse() {
    this.waiting = [];
    this.player?.clearAllListener();
    this.player?.stop();
    this.removeSelf();
    clearTween(this);
    Object.assign(this, { visible: false, scaleX: 1, scaleY: 1, alpha: 1 });
    if (this.player) this.player.armature.playbackRate = 1;
  }
  dispose() {
    this.destroy();
  }
  override destroy(destroyChildren?: boolean) {
    super.destroy(destroyChildren);
    this.waiting = [];
    this.ownTemplet?.destroy();
  }
}
