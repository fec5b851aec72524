import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import { sprintf } from '../../core/sprintf';
import { host, Sprite, type Texture, timer, type XY } from '../../platform';

/** Plays pictures one after the other, like a flip-book. Pooled. @public For effects that were drawn by hand. */
export class SpriteSheet extends Sprite {
  /** Pictures per second. */
  fps = 30;
  loop = false;
  private textures: (Texture | null)[] = [];
  private curIndex = 0;

  /** Loads the pictures from number `first` to `last`. "%d" in the pattern stands for the number. */
  loadTextures(pattern: string, first: number, last: number) {
    if (first > last) return host.console.error('SpriteSheet size error.');
    this.textures = Array(last - first + 1).fill(null);
    for (const index of this.textures.keys()) {
      mgrRes.loadImage(`${sprintf(pattern, first + index)}`, (texture) => {
        this.textures[index] = texture;
      });
    }
  }

  /**
   * Plays from the first picture. It stops after `duration` seconds, and goes back to its pool `linger` seconds later.
   */
  play(position?: XY | null, duration = 0, linger = 0, parent?: Sprite | null) {
    parent?.addChild(this);
    if (position) this.pos(position.x, position.y);
    this.show(0);
    timer.loop(1000 / this.fps, this, this.advance);
    if (duration) timer.once(duration * 1000, this, this.stopAndPutback, linger);
  }
  private advance() {
    const next = this.curIndex + 1;
    if (next < this.textures.length) this.show(next);
    else if (this.loop) this.show(0);
    else this.stop();
  }
  private show(index: number) {
    this.curIndex = index;
    this.texture = this.textures[index] ?? null;
  }

  /** Stops at the current picture. */
  stop() {
    timer.clear(this, this.advance);
  }
  stopAndPutback(linger = 0) {
    this.stop();
    if (linger) timer.once(linger * 1000, this, this.putBack);
    else this.putBack();
  }
  putBack() {
    _G.poolManager.put(this);
  }

  reuse() {
    this.visible = true;
  }
  unuse() {
    timer.clearAll(this);
    this.removeSelf();
    this.visible = false;
  }
  dispose() {
    this.textures = [];
    this.destroy();
  }
}
