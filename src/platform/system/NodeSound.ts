import type { SoundChannel, SoundOrder, SoundOutput } from './types';

/** MP3 data, with or without a tag before it, or an Ogg file. */
function isSound(bytes: Uint8Array) {
  const [first, second = 0] = bytes;
  const start = String.fromCharCode(...bytes.subarray(0, 3));
  return start === 'ID3' || start === 'Ogg' || (first === 0xff && second >= 0xe0);
}

/** Sound without a device: tests read what would be heard. */
export class NodeSound implements SoundOutput {
  isAwake = true;
  readonly volumes: Record<SoundChannel, number> = { music: 1, effects: 1 };
  /** Everything that has started, by name. */
  readonly played: string[] = [];
  /** What repeats forever. */
  playing: string[] = [];

  setVolume(channel: SoundChannel, volume: number) {
    this.volumes[channel] = volume;
  }
  decode(bytes: Uint8Array, done: (audio: AudioBuffer | null) => void) {
    done(isSound(bytes) ? ({ duration: 1 } as AudioBuffer) : null);
  }
  play({ name, loops, ended }: SoundOrder) {
    this.played.push(name);
    if (loops > 0) ended();
    else this.playing = [...this.playing, name];
    return () => {
      this.playing = this.playing.filter((other) => other !== name);
    };
  }
}
