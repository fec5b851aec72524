import { TURN } from '../../models/shape/numbers';
import { Filter } from '../sound/filter';
import type { Random } from '../sound/random';
import { RATE, type Sound, samples } from '../sound/sound';
import type { Vowel } from './syllables';

/** The target of the mouth for a moment. It moves there smoothly, never at once. */
export interface Aim {
  seconds: number;
  hertz: number;
  shape: Vowel | 'm';
  /** 0 is silent, 1 is full voice. */
  voice: number;
  breath: number;
}

/** The three resonances that make a vowel, in hertz, for a child. */
const SHAPES: Record<Aim['shape'], readonly [number, number, number]> = {
  a: [950, 1650, 3300],
  e: [640, 2350, 3400],
  i: [440, 2850, 3700],
  o: [620, 1150, 3200],
  u: [440, 1050, 3000],
  m: [330, 1000, 2600],
};
const LEVELS = [1, 0.5, 0.16];

const follow = (seconds: number): number => 1 - Math.exp(-1 / (seconds * RATE));
const QUICK = follow(0.009);
const LEVELLING = follow(0.025);
const SMOOTH = follow(0.02);
const TUNE_EVERY = 16;

export function utter(aims: Aim[], size: number, random: Random): Sound {
  const sound = new Float32Array(aims.reduce((sum, aim) => sum + samples(aim.seconds), samples(0.08)));
  const now = { hertz: aims[0]!.hertz, voice: 0, breath: 0, shape: [...SHAPES[aims[0]!.shape]] };
  const mouth = now.shape.map((hertz) => new Filter('bandpass', hertz / size, 2.6));
  const air = new Filter('bandpass', 2400 / size, 0.9);
  let phase = 0;
  let at = 0;
  let loudness = 0.3;
  const step = (aim: Aim): void => {
    now.hertz += SMOOTH * (aim.hertz - now.hertz);
    now.voice += (aim.voice > now.voice ? QUICK : SMOOTH) * (aim.voice - now.voice);
    now.breath += QUICK * (aim.breath - now.breath);
    for (const [i, hertz] of SHAPES[aim.shape].entries()) now.shape[i]! += SMOOTH * (hertz - now.shape[i]!);
    if (at % TUNE_EVERY === 0) for (const [i, filter] of mouth.entries()) filter.tune(now.shape[i]! / size);
    phase = (phase + (now.hertz * waver(at / RATE)) / RATE) % 1;
    const cords = buzz(phase, now.hertz) * now.voice;
    const vowel = mouth.reduce((sum, filter, i) => sum + LEVELS[i]! * filter.next(cords), 0);
    const voiced = vowel + 0.25 * now.voice * Math.sin(TURN * phase);
    loudness += LEVELLING * (Math.abs(voiced) - loudness);
    sound[at] = voiced / Math.sqrt(loudness + 0.1) + now.breath * air.next(random() * 2 - 1);
    at += 1;
  };
  for (const aim of aims) for (let i = samples(aim.seconds); i > 0; i--) step(aim);
  const rest: Aim = { ...aims.at(-1)!, voice: 0, breath: 0 };
  while (at < sound.length) step(rest);
  return sound;
}

/** A slight variation of the pitch, because no living voice is perfectly steady. */
const waver = (time: number): number => 1 + 0.012 * Math.sin(TURN * 5.4 * time);

/** The vocal cords: a soft buzz with all overtones below 6 kHz. */
function buzz(phase: number, hertz: number): number {
  const overtones = Math.min(14, Math.floor(6000 / hertz));
  let sum = 0;
  for (let n = 1; n <= overtones; n++) sum += Math.sin(TURN * n * phase) / n;
  return sum;
}
