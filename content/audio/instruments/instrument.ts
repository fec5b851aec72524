import type { Random } from '../sound/random';
import type { Sound } from '../sound/sound';

/**
 * Plays one note: its pitch, how long it is held, and how hard it is played (0 to 1). The sound may continue after
 * that.
 */
export type Instrument = (hertz: number, seconds: number, force: number, random: Random) => Sound;
