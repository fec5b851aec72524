/** Singing children. Each note is a separate syllable. */
import { pick } from '../../models/shape/numbers';
import type { Random } from '../sound/random';
import { scaled } from '../sound/sound';
import { type Aim, utter } from '../voice/mouth';
import type { Instrument } from './instrument';

const VOWELS = ['u', 'o', 'a', 'u', 'e'] as const;
const vowel = (random: Random) => pick(VOWELS, random);

/** `size` is that of the mouth, as for speakers. */
const singer =
  (size: number): Instrument =>
  (hertz, seconds, force, random) => {
    // The hum and the end take 0.05 s each, so the three parts fill the note exactly. Below 0.15 s
    // the minimum applies, and the syllable is longer than its note.
    const open: Aim = { seconds: Math.max(0.05, seconds - 0.1), hertz, shape: vowel(random), voice: 1, breath: 0.03 };
    const hum: Aim = { ...open, seconds: 0.05, shape: 'm', voice: 0.5 };
    // Copied from `open`, so the syllable ends on the vowel it was sung with.
    const end: Aim = { ...open, seconds: 0.05, voice: 0.3 };
    return scaled(utter([hum, open, end], size, random), force);
  };

export const girlSinging = singer(0.94);
export const boySinging = singer(1.08);
