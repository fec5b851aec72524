import type { Done } from '../../contracts/shared';
import type { Armature } from '../../platform';

/** Plays the animations of a figure, one or several in turn, and remembers them. */
export class FigurePlayer {
  curAnimName: string | null = null;
  lastAnimName: string | null = null;
  isLoop = false;
  /** The animations that are still to be played. */
  private playList: string[] = [];

  constructor(readonly armature: Armature) {}

  /** Plays an animation from its start, even if it is already playing. */
  play(name: string, loop: boolean) {
    this.playList = [];
    this.start(name, loop);
  }
  private start(name: string, loop: boolean) {
    this.remember(name);
    this.isLoop = loop;
    this.armature.play(name, loop);
  }
  /** Plays animations one after the other; the last one repeats. */
  playAnims(names: readonly string[]) {
    const [first, ...rest] = names;
    if (first === undefined) return;
    this.playList = rest;
    this.armature.on('STOPPED', this, this.playNext);
    this.start(first, rest.length === 0);
  }
  private playNext() {
    const next = this.playList.shift();
    if (next !== undefined) this.start(next, this.playList.length === 0);
  }
  stop() {
    this.remember(null);
    this.playList = [];
    this.armature.stop();
  }
  private remember(name: string | null) {
    if (this.curAnimName) this.lastAnimName = this.curAnimName;
    this.curAnimName = name;
  }

  listen(event: 'COMPLETE' | 'STOPPED', caller: object, listener: Done, once: boolean) {
    if (once) this.armature.once(event, caller, listener);
    else this.armature.on(event, caller, listener);
  }
  /** Removes all listeners, and drops the animations that are still to be played. */
  clearAllListener() {
    this.playList = [];
    this.armature.offAll('COMPLETE');
    this.armature.offAll('STOPPED');
  }
}
