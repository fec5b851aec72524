import { Logger } from '../../../core/Logger';
import { Animator, type Sprite3D } from '../../../platform';
import type { PlayableDirector } from '../PlayableDirector';
import type { ClipData, TrackData } from '../TimelineAsset';
import type { TimelineClip } from './TimelineClip';

export type Binding = Sprite3D | Animator;

export interface ClipInfo {
  readonly makeClip: (data: ClipData) => TimelineClip;
  readonly clipList: readonly ClipData[];
}

/** A row of clips of one kind, and the thing that they control. */
export abstract class TrackBase {
  clips: readonly TimelineClip[] = [];
  bindObject: Binding | null = null;

  constructor(
    readonly director: PlayableDirector,
    readonly data: TrackData,
  ) {}

  get name() {
    return this.data.name;
  }
  /** The node that it controls; an animator counts as its node. */
  get node(): Sprite3D | null {
    return this.bindObject instanceof Animator ? this.bindObject.owner : this.bindObject;
  }

  /** Returns the track's own kind of clip, and the data of its clips. */
  abstract getClipInfo(): ClipInfo;
  createClip() {
    const { makeClip, clipList } = this.getClipInfo();
    this.clips = clipList.map(makeClip);
  }

  genericBinding(object: Binding | null) {
    this.bindObject = object;
  }
  /** Finds the node in the track's data, and logs the complaint if there is none. */
  protected findOwner(complaint: string): Sprite3D | null {
    const node = this.director.findChildPath(this.data.owner);
    if (!node) Logger.error(complaint, this.data.owner);
    return node;
  }

  reset() {
    for (const clip of this.clips) clip.onReset();
  }
  update(time: number, hasJumped = false, crossFade = false) {
    // After a jump back, a later clip must release what they share before an earlier one takes it.
    if (hasJumped) for (const clip of this.clips) if (time < clip.start) clip.stop();
    for (const clip of this.clips) clip.update(time, hasJumped, crossFade);
  }
  loopStart(time: number) {
    for (const clip of this.clips) clip.loopStart(time);
  }
  stop() {
    for (const clip of this.clips) clip.stop();
  }
  dispose() {
    for (const clip of this.clips) clip.dispose();
    this.clips = [];
    this.bindObject = null;
  }
}
