/** Music and effects. Missing or broken files are silent. */
import { system } from '#system';
import { loader } from '../files/loader';
import type { SoundChannel } from '../system/types';

/** After this many ms, music whose file did not arrive is requested again. */
const MUSIC_PAUSE = 2000;

/** A sound that was requested: it is loading or playing. */
class Playing {
  private isStopped = false;
  private end = () => {};

  constructor(
    readonly url: string,
    readonly channel: SoundChannel,
    readonly loops: number,
  ) {}

  start(ended: () => void): void {
    loader.load(this.url, 'sound', (clip) =>
      clip?.open((audio) => {
        if (this.isStopped) return;
        const { url: name, channel, loops } = this;
        // Music may start in its sleep, but effects would all be heard at once when the output wakes.
        const isTimely = channel === 'music' || system.sound.isAwake;
        if (audio && isTimely) this.end = system.sound.play({ name, audio, channel, loops, ended });
        else ended();
      }),
    );
  }
  stop(): void {
    this.isStopped = true;
    this.end();
  }
}

class SoundPlayer {
  private music: Playing | null = null;
  private readonly effects = new Set<Playing>();
  private readonly volumes = { music: 1, effects: 1 };
  private readonly muted = { music: false, effects: false };

  /**
   * Plays one piece of music at a time, in a loop. It pauses while the page is hidden, and starts only after the first
   * tap.
   */
  playMusic(url: string): void {
    if (this.music?.url === url) return;
    this.stopMusic();
    this.music = new Playing(url, 'music', 0);
    this.startMusic(this.music);
  }
  private startMusic(music: Playing) {
    const tryAgain = () => {
      // A file that does not exist stays in the loader, as a silent clip.
      if (this.music === music && !loader.getRes(music.url)) this.startMusic(music);
    };
    music.start(() => system.setTimeout(tryAgain, MUSIC_PAUSE));
  }
  stopMusic(): void {
    this.music?.stop();
    this.music = null;
  }

  /** Effects play in parallel. With 0 loops they repeat forever. Before the first tap nothing is played. */
  playSound(url: string, loops = 1): void {
    if (!system.sound.isAwake) return;
    const effect = new Playing(url, 'effects', loops);
    this.effects.add(effect);
    effect.start(() => this.effects.delete(effect));
  }
  stopSound(url: string): void {
    for (const effect of this.effects) if (effect.url === url) this.end(effect);
  }
  stopAllSound(): void {
    for (const effect of this.effects) this.end(effect);
  }
  private end(effect: Playing) {
    this.effects.delete(effect);
    effect.stop();
  }

  /** Stops the music and all effects. @public For code that ends all sounds at once. */
  stopAll(): void {
    this.stopMusic();
    this.stopAllSound();
  }

  /** The volume of the music, from 0 to 1. */
  get musicVolume(): number {
    return this.volumes.music;
  }
  set musicVolume(volume: number) {
    this.volumes.music = volume;
    this.applyVolume('music');
  }
  get soundVolume(): number {
    return this.volumes.effects;
  }
  set soundVolume(volume: number) {
    this.volumes.effects = volume;
    this.applyVolume('effects');
  }
  /** @public For code that silences the game without changing its volumes. */
  get musicMuted(): boolean {
    return this.muted.music;
  }
  set musicMuted(muted: boolean) {
    this.muted.music = muted;
    this.applyVolume('music');
  }
  /** @public For code that silences the game without changing its volumes. */
  get soundMuted(): boolean {
    return this.muted.effects;
  }
  set soundMuted(muted: boolean) {
    this.muted.effects = muted;
    this.applyVolume('effects');
  }
  private applyVolume(channel: SoundChannel) {
    system.sound.setVolume(channel, this.muted[channel] ? 0 : this.volumes[channel]);
  }
}
export const sound = new SoundPlayer();
