import { system } from '#system';
import { Resource } from '../Resource';
import { host } from './host';

/** Files with more bytes than this are music, which is decoded each time it starts. */
const LONGEST_EFFECT = 100_000;
/** The effects that were heard last stay decoded, up to this many seconds of sound. A minute takes 11 MB. */
const SECONDS_KEPT = 60;

/** The decoded effects. The one that was heard last is at the end. */
const decoded = new Map<SoundClip, AudioBuffer>();

function keep(clip: SoundClip, audio: AudioBuffer) {
  decoded.delete(clip);
  decoded.set(clip, audio);
  let seconds = 0;
  for (const { duration } of decoded.values()) seconds += duration;
  for (const [oldest, { duration }] of decoded) {
    if (seconds <= SECONDS_KEPT) return;
    decoded.delete(oldest);
    seconds -= duration;
  }
}

/** A loaded sound. It keeps the bytes of its file, which take a twentieth of what a decoded sound does. */
export class SoundClip extends Resource {
  /** A clip without bytes is silent. */
  constructor(
    url: string,
    private bytes: Uint8Array | null,
  ) {
    super();
    this.setUrl(url);
  }

  /** Makes an effect ready to play at once. */
  prepare(done: () => void): void {
    if (this.bytes && this.bytes.length <= LONGEST_EFFECT) this.open(done);
    else done();
  }

  /** Decodes the clip, unless it was heard lately. `done` gets null if there is nothing to hear. */
  open(done: (audio: AudioBuffer | null) => void): void {
    const { bytes } = this;
    const known = decoded.get(this);
    if (known) keep(this, known);
    if (known || !bytes) {
      done(known ?? null);
      return;
    }
    system.sound.decode(bytes, (audio) => {
      if (!audio) {
        host.console.error(`${this.url} is no sound`);
        this.bytes = null;
      } else if (bytes.length <= LONGEST_EFFECT) {
        keep(this, audio);
      }
      done(audio);
    });
  }
}
