import { system } from '#system';
import { Resource } from '../Resource';
import { host } from './host';

/**
 * Files with more bytes than this are music. One decoded minute takes 13 MB, so music is decoded again each time it
 * starts.
 */
const LONGEST_KEPT = 100_000;

/** A loaded sound. */
export class SoundClip extends Resource {
  #audio: AudioBuffer | null = null;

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
    if (this.bytes && this.bytes.length <= LONGEST_KEPT) this.open(done);
    else done();
  }

  /** Decodes the clip. `done` gets null if there is nothing to hear. */
  open(done: (audio: AudioBuffer | null) => void): void {
    const { bytes } = this;
    if (!bytes) {
      done(this.#audio);
      return;
    }
    system.sound.decode(bytes, (audio) => {
      if (!audio) host.console.error(`${this.url} is no sound`);
      if (audio && bytes.length > LONGEST_KEPT) return done(audio);
      this.bytes = null;
      this.#audio = audio;
      done(audio);
    });
  }
}
