import { mgrSound } from '../../../core/sound/mgrSound';
import { TimelineClip } from './TimelineClip';
import { type ClipInfo, TrackBase } from './TrackBase';

/** After a jump into the middle of a shot, the moment of its sounds is over. */
const LATE = 0.3;

/** The sounds of a film. Each starts with its clip and ends by itself. */
export class SoundTrack extends TrackBase {
  override getClipInfo(): ClipInfo {
    return { makeClip: (data) => new SoundClip(this, data), clipList: this.data.clipList };
  }
}

export class SoundClip extends TimelineClip {
  override onReset() {
    if (this.data.sound) mgrSound.prepare(this.data.sound);
  }
  protected override onStart() {
    if (this.data.sound && this.clipElapsedTime < LATE) mgrSound.playSound(this.data.sound);
  }
}
