import type { Accessors, SoundId } from '../../contracts/rows';
import { loader, sound } from '../../platform';
import { _mgrBase } from '../_mgrBase';
import { Logger } from '../Logger';
import { registry } from '../registry';
import { FileRecord } from '../save/FileRecord';
import { SAVED } from '../saved';
import { Timer } from '../Timer';
import { SoundSwitch } from './SoundSwitch';

const FOLDER = 'res/audio/';
const DEFAULT_REASON = 'wtf';
/** A sound that starts again within this many seconds would not be heard as a new one, only as a louder one. */
const SHORTEST_PAUSE = 0.1;

/** Plays music, effects and voices, and saves the player's two switches. */
export class mgrSound extends _mgrBase {
  private static readonly music = new SoundSwitch((volume) => {
    sound.musicVolume = volume;
  });
  private static readonly effects = new SoundSwitch((volume) => {
    sound.soundVolume = volume;
  });
  private static playingMusicSoundId: SoundId | undefined;
  private static voices: ReturnType<Accessors['get_voice_db_map']> = {};
  private static talkId: SoundId | undefined;
  /** The urls of the effects that are still loading. */
  private static readonly loading = new Set<string>();
  /** When each effect last started. */
  private static readonly startTimes = new Map<SoundId, number>();
  private static heldUntil = 0;

  static override onload() {
    this.voices = registry.db.get_voice_db_map();
    const { musicVolume, effectVolume } = FileRecord.getData(SAVED.sound);
    this.music.volume = musicVolume;
    this.effects.volume = effectVolume;
  }

  /** The player's switch for music; the one for sounds is `soundEnabled`. */
  static get musicEnabled() {
    return this.music.volume !== 0;
  }
  static set musicEnabled(isOn: boolean) {
    this.setMusicVomue(isOn ? 1 : 0);
  }
  static get soundEnabled() {
    return this.effects.volume !== 0;
  }
  static set soundEnabled(isOn: boolean) {
    this.setEffectVolume(isOn ? 1 : 0);
  }

  /** The same switches as volumes, from 0 to 1. @public For settings with a slider. */
  static getMusicVolmue() {
    return this.music.volume;
  }
  static setMusicVomue(volume: number) {
    this.music.volume = volume;
    this.saveRecord();
  }
  /** @public For settings with a slider. */
  static getEffectVolume() {
    return this.effects.volume;
  }
  static setEffectVolume(volume: number) {
    this.effects.volume = volume;
    this.saveRecord();
  }
  private static saveRecord() {
    FileRecord.setData(SAVED.sound, { musicVolume: this.music.volume, effectVolume: this.effects.volume });
  }

  /** Plays music in a loop. If this music is already playing, it continues. */
  static playMusic(id: SoundId) {
    if (id === this.playingMusicSoundId) return;
    Logger.log('play music:', id);
    this.playingMusicSoundId = id;
    const url = this.getUrl(id);
    Logger.log('开始播放音乐:', url, this.music.volume);
    sound.playMusic(url);
  }
  static getPlayingMusicSoundId() {
    return this.playingMusicSoundId;
  }
  static stopBgm() {
    this.playingMusicSoundId = undefined;
    sound.stopMusic();
  }

  /** Plays an effect, or a voice, which ends the previous one. */
  static playSound(id: SoundId, loop = false) {
    this.play(id, id in this.voices, loop);
  }
  /** Plays any sound as a voice. */
  static playTalk(id: SoundId) {
    this.play(id, true);
  }
  /** Plays a sound, unless it started less than this many seconds ago. */
  static playSoundIfTimeout(id: SoundId, _tag: string, seconds: number) {
    if (!this.hasStartedWithin(seconds, id)) this.playSound(id);
  }
  private static hasStartedWithin(seconds: number, id: SoundId) {
    return Timer.elapsed - (this.startTimes.get(id) ?? -Infinity) < seconds;
  }
  /** For this many seconds sounds wait, because nobody can see yet what they belong to. */
  static holdBack(seconds: number) {
    this.heldUntil = Timer.elapsed + seconds;
  }
  /**
   * A sound that is loading or has just started is played only once, however often it is requested meanwhile. While it
   * loads, the last request counts, because an effect that comes long after its request is not played.
   */
  private static play(id: SoundId, isVoice: boolean, loop = false) {
    const wait = this.heldUntil - Timer.elapsed;
    if (wait > 0) {
      this.prepare(id);
      Timer.callLater(wait, () => this.play(id, isVoice, loop));
      return;
    }
    const url = this.getUrl(id);
    if (this.hasStartedWithin(SHORTEST_PAUSE, id)) return;
    if (this.loading.has(url)) this.stopSound(id);
    if (isVoice) {
      if (this.talkId) this.stopSound(this.talkId);
      this.talkId = id;
    }
    this.startTimes.set(id, Timer.elapsed);
    this.loading.add(url);
    loader.load(url, 'sound', () => this.loading.delete(url));
    sound.playSound(url, loop ? 0 : 1);
  }
  /** Loads a sound in advance, for a moment that cannot wait for it. */
  static prepare(id: SoundId) {
    loader.load(this.getUrl(id), 'sound');
  }
  static stopSound(id: SoundId) {
    const url = this.getUrl(id);
    this.loading.delete(url);
    this.startTimes.delete(id);
    sound.stopSound(url);
  }
  static stopSoundAll() {
    this.loading.clear();
    this.startTimes.clear();
    sound.stopAllSound();
  }
  static stopAll() {
    this.stopBgm();
    this.stopSoundAll();
  }
  static getUrl(id: SoundId) {
    return `${FOLDER}${id}.mp3`;
  }

  /** Everything is silent while any reason is left. The player's switches do not change. */
  static pauseSound(reason = DEFAULT_REASON) {
    this.pauseMusic(reason);
    this.pauseEffect(reason);
  }
  static resumeSound(reason = DEFAULT_REASON) {
    this.resumeMusic(reason);
    this.resumeEffect(reason);
  }
  static pauseMusic(reason = DEFAULT_REASON) {
    Logger.log(`暂停背景音:${reason} count:${this.music.pauseCount}`);
    this.music.pause(reason);
  }
  static resumeMusic(reason = DEFAULT_REASON) {
    Logger.log(`恢复背景音:${reason} count:${this.music.pauseCount}`);
    this.music.resume(reason);
  }
  static pauseEffect(reason = DEFAULT_REASON) {
    Logger.log(`暂停音效:${reason}`);
    this.effects.pause(reason);
  }
  static resumeEffect(reason = DEFAULT_REASON) {
    Logger.log(`恢复音效:${reason}`);
    this.effects.resume(reason);
  }
}

registry.mgrSound = mgrSound;
declare module '../registry' {
  interface Registry {
    mgrSound: typeof mgrSound;
  }
}
