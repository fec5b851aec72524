import type { SpineId, SpineRow } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { allTemplets, getTemplet } from '../../core/load/templets';
import { db } from '../../data/tables/db';
import type { Armature, Templet } from '../../platform';
import { SpriteBase2D } from '../base/SpriteBase2D';
import { FigurePlayer } from './FigurePlayer';

/** A pooled figure, created from its row. Its node is the figure itself. */
export class Spine extends SpriteBase2D {
  /** The skeleton files that have been read, by their paths. */
  static readonly allTemplets: Readonly<Record<string, Templet>> = allTemplets;

  override readonly resourceType = RES_TYPE.BUFFER;
  declare resNode: Armature;
  private readonly spineDb: SpineRow | undefined;
  private player: FigurePlayer | null = null;

  constructor(id: SpineId) {
    super();
    this.spineDb = db.get_spine_db(id);
    this.resourceName = this.spineDb?.skeletonData ?? '';
  }

  /** Reads the file for all figures that play it. `done` runs even if that fails. */
  static preload(file: string, done: Done) {
    getTemplet(file, () => done());
  }

  override create(loaded: (success: boolean) => void = () => {}) {
    if (this.isLoaded || this.isLoading) return loaded(false);
    if (!this.resourceName) {
      Logger.error("Spine.create: can't find resourceName.");
      return loaded(false);
    }
    this._isLoading = true;
    getTemplet(this.resourceName, (templet) => this.onResLoaded(templet, loaded));
  }
  protected override onResourceLoaded(templet: Templet) {
    this.resNode = templet.buildArmature(this.spineDb!.aniMode);
    this.player = new FigurePlayer(this.resNode);
    this.startRow();
  }
  /** Gives the figure the scale, speed, skin and first animation of its row. */
  private startRow() {
    const { scaleX, scaleY, timeScale, skin, anim } = this.spineDb!;
    this.resNode.showSkin(skin);
    Object.assign(this.resNode, { scaleX, scaleY, alpha: 1, playbackRate: timeScale });
    if (anim) this.playDefaultAnim();
  }

  reuse() {
    if (this.isLoaded) this.startRow();
    else this.tryCreate();
    this.show();
  }
  unuse() {
    this.clearDelayCalls();
    if (!this.callable) return;
    this.clearAllListener();
    this.stop();
    this.hide();
    this.removeFromParent();
    this.clearTween();
  }

  private withPlayer(call: (player: FigurePlayer) => void) {
    this.callIfLoaded(() => call(this.player!));
  }
  /** Plays an animation from its start. It repeats unless `loop` is false. */
  play(animation: string, loop = true) {
    this.withPlayer((player) => player.play(animation, loop));
  }
  playDefaultAnim() {
    this.play(this.spineDb?.anim ?? '', this.spineDb?.loop);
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
    return this.resNode;
  }
  get curAnimName() {
    return this.player?.curAnimName ?? null;
  }
}
