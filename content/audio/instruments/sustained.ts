/** Sounds that last as long as they are held. */
import { clamp, mix, TURN } from '../../models/shape/numbers';
import { Filter } from '../sound/filter';
import { between } from '../sound/random';
import { RATE, type Sound, samples } from '../sound/sound';
import type { Instrument } from './instrument';

interface Vibrato {
  hertz: number;
  cents: number;
  /** Seconds before it starts. */
  after: number;
}

interface Sustained {
  /** Loudness of the note's own tone, twice its frequency, three times its frequency and so on. */
  harmonics: readonly number[];
  attack: number;
  release: number;
  /** Cents between the players of one note; without this there is one player. */
  spread?: number;
  vibrato?: Vibrato;
  /** The fraction of breath in the sound. */
  breath?: number;
}

const CYCLE = 2048;

/**
 * The wave is calculated once for each instrument and then only read, so all its notes can share
 * it.
 */
function sustained({ harmonics, attack, release, spread, vibrato, breath = 0 }: Sustained): Instrument {
  // The extra sample repeats the start of the cycle. Without it, reading between sample 2047 and
  // the next would go past the end.
  const wave = Float32Array.from({ length: CYCLE + 1 }, (_, i) =>
    harmonics.reduce((sum, level, h) => sum + level * Math.sin((TURN * i * (h + 1)) / CYCLE), 0),
  );
  // With a spread of 7, three players sound at -7, 0 and 7 cents.
  const players = spread === undefined ? [0] : [-spread, 0, spread];
  return (hertz, seconds, force, random) => {
    const sound = new Float32Array(samples(seconds + release));
    for (const cents of players) {
      // Several players start at random points of the wave, so that their tones do not begin in
      // step.
      let phase = players.length === 1 ? 0 : random() * CYCLE;
      const step = (hertz * 2 ** (cents / 1200) * CYCLE) / RATE;
      // Each player swings at a slightly different speed, drawn once per note.
      const tremble = vibrato && { ...vibrato, hertz: vibrato.hertz * between(random, 0.94, 1.06) };
      for (let i = 0; i < sound.length; i++) {
        const whole = Math.floor(phase);
        const now = mix(wave[whole]!, wave[whole + 1]!, phase - whole);
        // Divided by the number of players, so that three are not three times as loud as one.
        sound[i]! += (now * force) / players.length;
        phase = (phase + (tremble ? step * bent(tremble, i / RATE) : step)) % CYCLE;
      }
    }
    if (breath > 0) {
      const air = new Filter('bandpass', Math.min(hertz * 2, 4000), 1.5);
      for (let i = 0; i < sound.length; i++) sound[i]! += breath * force * air.next(random() * 2 - 1);
    }
    // Comes after the breath is added, so that the noise swells and fades with the tone.
    shape(sound, attack, seconds, release);
    return sound;
  };
}

/** How much faster the tone swings at a moment of its vibrato. */
function bent({ hertz, cents, after }: Vibrato, time: number): number {
  // The swing grows to its full depth over 0.3 s instead of starting suddenly.
  const depth = cents * clamp((time - after) / 0.3);
  // Dividing by 1731 (1200 / ln 2) turns small intervals in cents into a change of speed: 14 cents
  // are about 0.8%.
  return 1 + (depth / 1731) * Math.sin(TURN * hertz * time);
}

function shape(sound: Sound, attack: number, held: number, release: number): void {
  // A short note rises faster: a `pad` held for 0.5 s takes 0.2 s instead of 0.5 s, so it reaches
  // full loudness before its release.
  const rise = Math.min(attack, held * 0.4);
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE;
    const up = time < rise ? 0.5 - 0.5 * Math.cos((Math.PI * time) / rise) : 1;
    // Reaches zero at `held + release`, which is where the sound's array ends.
    const down = time > held ? 0.5 + 0.5 * Math.cos((Math.PI * (time - held)) / release) : 1;
    sound[i]! *= up * down;
  }
}

export const pad = sustained({ harmonics: [1, 0.35, 0.16, 0.07, 0.03], attack: 0.5, release: 0.9, spread: 7 });

export const strings = sustained({
  harmonics: [1, 0.55, 0.36, 0.22, 0.14, 0.08, 0.05],
  attack: 0.14,
  release: 0.35,
  spread: 9,
  vibrato: { hertz: 5, cents: 7, after: 0.2 },
});

export const ocarina = sustained({
  harmonics: [1, 0.1, 0.12, 0.02],
  attack: 0.045,
  release: 0.12,
  vibrato: { hertz: 5.2, cents: 14, after: 0.25 },
  breath: 0.05,
});

export const clarinet = sustained({
  harmonics: [1, 0.06, 0.4, 0.05, 0.16, 0.03, 0.06],
  attack: 0.04,
  release: 0.09,
  vibrato: { hertz: 4.8, cents: 8, after: 0.35 },
  breath: 0.02,
});
