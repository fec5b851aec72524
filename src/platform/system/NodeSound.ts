import type { SoundChannel, SoundOrder, SoundOutput } from './types';

const isSound = ([a, b = 0, c]: Uint8Array) =>
  (a === 0xff && b >= 0xe0) || String.fromCharCode(a ?? 0, b, c ?? 0) === 'ID3' || (a === 0x4f && b === 0x67);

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
