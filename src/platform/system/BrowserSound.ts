import type { SoundChannel, SoundOrder, SoundOutput } from './types';

/** In this many seconds a sound fades when it is stopped. Music also starts so. */
const MUSIC_FADES = 0.8;
const EFFECT_FADES = 0.04;
/** In this many seconds a volume changes. */
const VOLUME_FADES = 0.04;
/** The rate at which sounds are decoded. The files have less, but browsers stretch sounds only roughly. */
const SAMPLE_RATE = 44_100;
/**
 * A music file contains a whole number of these steps, plus a little more of the same loop on both sides, where
 * encoders and decoders leave artefacts.
 */
const LOOP_STEP = 0.18;
const LOOP_MARGINS = 0.125;

/** The part of a file that repeats, in seconds. */
function findLoop({ duration, sampleRate }: AudioBuffer) {
  const seconds = Math.max(1, Math.round((duration - LOOP_MARGINS) / LOOP_STEP)) * LOOP_STEP;
  const samples = Math.round(seconds * sampleRate);
  const start = Math.max(0, Math.floor((duration * sampleRate - samples) / 2));
  return { start: start / sampleRate, end: (start + samples) / sampleRate };
}

/** Sound in a browser page, with Web Audio: nothing else repeats music without a gap. */
export class BrowserSound implements SoundOutput {
  /** Opening the device takes long, so it waits for the first touch. Until then browsers keep it silent anyway. */
  private context: AudioContext | null = null;
  private decoder: OfflineAudioContext | null = null;
  private readonly channels: Partial<Record<SoundChannel, GainNode>> = {};
  private readonly volumes: Partial<Record<SoundChannel, number>> = {};

  constructor() {
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
      window.addEventListener(touch, () => this.wake(), { capture: true });
    }
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.context?.suspend();
      else if (this.context) this.wake();
    });
  }
  private wake() {
    if (this.isAwake || document.hidden) return;
    this.open()
      ?.resume()
      .catch(() => {});
  }
  get isAwake() {
    return this.context?.state === 'running';
  }

  /** Null if the browser refuses to play sounds. */
  private open(): AudioContext | null {
    try {
      this.context ??= new AudioContext();
    } catch {
      // The game is silent, and tries again with the next touch.
    }
    return this.context;
  }
  private channel(context: AudioContext, name: SoundChannel): GainNode {
    const known = this.channels[name];
    if (known) return known;
    const gain = context.createGain();
    gain.gain.value = this.volumes[name] ?? 1;
    gain.connect(context.destination);
    this.channels[name] = gain;
    return gain;
  }
  setVolume(name: SoundChannel, volume: number) {
    const before = this.volumes[name] ?? 1;
    this.volumes[name] = volume;
    const channel = this.channels[name];
    if (!channel) return;
    const { gain, context } = channel;
    gain.cancelScheduledValues(context.currentTime);
    gain.setValueAtTime(before, context.currentTime);
    gain.linearRampToValueAtTime(volume, context.currentTime + VOLUME_FADES);
  }

  decode(bytes: Uint8Array, done: (audio: AudioBuffer | null) => void) {
    this.tryDecode(bytes)
      .catch(() => null)
      .then(done);
  }
  /** Also fails if the browser refuses to decode anything. */
  private async tryDecode(bytes: Uint8Array): Promise<AudioBuffer> {
    this.decoder ??= new OfflineAudioContext(1, 1, SAMPLE_RATE);
    // The decoder takes the bytes away, so it gets a copy.
    return this.decoder.decodeAudioData(new Uint8Array(bytes).buffer);
  }

  play({ audio, channel, loops, ended }: SoundOrder) {
    const context = this.open();
    if (!context) {
      ended();
      return () => {};
    }
    const source = context.createBufferSource();
    source.buffer = audio;
    const gain = context.createGain();
    source.connect(gain).connect(this.channel(context, channel));
    source.onended = () => {
      gain.disconnect();
      ended();
    };
    const begun = context.currentTime;
    /** Whatever breaks off at once is heard as a click. */
    const fadeOut = (seconds: number, volume = 1) => {
      const now = context.currentTime;
      gain.gain.cancelScheduledValues(now);
      gain.gain.setValueAtTime(volume, now);
      gain.gain.setTargetAtTime(0, now, seconds / 4);
      source.stop(now + seconds * 2);
    };
    if (channel === 'effects') {
      source.loop = loops !== 1;
      source.start();
      if (loops > 1) source.stop(begun + audio.duration * loops);
      return () => fadeOut(EFFECT_FADES);
    }
    const { start, end } = findLoop(audio);
    Object.assign(source, { loop: true, loopStart: start, loopEnd: end });
    gain.gain.setValueAtTime(0, begun);
    gain.gain.linearRampToValueAtTime(1, begun + MUSIC_FADES);
    source.start(0, start);
    // Music may stop while it still fades in.
    return () => fadeOut(MUSIC_FADES, Math.min(1, (context.currentTime - begun) / MUSIC_FADES));
  }
}
