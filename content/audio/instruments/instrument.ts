import type { Random } from '../sound/random';
import type { Sound } from '../sound/sound';

/** Plays one note: how high, how long it is held, how hard (0 to 1). The sound may ring on after that. */
export type Instrument = (hertz: number, seconds: number, force: number, random: Random) => Sound;
