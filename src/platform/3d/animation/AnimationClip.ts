import type { Track } from '../../files3d/format';
import { Resource } from '../../Resource';

/**
 * An animation file (".lani"). It moves the nodes that it names below the animator's node; missing ones are ignored.
 */
export class AnimationClip extends Resource {
  /** @internal */
  constructor(
    /** Seconds. */
    readonly duration: number,
    /** Belongs to the clip: a change affects everyone who plays it. */
    public looping: boolean,
    /** @internal */
    readonly tracks: readonly Track[],
  ) {
    super();
  }
  /** The same movement of only this node and what is below it, again and again. */
  ofLimb(name: string): AnimationClip {
    const tracks = this.tracks.filter(({ path }) => path.includes(name));
    return new AnimationClip(this.duration, true, tracks);
  }
}
