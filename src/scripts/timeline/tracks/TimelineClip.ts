import type { ValueOf } from '../../../tables/types';
import type { ClipData } from '../TimelineAsset';
import { TimelineTools } from '../TimelineTools';
import type { TrackBase } from './TrackBase';

const CLIP_STATE = { idle: 0, running: 1, disposed: 2 } as const;

/** A period of time on a track. It runs whenever the film's time is inside it, so also after a loop or a jump back. */
export class TimelineClip<Track extends TrackBase = TrackBase> {
  state: ValueOf<typeof CLIP_STATE> = CLIP_STATE.idle;
  /** Seconds since its start, at the last update. */
  clipElapsedTime = 0;

  constructor(
    readonly track: Track,
    readonly data: ClipData,
  ) {}

  get start() {
    return this.data.start;
  }
  get end() {
    return this.data.end;
  }
  get duration() {
    return this.end - this.start;
  }
  get isUpdating() {
    return this.state === CLIP_STATE.running;
  }

  update(time: number, hasJumped: boolean, crossFade: boolean) {
    if (this.state === CLIP_STATE.idle) this.tryStart(time, crossFade);
    else if (this.isUpdating) this.tryUpdate(time, hasJumped, crossFade);
  }
  private tryStart(time: number, crossFade: boolean) {
    if (time < this.start || time >= this.end) return;
    this.clipElapsedTime = time - this.start;
    this.state = CLIP_STATE.running;
    TimelineTools.debugLog('start', this.track.name);
    this.onStart(crossFade);
  }
  private tryUpdate(time: number, hasJumped: boolean, crossFade: boolean) {
    this.clipElapsedTime = time - this.start;
    if (time >= this.end) return this.stop();
    if (hasJumped) this.onJumpTo(crossFade);
    this.onUpdate();
  }

  /** Runs when the film has gone back to this time, the start of its loop. */
  loopStart(time: number) {
    if (!this.isUpdating) return;
    if (time < this.start) return this.stop();
    this.clipElapsedTime = time - this.start;
    this.onLoopStart();
  }
  stop() {
    if (!this.isUpdating) return;
    this.state = CLIP_STATE.idle;
    TimelineTools.debugLog('end', this.track.name);
    this.onEnd();
  }
  dispose() {
    this.state = CLIP_STATE.disposed;
  }

  /** Resets what the clip controls. Nodes may have been replaced since the last time. */
  onReset() {}
  protected onStart(_crossFade: boolean) {}
  protected onUpdate() {}
  protected onEnd() {}
  protected onLoopStart() {}
  protected onJumpTo(_crossFade: boolean) {}
}
