/** The built sounds as a browser plays them, and the game's music at the moment when it starts again. */
import type { Sounds } from '../../content/audio/catalogue';
import { traitsOf } from '../../content/audio/checks/traits';
import { LEVELS } from '../../content/audio/master/levels';
import { integrated } from '../../content/audio/master/loudness';
import { loopSeconds } from '../../content/audio/music/mix';
import { BrowserSound } from '../../src/platform/system/BrowserSound';
import type { SoundChannel } from '../../src/platform/system/types';

const files = import.meta.glob<Sounds>('../../content/audio/sounds/**/*.ts', { eager: true, import: 'default' });

const SILENCE = 0.035;
const CLICK = 1;
const SHRILL = 2.4;
/**
 * Seconds around the seam, and how much quieter than the music a sound there must be, in dB, so that nobody hears it.
 */
const AROUND = 0.005;
const HIDDEN = -50;

/** Records in memory what the game plays through the speakers. */
function record(seconds: number, rate: number): OfflineAudioContext {
  const context = new OfflineAudioContext(1, Math.ceil(seconds * rate), rate);
  Object.assign(window, {
    AudioContext: function AudioContext() {
      return context;
    },
  });
  return context;
}

async function load(id: string, rate: number): Promise<AudioBuffer> {
  const answer = await fetch(`/res/audio/${id}.mp3`);
  if (!answer.ok) throw new Error(`${id} is not built`);
  return new OfflineAudioContext(1, 1, rate).decodeAudioData(await answer.arrayBuffer());
}

async function judgeShort(id: string, planned: number): Promise<string[]> {
  const audio = await load(id, 48_000);
  const sound = audio.getChannelData(0);
  const { loudness, peak, attack, sharpness } = traitsOf(sound, audio.sampleRate);
  const late = sound.findIndex((x) => Math.abs(x) > 10 ** (peak / 20) / 50) / audio.sampleRate;
  return [
    ...(late > SILENCE ? [`${id} begins ${late} s late`] : []),
    ...(Math.abs(loudness - planned) > 0.5 ? [`${id} is at ${loudness}, not ${planned} LUFS`] : []),
    ...(attack < CLICK ? [`${id} clicks`] : []),
    ...(sharpness > SHRILL ? [`${id} is shrill: ${sharpness}`] : []),
  ];
}

const power = (sound: Float32Array) => sound.reduce((sum, x) => sum + x * x, 0) / sound.length;

async function judgeMusic(id: string, seconds: number, rate: number): Promise<string[]> {
  const audio = await load(id, rate);
  const file = audio.getChannelData(0).slice();
  const context = record(audio.duration, rate);
  new BrowserSound().play({ name: id, audio, channel: 'music', loops: 0, ended: () => {} });
  const played = (await context.startRendering()).getChannelData(0);

  const loudness = integrated(file, rate);
  // The file continues for a moment after the end of the loop, as the music would without a seam.
  const turn = Math.round(seconds * rate);
  const start = Math.floor((file.length - turn) / 2);
  const from = Math.round(turn - AROUND * rate);
  const seam = played.slice(from, Math.round(turn + AROUND * rate));
  const noise = seam.map((x, i) => x - file[start + from + i]!);
  const difference = 10 * Math.log10(power(noise) / power(played.subarray(from - rate, from)));
  return [
    ...(Math.abs(loudness - LEVELS.music) > 0.5 ? [`${id} is at ${loudness}, not ${LEVELS.music} LUFS`] : []),
    ...(difference < HIDDEN ? [] : [`${id} has a seam at ${rate} Hz: ${difference} dB`]),
  ];
}

/**
 * What is stopped or switched off must fade, even if it has only just begun: a jump would be heard as a click. Ads
 * switch everything off and on again.
 */
async function judgeStop(channel: SoundChannel, way: 'stopped' | 'switched off'): Promise<string[]> {
  const rate = 48_000;
  const context = record(1, rate);
  const audio = context.createBuffer(1, 2 * rate, rate);
  audio.getChannelData(0).fill(1);
  const device = new BrowserSound();
  const stop = device.play({ name: channel, audio, channel, loops: 0, ended: () => {} });
  context.suspend(0.3).then(() => {
    if (way === 'stopped') stop();
    else device.setVolume(channel, 0);
    return context.resume();
  });
  const played = (await context.startRendering()).getChannelData(0);
  const hasJump = played.some((x, i) => i > 0.1 * rate && Math.abs(x - played[i - 1]!) > 0.01);
  const isOver = Math.abs(played.at(-1)!) < 0.1;
  return [
    ...(hasJump ? [`${channel} clicks when it is ${way}`] : []),
    ...(isOver ? [] : [`${channel} goes on when it is ${way}`]),
  ];
}

/** During a call the device stays silent, even if the player touches the game. */
function judgeSleep(): string[] {
  record(1, 48_000);
  const sound = new BrowserSound();
  window.dispatchEvent(new Event('pointerdown'));
  return sound.isAwake ? ['a device that is suspended counts as awake'] : [];
}

export default async function run(): Promise<string[]> {
  const faults = judgeSleep();
  for (const channel of ['music', 'effects'] as const) {
    for (const way of ['stopped', 'switched off'] as const) faults.push(...(await judgeStop(channel, way)));
  }
  for (const [id, sound] of Object.values(files).flatMap((sounds) => Object.entries(sounds))) {
    if ('tempo' in sound) {
      for (const rate of [44_100, 48_000]) faults.push(...(await judgeMusic(id, loopSeconds(sound), rate)));
    } else faults.push(...(await judgeShort(id, LEVELS['level' in sound ? sound.level : 'voice'])));
  }
  return faults;
}
