/** Soft drums and sounds of hands. */
import { TURN } from '../../models/shape/numbers';
import { Filter } from '../sound/filter';
import type { Random } from '../sound/random';
import { place, RATE, type Sound, samples } from '../sound/sound';
import { fade, rise } from './ringing';
import { glockenspiel, marimba } from './struck';

type Percussion = (force: number, random: Random) => Sound;

interface Rustle {
  /** Middle of the noise in hertz. */
  color: number;
  width?: number;
  attack: number;
  /** Seconds until it has fallen to a third. */
  decay: number;
  level?: number;
}

/**
 * Each stroke makes new filters, so no noise from an earlier stroke remains in their memory.
 */
function rustle({ color, width = 1, attack, decay, level = 1 }: Rustle): Percussion {
  return (force, random) => {
    const band = new Filter('bandpass', color, width);
    const calm = new Filter('lowpass', 9000);
    // Seven decays after the attack the noise is at about a thousandth (e^-7), so the cut is not
    // heard.
    const sound = new Float32Array(samples(attack + decay * 7));
    for (let i = 0; i < sound.length; i++) {
      const time = i / RATE;
      // Both branches give 1 at the end of the attack, so the loudness has no jump there.
      const loud = time < attack ? (time / attack) ** 2 : Math.exp((attack - time) / decay);
      sound[i] = calm.next(band.next(random() * 2 - 1)) * loud * force * level;
    }
    return sound;
  };
}

/**
 * Plays two sounds from the same moment. The longer one sets the length: for `snap`, 0.222 s
 * against 0.086 s.
 */
const both =
  (first: Percussion, second: Percussion): Percussion =>
  (force, random) => {
    const sounds = [first(force, random), second(force, random)];
    const all = new Float32Array(Math.max(...sounds.map(({ length }) => length)));
    for (const sound of sounds) place(all, sound, 0);
    return all;
  };

export const shaker = rustle({ color: 5200, attack: 0.022, decay: 0.022 });
export const brush = rustle({ color: 3000, width: 0.6, attack: 0.012, decay: 0.07 });

export const drum: Percussion = (force) => {
  const sound = new Float32Array(samples(0.32));
  let phase = 0;
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE;
    // The pitch drops from 132 Hz towards 62 Hz. The phase is summed step by step because the
    // frequency changes with each sample.
    phase += (TURN * (62 + 70 * Math.exp(-time / 0.025))) / RATE;
    sound[i] = Math.sin(phase) * Math.exp(-time / 0.075) * force;
  }
  rise(sound, 0.004);
  return sound;
};

export const woodblock: Percussion = (force, random) => {
  // At 980 Hz the marimba would ring for about 0.54 s. It is cut before `fade`, which brings the
  // last 10 ms to zero at the new end.
  const sound = marimba(980, 0.1, force, random).slice(0, samples(0.15));
  fade(sound, 0.03, 0.04);
  return sound;
};
/**
 * At this pitch the third tone, 5.4 × 3520 = 19008 Hz, is above `HIGHEST` and is left out.
 */
export const triangle: Percussion = (force, random) => glockenspiel(3520, 0.5, force * 0.5, random);

export const snap = both(
  rustle({ color: 1900, width: 2.5, attack: 0.002, decay: 0.012 }),
  rustle({ color: 2600, width: 1.2, attack: 0.012, decay: 0.03, level: 0.35 }),
);

/** A clap of many hands, which are never exactly together. */
export const clap: Percussion = (force, random) => {
  // A hand lasts 0.142 s, so even the last, 0.027 s late, fits into 0.22 s.
  const hand = rustle({ color: 1500, width: 0.9, attack: 0.002, decay: 0.02 });
  const sound = new Float32Array(samples(0.22));
  for (const late of [0, 0.009, 0.019, 0.027]) place(sound, hand(force * (0.6 + 0.4 * random()), random), late);
  return sound;
};
