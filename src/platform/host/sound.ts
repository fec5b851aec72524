/** Music and effects. Missing or broken files are silent. */
import { system } from '#system';
import { loader } from '../files/loader';
import type { SoundChannel } from '../system/types';

/** After this many ms, music whose file did not arrive is requested again. */
const MUSIC_PAUSE = 2000;
/** An effect that arrives this many ms late is not played: what it belongs to has passed. */
const TOO_LATE = 1000;

function open(url: string, opened: (audio: AudioBuffer | null) => void) {
  loader.load(url, 'sound', (clip) => clip?.open(opened));
}

/** An effect that was requested: it is loading or playing. */
class Effect {
  private isStopped = false;
  private end = () => {};

  constructor(
    readonly url: string,
    private readonly loops: number,
  ) {}

  start(ended: () => void): void {
    const asked = system.runningTime();
    open(this.url, (audio) => {
      if (this.isStopped) return;
      const { url: name, loops } = this;
      // If the output sleeps, all effects would be heard at once when it wakes.
      const isTimely = system.sound.isAwake && (loops === 0 || system.runningTime() - asked < TOO_LATE);
      if (audio && isTimely) this.end = system.sound.play({ name, audio, channel: 'effects', loops, ended });
      else ended();
    });
  }
  stop(): void {
    this.isStopped = true;
    this.end();
  }
}

class SoundPlayer {
  /** The music that was requested. */
  private musicUrl: string | null = null;
  /** The music that can be heard: until the requested one has loaded, the one before it. */
  private heard: { readonly url: string; readonly end: () => void } | null = null;
  private readonly effects = new Set<Effect>();
  private readonly volumes = { music: 1, effects: 1 };
  private readonly muted = { music: false, effects: false };

  /**
   * Plays one piece of music at a time, in a loop. It pauses while the page is hidden, and starts only after the first
   * tap.
   */
  playMusic(url: string): void {
    if (this.musicUrl === url) return;
    this.musicUrl = url;
    this.startMusic(url);
  }
  private startMusic(url: string) {
    const tryAgain = () => {
      // A file that does not exist stays in the loader, as a silent clip.
      if (this.musicUrl === url && !loader.getRes(url)) this.startMusic(url);
    };
    open(url, (audio) => {
      if (this.musicUrl !== url || this.heard?.url === url) return;
      if (!audio) {
        system.setTimeout(tryAgain, MUSIC_PAUSE);
        return;
      }
      this.heard?.end();
      const end = system.sound.play({ name: url, audio, channel: 'music', loops: 0, ended: () => {} });
      this.heard = { url, end };
    });
  }
  stopMusic(): void {
    this.musicUrl = null;
    this.heard?.end();
    this.heard = null;
  }

  /** Effects play in parallel. With 0 loops they repeat forever. Before the first tap nothing is played. */
  playSound(url: string, loops = 1): void {
    if (!system.sound.isAwake) return;
    const effect = new Effect(url, loops);
    this.effects.add(effect);
    effect.start(() => this.effects.delete(effect));
  }
  stopSound(url: string): void {
    for (const effect of this.effects) if (effect.url === url) this.end(effect);
  }
  stopAllSound(): void {
    for (const effect of this.effects) this.end(effect);
  }
  private end(effect: Effect) {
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
