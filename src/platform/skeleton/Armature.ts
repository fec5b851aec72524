import { Sprite } from '../2d/Sprite';
import { guarded, loop } from '../loop';
import type { Texture } from '../pictures/textures';
import { Container, Sprite as PixiSprite } from '../pixi';
import { type Animation, type DrawnSlot, type Figure, NO_PLACE, type Pose, TOLERANCE } from './Figure';

/** The pictures of a figure, by the names that its file gives them. */
export type FigurePictures = Readonly<Record<string, Texture | null>>;

/** Figures on the stage, oldest first. */
const live = new Set<Armature>();
loop.on('skeletons', () => {
  for (const armature of [...live]) guarded(() => armature.advance(loop.delta / 1000));
});

/**
 * A piece of a figure. Dozens of them change in a frame, so it writes only what differs from the last pose. It sets its
 * whole matrix at once: PixiJS would take it apart and put it together again.
 */
class Piece extends PixiSprite {
  private shown: DrawnSlot = { slot: -1, image: null, place: NO_PLACE, tint: 0xffffff, alpha: 1 };

  constructor() {
    super({ anchor: 0.5, visible: false });
  }
  show(next: DrawnSlot, pictures: FigurePictures) {
    const { shown } = this;
    if (next === shown) return;
    this.shown = next;
    if (next.image !== shown.image) {
      const texture = next.image === null ? null : pictures[next.image];
      this.visible = !!texture;
      if (texture) this.texture = texture.pixi;
    }
    if (next.tint !== shown.tint) this.tint = next.tint;
    if (next.alpha !== shown.alpha) this.alpha = next.alpha;
    this._onUpdate();
  }
  override updateLocalTransform() {
    const { a, b, c, d, tx, ty } = this.shown.place;
    this.localTransform.set(a, b, c, d, tx, ty);
  }
}

/** A playing figure. Sends `COMPLETE` at the end of every pass; without `loop`, `STOPPED` follows. */
export class Armature extends Sprite {
  playbackRate = 1;
  /** How many poses per second are calculated and kept. */
  cacheRate = 30;

  readonly #figure: Figure;
  readonly #pictures: FigurePictures;
  readonly #hasOwnSkin: boolean;
  readonly #pieces: readonly Piece[];
  readonly #drawing = new Container();
  #skin: string;
  #animation: Animation | null = null;
  #time = 0;
  #isPlaying = false;
  #isLooping = false;
  /** Counts the calls of `play`, to find out whether an event's listener made one. */
  #plays = 0;
  #pose: Pose;

  /** @internal */
  constructor(figure: Figure, pictures: FigurePictures, hasOwnSkin: boolean) {
    super();
    this.#figure = figure;
    this.#pictures = pictures;
    this.#hasOwnSkin = hasOwnSkin;
    for (const picture of Object.values(pictures)) picture?.addReference();
    this.#pieces = Array.from({ length: figure.slotCount }, () => new Piece());
    this.#drawing.addChild(...this.#pieces);
    this.addView(this.#drawing);
    this.#skin = Object.keys(figure.skins)[0]!;
    this.#pose = figure.pose(null, 0);
    this.#draw();
  }

  /** The names of the animations, in the order of their indexes. */
  get animNames(): readonly string[] {
    return this.#figure.animations.map(({ name }) => name);
  }
  /** The length of an animation, in seconds. */
  animDuration(index: number): number {
    return this.#figure.animations[index]?.duration ?? 0;
  }

  /**
   * Plays an animation, whose first pose appears at once. An unknown name changes nothing, and with `restart` false a
   * running animation continues.
   */
  play(animation: string | number, loop: boolean, restart = true): void {
    const { animations } = this.#figure;
    const next =
      typeof animation === 'number' ? animations[animation] : animations.find(({ name }) => name === animation);
    if (!next) return;
    this.#isLooping = loop;
    if (!restart && this.#isPlaying && next === this.#animation) return;
    this.#plays += 1;
    this.#animation = next;
    this.#time = 0;
    this.#isPlaying = true;
    this.#showFrame();
  }
  /** Stops playing, keeps the pose and sends no event. */
  stop(): void {
    this.#isPlaying = false;
  }
  /**
   * Stops at one of the animation's poses, counted from 0 at `cacheRate`. An index beyond the last pose shows the last
   * one.
   */
  standAt(index: number): void {
    if (!this.#animation) return;
    this.stop();
    this.#time = Math.min(Math.max(0, index / this.cacheRate), this.#animation.duration);
    this.#showFrame();
  }

  protected override onEnable() {
    live.add(this);
  }
  protected override onDisable() {
    live.delete(this);
  }
  /** @internal */
  advance(seconds: number): void {
    if (!this.#animation || !this.#isPlaying) return;
    const { duration } = this.#animation;
    this.#time += seconds * this.playbackRate;
    const isAtEnd = this.#time >= duration - TOLERANCE;
    if (isAtEnd) this.#time = this.#isLooping ? Math.max(0, this.#time - duration) % duration : duration;
    this.#isPlaying = this.#isLooping || !isAtEnd;
    this.#showFrame();
    if (!isAtEnd) return;
    const plays = this.#plays;
    this.event('COMPLETE');
    if (!this.#isPlaying && plays === this.#plays) this.event('STOPPED');
  }

  /** The current pose and how many there are, at `cacheRate`. @internal */
  get frame(): { readonly index: number; readonly total: number } {
    if (!this.#animation) return { index: 0, total: 0 };
    const total = this.#figure.frameCount(this.#animation, this.cacheRate);
    const isLast = this.#time >= this.#animation.duration;
    return { index: isLast ? total - 1 : Math.floor(this.#time * this.cacheRate + TOLERANCE), total };
  }
  #showFrame() {
    if (!this.#animation) return;
    const pose = this.#figure.frame(this.#animation, this.cacheRate, this.frame.index);
    if (pose === this.#pose) return;
    this.#pose = pose;
    this.#draw();
  }

  showSkin(name: string): void {
    if (!this.#hasOwnSkin || name === this.#skin || !this.#figure.skins[name]) return;
    this.#skin = name;
    this.#draw();
  }

  #draw() {
    if (this.destroyed) return;
    const { children } = this.#drawing;
    let order = 0;
    for (const drawn of this.#figure.look(this.#pose, this.#skin)) {
      const piece = this.#pieces[drawn.slot]!;
      if (children[order] !== piece) this.#drawing.addChildAt(piece, order);
      piece.show(drawn, this.#pictures);
      order += 1;
    }
  }

  getBone(name: string): SkeletonBone | null {
    const index = this.#figure.boneIndex(name);
    if (index < 0) return null;
    const current = () => this.#pose.bones[index]!;
    return {
      get resultMatrix() {
        return current();
      },
    };
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    super.destroy(destroyChildren);
    for (const picture of Object.values(this.#pictures)) picture?.removeReference();
  }
}

export interface SkeletonBone {
  /** Position and direction in the figure's own space, in this frame: (a, b) is the x axis, (tx, ty) the origin. */
  readonly resultMatrix: { readonly a: number; readonly b: number; readonly tx: number; readonly ty: number };
}
